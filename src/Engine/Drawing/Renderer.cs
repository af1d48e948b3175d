namespace Engine;

/// <summary>Something that cameras see: a model, a ribbon, a mark, a picture in the world.</summary>
public abstract class Renderer : Component
{
    private static readonly List<Renderer> Known = [];

    private RenderValues? applied;
    private int order = DrawOrder.Figures;
    private bool isSeen;

    /// <summary>Shared with all that use it, until one asks for <see cref="OwnMaterial"/>.</summary>
    public Material? Material { get; set; }

    /// <summary>Higher ones are drawn later and lie on top, see <see cref="DrawOrder"/>.</summary>
    public int SortingOrder
    {
        get => order;
        set
        {
            if (order == value) return;
            var awake = Known.Remove(this);
            order = value;
            if (awake) Enter();
        }
    }

    /// <summary>The values last applied to this renderer alone.</summary>
    public RenderValues? Applied => applied;

    /// <summary>All that are awake, in drawing order.</summary>
    internal static List<Renderer> InOrder => Known;

    /// <summary>A copy of the material for this renderer alone.</summary>
    public Material? OwnMaterial() => Material = Material?.Copy();

    /// <summary>Takes the values that it shows now.</summary>
    public void Fill(RenderValues into)
    {
        if (applied is not null) into.CopyFrom(applied);
        else if (Material is not null) into.CopyFrom(Material.Values);
        else into.Clear();
    }

    /// <summary>Shows these values until the next call, whatever the material says.</summary>
    public void Apply(RenderValues values) => (applied ??= new RenderValues()).CopyFrom(values);

    /// <summary>A ball round all of it, in the world: outside the view nothing is drawn.</summary>
    protected internal abstract (Vector3 Centre, float Radius) Ball { get; }

    protected internal abstract void Draw(FrameView view);

    protected internal override void WhenEnabled() => Enter();

    protected internal override void WhenDisabled() => Known.Remove(this);

    private void Enter()
    {
        int from = 0, to = Known.Count;
        while (from < to)
        {
            var middle = (from + to) / 2;
            if (Known[middle].order <= order) from = middle + 1;
            else to = middle;
        }
        Known.Insert(from, this);
    }

    /// <summary>Tells the components that asked for it what came into the main camera's view and what left it.</summary>
    internal static void TellWhatIsSeen()
    {
        var camera = SceneCamera.Main;
        for (var i = Known.Count - 1; i >= 0; i--)
        {
            if (i >= Known.Count || !Known[i].Object.HearsSight) continue;
            var renderer = Known[i];
            var sees = renderer.IsRunning && camera is not null && camera.Sees(renderer);
            if (sees == renderer.isSeen) continue;
            renderer.isSeen = sees;
            foreach (var component in renderer.Object.Components.ToArray())
            {
                if (sees) Lifecycle.Call(component, static one => one.WhenVisible());
                else Lifecycle.Call(component, static one => one.WhenInvisible());
            }
        }
    }
}
