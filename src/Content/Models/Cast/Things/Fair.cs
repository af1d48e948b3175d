using static Content.FairWheel;
using static Content.ThingPaints;

namespace Content;

/// <summary>What players throw at the wheels of the fair, what they hit there, and what they win.</summary>
public static class FairRecipes
{
    /// <summary>The player's blade, with a blue grip.</summary>
    public static Sculpt Blade(float detail) => Blade(detail, grip: Paint.Fade(top: "#5F8CF5", bottom: "#2F49B8"), cord: "#FFF3DA");

    /// <summary>A blade with a red grip, which is stuck in the wheel from the beginning, as an obstacle.</summary>
    public static Sculpt OldBlade(float detail) => Blade(detail, grip: Paint.Fade(top: "#E8413F", bottom: "#94203E"), cord: "#FFC64B");

    /// <summary>A blade that points up. The part above its origin goes into the wood.</summary>
    private static Sculpt Blade(float detail, Paint grip, string cord)
    {
        // Outline of the steel (left, up): from the point down its left edge to the guard, and up its right edge.
        Vector2[] outline = [new(0, 0.44f), new(0.1f, 0.2f), new(0.125f, -0.06f), new(0.085f, -0.3f), new(-0.085f, -0.3f), new(-0.125f, -0.06f),
            new(-0.1f, 0.2f)];
        var steel = Solid.Plate(outline, halfThickness: 0.05f, ridgeStart: new(0, -0.28f), ridgeEnd: new(0, 0.3f), isSharp: true);
        var s = new Sculpt(detail)
            .Use(Paint.Fade(top: "#F6FAFF", bottom: "#9FB4DA", shine: 1)).Faceted(steel, position: default)
            .Use(Gold).Ball(Down(0.32f), width: 0.30f, height: 0.10f, depth: 0.15f, box: 0.6f, steps: 4) // guard
            .Use(grip).Tube([(Down(0.36f), radius: 0.062f), (Down(0.56f), 0.078f), (Down(0.78f), 0.066f)], sides: 10, steps: 2);

        // A cord is wound around the grip three times, a little askew.
        s.Use(cord, outline: 0);
        foreach (var depth in new[] { 0.47f, 0.57f, 0.67f })
            s.Ring(Down(depth), radius: 0.074f, tubeRadius: 0.014f, direction: Up(1).Left(0.25f), sides: 12);

        return s.Use(Gold).Ball(Down(0.83f), width: 0.19f, height: 0.15f, depth: 0.17f, steps: 5); // pommel
    }

    /// <summary>A red apple with a spot of light, a stalk and a leaf.</summary>
    public static Sculpt Apple(float detail) => new Sculpt(detail)
        .Use(Paint.Fade(top: "#FF6A4E", bottom: "#C8203E", shine: 0.7f))
        .Lathe([(radius: 0, height: 0.13f), (0.07f, 0.175f), (0.16f, 0.15f), (0.215f, 0.02f), (0.16f, -0.14f), (0.07f, -0.185f), (0, -0.16f)], sides: 18)
        .Use("#FFD0B8", outline: 0) // light
        .Ball(Right(0.1f).Up(0.09f).Ahead(0.165f), width: 0.07f, height: 0.10f, depth: 0.04f, Turned(right: 30, leanRight: 20))
        .Use("#7A4A38").Tube([(Up(0.12f), radius: 0.022f), (Left(0.03f).Up(0.26f), 0.026f)], sides: 6)
        .Use(Paint.Grow(root: "#4E9A4A", tip: "#B8F07A")).Tube([
            (Left(0.03f).Up(0.2f).Ahead(0.01f), radius: 0.02f),
            (Left(0.13f).Up(0.27f).Ahead(0.03f), 0.06f),
            (Left(0.22f).Up(0.24f).Ahead(0.03f), 0.01f),
        ], thickness: 0.4f, up: Ahead(1));

    /// <summary>Half an apple, its cut side facing left: peel, flesh and two pips.</summary>
    public static Sculpt AppleHalf(float detail) => new Sculpt(detail)
        .Use(Scarlet).Lathe([(radius: 0, height: 0.1f), (0.12f, 0.07f), (0.2f, 0), (0.2f, -0.02f), (0, -0.02f)], rotation: Turned(leanRight: 90),
            sides: 18, steps: 1)
        .Use(Ivory).Disc(Left(0.02f), radius: 0.185f, halfThickness: 0.016f, direction: Left(1), sides: 18)
        .Use("#6A3A2A", outline: 0).Ball(Left(0.04f).Up(0.02f).Ahead(0.045f), width: 0.02f, height: 0.07f, depth: 0.036f)
        .Ball(Left(0.04f).Up(0.02f).Back(0.045f), width: 0.02f, height: 0.07f, depth: 0.036f);

    /// <summary>The prize for bursting a large wheel: a golden cup with two handles and a star, on a scarlet foot.</summary>
    public static Sculpt Cup(float detail)
    {
        var s = new Sculpt(detail);
        s.Use(Scarlet).Lathe([(radius: 0, height: -0.7f), (0.56f, -0.7f), (0.6f, -0.74f), (0.66f, -1.02f), (0.62f, -1.06f), (0, -1.06f)], sides: 24, steps: 1);
        s.Use(Gold).BothSides(() => s.Tube([ // handles
            (Left(0.7f).Up(0.68f), radius: 0.07f),
            (Left(1.16f).Up(0.72f), 0.09f),
            (Left(1.08f).Up(0.2f), 0.09f),
            (Left(0.5f).Down(0.06f), 0.06f),
        ]));

        // The profile of the cup goes from the middle of the bowl over its rim and down to the foot.
        s.Lathe([(radius: 0, height: 0.5f), (0.72f, 0.84f), (0.86f, 0.9f), (0.8f, 0.78f), (0.72f, 0.3f), (0.46f, -0.12f), (0.14f, -0.32f), (0.14f, -0.48f),
            (0.46f, -0.7f), (0, -0.72f)], sides: 28);
        var star = Parts.Star(points: 5, radius: 0.36f, innerRadius: 0.17f);
        return s.Use(Scarlet).Plate(star, halfThickness: 0.1f, position: Up(0.36f).Ahead(0.7f), rotation: Turned(forward: 8));
    }
}
