using static Content.MonsterParts;

namespace Content;

/// <summary>Steamer, the bomber of the clockwork ruin: a copper kettle on two feet that is about to boil over.</summary>
public static class SteamerRecipe
{
    /// <summary>The kettle without its lid and spout.</summary>
    private static readonly Oval Pot = new(Up(0.40f), width: 0.74f, height: 0.60f, depth: 0.70f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).Boots(Iron, legOffset: 0.16f, size: 1.1f);
        s.On(Bone.Body, pivot: Up(0.12f));
        Kettle(s);
        Mouth(s);
        Spout(s);
        Handle(s);
        Lid(s.On(Bone.Head, pivot: Up(0.66f).Back(0.04f))); // MonsterBlows.Explode makes it rattle
        return s;
    }

    /// <summary>A copper kettle with angry eyes, a brass ring around its foot and another around its opening.</summary>
    private static void Kettle(Sculpt s)
    {
        s.Use(Copper).Ball(Pot, box: 0.1f, taper: -0.08f, steps: 7)
            .AngryEyes(Pot, eyes: Toward(left: 24, up: 18), radius: 0.085f, brow: Iron);
        s.Use(Brass)
            .Lathe([(radius: 0.33f, height: -0.03f), (0.375f, -0.02f), (0.37f, 0.03f), (0.32f, 0.03f)], Up(0.20f), size: new(1, 1, 0.95f))
            .Lathe([(radius: 0.16f, height: 0.62f), (0.25f, 0.63f), (0.235f, 0.69f), (0.15f, 0.69f)], Back(0.02f));
    }

    /// <summary>A grate with fire behind it.</summary>
    private static void Mouth(Sculpt s)
    {
        s.Use(Dark, outline: 0).Spot(Pot, Toward(down: 12), width: 0.31f, height: 0.156f, thickness: 0.06f);
        s.Use(Paint.Light("#FF7A2A"), outline: 0).Spot(Pot, Toward(down: 12), width: 0.26f, height: 0.112f, thickness: 0.06f, lift: 0.012f);
        s.Use(Dark, outline: 0);
        for (var bar = -1; bar < 2; bar++)
            s.Spot(Pot, Toward(left: bar * 10, down: 12), width: 0.028f, height: 0.124f, thickness: 0.04f, lift: 0.034f);
    }

    /// <summary>A spout on the left that bends up, with a brass end.</summary>
    private static void Spout(Sculpt s) => s
        .Use(Copper).Tube([
            (Left(0.30f).Up(0.36f).Ahead(0.02f), radius: 0.13f),
            (Left(0.50f).Up(0.42f).Ahead(0.04f), 0.10f),
            (Left(0.54f).Up(0.60f).Ahead(0.06f), 0.075f),
            (Left(0.66f).Up(0.72f).Ahead(0.08f), 0.06f),
        ])
        .Use(Brass).Tube([(Left(0.64f).Up(0.70f).Ahead(0.08f), radius: 0.085f), (Left(0.69f).Up(0.75f).Ahead(0.085f), 0.09f)]);

    /// <summary>An iron handle above the lid, with a red grip.</summary>
    private static void Handle(Sculpt s) => s
        .Use(Iron).Tube([
            (Right(0.28f).Up(0.56f).Back(0.08f), radius: 0.035f),
            (Right(0.34f).Up(0.82f).Back(0.12f), 0.04f),
            (Right(0.16f).Up(1.02f).Back(0.14f), 0.04f),
            (Left(0.16f).Up(1.02f).Back(0.14f), 0.04f),
            (Left(0.34f).Up(0.82f).Back(0.12f), 0.04f),
            (Left(0.28f).Up(0.56f).Back(0.08f), 0.035f),
        ])
        .Use(Lacquer).Tube([(Right(0.15f).Up(1.025f).Back(0.14f), radius: 0.07f), (Left(0.15f).Up(1.025f).Back(0.14f), 0.07f)]);

    /// <summary>A copper lid with a red knob.</summary>
    private static void Lid(Sculpt s) => s
        .Use(Copper).Lathe([(radius: 0, height: 0.12f), (0.14f, 0.09f), (0.215f, 0), (0.12f, -0.02f)], Up(0.69f).Back(0.02f), sides: 14)
        .Use(Lacquer).Ball(Up(0.85f).Back(0.02f), radius: 0.065f);
}
