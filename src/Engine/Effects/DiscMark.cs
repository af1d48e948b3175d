namespace Engine;

/// <summary>Draws a disc, a ring or a sector of one in the plane of its object's x and y axes. Angles are in radians, from x towards y.</summary>
public sealed class DiscMark : Renderer
{
    public float Radius = 1;

    /// <summary>Width of the ring; 0 fills the disc.</summary>
    public float Width;

    public Vector4 Colour = Colours.White;

    /// <summary>Whether the disc is added as light to what is behind it, instead of covering it.</summary>
    public bool Additive;

    public float StartAngle, EndAngle = MathF.Tau;

    /// <summary>A disc, its outline, or any other round shape.</summary>
    public Mark Shape = Mark.Disc;

    public DiscMark() => SortingOrder = DrawOrder.Marks;

    protected internal override (Vector3 Centre, float Radius) BoundingSphere => (Transform.Position, Radius * MathF.Abs(Transform.Scale.X));

    protected internal override void Draw(FrameView view)
    {
        if (Radius <= 0 || EndAngle <= StartAngle) return;
        var form = 0f;
        // Angle at which the shape has its upper edge: the y axis or, for a sector, its middle.
        var middle = MathF.PI / 2;
        if (Shape is Mark.Disc or Mark.DiscOutline)
        {
            form = Marks.DiscForm(EndAngle - StartAngle, Width > 0 ? 1 - Width / Radius : 0);
            if (EndAngle - StartAngle < MathF.Tau - 0.01f) middle = (StartAngle + EndAngle) / 2;
        }
        var matrix = Transform.Matrix;
        var (sin, cos) = MathF.SinCos(middle);
        var up = Vector3.TransformNormal(new Vector3(cos, sin, 0), matrix) * Radius;
        var right = Vector3.TransformNormal(new Vector3(sin, -cos, 0), matrix) * Radius;
        Marks.Add(view, Shape, form, matrix.Translation, right, up, Additive ? Colours.PackLight(Colour) : Colours.Pack(Colour));
    }
}
