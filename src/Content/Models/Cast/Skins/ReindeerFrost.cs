namespace Content;

/// <summary>Frost in midwinter: a reindeer's hood with antlers of ice, a red coat with bells, and a small fir for a staff.</summary>
public static class ReindeerFrostRecipe
{
    private const Bone DeerTail = Bone.Cape;

    private const string Skin = "#FCE0CF", DarkBrown = "#5B3A3A";

    private static readonly Paint Fur = Paint.Fade(top: "#C98E62", bottom: "#8A5640"), Cream = Paint.Fade(top: "#FFF6E6", bottom: "#E9CFB4"),
        Red = Paint.Fade(top: "#E8484A", bottom: "#A82740"), Gold = Paint.Metal("#FFC64B"), SnowyHair = Paint.Grow(root: "#F4FCFF", tip: "#9AD4FB");

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).HeroPivots()
            .Legs(trousers: "#8A5640", boots: DarkBrown, cuffs: Cream)
            .Arms(sleeve: Red, glove: DarkBrown, cuff: Cream);

        s.On(Bone.Body);
        RedCoat(s);
        Bells(s);
        StubTail(s.On(DeerTail));

        s.Face(Skin, iris: "#3FA4F0", brow: "#8FB8DC", tilt: -6, hasEars: false);
        Fringe(s);
        s.BothSides(() => Plait(s));
        Hood(s);
        HoodSpots(s);
        RedNose(s);
        s.BothSides(() =>
        {
            Ear(s);
            Antler(s);
        });

        s.On(Bone.Tool);
        FirStaff(s);
        Baubles(s);
        Star(s);
        return s;
    }

    /// <summary>A red coat with cream fur at its hem and its collar.</summary>
    private static void RedCoat(Sculpt s) => s
        .Use(Red).Lathe([(radius: 0.12f, height: 0.80f), (0.24f, 0.66f), (0.25f, 0.50f), (0.33f, 0.32f), (0.28f, 0.31f)])
        .Use(Cream).Lathe([(radius: 0.27f, height: 0.26f), (0.355f, 0.25f), (0.365f, 0.32f), (0.28f, 0.34f)])
        .Lathe([(radius: 0.14f, height: 0.74f), (0.27f, 0.74f), (0.30f, 0.81f), (0.20f, 0.87f)]);

    /// <summary>Three golden bells on the collar, the largest in the middle.</summary>
    private static void Bells(Sculpt s) => s
        .Use(Gold).Ball(Up(0.70f).Ahead(0.29f), radius: 0.075f)
        .BothSides(() => s.Ball(Left(0.14f).Up(0.72f).Ahead(0.26f), radius: 0.05f));

    private static void StubTail(Sculpt s) => s.Use(Cream).Ball(Up(0.46f).Back(0.33f), width: 0.28f, height: 0.26f, depth: 0.26f, Turned(back: 30));

    private static void Fringe(Sculpt s) => s.Use(SnowyHair)
        .Strand(from: Toward(right: 24, up: 50), to: Toward(left: 22, up: 14), width: 0.26f)
        .Strand(from: Toward(left: 12, up: 52), to: Toward(right: 24, up: 12), width: 0.26f)
        .Strand(from: Toward(left: 34, up: 48), to: Toward(left: 54, down: 4), width: 0.24f)
        .Strand(from: Toward(right: 34, up: 48), to: Toward(right: 54, down: 4), width: 0.24f);

    /// <summary>A plait in front of the shoulder: four knots that lean to the left and to the right by turns, tied with red.</summary>
    private static void Plait(Sculpt s)
    {
        s.Use(Paint.Fade(top: "#E4F6FF", bottom: "#7CC0F4"));
        for (var i = 0; i < 4; i++)
        {
            var knot = Left(0.40f + 0.012f * i).Up(0.86f - i * 0.115f).Ahead(0.17f + 0.02f * i);
            var lean = i % 2 == 0 ? Turned(leanLeft: 20) : Turned(leanRight: 20);
            s.Ball(knot, width: 0.17f - i * 0.012f, height: 0.15f, depth: 0.16f, lean, steps: 3);
        }
        s.Use(Red).Ball(Left(0.45f).Up(0.42f).Ahead(0.24f), width: 0.11f, height: 0.07f, depth: 0.11f);
        s.Use(SnowyHair).Tube([(Left(0.45f).Up(0.41f).Ahead(0.24f), radius: 0.06f), (Left(0.46f).Up(0.27f).Ahead(0.25f), 0.006f)], sides: 6, steps: 2);
    }

    private static readonly Oval HoodShape = new(Body.Head.Up(0.08f).Back(0.09f), width: 1.00f, height: 0.91f, depth: 0.90f);

    /// <summary>A brown hood. Its cream edge frames the face.</summary>
    private static void Hood(Sculpt s) => s
        .Use(Fur).Ball(HoodShape, steps: 7)
        .Use(Cream).Tube([
            (Body.Head.Right(0.40f).Down(0.24f).Ahead(0.10f), radius: 0.05f), // right cheek
            (Body.Head.Right(0.47f).Up(0.04f).Ahead(0.15f), 0.06f),
            (Body.Head.Right(0.34f).Up(0.32f).Ahead(0.19f), 0.065f),
            (Body.Head.Up(0.44f).Ahead(0.21f), 0.07f), // above the forehead
            (Body.Head.Left(0.34f).Up(0.32f).Ahead(0.19f), 0.065f),
            (Body.Head.Left(0.47f).Up(0.04f).Ahead(0.15f), 0.06f),
            (Body.Head.Left(0.40f).Down(0.24f).Ahead(0.10f), 0.05f), // left cheek
        ], steps: 2);

    /// <summary>Pale spots on the back of the hood, as on a fawn.</summary>
    private static void HoodSpots(Sculpt s)
    {
        s.Use(Cream, outline: 0);
        Spot(Toward(left: 150, up: 50), radius: 0.06f);
        Spot(Toward(right: 150, up: 46), radius: 0.07f);
        Spot(Toward(left: 180, up: 30), radius: 0.065f);
        Spot(Toward(left: 135, up: 20), radius: 0.06f);
        Spot(Toward(right: 130, up: 16), radius: 0.055f);
        Spot(Toward(left: 165, up: 4), radius: 0.05f);

        void Spot(Bearing toward, float radius) => s.Spot(HoodShape, toward, width: 2 * radius, height: 2 * radius, thickness: 0.03f, steps: 2);
    }

    /// <summary>The reindeer's nose, on the edge of the hood above the forehead.</summary>
    private static void RedNose(Sculpt s) => s.Use("#E8484A").Ball(Body.Head.Up(0.43f).Ahead(0.30f), width: 0.17f, height: 0.15f, depth: 0.15f);

    /// <summary>A flat ear that hangs down at its tip.</summary>
    private static void Ear(Sculpt s) => s.Use(Fur).Tube([
        (Body.Head.Left(0.44f).Up(0.28f).Back(0.06f), radius: 0.07f),
        (Body.Head.Left(0.62f).Up(0.32f).Back(0.08f), 0.10f),
        (Body.Head.Left(0.78f).Up(0.24f).Back(0.08f), 0.008f),
    ], thickness: 0.6f, steps: 2);

    /// <summary>An antler of ice with two branches.</summary>
    private static void Antler(Sculpt s)
    {
        Vector3 lowerFork = Left(0.40f).Up(1.84f).Back(0.14f), upperFork = Left(0.62f).Up(2.02f).Back(0.18f);
        s.Use(Paint.Fade(top: "#C8F6FF", bottom: "#5FB8F0", shine: 0.8f, glow: 0.25f)).Tube([
            (Left(0.22f).Up(1.58f).Back(0.08f), radius: 0.065f),
            (lowerFork, 0.06f),
            (upperFork, 0.05f),
            (Left(0.60f).Up(2.30f).Back(0.22f), 0.008f), // tip
        ], sides: 6, steps: 2)
            .Tube([(lowerFork, radius: 0.05f), (lowerFork.Right(0.10f).Up(0.24f).Ahead(0.02f), 0.008f)], sides: 6)
            .Tube([(upperFork, radius: 0.045f), (upperFork.Left(0.24f).Up(0.10f), 0.008f)], sides: 6);
    }

    /// <summary>A small fir in snow: three layers of branches, each narrower than the one below.</summary>
    private static void FirStaff(Sculpt s)
    {
        s.Use("#7A4A3A").Tube([(Body.GripR.Down(0.42f), radius: 0.036f), (Body.GripR.Up(0.62f), 0.036f)]);
        s.Use(Paint.Fade(top: "#F4FFFF", bottom: "#2F9A70", glow: 0.31f)); // with a glow above 0.3, the layers cast no shadows on each other
        for (var i = 0; i < 3; i++)
            s.Lathe([(radius: 0.05f, height: 0.02f), (0.23f - i * 0.05f, 0), (0.13f - i * 0.03f, 0.13f), (0.01f, 0.24f)], Body.GripR.Up(0.54f + i * 0.15f),
                sides: 10, steps: 1);
    }

    /// <summary>Red and golden balls hang on the fir.</summary>
    private static void Baubles(Sculpt s)
    {
        Bauble(Red, Body.GripR.Left(0.16f).Up(0.60f).Ahead(0.10f));
        Bauble(Gold, Body.GripR.Right(0.14f).Up(0.63f).Ahead(0.12f));
        Bauble(Red, Body.GripR.Left(0.05f).Up(0.76f).Ahead(0.15f));
        Bauble(Gold, Body.GripR.Right(0.10f).Up(0.78f).Back(0.10f));
        Bauble(Red, Body.GripR.Left(0.12f).Up(0.62f).Back(0.13f));

        void Bauble(Paint paint, Vector3 position) => s.Use(paint).Ball(position, radius: 0.042f, steps: 2);
    }

    /// <summary>A star of ice on the top of the fir.</summary>
    private static void Star(Sculpt s) => s.Use(Paint.Light("#9FF0FF", glow: 0.75f))
        .Plate(Parts.Star(points: 5, radius: 0.16f, innerRadius: 0.075f), halfThickness: 0.05f, position: Body.GripR.Up(1.13f), isSharp: true);
}
