namespace Content;

/// <summary>Blaze in midwinter: a white dress, a cape as green as a fir, and a wreath with burning candles.</summary>
public static class YuleBlazeRecipe
{
    private const string Skin = "#F2B98C", Brown = "#6B3A34";

    private static readonly Paint FirGreen = Paint.Fade(top: "#3E9A5A", bottom: "#1F6048"), White = Paint.Fade(top: "#FFFFFF", bottom: "#F0DCD4"),
        Red = Paint.Fade(top: "#F0452F", bottom: "#B3242E");

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).HeroPivots()
            .Legs(trousers: "#8E2C38", boots: Brown, cuffs: White)
            .Arms(sleeve: White, glove: Brown, cuff: White)
            .CopyParts(BlazeRecipe.Build(detail), Bone.Tool, Bone.HandL); // the pistols

        s.On(Bone.Body);
        Dress(s);
        ShoulderCape(s);
        s.Cape(FirGreen, length: 0.62f, spread: 0.46f, cut: 0.05f);

        s.Face(Skin, iris: "#F07A1E", brow: "#3A1C2A", tilt: 9).LaughingMouth();
        Fringe(s);
        LooseHair(s);
        Wreath(s);
        Candles(s);
        return s;
    }

    /// <summary>A white dress. The end of its red sash hangs down in front.</summary>
    private static void Dress(Sculpt s) => s
        .Use(White).Lathe([(radius: 0.12f, height: 0.80f), (0.235f, 0.68f), (0.22f, 0.52f), (0.32f, 0.26f), (0.26f, 0.25f)])
        .Use(Red).Lathe([(radius: 0.19f, height: 0.46f), (0.25f, 0.47f), (0.245f, 0.55f), (0.19f, 0.56f)], steps: 1)
        .Tube([
            (Left(0.08f).Up(0.50f).Ahead(0.22f), radius: 0.04f),
            (Left(0.12f).Up(0.38f).Ahead(0.28f), 0.055f),
            (Left(0.13f).Up(0.28f).Ahead(0.31f), 0.05f),
        ], thickness: 0.4f, up: Ahead(1), steps: 2);

    /// <summary>A short cape around the shoulders, with white fur at its edge and a golden clasp.</summary>
    private static void ShoulderCape(Sculpt s)
    {
        var flat = new Vector3(1, 1, 0.80f); // less deep than wide
        s.Use(FirGreen).Lathe([(radius: 0.14f, height: 0.86f), (0.27f, 0.78f), (0.35f, 0.64f), (0.29f, 0.65f)], Ahead(0.05f), size: flat);
        s.Use(White).Lathe([(radius: 0.31f, height: 0.60f), (0.375f, 0.60f), (0.36f, 0.68f), (0.30f, 0.69f)], Ahead(0.05f), size: flat);
        s.Use(Paint.Metal("#FFC64B")).Ball(Up(0.76f).Ahead(0.28f), radius: 0.06f);
    }

    /// <summary>Dark hair that parts above the forehead, and a lock at each temple.</summary>
    private static void Fringe(Sculpt s) => s
        .Hair(Paint.Fade(top: "#5A2A3A", bottom: "#341828"))
        .Use(Paint.Grow(root: "#3A1C2C", tip: "#7A3A44"))
        .Strand(from: Toward(right: 20, up: 58), to: Toward(left: 22, up: 15), width: 0.26f)
        .Strand(from: Toward(left: 10, up: 60), to: Toward(right: 26, up: 13), width: 0.28f)
        .Strand(from: Toward(right: 40, up: 52), to: Toward(right: 56), width: 0.24f)
        .Strand(from: Toward(left: 45, up: 52), to: Toward(left: 58, up: 2), width: 0.24f)
        .Strand(from: Toward(left: 70, up: 45), to: Toward(left: 84, down: 36), width: 0.22f, flick: 0.14f)
        .Strand(from: Toward(right: 70, up: 45), to: Toward(right: 84, down: 36), width: 0.22f, flick: 0.14f);

    /// <summary>The hair behind is loose, because the wreath replaces the burning plait.</summary>
    private static void LooseHair(Sculpt s) => s
        .Use(Paint.Grow(root: "#3A1C2C", tip: "#8E4A4C"))
        .BothSides(() => s
            .Strand(from: Toward(left: 105, up: 20), to: Toward(left: 112, down: 44), width: 0.32f, flick: 0.16f)
            .Strand(from: Toward(left: 138, up: 24), to: Toward(left: 142, down: 46), width: 0.32f, flick: 0.18f))
        .Strand(from: Toward(left: 180, up: 24), to: Toward(left: 180, down: 48), width: 0.36f, flick: 0.20f);

    /// <summary>14 twigs of fir overlap each other around the head. Every second one lies flat and has a red berry; the others stick up.</summary>
    private static void Wreath(Sculpt s)
    {
        for (var i = 0; i < 14; i++)
        {
            var angle = i * MathF.Tau / 14;
            var isFlat = i % 2 == 0;
            s.Use(Paint.Grow(root: "#1F6048", tip: "#6CCB6A")).Tube([
                (OnWreath(angle, radius: 0.37f, height: 0), radius: 0.09f),
                (OnWreath(angle + 0.3f, radius: 0.41f, height: 0.03f), 0.095f),
                (OnWreath(angle + 0.62f, radius: isFlat ? 0.50f : 0.42f, height: isFlat ? 0 : 0.09f), 0.008f),
            ], sides: 6, steps: 2);
            if (isFlat) s.Use(Red).Ball(OnWreath(angle + 0.2f, radius: 0.48f, height: 0.03f), radius: 0.045f, steps: 2);
        }
    }

    /// <summary>Seven white candles, long and short by turns, with tall flames.</summary>
    private static void Candles(Sculpt s)
    {
        for (var i = 0; i < 7; i++)
        {
            var foot = OnWreath((i + 0.5f) * MathF.Tau / 7, radius: 0.38f, height: 0.02f);
            var height = i % 2 == 0 ? 0.20f : 0.26f;
            s.Use(White).Tube([(foot, radius: 0.048f), (foot.Up(height), 0.044f)], sides: 7);
            s.Use(Paint.Fade(top: "#FFF0A0", bottom: "#FF8A1E", glow: 0.9f)).Tube([
                (foot.Up(height + 0.05f), radius: 0.05f),
                (foot.Up(height + 0.13f), 0.062f),
                (foot.Left(0.02f).Up(height + 0.27f).Back(0.02f), 0.005f),
            ], sides: 7, steps: 2);
        }
    }

    /// <summary>A point on the wreath, which is higher behind than in front. The angle is in radians: 0 is ahead.</summary>
    private static Vector3 OnWreath(float angle, float radius, float height) => new(
        MathF.Sin(angle) * radius,
        1.47f + height - 0.10f * MathF.Cos(angle) + 0.10f, // 0.2 higher behind
        -0.09f + MathF.Cos(angle) * radius * 0.94f);
}
