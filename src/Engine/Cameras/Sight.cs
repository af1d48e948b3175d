namespace Engine;

/// <summary>What a camera sees from one pose: the way from the world into its picture, and whether something is in it.</summary>
internal readonly struct Sight
{
    /// <summary>What is higher leans farther than its middle, at most by this.</summary>
    private const float MostLean = 1.6f;

    private readonly Vector4 left, right, bottom, top, near, far;

    /// <param name="pose">Of the camera.</param>
    /// <param name="lens">Of the camera.</param>
    /// <param name="aspect">Width for each unit of height.</param>
    public Sight(Pose pose, Lens lens, float aspect)
    {
        Eye = pose.Place;
        var forward = Vector3.Transform(Vector3.UnitZ, pose.Turn);
        View = Matrix4x4.CreateLookAtLeftHanded(Eye, Eye + forward, Vector3.Transform(Vector3.UnitY, pose.Turn));
        Projection = lens.Projection(aspect);
        Both = View * Projection;
        var sideways = Vector3.Transform(Vector3.UnitX, pose.Turn);
        Ahead = Vector3.Normalize(new Vector3(-sideways.Z, 0, sideways.X));
        Lean = lens.Leans && Eye.Y > 0 ? Engine.Lean.For(MathF.Asin(Math.Clamp(-forward.Y, -1, 1)) * (180 / MathF.PI)) : 0;

        Vector4 x = new(Both.M11, Both.M21, Both.M31, Both.M41), y = new(Both.M12, Both.M22, Both.M32, Both.M42);
        Vector4 z = new(Both.M13, Both.M23, Both.M33, Both.M43), w = new(Both.M14, Both.M24, Both.M34, Both.M44);
        (left, right, bottom, top, near, far) = (Plane(w + x), Plane(w - x), Plane(w + y), Plane(w - y), Plane(z), Plane(w - z));
    }

    public Matrix4x4 View { get; }

    public Matrix4x4 Projection { get; }

    public Matrix4x4 Both { get; }

    public Vector3 Eye { get; }

    /// <summary>The way over the ground, of length 1.</summary>
    public Vector3 Ahead { get; }

    public float Lean { get; }

    public bool Sees(Vector3 centre, float radius)
    {
        if (Lean > 0)
        {
            centre = Engine.Lean.Of(centre, Eye, Ahead, Lean);
            radius += MathF.Min(radius * 0.4f, MostLean);
        }
        var at = new Vector4(centre, 1);
        return Vector4.Dot(left, at) > -radius && Vector4.Dot(right, at) > -radius && Vector4.Dot(bottom, at) > -radius
            && Vector4.Dot(top, at) > -radius && Vector4.Dot(near, at) > -radius && Vector4.Dot(far, at) > -radius;
    }

    private static Vector4 Plane(Vector4 raw) => raw / new Vector3(raw.X, raw.Y, raw.Z).Length();
}

/// <summary>Where a camera stands and how it is turned.</summary>
internal readonly record struct Pose(Vector3 Place, Quaternion Turn);

/// <summary>What a camera makes of what lies before it.</summary>
/// <param name="FieldOfView">From bottom to top, in degrees.</param>
/// <param name="ViewHeight">Units from bottom to top without perspective; 0 with it.</param>
/// <param name="Shift">Moves the picture by this part of its size, right and up.</param>
/// <param name="Near">Nothing nearer is seen.</param>
/// <param name="Far">Nothing farther is seen.</param>
/// <param name="Leans">Standing things lean, as a steep camera needs it.</param>
internal readonly record struct Lens(float FieldOfView, float ViewHeight, Vector2 Shift, float Near, float Far, bool Leans)
{
    public Matrix4x4 Projection(float aspect)
    {
        var high = ViewHeight > 0 ? ViewHeight : 2 * Near * MathF.Tan(FieldOfView * (MathF.PI / 360));
        var wide = high * aspect;
        float x = -Shift.X * wide, y = -Shift.Y * high;
        return ViewHeight > 0
            ? Matrix4x4.CreateOrthographicOffCenterLeftHanded(x - wide / 2, x + wide / 2, y - high / 2, y + high / 2, Near, Far)
            : Matrix4x4.CreatePerspectiveOffCenterLeftHanded(x - wide / 2, x + wide / 2, y - high / 2, y + high / 2, Near, Far);
    }
}
