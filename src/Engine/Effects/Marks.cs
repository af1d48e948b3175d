namespace Engine;

/// <summary>
/// Adds marks to a view: flat shapes such as glows, discs and bolts, which a shader draws on two triangles. Each vertex holds its position on the
/// shape, -1 to 1, as Uv, and the mark's form as LocalPosition.
/// All marks of a shape share a material, so that several in a row are drawn together.
/// </summary>
public static class Marks
{
    private static readonly Material[] Materials = [.. Enum.GetValues<Mark>().Select(mark => new Material(Shader.Mark) { Mark = mark })];

    /// <summary>Smallest radius at which a glow on the ground lights up the figures that stand in it.</summary>
    private const float LargeGlow = 1.2f;

    public static Material MaterialOf(Mark mark) => Materials[(int)mark];

    /// <summary>Adds a mark in the plane of two directions.</summary>
    /// <param name="view">View to which the mark is added.</param>
    /// <param name="mark">The shape.</param>
    /// <param name="form">Extra number for the shape, see <see cref="Mark"/>.</param>
    /// <param name="centre">Position of the mark's middle.</param>
    /// <param name="right">From the middle to the right edge.</param>
    /// <param name="up">From the middle to the upper edge.</param>
    /// <param name="colour">Packed colour. One from <see cref="Colours.PackLight"/> only adds light.</param>
    public static void Add(FrameView view, Mark mark, float form, Vector3 centre, Vector3 right, Vector3 up, uint colour)
    {
        if (mark == Mark.Glow && up.Y == 0 && right.Y == 0 && view.IsWorld) LightUp(view, centre, right.Length(), colour);
        var position = new Vector2(form, 0);
        view.AddRectangle(
            MaterialOf(mark), picture: null,
            new Vertex(centre - right - up, new Vector2(-1, -1), colour, position),
            new Vertex(centre - right + up, new Vector2(-1, 1), colour, position),
            new Vertex(centre + right + up, new Vector2(1, 1), colour, position),
            new Vertex(centre + right - up, new Vector2(1, -1), colour, position));
    }

    /// <summary>Adds a mark that lies flat, on the ground or above it. Yaw is in degrees and turns its upper edge from +z towards +x.</summary>
    public static void AddFlat(FrameView view, Mark mark, float form, Vector3 centre, float radius, float yaw, uint colour)
    {
        var (sin, cos) = MathF.SinCos(yaw * (MathF.PI / 180));
        Add(view, mark, form, centre, new Vector3(cos, 0, -sin) * radius, new Vector3(sin, 0, cos) * radius, colour);
    }

    /// <summary>Adds a mark that faces the camera, turned counter-clockwise by some degrees.</summary>
    public static void AddBillboard(FrameView view, Mark mark, float form, Vector3 centre, float radius, float angle, uint colour)
    {
        var (right, up) = view.BillboardAxes(centre);
        var (sin, cos) = MathF.SinCos(angle * (MathF.PI / 180));
        Add(view, mark, form, centre, (right * cos + up * sin) * radius, (up * cos - right * sin) * radius, colour);
    }

    /// <summary>Adds a band from one position to another that faces the camera, for bolts, beams and trails.</summary>
    public static void AddBand(FrameView view, Mark mark, float form, Vector3 from, Vector3 to, float width, uint colour)
    {
        var middle = (from + to) / 2;
        var (right, up) = view.BillboardAxes(middle);
        var side = Vector3.Cross(to - from, Vector3.Cross(right, up));
        if (side.LengthSquared() < Num.Epsilon * Num.Epsilon) return;
        Add(view, mark, form, middle, Vector3.Normalize(side) * (width / 2), (to - from) / 2, colour);
    }

    /// <summary>
    /// Returns the form for a disc: a sector of this angle around the forward direction, and a hole as a share of the radius. The shader reads the
    /// whole part of the number as the angle in 1024ths of a full turn, and the fraction as the hole.
    /// </summary>
    public static float DiscForm(float radians, float hole) =>
        MathF.Round(Math.Clamp(radians / MathF.Tau, 0, 1) * 1024) + Math.Clamp(hole, 0, 0.999f);

    private static void LightUp(FrameView view, Vector3 centre, float radius, uint colour)
    {
        if (radius < LargeGlow) return;
        var light = new Vector4(colour & 255, colour >> 8 & 255, colour >> 16 & 255, 0) / 255;
        var strength = MathF.Max(light.X, MathF.Max(light.Y, light.Z));
        if (strength > 0) view.AddGlow(new FrameGlow(centre, radius, (light / strength) with { W = strength }));
    }
}
