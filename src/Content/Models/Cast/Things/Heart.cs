namespace Content;

/// <summary>Recipes of all things: the crystal heart, chests, artifacts, the drops of monsters, the furniture of town and windows.</summary>
public static partial class ThingRecipes
{
    private static readonly Paint Gold = Paint.Metal("#FFC64B"), Pale = Paint.Metal("#FFE9A0"), Night = "#2A1636";

    /// <summary>The crystal heart that players defend: a cut gem (Body) that floats over its shrine, with a ring around it (Extra).</summary>
    public static Sculpt Heart(float detail)
    {
        Paint stone = Paint.Fade(top: "#A88CA8", bottom: "#6A5480"), cap = Paint.Fade(top: "#D0B4C4", bottom: "#8E7298"),
            leaf = Paint.Grow(root: "#4E9A6A", tip: "#B8E88A"),
            rose = Paint.Metal("#F45E9C", shine: 0.9f), pink = Paint.Metal("#FF8ABC", shine: 0.5f), light = Paint.Metal("#FFB4D4", shine: 0.3f);
        var s = new Sculpt(detail).Pivot(Bone.Body, Up(1.30f)).Pivot(Bone.Extra, Up(0.98f));
        s.Use(stone).Lathe([(radius: 0.30f, height: 0), (0.74f, 0.01f), (0.76f, 0.11f), (0.64f, 0.18f), (0.30f, 0.18f)], sides: 8, steps: 1)
            .Use(cap).Lathe([(radius: 0.24f, height: 0.16f), (0.54f, 0.17f), (0.55f, 0.26f), (0.40f, 0.33f), (0.20f, 0.33f)], sides: 16);
        s.Use(Gold).Ring(Up(0.265f), radius: 0.535f, tubeRadius: 0.035f, direction: default, sides: 20)
            .Lathe([(radius: 0.16f, height: 0.30f), (0.24f, 0.32f), (0.15f, 0.42f), (0.22f, 0.54f), (0.34f, 0.62f), (0.27f, 0.63f), (0, 0.52f)], sides: 14);
        foreach (var spoke in Compass.Spokes(count: 4, firstYaw: 45))
        {
            var side = Compass.Direction(spoke.Yaw + 90);
            s.Shard(rose, light, root: spoke.At(radius: 0.62f, height: 0.12f), direction: spoke.At(radius: 0.35f, height: 1), length: 0.46f, width: 0.12f)
                .Shard(rose, light, root: spoke.At(radius: 0.66f, height: 0.10f) + side * 0.14f, direction: spoke.At(radius: 0.6f, height: 1) + side * 0.4f,
                    length: 0.28f, width: 0.08f);
            s.Use(leaf).Tube([
                (spoke.At(radius: 0.68f, height: 0.08f), radius: 0.05f),
                (spoke.At(radius: 0.84f, height: 0.14f) - side * 0.14f, 0.11f),
                (spoke.At(radius: 0.94f, height: 0.05f) - side * 0.28f, 0.01f),
            ], thickness: 0.35f, up: Up(1));
        }
        // The heart: two sloping edges, the inner one paler, around a face that is nearly flat.
        var outline = Parts.Heart(0.80f, 14);
        Vector3 middle = Up(1.46f), tilt = Turned(back: 26);
        s.On(Bone.Body).Use(rose).Add(Bevel(outline, 1, 0.72f, 0, 0.24f), middle, size: new(0.985f), rotation: tilt)
            .Use(rose, outline: 0).Add(Bevel(outline, 1, 0.72f, 0, 0.24f), middle, size: Vector3.One, rotation: tilt, flatShade: true)
            .Use(pink, outline: 0).Add(Bevel(outline, 0.72f, 0.42f, 0.24f, 0.34f), middle, size: Vector3.One, rotation: tilt, flatShade: true)
            .Use(light, outline: 0).Add(Bevel(outline, 0.42f, 0, 0.34f, 0.37f), middle, size: Vector3.One, rotation: tilt, flatShade: true);
        // A ring below its widest part, with three lights that circle it.
        s.On(Bone.Extra).Use(Gold).Ring(Up(0.98f), radius: 0.64f, tubeRadius: 0.042f, direction: default, sides: 28);
        foreach (var spoke in Compass.Spokes(count: 3)) s.Use(Pale).Ball(spoke.At(radius: 0.64f, height: 0.98f), radius: 0.10f);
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
