namespace Engine;

/// <summary>Draws a strip from the origin of its object to an end point, in the plane of the object's x and y axes.</summary>
public sealed class LineMark : Renderer
{
    public Vector3 End = Vector3.UnitY;

    public float Thickness = 1;

    public Vector4 Colour = Colours.White;

    /// <summary>Whether the strip is added as light to what is behind it, instead of covering it.</summary>
    public bool Additive;

    /// <summary>A strip, its outline, or any other shape that has a length.</summary>
    public Mark Shape = Mark.Strip;

    public LineMark() => SortingOrder = DrawOrder.Marks;

    protected internal override (Vector3 Centre, float Radius) BoundingSphere
    {
        get
        {
            var to = Transform.TransformPoint(End);
            return ((Transform.Position + to) / 2, (to - Transform.Position).Length() / 2 + Thickness);
        }
    }

    protected internal override void Draw(FrameView view)
    {
        var length = End.Length();
        if (length < Num.Epsilon || Thickness <= 0) return;
        var matrix = Transform.Matrix;
        var up = Vector3.TransformNormal(End / 2, matrix);
        var right = Vector3.TransformNormal(new Vector3(End.Y, -End.X, 0) * (Thickness / 2 / length), matrix);
        var colour = Additive ? Colours.PackLight(Colour) : Colours.Pack(Colour);
        Marks.Add(view, Shape, length / Thickness, matrix.Translation + up, right, up, colour);
    }
}
