namespace Content;

public static partial class HeroRecipes
{
    /// <summary>Poison: a little witch under a huge mushroom hat with a crooked tip, a wand with a bubbling vial.</summary>
    public static Sculpt Thistle(float detail)
    {
        Paint plum = Paint.Fade("#8A4FC0", "#4C2A78"), lime = Paint.Fade("#D2F45A", "#7DB52E"), cream = "#FFF3D6", violet = "#8E4FD0",
            bark = "#7A4A3A", brew = Paint.Light("#A6F02A", 0.75f);
        var s = new Sculpt(detail).HeroPivots().Pivot(Bone.Hair, 0, 1.38f, -0.06f).Legs("#4C2A78", "#4A2B52", violet).Arms(plum, "#FBDCC4", lime);

        // A bell-shaped dress with a ragged hem, and a large bow behind.
        s.On(Bone.Body)
            .Use(plum).Lathe([new(0.12f, 0.82f), new(0.22f, 0.68f), new(0.19f, 0.54f), new(0.30f, 0.38f), new(0.35f, 0.31f), new(0.28f, 0.33f)]);
        Vector2[] rag = [new(-0.12f, 0.10f), new(-0.10f, -0.02f), new(0, -0.11f), new(0.10f, -0.02f), new(0.12f, 0.10f)];
        foreach (var spoke in Compass.Spokes(9)) s.Plate(rag, 0.03f, spoke.At(0.325f, 0.33f), new(-32, spoke.Yaw, 0));
        s.Use(lime).Lathe([new(0.18f, 0.51f), new(0.225f, 0.52f), new(0.23f, 0.57f), new(0.18f, 0.58f)], steps: 1)
            .Lathe([new(0.13f, 0.78f), new(0.25f, 0.75f), new(0.24f, 0.81f), new(0.16f, 0.86f)]);
        s.ForEachSide(side => s.Plate([new(0, -0.04f), new(0.20f, -0.14f), new(0.25f, 0.02f), new(0.18f, 0.14f), new(0, 0.05f)], 0.05f,
            new(0, 0.56f, -0.24f), new(-20, side > 0 ? 0 : 180, 12)));

        s.Face("#FBDCC4", "#7FC22A", "#6A3E9C", tilt: 4).ClosedEyes("#FBDCC4").LaughingMouth();
        s.Hair(Paint.Fade("#A86BE0", "#6A3AB0"), steps: 5).Use(Paint.Grow("#7A45BE", "#C89AF5"));
        s.Strand(-24, 54, -22, 15, 0.14f).Strand(26, 54, 30, 14, 0.14f).Strand(0, 56, 5, 19, 0.14f, 0.13f).Strand(52, 48, 54, 0, 0.14f)
            .Strand(-50, 48, -50, 1, 0.14f).Strand(76, 40, 80, -24, 0.11f).Strand(-76, 40, -80, -24, 0.11f);
        s.ForEachSide(side => s.Tube([new(side * 0.38f, 1.20f, -0.04f), new(side * 0.56f, 1.00f, 0.02f), new(side * 0.50f, 0.78f, 0.02f),
            new(side * 0.64f, 0.60f, 0.02f), new(side * 0.74f, 0.70f, 0.02f)], [0.11f, 0.135f, 0.12f, 0.07f, 0.01f]));

        // The hat is built upright, then set on tilted back, so that the face shows from above.
        Vector3 middle = new(0, 0.03f, 0), dome = new(0.70f, 0.40f, 0.70f);
        var hat = new Sculpt(detail)
            .Use(Paint.Fade("#C4EE48", "#6CA428"))
            .Lathe([new(0.36f, 0.02f), new(0.66f, -0.06f), .. new[] { 0f, 18, 38, 58, 76 }.Select(pitch => Compass.Direction(0, pitch))
                .Select(p => new Vector2(0.70f * p.Z, 0.03f + 0.40f * p.Y)), new(0.01f, 0.43f)], sides: 22);
        hat.Use(cream).Lathe([new(0.34f, 0.05f), new(0.36f, -0.01f), new(0.62f, -0.075f), new(0.64f, -0.02f)], sides: 22, steps: 1)
            .Use("#D8B8EE").Line(0);
        foreach (var spoke in Compass.Spokes(16))
            hat.Tube([spoke.At(0.37f, -0.01f), spoke.At(0.61f, -0.075f)], [0.018f, 0.022f], sides: 5);
        hat.Use(violet);
        foreach (var (yaw, pitch, radius) in new[]
        {
            (8f, 30f, 0.13f),
            (62f, 38f, 0.10f),
            (-50f, 34f, 0.11f),
            (112f, 26f, 0.12f),
            (-105f, 32f, 0.10f),
            (165f, 34f, 0.14f),
            (-150f, 16f, 0.08f),
            (-22f, 10f, 0.07f),
            (36f, 9f, 0.06f),
            (138f, 8f, 0.07f),
        })
            hat.Spot(middle, dome, yaw, pitch, new(radius, radius, 0.03f), steps: 3);
        hat.Line(1).Use(Paint.Grow("#A2D63A", "#E8FF8A"))
            .Tube([new(0, 0.30f, 0), new(0.02f, 0.58f, 0), new(0.16f, 0.84f, -0.06f), new(0.46f, 0.94f, -0.16f), new(0.76f, 0.78f, -0.26f)],
                [0.27f, 0.20f, 0.14f, 0.09f, 0.035f]).Use(brew).Ball(new(0.84f, 0.68f, -0.28f), new(0.10f));
        s.AddCopy(hat, new(0, 1.36f, -0.10f), Compass.RotationMatrix(new(-26, 0, 0)), Bone.Hair);

        // The wand: a twig, a vial, and bubbles that rise from it.
        Vector3 grip = Body.GripR, up = Vector3.UnitY;
        s.On(Bone.Tool)
            .Use(bark).Tube([grip - up * 0.22f, grip + new Vector3(0.03f, 0.12f, 0), grip + new Vector3(-0.02f, 0.36f, 0)], [0.03f, 0.035f, 0.045f]);
        s.Use(brew).Ball(grip + up * 0.50f, new(0.17f))
            .Use("#E8FFD0").Lathe([new(0.06f, 0.63f), new(0.055f, 0.74f), new(0.085f, 0.76f), new(0.065f, 0.79f), new(0.01f, 0.79f)], grip,
                steps: 1, sides: 10);
        s.Line(0).Use(Paint.Light("#F4FFD0")).Ball(grip + new Vector3(0.07f, 0.58f, 0.12f), new(0.035f, 0.05f, 0.03f)).Line(1).Use(brew);
        return s.Ball(grip + up * 0.86f, new(0.055f)).Ball(grip + new Vector3(0.07f, 0.99f, 0), new(0.075f))
            .Ball(grip + new Vector3(-0.04f, 1.13f, 0.03f), new(0.045f));
    }
}
