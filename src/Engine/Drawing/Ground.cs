namespace Engine;

/// <summary>Flat ground with a picture that repeats.</summary>
public sealed class Ground : Renderer
{
    private static readonly Material DefaultMaterial = new(Shader.Ground);

    private ContentHandle<Picture>? picture;

    public Ground()
    {
        Material = DefaultMaterial;
        SortingOrder = DrawOrder.Ground;
    }

    /// <summary>Address of the picture.</summary>
    public string Picture = "";

    /// <summary>Size along x and z in units. The object is in the middle.</summary>
    public Vector2 Size = Vector2.One;

    /// <summary>Size of the area that one repetition of the picture covers, in units.</summary>
    public Vector2 Tile = Vector2.One;

    protected internal override (Vector3 Centre, float Radius) BoundingSphere => (Transform.Position, Size.Length() / 2);

    protected internal override void WhenCreated() => picture = ContentStore.LoadNow<Picture>(Picture);

    protected internal override void WhenDestroyed() => picture?.Release();

    protected internal override void Draw(FrameView view)
    {
        if (picture?.Result is not { } texture) return;
        view.AddRectangle(
            Material!, texture, MakeVertex(-0.5f, -0.5f), MakeVertex(-0.5f, 0.5f), MakeVertex(0.5f, 0.5f), MakeVertex(0.5f, -0.5f), Applied);
    }

    private Vertex MakeVertex(float x, float z)
    {
        var position = new Vector2(x, z) * Size;
        var uv = new Vector2(position.X, -position.Y) / Tile + new Vector2(0.5f);
        return new Vertex(Transform.TransformPoint(new Vector3(position.X, 0, position.Y)), uv, uint.MaxValue);
    }
}
