namespace Content;

public static partial class SkinRecipes
{
    /// <summary>Blaze in midwinter: a wreath with burning candles instead of a burning plait, a fir-green cape.</summary>
    public static Sculpt YuleBlaze(float detail)
    {
        Paint fir = Paint.Fade("#3E9A5A", "#1F6048"), white = Paint.Fade("#FFFFFF", "#F0DCD4"), red = Paint.Fade("#F0452F", "#B3242E"),
            gold = Paint.Metal("#FFC64B"), brown = "#6B3A34";
        var s = new Sculpt(detail).HeroPivots().Legs("#8E2C38", brown, white).Arms(white, brown, white)
            .CopyParts(HeroRecipes.Blaze(detail), Bone.Tool, Bone.HandL);

        s.On(Bone.Body).Use(white).Lathe([new(0.12f, 0.80f), new(0.235f, 0.68f), new(0.22f, 0.52f), new(0.32f, 0.26f), new(0.26f, 0.25f)]);
        s.Use(red).Lathe([new(0.19f, 0.46f), new(0.25f, 0.47f), new(0.245f, 0.55f), new(0.19f, 0.56f)], steps: 1)
            .Tube([new(0.08f, 0.50f, 0.22f), new(0.12f, 0.38f, 0.28f), new(0.13f, 0.28f, 0.31f)], [0.04f, 0.055f, 0.05f], 0.4f, Vector3.UnitZ,
                steps: 2);
        s.Use(fir).Lathe([new(0.14f, 0.86f), new(0.27f, 0.78f), new(0.35f, 0.64f), new(0.29f, 0.65f)], new(0, 0, 0.05f), size: new(1, 1, 0.80f))
            .Use(white).Lathe([new(0.31f, 0.60f), new(0.375f, 0.60f), new(0.36f, 0.68f), new(0.30f, 0.69f)], new(0, 0, 0.05f),
                size: new(1, 1, 0.80f));
        s.Use(gold).Ball(new(0, 0.76f, 0.28f), new(0.06f));
        s.Cape(fir, 0.62f, 0.46f, cut: 0.05f);

        s.Face("#F2B98C", "#F07A1E", "#3A1C2A", tilt: 9).ClosedEyes("#F2B98C").LaughingMouth();
        s.Hair(Paint.Fade("#5A2A3A", "#341828")).Use(Paint.Grow("#3A1C2C", "#7A3A44"));
        s.Strand(-20, 58, 22, 15, 0.13f).Strand(10, 60, -26, 13, 0.14f).Strand(-40, 52, -56, 0, 0.12f).Strand(45, 52, 58, 2, 0.12f)
            .Strand(70, 45, 84, -36, 0.11f, 0.14f).Strand(-70, 45, -84, -36, 0.11f, 0.14f);
        s.Use(Paint.Grow("#3A1C2C", "#8E4A4C"))
            .ForEachSide(side => s.Strand(side * 105, 20, side * 112, -44, 0.16f, 0.16f).Strand(side * 138, 24, side * 142, -46, 0.16f, 0.18f))
            .Strand(180, 24, 180, -48, 0.18f, 0.20f);

        // The wreath: fir, berries, seven burning candles.
        Vector3 Ring(float angle, float radius, float height) => new(MathF.Sin(angle) * radius, 1.47f + height - 0.10f * MathF.Cos(angle) + 0.10f,
            -0.09f + MathF.Cos(angle) * radius * 0.94f);
        for (var i = 0; i < 14; i++)
        {
            float angle = i * MathF.Tau / 14, nextAngle = angle + 0.62f;
            s.Use(Paint.Grow("#1F6048", "#6CCB6A"))
                .Tube([Ring(angle, 0.37f, 0), Ring(angle + 0.3f, 0.41f, 0.03f), Ring(nextAngle, i % 2 == 0 ? 0.50f : 0.42f, i % 2 == 0 ? 0 : 0.09f)],
                    [0.09f, 0.095f, 0.008f], sides: 6, steps: 2);
            if (i % 2 == 0) s.Use(red).Ball(Ring(angle + 0.2f, 0.48f, 0.03f), new(0.045f), steps: 2);
        }
        for (var i = 0; i < 7; i++)
        {
            var foot = Ring((i + 0.5f) * MathF.Tau / 7, 0.38f, 0.02f);
            var height = 0.20f + i % 2 * 0.06f;
            s.Use(white).Tube([foot, foot + new Vector3(0, height, 0)], [0.048f, 0.044f], sides: 7)
                .Use(Paint.Fade("#FFF0A0", "#FF8A1E", glow: 0.9f))
                .Tube([foot + new Vector3(0, height + 0.05f, 0), foot + new Vector3(0, height + 0.13f, 0),
                    foot + new Vector3(0.02f, height + 0.27f, -0.02f)], [0.05f, 0.062f, 0.005f], sides: 7, steps: 2);
        }
        return s;
    }
}
