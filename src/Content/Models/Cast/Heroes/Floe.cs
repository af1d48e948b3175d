namespace Content;

/// <summary>Floe, a small shaman dressed as a whale: its upper jaw is the hood, its lower jaw the collar. The tail fin stands up behind.</summary>
public static class FloeRecipe
{
    private const string Skin = "#E3A67C", Leather = "#B9825F";

    private static readonly Paint WhaleBlue = Paint.Fade(top: "#5AA8F2", bottom: "#2A5CB0"), White = Paint.Fade(top: "#FFFFFF", bottom: "#C4E2F7"),
        Teal = Paint.Fade(top: "#2F8FA8", bottom: "#1F5F80"), Ivory = Paint.Fade(top: "#FFF8E6", bottom: "#DCC8A8"), Ice = Paint.Light("#8FEBFF", glow: 0.65f);

    /// <summary>The whale's upper jaw.</summary>
    private static readonly Oval Jaw = new(Up(1.50f).Back(0.07f), width: 1.14f, height: 0.64f, depth: 1.16f);

    /// <summary>Middle of the drum. The left hand holds its rim.</summary>
    private static readonly Vector3 Drum = Body.GripL.Left(0.24f).Up(0.03f).Ahead(0.22f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).HeroPivots()
            .Legs(trousers: Teal, boots: Leather, cuffs: White)
            .Arms(sleeve: White, glove: Skin, cuff: Leather);

        s.On(Bone.Body);
        Tunic(s);
        LowerJaw(s);

        s.Face(Skin, iris: "#2F9FE0", brow: "#23385A", tilt: -10, hasEars: false).LaughingMouth();
        Fringe(s);
        UpperJaw(s);
        s.BothSides(() => WhaleEye(s));
        Spout(s.On(Bone.Hair));

        // A soft joint between both bones of the tail.
        WhaleBack(s.Pivot(Bone.Tail, Up(0.95f).Back(0.35f)).On(Bone.Tail, Bend.Back(from: 0.65f, length: 0.3f)));
        TailFin(s.On(Bone.TailEnd, pivot: Up(0.95f).Back(0.90f)));

        Drumstick(s.On(Bone.Tool));
        FrameDrum(s.On(Bone.HandL));
        return s;
    }

    /// <summary>A teal tunic with white fur at its hem.</summary>
    private static void Tunic(Sculpt s) => s
        .Use(Teal).Lathe([(radius: 0.12f, height: 0.80f), (0.24f, 0.66f), (0.26f, 0.46f), (0.33f, 0.29f), (0.26f, 0.30f)])
        .Use(White).Lathe([(radius: 0.28f, height: 0.25f), (0.35f, 0.25f), (0.345f, 0.32f), (0.28f, 0.33f)], steps: 1);

    /// <summary>The whale's lower jaw is a white collar. It has blue grooves in front.</summary>
    private static void LowerJaw(Sculpt s)
    {
        s.Use(White).Lathe([(radius: 0.16f, height: 0.66f), (0.34f, 0.64f), (0.42f, 0.76f), (0.36f, 0.86f), (0.22f, 0.82f)], Down(0.02f).Ahead(0.01f));
        s.Use("#7FB4E0", outline: 0);
        foreach (var groove in Compass.Spokes(count: 17).Where(spoke => spoke.Direction.Z > 0.3f))
            s.Tube([
                (groove.At(radius: 0.35f, height: 0.63f), radius: 0.008f),
                (groove.At(radius: 0.425f, height: 0.74f), 0.018f),
                (groove.At(radius: 0.39f, height: 0.83f), 0.008f),
            ], sides: 5, steps: 2);
    }

    private static void Fringe(Sculpt s) => s.Use(Paint.Grow(root: "#1D2F52", tip: "#3F6496"))
        .Strand(from: Toward(left: 4, up: 50), to: Toward(left: 26, up: 21), width: 0.22f)
        .Strand(from: Toward(right: 4, up: 50), to: Toward(right: 26, up: 21), width: 0.22f)
        .Strand(from: Toward(left: 34, up: 46), to: Toward(left: 60, down: 8), width: 0.22f)
        .Strand(from: Toward(right: 34, up: 46), to: Toward(right: 60, down: 8), width: 0.22f);

    /// <summary>The whale's head: a hood, and a broad snout over the forehead with a white lip.</summary>
    private static void UpperJaw(Sculpt s) => s
        .Use(WhaleBlue).Ball(Body.Head.Up(0.08f).Back(0.10f), width: 1.02f, height: 0.94f, depth: 0.90f, steps: 6)
        .Ball(Jaw, box: 0.04f, steps: 7)
        .Use(White).Lathe([(radius: 0.44f, height: -0.055f), (0.54f, -0.045f), (0.575f, 0.015f), (0.50f, 0.05f)], Up(1.385f).Back(0.07f), Turned(back: 4),
            sides: 20, size: new(1.045f, 1, 1.055f));

    private static void WhaleEye(Sculpt s)
    {
        s.Use("#FFFFFF", outline: 0).Spot(Jaw, Toward(left: 44, up: 14), width: 0.20f, height: 0.21f, thickness: 0.10f, lift: 0.02f, steps: 4);
        s.Use("#1D2F52", outline: 0).Spot(Jaw, Toward(left: 41, up: 13), width: 0.12f, height: 0.15f, thickness: 0.06f, lift: 0.06f, steps: 4);
    }

    /// <summary>Two jets of water that rise from the whale's head and fall to both sides.</summary>
    private static void Spout(Sculpt s) => s.Use(Ice).BothSides(() => s.Tube([
        (Jaw.Up(0.28f).Back(0.03f), radius: 0.045f),
        (Jaw.Left(0.04f).Up(0.45f).Back(0.03f), 0.055f),
        (Jaw.Left(0.18f).Up(0.53f).Back(0.03f), 0.055f),
        (Jaw.Left(0.25f).Up(0.41f).Back(0.03f), 0.01f),
    ]));

    /// <summary>The whale's back runs down behind the head, and up again to the tail fin.</summary>
    private static void WhaleBack(Sculpt s) => s.Use(WhaleBlue).Tube([
        (Up(1.06f).Back(0.40f), radius: 0.32f),
        (Up(0.90f).Back(0.60f), 0.30f),
        (Up(0.92f).Back(0.88f), 0.20f),
        (Up(1.14f).Back(1.08f), 0.10f),
    ], sides: 10);

    /// <summary>The tail fin has two flat halves, each of them wider than the head.</summary>
    private static void TailFin(Sculpt s) => s.Use(WhaleBlue).BothSides(() => s.Plate(
        [new(0, -0.10f), new(0.26f, -0.06f), new(0.64f, -0.04f), new(1.02f, 0.18f), new(0.64f, 0.28f), new(0.24f, 0.28f), new(0, 0.14f)],
        halfThickness: 0.05f, Up(1.18f).Back(1.09f), Turned(forward: 24)));

    private static void Drumstick(Sculpt s) => s.Use(Ivory)
        .Tube([(Body.GripR.Back(0.16f), radius: 0.035f), (Body.GripR.Ahead(0.46f), 0.035f)])
        .Ball(Body.GripR.Ahead(0.50f), radius: 0.10f, steps: 5);

    /// <summary>A flat drum with a skin of ice. A star of frost is painted on it.</summary>
    private static void FrameDrum(Sculpt s)
    {
        s.Use(Ivory).Lathe([(radius: 0.28f, height: -0.06f), (0.34f, -0.05f), (0.34f, 0.05f), (0.28f, 0.06f)], Drum, sides: 18, steps: 1);
        s.Use(Ice).Lathe([(radius: 0, height: -0.045f), (0.29f, -0.04f), (0.29f, 0.04f), (0, 0.05f)], Drum, sides: 18, steps: 1);
        s.Use("#3F8FE0", outline: 0);
        for (var angle = 0; angle < 180; angle += 60)
            s.Ball(Drum.Up(0.045f), width: 0.40f, height: 0.024f, depth: 0.048f, Turned(left: angle), box: 0.5f, steps: 3);
    }
}
