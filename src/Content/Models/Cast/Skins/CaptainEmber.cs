namespace Content;

/// <summary>Ember at sea: a hat with two corners and a burning plume, and a long dark coat with golden shoulders.</summary>
public static class CaptainEmberRecipe
{
    private const string Skin = "#F9CDA6", Leather = "#5B2F34";

    private static readonly Paint Coat = Paint.Fade(top: "#3F3A6B", bottom: "#26224A"), White = Paint.Fade(top: "#FFFDF4", bottom: "#E4CFC4"),
        Gold = Paint.Metal("#FFC64B"), Flame = Paint.Grow(root: "#E0341E", tip: "#FFD94A");

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).HeroPivots()
            .Legs(trousers: White, boots: Leather, cuffs: Leather)
            .Arms(sleeve: Coat, glove: Leather, cuff: Gold)
            .CopyParts(EmberRecipe.Build(detail), Bone.Tool); // the sword

        s.On(Bone.Body);
        OpenCoat(s);
        Ruffle(s);
        Belt(s);
        s.BothSides(() => Epaulette(s.On(Bone.ArmL)));

        s.Face(Skin, iris: "#E8662A", brow: "#8E2320", tilt: 6);
        Fringe(s);
        NeckFlames(s);
        s.AddCopy(Hat(detail), Up(1.45f).Back(0.05f), Compass.RotationMatrix(Turned(back: 16, leanRight: 4)), Bone.Head);
        Plume(s.On(Bone.Hair));
        return s;
    }

    /// <summary>A long coat with red lapels, open over a white shirt.</summary>
    private static void OpenCoat(Sculpt s)
    {
        s.Use(White).Ball(Up(0.61f).Ahead(0.02f), width: 0.46f, height: 0.46f, depth: 0.38f, box: 0.25f);

        // The coat goes around the body from one lapel to the other ("around", from -1 to 1), and becomes wider from its collar (down: 0) to its hem (1).
        s.Use(Coat).Cloth((around, down) =>
        {
            var (sin, cos) = MathF.SinCos(MathF.PI + around * (2.45f - 0.15f * down)); // further down, the coat is open wider
            var radius = 0.235f + 0.17f * down * down;
            return new(sin * radius, 0.82f - 0.56f * down, cos * radius * 0.92f);
        }, halfThickness: 0.035f, columns: 16, rows: 6);

        s.Use(Paint.Fade(top: "#E8402F", bottom: "#A82232")).BothSides(() => s.Tube([ // lapel
            (Left(0.10f).Up(0.82f).Ahead(0.17f), radius: 0.05f),
            (Left(0.16f).Up(0.64f).Ahead(0.21f), 0.065f),
            (Left(0.14f).Up(0.50f).Ahead(0.24f), 0.02f),
        ], thickness: 0.5f, steps: 2));
    }

    /// <summary>Two balls of white lace under the chin.</summary>
    private static void Ruffle(Sculpt s) => s.Use(White)
        .Ball(Up(0.73f).Ahead(0.20f), width: 0.17f, height: 0.15f, depth: 0.10f)
        .Ball(Up(0.65f).Ahead(0.22f), width: 0.13f, height: 0.12f, depth: 0.08f);

    private static void Belt(Sculpt s) => s
        .Use(Leather).Ball(Up(0.47f).Ahead(0.02f), width: 0.50f, height: 0.09f, depth: 0.45f, box: 0.4f)
        .Use(Gold).Ball(Up(0.47f).Ahead(0.245f), width: 0.14f, height: 0.12f, depth: 0.06f, box: 0.5f);

    /// <summary>A golden shoulder plate with five tassels along its outer edge.</summary>
    private static void Epaulette(Sculpt s)
    {
        s.Use(Gold).Ball(Left(0.28f).Up(0.77f), width: 0.32f, height: 0.10f, depth: 0.30f, Turned(leanLeft: 24), box: 0.2f);
        for (var i = -2; i <= 2; i++)
        {
            var (ahead, outwards) = MathF.SinCos(i * 0.62f); // the tassels lie on an arc
            var tassel = new Vector3(0.29f + outwards * 0.13f, 0.73f - outwards * 0.05f, ahead * 0.14f);
            s.Tube([(tassel, radius: 0.035f), (tassel.Left(0.03f).Down(0.11f), 0.03f)], sides: 6);
        }
    }

    /// <summary>Ember's red hair under the hat.</summary>
    private static void Fringe(Sculpt s) => s
        .Hair("#D93322")
        .Use(Paint.Grow(root: "#E0402A", tip: "#FF8A35"))
        .Strand(from: Toward(right: 24, up: 56), to: Toward(left: 24, up: 15), width: 0.26f)
        .Strand(from: Toward(left: 10, up: 58), to: Toward(right: 28, up: 13), width: 0.28f)
        .Strand(from: Toward(right: 40, up: 50), to: Toward(right: 56), width: 0.24f)
        .Strand(from: Toward(left: 45, up: 50), to: Toward(left: 58, up: 2), width: 0.24f)
        .Strand(from: Toward(left: 70, up: 45), to: Toward(left: 84, down: 28), width: 0.20f)
        .Strand(from: Toward(right: 70, up: 45), to: Toward(right: 84, down: 28), width: 0.20f);

    /// <summary>Three flames below the hat. They hang down at the back of the head.</summary>
    private static void NeckFlames(Sculpt s) => s.Use(Flame)
        .HairFlame(Toward(left: 180, down: 6), length: 0.66f, width: 0.40f, rise: Left(0.1f).Down(0.55f).Back(0.9f), sway: 0.15f)
        .HairFlame(Toward(left: 150), length: 0.52f, width: 0.34f, rise: Left(0.3f).Down(0.5f).Back(0.8f), sway: -0.15f)
        .HairFlame(Toward(right: 150), length: 0.52f, width: 0.34f, rise: Right(0.3f).Down(0.5f).Back(0.8f), sway: 0.15f);

    /// <summary>A crescent that lies across the head, with a golden edge and a badge like a flame. It stands at the origin, not yet on the head.</summary>
    private static Sculpt Hat(float detail)
    {
        // The first seven points are the upper edge, from the right corner to the left one.
        Vector2[] crescent = [new(-0.72f, -0.10f), new(-0.60f, 0.16f), new(-0.34f, 0.36f), new(0, 0.45f), new(0.34f, 0.36f), new(0.60f, 0.16f),
            new(0.72f, -0.10f), new(0.44f, -0.05f), new(0, -0.02f), new(-0.44f, -0.05f)];
        Vector2[] badge = [new(-0.09f, 0), new(-0.10f, 0.10f), new(-0.04f, 0.15f), new(0, 0.27f), new(0.06f, 0.15f), new(0.10f, 0.09f), new(0.08f, 0),
            new(0, -0.04f)];
        return new Sculpt(detail)
            .Use(Coat).Plate(crescent, halfThickness: 0.26f, position: default, ridgeStart: new(-0.3f, 0.12f), ridgeEnd: new(0.3f, 0.12f))
            .Use(Gold).Tube([.. crescent[..7].Select(p => new Vector3(p.X, p.Y, 0.03f))], [0.03f, 0.045f, 0.045f, 0.045f, 0.045f, 0.045f, 0.03f], sides: 6,
                steps: 2)
            .Use(Paint.Light("#FFB52E", glow: 0.8f)).Plate(badge, halfThickness: 0.05f, Up(0.08f).Ahead(0.24f), Turned(back: 8));
    }

    /// <summary>A large burning feather on the right side of the hat, and a small one beside it.</summary>
    private static void Plume(Sculpt s) => s.Use(Flame)
        .Tube([
            (Right(0.36f).Up(1.62f).Back(0.08f), radius: 0.07f),
            (Right(0.46f).Up(1.96f).Back(0.16f), 0.15f),
            (Right(0.28f).Up(2.16f).Back(0.34f), 0.13f),
            (Right(0.40f).Up(2.20f).Back(0.64f), 0.006f), // the tip hangs over the back of the hat
        ], thickness: 0.7f)
        .Tube([
            (Right(0.34f).Up(1.62f).Back(0.10f), radius: 0.06f),
            (Right(0.28f).Up(1.88f).Back(0.20f), 0.10f),
            (Right(0.12f).Up(1.98f).Back(0.38f), 0.006f),
        ], thickness: 0.7f);
}
