namespace Engine;

/// <summary>Sees the layers of its mask from where its object stands.</summary>
public sealed class SceneCamera : Component
{
    /// <summary>From this order on a camera draws over the lower half of the interface: that of the previews does.</summary>
    public const int OverInterface = 100;

    private static readonly List<SceneCamera> Known = [];

    /// <summary>One bit for each layer that it sees.</summary>
    public int Mask = ~Layers.Mask(Layers.Preview, Layers.UI);

    /// <summary>Higher ones are drawn later; the first is the main camera.</summary>
    public int Order;

    /// <summary>From bottom to top, in degrees.</summary>
    public float FieldOfView = 50;

    /// <summary>So many units from bottom to top, without perspective; 0 for a picture with perspective.</summary>
    public float ViewHeight;

    public float Near = 0.3f, Far = 120;

    /// <summary>Moves the picture by this part of its size, right and up.</summary>
    public Vector2 LensShift;

    /// <summary>Standing things lean, as a steep camera needs it.</summary>
    public bool Leans;

    /// <summary>Fills the picture first; clear shows what was drawn before.</summary>
    public Vector4 Background;

    /// <summary>Draws the sky of the scene over the background.</summary>
    public bool ShowsSky = true;

    /// <summary>Whether its picture gets the toning of the scene and the light that spills over from bright places.</summary>
    public bool HasPostEffects, Bloom;

    /// <summary>How wide a dark line runs round what it shows, as a part of the picture's height. Such pictures are always fine.</summary>
    public float Line;

    private Sight sight;
    private (Pose, Lens, float) sightFor;

    /// <summary>The camera of the world, if there is one.</summary>
    public static SceneCamera? Main => Known.Count > 0 && Known[0].Order < OverInterface ? Known[0] : null;

    /// <summary>All that are awake, in drawing order.</summary>
    internal static List<SceneCamera> InOrder => Known;

    private Sight Sight
    {
        get
        {
            var wanted = (new Pose(Transform.Position, Transform.Rotation), new Lens(FieldOfView, ViewHeight, LensShift, Near, Far, Leans),
                Device.ScreenSize.X / Device.ScreenSize.Y);
            if (wanted == sightFor) return sight;
            sightFor = wanted;
            return sight = new Sight(wanted.Item1, wanted.Item2, wanted.Item3);
        }
    }

    /// <summary>Where a place is seen: {0, 0} is the bottom left corner, {1, 1} the top right one; z is how far ahead, below 0 behind.</summary>
    public Vector3 WorldToViewport(Vector3 place)
    {
        var seen = Sight;
        var at = Vector4.Transform(Lean.Of(place, seen.Eye, seen.Ahead, seen.Lean), seen.Both);
        var depth = MathF.Abs(at.W) < Num.Epsilon ? Num.Epsilon : at.W;
        return new Vector3(at.X / depth / 2 + 0.5f, at.Y / depth / 2 + 0.5f, Vector3.Transform(place, seen.View).Z);
    }

    /// <summary>The same in pixels from the bottom left.</summary>
    public Vector3 WorldToScreen(Vector3 place) => WorldToViewport(place) * new Vector3(Device.ScreenSize, 1);

    /// <summary>The line of sight through a point of the picture, which may lie outside it. Nothing leans on the ground that it meets.</summary>
    public (Vector3 From, Vector3 Way) ViewportRay(Vector2 point)
    {
        Matrix4x4.Invert(Sight.Both, out var back);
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

    internal bool Sees(Renderer renderer)
    {
        if ((Mask >> renderer.Object.Layer & 1) == 0) return false;
        var (centre, radius) = renderer.Ball;
        return Sight.Sees(centre, radius);
    }

    internal void Draw(FrameView view)
    {
        var seen = Sight;
        (view.View, view.Projection, view.Eye, view.Ahead, view.Lean) = (seen.View, seen.Projection, seen.Eye, seen.Ahead, seen.Lean);
        (view.IsWorld, view.Background, view.Bloom, view.Line) = (true, Background, HasPostEffects && Bloom, Line);
        if (HasPostEffects && PostVolume.Current is { } tone) (view.Vignette, view.Dusk) = (tone.Show(), tone.Dusk);
        if (ShowsSky) Sky.Current?.Show(view, this);
        foreach (var renderer in Renderer.InOrder)
        {
            if (renderer.IsRunning && Sees(renderer)) renderer.Draw(view);
        }
    }

    protected internal override void WhenEnabled()
    {
        var place = Known.FindIndex(other => other.Order > Order);
        Known.Insert(place < 0 ? Known.Count : place, this);
    }

    protected internal override void WhenDisabled() => Known.Remove(this);
}
