namespace Engine;

/// <summary>Shows a picture or an icon in the world, in the plane of its object's x and y axes. Figures that stand there cover it.</summary>
public sealed class PictureRenderer : Renderer
{
    /// <summary>Width and height of a painted icon in pixels.</summary>
    private const int IconPixels = 160;

    private static readonly Material DefaultMaterial = new(Shader.Flat);

    private AtlasImage? painted;
    private Sprite? sprite;

    public PictureRenderer()
    {
        Material = DefaultMaterial;
        SortingOrder = DrawOrder.Things;
    }

    public Picture? Picture { get; set; }

    /// <summary>Icon or picture that is shown in place of <see cref="Picture"/>.</summary>
    public Sprite? Sprite
    {
        get => sprite;
        set
        {
            sprite = value;
            painted = null;
        }
    }

    /// <summary>Width and height in units.</summary>
    public Vector2 Size = Vector2.One;

    public Vector4 Colour = Colours.White;

    protected internal override (Vector3 Centre, float Radius) BoundingSphere
    {
        get
        {
            var scale = Vector3.Abs(Transform.Scale);
            return (Transform.Position, Size.Length() / 2 * MathF.Max(scale.X, scale.Y));
        }
    }

    protected internal override void Draw(FrameView view)
    {
        var picture = Picture ?? Material!.Picture;
        var min = Vector2.Zero;
        var max = Vector2.One;
        if (sprite is not null)
        {
            if (painted is null or { IsFreed: true }) painted = Paint(sprite);
            picture = painted.Use();
            var size = new Vector2(picture.Width, picture.Height);
            min = new Vector2(painted.X, painted.Y) / size;
            max = min + new Vector2(painted.Width, painted.Height) / size;
        }
        var colour = Colours.Pack(Colour);
        var matrix = Transform.Matrix;
        view.AddRectangle(Material!, picture, MakeVertex(0, 0), MakeVertex(0, 1), MakeVertex(1, 1), MakeVertex(1, 0), Applied);

        Vertex MakeVertex(float x, float y) => new(Vector3.Transform(new Vector3((x - 0.5f) * Size.X, (y - 0.5f) * Size.Y, 0), matrix),
            Vector2.Lerp(min, max, new Vector2(x, 1 - y)), colour, new Vector2(x, y));
    }

    private static AtlasImage Paint(Sprite sprite) => Atlas.Get((sprite, IconPixels), IconPixels, IconPixels, bleed: 1,
        canvas => sprite.Paint(canvas, IconPixels, IconPixels, Tone.None, covers: false));
}
