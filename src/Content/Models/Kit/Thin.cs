namespace Content;

/// <summary>
/// Takes corners out of a model wherever the surface without them looks the same: each costs time whenever the model is drawn, most of all
/// without a graphics card. Every corner that went stays known as a sample, so that faults cannot add up.
/// </summary>
internal sealed class Thin
{
    /// <summary>How far a surface may move, in units; a hero is two units high.</summary>
    private const float Reach = 0.012f;

    /// <summary>How much the light and the colour of any place may change.</summary>
    private const float LeastAlike = 0.93f, MostColour = 0.1f;

    /// <summary>How far a triangle may turn when one of its corners moves.</summary>
    private const float LeastFold = 0.55f;

    private readonly List<Sculpt.Vertex> vertices;
    private readonly List<Triangle>[] around;
    private readonly HashSet<int> stale = [];

    private Thin(Sculpt sculpt)
    {
        vertices = sculpt.Vertices;
        around = [.. vertices.Select(_ => new List<Triangle>())];
        foreach (var corners in sculpt.Corners.Chunk(3))
        {
            var triangle = new Triangle(corners, []);
            foreach (var corner in corners) around[corner].Add(triangle);
        }
    }

    /// <summary>The corners must be welded.</summary>
    public static void Out(Sculpt sculpt)
    {
        var thin = new Thin(sculpt);
        // What changes least goes first.
        foreach (var share in new[] { 0.2f, 0.5f, 1 }) thin.TakeOut(Reach * share);
        sculpt.Keep(thin.around.SelectMany((triangles, corner) => triangles.Where(triangle => triangle.Corners[0] == corner))
            .Select(triangle => triangle.Corners).ToList());
    }

    private void TakeOut(float reach)
    {
        stale.Clear();
        for (var found = true; found;)
        {
            found = false;
            for (var corner = 0; corner < around.Length; corner++)
            {
                if (around[corner].Count == 0 || !stale.Add(corner) || RingOf(corner) is not { } ring) continue;
                foreach (var other in ring)
                {
                    if (Without(corner, other, ring, reach) is not { } rest) continue;
                    foreach (var triangle in around[corner].ToList()) Remove(triangle);
                    foreach (var triangle in rest) Add(triangle);
                    stale.ExceptWith(ring);
                    found = true;
                    break;
                }
            }
        }
    }

    private void Add(Triangle triangle)
    {
        foreach (var corner in triangle.Corners) around[corner].Add(triangle);
    }

    private void Remove(Triangle triangle)
    {
        foreach (var corner in triangle.Corners) around[corner].Remove(triangle);
    }

    /// <summary>All corners beside this one, nearest first; none where the surface has an edge, a seam or a knot.</summary>
    private List<int>? RingOf(int corner)
    {
        var ring = around[corner].SelectMany(triangle => triangle.Corners).Where(other => other != corner).GroupBy(other => other).ToList();
        if (ring.Count < 3 || ring.Count != around[corner].Count || ring.Exists(other => other.Count() != 2)) return null;
        return [.. ring.Select(other => other.Key).OrderBy(other => Vector3.DistanceSquared(vertices[other].At, vertices[corner].At))];
    }

    /// <summary>The triangles round a corner after it has moved into another; none if somebody could see the difference.</summary>
    private List<Triangle>? Without(int corner, int other, List<int> ring, float reach)
    {
        // Both may share two neighbours only, or the surface would fold onto itself.
        if (around[other].SelectMany(triangle => triangle.Corners).Distinct().Count(ring.Contains) != 3) return null;
        var rest = new List<Triangle>();
        foreach (var triangle in around[corner])
        {
            if (triangle.Corners.Contains(other)) continue;
            var moved = Array.ConvertAll(triangle.Corners, one => one == corner ? other : one);
            if (Vector3.Dot(FacingOf(triangle.Corners), FacingOf(moved)) < LeastFold) return null;
            rest.Add(new Triangle(moved, []));
        }
        if (!Keep(vertices[corner])) return null;
        foreach (var triangle in around[corner])
        {
            foreach (var sample in triangle.Samples)
                if (!Keep(sample)) return null;
        }
        return rest;

        bool Keep(Sculpt.Vertex sample)
        {
            var (nearest, least, place) = (rest[0], float.MaxValue, default(Vector3));
            foreach (var triangle in rest)
            {
                var weights = Nearest(sample.At, vertices[triangle.Corners[0]].At, vertices[triangle.Corners[1]].At, vertices[triangle.Corners[2]].At);
                var distance = Vector3.DistanceSquared(sample.At, Mix(triangle, weights, vertex => vertex.At));
                if (distance < least) (nearest, least, place) = (triangle, distance, weights);
            }
            if (least > reach * reach || !LooksLike(sample, nearest, place)) return false;
            nearest.Samples.Add(sample);
            return true;
        }
    }

    private bool LooksLike(Sculpt.Vertex sample, Triangle triangle, Vector3 place)
    {
        foreach (var corner in triangle.Corners)
        {
            var vertex = vertices[corner];
            if ((vertex.Line, vertex.Shine, vertex.Glow) != (sample.Line, sample.Shine, sample.Glow) || MathF.Abs(vertex.Bone - sample.Bone) > 0.1f
                || (int)vertex.Bone != (int)sample.Bone) return false;
        }
        var colour = Vector3.Abs(Mix(triangle, place, vertex => vertex.Colour) - sample.Colour);
        return MathF.Max(colour.X, MathF.Max(colour.Y, colour.Z)) < MostColour
            && Vector3.Dot(Vector3.Normalize(Mix(triangle, place, vertex => vertex.Normal)), sample.Normal) > LeastAlike;
    }

    private Vector3 Mix(Triangle triangle, Vector3 weights, Func<Sculpt.Vertex, Vector3> read) => read(vertices[triangle.Corners[0]]) * weights.X
        + read(vertices[triangle.Corners[1]]) * weights.Y + read(vertices[triangle.Corners[2]]) * weights.Z;

    private Vector3 FacingOf(int[] corners)
    {
        var across = Vector3.Cross(vertices[corners[1]].At - vertices[corners[0]].At, vertices[corners[2]].At - vertices[corners[0]].At);
        return across.LengthSquared() > 1e-14f ? Vector3.Normalize(across) : default;
    }

    /// <summary>The weights of the corners at the place of a triangle that is nearest to a point.</summary>
    private static Vector3 Nearest(Vector3 point, Vector3 a, Vector3 b, Vector3 c)
    {
        Vector3 ab = b - a, ac = c - a, to = point - a;
        float bb = Vector3.Dot(ab, ab), bc = Vector3.Dot(ab, ac), cc = Vector3.Dot(ac, ac), toB = Vector3.Dot(to, ab), toC = Vector3.Dot(to, ac);
        var whole = MathF.Max(bb * cc - bc * bc, 1e-20f);
        var (v, w) = ((cc * toB - bc * toC) / whole, (bb * toC - bc * toB) / whole);
        if (v >= 0 && w >= 0 && v + w <= 1) return new(1 - v - w, v, w);
        var (onAb, onAc) = (Along(a, b), Along(a, c));
        var onBc = Along(b, c);
        var (toAb, toAc, toBc) = (Away(a, b, onAb), Away(a, c, onAc), Away(b, c, onBc));
        if (toAb <= toAc && toAb <= toBc) return new(1 - onAb, onAb, 0);
        return toAc <= toBc ? new(1 - onAc, 0, onAc) : new(0, 1 - onBc, onBc);

        float Along(Vector3 from, Vector3 to) => Math.Clamp(Vector3.Dot(point - from, to - from) / MathF.Max((to - from).LengthSquared(), 1e-12f), 0, 1);
        float Away(Vector3 from, Vector3 to, float part) => Vector3.DistanceSquared(point, Vector3.Lerp(from, to, part));
    }

    /// <param name="Corners">Three, in their order.</param>
    /// <param name="Samples">The surface that once was here.</param>
    private sealed record Triangle(int[] Corners, List<Sculpt.Vertex> Samples);
}
