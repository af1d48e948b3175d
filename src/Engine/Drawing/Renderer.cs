namespace Engine;

/// <summary>Something that cameras see: a model, a ribbon, a mark, a picture in the world.</summary>
public abstract class Renderer : Component
{
    private static readonly List<Renderer> Known = [];

    private RenderValues? applied;

    /// <summary>Shared with all that use it, until one asks for <see cref="OwnMaterial"/>.</summary>
    public Material? Material { get; set; }

    /// <summary>Higher ones are drawn later and lie on top.</summary>
    public int SortingOrder { get; set; }

    /// <summary>The values last applied to this renderer alone.</summary>
    public RenderValues? Applied => applied;

    /// <summary>All that are awake, in the order in which they woke up.</summary>
    internal static IReadOnlyList<Renderer> All => Known;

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

    protected internal override void WhenEnabled() => Known.Add(this);

    protected internal override void WhenDisabled() => Known.Remove(this);
}
