namespace Content;

/// <summary>Wick, whom Waxwell summons: the stub of a candle on two feet, with a flame on its head.</summary>
public static class WickRecipe
{
    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).Boots("#B2306A", legOffset: 0.09f, size: 0.8f);
        s.On(Bone.Body, pivot: Up(0.08f));
        Face(s);
        MoltenWax(s);
        CandleFlame(s.On(Bone.Hair, pivot: Up(0.48f)));
        return s;
    }

    /// <summary>The stub is the whole body.</summary>
    private static void Face(Sculpt s)
    {
        Oval stub = new(Up(0.28f), width: 0.40f, height: 0.40f, depth: 0.38f);
        s.Use(Paint.Fade(top: "#FFF3D6", bottom: "#F2A98A")).Ball(stub, box: 0.35f, taper: -0.1f)
            .AngryEyes(stub, eyes: Toward(left: 27, up: 16), radius: 0.064f, brow: "#D0603A");
    }

    /// <summary>A rim of white wax on the head, and two drops that have run down from it.</summary>
    private static void MoltenWax(Sculpt s) => s.Use("#FFFBEE")
        .Lathe([(radius: 0, height: 0.02f), (0.12f, 0.015f), (0.185f, 0.04f), (0.20f, -0.02f), (0.1f, -0.04f)], Up(0.455f), sides: 12)
        .Tube([(Right(0.17f).Up(0.44f).Ahead(0.06f), radius: 0.045f), (Right(0.20f).Up(0.26f).Ahead(0.07f), 0.055f)])
        .Tube([(Left(0.12f).Up(0.44f).Back(0.13f), radius: 0.045f), (Left(0.14f).Up(0.22f).Back(0.16f), 0.055f)]);

    /// <summary>An orange flame, with a pale core in front of it.</summary>
    private static void CandleFlame(Sculpt s) => s
        .Use(Paint.Fade(top: "#FFD24A", bottom: "#FF5E3A", glow: 0.95f), outline: 0.7f).Tube([
            (Up(0.47f), radius: 0.06f),
            (Left(0.02f).Up(0.58f), 0.095f),
            (Right(0.02f).Up(0.70f).Back(0.02f), 0.06f),
            (Left(0.02f).Up(0.84f).Back(0.05f), 0.006f),
        ], steps: 2)
        .Use(Paint.Light("#FFF6B8"), outline: 0).Tube([
            (Up(0.50f).Ahead(0.045f), radius: 0.03f),
            (Left(0.01f).Up(0.58f).Ahead(0.06f), 0.05f),
            (Up(0.68f).Ahead(0.03f), 0.006f),
        ], steps: 2);
}
