namespace Engine;

/// <summary>
/// A sheet of the interface: everything below its element is drawn on it. It covers the screen, which is 10 units high in the world
/// of the interface and 1440 canvas units wide.
/// </summary>
public sealed class UICanvas : Component
{
    /// <summary>Height of the screen in the world of the interface.</summary>
    public const float ViewHeight = 10;

    private static readonly List<UICanvas> Known = [];
    private static readonly Vector2 Reference = new(1440, 2560);

    private float match;
    private Vector2 screen;

    /// <summary>Higher ones lie on top.</summary>
    public int Order;

    /// <summary>Lies over the preview models, not under them.</summary>
    public bool OverPreviews;

    /// <summary>Stands in the 3D world as it is placed there, instead of covering the screen.</summary>
    public bool InWorld;

    /// <summary>0 keeps 1440 units from left to right whatever the shape of the screen, 1 keeps 2560 from top to bottom.</summary>
    public float Match
    {
        get => match;
        set
        {
            match = value;
            if (Object is { ActiveInTree: true }) FitScreen();
        }
    }

    /// <summary>None: points of the interface are given in its own world.</summary>
    public SceneCamera? Camera => null;

    public UIElement Element => (UIElement)Transform;

    /// <summary>All that are awake, the lowest first.</summary>
    internal static List<UICanvas> InOrder => Known;

    /// <summary>Pixels for one unit of the interface's world.</summary>
    internal static float PixelsPerUnit => Device.ScreenSize.Y / ViewHeight;

    /// <summary>Pixels for one canvas unit as long as no canvas says otherwise.</summary>
    internal static float UsualDensity => Device.ScreenSize.X / Reference.X;

    /// <summary>Pixels for one canvas unit.</summary>
    internal float Density { get; private set; } = UsualDensity;

    protected internal override void WhenEnabled()
    {
        if (InWorld) Object.GetOrAdd<WorldCanvas>();
        FitScreen();
        var place = Known.FindIndex(other => other.Order > Order);
        Known.Insert(place < 0 ? Known.Count : place, this);
    }

    protected internal override void WhenDisabled() => Known.Remove(this);

    /// <summary>Takes over a new size of the window.</summary>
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
        var byWidth = MathF.Log2(screen.X / Reference.X);
        var byHeight = MathF.Log2(screen.Y / Reference.Y);
        var pixels = MathF.Pow(2, byWidth + (byHeight - byWidth) * match);
        Density = pixels;
        Element.SizeDelta = screen / pixels;
        Element.LocalScale = new Vector3(pixels / PixelsPerUnit);
    }
}
