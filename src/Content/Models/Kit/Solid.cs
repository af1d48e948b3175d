namespace Content;

/// <summary>The surface of a part, as points and triangles, before it is painted and gets its position in a <see cref="Sculpt"/>.</summary>
public sealed class Solid
{
    public readonly List<Vector3> Points = [];
    public readonly List<int> Indices = [];

    /// <summary>For tubes and shells: how far each point is from the root (0) to the tip (1). Its colour depends on this.</summary>
    public readonly List<float> RootToTip = [];

    /// <summary>Adds two triangles between these four points.</summary>
    private void Quad(int a, int b, int c, int d) => Indices.AddRange([a, b, c, a, c, d]);

    /// <summary>
    /// A ball of radius 1. With a <paramref name="box"/> of 0 it is round, with 1 a box with soft corners. It consists of six curved grids, each with this
    /// number of <paramref name="steps"/> in both directions.
    /// </summary>
    public static Solid Ball(float box = 0, int steps = 5)
    {
        var solid = new Solid();
        var power = 2 + box * 6; // the exponent of a superellipsoid: 2 for a ball, 8 for a box with soft corners
        for (var side = 0; side < 6; side++)
        {
            var start = solid.Points.Count;
            for (var i = 0; i <= steps; i++)
                for (var j = 0; j <= steps; j++)
                {
                    var a = MathF.Tan((i * 2f / steps - 1) * MathF.PI / 4);
                    var b = MathF.Tan((j * 2f / steps - 1) * MathF.PI / 4);
                    var d = Vector3.Normalize(side switch
                    {
                        0 => new(1, a, b),
                        1 => new(-1, b, a),
                        2 => new(b, 1, a),
                        3 => new(a, -1, b),
                        4 => new(a, b, 1),
                        _ => new Vector3(b, a, -1),
                    });
                    var sum = MathF.Pow(MathF.Abs(d.X), power) + MathF.Pow(MathF.Abs(d.Y), power) + MathF.Pow(MathF.Abs(d.Z), power);
                    solid.Points.Add(d * MathF.Pow(sum, -1 / power));
                }
            for (var i = 0; i < steps; i++)
                for (var j = 0; j < steps; j++)
                {
                    var p = start + i * (steps + 1) + j;
                    solid.Quad(p, p + steps + 1, p + steps + 2, p + 1);
                }
        }
        return solid;
    }

    /// <summary>
    /// A smooth tube through a few points, each with its own radius: limbs, horns, tails, locks of hair.
    /// Its <paramref name="thickness"/> along <paramref name="up"/> is relative to the radii: at 1 it is round, below 1 flat.
    /// </summary>
    /// <param name="path">The points, from the root to the tip.</param>
    /// <param name="radii">The radius at each point. If the last one is below 0.02, the tube ends in a tip.</param>
    /// <param name="thickness">Factor for the radii along <paramref name="up"/>.</param>
    /// <param name="up">Direction in which the thickness applies.</param>
    /// <param name="sides">Number of segments around the tube.</param>
    /// <param name="steps">Number of segments between two points.</param>
    public static Solid Tube(Vector3[] path, float[] radii, float thickness = 1, Vector3 up = default, int sides = 8, int steps = 4)
    {
        var solid = new Solid();
        if (up == default) up = MathF.Abs(Vector3.Normalize(path[^1] - path[0]).Z) > 0.7f ? Vector3.UnitY : Vector3.UnitZ;
        var rings = (path.Length - 1) * steps;
        var capRings = steps > 1 ? 2 : 1;
        var endCapRings = radii[^1] < 0.02f ? 0 : capRings; // a tip needs no cap
        for (var ring = -capRings; ring <= rings + endCapRings; ring++)
        {
            // Round ends: the first and last rings form half a ball.
            var end = ring < 0 ? -ring : ring > rings ? ring - rings : 0;
            var t = Math.Clamp(ring, 0, rings) / (float)steps;
            var (position, tangent) = Curve(path, t);
            var k = Math.Min((int)t, path.Length - 2);
            var radius = float.Lerp(radii[k], radii[k + 1], t - k);
            var angle = end * MathF.PI / 2 / capRings;
            position += tangent * (MathF.Sin(angle) * radius * (ring < 0 ? -1 : 1));
            radius *= MathF.Max(MathF.Cos(angle), 0.002f);
            var side = Vector3.Normalize(Vector3.Cross(up, tangent) + new Vector3(1e-5f, 0, 0)); // never 0, even if the tube runs along "up"
            var normal = Vector3.Normalize(Vector3.Cross(tangent, side));
            for (var i = 0; i < sides; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / sides);
                solid.Points.Add(position + side * (cos * radius) + normal * (sin * radius * thickness));
                solid.RootToTip.Add(t / (path.Length - 1));
            }
        }
        solid.ConnectRings(rings + capRings + endCapRings + 1, sides);
        return solid;
    }

    /// <summary>The round shape that a profile (distance from the axis, height) makes when it turns about the y axis: skirts, hats, bowls, pillars.</summary>
    public static Solid Lathe(Vector2[] profile, int sides = 16, int steps = 2)
    {
        var solid = new Solid();
        var rings = (profile.Length - 1) * steps;
        var path = Array.ConvertAll(profile, p => new Vector3(p, 0));
        for (var ring = 0; ring <= rings; ring++)
        {
            var (p, _) = Curve(path, ring / (float)steps);
            for (var i = 0; i < sides; i++)
            {
                var (sin, cos) = MathF.SinCos(-i * MathF.Tau / sides);
                solid.Points.Add(new(MathF.Max(p.X, 0.001f) * cos, p.Y, MathF.Max(p.X, 0.001f) * sin));
            }
        }
        solid.ConnectRings(rings + 1, sides);
        return solid;
    }

    /// <summary>
    /// A plate with this outline (x, y): thin at its edge and thickest along its ridge, which is a line or a point. It is curved like a pillow,
    /// or flat up to the ridge like a blade (<paramref name="isSharp"/>).
    /// </summary>
    public static Solid Plate(Vector2[] outline, float halfThickness, Vector2 ridgeStart = default, Vector2 ridgeEnd = default, bool isSharp = false,
        bool isDetailed = true)
    {
        var solid = new Solid();
        float[] inset = isSharp ? [1, 0.001f] : isDetailed ? [1, 0.86f, 0.5f, 0.001f] : [1, 0.75f, 0.001f];
        var n = outline.Length;
        var ridge = ridgeEnd - ridgeStart;
        foreach (var face in new[] { 1, -1 })
        {
            var start = solid.Points.Count;
            foreach (var s in inset)
                foreach (var p in outline)
                {
                    var t = ridgeStart == ridgeEnd ? 0 : Math.Clamp(Vector2.Dot(p - ridgeStart, ridge) / ridge.LengthSquared(), 0, 1);
                    var nearest = ridgeStart + ridge * t;
                    var height = isSharp ? 1 - s : MathF.Sqrt(1 - s * s);
                    solid.Points.Add(new(nearest + (p - nearest) * s, face * halfThickness * height));
                }
            for (var r = 0; r < inset.Length - 1; r++)
                for (var i = 0; i < n; i++)
                {
                    int p = start + r * n + i, q = start + r * n + (i + 1) % n;
                    if (face > 0) solid.Quad(p, q, q + n, p + n);
                    else solid.Quad(p, p + n, q + n, q);
                }
        }
        return solid;
    }

    /// <summary>A thin curved sheet: capes, scarves, wings, banners. <paramref name="shape"/> returns the position of a point: the first
    /// parameter goes across the sheet, from -1 to 1, the second down it, from 0 to 1.</summary>
    public static Solid Cloth(Func<float, float, Vector3> shape, float halfThickness = 0.025f, int columns = 8, int rows = 8)
    {
        var solid = new Solid();
        foreach (var face in new[] { 1, -1 })
            for (var j = 0; j <= rows; j++)
                for (var i = 0; i <= columns; i++)
                {
                    float across = i * 2f / columns - 1, down = j / (float)rows;

                    // The normal follows from points near by. At the upper and the lower end, these lie a little further inside.
                    const float near = 0.01f;
                    var inside = Math.Clamp(down, near, 1 - near);
                    var normal = Vector3.Normalize(Vector3.Cross(shape(across + near, inside) - shape(across - near, inside),
                        shape(across, inside + near) - shape(across, inside - near)) + new Vector3(0, 0, 1e-9f));
                    var edge = i == 0 || i == columns || j == 0 || j == rows;
                    solid.Points.Add(shape(across, down) + normal * (edge ? 0 : face * halfThickness));
                }
        int rowLength = columns + 1, backStart = rowLength * (rows + 1);
        for (var j = 0; j < rows; j++)
            for (var i = 0; i < columns; i++)
            {
                var p = j * rowLength + i;
                int a = p, b = p + 1, c = p + rowLength + 1, d = p + rowLength;
                // Front and back share the points of the edge. Here the diagonal runs inwards, so that no triangle has only such points.
                if (i == 0 && j == rows - 1 || i == columns - 1 && j == 0) (a, b, c, d) = (b, c, d, a);
                solid.Quad(a, b, c, d);
                solid.Quad(backStart + a, backStart + d, backStart + c, backStart + b);
            }
        return solid;
    }

    /// <summary>
    /// A hollow shape. <paramref name="shape"/> returns the position of a point: the first parameter goes once around, from 0 to 1, the second from the lower
    /// end (0) to the upper end (1).
    /// <paramref name="rootToTip"/> returns the colour there, between the root (0) and the tip (1) of <see cref="Paint.Grow"/>.
    /// </summary>
    public static Solid Shell(Func<float, float, Vector3> shape, Func<float, float, float> rootToTip, int sides = 24, int steps = 12)
    {
        var solid = new Solid();
        for (var j = 0; j <= steps; j++)
            for (var i = 0; i < sides; i++)
            {
                float around = i / (float)sides, up = j / (float)steps;
                solid.Points.Add(shape(around, up));
                solid.RootToTip.Add(Math.Clamp(rootToTip(around, up), 0, 1));
            }
        solid.ConnectRings(steps + 1, sides);
        return solid;
    }

    /// <summary>A flat outline (x, y) with depth, its edges and corners slightly rounded: walls, doors, gems, signs.</summary>
    public static Solid Prism(Vector2[] outline, float halfDepth, float bevel)
    {
        var centre = outline.Aggregate((a, b) => a + b) / outline.Length;
        var rounded = outline.SelectMany((p, i) =>
        {
            var toPrevious = Vector2.Normalize(outline[(i + outline.Length - 1) % outline.Length] - p) * bevel;
            var toNext = Vector2.Normalize(outline[(i + 1) % outline.Length] - p) * bevel;
            return new[] { p + toPrevious, p + (toPrevious + toNext) * 0.28f, p + toNext };
        }).ToList();

        // Rings from the middle of the front to its edge; the back mirrors them.
        (Func<Vector2, Vector2> PointOf, float Z)[] rings =
        [
            (p => p + (centre - p) * 0.999f, halfDepth), (p => p + (centre - p) * 0.3f, halfDepth), (p => Inset(p, bevel * 1.2f), halfDepth),
            (p => Inset(p, bevel * 0.35f), halfDepth - bevel * 0.35f), (p => p, halfDepth - bevel * 1.2f),
        ];
        var solid = new Solid();
        foreach (var (pointOf, z) in rings.Concat(rings.Reverse().Select(ring => (ring.PointOf, -ring.Z))))
            foreach (var p in rounded) solid.Points.Add(new(pointOf(p), z));
        solid.ConnectRings(rings.Length * 2, rounded.Count);
        return solid;

        Vector2 Inset(Vector2 p, float distance) => p + Vector2.Normalize(centre - p) * distance;
    }

    /// <summary>Connects the points with triangles: they form this number of rings, each with this number of points.</summary>
    private void ConnectRings(int rings, int sides)
    {
        for (var r = 0; r < rings - 1; r++)
            for (var i = 0; i < sides; i++)
            {
                int p = r * sides + i, q = r * sides + (i + 1) % sides;
                Quad(p, q, q + sides, p + sides);
            }
    }

    /// <summary>Returns the position on a smooth curve through the points (Catmull-Rom) and the direction there. At t = 1 it is the second point.</summary>
    private static (Vector3 Position, Vector3 Tangent) Curve(Vector3[] p, float t)
    {
        var k = Math.Min((int)t, p.Length - 2);
        t -= k;
        Vector3 b = p[k], c = p[k + 1];
        var a = k > 0 ? p[k - 1] : b * 2 - c;
        var d = k + 2 < p.Length ? p[k + 2] : c * 2 - b;
        var position = 0.5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * (t * t) + (3 * b - a - 3 * c + d) * (t * t * t));
        var tangent = 0.5f * (c - a + 2 * (2 * a - 5 * b + 4 * c - d) * t + 3 * (3 * b - a - 3 * c + d) * (t * t));
        return (position, Vector3.Normalize(tangent));
    }
}
