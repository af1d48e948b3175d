namespace Content;

public static partial class BossRecipes
{
    /// <summary>The golem of the ice cave: made of boulders, with a forest of crystals on its back and huge fists.</summary>
    public static Sculpt Geode(float detail)
    {
        var s = new Sculpt(detail)
            .Pivot(Bone.Body, Up(0.65f))
            .Pivot(Bone.Head, Up(1.75f).Ahead(0.30f))
            .Pivot(Bone.ArmL, Left(0.88f).Up(1.72f).Ahead(0.05f))
            .Pivot(Bone.HandL, Left(1.22f).Up(1.10f).Ahead(0.12f))
            .Pivot(Bone.ArmR, Right(0.88f).Up(1.72f).Ahead(0.05f))
            .Pivot(Bone.HandR, Right(1.22f).Up(1.10f).Ahead(0.12f))
            .Pivot(Bone.LegL, Left(0.38f).Up(0.62f))
            .Pivot(Bone.LegR, Right(0.38f).Up(0.62f));
        Paint rock = "#9A6C9C", pale = "#B98AB0", dark = "#5E3F74", gem = Paint.Metal("#F25CC0", shine: 0.8f), tip = Paint.Metal("#FFC4EC"),
            core = Paint.Light("#FF8AE0", glow: 0.85f);
        Sculpt Rock(Paint paint, Vector3 position, Vector3 size, Vector3 rotation = default, float box = 0.35f, float taper = 0, int steps = 3,
            float roughness = 0.07f) => s.Use(paint)
            .Faceted(Solid.Ball(box, steps).Roughen(roughness, (int)(position.X * 10)), position, size, rotation, taper);
        Sculpt Crystal(Vector3 root, Vector3 direction, float length, float width, int sides = 5) => s.Shard(gem, tip, root, direction, length, width, sides);

        // Body: a wedge, wide above; a crack in the chest lets the core shine out.
        s.On(Bone.Body);
        Rock(dark, Up(0.80f), new(0.50f, 0.34f, 0.42f));
        Rock(rock, new(0, 1.44f, -0.02f), new(0.86f, 0.60f, 0.62f), new(0, 0, 3), taper: 0.16f, steps: 4);
        Rock(pale, Up(1.10f).Ahead(0.26f), new(0.54f, 0.36f, 0.38f), Turned(back: 10, leanRight: 4));
        s.Shard(core, core, Up(1.26f).Ahead(0.52f), Left(0.05f).Up(0.45f).Ahead(1), length: 0.30f, width: 0.19f, sides: 6)
            .BothSides(() => Crystal(Left(0.26f).Up(1.18f).Ahead(0.50f), Left(0.5f).Up(0.3f).Ahead(1), length: 0.22f, width: 0.10f));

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
            Crystal(Left(x).Up(y).Ahead(z), Left(directionX).Up(directionY).Ahead(directionZ), length, width, sides: 6);

        // Head: small, low, ahead of the shoulders; three crystals for a crown.
        Vector3 head = Up(1.86f).Ahead(0.60f), headSize = Size(width: 1.04f, height: 0.80f, depth: 0.80f);
        s.On(Bone.Head);
        Rock(pale, head, headSize, box: 0.3f, taper: 0.08f, steps: 4, roughness: 0.02f)
            .AngryEyes(head, headSize, eyes: Toward(left: 26, up: 6), radius: 0.145f, brow: dark);
        Rock(dark, head.Down(0.28f).Ahead(0.11f), new(0.44f, 0.17f, 0.38f), Turned(forward: 6), box: 0.4f);
        s.Use("#FFF3DC").BothSides(() => s.Tube([
            (head.Left(0.22f).Down(0.20f).Ahead(0.44f), radius: 0.065f),
            (head.Left(0.235f).Down(0.02f).Ahead(0.50f), 0.01f),
        ]));
        foreach (var (x, directionX, length) in new[] { (0f, 0f, 0.42f), (0.20f, 0.4f, 0.30f), (-0.20f, -0.4f, 0.30f) })
            Crystal(head.Left(x).Up(0.28f).Back(0.02f), Left(directionX).Up(1).Back(0.15f), length, width: 0.105f);

        s.ForEachSide(side =>
        {
            var (arm, hand, leg) = side > 0 ? (Bone.ArmL, Bone.HandL, Bone.LegL) : (Bone.ArmR, Bone.HandR, Bone.LegR);
            s.On(arm);
            Rock(rock, Left(side * 1.02f).Up(1.74f), new(0.47f, 0.40f, 0.45f), Turned(forward: 8, left: side * 20, leanRight: side * -22));
            Crystal(Left(side * 1.14f).Up(1.98f), Left(side * 0.6f).Up(1).Back(0.1f), length: 0.55f, width: 0.17f);
            Crystal(Left(side * 1.32f).Up(1.82f).Ahead(0.04f), Left(side * 1).Up(0.4f), length: 0.38f, width: 0.13f);
            Crystal(Left(side * 0.96f).Up(2.02f).Back(0.12f), Left(side * 0.1f).Up(1).Back(0.5f), length: 0.38f, width: 0.12f);
            s.On(arm, p => (1.30f - p.Y) / 0.3f).Use(dark).Tube([
                (Left(side * 1.06f).Up(1.55f).Ahead(0.02f), radius: 0.24f),
                (Left(side * 1.24f).Up(1.14f).Ahead(0.10f), 0.21f),
                (Left(side * 1.28f).Up(0.86f).Ahead(0.20f), 0.23f),
            ]);
            s.On(hand);
            Rock(pale, Left(side * 1.30f).Up(0.76f).Ahead(0.24f), new(0.45f, 0.42f, 0.45f), Turned(left: side * 16, leanRight: side * 8), box: 0.42f,
                taper: -0.14f);
            for (var i = -1; i < 2; i++)
                Rock(rock, new(side * 1.28f + i * 0.26f, 0.47f, 0.52f), new(0.155f, 0.17f, 0.22f), new(0, i * 14, 0), steps: 2, roughness: 0.03f);
            Crystal(Left(side * 1.58f).Up(0.92f).Ahead(0.20f), Left(side * 1).Up(0.55f), length: 0.42f, width: 0.15f);
            Crystal(Left(side * 1.46f).Up(1.06f).Ahead(0.34f), Left(side * 0.5f).Up(1).Ahead(0.4f), length: 0.32f, width: 0.12f);
            Crystal(Left(side * 1.56f).Up(0.80f).Ahead(0.02f), Left(side * 1).Up(0.2f).Back(0.7f), length: 0.30f, width: 0.11f);
            s.On(leg).Use(dark).Tube([(Left(side * 0.36f).Up(0.72f), radius: 0.25f), (Left(side * 0.42f).Up(0.30f).Ahead(0.02f), 0.25f)], steps: 2);
            Rock(rock, Left(side * 0.45f).Up(0.20f).Ahead(0.10f), new(0.35f, 0.22f, 0.44f), Turned(left: side * 12), box: 0.4f);
        });
        return s;
    }
}
