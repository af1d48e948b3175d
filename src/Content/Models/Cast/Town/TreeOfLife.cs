/*
 * Builds the tree as one Sculpt that Build creates, hands to four helpers in turn, and returns
 * after adding door, window and shrubs. Each helper first picks a paint with Use, and the shapes
 * after it take that paint, so the two must stay in this order. Positions are fixed numbers fitted
 * to each other by hand: whoever moves the trunk or the crown must also move what sits on it.
 */
using static Content.Masonry;

namespace Content;

/// <summary>The tree of life: a mighty tree with golden fruit in its crown, and with a door and a window in its trunk.</summary>
public static class TreeOfLifeRecipe
{
    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail, ink: Ink);
        TrunkAndRoots(s);
        Crown(s);
        SunnyLeaves(s);
        Fruit(s);
        // Door and window follow the trunk's profile: at height 1.38 its radius is about 0.45, so
        // the window at 0.50 stands just in front of the bark.
        return s.Door(Up(0.02f).Ahead(0.62f), width: 0.44f, height: 0.86f, paint: Paint.Fade(top: "#7C68F0", bottom: "#4A3AA8"))
            .Window(Up(1.38f).Ahead(0.50f), size: 0.20f, isRound: true, frame: Gold)
            .Shrub(Left(1.2f).Ahead(0.75f), size: 0.22f)
            .Shrub(Right(1.25f).Ahead(0.65f), size: 0.2f);
    }

    private static void TrunkAndRoots(Sculpt s)
    {
        s.Use(Paint.Fade(top: "#B87A50", bottom: "#7A4A3C"))
            .Lathe([(radius: 0.1f, height: 0), (0.95f, 0), (0.62f, 0.28f), (0.46f, 0.8f), (0.44f, 1.5f), (0.6f, 2.0f), (0.1f, 2.0f)], sides: 14);
        // Roots start inside the trunk, which is about 0.6 wide in radius at height 0.35, so their
        // thick ends stay hidden.
        foreach (var root in Compass.Spokes(count: 6, firstYaw: 28.6f))
            s.Tube([
                (root.At(radius: 0.35f, height: 0.35f), radius: 0.22f),
                (root.At(radius: 0.85f, height: 0.10f), 0.15f),
                (root.At(radius: 1.25f, height: 0), 0.05f),
            ], steps: 3);
    }

    /// <summary>A heap of nine leafy balls.</summary>
    private static void Crown(Sculpt s)
    {
        s.Use(Paint.Fade(top: "#A8E85C", bottom: "#38985E"));
        // Its underside is at 2.75 - 1.05 * 0.84 = 1.87, below the trunk's top at 2.0, which
        // leaves no gap.
        Leaves(Up(2.75f).Back(0.1f), radius: 1.05f); // the middle
        Leaves(Right(1.0f).Up(2.35f), radius: 0.72f);
        Leaves(Left(1.02f).Up(2.4f).Back(0.05f), radius: 0.74f);
        Leaves(Right(0.5f).Up(2.15f).Ahead(0.62f), radius: 0.58f);
        Leaves(Left(0.55f).Up(2.15f).Ahead(0.62f), radius: 0.60f);
        Leaves(Right(0.62f).Up(3.2f).Ahead(0.05f), radius: 0.66f);
        Leaves(Left(0.64f).Up(3.25f), radius: 0.64f);
        Leaves(Up(3.62f), radius: 0.60f); // the top
        Leaves(Up(2.6f).Ahead(0.75f), radius: 0.62f); // the front

        void Leaves(Vector3 position, float radius) => s.Ball(position, width: 2 * radius, height: radius * 1.68f, depth: radius * 1.8f, steps: 7);
    }

    /// <summary>Light spots where the sun shines on the crown.</summary>
    private static void SunnyLeaves(Sculpt s)
    {
        s.Use(Paint.Fade(top: "#D2F77A", bottom: "#8CD858"), outline: 0);
        Leaves(Right(0.95f).Up(2.75f).Ahead(0.36f), radius: 0.36f);
        Leaves(Right(0.6f).Up(3.56f).Ahead(0.36f), radius: 0.34f);
        Leaves(Up(3.95f).Ahead(0.26f), radius: 0.30f);
        Leaves(Left(0.55f).Up(3.6f).Ahead(0.34f), radius: 0.26f);
        Leaves(Left(0.95f).Up(2.78f).Ahead(0.42f), radius: 0.30f);
        Leaves(Right(0.05f).Up(2.98f).Ahead(0.92f), radius: 0.32f);

        // Flatter than the crown's balls, and mostly sunk into them, so that only a thin cap
        // shows.
        void Leaves(Vector3 position, float radius) => s.Ball(position, width: 2 * radius, height: radius * 1.2f, depth: radius * 1.4f, steps: 5);
    }

    private static void Fruit(Sculpt s)
    {
        s.Use(Paint.Light("#FFD24A", glow: 0.35f));
        // Fruit sits half sunk in the leaves: the centre of the first lies almost exactly on the
        // surface of the right ball.
        foreach (var position in new[]
        {
            Right(1.25f).Up(2.05f).Ahead(0.52f),
            Right(0.42f).Up(2.45f).Ahead(1.22f),
            Left(0.42f).Up(1.95f).Ahead(1.12f),
            Left(1.25f).Up(2.1f).Ahead(0.55f),
            Left(0.75f).Up(2.95f).Ahead(0.70f),
            Right(0.72f).Up(3.05f).Ahead(0.72f),
            Left(0.12f).Up(3.35f).Ahead(0.70f),
            Right(0.95f).Up(1.86f).Ahead(0.3f),
        })
            s.Ball(position, width: 0.28f, height: 0.31f, depth: 0.28f);
    }
}
