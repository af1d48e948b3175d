namespace Content;

/// <summary>Pepper, the cook of fire: a puffy hat, two large puffs of hair, a burning pan in the right hand and a pepper mill in the left one.</summary>
public static class PepperRecipe
{
    private const string Skin = "#A9663F";

    private static readonly Paint White = Paint.Fade(top: "#FFFDF6", bottom: "#F3D9C9"), Red = Paint.Fade(top: "#F0452F", bottom: "#B3242E"),
        Gold = Paint.Metal("#FFC64B"), Wood = Paint.Fade(top: "#C9743C", bottom: "#8A4228");

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).HeroPivots()
            .Legs(trousers: "#5B2B3C", boots: "#C43A30", cuffs: White)
            .Arms(sleeve: White, glove: Skin, cuff: Red);

        s.On(Bone.Body);
        JacketAndApron(s);
        Neckerchief(s);
        ApronBow(s.On(Cook.ApronBow));

        s.Face(Skin, iris: "#E8662C", brow: "#3A1A2A", tilt: -8);
        Hair(s);
        s.On(Bone.Hair);
        HairPuffs(s);
        Hat(s, detail);
        TuckedPepper(s);

        Pan(s.On(Bone.Tool));
        PepperMill(s.On(Bone.HandL));
        return s;
    }

    /// <summary>A white jacket with two rows of golden buttons, and a red apron around the hips.</summary>
    private static void JacketAndApron(Sculpt s) => s
        .Use(White).Lathe([(radius: 0.12f, height: 0.80f), (0.235f, 0.69f), (0.225f, 0.50f), (0.27f, 0.37f), (0.22f, 0.36f)])
        .Use(Red).Lathe([(radius: 0.21f, height: 0.48f), (0.25f, 0.49f), (0.34f, 0.27f), (0.29f, 0.26f)])
        .Use(Gold).BothSides(() => s
            .Ball(Left(0.075f).Up(0.66f).Ahead(0.225f), radius: 0.03f, steps: 2)
            .Ball(Left(0.075f).Up(0.56f).Ahead(0.225f), radius: 0.03f, steps: 2));

    /// <summary>A red roll around the neck, whose two ends hang over the chest.</summary>
    private static void Neckerchief(Sculpt s) => s
        .Use(Red).Lathe([(radius: 0.14f, height: 0.72f), (0.26f, 0.73f), (0.28f, 0.79f), (0.18f, 0.85f)])
        .BothSides(() => s.Tube([
            (Left(0.02f).Up(0.73f).Ahead(0.26f), radius: 0.035f),
            (Left(0.08f).Up(0.66f).Ahead(0.29f), 0.055f),
            (Left(0.12f).Up(0.60f).Ahead(0.27f), 0.006f),
        ], thickness: 0.6f, steps: 2));

    /// <summary>The large white bow behind the hips that ties the apron: a loop and a loose end on each side, and a knot.</summary>
    private static void ApronBow(Sculpt s) => s.Use(White)
        .BothSides(() => s.Tube([
            (Up(0.50f).Back(0.25f), radius: 0.04f),
            (Left(0.16f).Up(0.60f).Back(0.33f), 0.09f),
            (Left(0.30f).Up(0.52f).Back(0.33f), 0.10f), // outermost point of the loop
            (Left(0.15f).Up(0.44f).Back(0.31f), 0.08f),
            (Up(0.49f).Back(0.26f), 0.04f),
        ], thickness: 0.6f, up: Ahead(1), steps: 2).Tube([
            (Left(0.02f).Up(0.48f).Back(0.27f), radius: 0.04f),
            (Left(0.10f).Up(0.32f).Back(0.36f), 0.075f),
            (Left(0.17f).Up(0.16f).Back(0.40f), 0.06f),
        ], thickness: 0.4f, up: Ahead(1), steps: 2))
        .Ball(Up(0.49f).Back(0.29f), width: 0.12f, height: 0.12f, depth: 0.10f);

    /// <summary>Four locks with red tips over the forehead. At the back, the hair is combed outwards to the puffs.</summary>
    private static void Hair(Sculpt s)
    {
        s.Hair(Paint.Fade(top: "#5E2438", bottom: "#3A1A2A"));
        s.Use(Paint.Grow(root: "#4A1C30", tip: "#D9482F"))
            .Strand(from: Toward(left: 24, up: 60), to: Toward(right: 30, up: 16), width: 0.26f, flick: 0.12f)
            .Strand(from: Toward(left: 34, up: 58), to: Toward(left: 6, up: 15), width: 0.24f)
            .Strand(from: Toward(left: 40, up: 56), to: Toward(left: 44, up: 8), width: 0.24f, flick: 0.12f)
            .Strand(from: Toward(right: 30, up: 58), to: Toward(right: 58, up: 4), width: 0.22f);
        s.Use(Paint.Grow(root: "#4A1C30", tip: "#8E2C34")).BothSides(() => s
            .Strand(from: Toward(left: 176, up: 44), to: Toward(left: 122, up: 6), width: 0.34f, flick: 0.02f)
            .Strand(from: Toward(left: 176, up: 4), to: Toward(left: 130, down: 26), width: 0.32f, flick: 0.02f));
    }

    /// <summary>A puff of curly hair behind each ear: four balls that overlap around the middle of the puff.</summary>
    private static void HairPuffs(Sculpt s)
    {
        var puff = Left(0.55f).Up(1.03f).Back(0.19f);
        s.Use(Paint.Fade(top: "#C43A2C", bottom: "#4A1C30"));
        s.BothSides(() => s.Ball(puff.Right(0.05f).Up(0.07f).Ahead(0.05f), radius: 0.20f, steps: 4));
        s.BothSides(() => s.Ball(puff.Left(0.05f).Down(0.07f).Back(0.01f), radius: 0.17f, steps: 3));
        s.BothSides(() => s.Ball(puff.Right(0.09f).Down(0.13f).Back(0.03f), radius: 0.17f, steps: 3));
        s.BothSides(() => s.Ball(puff.Left(0.07f).Up(0.13f).Back(0.05f), radius: 0.15f, steps: 3));
    }

    /// <summary>A cook's hat: a red band, and white cloth that swells above it in eight pleats. It is built upright, then tilted.</summary>
    private static void Hat(Sculpt s, float detail)
    {
        var hat = new Sculpt(detail)
            .Use(Red).Lathe([(radius: 0.30f, height: -0.06f), (0.355f, -0.04f), (0.35f, 0.13f), (0.28f, 0.15f)])
            .Use(Paint.Fade(top: "#FFFFFF", bottom: "#F6CDB4")).Ball(Up(0.42f), width: 0.68f, height: 0.48f, depth: 0.68f, steps: 3);
        foreach (var pleat in Compass.Spokes(count: 8))
            hat.Tube([
                (pleat.At(radius: 0.27f, height: 0.12f), radius: 0.09f),
                (pleat.At(radius: 0.33f, height: 0.34f), 0.17f),
                (pleat.At(radius: 0.30f, height: 0.54f), 0.17f),
                (pleat.At(radius: 0.10f, height: 0.62f), 0.09f),
            ], sides: 7, steps: 2);
        s.AddCopy(hat, position: Body.Head.Left(0.02f).Up(0.38f).Back(0.08f), Compass.RotationMatrix(Turned(back: 10, leanLeft: 7)), Cook.Hat);
    }

    /// <summary>A red pepper with a green stalk, tucked into the band of the hat.</summary>
    private static void TuckedPepper(Sculpt s) => s
        .Use(Red).Tube([
            (Left(0.30f).Up(1.62f).Ahead(0.20f), radius: 0.065f),
            (Left(0.42f).Up(1.74f).Ahead(0.22f), 0.06f),
            (Left(0.46f).Up(1.92f).Ahead(0.16f), 0.006f),
        ], steps: 3)
        .Use("#6FA52E").Ball(Left(0.27f).Up(1.59f).Ahead(0.21f), radius: 0.05f);

    /// <summary>An iron pan with a long wooden handle. Five flames burn in it, and a flat yellow one in front of them.</summary>
    private static void Pan(Sculpt s)
    {
        Vector3 grip = Body.GripR, pan = grip.Ahead(0.70f);
        s.Use(Wood).Tube([(grip.Back(0.16f), radius: 0.042f), (grip.Ahead(0.16f), 0.036f)])
            .Use(Paint.Metal("#5A4A5C", shine: 0.7f)).Tube([(grip.Ahead(0.14f), radius: 0.030f), (grip.Ahead(0.44f), 0.036f)])
            .Lathe([(radius: 0, height: -0.07f), (0.22f, -0.06f), (0.31f, 0.04f), (0.325f, 0.08f), (0.28f, 0.08f), (0.20f, -0.01f), (0, -0.01f)], pan);

        s.Use(Paint.Fade(top: "#FFB52E", bottom: "#F23A18", glow: 0.9f));
        Flame(left: 0, ahead: 0.02f, height: 0.62f);
        Flame(left: 0.15f, ahead: 0.04f, height: 0.42f);
        Flame(left: -0.14f, ahead: 0.08f, height: 0.46f);
        Flame(left: 0.05f, ahead: -0.15f, height: 0.40f);
        Flame(left: -0.09f, ahead: -0.10f, height: 0.36f);
        s.Use(Paint.Light("#FFF0A0"), outline: 0).Tube([
            (pan.Up(0.10f).Ahead(0.14f), radius: 0.09f),
            (pan.Left(0.03f).Up(0.24f).Ahead(0.17f), 0.085f),
            (pan.Right(0.03f).Up(0.44f).Ahead(0.11f), 0.005f),
        ], steps: 2);

        // A flame that grows here in the pan. It sways to both sides while it rises.
        void Flame(float left, float ahead, float height) => s.Tube([
            (pan.Left(left).Up(0.09f).Ahead(ahead), radius: 0.10f),
            (pan.Left(left * 1.2f + 0.03f).Up(height * 0.35f).Ahead(ahead), 0.115f),
            (pan.Left(left * 1.1f - 0.04f).Up(height * 0.68f).Ahead(ahead - 0.03f), 0.06f),
            (pan.Left(left * 0.9f + 0.03f).Up(height).Ahead(ahead - 0.05f), 0.005f),
        ], steps: 2);
    }

    /// <summary>A waisted wooden mill with a golden knob, which points ahead.</summary>
    private static void PepperMill(Sculpt s) => s
        .Use(Wood).Lathe([(radius: 0, height: -0.17f), (0.085f, -0.16f), (0.055f, -0.02f), (0.08f, 0.12f), (0, 0.13f)],
            Body.GripL.Up(0.04f).Ahead(0.05f), Turned(forward: 60), sides: 10)
        .Use(Gold).Ball(Body.GripL.Up(0.14f).Ahead(0.21f), radius: 0.075f);
}
