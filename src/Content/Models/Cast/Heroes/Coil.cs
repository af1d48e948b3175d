namespace Content;

/// <summary>Coil, the inventor: a yellow raincoat, buns like coils of copper wire, a generator with an arc on the back, and a rod for beams.</summary>
public static class CoilRecipe
{
    private const string Skin = "#DDA077", Rubber = "#3F3566";

    private static readonly Paint Coat = Paint.Fade(top: "#FFE04F", bottom: "#F2A31E"), Copper = Paint.Metal("#F0955F"), Brass = Paint.Metal("#FFD45A"),
        Iron = Paint.Fade(top: "#7A72A8", bottom: "#4A4274"), Lightning = Paint.Light("#FFFBB0", glow: 1),
        BlondHair = Paint.Grow(root: "#E0A040", tip: "#FFF2BE");

    /// <summary>Profile of the rings on the poles and on the rod.</summary>
    private static readonly (float radius, float height)[] Ring = [(0.03f, -0.04f), (0.13f, -0.03f), (0.15f, 0), (0.13f, 0.03f), (0.03f, 0.04f)];

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).HeroPivots()
            .Legs(trousers: Rubber, boots: Rubber, cuffs: Coat)
            .Arms(sleeve: Coat, glove: Rubber, cuff: Copper);

        s.On(Bone.Body);
        Raincoat(s);

        s.Face(Skin, iris: "#F5B93A", brow: "#A8683A", tilt: 0).LaughingMouth(size: 0.8f);
        Fringe(s);
        CombedHair(s);
        s.BothSides(() => Bun(s));

        s.On(Inventor.Generator, pivot: Up(0.60f).Back(0.28f));
        Generator(s);
        s.BothSides(() => Pole(s));
        Arc(s);

        BeamRod(s.On(Bone.Tool));
        return s;
    }

    /// <summary>A yellow coat with a wide collar, under a leather apron with two buttons.</summary>
    private static void Raincoat(Sculpt s)
    {
        s.Use(Coat).Lathe([(radius: 0.12f, height: 0.82f), (0.24f, 0.70f), (0.25f, 0.52f), (0.32f, 0.31f), (0.25f, 0.31f)]);
        Vector2[] apron = [new(-0.11f, 0.16f), new(-0.15f, 0.02f), new(-0.18f, -0.19f), new(0.18f, -0.19f), new(0.15f, 0.02f), new(0.11f, 0.16f)];
        s.Use(Paint.Fade(top: "#9A5E48", bottom: "#6B3B34")).Plate(apron, halfThickness: 0.05f, Up(0.52f).Ahead(0.255f), Turned(back: 14));
        s.Use(Brass).BothSides(() => s.Ball(Left(0.10f).Up(0.66f).Ahead(0.245f), radius: 0.035f));
        s.Use(Coat).Lathe([(radius: 0.14f, height: 0.72f), (0.29f, 0.73f), (0.31f, 0.80f), (0.20f, 0.87f)]);
    }

    /// <summary>Blond hair that falls over the forehead to the right, and a lock at each temple.</summary>
    private static void Fringe(Sculpt s) => s
        .Hair("#D9973A", steps: 5)
        .Use(BlondHair)
        .Strand(from: Toward(left: 24, up: 62), to: Toward(right: 24, up: 24), width: 0.28f, flick: 0.10f)
        .Strand(from: Toward(left: 34, up: 60), to: Toward(left: 16, up: 24), width: 0.26f)
        .Strand(from: Toward(left: 40, up: 56), to: Toward(left: 54, up: 6), width: 0.24f)
        .Strand(from: Toward(right: 4, up: 62), to: Toward(right: 58, up: 8), width: 0.26f, flick: 0.10f)
        .Strand(from: Toward(left: 64, up: 44), to: Toward(left: 82, down: 34), width: 0.18f)
        .Strand(from: Toward(right: 64, up: 44), to: Toward(right: 82, down: 34), width: 0.18f);

    /// <summary>Seven strands from the top of the head down to the neck.</summary>
    private static void CombedHair(Sculpt s) => s.Use(BlondHair)
        .Strand(from: Toward(left: 180, up: 74), to: Toward(left: 180, down: 36), width: 0.26f, flick: 0.14f)
        .BothSides(() => s
            .Strand(from: Toward(left: 156, up: 74), to: Toward(left: 157, down: 36), width: 0.26f, flick: 0.14f)
            .Strand(from: Toward(left: 132, up: 74), to: Toward(left: 133, down: 34), width: 0.26f, flick: 0.12f)
            .Strand(from: Toward(left: 104, up: 76), to: Toward(left: 110, down: 24), width: 0.28f, flick: 0.06f));

    /// <summary>A bun that is wound like a coil of copper wire, with the end of a pin.</summary>
    private static void Bun(Sculpt s) => s
        .Use(Paint.Metal("#F0955F", shine: 0.8f)).Lathe([(radius: 0.10f, height: 0), (0.20f, 0.03f), (0.17f, 0.075f), (0.215f, 0.12f), (0.17f, 0.165f),
            (0.19f, 0.21f), (0.09f, 0.25f), (0.001f, 0.25f)], Body.Head.Left(0.42f).Up(0.14f).Back(0.10f), Turned(leanLeft: 72), sides: 14)
        .Use(Brass).Ball(Body.Head.Left(0.69f).Up(0.225f).Back(0.10f), radius: 0.06f);

    /// <summary>An iron box on the back. A drum with copper windings lies across it, between two brass caps.</summary>
    private static void Generator(Sculpt s) => s
        .Use(Iron).Ball(Up(0.64f).Back(0.42f), width: 0.76f, height: 0.48f, depth: 0.40f, box: 0.5f, steps: 4)
        .Use(Copper).Lathe([(radius: 0.15f, height: -0.30f), (0.21f, -0.24f), (0.17f, -0.16f), (0.21f, -0.08f), (0.17f, 0), (0.21f, 0.08f), (0.17f, 0.16f),
            (0.21f, 0.24f), (0.15f, 0.30f)], Up(0.68f).Back(0.62f), Turned(leanRight: 90), sides: 12);

    /// <summary>A cap of the drum, and the iron pole beside it: it has two copper rings and ends in a glowing ball above the head.</summary>
    private static void Pole(Sculpt s) => s
        .Use(Brass).Ball(Left(0.33f).Up(0.68f).Back(0.62f), width: 0.10f, height: 0.47f, depth: 0.47f, steps: 4)
        .Use(Iron).Tube([
            (Left(0.34f).Up(0.76f).Back(0.42f), radius: 0.07f),
            (Left(0.60f).Up(1.06f).Back(0.46f), 0.055f),
            (Left(0.72f).Up(1.52f).Back(0.46f), 0.05f),
        ], steps: 3)
        .Use(Copper).Lathe(Ring, Left(0.655f).Up(1.18f).Back(0.46f), Turned(leanLeft: 15), sides: 12, steps: 1)
        .Lathe(Ring, Left(0.69f).Up(1.34f).Back(0.46f), Turned(leanLeft: 15), sides: 12, steps: 1, size: new(0.85f))
        .Use(Lightning).Ball(Left(0.73f).Up(1.60f).Back(0.46f), radius: 0.13f);

    /// <summary>Lightning that runs in a zigzag from the right pole to the left one.</summary>
    private static void Arc(Sculpt s) => s.Use(Lightning).Tube([
        (Right(0.66f).Up(1.62f).Back(0.46f), radius: 0.03f),
        (Right(0.44f).Up(1.80f).Back(0.46f), 0.055f),
        (Right(0.30f).Up(1.66f).Back(0.46f), 0.045f),
        (Right(0.06f).Up(1.90f).Back(0.46f), 0.065f),
        (Left(0.06f).Up(1.70f).Back(0.46f), 0.05f),
        (Left(0.32f).Up(1.86f).Back(0.46f), 0.055f),
        (Left(0.42f).Up(1.67f).Back(0.46f), 0.045f),
        (Left(0.66f).Up(1.62f).Back(0.46f), 0.03f),
    ], sides: 6, steps: 1);

    /// <summary>The rod points ahead. It has three rings that become smaller, and a dish with a spark at its end.</summary>
    private static void BeamRod(Sculpt s)
    {
        s.Use(Rubber).Tube([(Body.GripR.Back(0.25f), radius: 0.045f), (Body.GripR.Ahead(0.20f), 0.045f)]);
        s.Use(Iron).Tube([(Body.GripR.Ahead(0.16f), radius: 0.065f), (Body.GripR.Ahead(0.80f), 0.05f)]);
        s.Use(Copper);
        for (var i = 0; i < 3; i++)
            s.Lathe(Ring, Body.GripR.Ahead(0.28f + i * 0.14f), Turned(forward: 90), sides: 12, steps: 1, size: new(1 - i * 0.1f));
        s.Use(Brass).Lathe([(radius: 0.04f, height: 0.72f), (0.16f, 0.80f), (0.22f, 0.92f), (0.17f, 0.90f), (0.03f, 0.80f)], Body.GripR, Turned(forward: 90),
            sides: 12, steps: 1);
        s.Use(Lightning).Ball(Body.GripR.Ahead(0.98f), radius: 0.10f, steps: 5);
    }
}
