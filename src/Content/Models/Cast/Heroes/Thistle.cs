namespace Content;

/// <summary>Thistle, the little witch of poison: a huge mushroom hat with a crooked tip, lilac pigtails, and a wand with a bubbling vial.</summary>
public static class ThistleRecipe
{
    private const string Skin = "#FBDCC4", Violet = "#8E4FD0";

    private static readonly Paint Plum = Paint.Fade(top: "#8A4FC0", bottom: "#4C2A78"), Lime = Paint.Fade(top: "#D2F45A", bottom: "#7DB52E"),
        LilacHair = Paint.Grow(root: "#7A45BE", tip: "#C89AF5"), Brew = Paint.Light("#A6F02A", glow: 0.75f);

    /// <summary>The cap of the hat is the upper half of this ball.</summary>
    private static readonly Oval CapBall = new(Up(0.03f), width: 1.40f, height: 0.80f, depth: 1.40f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).HeroPivots()
            .Pivot(Witch.Hat, Body.Head.Up(0.26f).Back(0.06f)) // the hat tilts about this point
            .Legs(trousers: "#4C2A78", boots: "#4A2B52", cuffs: Violet)
            .Arms(sleeve: Plum, glove: Skin, cuff: Lime);

        s.On(Bone.Body);
        RaggedDress(s);
        BeltAndBow(s);

        s.Face(Skin, iris: "#7FC22A", brow: "#6A3E9C", tilt: 4).LaughingMouth();
        Hair(s);
        s.BothSides(() => Pigtail(s));

        // The hat is built upright, then set on tilted back, so that the face shows from above.
        var hat = new Sculpt(detail);
        Cap(hat);
        Gills(hat);
        CapSpots(hat);
        CrookedTip(hat);
        s.AddCopy(hat, position: Body.Head.Up(0.24f).Back(0.10f), Compass.RotationMatrix(Turned(back: 26)), Witch.Hat);

        Wand(s.On(Bone.Tool));
        return s;
    }

    /// <summary>A dress in the shape of a bell, with nine rags along its hem.</summary>
    private static void RaggedDress(Sculpt s)
    {
        s.Use(Plum).Lathe([(radius: 0.12f, height: 0.82f), (0.22f, 0.68f), (0.19f, 0.54f), (0.30f, 0.38f), (0.35f, 0.31f), (0.28f, 0.33f)]);
        Vector2[] outline = [new(-0.12f, 0.10f), new(-0.10f, -0.02f), new(0, -0.11f), new(0.10f, -0.02f), new(0.12f, 0.10f)];
        foreach (var rag in Compass.Spokes(count: 9))
            s.Plate(outline, halfThickness: 0.03f, position: rag.At(radius: 0.325f, height: 0.33f), Turned(back: 32, left: rag.Yaw));
    }

    /// <summary>A lime belt and collar, and a large bow behind the waist.</summary>
    private static void BeltAndBow(Sculpt s)
    {
        s.Use(Lime).Lathe([(radius: 0.18f, height: 0.51f), (0.225f, 0.52f), (0.23f, 0.57f), (0.18f, 0.58f)], steps: 1)
            .Lathe([(radius: 0.13f, height: 0.78f), (0.25f, 0.75f), (0.24f, 0.81f), (0.16f, 0.86f)]);
        Loop(Turned(back: 20, leanRight: 12));
        Loop(Turned(back: 20, left: 180, leanRight: 12));

        void Loop(Vector3 rotation) => s.Plate([new(0, -0.04f), new(0.20f, -0.14f), new(0.25f, 0.02f), new(0.18f, 0.14f), new(0, 0.05f)],
            halfThickness: 0.05f, position: Up(0.56f).Back(0.24f), rotation);
    }

    /// <summary>Lilac hair: a fringe of five locks, and one lock in front of each ear.</summary>
    private static void Hair(Sculpt s) => s.Hair(Paint.Fade(top: "#A86BE0", bottom: "#6A3AB0"), steps: 5)
        .Use(LilacHair)
        .Strand(from: Toward(right: 24, up: 54), to: Toward(right: 22, up: 15), width: 0.28f)
        .Strand(from: Toward(left: 26, up: 54), to: Toward(left: 30, up: 14), width: 0.28f)
        .Strand(from: Toward(up: 56), to: Toward(left: 5, up: 19), width: 0.28f, flick: 0.13f)
        .Strand(from: Toward(left: 52, up: 48), to: Toward(left: 54), width: 0.28f)
        .Strand(from: Toward(right: 50, up: 48), to: Toward(right: 50, up: 1), width: 0.28f)
        .Strand(from: Toward(left: 76, up: 40), to: Toward(left: 80, down: 24), width: 0.22f)
        .Strand(from: Toward(right: 76, up: 40), to: Toward(right: 80, down: 24), width: 0.22f);

    /// <summary>A thick pigtail that hangs beside the face. Its end curls up and outwards.</summary>
    private static void Pigtail(Sculpt s) => s.Use(LilacHair).Tube([
        (Left(0.38f).Up(1.20f).Back(0.04f), radius: 0.11f),
        (Left(0.56f).Up(1.00f).Ahead(0.02f), 0.135f),
        (Left(0.50f).Up(0.78f).Ahead(0.02f), 0.12f),
        (Left(0.64f).Up(0.60f).Ahead(0.02f), 0.07f), // lowest point
        (Left(0.74f).Up(0.70f).Ahead(0.02f), 0.01f),
    ]);

    /// <summary>A wide green cap with a rim that hangs down a little.</summary>
    private static void Cap(Sculpt hat)
    {
        // Points on the ball, this many degrees above the rim.
        var dome = new[] { 0f, 18, 38, 58, 76 }.Select(pitch => CapBall + Compass.Direction(yaw: 0, pitch) * CapBall.Radii).Select(p => new Vector2(p.Z, p.Y));
        hat.Use(Paint.Fade(top: "#C4EE48", bottom: "#6CA428")).Lathe([new(0.36f, 0.02f), new(0.66f, -0.06f), .. dome, new(0.01f, 0.43f)], sides: 22);
    }

    /// <summary>The pale underside of the cap, with 16 lilac lines.</summary>
    private static void Gills(Sculpt hat)
    {
        hat.Use("#FFF3D6").Lathe([(radius: 0.34f, height: 0.05f), (0.36f, -0.01f), (0.62f, -0.075f), (0.64f, -0.02f)], sides: 22, steps: 1)
            .Use("#D8B8EE", outline: 0);
        foreach (var gill in Compass.Spokes(count: 16))
            hat.Tube([(gill.At(radius: 0.37f, height: -0.01f), radius: 0.018f), (gill.At(radius: 0.61f, height: -0.075f), 0.022f)], sides: 5);
    }

    /// <summary>Violet spots all around the cap: large ones further up, small ones near the rim.</summary>
    private static void CapSpots(Sculpt hat)
    {
        hat.Use(Violet, outline: 0);
        CapSpot(Toward(left: 8, up: 30), radius: 0.13f);
        CapSpot(Toward(left: 62, up: 38), radius: 0.10f);
        CapSpot(Toward(right: 50, up: 34), radius: 0.11f);
        CapSpot(Toward(left: 112, up: 26), radius: 0.12f);
        CapSpot(Toward(right: 105, up: 32), radius: 0.10f);
        CapSpot(Toward(left: 165, up: 34), radius: 0.14f);
        CapSpot(Toward(right: 150, up: 16), radius: 0.08f);
        CapSpot(Toward(right: 22, up: 10), radius: 0.07f);
        CapSpot(Toward(left: 36, up: 9), radius: 0.06f);
        CapSpot(Toward(left: 138, up: 8), radius: 0.07f);

        void CapSpot(Bearing toward, float radius) => hat.Spot(CapBall, toward, width: 2 * radius, height: 2 * radius, thickness: 0.06f);
    }

    /// <summary>The tip of the hat rises, then bends to the left and down. A glowing drop hangs at its end.</summary>
    private static void CrookedTip(Sculpt hat) => hat
        .Use(Paint.Grow(root: "#A2D63A", tip: "#E8FF8A")).Tube([
            (Up(0.30f), radius: 0.27f),
            (Left(0.02f).Up(0.58f), 0.20f),
            (Left(0.16f).Up(0.84f).Back(0.06f), 0.14f),
            (Left(0.46f).Up(0.94f).Back(0.16f), 0.09f), // highest point
            (Left(0.76f).Up(0.78f).Back(0.26f), 0.035f),
        ])
        .Use(Brew).Ball(Left(0.84f).Up(0.68f).Back(0.28f), radius: 0.10f);

    /// <summary>A crooked twig with a round vial on top. The brew in it glows, and three bubbles rise from its neck.</summary>
    private static void Wand(Sculpt s)
    {
        var grip = Body.GripR;
        s.Use("#7A4A3A").Tube([(grip.Down(0.22f), radius: 0.03f), (grip.Left(0.03f).Up(0.12f), 0.035f), (grip.Right(0.02f).Up(0.36f), 0.045f)])
            .Use(Brew).Ball(grip.Up(0.50f), radius: 0.17f)
            .Use("#E8FFD0")
            .Lathe([(radius: 0.06f, height: 0.63f), (0.055f, 0.74f), (0.085f, 0.76f), (0.065f, 0.79f), (0.01f, 0.79f)], grip, sides: 10, steps: 1)
            .Use(Paint.Light("#F4FFD0"), outline: 0).Ball(grip.Left(0.07f).Up(0.58f).Ahead(0.12f), width: 0.07f, height: 0.10f, depth: 0.06f); // a highlight
        s.Use(Brew).Ball(grip.Up(0.86f), radius: 0.055f)
            .Ball(grip.Left(0.07f).Up(0.99f), radius: 0.075f)
            .Ball(grip.Right(0.04f).Up(1.13f).Ahead(0.03f), radius: 0.045f);
    }
}
