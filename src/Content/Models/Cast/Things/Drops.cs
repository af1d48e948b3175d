using static Content.ThingPaints;

namespace Content;

/// <summary>Drops, which players collect in battle. All are half a unit large, turn their flat side to the player and have a colour of their own.</summary>
public static class DropRecipes
{
    private static readonly Vector3 Middle = Up(0.30f);

    private static Sculpt Drop(float detail) => new Sculpt(detail).On(Bone.Body, pivot: Middle);

    /// <summary>A gold coin with a star on both sides.</summary>
    public static Sculpt Coin(float detail)
    {
        var star = Parts.Star(points: 5, radius: 0.135f, innerRadius: 0.065f);
        return Drop(detail)
            .Use(Gold).Disc(Middle, radius: 0.24f, halfThickness: 0.05f, direction: Ahead(1), sides: 20)
            .Ring(Middle, radius: 0.225f, tubeRadius: 0.042f, direction: Ahead(1), sides: 20)
            .Use(PaleGold).Plate(star, halfThickness: 0.05f, position: Middle.Down(0.005f).Ahead(0.04f))
            .Plate(star, halfThickness: 0.05f, position: Middle.Down(0.005f).Back(0.04f));
    }

    /// <summary>A violet gem with three rings of facets, which are paler further up.</summary>
    public static Sculpt Gem(float detail)
    {
        const string violet = "#8A4AF0";
        var rotation = Turned(left: 22.5f); // so that a facet faces ahead, not an edge
        var s = Drop(detail);

        // Smooth and a little smaller: draws the ink line.
        s.Use(violet).Add(Solid.Lathe([new(0, -0.265f), new(0.245f, 0.06f), new(0.147f, 0.175f), new(0, 0.18f)], sides: 8, steps: 1), Middle,
            size: Vector3.One, rotation);

        Vector2 bottom = new(0, -0.27f), girdle = new(0.25f, 0.06f), table = new(0.15f, 0.18f), top = new(0, 0.185f);
        Facets(violet, from: bottom, to: girdle);
        Facets("#C99AFF", from: girdle, to: table);
        Facets("#F4E6FF", from: table, to: top);
        return s;

        void Facets(string colour, Vector2 from, Vector2 to) => s.Use(Paint.Metal(colour), outline: 0)
            .Add(Solid.Lathe([from, to], sides: 8, steps: 1), Middle, size: Vector3.One, rotation, flatShade: true);
    }

    /// <summary>Experience: a plump blue star, with a small bright one on both sides.</summary>
    public static Sculpt Star(float detail)
    {
        var light = Parts.Star(points: 5, radius: 0.15f, innerRadius: 0.08f);
        return Drop(detail)
            .Use(Paint.Fade(top: "#7FD6FF", bottom: "#2C92F5", glow: 0.35f))
            .Plate(Parts.Star(points: 5, radius: 0.29f, innerRadius: 0.155f), halfThickness: 0.11f, position: Middle)
            .Use(Paint.Light("#E4F6FF", glow: 0.9f), outline: 0).Plate(light, halfThickness: 0.06f, position: Middle.Ahead(0.075f))
            .Plate(light, halfThickness: 0.06f, position: Middle.Back(0.075f));
    }

    /// <summary>Health: a red heart with a white cross.</summary>
    public static Sculpt Life(float detail)
    {
        var cross = Middle.Up(0.02f).Ahead(0.125f);
        return Drop(detail)
            .Use(Paint.Fade(top: "#FF8A9E", bottom: "#E8385E", shine: 1)).Plate(Parts.Heart(0.27f), halfThickness: 0.13f, position: Middle.Up(0.02f))
            .Use("#FFFFFF", outline: 0).Ball(cross, width: 0.07f, height: 0.21f, depth: 0.05f, box: 0.6f, steps: 3)
            .Ball(cross, width: 0.21f, height: 0.07f, depth: 0.05f, box: 0.6f, steps: 3);
    }

    /// <summary>A red horseshoe magnet with white ends, over which two sparks jump.</summary>
    public static Sculpt Magnet(float detail)
    {
        var s = Drop(detail);
        s.Use(Paint.Fade(top: "#F0504E", bottom: "#B02A4E", shine: 0.7f)).Tube([
            (Right(0.17f).Up(0.38f), radius: 0.085f),
            (Right(0.18f).Up(0.24f), 0.085f),
            (Right(0.10f).Up(0.11f), 0.085f),
            (Left(0.10f).Up(0.11f), 0.085f),
            (Left(0.18f).Up(0.24f), 0.085f),
            (Left(0.17f).Up(0.38f), 0.085f),
        ], steps: 3);
        s.Use(Paint.Metal("#F4F0FF")).BothSides(() => s.Tube([(Left(0.17f).Up(0.38f), radius: 0.092f), (Left(0.165f).Up(0.48f), 0.092f)]));

        s.Use(Paint.Light("#FFE65A", glow: 0.9f));
        Spark(side: 1);
        Spark(side: -1);
        return s;

        // Both sparks lean outwards: a size of -1 mirrors the right one.
        void Spark(float side)
        {
            Vector2[] bolt = [new(-0.02f, 0), new(0.05f, 0.06f), new(0.01f, 0.07f), new(0.07f, 0.17f), new(-0.03f, 0.08f), new(0.01f, 0.07f),
                new(-0.05f, 0.02f)];
            s.Add(Solid.Plate(bolt, halfThickness: 0.02f), Left(side * 0.17f).Up(0.57f), size: new(side, 1, 1));
        }
    }

    /// <summary>A round blue bomb with a star. Its fuse burns.</summary>
    public static Sculpt Bomb(float detail) => Drop(detail)
        .Use(Paint.Fade(top: "#5A6AC8", bottom: "#262C6E", shine: 1)).Ball(Middle.Down(0.03f), radius: 0.235f, steps: 6)
        .Use(Gold) // the neck, from which the fuse comes
        .Lathe([(radius: 0.03f, height: 0.07f), (0.085f, 0.06f), (0.09f, -0.02f)], Middle.Left(0.07f).Up(0.20f), Turned(leanLeft: 20), sides: 10, steps: 1)
        .Use(Paint.Light("#FFE27A", glow: 0.5f))
        .Plate(Parts.Star(points: 5, radius: 0.125f, innerRadius: 0.06f), halfThickness: 0.05f, position: Middle.Right(0.02f).Down(0.03f).Ahead(0.205f),
            rotation: Turned(right: 6))
        .Use("#FFF3DC").Tube([
            (Middle.Left(0.09f).Up(0.25f), radius: 0.022f),
            (Middle.Left(0.14f).Up(0.36f), 0.022f),
            (Middle.Left(0.25f).Up(0.36f), 0.022f),
        ], sides: 6, steps: 3)
        .Use(Paint.Light("#FF8A3A")) // the spark at its end
        .Plate(Parts.Star(points: 6, radius: 0.095f, innerRadius: 0.05f), halfThickness: 0.04f, position: Middle.Left(0.27f).Up(0.36f));

    /// <summary>Fury: a round flask with a glowing brew, a cork, and a flame on its front.</summary>
    public static Sculpt Flask(float detail)
    {
        Vector2[] flame = [new(0.01f, 0.14f), new(0.03f, 0.07f), new(0.075f, 0.015f), new(0.065f, -0.06f), new(0, -0.09f), new(-0.065f, -0.06f),
            new(-0.07f, 0.03f), new(-0.03f, 0.05f)];
        return Drop(detail)
            .Use(Paint.Fade(top: "#FFB03A", bottom: "#F0402E", glow: 0.45f)).Ball(Middle.Down(0.06f), width: 0.45f, height: 0.42f, depth: 0.40f, steps: 6)
            .Use(Paint.Fade(top: "#FFF6E4", bottom: "#FFD0B0", shine: 1)) // neck
            .Lathe([(radius: 0.17f, height: 0.06f), (0.10f, 0.13f), (0.075f, 0.20f), (0.085f, 0.25f), (0.02f, 0.25f)], Middle, sides: 14)
            .Use(Gold).Ring(Middle.Up(0.135f), radius: 0.10f, tubeRadius: 0.026f, sides: 12)
            .Use("#A8603A").Tube([(Middle.Up(0.24f), radius: 0.06f), (Middle.Up(0.31f), 0.07f)]) // cork
            .Use(Paint.Light("#FFF3A0"), outline: 0)
            .Plate(flame, halfThickness: 0.05f, position: Middle.Down(0.055f).Ahead(0.19f), rotation: Turned(back: 10));
    }
}
