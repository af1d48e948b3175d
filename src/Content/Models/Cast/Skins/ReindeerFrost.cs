namespace Content;

public static partial class SkinRecipes
{
    /// <summary>Frost in midwinter: a reindeer's hood with antlers of ice, bells, a small fir on the staff.</summary>
    public static Sculpt ReindeerFrost(float detail)
    {
        Paint skin = Paint.Fade(top: "#C98E62", bottom: "#8A5640"), cream = Paint.Fade(top: "#FFF6E6", bottom: "#E9CFB4"),
            red = Paint.Fade(top: "#E8484A", bottom: "#A82740"),
            gold = Paint.Metal("#FFC64B"), fir = Paint.Fade(top: "#F4FFFF", bottom: "#2F9A70", glow: 0.31f),
            snowy = Paint.Grow(root: "#F4FCFF", tip: "#9AD4FB");
        var s = new Sculpt(detail).HeroPivots().Legs(trousers: "#8A5640", boots: "#5B3A3A", cuffs: cream).Arms(sleeve: red, glove: "#5B3A3A", cuff: cream);

        s.On(Bone.Body).Use(red).Lathe([(radius: 0.12f, height: 0.80f), (0.24f, 0.66f), (0.25f, 0.50f), (0.33f, 0.32f), (0.28f, 0.31f)]);
        s.Use(cream).Lathe([(radius: 0.27f, height: 0.26f), (0.355f, 0.25f), (0.365f, 0.32f), (0.28f, 0.34f)])
            .Lathe([(radius: 0.14f, height: 0.74f), (0.27f, 0.74f), (0.30f, 0.81f), (0.20f, 0.87f)]);
        s.Use(gold).Ball(Up(0.70f).Ahead(0.29f), radius: 0.075f).BothSides(() => s.Ball(Left(0.14f).Up(0.72f).Ahead(0.26f), radius: 0.05f));
        s.On(Bone.Cape).Use(cream).Ball(Up(0.46f).Back(0.33f), width: 0.28f, height: 0.26f, depth: 0.26f, Turned(back: 30));

        s.Face("#FCE0CF", iris: "#3FA4F0", brow: "#8FB8DC", tilt: -6)
            .ClosedEyes("#FCE0CF")
            .Use(snowy).Strand(from: Toward(right: 24, up: 50), to: Toward(left: 22, up: 14), width: 0.26f)
            .Strand(from: Toward(left: 12, up: 52), to: Toward(right: 24, up: 12), width: 0.26f)
            .Strand(from: Toward(left: 34, up: 48), to: Toward(left: 54, down: 4), width: 0.24f)
            .Strand(from: Toward(right: 34, up: 48), to: Toward(right: 54, down: 4), width: 0.24f);
        // Two braids in front of the shoulders.
        s.BothSides(() =>
        {
            for (var i = 0; i < 4; i++)
                s.Use(Paint.Fade(top: "#E4F6FF", bottom: "#7CC0F4")).Ball(Left(0.40f + 0.012f * i).Up(0.86f - i * 0.115f).Ahead(0.17f + 0.02f * i),
                    new(0.085f - i * 0.006f, 0.075f, 0.08f), Turned(leanRight: i % 2 * 40 - 20), steps: 3);
            s.Use(red).Ball(Left(0.45f).Up(0.42f).Ahead(0.24f), width: 0.11f, height: 0.07f, depth: 0.11f)
                .Use(snowy).Tube([(Left(0.45f).Up(0.41f).Ahead(0.24f), radius: 0.06f), (Left(0.46f).Up(0.27f).Ahead(0.25f), 0.006f)], sides: 6, steps: 2);
        });

        Vector3 hood = Body.Head.Up(0.08f).Back(0.09f), hoodSize = Size(width: 1.00f, height: 0.91f, depth: 0.90f);
        s.Use(skin).Ball(hood, hoodSize, steps: 7)
            .Use(cream).Tube([
                (Right(0.40f).Up(0.88f).Ahead(0.10f), radius: 0.05f),
                (Right(0.47f).Up(1.16f).Ahead(0.15f), 0.06f),
                (Right(0.34f).Up(1.44f).Ahead(0.19f), 0.065f),
                (Up(1.56f).Ahead(0.21f), 0.07f),
                (Left(0.34f).Up(1.44f).Ahead(0.19f), 0.065f),
                (Left(0.47f).Up(1.16f).Ahead(0.15f), 0.06f),
                (Left(0.40f).Up(0.88f).Ahead(0.10f), 0.05f),
            ], steps: 2);
        foreach (var (yaw, pitch, radius) in new[]
        {
            (150f, 50f, 0.06f),
            (-150f, 46f, 0.07f),
            (180f, 30f, 0.065f),
            (135f, 20f, 0.06f),
            (-130f, 16f, 0.055f),
            (165f, 4f, 0.05f),
        })
            s.Use(cream, outline: 0).Spot(hood, hoodSize, Toward(left: yaw, up: pitch), width: 2 * radius, height: 2 * radius, thickness: 0.03f, steps: 2);
        s.Use("#E8484A").Ball(Up(1.55f).Ahead(0.30f), width: 0.17f, height: 0.15f, depth: 0.15f);
        s.BothSides(() =>
        {
            s.Use(skin).Tube([
                (Left(0.44f).Up(1.40f).Back(0.06f), radius: 0.07f),
                (Left(0.62f).Up(1.44f).Back(0.08f), 0.10f),
                (Left(0.78f).Up(1.36f).Back(0.08f), 0.008f),
            ], thickness: 0.6f, steps: 2);
            Vector3 a = new(0.22f, 1.58f, -0.08f), b = new(0.40f, 1.84f, -0.14f), c = new(0.62f, 2.02f, -0.18f),
                d = new(0.60f, 2.30f, -0.22f);
            s.Use(Paint.Fade(top: "#C8F6FF", bottom: "#5FB8F0", shine: 0.8f, glow: 0.25f)).Tube([
                (a, radius: 0.065f),
                (b, 0.06f),
                (c, 0.05f),
                (d, 0.008f),
            ], sides: 6, steps: 2)
                .Tube([(b, radius: 0.05f), (b.Right(0.10f).Up(0.24f).Ahead(0.02f), 0.008f)], sides: 6)
                .Tube([(c, radius: 0.045f), (c.Left(0.24f).Up(0.10f), 0.008f)], sides: 6);
        });

        // The staff: a fir in snow, a star on top.
        Vector3 grip = Body.GripR;
        s.On(Bone.Tool).Use("#7A4A3A").Tube([(grip - Vector3.UnitY * 0.42f, radius: 0.036f), (grip + Vector3.UnitY * 0.62f, 0.036f)]);
        for (var i = 0; i < 3; i++)
            s.Use(fir).Lathe([(radius: 0.05f, height: 0.02f), (0.23f - i * 0.05f, 0), (0.13f - i * 0.03f, 0.13f), (0.01f, 0.24f)], grip.Up(0.54f + i * 0.15f),
                sides: 10, steps: 1);
        foreach (var (x, y, z, paint) in new[]
        {
            (0.16f, 0.60f, 0.10f, red),
            (-0.14f, 0.63f, 0.12f, gold),
            (0.05f, 0.76f, 0.15f, red),
            (-0.10f, 0.78f, -0.10f, gold),
            (0.12f, 0.62f, -0.13f, red),
        })
            s.Use(paint).Ball(grip.Left(x).Up(y).Ahead(z), radius: 0.042f, steps: 2);
        return s.Use(Paint.Light("#9FF0FF", glow: 0.75f)).Plate(Parts.Star(5, 0.16f, 0.075f), halfThickness: 0.05f, position: grip.Up(1.13f), isSharp: true);
    }
}
