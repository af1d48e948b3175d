namespace Content;

public static partial class HeroRecipes
{
    /// <summary>Wind: a dancer with two loops of hair, two wide fans, and a long ribbon that floats in an arch behind the head.</summary>
    public static Sculpt Zephyr(float detail)
    {
        const string skin = "#E0A277";
        Paint silk = Paint.Fade("#FFFFFF", "#C6F2E6"), mint = Paint.Fade("#6FEBC4", "#1F9C8C"), coral = Paint.Fade("#FF9C78", "#E8623F"),
            gold = Paint.Metal("#FFC64B");
        var s = new Sculpt(detail).HeroPivots().Pivot(Bone.Tail, 0, 0.75f, -0.15f).Pivot(Bone.TailEnd, 0, 0.45f, -0.40f).Legs(mint, gold, gold)
            .Arms(skin, skin, gold);

        // Wide trousers, a short top, a sash with two ends.
        s.ForEachSide(side => s.On(side > 0 ? Bone.LegL : Bone.LegR).Use(silk).Ball(new(side * 0.14f, 0.28f, 0), new(0.155f, 0.125f, 0.155f)));
        s.On(Bone.Body).Use(skin).Ball(new(0, 0.58f, 0), new(0.19f, 0.20f, 0.16f));
        s.Use(mint).Lathe([new(0.10f, 0.83f), new(0.225f, 0.74f), new(0.235f, 0.62f), new(0.18f, 0.61f)]);
        s.Use(coral).Lathe([new(0.17f, 0.52f), new(0.235f, 0.50f), new(0.27f, 0.40f), new(0.20f, 0.38f)]);

        s.Face(skin, "#2FC7A0", "#1B4A5C", tilt: -8).ClosedEyes(skin);
        s.Hair(Paint.Fade("#1F5A6C", "#123848"), steps: 5).Use(Paint.Grow("#17475A", "#3A97A0"));
        s.Strand(0, 64, 40, 22, 0.13f).Strand(0, 64, -40, 22, 0.13f).Strand(20, 62, 66, 0, 0.12f).Strand(-20, 62, -66, 0, 0.12f)
            .Strand(60, 40, 82, -34, 0.09f).Strand(-60, 40, -82, -34, 0.09f);
        // At the back, all hair is combed up to the loops.
        s.Line(0.6f).Strand(180, -36, 180, 60, 0.15f, 0)
            .ForEachSide(side => s.Strand(side * 152, -36, side * 166, 60, 0.15f, 0).Strand(side * 124, -30, side * 150, 62, 0.15f, 0)
                .Strand(side * 98, -20, side * 126, 62, 0.14f, 0)).Line(1);
        s.On(Bone.Hair)
            .ForEachSide(side => s.Use(Paint.Grow("#17475A", "#3A97A0"))
                .Tube([new(side * 0.10f, 1.42f, -0.10f), new(side * 0.40f, 1.66f, -0.12f), new(side * 0.44f, 1.96f, -0.20f),
                    new(side * 0.20f, 1.98f, -0.22f), new(side * 0.10f, 1.70f, -0.16f), new(side * 0.08f, 1.44f, -0.12f)],
                    [0.08f, 0.085f, 0.08f, 0.075f, 0.07f, 0.06f], steps: 4));
        s.Use(gold).Ball(new(0, 1.52f, -0.06f), new(0.16f, 0.06f, 0.10f)).Use(Paint.Light("#7CF0CF", 0.7f)).Ball(new(0, 1.56f, 0.02f), new(0.06f), steps: 5);

        // The ribbon: an arch, then two loose ends.
        s.On(Bone.Tail)
            .Use(mint).Tube([new(0.42f, 0.52f, -0.14f), new(0.80f, 0.90f, -0.44f), new(0.62f, 1.46f, -0.70f), new(0, 1.74f, -0.80f),
                new(-0.62f, 1.46f, -0.70f), new(-0.80f, 0.90f, -0.44f), new(-0.42f, 0.52f, -0.14f)],
                [0.04f, 0.065f, 0.075f, 0.08f, 0.075f, 0.065f, 0.04f], 0.3f, Vector3.UnitZ, sides: 6, steps: 4);
        s.On(Bone.Tail, p => (-p.Z - 0.2f) / 0.5f)
            .ForEachSide(side => s.Use(Paint.Grow("#25A08F", "#D9FFF0"))
                .Tube([new(side * 0.42f, 0.52f, -0.14f), new(side * 0.66f, 0.36f, -0.36f), new(side * 0.52f, 0.26f, -0.66f),
                    new(side * 0.76f, 0.34f, -0.98f)], [0.06f, 0.09f, 0.10f, 0.01f], 0.3f, Vector3.UnitY));

        // A fan lies flat, so that its whole half-moon shows from above. Each blade is folded.
        Vector2[] blade = [new(-0.02f, 0.05f), new(-0.12f, 0.48f), new(-0.09f, 0.58f), new(0, 0.62f), new(0.09f, 0.58f), new(0.12f, 0.48f),
            new(0.02f, 0.05f)];
        Vector2[] tip = [new(-0.105f, 0.44f), new(-0.11f, 0.49f), new(-0.08f, 0.57f), new(0, 0.61f), new(0.08f, 0.57f), new(0.11f, 0.49f),
            new(0.105f, 0.44f)];
        s.ForEachSide(side =>
        {
            var grip = side > 0 ? Body.GripL : Body.GripR;
            s.On(side > 0 ? Bone.HandL : Bone.Tool);
            for (var i = -3; i <= 3; i++)
                s.Use(silk).Plate(blade, 0.025f, grip, new(90, i * 25, 0), new(0, 0.05f), new(0, 0.5f), isSharp: true)
                    .Line(0).Use(i % 2 == 0 ? "#4FD9B2" : "#2FB39C")
                    .Plate(tip, 0.05f, grip, new(90, i * 25, 0), new(0, 0.46f), new(0, 0.54f), isSharp: true).Line(1);
            s.Use(gold).Ball(grip + new Vector3(0, 0, 0.02f), new(0.06f, 0.06f, 0.09f))
                .ForEachSide(edge => s.Ball(grip + new Vector3(MathF.Sin(edge * 1.52f), 0, MathF.Cos(edge * 1.52f)) * 0.30f, new(0.028f, 0.028f, 0.30f),
                    new(0, edge * 87, 0), box: 0.5f, steps: 3));
        });
        return s;
    }
}
