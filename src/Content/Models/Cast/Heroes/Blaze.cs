namespace Content;

/// <summary>Blaze, the gunslinger: a long orange coat, goggles on the forehead, a plait that burns like a fuse, and two flared pistols.</summary>
public static class BlazeRecipe
{
    private const string Skin = "#F2B98C", Leather = "#5A2B30", Cream = "#FFF0D6";

    private static readonly Paint Coat = Paint.Fade(top: "#FFA23A", bottom: "#D9591E"), Brass = Paint.Metal("#FFC64B"),
        Flame = Paint.Light("#FFD84A", glow: 1), DarkHair = Paint.Grow(root: "#3A1C2C", tip: "#7A3A44");

    /// <summary>The end of the plait, which burns.</summary>
    private static readonly Vector3 PlaitEnd = Left(0.36f).Up(1.81f).Back(0.60f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).HeroPivots()
            .Legs(trousers: "#4A2C3C", boots: Leather, cuffs: Brass)
            .Arms(sleeve: Coat, glove: Leather, cuff: Cream);

        s.On(Bone.Body);
        OpenCoat(s);
        Belt(s);
        Scarf(s);
        CoatTails(s.On(Bone.Cape, Bend.Down(from: 0.55f, length: 0.35f)));

        s.Face(Skin, iris: "#F07A1E", brow: "#3A1C2A", tilt: 9).LaughingMouth();
        Fringe(s);
        CombedHair(s);
        Goggles(s);

        s.On(Bone.Hair, pivot: Up(1.36f).Back(0.34f));
        Plait(s);
        PlaitFlame(s);

        Pistol(s.On(Bone.HandL), Body.GripL);
        Pistol(s.On(Bone.Tool), Body.GripR);
        return s;
    }

    /// <summary>An orange coat, open over a pale shirt.</summary>
    private static void OpenCoat(Sculpt s) => s
        .Use(Cream).Ball(Up(0.60f).Ahead(0.03f), width: 0.40f, height: 0.46f, depth: 0.36f, box: 0.2f, steps: 4)
        .Use(Coat).Ball(Up(0.60f).Back(0.04f), width: 0.51f, height: 0.50f, depth: 0.38f, box: 0.25f)
        .BothSides(() => s.Tube([ // lapel
            (Left(0.15f).Up(0.80f).Ahead(0.05f), radius: 0.07f),
            (Left(0.19f).Up(0.62f).Ahead(0.13f), 0.09f),
            (Left(0.21f).Up(0.44f).Ahead(0.14f), 0.09f),
            (Left(0.26f).Up(0.30f).Ahead(0.12f), 0.06f),
        ], thickness: 0.6f, steps: 2));

    private static void Belt(Sculpt s) => s
        .Use(Leather).Ball(Up(0.46f).Back(0.01f), width: 0.60f, height: 0.09f, depth: 0.49f, box: 0.4f, steps: 4)
        .Use(Brass).Ball(Up(0.46f).Ahead(0.235f), width: 0.13f, height: 0.12f, depth: 0.06f, box: 0.5f);

    private static void Scarf(Sculpt s) => s.Use("#E23E2A").Lathe([(radius: 0.14f, height: 0.73f), (0.28f, 0.73f), (0.30f, 0.81f), (0.19f, 0.88f)]);

    /// <summary>The coat is split behind. Its two tails are singed, so that their lower edges are uneven.</summary>
    private static void CoatTails(Sculpt s) => s.Use(Paint.Fade(top: "#F58A2E", bottom: "#8E2B22"))
        // "Across" goes from -1 to 1, "down" from 0 at the belt to 1 at the lower edge.
        .ForEachSide(side => s.Cloth((across, down) =>
        {
            float middle = side * (0.13f + 0.22f * down), halfWidth = 0.13f + 0.10f * down;
            var length = 0.42f + 0.08f * MathF.Cos(across * 5 * side + 1); // uneven, as it is singed
            var bulge = 0.05f * (1 - across * across);
            return new(middle + across * halfWidth, 0.54f - length * down, -0.17f - 0.34f * down - bulge);
        }, halfThickness: 0.028f, columns: 8, rows: 5));

    /// <summary>Dark hair that falls over the forehead to the right, and a lock at each temple.</summary>
    private static void Fringe(Sculpt s) => s
        .Hair(Paint.Fade(top: "#5A2A3A", bottom: "#341828"), steps: 5)
        .Use(DarkHair)
        .Strand(from: Toward(left: 34, up: 60), to: Toward(right: 30, up: 12), width: 0.28f, flick: 0.12f)
        .Strand(from: Toward(left: 46, up: 56), to: Toward(left: 8, up: 12), width: 0.24f)
        .Strand(from: Toward(left: 50, up: 50), to: Toward(left: 52, down: 2), width: 0.24f)
        .Strand(from: Toward(right: 10, up: 62), to: Toward(right: 58), width: 0.26f, flick: 0.12f)
        .Strand(from: Toward(left: 66, up: 42), to: Toward(left: 84, down: 38), width: 0.20f, flick: 0.14f)
        .Strand(from: Toward(right: 66, up: 42), to: Toward(right: 84, down: 38), width: 0.20f, flick: 0.14f);

    /// <summary>Hair on the sides and the back of the head. The last strand on each side runs to the root of the plait.</summary>
    private static void CombedHair(Sculpt s) => s.Use(DarkHair).BothSides(() => s
        .Strand(from: Toward(left: 64, up: 58), to: Toward(left: 108, down: 34), width: 0.34f, flick: 0.14f)
        .Strand(from: Toward(left: 120, up: 48), to: Toward(left: 136, down: 38), width: 0.34f, flick: 0.14f)
        .Strand(from: Toward(left: 164, up: 40), to: Toward(left: 163, down: 36), width: 0.30f, flick: 0.12f)
        .Strand(from: Toward(left: 30, up: 66), to: Toward(left: 158, up: 66), width: 0.30f, flick: 0));

    /// <summary>The goggles are pushed up on the forehead, where they face the camera above.</summary>
    private static void Goggles(Sculpt s)
    {
        s.Use(Leather).Lathe([(radius: 0.42f, height: -0.045f), (0.49f, -0.035f), (0.49f, 0.035f), (0.42f, 0.045f)], Body.HairMass.Up(0.10f).Ahead(0.01f),
            Turned(back: 24), sides: 20, steps: 1, size: new(1, 1, 0.95f));
        Lens(outwards: Left, rotation: Turned(back: 38, left: 14));
        Lens(outwards: Right, rotation: Turned(back: 38, right: 14));

        // An orange glass in a brass ring. Both reflect the light on the same side.
        void Lens(Func<float, Vector3> outwards, Vector3 rotation)
        {
            Vector3 ring = outwards(0.155f).Up(1.42f).Ahead(0.34f), glass = ring + outwards(0.01f), reflection = ring + outwards(0.01f).Right(0.03f);
            s.Use(Brass).Ball(ring, width: 0.25f, height: 0.25f, depth: 0.14f, rotation);
            s.Use(Paint.Fade(top: "#FFB02E", bottom: "#D9411E"), outline: 0)
                .Ball(glass.Up(0.03f).Ahead(0.035f), width: 0.18f, height: 0.18f, depth: 0.10f, rotation, steps: 3);
            s.Use(Paint.Light("#FFF6D0"), outline: 0)
                .Ball(reflection.Up(0.085f).Ahead(0.065f), width: 0.06f, height: 0.036f, depth: 0.04f, Turned(back: 38, leanRight: 30), steps: 2);
        }
    }

    /// <summary>Four knots of hair stand out behind the head. They become smaller, and lean to the right and to the left by turns.</summary>
    private static void Plait(Sculpt s)
    {
        s.Use(Paint.Fade(top: "#6B303C", bottom: "#3A1C2C"));
        Vector3[] knots = [Left(0.06f).Up(1.44f).Back(0.38f), Left(0.17f).Up(1.54f).Back(0.50f), Left(0.24f).Up(1.68f).Back(0.57f), PlaitEnd];
        for (var i = 0; i < 4; i++)
        {
            var size = 1 - i * 0.10f;
            s.Ball(knots[i], width: 0.30f * size, height: 0.23f * size, depth: 0.26f * size, Turned(back: 45 - i * 15, leanRight: i % 2 == 0 ? -20 : 20),
                steps: i < 2 ? 4 : 3);
        }
    }

    /// <summary>An orange flame at the end of the plait, with a yellow core in front of it that is flat and has no ink line.</summary>
    private static void PlaitFlame(Sculpt s) => s
        .Use(Paint.Light("#FF7A1E", glow: 0.9f)).Tube([
            (PlaitEnd, radius: 0.15f),
            (PlaitEnd.Left(0.10f).Up(0.16f), 0.20f),
            (PlaitEnd.Left(0.05f).Up(0.38f).Back(0.04f), 0.12f),
            (PlaitEnd.Left(0.24f).Up(0.64f).Back(0.08f), 0.01f),
        ])
        .Use(Flame, outline: 0).Tube([
            (PlaitEnd.Left(0.03f).Up(0.06f).Ahead(0.12f), radius: 0.10f),
            (PlaitEnd.Left(0.10f).Up(0.18f).Ahead(0.17f), 0.13f),
            (PlaitEnd.Left(0.07f).Up(0.38f).Ahead(0.07f), 0.01f),
        ], thickness: 0.6f, up: Ahead(1), steps: 5);

    /// <summary>A pistol with a wooden stock, a flared barrel and a brass lock. Fire glows in its muzzle.</summary>
    private static void Pistol(Sculpt s, Vector3 grip)
    {
        s.Use("#8A4A32").Tube([
            (grip.Down(0.10f).Back(0.10f), radius: 0.055f),
            (grip.Up(0.05f), 0.06f),
            (grip.Up(0.08f).Ahead(0.34f), 0.055f),
        ], steps: 2);
        s.Use(Paint.Metal("#8C7A86")).Tube([
            (grip.Up(0.14f).Back(0.04f), radius: 0.07f),
            (grip.Up(0.14f).Ahead(0.36f), 0.065f),
            (grip.Up(0.14f).Ahead(0.54f), 0.12f),
        ], steps: 2);
        s.Use(Brass)
            .Ball(grip.Up(0.13f).Ahead(0.20f), width: 0.17f, height: 0.19f, depth: 0.06f, steps: 3) // band around barrel and stock
            .Ball(grip.Up(0.23f), width: 0.06f, height: 0.14f, depth: 0.10f, Turned(back: 30), steps: 3); // cock
        s.Lathe([(radius: 0.08f, height: -0.04f), (0.15f, 0), (0.15f, 0.05f), (0.09f, 0.05f)], grip.Up(0.14f).Ahead(0.56f), Turned(forward: 90), sides: 12,
            steps: 1);
        s.Use(Flame).Ball(grip.Up(0.14f).Ahead(0.62f), width: 0.19f, height: 0.19f, depth: 0.08f, steps: 3);
    }
}
