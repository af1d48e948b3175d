using static Content.MonsterParts;

namespace Content;

/// <summary>Fizzle, the bomber of the sunken garden: a small mole that looks up in fear at the large bomb over its head.</summary>
public static class FizzleRecipe
{
    private const string PaleSkin = "#FFD0B8";

    private static readonly Paint Fur = Paint.Fade(top: "#FF8A6A", bottom: "#B5404E"), Iron = Paint.Metal("#5A3566", shine: 0.9f);

    /// <summary>The mole is all head.</summary>
    private static readonly Oval Head = new(Up(0.31f).Ahead(0.08f), width: 0.54f, height: 0.46f, depth: 0.50f);

    private static readonly Oval Bomb = new(Up(0.86f).Back(0.12f), radius: 0.37f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).Boots("#7A2440", legOffset: 0.12f, size: 1.1f);
        s.On(Bone.Body, pivot: Up(0.14f));
        s.Use(Fur).Ball(Head, taper: -0.08f, steps: 6);
        s.BothSides(() => Eye(s));
        Snout(s);
        s.BothSides(() => Arm(s));

        s.On(Bone.Tool, pivot: Up(0.52f).Back(0.10f)); // MonsterBlows.LeapWithBomb makes the bomb pulse
        s.Use(Iron).Ball(Bomb, steps: 7);
        YellowBand(s);
        Skull(s);
        Fuse(s);
        return s;
    }

    /// <summary>A wide glowing eye in a dark socket. The pupil looks up to the bomb.</summary>
    private static void Eye(Sculpt s) => s
        .Use(Dark, outline: 0).Spot(Head, Toward(left: 25, up: 12), width: 0.176f, height: 0.192f, thickness: 0.06f)
        .Use(EyeGlow, outline: 0).Spot(Head, Toward(left: 25, up: 12), width: 0.144f, height: 0.16f, thickness: 0.05f, lift: 0.018f)
        .Use(Dark, outline: 0).Spot(Head, Toward(left: 20, up: 20), width: 0.048f, height: 0.06f, thickness: 0.024f, lift: 0.042f);

    /// <summary>A pale snout with a pink nose, and a large tooth below it.</summary>
    private static void Snout(Sculpt s) => s
        .Use(PaleSkin).Ball(Head.Down(0.07f).Ahead(0.23f), width: 0.17f, height: 0.12f, depth: 0.16f)
        .Use("#E8366A").Ball(Head.Down(0.045f).Ahead(0.31f), width: 0.09f, height: 0.076f, depth: 0.07f)
        .Use("#FFF6E0", outline: 0).Ball(Head.Down(0.145f).Ahead(0.215f), width: 0.08f, height: 0.07f, depth: 0.04f, box: 0.5f);

    /// <summary>An arm that holds up the bomb.</summary>
    private static void Arm(Sculpt s) => s
        .Use(Fur).Tube([
            (Left(0.22f).Up(0.30f).Ahead(0.02f), radius: 0.07f),
            (Left(0.38f).Up(0.40f).Ahead(0.02f), 0.06f),
            (Left(0.34f).Up(0.60f).Ahead(0.02f), 0.07f),
        ])
        .Use(PaleSkin).Ball(Left(0.335f).Up(0.64f).Ahead(0.03f), width: 0.14f, height: 0.16f, depth: 0.16f);

    /// <summary>A band around the bomb, a little askew.</summary>
    private static void YellowBand(Sculpt s) => s.Use("#FFC64B")
        .Lathe([(radius: 0.36f, height: -0.05f), (0.385f, -0.03f), (0.385f, 0.03f), (0.36f, 0.05f)], Bomb, Turned(forward: 18, leanRight: 16), sides: 18);

    /// <summary>A pale skull, painted on the upper half of the bomb so that it shows from above: head, jaw and two eyes.</summary>
    private static void Skull(Sculpt s) => s
        .Use("#FFF3DC", outline: 0)
        .Spot(Bomb, Toward(right: 4, up: 40), width: 0.27f, height: 0.23f, thickness: 0.06f)
        .Spot(Bomb, Toward(right: 4, up: 21), width: 0.16f, height: 0.14f, thickness: 0.06f)
        .Use(Dark, outline: 0)
        .Spot(Bomb, Toward(left: 5, up: 38), width: 0.076f, height: 0.09f, thickness: 0.04f, lift: 0.025f)
        .Spot(Bomb, Toward(right: 13, up: 38), width: 0.076f, height: 0.09f, thickness: 0.04f, lift: 0.025f);

    /// <summary>An iron cap with a fuse that bends back, and a spark at its end.</summary>
    private static void Fuse(Sculpt s) => s
        .Use(Iron).Lathe([(radius: 0.02f, height: 0.08f), (0.11f, 0.07f), (0.12f, -0.03f)], Bomb.Up(0.36f).Back(0.10f), Turned(back: 16), sides: 10)
        .Use(Paint.Fade(top: "#FFE2B0", bottom: "#C98A5A")).Tube([
            (Bomb.Up(0.40f).Back(0.11f), radius: 0.03f),
            (Bomb.Left(0.02f).Up(0.54f).Back(0.17f), 0.03f),
            (Bomb.Left(0.14f).Up(0.60f).Back(0.26f), 0.03f),
            (Bomb.Left(0.24f).Up(0.54f).Back(0.30f), 0.03f),
        ], steps: 2)
        .Use(Paint.Light("#FF6A2A")).Ball(Bomb.Left(0.26f).Up(0.54f).Back(0.30f), radius: 0.085f)
        .Use(Paint.Light("#FFF6B8"), outline: 0).Ball(Bomb.Left(0.26f).Up(0.56f).Back(0.27f), radius: 0.055f);
}
