using static Content.Masonry;

namespace Content;

/// <summary>The tannery, which makes leather: a great tent of hides on poles, and beside it a hide that dries on a frame.</summary>
public static class TanneryRecipe
{
    private static readonly Paint LightLeather = Paint.Fade(top: "#FFD9A0", bottom: "#E8A865");

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail, ink: Ink);
        Tent(s);
        Entrance(s);
        DryingFrame(s, Left(1.55f).Ahead(0.75f));
        return s.Barrel(Right(1.35f).Ahead(0.85f), size: 0.26f).Barrel(Right(1.0f).Ahead(1.2f), size: 0.2f);
    }

    /// <summary>A cone of leather with a light collar and a dark lower edge. The ends of five poles cross above it.</summary>
    private static void Tent(Sculpt s)
    {
        s.Use(Timber);
        foreach (var pole in Compass.Spokes(count: 5, firstYaw: 23))
            s.Tube([(pole.At(radius: 0.14f, height: 1.9f), radius: 0.05f), (pole.At(radius: -0.30f, height: 2.85f), 0.035f)]);

        s.Use(Paint.Fade(top: "#F0A860", bottom: "#A85E3A"))
            .Lathe([(radius: 0.10f, height: 2.35f), (0.34f, 1.85f), (0.72f, 1.1f), (1.12f, 0.45f), (1.38f, 0.02f), (1.2f, 0)], sides: 12, steps: 3)
            .Use(LightLeather).Lathe([(radius: 0.10f, height: 2.37f), (0.37f, 1.86f), (0.50f, 1.62f), (0.42f, 1.60f)], sides: 12)
            .Use(Paint.Fade(top: "#C86A3C", bottom: "#8A4630"))
            .Lathe([(radius: 1.14f, height: 0.44f), (1.28f, 0.22f), (1.42f, 0.02f), (1.2f, 0)], sides: 12, steps: 1);
    }

    /// <summary>A dark triangle that leans back with the wall, between two flaps of leather that a golden button holds together.</summary>
    private static void Entrance(Sculpt s)
    {
        s.Use(Dark, outline: 0)
            .Panel([(halfWidth: 0.36f, height: 0), (0, 1.05f)], halfDepth: 0.05f, bevel: 0.04f, Up(0.02f).Ahead(1.18f), Turned(back: 27));

        // The left flap, from the button to the ground, where it is widest. "Across" is -1 at the entrance and 1 at the other edge.
        s.BothSides(() => s.Use(LightLeather).Cloth((across, down) =>
        {
            float entrance = 0.04f + 0.36f * down, fromEntrance = 0.20f * (across + 1) * down;
            var ahead = 0.82f + 0.52f * down + 0.05f * (across + 1); // the wall slopes, and the outer edge stands off it
            return Left(entrance + fromEntrance).Up(1.10f - 1.05f * down).Ahead(ahead);
        }, halfThickness: 0.03f, columns: 3, rows: 6));
        s.Use(Gold).Ball(Up(1.22f).Ahead(0.80f), width: 0.24f, height: 0.24f, depth: 0.14f, Turned(back: 27));
    }

    /// <summary>A hide, stretched between two posts that lean back and a pole across them.</summary>
    /// <param name="position">The middle between the posts, on the ground.</param>
    private static void DryingFrame(Sculpt s, Vector3 position)
    {
        s.Use(Timber)
            .Tube([(position.Right(0.42f), radius: 0.05f), (position.Right(0.36f).Up(1.2f).Back(0.12f), 0.04f)])
            .Tube([(position.Left(0.42f), radius: 0.05f), (position.Left(0.36f).Up(1.2f).Back(0.12f), 0.04f)])
            .Tube([(position.Right(0.48f).Up(1.08f).Back(0.1f), radius: 0.045f), (position.Left(0.48f).Up(1.08f).Back(0.1f), 0.045f)]);

        Vector2[] hide =
        [
            new(-0.30f, 0.34f), new(-0.10f, 0.28f), new(0.10f, 0.28f), new(0.30f, 0.34f), // the upper edge, between the front legs
            new(0.22f, 0),
            new(0.32f, -0.36f), new(0.08f, -0.28f), new(0, -0.42f), new(-0.08f, -0.28f), new(-0.32f, -0.36f), // the lower edge, with the tail in its middle
            new(-0.22f, 0),
        ];
        s.Use(Paint.Fade(top: "#D98E58", bottom: "#A05C3A"))
            .Panel(hide, halfDepth: 0.03f, bevel: 0.02f, position.Up(0.66f).Back(0.02f), Turned(back: 5));
    }
}
