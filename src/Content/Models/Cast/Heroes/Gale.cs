namespace Content;

public static partial class HeroRecipes
{
    /// <summary>Wind: an archer in a bird's hood with two tufts and a beak, a cape of feathers, a wide winged bow.</summary>
    public static Sculpt Gale(float detail)
    {
        Paint white = Paint.Fade("#FFFDF4", "#CFE9E2"), mint = Paint.Fade("#7CF0CF", "#25A08F"), feather = Paint.Fade("#FFFDF4", "#2FB39C"),
            coral = "#FF8A5C", brown = "#7A4A3A", gold = Paint.Metal("#FFD06A");
        var s = new Sculpt(detail).HeroPivots().Legs("#2F8C86", brown, white).Arms(white, brown, mint);

        s.On(Bone.Body).Use(white).Lathe([new(0.12f, 0.80f), new(0.23f, 0.68f), new(0.215f, 0.50f), new(0.28f, 0.36f), new(0.24f, 0.36f)]);
        s.Use(mint).Lathe([new(0.14f, 0.83f), new(0.27f, 0.76f), new(0.32f, 0.65f), new(0.26f, 0.68f)]);
        s.Use(brown).Lathe([new(0.20f, 0.45f), new(0.245f, 0.46f), new(0.24f, 0.51f), new(0.20f, 0.52f)], steps: 1);
        s.Use(gold).Ball(new(0, 0.48f, 0.235f), new(0.05f, 0.05f, 0.025f), steps: 4);

        // Five long feathers, the middle one on top.
        s.On(Bone.Cape, p => (0.75f - p.Y) / 0.5f).Use(feather);
        foreach (var (x, length) in new[] { (-2, 0.46f), (2, 0.46f), (-1, 0.56f), (1, 0.56f), (0, 0.62f) })
            s.Cloth((u, v) => new(x * (0.06f + 0.12f * v) + u * 0.12f * MathF.Sin(MathF.PI * (0.25f + 0.72f * v)), 0.80f - length * v,
                -0.16f - 0.30f * v - 0.03f * (2 - Math.Abs(x)) - 0.03f * (1 - u * u)), 0.02f, 4, 6);

        s.Face("#F6C9A0", "#2FAF98", "#6B3A2C", tilt: -2).ClosedEyes("#F6C9A0");
        s.Use(Paint.Grow("#8A4A36", "#B86E48")).Strand(-20, 52, 22, 12, 0.12f).Strand(15, 52, -20, 10, 0.12f, 0.12f).Strand(35, 48, 56, -8, 0.11f)
            .Strand(-35, 48, -56, -8, 0.11f).Strand(60, 30, 74, -44, 0.08f).Strand(-60, 30, -74, -44, 0.08f);
        s.Use(Paint.Fade("#5FDDBB", "#23988B")).Ball(Body.Head + new Vector3(0, 0.075f, -0.085f), new(0.50f, 0.455f, 0.45f), steps: 7);
        s.Use(white)
            .Tube([new(-0.40f, 0.88f, 0.10f), new(-0.47f, 1.16f, 0.15f), new(-0.34f, 1.44f, 0.19f), new(0, 1.56f, 0.21f), new(0.34f, 1.44f, 0.19f),
                new(0.47f, 1.16f, 0.15f), new(0.40f, 0.88f, 0.10f)], [0.045f, 0.055f, 0.06f, 0.065f, 0.06f, 0.055f, 0.045f], steps: 3);
        s.Use(Paint.Fade("#FF9F6A", "#E8663C")).Ball(new(0, 1.50f, 0.33f), new(0.10f, 0.14f, 0.07f), new(150, 0, 0), taper: -0.55f);
        // Plumage: three rows that overlap like tiles, pale tips; two long tufts for ears.
        s.Use(Paint.Grow("#2FA693", "#F2FFF8"));
        foreach (var (pitch, count, firstYaw) in new[] { (-6f, 5, 108f), (22f, 4, 117f), (48f, 3, 126f) })
            for (var i = 0; i < count; i++)
            {
                var yaw = firstYaw + i * (360 - 2 * firstYaw) / (count - 1);
                s.Strand(yaw, pitch + 26, yaw, pitch - 20, 0.155f, 0.10f, 1.09f);
            }
        s.Use(Paint.Grow("#2FA693", "#F2FFF8")).ForEachSide(side => s.HairSpike(side * 66, 46, 0.62f, 0.15f, new(side * 0.55f, 0.35f, -0.55f)));

        // The bow lies flat, so that its whole arc shows from above.
        Vector3 grip = Body.GripL;
        s.On(Bone.HandL).Use(brown).Ball(grip, new(0.055f, 0.055f, 0.13f));
        s.ForEachSide(side => s.Use(gold)
            .Tube([grip + new Vector3(0, 0, side * 0.08f), grip + new Vector3(0.10f, 0, side * 0.32f), grip + new Vector3(-0.04f, 0, side * 0.62f),
                grip + new Vector3(0.02f, 0, side * 0.82f)], [0.05f, 0.065f, 0.05f, 0.01f])
            .Use(feather)
            .Plate([new(0, -0.02f), new(0.14f, 0.06f), new(0.26f, 0.26f), new(0.12f, 0.26f), new(0.14f, 0.42f), new(0.02f, 0.30f),
                new(-0.04f, 0.12f)], 0.022f, grip + new Vector3(0.05f, 0.01f, side * 0.26f), new(side * 90, 0, 0)));
        s.Use(Paint.Light("#D9FFF0"))
            .Line(0).Tube([grip + new Vector3(-0.03f, 0, -0.72f), grip + new Vector3(-0.10f, 0, 0), grip + new Vector3(-0.03f, 0, 0.72f)],
                [0.012f, 0.012f, 0.012f], steps: 1).Line(1);
        return s;
    }
}
