namespace Engine;

/// <summary>Base of everything that cameras can see: models, ribbons, marks, and pictures in the world.</summary>
public abstract class Renderer : Component
{
    private static readonly List<Renderer> Active = [];

    private RenderValues? applied;
    private int order = DrawOrder.Figures;
    private bool isVisible;

    /// <summary>The material, shared with other renderers until <see cref="OwnMaterial"/> is called.</summary>
    public Material? Material { get; set; }

    /// <summary>Renderers with a higher order are drawn later and lie on top, see <see cref="DrawOrder"/>.</summary>
    public int SortingOrder
    {
        get => order;
        set
        {
            if (order == value) return;
            var isActive = Active.Remove(this);
            order = value;
            if (isActive) AddInOrder();
        }
    }

    /// <summary>The values of the last <see cref="Apply"/>, which hold for this renderer alone; or null.</summary>
    public RenderValues? Applied => applied;

    /// <summary>All active renderers, in drawing order.</summary>
    internal static List<Renderer> InOrder => Active;

    /// <summary>Gives this renderer a copy of its material that no other renderer shares, and returns the copy.</summary>
    public Material? OwnMaterial() => Material = Material?.Copy();

    /// <summary>Copies the values with which the renderer is drawn at present.</summary>
    public void Fill(RenderValues values)
    {
        if (applied is not null) values.CopyFrom(applied);
        else if (Material is not null) values.CopyFrom(Material.Values);
        else values.Clear();
    }

    /// <summary>Draws with a copy of these values from now on, and ignores those of the material.</summary>
    public void Apply(RenderValues values) => (applied ??= new RenderValues()).CopyFrom(values);

    /// <summary>Bounding sphere in the world. While it is outside the camera's view, nothing is drawn.</summary>
    protected internal abstract (Vector3 Centre, float Radius) BoundingSphere { get; }

    protected internal abstract void Draw(FrameView view);

    protected internal override void WhenEnabled() => AddInOrder();

    protected internal override void WhenDisabled() => Active.Remove(this);

    private void AddInOrder()
    {
        int low = 0, high = Active.Count;
        while (low < high)
        {
            var middle = (low + high) / 2;
            if (Active[middle].order <= order) low = middle + 1;
            else high = middle;
        }
        Active.Insert(low, this);
    }

    /// <summary>Notifies components whose object comes into the main camera's view or leaves it, if they override the callbacks for that.</summary>
    internal static void NotifyVisibility()
    {
        var camera = SceneCamera.Main;
        for (var i = Active.Count - 1; i >= 0; i--)
        {
            // The callbacks may have removed several renderers.
            if (i >= Active.Count || !Active[i].Object.HandlesVisibility) continue;
            var renderer = Active[i];
            var isInView = renderer.IsRunning && camera is not null && camera.Sees(renderer);
            if (isInView == renderer.isVisible) continue;
            renderer.isVisible = isInView;
            foreach (var component in renderer.Object.Components.ToArray())
            {
                if (isInView) Lifecycle.Call(component, static target => target.WhenVisible());
                else Lifecycle.Call(component, static target => target.WhenInvisible());
            }
        }
    }
}
