namespace Content;

/// <summary>Kite, the duelist of wind: a high topknot, wide trousers, a curved blade, and a scarf that flies behind like the tail of a kite.</summary>
public static class KiteRecipe
{
    private const string Skin = "#F3C7A0", Coral = "#FF7A59", Navy = "#143A52", DarkTeal = "#173C50";

    private static readonly Paint White = Paint.Fade(top: "#FFFDF4", bottom: "#C9E2E4"), Teal = Paint.Fade(top: "#2F6B78", bottom: DarkTeal),
        TealHair = Paint.Grow(root: DarkTeal, tip: "#2F8A8E");

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).HeroPivots()
            .Legs(trousers: Navy, boots: White, cuffs: Coral)
            .Arms(sleeve: White, glove: "#E3B48C", cuff: Teal);

        s.BothSides(() => WideTrouserLeg(s.On(Bone.LegL)));
        JacketAndSash(s.On(Bone.Body));
        ScarfRoll(s);
        ScarfEnd(s, Bone.Cape, slant: 0.95f, length: 1.10f);
        ScarfEnd(s, Bone.Tail, slant: 0.30f, length: 1.05f);

        s.Face(Skin, iris: "#2FAF98", brow: DarkTeal, tilt: 10);
        Fringe(s);
        HairCombedUp(s);
        Topknot(s.On(Bone.Hair));
        Blade(s.On(Bone.Tool));
        return s;
    }

    /// <summary>Each leg of the trousers is as wide as a skirt.</summary>
    private static void WideTrouserLeg(Sculpt s) => s.Use(Paint.Fade(top: "#2C6C7E", bottom: Navy))
        .Lathe([(radius: 0.08f, height: 0.47f), (0.15f, 0.42f), (0.17f, 0.28f), (0.235f, 0.13f), (0.20f, 0.12f), (0.08f, 0.20f)], Left(0.13f).Back(0.01f));

    /// <summary>A white jacket with two dark borders that cross on the chest, and a coral sash.</summary>
    private static void JacketAndSash(Sculpt s)
    {
        s.Use(White).Ball(Up(0.61f), width: 0.49f, height: 0.48f, depth: 0.39f, box: 0.25f, taper: -0.08f);

        // The borders run down from both shoulders to the sash.
        s.Use(Teal).ForEachSide(side => s.Cloth((across, down) =>
        {
            var middle = side * (0.20f - 0.27f * down);
            var ahead = 0.06f + 0.165f * MathF.Sin(down * 2.2f); // furthest at the chest
            return new(middle + across * 0.035f, 0.80f - 0.32f * down, ahead);
        }, halfThickness: 0.03f, columns: 2, rows: 6));
        s.Use(Coral).Lathe([(radius: 0.20f, height: 0.41f), (0.275f, 0.42f), (0.28f, 0.53f), (0.20f, 0.545f)], steps: 1, size: new(1, 1, 0.9f));
    }

    /// <summary>The scarf is wound around the neck in a thick roll.</summary>
    private static void ScarfRoll(Sculpt s) => s.Use(Paint.Fade(top: "#6FF0C8", bottom: "#22A78F"))
        .Lathe([(radius: 0.14f, height: 0.70f), (0.29f, 0.70f), (0.33f, 0.77f), (0.28f, 0.84f), (0.18f, 0.88f)], rotation: Turned(forward: 6, leanRight: 5));

    /// <summary>A long wavy end of the scarf, which streams back. A paper diamond hangs on it.</summary>
    /// <param name="slant">How far it drifts to the left on its way back.</param>
    private static void ScarfEnd(Sculpt s, Bone bone, float slant, float length)
    {
        s.On(bone, Bend.Back(from: 0.35f, length: 0.6f))
            .Use(Paint.Fade(top: "#8CFFDB", bottom: "#1F9E8A"))
            .Cloth((across, along) => Path(along) + new Vector3(across * (0.10f + 0.07f * along), 0.02f * across, 0),
                halfThickness: 0.026f, columns: 3, rows: 12)
            .Use(Coral).Plate([new(0, -0.12f), new(0.15f, 0.04f), new(0, 0.26f), new(-0.15f, 0.04f)], halfThickness: 0.04f, position: Path(0.97f),
                Turned(back: 90), isSharp: true);

        // The middle of the cloth, from the neck (0) to the end (1).
        Vector3 Path(float along)
        {
            float drift = 0.10f * slant + slant * 0.9f * along, sway = 0.05f * MathF.Sin(along * 7), wave = 0.13f * MathF.Sin(along * 6.5f);
            return new(drift + sway, 0.82f - 0.20f * along + wave, -0.20f - length * along);
        }
    }

    /// <summary>Dark locks that fall to both sides of a parting on the right, and a thin one in front of each ear.</summary>
    private static void Fringe(Sculpt s) => s.Hair(Paint.Fade(top: "#265A6B", bottom: "#143349"))
        .Use(TealHair)
        .Strand(from: Toward(right: 34, up: 66), to: Toward(left: 34, up: 12), width: 0.28f, flick: 0.14f)
        .Strand(from: Toward(right: 40, up: 60), to: Toward(left: 4, up: 14), width: 0.24f, flick: 0.12f)
        .Strand(from: Toward(right: 46, up: 56), to: Toward(right: 34, up: 10), width: 0.22f, flick: 0.14f)
        .Strand(from: Toward(left: 40, up: 58), to: Toward(left: 62), width: 0.24f)
        .Strand(from: Toward(right: 62, up: 50), to: Toward(right: 70, down: 6), width: 0.22f, flick: 0.08f)
        .Strand(from: Toward(left: 70, up: 45), to: Toward(left: 84, down: 44), width: 0.17f)
        .Strand(from: Toward(right: 74, up: 45), to: Toward(right: 84, down: 44), width: 0.17f);

    /// <summary>At the back, the hair is combed up to the topknot.</summary>
    private static void HairCombedUp(Sculpt s) => s.Use(TealHair).BothSides(() => s
        .Strand(from: Toward(left: 95, down: 14), to: Toward(left: 130, up: 70), width: 0.30f, flick: 0.03f)
        .Strand(from: Toward(left: 128, down: 30), to: Toward(left: 150, up: 64), width: 0.30f, flick: 0.03f)
        .Strand(from: Toward(left: 162, down: 36), to: Toward(left: 172, up: 62), width: 0.30f, flick: 0.03f));

    /// <summary>A coral band on the top of the head. A thick tuft of hair rises from it and falls back, with a thinner one on each side.</summary>
    private static void Topknot(Sculpt s) => s
        .Use(Coral).Ball(Body.Head.Up(0.51f).Back(0.20f), width: 0.26f, height: 0.14f, depth: 0.26f, Turned(back: 24))
        .Use(Paint.Grow(root: DarkTeal, tip: "#5FE0C4"))
        .Tube([
            (Body.Head.Up(0.50f).Back(0.20f), radius: 0.09f),
            (Body.Head.Up(0.76f).Back(0.30f), 0.16f),
            (Body.Head.Left(0.06f).Up(0.88f).Back(0.56f), 0.15f), // highest point
            (Body.Head.Left(0.02f).Up(0.74f).Back(0.90f), 0.006f),
        ])
        .Tube([
            (Body.Head.Left(0.03f).Up(0.52f).Back(0.20f), radius: 0.07f),
            (Body.Head.Left(0.16f).Up(0.74f).Back(0.30f), 0.11f),
            (Body.Head.Left(0.26f).Up(0.74f).Back(0.52f), 0.10f),
            (Body.Head.Left(0.30f).Up(0.58f).Back(0.74f), 0.006f),
        ])
        .Tube([
            (Body.Head.Right(0.03f).Up(0.52f).Back(0.20f), radius: 0.07f),
            (Body.Head.Right(0.15f).Up(0.72f).Back(0.32f), 0.11f),
            (Body.Head.Right(0.22f).Up(0.68f).Back(0.54f), 0.10f),
            (Body.Head.Right(0.22f).Up(0.48f).Back(0.72f), 0.006f),
        ]);

    /// <summary>A broad curved blade with a glowing green core. It is held flat, so that its shape shows from above.</summary>
    private static void Blade(Sculpt s)
    {
        var grip = Body.GripR;
        s.Use(Teal).Tube([(grip.Back(0.20f), radius: 0.036f), (grip.Ahead(0.12f), 0.036f)])
            .Use(Paint.Metal("#FFD06A")).Ball(grip.Ahead(0.14f), width: 0.22f, height: 0.10f, depth: 0.09f);

        // Both outlines go from the hand along one edge to the tip, and back along the other one.
        Vector2[] steel = [new(-0.05f, 0), new(-0.10f, 0.35f), new(-0.07f, 0.70f), new(0.06f, 1.02f), new(0.30f, 1.26f), new(0.22f, 0.95f), new(0.13f, 0.65f),
            new(0.08f, 0.35f), new(0.06f, 0)];
        Vector2[] core = [new(-0.02f, 0), new(-0.05f, 0.35f), new(-0.02f, 0.66f), new(0.12f, 1.0f), new(0.04f, 0.62f), new(0.02f, 0.35f), new(0.02f, 0)];
        s.Use(Paint.Metal("#EAFBF4")).Plate(steel, halfThickness: 0.045f, position: grip.Ahead(0.16f), Turned(forward: 90), ridgeStart: new(0, 0.05f),
            ridgeEnd: new(0.07f, 0.85f), isSharp: true);
        s.Use(Paint.Light("#5FE8C0", glow: 0.8f), outline: 0).Plate(core, halfThickness: 0.05f, position: grip.Ahead(0.2f), Turned(forward: 90),
            ridgeStart: new(0, 0.05f), ridgeEnd: new(0.03f, 0.7f));
    }
}
