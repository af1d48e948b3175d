namespace Content;

public static partial class SkinRecipes
{
    /// <summary>Frost in midwinter: a reindeer's hood with antlers of ice, bells, a small fir on the staff.</summary>
    public static Sculpt ReindeerFrost(float detail)
    {
        Paint skin = Paint.Fade("#C98E62", "#8A5640"), cream = Paint.Fade("#FFF6E6", "#E9CFB4"), red = Paint.Fade("#E8484A", "#A82740"),
            gold = Paint.Metal("#FFC64B"), fir = Paint.Fade("#F4FFFF", "#2F9A70", glow: 0.31f),
            snowy = Paint.Grow("#F4FCFF", "#9AD4FB");
        var s = new Sculpt(detail).HeroPivots().Legs("#8A5640", "#5B3A3A", cream).Arms(red, "#5B3A3A", cream);

        s.On(Bone.Body).Use(red).Lathe([new(0.12f, 0.80f), new(0.24f, 0.66f), new(0.25f, 0.50f), new(0.33f, 0.32f), new(0.28f, 0.31f)]);
        s.Use(cream).Lathe([new(0.27f, 0.26f), new(0.355f, 0.25f), new(0.365f, 0.32f), new(0.28f, 0.34f)])
            .Lathe([new(0.14f, 0.74f), new(0.27f, 0.74f), new(0.30f, 0.81f), new(0.20f, 0.87f)]);
        s.Use(gold).Ball(new(0, 0.70f, 0.29f), new(0.075f)).ForEachSide(side => s.Ball(new(side * 0.14f, 0.72f, 0.26f), new(0.05f)));
        s.On(Bone.Cape).Use(cream).Ball(new(0, 0.46f, -0.33f), new(0.14f, 0.13f, 0.13f), new(-30, 0, 0));

        s.Face("#FCE0CF", "#3FA4F0", "#8FB8DC", tilt: -6).ClosedEyes("#FCE0CF")
            .Use(snowy).Strand(-24, 50, 22, 14, 0.13f).Strand(12, 52, -24, 12, 0.13f).Strand(34, 48, 54, -4, 0.12f)
            .Strand(-34, 48, -54, -4, 0.12f);
        // Two braids in front of the shoulders.
        s.ForEachSide(side =>
        {
            for (var i = 0; i < 4; i++)
                s.Use(Paint.Fade("#E4F6FF", "#7CC0F4"))
                    .Ball(new(side * (0.40f + 0.012f * i), 0.86f - i * 0.115f, 0.17f + 0.02f * i), new(0.085f - i * 0.006f, 0.075f, 0.08f),
                        new(0, 0, side * (i % 2 * 40 - 20)), steps: 3);
            s.Use(red).Ball(new(side * 0.45f, 0.42f, 0.24f), new(0.055f, 0.035f, 0.055f))
                .Use(snowy).Tube([new(side * 0.45f, 0.41f, 0.24f), new(side * 0.46f, 0.27f, 0.25f)], [0.06f, 0.006f], sides: 6, steps: 2);
        });

        Vector3 hood = Body.Head + new Vector3(0, 0.08f, -0.09f), hoodSize = new(0.50f, 0.455f, 0.45f);
        s.Use(skin).Ball(hood, hoodSize, steps: 7)
            .Use(cream).Tube([new(-0.40f, 0.88f, 0.10f), new(-0.47f, 1.16f, 0.15f), new(-0.34f, 1.44f, 0.19f), new(0, 1.56f, 0.21f),
                new(0.34f, 1.44f, 0.19f), new(0.47f, 1.16f, 0.15f), new(0.40f, 0.88f, 0.10f)], [0.05f, 0.06f, 0.065f, 0.07f, 0.065f, 0.06f, 0.05f],
                steps: 2);
        s.Line(0);
        foreach (var (yaw, pitch, radius) in new[]
        {
            (150f, 50f, 0.06f),
            (-150f, 46f, 0.07f),
            (180f, 30f, 0.065f),
            (135f, 20f, 0.06f),
            (-130f, 16f, 0.055f),
            (165f, 4f, 0.05f),
        })
            s.Spot(hood, hoodSize, yaw, pitch, new(radius, radius, 0.015f), steps: 2);
        s.Line(1).Use("#E8484A").Ball(new(0, 1.55f, 0.30f), new(0.085f, 0.075f, 0.075f));
        s.ForEachSide(side =>
        {
            s.Use(skin).Tube([new(side * 0.44f, 1.40f, -0.06f), new(side * 0.62f, 1.44f, -0.08f), new(side * 0.78f, 1.36f, -0.08f)],
                [0.07f, 0.10f, 0.008f], 0.6f, steps: 2);
            Vector3 a = new(side * 0.22f, 1.58f, -0.08f), b = new(side * 0.40f, 1.84f, -0.14f), c = new(side * 0.62f, 2.02f, -0.18f),
                d = new(side * 0.60f, 2.30f, -0.22f);
            s.Use(Paint.Fade("#C8F6FF", "#5FB8F0", shine: 0.8f, glow: 0.25f)).Tube([a, b, c, d], [0.065f, 0.06f, 0.05f, 0.008f], sides: 6, steps: 2)
                .Tube([b, b + new Vector3(side * -0.10f, 0.24f, 0.02f)], [0.05f, 0.008f], sides: 6)
                .Tube([c, c + new Vector3(side * 0.24f, 0.10f, 0)], [0.045f, 0.008f], sides: 6);
        });

        // The staff: a fir in snow, a star on top.
        Vector3 grip = Body.GripR;
        s.On(Bone.Tool).Use("#7A4A3A").Tube([grip - Vector3.UnitY * 0.42f, grip + Vector3.UnitY * 0.62f], [0.036f, 0.036f]);
        for (var i = 0; i < 3; i++)
            s.Use(fir).Lathe([new(0.05f, 0.02f), new(0.23f - i * 0.05f, 0), new(0.13f - i * 0.03f, 0.13f), new(0.01f, 0.24f)],
                grip + new Vector3(0, 0.54f + i * 0.15f, 0), sides: 10, steps: 1);
        foreach (var (x, y, z, paint) in new[]
        {
            (0.16f, 0.60f, 0.10f, red),
            (-0.14f, 0.63f, 0.12f, gold),
            (0.05f, 0.76f, 0.15f, red),
            (-0.10f, 0.78f, -0.10f, gold),
            (0.12f, 0.62f, -0.13f, red),
        })
            s.Use(paint).Ball(grip + new Vector3(x, y, z), new(0.042f), steps: 2);
        return s.Use(Paint.Light("#9FF0FF", 0.75f)).Plate(Parts.Star(5, 0.16f, 0.075f), 0.05f, grip + new Vector3(0, 1.13f, 0), isSharp: true);
    }
}
