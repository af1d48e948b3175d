using static Content.ThingPaints;

namespace Content;

/// <summary>The music box, artifact of the future: a pink box with a mirror in its open lid, a white swan that turns on it, and a crank at its left.</summary>
public static class MusicBoxRecipe
{
    private static readonly Paint Lacquer = Paint.Fade(top: "#FF8AA8", bottom: "#B03A78", shine: 0.6f),
        Velvet = Paint.Fade(top: "#8A4AC0", bottom: "#4A2480"), White = Paint.Fade(top: "#FFFFFF", bottom: "#F0D8EC");

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail);
        s.On(Bone.Body);
        Case(s);
        PearlsAndFeet(s);

        s.On(ThingMoves.Lid, pivot: Up(0.40f).Back(0.30f));
        LidWithMirror(s);

        s.On(ThingMoves.Swan, pivot: Up(0.44f).Ahead(0.02f));
        Swan(s);
        SwanWing(s, side: 1);
        SwanWing(s, side: -1);
        s.Use(Gold).Ring(Up(0.985f).Ahead(0.16f), radius: 0.04f, tubeRadius: 0.014f, direction: Up(1).Ahead(0.2f), sides: 8); // crown

        s.On(ThingMoves.Crank, pivot: Left(0.46f).Up(0.22f));
        Crank(s);
        return s;
    }

    /// <summary>A case with eight sides between two golden rims, lined with velvet.</summary>
    private static void Case(Sculpt s)
    {
        s.Use(Lacquer);
        Octagon([new(0.10f, 0.06f), new(0.40f, 0.06f), new(0.43f, 0.12f), new(0.43f, 0.34f), new(0.40f, 0.38f), new(0.10f, 0.38f)]);
        s.Use(Gold);
        Octagon([new(0.36f, 0.02f), new(0.47f, 0.03f), new(0.47f, 0.09f), new(0.36f, 0.10f)]);
        Octagon([new(0.36f, 0.35f), new(0.46f, 0.35f), new(0.46f, 0.40f), new(0.36f, 0.41f)]);
        s.Use(Velvet).Disc(Up(0.40f), radius: 0.36f, halfThickness: 0.02f, direction: Up(1));

        // Sculpt.Lathe would adapt the number of sides to the detail, and the pearls would no longer lie on them.
        void Octagon(Vector2[] profile) => s.Add(Solid.Lathe(profile, sides: 8, steps: 1), default, size: Vector3.One, Turned(left: 22.5f));
    }

    /// <summary>A pearl on each side of the case, and a foot below it.</summary>
    private static void PearlsAndFeet(Sculpt s)
    {
        foreach (var side in Compass.Spokes(count: 8))
            s.Use(PaleGold, outline: 0).Ball(side.At(radius: 0.405f, height: 0.22f), width: 0.07f, height: 0.12f, depth: 0.07f, steps: 3)
                .Use(Gold).Ball(side.At(radius: 0.44f, height: 0.03f), width: 0.11f, height: 0.08f, depth: 0.11f);
    }

    /// <summary>The lid stands open behind the swan and leans back a little.</summary>
    private static void LidWithMirror(Sculpt s)
    {
        var direction = Up(0.22f).Ahead(1);
        s.Use(Lacquer).Disc(Up(0.82f).Back(0.44f), radius: 0.44f, halfThickness: 0.05f, direction, sides: 8);
        s.Use(Gold).Ring(Up(0.82f).Back(0.44f), radius: 0.42f, tubeRadius: 0.04f, direction);
        s.Use(Paint.Fade(top: "#EAFBFF", bottom: "#9AC8F0", shine: 1)).Disc(Up(0.83f).Back(0.40f), radius: 0.33f, halfThickness: 0.025f, direction);
    }

    /// <summary>The swan stands on a silver disc. Its neck is bent like an S.</summary>
    private static void Swan(Sculpt s)
    {
        s.Use(Paint.Metal("#E8E4F8")).Disc(Up(0.44f).Ahead(0.02f), radius: 0.21f, halfThickness: 0.025f, direction: Up(1), sides: 14);
        s.Use(White).Ball(Up(0.56f), width: 0.26f, height: 0.20f, depth: 0.36f)
            .Tube([
                (Up(0.58f).Ahead(0.12f), radius: 0.055f),
                (Up(0.72f).Ahead(0.19f), 0.042f),
                (Up(0.86f).Ahead(0.11f), 0.042f),
                (Up(0.90f).Ahead(0.18f), 0.06f), // head
            ], steps: 3);
        s.Use("#FF9A4A").Ball(Up(0.89f).Ahead(0.255f), width: 0.05f, height: 0.04f, depth: 0.09f); // beak
        s.Use("#2A1636", outline: 0).BothSides(() => s.Ball(Left(0.048f).Up(0.915f).Ahead(0.20f), radius: 0.013f)); // eyes
    }

    /// <summary>A raised wing.</summary>
    /// <param name="side">1 for the left wing, -1 for the right one.</param>
    private static void SwanWing(Sculpt s, float side) => s.Use(White).Tube([
        (Left(side * 0.08f).Up(0.60f).Ahead(0.08f), radius: 0.05f),
        (Left(side * 0.17f).Up(0.70f).Back(0.06f), 0.085f),
        (Left(side * 0.13f).Up(0.80f).Back(0.22f), 0.01f),
    ], thickness: 0.5f, up: Left(1));

    private static void Crank(Sculpt s) => s
        .Use(Gold).Tube([(Left(0.42f).Up(0.22f), radius: 0.028f), (Left(0.56f).Up(0.22f), 0.028f), (Left(0.56f).Up(0.36f), 0.026f)], sides: 6, steps: 1)
        .Use(Velvet).Ball(Left(0.60f).Up(0.37f), width: 0.12f, height: 0.09f, depth: 0.09f);
}
