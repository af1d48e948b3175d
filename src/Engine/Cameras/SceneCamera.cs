namespace Engine;

/// <summary>A camera at the position of its object. It draws the layers in its mask.</summary>
public sealed class SceneCamera : Component
{
    /// <summary>Cameras with this <see cref="Order"/> or a higher one draw over the lower part of the interface, as the camera for previews does.</summary>
    public const int OverInterface = 100;

    private static readonly List<SceneCamera> Active = [];

    /// <summary>Layers that the camera sees, one bit for each.</summary>
    public int Mask = ~Layers.Mask(Layers.Preview, Layers.UI);

    /// <summary>Cameras with a higher order are drawn later. The first one is the main camera.</summary>
    public int Order;

    /// <summary>Vertical field of view in degrees.</summary>
    public float FieldOfView = 50;

    /// <summary>Height of the view in units, for a camera without perspective; 0 for one with perspective.</summary>
    public float ViewHeight;

    public float Near = 0.3f, Far = 120;

    /// <summary>How far everything is moved to the right and up in the view, as a share of the view's size.</summary>
    public Vector2 LensShift;

    /// <summary>Whether standing things are drawn tilted, as a steep camera needs it; see <see cref="Lean"/>.</summary>
    public bool Leans;

    /// <summary>Colour that fills the view first. Where it is transparent, what was drawn before stays visible.</summary>
    public Vector4 Background;

    /// <summary>Whether the sky of the scene is drawn over the background.</summary>
    public bool ShowsSky = true;

    /// <summary>Whether the view gets the effects of <see cref="PostVolume"/>, and whether bright areas glow as well.</summary>
    public bool HasPostEffects, Bloom;

    /// <summary>Width of a dark outline around models, as a share of the view's height. Views with an outline are always drawn in full quality.</summary>
    public float Line;

    private CameraView currentView;
    private (CameraPose Pose, Lens Lens, float Aspect) currentViewFor;

    /// <summary>The camera that shows the world, or null.</summary>
    public static SceneCamera? Main => Active.Count > 0 && Active[0].Order < OverInterface ? Active[0] : null;

    /// <summary>All active cameras, in drawing order.</summary>
    internal static List<SceneCamera> InOrder => Active;

    private CameraView CurrentView
    {
        get
        {
            var pose = new CameraPose(Transform.Position, Transform.Rotation);
            var lens = new Lens(FieldOfView, ViewHeight, LensShift, Near, Far, Leans);
            var aspect = Device.ScreenSize.X / Device.ScreenSize.Y;
            if ((pose, lens, aspect) == currentViewFor) return currentView;
            currentViewFor = (pose, lens, aspect);
            return currentView = new CameraView(pose, lens, aspect);
        }
    }

    /// <summary>Converts a world position to shares of the view: {0, 0} is bottom left, {1, 1} top right, and z the distance ahead, negative behind.</summary>
    public Vector3 WorldToViewport(Vector3 position)
    {
        var current = CurrentView;
        var projected = Vector4.Transform(Lean.Apply(position, current.Eye, current.Ahead, current.Lean), current.ViewProjection);
        var depth = MathF.Abs(projected.W) < Num.Epsilon ? Num.Epsilon : projected.W;
        return new Vector3(projected.X / depth / 2 + 0.5f, projected.Y / depth / 2 + 0.5f, Vector3.Transform(position, current.View).Z);
    }

    /// <summary>Converts a position in the world to pixels from the bottom left of the window.</summary>
    public Vector3 WorldToScreen(Vector3 position) => WorldToViewport(position) * new Vector3(Device.ScreenSize, 1);

    /// <summary>Returns the camera's ray through a point in or outside the view. It is exact for points on the ground, where nothing leans.</summary>
    public (Vector3 Origin, Vector3 Direction) ViewportRay(Vector2 point)
    {
        Matrix4x4.Invert(CurrentView.ViewProjection, out var inverse);
        var viewPoint = point * 2 - Vector2.One;
        Vector3 from = Through(0), to = Through(1);
        return (from, Vector3.Normalize(to - from));

        Vector3 Through(float depth)
        {
            var point = Vector4.Transform(new Vector4(viewPoint, depth, 1), inverse);
            return new Vector3(point.X, point.Y, point.Z) / point.W;
        }
    }

    public (Vector3 Origin, Vector3 Direction) ScreenRay(Vector2 point) => ViewportRay(point / Device.ScreenSize);

    internal bool Sees(Renderer renderer)
    {
        if ((Mask >> renderer.Object.Layer & 1) == 0) return false;
        var (centre, radius) = renderer.BoundingSphere;
        return CurrentView.Sees(centre, radius);
    }

    internal void Draw(FrameView view)
    {
        var current = CurrentView;
        view.View = current.View;
        view.Projection = current.Projection;
        view.Eye = current.Eye;
        view.Ahead = current.Ahead;
        view.Lean = current.Lean;
        view.IsWorld = true;
        view.Background = Background;
        view.Bloom = HasPostEffects && Bloom;
        view.Line = Line;
        if (HasPostEffects && PostVolume.Current is { } volume)
        {
            view.Vignette = volume.NextValues();
            view.Dusk = volume.Dusk;
        }
        if (ShowsSky) Sky.Current?.Show(view, this);
        foreach (var renderer in Renderer.InOrder)
        {
            if (renderer.IsRunning && Sees(renderer)) renderer.Draw(view);
        }
    }

    protected internal override void WhenEnabled()
    {
        var index = Active.FindIndex(other => other.Order > Order);
        Active.Insert(index < 0 ? Active.Count : index, this);
    }

    protected internal override void WhenDisabled() => Active.Remove(this);
}
