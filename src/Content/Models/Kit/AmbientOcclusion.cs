namespace Content;

/// <summary>Bakes soft contact shadows into the vertex colours when a model is built: under chins, in armpits, below a fringe.</summary>
public static class AmbientOcclusion
{
    /// <summary>Number of cells along the longest side of the model.</summary>
    private const int Cells = 60;

    private static readonly Vector3 ShadowColour = new(0.64f, 0.46f, 0.60f); // shadows are tinted wine red instead of grey

    public static Sculpt Bake(Sculpt sculpt)
    {
        var vertices = sculpt.Vertices;
        Vector3 min = new(float.MaxValue), max = new(float.MinValue);
        foreach (var v in vertices)
        {
            min = Vector3.Min(min, v.Position);
            max = Vector3.Max(max, v.Position);
        }
        var size = max - min;
        var cell = MathF.Max(size.X, MathF.Max(size.Y, size.Z)) / Cells;
        int nx = (int)(size.X / cell) + 1, ny = (int)(size.Y / cell) + 1, nz = (int)(size.Z / cell) + 1;
        var isFull = new bool[nx * ny * nz];
        int Index(Vector3 p)
        {
            p = (p - min) / cell;
            int x = (int)p.X, y = (int)p.Y, z = (int)p.Z;
            return p.X < 0 || p.Y < 0 || p.Z < 0 || x >= nx || y >= ny || z >= nz ? -1 : (z * ny + y) * nx + x;
        }

        // 1. Mark every cell that a triangle passes through.
        for (var i = 0; i < sculpt.Indices.Count; i += 3)
        {
            Vector3 a = vertices[sculpt.Indices[i]].Position, b = vertices[sculpt.Indices[i + 1]].Position, c = vertices[sculpt.Indices[i + 2]].Position;
            var steps = (int)(MathF.Max((b - a).Length(), (c - a).Length()) / cell * 1.5f) + 1;
            for (var u = 0; u <= steps; u++)
                for (var v = 0; v <= steps - u; v++)
                    if (Index(a + (b - a) * u / steps + (c - a) * v / steps) is >= 0 and var k) isFull[k] = true;
        }

        // 2. Send rays from every vertex: the more of them hit a marked cell, the darker it becomes.
        var rays = EvenDirections(40);
        const int maxSteps = 12; // the length of a ray, in cells
        const float startDistance = 1.8f; // in cells: nearer ones are marked because of the surface itself
        var shaded = vertices.ToArray();
        Parallel.For(0, shaded.Length, i =>
        {
            ref var v = ref shaded[i];
            if (v.Glow > 0.3f) return; // lamps and flames stay bright
            float sum = 0, hidden = 0;
            foreach (var ray in rays)
            {
                var facing = Vector3.Dot(ray, v.Normal);
                if (facing < 0.15f) continue; // a ray along the surface, or into it
                sum += facing;
                for (var step = 0; step < maxSteps; step++)
                    if (Index(v.Position + v.Normal * (cell * startDistance) + ray * (cell * (step + 0.5f))) is >= 0 and var k && isFull[k])
                    {
                        hidden += facing * (1 - step / (float)maxSteps);
                        break;
                    }
            }
            var shade = Math.Clamp(hidden / sum * 1.15f, 0, 1); // a little darker than computed
            v.Colour *= Vector3.Lerp(Vector3.One, ShadowColour, shade);
        });
        vertices.Clear();
        vertices.AddRange(shaded);
        return sculpt;
    }

    /// <summary>Returns directions that are spread evenly over a sphere, on a spiral from its top to its bottom.</summary>
    private static Vector3[] EvenDirections(int count)
    {
        const float goldenAngle = 2.39996f; // in radians
        var directions = new Vector3[count];
        for (var i = 0; i < count; i++)
        {
            var y = 1 - 2 * (i + 0.5f) / count;
            var (sin, cos) = MathF.SinCos(i * goldenAngle);
            directions[i] = new(cos * MathF.Sqrt(1 - y * y), y, sin * MathF.Sqrt(1 - y * y));
        }
        return directions;
    }
}
