namespace Content;

public static partial class HeroRecipes
{
    /// <summary>Poison: a little witch under a huge mushroom hat with a crooked tip, a wand with a bubbling vial.</summary>
    public static Sculpt Thistle(float detail)
    {
        Paint plum = Paint.Fade(top: "#8A4FC0", bottom: "#4C2A78"), lime = Paint.Fade(top: "#D2F45A", bottom: "#7DB52E"), cream = "#FFF3D6", violet = "#8E4FD0",
            bark = "#7A4A3A", brew = Paint.Light("#A6F02A", glow: 0.75f);
        var s = new Sculpt(detail)
            .HeroPivots()
            .Pivot(Bone.Hair, Up(1.38f).Back(0.06f))
            .Legs(trousers: "#4C2A78", boots: "#4A2B52", cuffs: violet)
            .Arms(sleeve: plum, glove: "#FBDCC4", cuff: lime);

        // A bell-shaped dress with a ragged hem, and a large bow behind.
        s.On(Bone.Body).Use(plum).Lathe([(radius: 0.12f, height: 0.82f), (0.22f, 0.68f), (0.19f, 0.54f), (0.30f, 0.38f), (0.35f, 0.31f), (0.28f, 0.33f)]);
        Vector2[] rag = [new(-0.12f, 0.10f), new(-0.10f, -0.02f), new(0, -0.11f), new(0.10f, -0.02f), new(0.12f, 0.10f)];
        foreach (var spoke in Compass.Spokes(count: 9)) s.Plate(rag, halfThickness: 0.03f, position: spoke.At(radius: 0.325f, height: 0.33f),
            Turned(back: 32, left: spoke.Yaw));
        s.Use(lime).Lathe([(radius: 0.18f, height: 0.51f), (0.225f, 0.52f), (0.23f, 0.57f), (0.18f, 0.58f)], steps: 1)
            .Lathe([(radius: 0.13f, height: 0.78f), (0.25f, 0.75f), (0.24f, 0.81f), (0.16f, 0.86f)]);
        s.ForEachSide(side => s.Plate([new(0, -0.04f), new(0.20f, -0.14f), new(0.25f, 0.02f), new(0.18f, 0.14f), new(0, 0.05f)], halfThickness: 0.05f,
            Up(0.56f).Back(0.24f), Turned(back: 20, left: side > 0 ? 0 : 180, leanRight: 12)));

        s.Face("#FBDCC4", iris: "#7FC22A", brow: "#6A3E9C", tilt: 4).ClosedEyes("#FBDCC4").LaughingMouth();
        s.Hair(Paint.Fade(top: "#A86BE0", bottom: "#6A3AB0"), steps: 5).Use(Paint.Grow(root: "#7A45BE", tip: "#C89AF5"));
        s.Strand(from: Toward(right: 24, up: 54), to: Toward(right: 22, up: 15), width: 0.28f)
            .Strand(from: Toward(left: 26, up: 54), to: Toward(left: 30, up: 14), width: 0.28f)
            .Strand(from: Toward(up: 56), to: Toward(left: 5, up: 19), width: 0.28f, flick: 0.13f)
            .Strand(from: Toward(left: 52, up: 48), to: Toward(left: 54), width: 0.28f)
            .Strand(from: Toward(right: 50, up: 48), to: Toward(right: 50, up: 1), width: 0.28f)
            .Strand(from: Toward(left: 76, up: 40), to: Toward(left: 80, down: 24), width: 0.22f)
            .Strand(from: Toward(right: 76, up: 40), to: Toward(right: 80, down: 24), width: 0.22f);
        s.BothSides(() => s.Tube([
            (Left(0.38f).Up(1.20f).Back(0.04f), radius: 0.11f),
            (Left(0.56f).Up(1.00f).Ahead(0.02f), 0.135f),
            (Left(0.50f).Up(0.78f).Ahead(0.02f), 0.12f),
            (Left(0.64f).Up(0.60f).Ahead(0.02f), 0.07f),
            (Left(0.74f).Up(0.70f).Ahead(0.02f), 0.01f),
        ]));

        // The hat is built upright, then set on tilted back, so that the face shows from above.
        Vector3 middle = Up(0.03f), dome = Left(0.70f).Up(0.40f).Ahead(0.70f);
        var hat = new Sculpt(detail)
            .Use(Paint.Fade(top: "#C4EE48", bottom: "#6CA428")).Lathe([new(0.36f, 0.02f), new(0.66f, -0.06f),
                .. new[] { 0f, 18, 38, 58, 76 }.Select(pitch => Compass.Direction(0, pitch)).Select(p => new Vector2(0.70f * p.Z, 0.03f + 0.40f * p.Y)),
                new(0.01f, 0.43f)], sides: 22);
        hat.Use(cream).Lathe([(radius: 0.34f, height: 0.05f), (0.36f, -0.01f), (0.62f, -0.075f), (0.64f, -0.02f)], sides: 22, steps: 1)
            .Use("#D8B8EE", outline: 0);
        foreach (var spoke in Compass.Spokes(count: 16))
            hat.Tube([
                (spoke.At(radius: 0.37f, height: -0.01f), radius: 0.018f),
                (spoke.At(radius: 0.61f, height: -0.075f), 0.022f),
            ], sides: 5);
        hat.Use(violet, outline: 0);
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
            hat.Spot(middle, dome, Toward(left: yaw, up: pitch), width: 2 * radius, height: 2 * radius, thickness: 0.06f, steps: 3);
        hat.Use(Paint.Grow(root: "#A2D63A", tip: "#E8FF8A")).Tube([
            (Up(0.30f), radius: 0.27f),
            (Left(0.02f).Up(0.58f), 0.20f),
            (Left(0.16f).Up(0.84f).Back(0.06f), 0.14f),
            (Left(0.46f).Up(0.94f).Back(0.16f), 0.09f),
            (Left(0.76f).Up(0.78f).Back(0.26f), 0.035f),
        ])
            .Use(brew).Ball(Left(0.84f).Up(0.68f).Back(0.28f), radius: 0.10f);
        s.AddCopy(hat, new(0, 1.36f, -0.10f), Compass.RotationMatrix(new(-26, 0, 0)), Bone.Hair);

        // The wand: a twig, a vial, and bubbles that rise from it.
        Vector3 grip = Body.GripR, up = Up(1);
        s.On(Bone.Tool).Use(bark).Tube([
            (grip - up * 0.22f, radius: 0.03f),
            (grip.Left(0.03f).Up(0.12f), 0.035f),
            (grip.Right(0.02f).Up(0.36f), 0.045f),
        ]);
        s.Use(brew).Ball(grip + up * 0.50f, radius: 0.17f)
            .Use("#E8FFD0").Lathe([(radius: 0.06f, height: 0.63f), (0.055f, 0.74f), (0.085f, 0.76f), (0.065f, 0.79f), (0.01f, 0.79f)], grip, sides: 10,
                steps: 1);
        s.Use(Paint.Light("#F4FFD0"), outline: 0).Ball(grip.Left(0.07f).Up(0.58f).Ahead(0.12f), width: 0.07f, height: 0.10f, depth: 0.06f).Use(brew);
        return s.Ball(grip + up * 0.86f, radius: 0.055f)
            .Ball(grip.Left(0.07f).Up(0.99f), radius: 0.075f)
            .Ball(grip.Right(0.04f).Up(1.13f).Ahead(0.03f), radius: 0.045f);
    }
}
