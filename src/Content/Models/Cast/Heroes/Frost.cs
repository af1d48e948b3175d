namespace Content;

/// <summary>Frost, the mage: a bell-shaped coat with fur, a crown of ice, two thick tails of hair, and a forked staff with a floating crystal.</summary>
public static class FrostRecipe
{
    private const string Skin = "#FCE0CF", DarkBlue = "#2C4FA8";

    private static readonly Paint Fur = Paint.Fade(top: "#FFFFFF", bottom: "#D5E6F7"), Silver = Paint.Metal("#DDEBFA"),
        Ice = Paint.Light("#9FF0FF", glow: 0.75f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).HeroPivots()
            .Legs(trousers: "#3A4C8C", boots: "#E8F1FB", cuffs: Fur)
            .Arms(sleeve: "#4B8BE0", glove: "#F3F8FF", cuff: Fur);

        s.On(Bone.Body);
        BellCoat(s);
        ShoulderCape(s);
        s.Cape(Paint.Fade(top: "#4F93E8", bottom: "#C9EDFF"), length: 0.60f, spread: 0.42f, cut: 0.06f);

        s.Face(Skin, iris: "#3FA4F0", brow: "#8FB8DC", tilt: -6);
        Fringe(s);
        CombedHair(s);
        s.On(Bone.Hair).BothSides(() => HairTail(s));
        Crown(s.On(Bone.Head));

        Staff(s.On(Bone.Tool));
        return s;
    }

    /// <summary>A blue coat that is widest at its hem, with white fur there and a silver belt.</summary>
    private static void BellCoat(Sculpt s) => s
        .Use(Paint.Fade(top: "#2F62C4", bottom: "#6DB4F7"))
        .Lathe([(radius: 0.12f, height: 0.80f), (0.22f, 0.66f), (0.20f, 0.52f), (0.30f, 0.34f), (0.36f, 0.20f), (0.30f, 0.21f)])
        .Use(Fur).Lathe([(radius: 0.31f, height: 0.17f), (0.39f, 0.15f), (0.405f, 0.21f), (0.375f, 0.255f), (0.31f, 0.26f)])
        .Use(Silver).Lathe([(radius: 0.19f, height: 0.50f), (0.225f, 0.51f), (0.225f, 0.55f), (0.19f, 0.56f)], steps: 1);

    /// <summary>A short dark cape with a collar of fur and a clasp of ice.</summary>
    private static void ShoulderCape(Sculpt s) => s
        .Use(DarkBlue).Lathe([(radius: 0.12f, height: 0.84f), (0.27f, 0.76f), (0.35f, 0.63f), (0.30f, 0.65f)])
        .Use(Fur).Lathe([(radius: 0.14f, height: 0.76f), (0.25f, 0.76f), (0.27f, 0.82f), (0.20f, 0.87f)])
        .Use(Ice).Ball(Up(0.74f).Ahead(0.27f), width: 0.10f, height: 0.12f, depth: 0.06f);

    /// <summary>Almost white hair that parts above the forehead, and a long lock at each temple.</summary>
    private static void Fringe(Sculpt s) => s
        .Hair(Paint.Fade(top: "#9BD0F8", bottom: "#5FA6E8"))
        .Use(Paint.Grow(root: "#F4FCFF", tip: "#9AD4FB"))
        .Strand(from: Toward(left: 10, up: 66), to: Toward(left: 16, up: 14), width: 0.26f, flick: 0.06f)
        .Strand(from: Toward(right: 10, up: 66), to: Toward(right: 22, up: 12), width: 0.26f, flick: 0.06f)
        .Strand(from: Toward(left: 30, up: 62), to: Toward(left: 48, up: 4), width: 0.24f, flick: 0.06f)
        .Strand(from: Toward(right: 30, up: 62), to: Toward(right: 54, up: 2), width: 0.24f, flick: 0.06f)
        .Strand(from: Toward(left: 55, up: 55), to: Toward(left: 76, down: 42), width: 0.20f, flick: 0.08f)
        .Strand(from: Toward(right: 55, up: 55), to: Toward(right: 76, down: 42), width: 0.20f, flick: 0.08f);

    /// <summary>Behind, the hair is combed from a parting in the middle to the two tails.</summary>
    private static void CombedHair(Sculpt s) => s.Use(Paint.Grow(root: "#D6F0FF", tip: "#62B6F6"), outline: 0.6f).BothSides(() => s
        .Strand(from: Toward(left: 50, up: 84), to: Toward(left: 96, up: 22), width: 0.30f, flick: 0.04f)
        .Strand(from: Toward(left: 150, up: 84), to: Toward(left: 112), width: 0.34f, flick: 0.04f)
        .Strand(from: Toward(left: 168, up: 60), to: Toward(left: 130, down: 22), width: 0.34f, flick: 0.04f)
        .Strand(from: Toward(left: 170, up: 26), to: Toward(left: 154, down: 40), width: 0.30f, flick: 0.04f));

    /// <summary>A thick tail of hair from the side of the head to the hips, tied with a dark blue ribbon.</summary>
    private static void HairTail(Sculpt s) => s
        .Use(Paint.Grow(root: "#D6F0FF", tip: "#3F9AEE")).Tube([
            (Left(0.36f).Up(1.34f).Back(0.14f), radius: 0.09f),
            (Left(0.60f).Up(1.26f).Back(0.20f), 0.15f),
            (Left(0.72f).Up(0.92f).Back(0.24f), 0.155f),
            (Left(0.66f).Up(0.58f).Back(0.20f), 0.11f),
            (Left(0.74f).Up(0.40f).Back(0.16f), 0.01f), // tip
        ])
        .Use(DarkBlue).Ball(Left(0.45f).Up(1.33f).Back(0.17f), width: 0.14f, height: 0.26f, depth: 0.26f, Turned(leanLeft: 20));

    /// <summary>Three spikes of ice above the forehead. The outer ones are shorter and lean outwards.</summary>
    private static void Crown(Sculpt s)
    {
        s.Use(Ice);
        Spike(left: 0, height: 0.24f);
        Spike(left: 0.15f, height: 0.17f);
        Spike(left: -0.15f, height: 0.17f);

        void Spike(float left, float height)
        {
            Vector2[] outline = [new(-0.055f, 0), new(-0.07f, height * 0.5f), new(0, height), new(0.07f, height * 0.5f), new(0.055f, 0)];
            var root = Left(left).Up(1.50f - MathF.Abs(left) * 0.25f).Ahead(0.16f); // the head is lower at its sides
            s.Plate(outline, halfThickness: 0.045f, root, Turned(back: 12, leanLeft: left * 100), ridgeStart: new(0, 0.02f),
                ridgeEnd: new(0, height * 0.6f), isSharp: true);
        }
    }

    /// <summary>A staff whose end divides into two silver prongs. The crystal floats between them.</summary>
    private static void Staff(Sculpt s)
    {
        s.Use(Paint.Fade(top: "#E9F3FF", bottom: "#7D93C8")).Tube([(Body.GripR.Down(0.42f), radius: 0.034f), (Body.GripR.Up(0.62f), 0.034f)]);
        s.Use(Silver);
        Prong(outwards: Left);
        Prong(outwards: Right);
        s.Use(Ice).Add(Solid.Lathe([new(0, -0.17f), new(0.105f, 0), new(0, 0.20f)], sides: 6, steps: 1), Body.GripR.Up(0.87f), size: Vector3.One,
            flatShade: true);

        void Prong(Func<float, Vector3> outwards) => s.Tube([
            (Body.GripR.Up(0.60f), radius: 0.04f),
            (Body.GripR + outwards(0.19f).Up(0.72f), 0.05f),
            (Body.GripR + outwards(0.19f).Up(0.98f), 0.04f),
            (Body.GripR + outwards(0.08f).Up(1.10f), 0.008f),
        ]);
    }
}
