namespace Engine;

/// <summary>A picture in the world, lying in the plane of its object's x and y.</summary>
public sealed class PictureRenderer : Renderer
{
    public Picture? Picture { get; set; }

    /// <summary>Width and height in units.</summary>
    public Vector2 Size = Vector2.One;

    public Vector4 Colour = Colours.White;

    protected internal override (Vector3 Centre, float Radius) Ball
    {
        get
        {
            var scale = Vector3.Abs(Transform.Scale);
            return (Transform.Position, Size.Length() / 2 * MathF.Max(scale.X, scale.Y));
        }
    }

    protected internal override void Draw(FrameView view)
    {
        if (Material is null) return;
        var corners = view.AddTriangles(6, Material, Picture ?? Material.Picture, Applied);
        var colour = Colours.Pack(Colour);
        var matrix = Transform.Matrix;
        Corner At(float x, float y) =>
            new(Vector3.Transform(new Vector3((x - 0.5f) * Size.X, (y - 0.5f) * Size.Y, 0), matrix), new Vector2(x, 1 - y), colour, new Vector2(x, y));
        (corners[0], corners[1], corners[2]) = (At(0, 0), At(0, 1), At(1, 1));
        (corners[3], corners[4], corners[5]) = (corners[0], corners[2], At(1, 0));
    }
}
