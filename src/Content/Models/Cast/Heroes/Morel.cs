namespace Content;

public static partial class HeroRecipes
{
    /// <summary>Poison: an old knight with a tall morel for a hat, a white beard, a slab of bark for a shield, and a puffball on a chain (Tool).</summary>
    public static Sculpt Morel(float detail)
    {
        Paint stalk = Paint.Fade("#FFF0D2", "#DDB98E"), bark = Paint.Fade("#A06E48", "#5E3B34"), moss = Paint.Fade("#A9C94A", "#4F7F34"),
            whiteHair = Paint.Grow("#FFFFFF", "#C9DDB4"), violet = Paint.Fade("#8E6BC9", "#54388A"), gold = Paint.Metal("#E0A94A"),
            iron = Paint.Metal("#8C86A6"), spore = Paint.Light("#C6FF45", 0.85f);
        Vector3 grip = Body.GripR, forward = Vector3.UnitZ, end = grip + forward * 0.50f;
        var s = new Sculpt(detail).HeroPivots().Legs("#5E3B34", bark, moss).Arms(violet, "#6B4A3A", "#6B4A3A").Pivot(Bone.HandR, grip.X, grip.Y, grip.Z)
            .Pivot(Bone.Tool, end.X, end.Y, end.Z);

        s.On(Bone.Body).Use(violet).Lathe([new(0.13f, 0.82f), new(0.26f, 0.70f), new(0.27f, 0.52f), new(0.35f, 0.28f), new(0.29f, 0.27f)]);
        s.Use(bark).Ball(new(0, 0.62f, 0), new(0.28f, 0.20f, 0.23f), box: 0.2f, steps: 4);
        s.ForEachSide(side => s.On(side > 0 ? Bone.ArmL : Bone.ArmR)
            .Use(bark).Ball(new(side * 0.30f, 0.73f, 0), new(0.19f, 0.12f, 0.19f), new(0, 0, side * -28), box: 0.15f, steps: 4)
            .Use(moss).Ball(new(side * 0.31f, 0.79f, -0.01f), new(0.15f, 0.08f, 0.15f), new(0, 0, side * -24), steps: 4));
        s.Cape(moss, 0.52f, 0.42f, cut: 0.10f);

        // An old face: heavy brows, a beard down to the belt.
        s.Face("#F2D2AE", "#7FAE2E", "#FFFFFF", tilt: -16).ClosedEyes("#F2D2AE");
        s.Use(whiteHair).ForEachSide(side => s.Tube([new(side * 0.10f, 1.215f, 0.39f), new(side * 0.20f, 1.24f, 0.375f), new(side * 0.34f, 1.17f, 0.31f)],
            [0.035f, 0.05f, 0.008f], steps: 3)
            .Tube([new(side * 0.01f, 0.93f, 0.375f), new(side * 0.12f, 0.895f, 0.385f), new(side * 0.23f, 0.86f, 0.345f),
                new(side * 0.33f, 0.95f, 0.28f)], [0.04f, 0.055f, 0.045f, 0.006f], steps: 2)
            .Tube([new(side * 0.36f, 0.94f, 0.14f), new(side * 0.26f, 0.78f, 0.25f), new(side * 0.17f, 0.60f, 0.32f),
                new(side * 0.14f, 0.44f, 0.32f)], [0.07f, 0.11f, 0.09f, 0.006f], steps: 2).Strand(side * 106, 0, side * 116, -50, 0.18f, 0.10f)
            .Strand(side * 146, 0, side * 151, -54, 0.19f, 0.13f)).Strand(180, 0, 180, -58, 0.15f, 0.15f);
        s.Tube([new(0, 0.83f, 0.30f), new(0, 0.71f, 0.34f), new(0.02f, 0.52f, 0.37f), new(-0.01f, 0.32f, 0.36f)], [0.10f, 0.14f, 0.11f, 0.006f],
            steps: 3);

        // The morel: a tall cap that nods back, ridges around deep pits; some of them glow.
        static float Ridge(float u, float v)
        {
            float row = v * 3.4f, x = (u * 10 + (int)row % 2 * 0.5f) % 1 * 2 - 1, y = row % 1 * 2 - 1;
            return Math.Clamp((MathF.Sqrt(x * x * 0.9f + y * y) - 0.55f) * 2.6f, 0, 1);
        }
        static Vector3 Cap(float u, float v, float lift)
        {
            var (sin, cos) = MathF.SinCos(u * MathF.Tau);
            var radius = (0.52f + lift) * MathF.Pow(1 - MathF.Pow(v, 2.6f), 0.55f) * (1 - 0.30f * v) + 0.001f;
            return new(sin * radius, 1.31f + 0.80f * v, -0.07f - 0.16f * v - 0.18f * v * v + cos * radius * 0.95f);
        }
        s.On(Bone.Head).Use(Paint.Grow("#6B3B3A", "#EBBB7C")).Shell((u, v) => Cap(u, v, 0.07f * Ridge(u, v) - 0.04f), Ridge, 56, 20);
        s.Line(0).Use(spore);
        foreach (var (i, row) in new[] { (1, 0), (8, 1), (5, 1), (2, 2), (6, 2), (0, 1), (4, 0) })
            s.Ball(Cap((i + 0.5f - row % 2 * 0.5f) / 10, (row + 0.5f) / 3.4f, -0.03f), new(0.05f), steps: 2);
        s.Line(1).On(Bone.Head)
            .Use(stalk).Lathe([new(0.34f, 1.26f), new(0.49f, 1.27f), new(0.53f, 1.32f), new(0.42f, 1.37f)], new(0, 0.02f, -0.10f), new(-6, 0, 0));

        // The shield: a slab of bark with shelves of fungus on it.
        var shield = Body.GripL + new Vector3(0.07f, 0.08f, 0.13f);
        Vector3 Slab(float u, float v, float size) => shield + new Vector3(u * size * (0.31f + 0.05f * MathF.Sin(v * 5 + 1)),
            (0.48f - 0.96f * v - 0.07f * MathF.Cos(u * 5 + 1)) * size, -0.14f * u * u + 0.016f * MathF.Sin(u * 10 + v * 3));
        s.On(Bone.HandL).Use(Paint.Fade("#F2CE96", "#C98F5E")).Cloth((u, v) => Slab(u, v, 1.13f) - new Vector3(0, 0, 0.05f), 0.04f, 7, 6)
            .Use(bark).Cloth((u, v) => Slab(u, v, 1), 0.05f, 9, 7);
        s.Use(Paint.Fade("#FFE9C4", "#E08A4A")).Ball(shield + new Vector3(0.13f, 0.20f, 0.05f), new(0.15f, 0.04f, 0.13f), steps: 4)
            .Ball(shield + new Vector3(0.07f, 0.08f, 0.06f), new(0.11f, 0.035f, 0.11f));
        s.Use(stalk).Ball(shield + new Vector3(-0.11f, -0.22f, 0.08f), new(0.045f, 0.08f, 0.04f), steps: 3)
            .Use(violet).Ball(shield + new Vector3(-0.11f, -0.13f, 0.10f), new(0.13f, 0.075f, 0.08f))
            .Line(0).Use(spore).Ball(shield + new Vector3(-0.15f, -0.12f, 0.165f), new(0.03f), steps: 2)
            .Ball(shield + new Vector3(-0.07f, -0.10f, 0.165f), new(0.025f), steps: 2).Line(1);

        // The flail.
        s.On(Bone.HandR).Use(bark).Tube([grip - forward * 0.20f, end], [0.042f, 0.050f]).Use(gold).Ball(end, new(0.065f));
        s.On(Bone.Tool).Use(iron);
        for (var i = 0; i < 3; i++)
            s.Ball(end + forward * (0.09f + i * 0.085f), new(i % 2 == 0 ? 0.05f : 0.025f, i % 2 == 0 ? 0.025f : 0.05f, 0.055f), steps: 2);
        var ball = end + forward * 0.46f;
        s.Use(Paint.Fade("#A97BE0", "#5F3A9A")).Ball(ball, new(0.185f), steps: 4).Use(stalk);
        for (var i = 0; i < 9; i++)
        {
            float y = 1 - 2 * (i + 0.5f) / 9, r = MathF.Sqrt(1 - y * y), angle = i * 2.4f;
            var direction = new Vector3(r * MathF.Sin(angle), y, r * MathF.Cos(angle));
            s.Tube([ball + direction * 0.15f, ball + direction * 0.30f], [0.065f, 0.006f], sides: 6);
        }
        return s;
    }
}
