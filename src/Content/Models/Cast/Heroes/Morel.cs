namespace Content;

public static partial class HeroRecipes
{
    /// <summary>Poison: an old knight with a tall morel for a hat, a white beard, a slab of bark for a shield, and a puffball on a chain (Tool).</summary>
    public static Sculpt Morel(float detail)
    {
        Paint stalk = Paint.Fade(top: "#FFF0D2", bottom: "#DDB98E"), bark = Paint.Fade(top: "#A06E48", bottom: "#5E3B34"),
            moss = Paint.Fade(top: "#A9C94A", bottom: "#4F7F34"),
            whiteHair = Paint.Grow(root: "#FFFFFF", tip: "#C9DDB4"), violet = Paint.Fade(top: "#8E6BC9", bottom: "#54388A"), gold = Paint.Metal("#E0A94A"),
            iron = Paint.Metal("#8C86A6"), spore = Paint.Light("#C6FF45", glow: 0.85f);
        Vector3 grip = Body.GripR, forward = Ahead(1), end = grip + forward * 0.50f;
        var s = new Sculpt(detail)
            .HeroPivots()
            .Legs(trousers: "#5E3B34", boots: bark, cuffs: moss)
            .Arms(sleeve: violet, glove: "#6B4A3A", cuff: "#6B4A3A")
            .Pivot(Bone.HandR, grip)
            .Pivot(Bone.Tool, end);

        s.On(Bone.Body).Use(violet).Lathe([(radius: 0.13f, height: 0.82f), (0.26f, 0.70f), (0.27f, 0.52f), (0.35f, 0.28f), (0.29f, 0.27f)]);
        s.Use(bark).Ball(Up(0.62f), width: 0.56f, height: 0.40f, depth: 0.46f, box: 0.2f, steps: 4);
        s.BothSides(() => s.On(Bone.ArmL)
            .Use(bark).Ball(Left(0.30f).Up(0.73f), width: 0.38f, height: 0.24f, depth: 0.38f, Turned(leanLeft: 28), box: 0.15f, steps: 4)
            .Use(moss).Ball(Left(0.31f).Up(0.79f).Back(0.01f), width: 0.30f, height: 0.16f, depth: 0.30f, Turned(leanLeft: 24), steps: 4));
        s.Cape(moss, length: 0.52f, spread: 0.42f, cut: 0.10f);

        // An old face: heavy brows, a beard down to the belt.
        s.Face("#F2D2AE", iris: "#7FAE2E", brow: "#FFFFFF", tilt: -16).ClosedEyes("#F2D2AE");
        s.Use(whiteHair).BothSides(() => s.Tube([
            (Left(0.10f).Up(1.215f).Ahead(0.39f), radius: 0.035f),
            (Left(0.20f).Up(1.24f).Ahead(0.375f), 0.05f),
            (Left(0.34f).Up(1.17f).Ahead(0.31f), 0.008f),
        ], steps: 3).Tube([
            (Left(0.01f).Up(0.93f).Ahead(0.375f), radius: 0.04f),
            (Left(0.12f).Up(0.895f).Ahead(0.385f), 0.055f),
            (Left(0.23f).Up(0.86f).Ahead(0.345f), 0.045f),
            (Left(0.33f).Up(0.95f).Ahead(0.28f), 0.006f),
        ], steps: 2).Tube([
            (Left(0.36f).Up(0.94f).Ahead(0.14f), radius: 0.07f),
            (Left(0.26f).Up(0.78f).Ahead(0.25f), 0.11f),
            (Left(0.17f).Up(0.60f).Ahead(0.32f), 0.09f),
            (Left(0.14f).Up(0.44f).Ahead(0.32f), 0.006f),
        ], steps: 2).Strand(from: Toward(left: 106), to: Toward(left: 116, down: 50), width: 0.36f, flick: 0.10f).Strand(from: Toward(left: 146),
            to: Toward(left: 151, down: 54), width: 0.38f, flick: 0.13f))
            .Strand(from: Toward(left: 180), to: Toward(left: 180, down: 58), width: 0.30f, flick: 0.15f);
        s.Tube([
            (Up(0.83f).Ahead(0.30f), radius: 0.10f),
            (Up(0.71f).Ahead(0.34f), 0.14f),
            (Left(0.02f).Up(0.52f).Ahead(0.37f), 0.11f),
            (Right(0.01f).Up(0.32f).Ahead(0.36f), 0.006f),
        ], steps: 3);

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
        s.On(Bone.Head)
            .Use(Paint.Grow(root: "#6B3B3A", tip: "#EBBB7C")).Shell((u, v) => Cap(u, v, lift: 0.07f * Ridge(u, v) - 0.04f), rootToTip: Ridge, sides: 56,
                steps: 20);
        s.Use(spore, outline: 0);
        foreach (var (i, row) in new[] { (1, 0), (8, 1), (5, 1), (2, 2), (6, 2), (0, 1), (4, 0) })
            s.Ball(Cap((i + 0.5f - row % 2 * 0.5f) / 10, (row + 0.5f) / 3.4f, lift: -0.03f), radius: 0.05f, steps: 2);
        s.On(Bone.Head)
            .Use(stalk).Lathe([(radius: 0.34f, height: 1.26f), (0.49f, 1.27f), (0.53f, 1.32f), (0.42f, 1.37f)], Up(0.02f).Back(0.10f), Turned(back: 6));

        // The shield: a slab of bark with shelves of fungus on it.
        var shield = Body.GripL + new Vector3(0.07f, 0.08f, 0.13f);
        Vector3 Slab(float u, float v, float size) => shield + new Vector3(u * size * (0.31f + 0.05f * MathF.Sin(v * 5 + 1)),
            (0.48f - 0.96f * v - 0.07f * MathF.Cos(u * 5 + 1)) * size, -0.14f * u * u + 0.016f * MathF.Sin(u * 10 + v * 3));
        s.On(Bone.HandL)
            .Use(Paint.Fade(top: "#F2CE96", bottom: "#C98F5E")).Cloth((u, v) => Slab(u, v, size: 1.13f) - new Vector3(0, 0, 0.05f), halfThickness: 0.04f,
                columns: 7, rows: 6)
            .Use(bark).Cloth((u, v) => Slab(u, v, size: 1), halfThickness: 0.05f, columns: 9, rows: 7);
        s.Use(Paint.Fade(top: "#FFE9C4", bottom: "#E08A4A")).Ball(shield.Left(0.13f).Up(0.20f).Ahead(0.05f), width: 0.30f, height: 0.08f, depth: 0.26f,
            steps: 4)
            .Ball(shield.Left(0.07f).Up(0.08f).Ahead(0.06f), width: 0.22f, height: 0.07f, depth: 0.22f);
        s.Use(stalk).Ball(shield.Right(0.11f).Down(0.22f).Ahead(0.08f), width: 0.09f, height: 0.16f, depth: 0.08f, steps: 3)
            .Use(violet).Ball(shield.Right(0.11f).Down(0.13f).Ahead(0.10f), width: 0.26f, height: 0.15f, depth: 0.16f)
            .Use(spore, outline: 0).Ball(shield.Right(0.15f).Down(0.12f).Ahead(0.165f), radius: 0.03f, steps: 2)
            .Ball(shield.Right(0.07f).Down(0.10f).Ahead(0.165f), radius: 0.025f, steps: 2);

        // The flail.
        s.On(Bone.HandR).Use(bark).Tube([(grip - forward * 0.20f, radius: 0.042f), (end, 0.050f)]).Use(gold).Ball(end, radius: 0.065f);
        s.On(Bone.Tool).Use(iron);
        for (var i = 0; i < 3; i++)
            s.Ball(end + forward * (0.09f + i * 0.085f), new(i % 2 == 0 ? 0.05f : 0.025f, i % 2 == 0 ? 0.025f : 0.05f, 0.055f), steps: 2);
        var ball = end + forward * 0.46f;
        s.Use(Paint.Fade(top: "#A97BE0", bottom: "#5F3A9A")).Ball(ball, radius: 0.185f, steps: 4).Use(stalk);
        for (var i = 0; i < 9; i++)
        {
            float y = 1 - 2 * (i + 0.5f) / 9, r = MathF.Sqrt(1 - y * y), angle = i * 2.4f;
            var direction = new Vector3(r * MathF.Sin(angle), y, r * MathF.Cos(angle));
            s.Tube([(ball + direction * 0.15f, radius: 0.065f), (ball + direction * 0.30f, 0.006f)], sides: 6);
        }
        return s;
    }
}
