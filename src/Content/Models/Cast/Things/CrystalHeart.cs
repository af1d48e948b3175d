using static Content.ThingPaints;

namespace Content;

/// <summary>The crystal heart that players defend: a cut gem that floats over a round shrine, with a golden ring of lights around it.</summary>
public static class CrystalHeartRecipe
{
    private static readonly Paint Rose = Paint.Metal("#F45E9C", shine: 0.9f), Pink = Paint.Metal("#FF8ABC", shine: 0.5f),
        PalePink = Paint.Metal("#FFB4D4", shine: 0.3f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail);
        Shrine(s);
        foreach (var corner in Compass.Spokes(count: 4, firstYaw: 45))
        {
            Crystals(s, corner);
            Leaf(s, corner);
        }

        s.On(Bone.Body, pivot: Up(1.30f));
        Heart(s);

        s.On(ThingMoves.RingOfLights, pivot: Up(0.98f));
        RingOfLights(s);
        return s;
    }

    /// <summary>Two steps of stone with a golden edge, and a golden cup from which the heart rises.</summary>
    private static void Shrine(Sculpt s) => s
        .Use(Paint.Fade(top: "#A88CA8", bottom: "#6A5480"))
        .Lathe([(radius: 0.30f, height: 0), (0.74f, 0.01f), (0.76f, 0.11f), (0.64f, 0.18f), (0.30f, 0.18f)], sides: 8, steps: 1)
        .Use(Paint.Fade(top: "#D0B4C4", bottom: "#8E7298"))
        .Lathe([(radius: 0.24f, height: 0.16f), (0.54f, 0.17f), (0.55f, 0.26f), (0.40f, 0.33f), (0.20f, 0.33f)])
        .Use(Gold).Ring(Up(0.265f), radius: 0.535f, tubeRadius: 0.035f, sides: 20)
        .Lathe([(radius: 0.16f, height: 0.30f), (0.24f, 0.32f), (0.15f, 0.42f), (0.22f, 0.54f), (0.34f, 0.62f), (0.27f, 0.63f), (0, 0.52f)], sides: 14);

    /// <summary>A large crystal, and a small one next to it that leans further out.</summary>
    private static void Crystals(Sculpt s, Spoke corner)
    {
        var side = Compass.Direction(corner.Yaw + 90);
        s.Shard(Rose, PalePink, root: corner.At(radius: 0.62f, height: 0.12f), direction: corner.At(radius: 0.35f, height: 1), length: 0.46f, width: 0.12f);
        s.Shard(Rose, PalePink, root: corner.At(radius: 0.66f, height: 0.10f) + side * 0.14f, direction: corner.At(radius: 0.6f, height: 1) + side * 0.4f,
            length: 0.28f, width: 0.08f);
    }

    private static void Leaf(Sculpt s, Spoke corner)
    {
        var side = Compass.Direction(corner.Yaw + 90);
        s.Use(Paint.Grow(root: "#4E9A6A", tip: "#B8E88A")).Tube([
            (corner.At(radius: 0.68f, height: 0.08f), radius: 0.05f),
            (corner.At(radius: 0.84f, height: 0.14f) - side * 0.14f, 0.11f),
            (corner.At(radius: 0.94f, height: 0.05f) - side * 0.28f, 0.01f),
        ], thickness: 0.35f, up: Up(1));
    }

    /// <summary>The gem has two rings of sloping facets, the inner one paler, around a face that is nearly flat. It leans back, towards the camera.</summary>
    private static void Heart(Sculpt s)
    {
        var outline = Parts.Heart(size: 0.80f, points: 14);
        var edge = Bevel(outline, fromSize: 1, toSize: 0.72f, fromZ: 0, toZ: 0.24f);
        Vector3 middle = Up(1.46f), rotation = Turned(back: 26);
        s.Use(Rose).Add(edge, middle, size: new(0.985f), rotation); // smooth and a little smaller: draws the ink line
        Facets(Rose, edge);
        Facets(Pink, Bevel(outline, fromSize: 0.72f, toSize: 0.42f, fromZ: 0.24f, toZ: 0.34f));
        Facets(PalePink, Bevel(outline, fromSize: 0.42f, toSize: 0.001f, fromZ: 0.34f, toZ: 0.37f));

        void Facets(Paint paint, Solid ring) => s.Use(paint, outline: 0).Add(ring, middle, size: Vector3.One, rotation, flatShade: true);
    }

    /// <summary>One ring of facets of a cut gem, in front and behind. It connects two copies of the outline, which differ in size and in their z.</summary>
    private static Solid Bevel(Vector2[] outline, float fromSize, float toSize, float fromZ, float toZ)
    {
        var solid = new Solid();
        var n = outline.Length;
        var middle = outline.Aggregate((a, b) => a + b) / n;
        foreach (var face in new[] { 1f, -1f })
        {
            var start = solid.Points.Count;
            foreach (var (size, z) in new[] { (fromSize, fromZ), (toSize, toZ) })
                foreach (var p in outline) solid.Points.Add(new(middle + (p - middle) * size, face * z));
            for (var i = 0; i < n; i++)
            {
                // A and b are neighbours on the first copy; n points further on are those on the second. Behind, the triangles go around the other way.
                int a = start + i, b = start + (i + 1) % n;
                if (face > 0) solid.Indices.AddRange([a, a + n, b + n, a, b + n, b]);
                else solid.Indices.AddRange([a, b + n, a + n, a, b, b + n]);
            }
        }
        return solid;
    }

    /// <summary>A ring below the widest part of the heart, with three lights that circle it.</summary>
    private static void RingOfLights(Sculpt s)
    {
        s.Use(Gold).Ring(Up(0.98f), radius: 0.64f, tubeRadius: 0.042f, sides: 28);
        s.Use(PaleGold);
        foreach (var spoke in Compass.Spokes(count: 3)) s.Ball(spoke.At(radius: 0.64f, height: 0.98f), radius: 0.10f);
    }
}
