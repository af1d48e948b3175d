namespace Engine;

/// <summary>Adds bands along a row of points. They face the camera and have no gaps at the bends.</summary>
internal static class Strip
{
    /// <summary>Adds a band with the shape of a mark that runs along y. The mark's head is at the first point.</summary>
    public static void Add(FrameView view, ReadOnlySpan<Vector3> points, float width, Mark mark, (Vector4 First, Vector4 Last) colours, bool additive)
    {
        if (points.Length < 2) return;
        var vertices = view.AddTriangles((points.Length - 1) * 6, Marks.MaterialOf(mark), picture: null);
        Fill(view, points, width, colours, additive, vertices, static (share, side) => new Vector2(side, 1 - 2 * share));
    }

    /// <summary>Adds a band with a picture, which is stretched from the first point to the last.</summary>
    public static void Add(FrameView view, ReadOnlySpan<Vector3> points, float width, Material material, RenderValues? values,
        (Vector4 First, Vector4 Last) colours)
    {
        if (points.Length < 2) return;
        var vertices = view.AddTriangles((points.Length - 1) * 6, material, picture: null, values);
        Fill(view, points, width, colours, material.Additive, vertices, static (share, side) => new Vector2(share, (1 - side) / 2));
    }

    /// <param name="uv">Returns the texture position for a share of the band's length, and for its left side (-1) or its right side (1).</param>
    private static void Fill(FrameView view, ReadOnlySpan<Vector3> points, float width, (Vector4 First, Vector4 Last) colours, bool additive,
        Span<Vertex> vertices, Func<float, float, Vector2> uv)
    {
        var last = points.Length - 1;
        Vertex left = default, right = default;
        for (var i = 0; i <= last; i++)
        {
            var side = SideOf(view, points[i], points[Math.Min(i + 1, last)] - points[Math.Max(i - 1, 0)]) * (width / 2);
            var share = (float)i / last;
            var colour = Vector4.Lerp(colours.First, colours.Last, share);
            var packedColour = additive ? Colours.PackLight(colour) : Colours.Pack(colour);
            var nextLeft = new Vertex(points[i] - side, uv(share, -1), packedColour);
            var nextRight = new Vertex(points[i] + side, uv(share, 1), packedColour);
            if (i > 0) FrameView.WriteRectangle(vertices[((i - 1) * 6)..], left, nextLeft, nextRight, right);
            left = nextLeft;
            right = nextRight;
        }
    }

    private static Vector3 SideOf(FrameView view, Vector3 position, Vector3 direction)
    {
        var (right, up) = view.BillboardAxes(position);
        var side = Vector3.Cross(direction, Vector3.Cross(right, up));
        return side.LengthSquared() < Num.Epsilon * Num.Epsilon ? right : Vector3.Normalize(side);
    }
}
