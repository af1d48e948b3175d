namespace Engine;

/// <summary>Sees the layers of its mask from where its object stands. The first one below all others is the main camera.</summary>
public class SceneCamera : Component
{
    /// <summary>From this order on a camera draws over the lower half of the interface: previews do.</summary>
    public const int OverInterface = 100;

    private static readonly List<SceneCamera> Known = [];

    /// <summary>One bit for each layer that it sees.</summary>
    public int Mask = ~Layers.Mask(Layers.Preview, Layers.UI);

    /// <summary>Higher ones are drawn later.</summary>
    public int Order;

    /// <summary>From bottom to top, in degrees.</summary>
    public float FieldOfView = 50;

    /// <summary>So many units from bottom to top, without perspective; 0 for a picture with perspective.</summary>
    public float ViewHeight;

    public float Near = 0.3f, Far = 120;

    /// <summary>Moves the picture by this part of its size, right and up.</summary>
    public Vector2 LensShift;

    /// <summary>Fills the picture first; clear shows what was drawn before.</summary>
    public Vector4 Background;

    /// <summary>Standing things lean, as a steep camera needs it.</summary>
    public bool Leans;

    /// <summary>All that are awake, in drawing order.</summary>
    internal static IReadOnlyList<SceneCamera> InOrder => Known;

    private float Aspect => Device.ScreenSize.X / Device.ScreenSize.Y;

    private float LeanStrength => Leans ? Lean.For(Pitch) : 0;

    private float Pitch => MathF.Asin(Math.Clamp(-Transform.Forward.Y, -1, 1)) * (180 / MathF.PI);

    /// <summary>Its way over the ground.</summary>
    private Vector3 Ahead => Vector3.Normalize(Vector3.Cross(Transform.Right, Vector3.UnitY));

    private Matrix4x4 View => Matrix4x4.CreateLookAtLeftHanded(Transform.Position, Transform.Position + Transform.Forward, Transform.Up);

    private Matrix4x4 Projection
    {
        get
        {
            var high = ViewHeight > 0 ? ViewHeight : 2 * Near * MathF.Tan(FieldOfView * (MathF.PI / 360));
            var wide = high * Aspect;
            float x = LensShift.X * wide, y = LensShift.Y * high;
            return ViewHeight > 0
                ? Matrix4x4.CreateOrthographicOffCenterLeftHanded(x - wide / 2, x + wide / 2, y - high / 2, y + high / 2, Near, Far)
                : Matrix4x4.CreatePerspectiveOffCenterLeftHanded(x - wide / 2, x + wide / 2, y - high / 2, y + high / 2, Near, Far);
        }
    }

    /// <summary>Where a place is seen: {0, 0} is the bottom left corner, {1, 1} the top right one, z the distance ahead, below 0 behind the camera.</summary>
    public Vector3 WorldToViewport(Vector3 place)
    {
        var seen = Vector3.Transform(Lean.Of(place, Transform.Position, Ahead, LeanStrength), View);
        var shown = Vector4.Transform(seen, Projection);
        var depth = MathF.Abs(shown.W) < Num.Epsilon ? Num.Epsilon : shown.W;
        return new Vector3(shown.X / depth / 2 + 0.5f, shown.Y / depth / 2 + 0.5f, seen.Z);
    }

    /// <summary>The same in pixels from the bottom left.</summary>
    public Vector3 WorldToScreen(Vector3 place) => WorldToViewport(place) * new Vector3(Device.ScreenSize, 1);

    /// <summary>The line of sight through a point of the picture, which may lie outside it. Nothing leans on the ground that it meets.</summary>
    public (Vector3 From, Vector3 Way) ViewportRay(Vector2 point)
    {
        Matrix4x4.Invert(View * Projection, out var back);
        var at = point * 2 - Vector2.One;
        Vector3 from = Through(0), to = Through(1);
        return (from, Vector3.Normalize(to - from));

        Vector3 Through(float depth)
        {
            var place = Vector4.Transform(new Vector4(at, depth, 1), back);
            return new Vector3(place.X, place.Y, place.Z) / place.W;
        }
    }

    public (Vector3 From, Vector3 Way) ScreenRay(Vector2 point) => ViewportRay(point / Device.ScreenSize);

    internal void Draw(FrameView view)
    {
        (view.View, view.Projection, view.Eye) = (View, Projection, Transform.Position);
        (view.Ahead, view.Lean) = (Ahead, LeanStrength);
        view.IsWorld = true;
        view.Background = Background;
        foreach (var renderer in Renderer.InOrder)
        {
            if ((Mask >> renderer.Object.Layer & 1) != 0) renderer.Draw(view);
        }
    }

    protected internal override void WhenEnabled()
    {
        var place = Known.FindIndex(other => other.Order > Order);
        Known.Insert(place < 0 ? Known.Count : place, this);
    }

    protected internal override void WhenDisabled() => Known.Remove(this);
}
