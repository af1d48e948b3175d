namespace Content;

public static partial class HeroRecipes
{
    /// <summary>Wind: an archer in a bird's hood with two tufts and a beak, a cape of feathers, a wide winged bow.</summary>
    public static Sculpt Gale(float detail)
    {
        Paint white = Paint.Fade(top: "#FFFDF4", bottom: "#CFE9E2"), mint = Paint.Fade(top: "#7CF0CF", bottom: "#25A08F"),
            feather = Paint.Fade(top: "#FFFDF4", bottom: "#2FB39C"),
            coral = "#FF8A5C", brown = "#7A4A3A", gold = Paint.Metal("#FFD06A");
        var s = new Sculpt(detail).HeroPivots().Legs(trousers: "#2F8C86", boots: brown, cuffs: white).Arms(sleeve: white, glove: brown, cuff: mint);

        s.On(Bone.Body).Use(white).Lathe([(radius: 0.12f, height: 0.80f), (0.23f, 0.68f), (0.215f, 0.50f), (0.28f, 0.36f), (0.24f, 0.36f)]);
        s.Use(mint).Lathe([(radius: 0.14f, height: 0.83f), (0.27f, 0.76f), (0.32f, 0.65f), (0.26f, 0.68f)]);
        s.Use(brown).Lathe([(radius: 0.20f, height: 0.45f), (0.245f, 0.46f), (0.24f, 0.51f), (0.20f, 0.52f)], steps: 1);
        s.Use(gold).Ball(Up(0.48f).Ahead(0.235f), width: 0.10f, height: 0.10f, depth: 0.05f, steps: 4);

        // Five long feathers, the middle one on top.
        s.On(Bone.Cape, p => (0.75f - p.Y) / 0.5f).Use(feather);
        foreach (var (x, length) in new[] { (-2, 0.46f), (2, 0.46f), (-1, 0.56f), (1, 0.56f), (0, 0.62f) })
            s.Cloth((u, v) => new(x * (0.06f + 0.12f * v) + u * 0.12f * MathF.Sin(MathF.PI * (0.25f + 0.72f * v)), 0.80f - length * v,
                -0.16f - 0.30f * v - 0.03f * (2 - Math.Abs(x)) - 0.03f * (1 - u * u)), halfThickness: 0.02f, columns: 4, rows: 6);

        s.Face("#F6C9A0", iris: "#2FAF98", brow: "#6B3A2C", tilt: -2).ClosedEyes("#F6C9A0");
        s.Use(Paint.Grow(root: "#8A4A36", tip: "#B86E48")).Strand(from: Toward(right: 20, up: 52), to: Toward(left: 22, up: 12), width: 0.24f)
            .Strand(from: Toward(left: 15, up: 52), to: Toward(right: 20, up: 10), width: 0.24f, flick: 0.12f)
            .Strand(from: Toward(left: 35, up: 48), to: Toward(left: 56, down: 8), width: 0.22f)
            .Strand(from: Toward(right: 35, up: 48), to: Toward(right: 56, down: 8), width: 0.22f)
            .Strand(from: Toward(left: 60, up: 30), to: Toward(left: 74, down: 44), width: 0.16f)
            .Strand(from: Toward(right: 60, up: 30), to: Toward(right: 74, down: 44), width: 0.16f);
        s.Use(Paint.Fade(top: "#5FDDBB", bottom: "#23988B")).Ball(Body.Head.Up(0.075f).Back(0.085f), width: 1.00f, height: 0.91f, depth: 0.90f, steps: 7);
        s.Use(white).Tube([
            (Right(0.40f).Up(0.88f).Ahead(0.10f), radius: 0.045f),
            (Right(0.47f).Up(1.16f).Ahead(0.15f), 0.055f),
            (Right(0.34f).Up(1.44f).Ahead(0.19f), 0.06f),
            (Up(1.56f).Ahead(0.21f), 0.065f),
            (Left(0.34f).Up(1.44f).Ahead(0.19f), 0.06f),
            (Left(0.47f).Up(1.16f).Ahead(0.15f), 0.055f),
            (Left(0.40f).Up(0.88f).Ahead(0.10f), 0.045f),
        ], steps: 3);
        s.Use(Paint.Fade(top: "#FF9F6A", bottom: "#E8663C")).Ball(Up(1.50f).Ahead(0.33f), width: 0.20f, height: 0.28f, depth: 0.14f, Turned(forward: 150),
            taper: -0.55f);
        // Plumage: three rows that overlap like tiles, pale tips; two long tufts for ears.
        s.Use(Paint.Grow(root: "#2FA693", tip: "#F2FFF8"));
        foreach (var (pitch, count, firstYaw) in new[] { (-6f, 5, 108f), (22f, 4, 117f), (48f, 3, 126f) })
            for (var i = 0; i < count; i++)
            {
                var yaw = firstYaw + i * (360 - 2 * firstYaw) / (count - 1);
                s.Strand(from: Toward(left: yaw, up: pitch + 26), to: Toward(left: yaw, up: pitch - 20), width: 0.31f, flick: 0.10f, lift: 1.09f);
            }
        s.Use(Paint.Grow(root: "#2FA693", tip: "#F2FFF8")).BothSides(() =>
            s.HairSpike(Toward(left: 66, up: 46), length: 0.62f, width: 0.30f, fall: Left(0.55f).Up(0.35f).Back(0.55f)));

        // The bow lies flat, so that its whole arc shows from above.
        Vector3 grip = Body.GripL;
        s.On(Bone.HandL).Use(brown).Ball(grip, width: 0.11f, height: 0.11f, depth: 0.26f);
        s.ForEachSide(side => s.Use(gold).Tube([
            (grip.Ahead(side * 0.08f), radius: 0.05f),
            (grip.Left(0.10f).Ahead(side * 0.32f), 0.065f),
            (grip.Right(0.04f).Ahead(side * 0.62f), 0.05f),
            (grip.Left(0.02f).Ahead(side * 0.82f), 0.01f),
        ]).Use(feather).Plate([new(0, -0.02f), new(0.14f, 0.06f), new(0.26f, 0.26f), new(0.12f, 0.26f), new(0.14f, 0.42f), new(0.02f, 0.30f),
            new(-0.04f, 0.12f)], halfThickness: 0.022f, position: grip.Left(0.05f).Up(0.01f).Ahead(side * 0.26f), Turned(forward: side * 90)));
        s.Use(Paint.Light("#D9FFF0"), outline: 0).Tube([
            (grip.Right(0.03f).Back(0.72f), radius: 0.012f),
            (grip.Right(0.10f), 0.012f),
            (grip.Right(0.03f).Ahead(0.72f), 0.012f),
        ], steps: 1);
        return s;
    }
}
