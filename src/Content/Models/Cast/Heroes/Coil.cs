namespace Content;

public static partial class HeroRecipes
{
    /// <summary>Lightning: an inventor with curls like copper wire; a generator on the back with an arc between two poles; a beam rod.</summary>
    public static Sculpt Coil(float detail)
    {
        Paint coat = Paint.Fade("#FFE04F", "#F2A31E"), rubber = "#3F3566", apron = Paint.Fade("#9A5E48", "#6B3B34"), curl = "#D9973A",
            copper = Paint.Metal("#F0955F"), iron = Paint.Fade("#7A72A8", "#4A4274"), brass = Paint.Metal("#FFD45A"),
            bolt = Paint.Light("#FFFBB0", 1);
        var s = new Sculpt(detail).HeroPivots().Pivot(Bone.Tail, 0, 0.60f, -0.28f).Legs(rubber, rubber, coat).Arms(coat, rubber, copper);

        // A raincoat, an apron over it with a tool in its pocket.
        s.On(Bone.Body).Use(coat).Lathe([new(0.12f, 0.82f), new(0.24f, 0.70f), new(0.25f, 0.52f), new(0.32f, 0.31f), new(0.25f, 0.31f)]);
        s.Use(apron).Plate([new(-0.11f, 0.16f), new(-0.15f, 0.02f), new(-0.18f, -0.19f), new(0.18f, -0.19f), new(0.15f, 0.02f), new(0.11f, 0.16f)],
            0.05f, new(0, 0.52f, 0.255f), new(-14, 0, 0));
        s.Use(brass).ForEachSide(side => s.Ball(new(side * 0.10f, 0.66f, 0.245f), new(0.035f)))
            .Use(coat).Lathe([new(0.14f, 0.72f), new(0.29f, 0.73f), new(0.31f, 0.80f), new(0.20f, 0.87f)]);

        s.Face("#DDA077", "#F5B93A", "#A8683A", tilt: 0).ClosedEyes("#DDA077").LaughingMouth(0.8f);
        s.Hair(curl, steps: 5).Use(Paint.Grow("#E0A040", "#FFF2BE"));
        s.Strand(24, 62, -24, 24, 0.14f, 0.10f).Strand(34, 60, 16, 24, 0.13f).Strand(40, 56, 54, 6, 0.12f).Strand(-4, 62, -58, 8, 0.13f, 0.10f)
            .Strand(64, 44, 82, -34, 0.09f).Strand(-64, 44, -82, -34, 0.09f);
        s.Strand(180, 74, 180, -36, 0.13f, 0.14f)
            .ForEachSide(side => s.Strand(side * 156, 74, side * 157, -36, 0.13f, 0.14f).Strand(side * 132, 74, side * 133, -34, 0.13f, 0.12f)
                .Strand(side * 104, 76, side * 110, -24, 0.14f, 0.06f));
        // Two buns wound like coils, a pin through each.
        s.ForEachSide(side => s.Use(Paint.Metal("#F0955F", 0.8f))
            .Lathe([new(0.10f, 0), new(0.20f, 0.03f), new(0.17f, 0.075f), new(0.215f, 0.12f), new(0.17f, 0.165f), new(0.19f, 0.21f),
                new(0.09f, 0.25f), new(0.001f, 0.25f)], new(side * 0.42f, 1.26f, -0.10f), new(0, 0, side * -72), sides: 14)
            .Use(brass).Ball(new(side * 0.69f, 1.345f, -0.10f), new(0.06f)));

        Vector2[] disc = [new(0.03f, -0.04f), new(0.13f, -0.03f), new(0.15f, 0), new(0.13f, 0.03f), new(0.03f, 0.04f)];
        // The generator: a wound drum, two poles, and the arc between them.
        s.On(Bone.Tail).Use(iron).Ball(new(0, 0.64f, -0.42f), new(0.38f, 0.24f, 0.20f), box: 0.5f, steps: 4);
        s.Use(copper)
            .Lathe([new(0.15f, -0.30f), new(0.21f, -0.24f), new(0.17f, -0.16f), new(0.21f, -0.08f), new(0.17f, 0), new(0.21f, 0.08f),
                new(0.17f, 0.16f), new(0.21f, 0.24f), new(0.15f, 0.30f)], new(0, 0.68f, -0.62f), new(0, 0, 90), sides: 12);
        s.ForEachSide(side => s.Use(brass).Ball(new(side * 0.33f, 0.68f, -0.62f), new(0.05f, 0.235f, 0.235f), steps: 4)
            .Use(iron).Tube([new(side * 0.34f, 0.76f, -0.42f), new(side * 0.60f, 1.06f, -0.46f), new(side * 0.72f, 1.52f, -0.46f)],
                [0.07f, 0.055f, 0.05f], steps: 3)
            .Use(copper).Lathe(disc, new(side * 0.655f, 1.18f, -0.46f), new(0, 0, side * -15), sides: 12, steps: 1)
            .Lathe(disc, new(side * 0.69f, 1.34f, -0.46f), new(0, 0, side * -15), sides: 12, steps: 1, size: new(0.85f))
            .Use(bolt).Ball(new(side * 0.73f, 1.60f, -0.46f), new(0.13f)));
        s.Tube([new(-0.66f, 1.62f, -0.46f), new(-0.44f, 1.80f, -0.46f), new(-0.30f, 1.66f, -0.46f), new(-0.06f, 1.90f, -0.46f),
            new(0.06f, 1.70f, -0.46f), new(0.32f, 1.86f, -0.46f), new(0.42f, 1.67f, -0.46f), new(0.66f, 1.62f, -0.46f)],
            [0.03f, 0.055f, 0.045f, 0.065f, 0.05f, 0.055f, 0.045f, 0.03f], sides: 6, steps: 1);

        // The rod points ahead: rings that become smaller towards a dish with a spark in it.
        Vector3 grip = Body.GripR, forward = Vector3.UnitZ;
        s.On(Bone.Tool).Use(rubber).Tube([grip - forward * 0.25f, grip + forward * 0.20f], [0.045f, 0.045f]);
        s.Use(iron).Tube([grip + forward * 0.16f, grip + forward * 0.80f], [0.065f, 0.05f]);
        for (var i = 0; i < 3; i++)
            s.Use(copper).Lathe(disc, grip + forward * (0.28f + i * 0.14f), new(90, 0, 0), sides: 12, steps: 1, size: new(1 - i * 0.1f));
        s.Use(brass).Lathe([new(0.04f, 0.72f), new(0.16f, 0.80f), new(0.22f, 0.92f), new(0.17f, 0.90f), new(0.03f, 0.80f)], grip, new(90, 0, 0),
            sides: 12, steps: 1);
        return s.Use(bolt).Ball(grip + forward * 0.98f, new(0.10f), steps: 5);
    }
}
