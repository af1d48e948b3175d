namespace Engine;

/// <summary>
/// Adds marks to a view. A mark is two triangles; each corner carries its place on the shape, -1 to 1, as uv, and the form as place. Marks of
/// one shape share a material, so those that follow each other are one run.
/// </summary>
public static class Marks
{
    private static readonly Material[] Materials = [.. Enum.GetValues<Mark>().Select(mark => new Material(Shader.Mark) { Mark = mark })];

    /// <summary>A glow on the ground from this radius on lights up those who stand in it.</summary>
    private const float LargeGlow = 1.2f;

    public static Material MaterialOf(Mark mark) => Materials[(int)mark];

    /// <summary>Lies in the plane of two directions, each as long as half its size.</summary>
    /// <param name="view">Where it is seen.</param>
    /// <param name="mark">The shape.</param>
    /// <param name="form">The shape's free number.</param>
    /// <param name="centre">Its middle.</param>
    /// <param name="right">To the shape's right edge.</param>
    /// <param name="ahead">To its upper edge.</param>
    /// <param name="colour">Packed; see <see cref="Colours.PackLight"/> for those that only add light.</param>
    public static void Add(FrameView view, Mark mark, float form, Vector3 centre, Vector3 right, Vector3 ahead, uint colour)
    {
        if (mark == Mark.Glow && ahead.Y == 0 && right.Y == 0 && view.IsWorld) LightUp(view, centre, right.Length(), colour);
        var corners = view.AddTriangles(6, MaterialOf(mark), null);
        var place = new Vector2(form, 0);
        corners[0] = new Corner(centre - right - ahead, new Vector2(-1, -1), colour, place);
        corners[1] = new Corner(centre - right + ahead, new Vector2(-1, 1), colour, place);
        corners[2] = new Corner(centre + right + ahead, new Vector2(1, 1), colour, place);
        corners[3] = corners[0];
        corners[4] = corners[2];
        corners[5] = new Corner(centre + right - ahead, new Vector2(1, -1), colour, place);
    }

    /// <summary>On the ground, or flat above it; yaw turns its upper edge from +z toward +x.</summary>
    public static void AddFlat(FrameView view, Mark mark, float form, Vector3 centre, float radius, float yaw, uint colour)
    {
        var (sin, cos) = MathF.SinCos(yaw * (MathF.PI / 180));
        Add(view, mark, form, centre, new Vector3(cos, 0, -sin) * radius, new Vector3(sin, 0, cos) * radius, colour);
    }

    /// <summary>Turned to the viewer; the turn is counter-clockwise, in degrees.</summary>
    public static void AddFacing(FrameView view, Mark mark, float form, Vector3 centre, float radius, float turn, uint colour)
    {
        var (right, up) = view.Facing(centre);
        var (sin, cos) = MathF.SinCos(turn * (MathF.PI / 180));
        Add(view, mark, form, centre, (right * cos + up * sin) * radius, (up * cos - right * sin) * radius, colour);
    }

    /// <summary>A band from one place to another, turned to the viewer: bolts, beams, trails.</summary>
    public static void AddBand(FrameView view, Mark mark, float form, Vector3 from, Vector3 to, float width, uint colour)
    {
        var middle = (from + to) / 2;
        var (right, up) = view.Facing(middle);
        var side = Vector3.Cross(to - from, Vector3.Cross(right, up));
        if (side.LengthSquared() < Num.Epsilon * Num.Epsilon) return;
        Add(view, mark, form, middle, Vector3.Normalize(side) * (width / 2), (to - from) / 2, colour);
    }

    /// <summary>The form of a disc: a piece of this angle with its middle ahead, and a hole in parts of its radius.</summary>
    public static float Piece(float radians, float hole) =>
        MathF.Round(Math.Clamp(radians / MathF.Tau, 0, 1) * 1024) + Math.Clamp(hole, 0, 0.999f);

    private static void LightUp(FrameView view, Vector3 centre, float radius, uint colour)
    {
        if (radius < LargeGlow) return;
        var light = new Vector4(colour & 255, colour >> 8 & 255, colour >> 16 & 255, 0) / 255;
        var strength = MathF.Max(light.X, MathF.Max(light.Y, light.Z));
        if (strength > 0) view.AddGlow(new FrameGlow(centre, radius, (light / strength) with { W = strength }));
    }
}
