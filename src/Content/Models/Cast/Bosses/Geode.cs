namespace Content;

public static partial class BossRecipes
{
    /// <summary>The golem of the ice cave: made of boulders, with a forest of crystals on its back and huge fists.</summary>
    public static Sculpt Geode(float detail)
    {
        var s = new Sculpt(detail).Pivot(Bone.Body, 0, 0.65f, 0).Pivot(Bone.Head, 0, 1.75f, 0.30f).Pivot(Bone.ArmL, 0.88f, 1.72f, 0.05f)
            .Pivot(Bone.HandL, 1.22f, 1.10f, 0.12f).Pivot(Bone.ArmR, -0.88f, 1.72f, 0.05f).Pivot(Bone.HandR, -1.22f, 1.10f, 0.12f)
            .Pivot(Bone.LegL, 0.38f, 0.62f, 0).Pivot(Bone.LegR, -0.38f, 0.62f, 0);
        Paint rock = "#9A6C9C", pale = "#B98AB0", dark = "#5E3F74", gem = Paint.Metal("#F25CC0", 0.8f), tip = Paint.Metal("#FFC4EC"),
            core = Paint.Light("#FF8AE0", 0.85f);
        Sculpt Rock(Paint paint, Vector3 position, Vector3 size, Vector3 rotation = default, float box = 0.35f, float taper = 0, int steps = 3,
            float roughness = 0.07f) => s.Use(paint).Faceted(Solid.Ball(box, steps).Roughen(roughness, (int)(position.X * 10)), position, size, rotation, taper);
        Sculpt Crystal(Vector3 root, Vector3 direction, float length, float width, int sides = 5) => s.Shard(gem, tip, root, direction, length, width, sides);

        // Body: a wedge, wide above; a crack in the chest lets the core shine out.
        s.On(Bone.Body);
        Rock(dark, new(0, 0.80f, 0), new(0.50f, 0.34f, 0.42f));
        Rock(rock, new(0, 1.44f, -0.02f), new(0.86f, 0.60f, 0.62f), new(0, 0, 3), taper: 0.16f, steps: 4);
        Rock(pale, new(0, 1.10f, 0.26f), new(0.54f, 0.36f, 0.38f), new(-10, 0, 4));
        s.Shard(core, core, new(0, 1.26f, 0.52f), new(0.05f, 0.45f, 1), 0.30f, 0.19f, 6)
            .ForEachSide(side => Crystal(new(side * 0.26f, 1.18f, 0.50f), new(side * 0.5f, 0.3f, 1), 0.22f, 0.10f));

        // The forest of crystals on its back, for the view from above.
        foreach (var (x, y, z, directionX, directionY, directionZ, length, width) in new[]
        {
            (0f, 1.85f, -0.30f, 0f, 1f, -0.55f, 1.15f, 0.25f),
            (0.36f, 1.82f, -0.28f, 0.45f, 1f, -0.5f, 0.92f, 0.20f),
            (-0.34f, 1.84f, -0.26f, -0.5f, 1f, -0.45f, 0.80f, 0.20f),
            (0.20f, 1.60f, -0.50f, 0.3f, 0.6f, -1f, 0.82f, 0.20f),
            (-0.22f, 1.58f, -0.50f, -0.35f, 0.55f, -1f, 0.90f, 0.21f),
            (0.58f, 1.50f, -0.42f, 0.8f, 0.5f, -0.8f, 0.60f, 0.16f),
            (-0.56f, 1.48f, -0.42f, -0.8f, 0.45f, -0.8f, 0.55f, 0.15f),
            (0.04f, 1.25f, -0.55f, 0.1f, 0.1f, -1f, 0.55f, 0.16f),
        })
            Crystal(new(x, y, z), new(directionX, directionY, directionZ), length, width, 6);

        // Head: small, low, ahead of the shoulders; three crystals for a crown.
        Vector3 head = new(0, 1.86f, 0.60f), headSize = new(0.52f, 0.40f, 0.40f);
        s.On(Bone.Head);
        Rock(pale, head, headSize, box: 0.3f, taper: 0.08f, steps: 4, roughness: 0.02f).AngryEyes(head, headSize, 26, 6, 0.145f, dark);
        Rock(dark, head + new Vector3(0, -0.28f, 0.11f), new(0.44f, 0.17f, 0.38f), new(6, 0, 0), 0.4f);
        s.Use("#FFF3DC")
            .ForEachSide(side => s.Tube([head + new Vector3(side * 0.22f, -0.20f, 0.44f), head + new Vector3(side * 0.235f, -0.02f, 0.50f)],
                [0.065f, 0.01f]));
        foreach (var (x, directionX, length) in new[] { (0f, 0f, 0.42f), (0.20f, 0.4f, 0.30f), (-0.20f, -0.4f, 0.30f) })
            Crystal(head + new Vector3(x, 0.28f, -0.02f), new(directionX, 1, -0.15f), length, 0.105f);

        s.ForEachSide(side =>
        {
            var (arm, hand, leg) = side > 0 ? (Bone.ArmL, Bone.HandL, Bone.LegL) : (Bone.ArmR, Bone.HandR, Bone.LegR);
            s.On(arm);
            Rock(rock, new(side * 1.02f, 1.74f, 0), new(0.47f, 0.40f, 0.45f), new(8, side * 20, side * -22));
            Crystal(new(side * 1.14f, 1.98f, 0), new(side * 0.6f, 1, -0.1f), 0.55f, 0.17f);
            Crystal(new(side * 1.32f, 1.82f, 0.04f), new(side * 1, 0.4f, 0), 0.38f, 0.13f);
            Crystal(new(side * 0.96f, 2.02f, -0.12f), new(side * 0.1f, 1, -0.5f), 0.38f, 0.12f);
            s.On(arm, p => (1.30f - p.Y) / 0.3f)
                .Use(dark).Tube([new(side * 1.06f, 1.55f, 0.02f), new(side * 1.24f, 1.14f, 0.10f), new(side * 1.28f, 0.86f, 0.20f)],
                    [0.24f, 0.21f, 0.23f]);
            s.On(hand);
            Rock(pale, new(side * 1.30f, 0.76f, 0.24f), new(0.45f, 0.42f, 0.45f), new(0, side * 16, side * 8), 0.42f, -0.14f);
            for (var i = -1; i < 2; i++)
                Rock(rock, new(side * 1.28f + i * 0.26f, 0.47f, 0.52f), new(0.155f, 0.17f, 0.22f), new(0, i * 14, 0), steps: 2, roughness: 0.03f);
            Crystal(new(side * 1.58f, 0.92f, 0.20f), new(side * 1, 0.55f, 0), 0.42f, 0.15f);
            Crystal(new(side * 1.46f, 1.06f, 0.34f), new(side * 0.5f, 1, 0.4f), 0.32f, 0.12f);
            Crystal(new(side * 1.56f, 0.80f, 0.02f), new(side * 1, 0.2f, -0.7f), 0.30f, 0.11f);
            s.On(leg).Use(dark).Tube([new(side * 0.36f, 0.72f, 0), new(side * 0.42f, 0.30f, 0.02f)], [0.25f, 0.25f], steps: 2);
            Rock(rock, new(side * 0.45f, 0.20f, 0.10f), new(0.35f, 0.22f, 0.44f), new(0, side * 12, 0), 0.4f);
        });
        return s;
    }
}
