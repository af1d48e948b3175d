namespace Engine;

/// <summary>
/// A canvas of the interface: everything below its element is drawn on it. It covers the screen, which is 10 units high in the interface's world and
/// usually 1440 canvas units wide.
/// </summary>
public sealed class UICanvas : Component
{
    /// <summary>Height of the screen, in units of the interface's world.</summary>
    public const float ViewHeight = 10;

    private static readonly List<UICanvas> Active = [];

    /// <summary>Size of the screen for which the interface is designed, in canvas units.</summary>
    private static readonly Vector2 Reference = new(1440, 2560);

    private float match;
    private Vector2 screen;

    /// <summary>Canvases with higher numbers lie on top.</summary>
    public int Order;

    /// <summary>Whether the canvas lies above the preview models instead of below them.</summary>
    public bool OverPreviews;

    /// <summary>Whether the canvas has its own position in the 3D world instead of covering the screen.</summary>
    public bool InWorld;

    /// <summary>At 0 every screen is 1440 canvas units wide, at 1 every screen is 2560 units high. Values between mix the two.</summary>
    public float Match
    {
        get => match;
        set
        {
            match = value;
            if (Object is { ActiveInTree: true }) FitScreen();
        }
    }

    /// <summary>Always null, because points of the interface are given in its own world.</summary>
    public SceneCamera? Camera => null;

    public UIElement Element => (UIElement)Transform;

    /// <summary>All active canvases, the lowest first.</summary>
    internal static List<UICanvas> InOrder => Active;

    /// <summary>Pixels for one unit of the interface's world.</summary>
    internal static float PixelsPerUnit => Device.ScreenSize.Y / ViewHeight;

    /// <summary>Pixels for one canvas unit where no canvas sets another value.</summary>
    internal static float DefaultDensity => Device.ScreenSize.X / Reference.X;

    /// <summary>Pixels for one canvas unit.</summary>
    internal float Density { get; private set; } = DefaultDensity;

    protected internal override void WhenEnabled()
    {
        if (InWorld) Object.GetOrAdd<WorldCanvas>();
        FitScreen();
        var index = Active.FindIndex(other => other.Order > Order);
        Active.Insert(index < 0 ? Active.Count : index, this);
    }

    protected internal override void WhenDisabled() => Active.Remove(this);

    /// <summary>Adapts the canvas to a new size of the window.</summary>
    internal void FollowScreen()
    {
        if (screen != Device.ScreenSize) FitScreen();
    }

    private void FitScreen()
    {
        if (InWorld)
        {
            Density = 1;
            return;
        }
        screen = Device.ScreenSize;
        // Mixed as powers of two: halfway between twice and half the size is the same size.
        var byWidth = MathF.Log2(screen.X / Reference.X);
        var byHeight = MathF.Log2(screen.Y / Reference.Y);
        Density = MathF.Pow(2, byWidth + (byHeight - byWidth) * match);
        Element.SizeDelta = screen / Density;
        Element.LocalScale = new Vector3(Density / PixelsPerUnit);
    }
}
