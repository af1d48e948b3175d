namespace Content;

/// <summary>Geode, the golem of the ice cave: boulders, huge fists, and a forest of pink crystals on its back. It is almost 3 units high.</summary>
public static class GeodeRecipe
{
    private const string Rock = "#9A6C9C", PaleRock = "#B98AB0", DarkRock = "#5E3F74";

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail);
        s.On(Bone.Body, pivot: Up(0.65f));
        Torso(s);
        GlowingCore(s);
        CrystalForest(s);
        Head(s.On(Bone.Head, pivot: Up(1.75f).Ahead(0.30f)));

        s.ForEachSide(side =>
        {
            Shoulder(s, side);
            Arm(s, side);
            Fist(s, side);
            Leg(s, side);
        });
        return s;
    }

    /// <summary>Three boulders: dark hips, a chest that is much wider, and a belly between them.</summary>
    private static void Torso(Sculpt s) => s
        .Boulder(DarkRock, new(Up(0.80f), width: 1.00f, height: 0.68f, depth: 0.84f))
        .Boulder(Rock, new(Up(1.44f).Back(0.02f), width: 1.72f, height: 1.20f, depth: 1.24f), Turned(leanRight: 3), taper: 0.16f, steps: 4)
        .Boulder(PaleRock, new(Up(1.10f).Ahead(0.26f), width: 1.08f, height: 0.72f, depth: 0.76f), Turned(back: 10, leanRight: 4));

    /// <summary>A crystal that glows in a crack of the chest, between two small ones.</summary>
    private static void GlowingCore(Sculpt s)
    {
        var core = Paint.Light("#FF8AE0", glow: 0.85f);
        s.Shard(core, core, root: Up(1.26f).Ahead(0.52f), direction: Left(0.05f).Up(0.45f).Ahead(1), length: 0.30f, width: 0.19f, sides: 6)
            .BothSides(() => s.Crystal(Left(0.26f).Up(1.18f).Ahead(0.50f), direction: Left(0.5f).Up(0.3f).Ahead(1), length: 0.22f, width: 0.10f));
    }

    /// <summary>Eight large crystals on the back, for the view from above. The highest one stands in the middle.</summary>
    private static void CrystalForest(Sculpt s) => s
        .Crystal(Up(1.85f).Back(0.30f), direction: Up(1).Back(0.55f), length: 1.15f, width: 0.25f, sides: 6)
        .Crystal(Left(0.36f).Up(1.82f).Back(0.28f), direction: Left(0.45f).Up(1).Back(0.5f), length: 0.92f, width: 0.20f, sides: 6)
        .Crystal(Right(0.34f).Up(1.84f).Back(0.26f), direction: Right(0.5f).Up(1).Back(0.45f), length: 0.80f, width: 0.20f, sides: 6)
        .Crystal(Left(0.20f).Up(1.60f).Back(0.50f), direction: Left(0.3f).Up(0.6f).Back(1), length: 0.82f, width: 0.20f, sides: 6)
        .Crystal(Right(0.22f).Up(1.58f).Back(0.50f), direction: Right(0.35f).Up(0.55f).Back(1), length: 0.90f, width: 0.21f, sides: 6)
        .Crystal(Left(0.58f).Up(1.50f).Back(0.42f), direction: Left(0.8f).Up(0.5f).Back(0.8f), length: 0.60f, width: 0.16f, sides: 6)
        .Crystal(Right(0.56f).Up(1.48f).Back(0.42f), direction: Right(0.8f).Up(0.45f).Back(0.8f), length: 0.55f, width: 0.15f, sides: 6)
        .Crystal(Left(0.04f).Up(1.25f).Back(0.55f), direction: Left(0.1f).Up(0.1f).Back(1), length: 0.55f, width: 0.16f, sides: 6);

    /// <summary>A small head, low and ahead of the shoulders: angry eyes, a dark jaw with two tusks, and three crystals like a crown.</summary>
    private static void Head(Sculpt s)
    {
        Oval head = new(Up(1.86f).Ahead(0.60f), width: 1.04f, height: 0.80f, depth: 0.80f);
        s.Boulder(PaleRock, head, box: 0.3f, taper: 0.08f, steps: 4, roughness: 0.02f)
            .AngryEyes(head, eyes: Toward(left: 26, up: 6), radius: 0.145f, brow: DarkRock)
            .Boulder(DarkRock, new(head.Down(0.28f).Ahead(0.11f), width: 0.88f, height: 0.34f, depth: 0.76f), Turned(forward: 6), box: 0.4f);
        s.Use("#FFF3DC").BothSides(() => s.Tube([
            (head.Left(0.32f).Down(0.24f).Ahead(0.42f), radius: 0.065f),
            (head.Left(0.36f).Down(0.08f).Ahead(0.47f), 0.01f),
        ]));
        s.Crystal(head.Up(0.28f).Back(0.02f), direction: Up(1).Back(0.15f), length: 0.42f, width: 0.105f)
            .BothSides(() => s.Crystal(head.Left(0.20f).Up(0.28f).Back(0.02f), direction: Left(0.4f).Up(1).Back(0.15f), length: 0.30f, width: 0.105f));
    }

    /// <summary>A boulder on the shoulder, with three crystals on it.</summary>
    private static void Shoulder(Sculpt s, float side) => s
        .On(side > 0 ? Bone.ArmL : Bone.ArmR, pivot: Left(side * 0.88f).Up(1.72f).Ahead(0.05f))
        .Boulder(Rock, new(Left(side * 1.02f).Up(1.74f), width: 0.94f, height: 0.80f, depth: 0.90f),
            Turned(forward: 8, left: side * 20, leanLeft: side * 22))
        .Crystal(Left(side * 1.14f).Up(1.98f), direction: Left(side * 0.6f).Up(1).Back(0.1f), length: 0.55f, width: 0.17f)
        .Crystal(Left(side * 1.32f).Up(1.82f).Ahead(0.04f), direction: Left(side).Up(0.4f), length: 0.38f, width: 0.13f)
        .Crystal(Left(side * 0.96f).Up(2.02f).Back(0.12f), direction: Left(side * 0.1f).Up(1).Back(0.5f), length: 0.38f, width: 0.12f);

    /// <summary>A dark arm between the shoulder and the fist, which bends at the elbow.</summary>
    private static void Arm(Sculpt s, float side) => s
        .On(side > 0 ? Bone.ArmL : Bone.ArmR, Bend.Down(from: 1.30f, length: 0.3f))
        .Use(DarkRock).Tube([
            (Left(side * 1.06f).Up(1.55f).Ahead(0.02f), radius: 0.24f),
            (Left(side * 1.24f).Up(1.14f).Ahead(0.10f), 0.21f),
            (Left(side * 1.28f).Up(0.86f).Ahead(0.20f), 0.23f),
        ]);

    /// <summary>A huge fist with three knuckles, and three crystals on its outer side.</summary>
    private static void Fist(Sculpt s, float side)
    {
        s.On(side > 0 ? Bone.HandL : Bone.HandR, pivot: Left(side * 1.22f).Up(1.10f).Ahead(0.12f))
            .Boulder(PaleRock, new(Left(side * 1.30f).Up(0.76f).Ahead(0.24f), width: 0.90f, height: 0.84f, depth: 0.90f),
                Turned(left: side * 16, leanRight: side * 8), box: 0.42f, taper: -0.14f);
        for (var i = -1; i < 2; i++)
            s.Boulder(Rock, new(Left(side * 1.28f + i * 0.26f).Up(0.47f).Ahead(0.52f), width: 0.31f, height: 0.34f, depth: 0.44f), Turned(left: i * 14),
                steps: 2, roughness: 0.03f);
        s.Crystal(Left(side * 1.58f).Up(0.92f).Ahead(0.20f), direction: Left(side).Up(0.55f), length: 0.42f, width: 0.15f)
            .Crystal(Left(side * 1.46f).Up(1.06f).Ahead(0.34f), direction: Left(side * 0.5f).Up(1).Ahead(0.4f), length: 0.32f, width: 0.12f)
            .Crystal(Left(side * 1.56f).Up(0.80f).Ahead(0.02f), direction: Left(side).Up(0.2f).Back(0.7f), length: 0.30f, width: 0.11f);
    }

    /// <summary>A short dark leg on a flat boulder.</summary>
    private static void Leg(Sculpt s, float side) => s
        .On(side > 0 ? Bone.LegL : Bone.LegR, pivot: Left(side * 0.38f).Up(0.62f))
        .Use(DarkRock).Tube([(Left(side * 0.36f).Up(0.72f), radius: 0.25f), (Left(side * 0.42f).Up(0.30f).Ahead(0.02f), 0.25f)], steps: 2)
        .Boulder(Rock, new(Left(side * 0.45f).Up(0.20f).Ahead(0.10f), width: 0.70f, height: 0.44f, depth: 0.88f), Turned(left: side * 12), box: 0.4f);

    /// <summary>A rough stone with flat facets. Its position decides about its bumps, so that no two stones are alike.</summary>
    private static Sculpt Boulder(this Sculpt s, Paint paint, Oval oval, Vector3 rotation = default, float box = 0.35f, float taper = 0, int steps = 3,
        float roughness = 0.07f) => s.Use(paint)
        .Faceted(Solid.Ball(box, steps).Roughen(roughness, seed: (int)(oval.Centre.X * 10)), oval, oval.Radii, rotation, taper);

    /// <summary>A pink crystal with a pale tip.</summary>
    private static Sculpt Crystal(this Sculpt s, Vector3 root, Vector3 direction, float length, float width, int sides = 5) =>
        s.Shard(Paint.Metal("#F25CC0", shine: 0.8f), Paint.Metal("#FFC4EC"), root, direction, length, width, sides);
}
