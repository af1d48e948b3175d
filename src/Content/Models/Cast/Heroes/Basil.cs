namespace Content;

/// <summary>Basil, the sturdy guardian: he looks out of the mouth of a frog. A lily pad is his shield, and a ladle full of brew his mace.</summary>
public static class BasilRecipe
{
    private const string Skin = "#F3C398", Leather = "#6B4A3A";

    private static readonly Paint FrogGreen = Paint.Fade(top: "#A9E34B", bottom: "#4F9E38"), DarkGreen = Paint.Fade(top: "#7CC244", bottom: "#3C7F34"),
        Violet = Paint.Fade(top: "#8E5BD6", bottom: "#5A3496"), Iron = Paint.Metal("#A9B5AE"), Copper = Paint.Metal("#E58B4E"), Gold = Paint.Metal("#F5C251");

    /// <summary>The frog's head, which is Basil's helmet.</summary>
    private static readonly Oval Frog = new(Body.Head.Up(0.11f).Back(0.13f), width: 1.10f, height: 0.94f, depth: 0.92f);

    private static readonly Vector3 Shield = Body.GripL.Left(0.08f).Up(0.04f).Ahead(0.13f), LadleBowl = Body.GripR.Ahead(0.86f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).HeroPivots()
            .Legs(trousers: "#4B3A7A", boots: Iron, cuffs: Gold)
            .Arms(sleeve: Violet, glove: Leather, cuff: Iron);

        s.On(Bone.Body);
        Tabard(s);
        Belt(s);
        s.BothSides(() => ShoulderPlate(s.On(Bone.ArmL)));
        s.Cape(Violet, length: 0.50f, spread: 0.42f, cut: 0.07f);

        s.Face(Skin, iris: "#6FA52E", brow: "#A9502A", tilt: -10, hasEars: false);
        Moustache(s);
        FrogMouth(s);
        s.BothSides(() => FrogEye(s));
        FrogSpots(s);
        Plume(s.On(Bone.Hair));

        LilyPad(s.On(Bone.HandL));
        WaterLily(s);

        s.On(Bone.Tool);
        Ladle(s);
        Brew(s);
        return s;
    }

    /// <summary>The tabard is as round as a barrel, with a pale breastplate.</summary>
    private static void Tabard(Sculpt s) => s
        .Use(Violet).Lathe([(radius: 0.14f, height: 0.82f), (0.28f, 0.70f), (0.31f, 0.52f), (0.35f, 0.33f), (0.28f, 0.33f)])
        .Use(Paint.Fade(top: "#FFF8DC", bottom: "#E6D79C")).Ball(Up(0.62f).Ahead(0.11f), width: 0.46f, height: 0.34f, depth: 0.44f, box: 0.1f);

    private static void Belt(Sculpt s) => s
        .Use(Leather).Lathe([(radius: 0.28f, height: 0.42f), (0.345f, 0.43f), (0.335f, 0.50f), (0.27f, 0.51f)], steps: 1)
        .Use(Gold).Ball(Up(0.465f).Ahead(0.335f), width: 0.15f, height: 0.12f, depth: 0.06f, box: 0.5f);

    /// <summary>A green plate with a golden edge.</summary>
    private static void ShoulderPlate(Sculpt s) => s
        .Use(Gold).Ball(Left(0.32f).Up(0.71f), width: 0.39f, height: 0.20f, depth: 0.38f, Turned(leanLeft: 30), steps: 4)
        .Use(FrogGreen).Ball(Left(0.335f).Up(0.75f), width: 0.33f, height: 0.21f, depth: 0.33f, Turned(leanLeft: 30), steps: 4);

    /// <summary>An orange moustache with raised ends.</summary>
    private static void Moustache(Sculpt s) => s.Use(Paint.Grow(root: "#C4622E", tip: "#F0A052")).BothSides(() => s.Tube([
        (Body.Head.Left(0.01f).Down(0.195f).Ahead(0.37f), radius: 0.035f),
        (Body.Head.Left(0.09f).Down(0.215f).Ahead(0.38f), 0.045f),
        (Body.Head.Left(0.17f).Down(0.255f).Ahead(0.33f), 0.035f),
        (Body.Head.Left(0.235f).Down(0.21f).Ahead(0.30f), 0.006f),
    ], steps: 3));

    /// <summary>The frog's head, dark red inside. Its lips are a ring around the face.</summary>
    private static void FrogMouth(Sculpt s)
    {
        s.Use("#6B2547").Ball(Up(1.20f), width: 1.03f, height: 0.67f, depth: 0.74f);
        s.Use(FrogGreen).Ball(Frog, steps: 7);
        var mouth = Up(1.25f).Ahead(0.22f);
        s.Use(DarkGreen).Tube([
            (mouth.Down(0.485f).Ahead(0.08f), radius: 0.07f), // under the chin
            (mouth.Right(0.30f).Down(0.45f).Back(0.02f), 0.07f),
            (mouth.Right(0.51f).Down(0.27f).Back(0.12f), 0.06f),
            (mouth.Right(0.52f).Down(0.03f).Back(0.09f), 0.06f),
            (mouth.Right(0.34f).Up(0.17f).Ahead(0.02f), 0.07f),
            (mouth.Up(0.24f).Ahead(0.08f), 0.075f), // above the forehead
            (mouth.Left(0.34f).Up(0.17f).Ahead(0.02f), 0.07f),
            (mouth.Left(0.52f).Down(0.03f).Back(0.09f), 0.06f),
            (mouth.Left(0.51f).Down(0.27f).Back(0.12f), 0.06f),
            (mouth.Left(0.30f).Down(0.45f).Back(0.02f), 0.07f),
            (mouth.Down(0.485f).Ahead(0.08f), 0.07f),
        ], steps: 2);
    }

    /// <summary>A large eye that stands on top of the frog's head.</summary>
    private static void FrogEye(Sculpt s)
    {
        Oval eye = new(Left(0.31f).Up(1.68f), width: 0.40f, height: 0.38f, depth: 0.37f);
        s.Use(FrogGreen).Ball(eye);
        s.Use("#FFFFFF", outline: 0).Spot(eye, Toward(left: 12, up: 6), width: 0.26f, height: 0.23f, thickness: 0.10f, steps: 4);
        s.Use("#2A1636", outline: 0).Spot(eye, Toward(left: 14, up: 4), width: 0.17f, height: 0.10f, thickness: 0.06f, lift: 0.036f);
    }

    /// <summary>Dark spots on the back of the frog's head.</summary>
    private static void FrogSpots(Sculpt s)
    {
        s.Use(DarkGreen, outline: 0);
        Spot(Toward(left: 140, up: 38), radius: 0.10f);
        Spot(Toward(right: 148, up: 52), radius: 0.075f);
        Spot(Toward(right: 128, up: 22), radius: 0.11f);
        Spot(Toward(left: 155, up: 2), radius: 0.085f);
        Spot(Toward(left: 112, up: 8), radius: 0.07f);
        Spot(Toward(right: 160, down: 8), radius: 0.07f);

        void Spot(Bearing toward, float radius) =>
            s.Spot(Frog, toward, width: 2 * radius, height: radius * 1.8f, thickness: 0.04f, steps: 2);
    }

    /// <summary>Three leaves of basil in a row, on the top and the back of the frog's head.</summary>
    private static void Plume(Sculpt s)
    {
        s.Use(Paint.Grow(root: "#1F7A4C", tip: "#D4FF70"));
        Leaf(Left(0.05f).Up(1.66f).Back(0.14f), size: 1);
        Leaf(Right(0.06f).Up(1.60f).Back(0.30f), size: 1.15f);
        Leaf(Left(0.05f).Up(1.46f).Back(0.45f), size: 1.1f);

        // A leaf bends back, and to the side on which it grows.
        void Leaf(Vector3 root, float size) => s.Tube([
            (root.Down(0.05f), radius: 0.05f),
            ((root with { X = root.X * 2.2f }).Up(0.08f * size).Back(0.12f * size), 0.12f * size),
            ((root with { X = root.X * 2.6f }).Up(0.06f * size).Back(0.30f * size), 0.11f * size),
            (root.Down(0.08f).Back(0.46f * size), 0.006f),
        ], thickness: 0.4f, up: Vector3.Normalize(new(0, 1, -0.4f)), steps: 2);
    }

    /// <summary>The shield is a round leaf with a notch at its top, and has a golden edge.</summary>
    private static void LilyPad(Sculpt s)
    {
        // The outline goes around in steps of 19.8 degrees, from one side of the notch to the other, and ends at its lowest point.
        const float halfNotch = 21.6f;
        Vector2[] pad = [.. Enumerable.Range(0, 17).Select(i => Compass.ClockDirection(i * 19.8f + halfNotch) * 0.43f).Select(p => new Vector2(p.X, p.Y)),
            new(0, 0.10f)];
        s.Use(Gold).Add(Solid.Plate(pad, halfThickness: 0.05f), Shield, size: new(1.07f, 1.07f, 1));
        s.Use(Paint.Fade(top: "#6DB33F", bottom: "#2F7A3A")).Plate(pad, halfThickness: 0.09f, position: Shield.Ahead(0.02f));
    }

    /// <summary>A white flower in the middle of the shield.</summary>
    private static void WaterLily(Sculpt s)
    {
        s.Use(Paint.Fade(top: "#FFFFFF", bottom: "#E9D4FF"));
        for (var angle = 0; angle < 360; angle += 60)
            s.Ball(Shield + Compass.ClockDirection(angle) * 0.10f + Ahead(0.13f), width: 0.10f, height: 0.18f, depth: 0.07f,
                Turned(back: 20, leanRight: -angle), steps: 2);
        s.Use(Gold).Ball(Shield.Ahead(0.14f), width: 0.12f, height: 0.12f, depth: 0.10f, steps: 3);
    }

    /// <summary>A copper ladle with golden studs. Its handle points ahead.</summary>
    private static void Ladle(Sculpt s)
    {
        s.Use(Leather).Tube([(Body.GripR.Back(0.18f), radius: 0.042f), (Body.GripR.Ahead(0.14f), 0.042f)]);
        s.Use(Copper).Tube([(Body.GripR.Ahead(0.12f), radius: 0.032f), (Body.GripR.Ahead(0.66f), 0.040f)]);
        s.Use(Gold).Ball(Body.GripR.Back(0.20f), radius: 0.06f);
        s.Use(Copper).Lathe([(radius: 0, height: -0.19f), (0.15f, -0.15f), (0.235f, 0), (0.25f, 0.07f), (0.20f, 0.07f), (0.17f, 0), (0, -0.02f)], LadleBowl);
        s.Use(Gold);
        foreach (var stud in Compass.Spokes(count: 5)) s.Ball(LadleBowl + stud.At(radius: 0.235f, height: -0.024f), radius: 0.06f, steps: 2);
    }

    /// <summary>Green brew that glows, with two bubbles.</summary>
    private static void Brew(Sculpt s) => s.Use(Paint.Light("#C6FF45", glow: 0.85f))
        .Ball(LadleBowl.Up(0.045f), width: 0.41f, height: 0.10f, depth: 0.41f)
        .Ball(LadleBowl.Left(0.06f).Up(0.10f).Ahead(0.03f), radius: 0.06f, steps: 3)
        .Ball(LadleBowl.Right(0.09f).Up(0.09f).Back(0.05f), radius: 0.045f);
}
