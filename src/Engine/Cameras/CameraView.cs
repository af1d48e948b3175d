namespace Engine;

/// <summary>The view of a camera in one pose: its matrices, and a test whether something is visible.</summary>
internal readonly struct CameraView
{
    /// <summary>
    /// What the visibility test adds to a radius, because the top of a thing leans farther than its middle: a share of the radius, and at most this
    /// number of units.
    /// </summary>
    private const float LeanShare = 0.4f, MaxLean = 1.6f;

    /// <summary>The planes around what the camera sees. The dot product of a plane and a point {x, y, z, 1} is their distance, which is below 0 outside.</summary>
    private readonly Vector4 left, right, bottom, top, near, far;

    /// <param name="pose">Position and rotation of the camera.</param>
    /// <param name="lens">How the camera projects what it sees.</param>
    /// <param name="aspect">Width of the view divided by its height.</param>
    public CameraView(CameraPose pose, Lens lens, float aspect)
    {
        Eye = pose.Position;
        var forward = Vector3.Transform(Vector3.UnitZ, pose.Rotation);
        View = Matrix4x4.CreateLookAtLeftHanded(Eye, Eye + forward, Vector3.Transform(Vector3.UnitY, pose.Rotation));
        Projection = lens.Projection(aspect);
        ViewProjection = View * Projection;
        // Worked out from the right side, because a camera that looks straight down has no direction along the ground itself.
        var viewRight = Vector3.Transform(Vector3.UnitX, pose.Rotation);
        Ahead = Vector3.Normalize(new Vector3(-viewRight.Z, 0, viewRight.X));
        var pitch = MathF.Asin(Math.Clamp(-forward.Y, -1, 1)) * (180 / MathF.PI);
        Lean = lens.Leans && Eye.Y > 0 ? Engine.Lean.StrengthFor(pitch) : 0;

        var m = ViewProjection;
        Vector4 x = new(m.M11, m.M21, m.M31, m.M41), y = new(m.M12, m.M22, m.M32, m.M42);
        Vector4 z = new(m.M13, m.M23, m.M33, m.M43), w = new(m.M14, m.M24, m.M34, m.M44);
        left = Plane(w + x);
        right = Plane(w - x);
        bottom = Plane(w + y);
        top = Plane(w - y);
        near = Plane(z);
        far = Plane(w - z);
    }

    public Matrix4x4 View { get; }

    public Matrix4x4 Projection { get; }

    public Matrix4x4 ViewProjection { get; }

    public Vector3 Eye { get; }

    /// <summary>Direction in which the camera looks, along the ground, with a length of 1.</summary>
    public Vector3 Ahead { get; }

    /// <summary>How strongly standing things lean, 0 to 1.</summary>
    public float Lean { get; }

    public bool Sees(Vector3 centre, float radius)
    {
        if (Lean > 0)
        {
            centre = Engine.Lean.Apply(centre, Eye, Ahead, Lean);
            radius += MathF.Min(radius * LeanShare, MaxLean);
        }
        var point = new Vector4(centre, 1);
        return Vector4.Dot(left, point) > -radius && Vector4.Dot(right, point) > -radius && Vector4.Dot(bottom, point) > -radius
            && Vector4.Dot(top, point) > -radius && Vector4.Dot(near, point) > -radius && Vector4.Dot(far, point) > -radius;
    }

    private static Vector4 Plane(Vector4 raw) => raw / new Vector3(raw.X, raw.Y, raw.Z).Length();
}

/// <summary>Position and rotation of a camera.</summary>
internal readonly record struct CameraPose(Vector3 Position, Quaternion Rotation);

/// <summary>How a camera projects what it sees.</summary>
/// <param name="FieldOfView">Vertical field of view in degrees.</param>
/// <param name="ViewHeight">Height of the view in units, without perspective; 0 with perspective.</param>
/// <param name="Shift">How far everything is moved to the right and up in the view, as a share of the view's size.</param>
/// <param name="Near">Things nearer than this are not drawn.</param>
/// <param name="Far">Things farther away than this are not drawn.</param>
/// <param name="Leans">Whether standing things are drawn tilted, see <see cref="Lean"/>.</param>
internal readonly record struct Lens(float FieldOfView, float ViewHeight, Vector2 Shift, float Near, float Far, bool Leans)
{
    public Matrix4x4 Projection(float aspect)
    {
        var height = ViewHeight > 0 ? ViewHeight : 2 * Near * MathF.Tan(FieldOfView * (MathF.PI / 360));
        var width = height * aspect;
        float x = -Shift.X * width, y = -Shift.Y * height;
        return ViewHeight > 0
            ? Matrix4x4.CreateOrthographicOffCenterLeftHanded(x - width / 2, x + width / 2, y - height / 2, y + height / 2, Near, Far)
            : Matrix4x4.CreatePerspectiveOffCenterLeftHanded(x - width / 2, x + width / 2, y - height / 2, y + height / 2, Near, Far);
    }
}
