namespace Content;

/// <summary>Recipes of all things: the crystal heart, chests, artifacts, the drops of monsters, the furniture of town and windows.</summary>
public static partial class ThingRecipes
{
    private static readonly Paint Gold = Paint.Metal("#FFC64B"), Pale = Paint.Metal("#FFE9A0"), Night = "#2A1636";

    /// <summary>The crystal heart that players defend: a cut gem (Body) that floats over its shrine, with a ring around it (Extra).</summary>
    public static Sculpt Heart(float detail)
    {
        Paint stone = Paint.Fade("#A88CA8", "#6A5480"), cap = Paint.Fade("#D0B4C4", "#8E7298"), leaf = Paint.Grow("#4E9A6A", "#B8E88A"),
            rose = Paint.Metal("#F45E9C", 0.9f), pink = Paint.Metal("#FF8ABC", 0.5f), light = Paint.Metal("#FFB4D4", 0.3f);
        var s = new Sculpt(detail).Pivot(Bone.Body, 0, 1.30f, 0).Pivot(Bone.Extra, 0, 0.98f, 0);
        s.Use(stone).Lathe([new(0.30f, 0), new(0.74f, 0.01f), new(0.76f, 0.11f), new(0.64f, 0.18f), new(0.30f, 0.18f)], sides: 8, steps: 1)
            .Use(cap).Lathe([new(0.24f, 0.16f), new(0.54f, 0.17f), new(0.55f, 0.26f), new(0.40f, 0.33f), new(0.20f, 0.33f)], sides: 16);
        s.Use(Gold).Ring(new(0, 0.265f, 0), 0.535f, 0.035f, default, 20)
            .Lathe([new(0.16f, 0.30f), new(0.24f, 0.32f), new(0.15f, 0.42f), new(0.22f, 0.54f), new(0.34f, 0.62f), new(0.27f, 0.63f),
                new(0, 0.52f)], sides: 14);
        foreach (var spoke in Compass.Spokes(4, 45))
        {
            var side = Compass.Direction(spoke.Yaw + 90);
            s.Shard(rose, light, spoke.At(0.62f, 0.12f), spoke.At(0.35f, 1), 0.46f, 0.12f)
                .Shard(rose, light, spoke.At(0.66f, 0.10f) + side * 0.14f, spoke.At(0.6f, 1) + side * 0.4f, 0.28f, 0.08f);
            s.Use(leaf).Tube([spoke.At(0.68f, 0.08f), spoke.At(0.84f, 0.14f) - side * 0.14f, spoke.At(0.94f, 0.05f) - side * 0.28f],
                [0.05f, 0.11f, 0.01f], 0.35f, Vector3.UnitY);
        }
        // The heart: two sloping edges, the inner one paler, around a face that is nearly flat.
        var outline = Parts.Heart(0.80f, 14);
        Vector3 middle = new(0, 1.46f, 0), tilt = new(-26, 0, 0);
        s.On(Bone.Body).Use(rose).Add(Bevel(outline, 1, 0.72f, 0, 0.24f), middle, new(0.985f), tilt)
            .Line(0).Add(Bevel(outline, 1, 0.72f, 0, 0.24f), middle, Vector3.One, tilt, flatShade: true)
            .Use(pink).Add(Bevel(outline, 0.72f, 0.42f, 0.24f, 0.34f), middle, Vector3.One, tilt, flatShade: true)
            .Use(light).Add(Bevel(outline, 0.42f, 0, 0.34f, 0.37f), middle, Vector3.One, tilt, flatShade: true).Line(1);
        // A ring below its widest part, with three lights that circle it.
        s.On(Bone.Extra).Use(Gold).Ring(new(0, 0.98f, 0), 0.64f, 0.042f, default, 28);
        foreach (var spoke in Compass.Spokes(3)) s.Use(Pale).Ball(spoke.At(0.64f, 0.98f), new(0.10f));
        return s;
    }

    /// <summary>One ring of facets of a cut gem: connects the outline at one size and height with the same outline at another.</summary>
    private static Solid Bevel(Vector2[] outline, float fromSize, float toSize, float fromZ, float toZ)
    {
        var solid = new Solid();
        var n = outline.Length;
        var middle = outline.Aggregate((a, b) => a + b) / n;
        foreach (var face in new[] { 1f, -1f })
        {
            var start = solid.Points.Count;
            foreach (var (size, z) in new[] { (fromSize, fromZ), (MathF.Max(toSize, 0.001f), toZ) })
                foreach (var p in outline) solid.Points.Add(new(middle + (p - middle) * size, face * z));
            for (var i = 0; i < n; i++)
            {
                int a = start + i, b = start + (i + 1) % n;
                if (face > 0) solid.Indices.AddRange([a, a + n, b + n, a, b + n, b]);
                else solid.Indices.AddRange([a, b + n, a + n, a, b, b + n]);
            }
        }
        return solid;
    }
}
