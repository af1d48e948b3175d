using static Content.Masonry;

namespace Content;

/// <summary>What stands in the town where a building will be: the empty site, and the scaffold that appears during construction.</summary>
public static class BuildingSiteRecipes
{
    /// <summary>A site without a building: a round fence that is open in front, with a heap of stones, a board and two logs inside.</summary>
    public static Sculpt Site(float detail)
    {
        var s = new Sculpt(detail, ink: Ink);
        Fence(s);

        s.Use(Stone) // a heap of three stones
            .Ball(Right(0.45f).Up(0.16f).Back(0.1f), width: 0.72f, height: 0.52f, depth: 0.6f, Turned(left: 20), box: 0.3f)
            .Ball(Left(0.05f).Up(0.13f).Ahead(0.2f), width: 0.52f, height: 0.4f, depth: 0.44f, box: 0.3f)
            .Ball(Right(0.2f).Up(0.42f).Back(0.05f), width: 0.48f, height: 0.34f, depth: 0.4f, box: 0.3f);

        s.Use(Timber) // the board on its post
            .Tube([(Left(0.65f).Ahead(0.15f), radius: 0.07f), (Left(0.65f).Up(1.15f).Ahead(0.15f), 0.06f)])
            .Use(Paint.Fade(top: "#E8B87A", bottom: "#B07A4C"))
            .Box(Left(0.65f).Up(0.72f).Ahead(0.24f), width: 0.86f, height: 0.52f, depth: 0.10f, yaw: -4, box: 1);

        s.Use(FreshWood) // the logs
            .Tube([(Right(0.9f).Up(0.08f).Ahead(0.55f), radius: 0.08f), (Right(0.1f).Up(0.08f).Ahead(0.75f), 0.08f)])
            .Tube([(Right(0.85f).Up(0.08f).Ahead(0.75f), radius: 0.08f), (Right(0.05f).Up(0.08f).Ahead(0.92f), 0.08f)]);
        return s.Shrub(Left(1.05f).Back(0.45f), size: 0.24f);
    }

    /// <summary>A post at every 30 degrees, and a rail from each to the next.</summary>
    private static void Fence(Sculpt s)
    {
        const int firstYaw = 45, lastYaw = 315;
        s.Use(Timber);
        for (var yaw = firstYaw; yaw <= lastYaw; yaw += 30)
        {
            s.Tube([(PointAt(yaw, height: 0), radius: 0.07f), (PointAt(yaw, height: 0.52f), 0.06f)]);
            if (yaw < lastYaw) s.Tube([(PointAt(yaw, height: 0.36f), radius: 0.04f), (PointAt(yaw + 30, height: 0.36f), 0.04f)]);
        }

        static Vector3 PointAt(float yaw, float height) => Compass.Direction(yaw) * new Vector3(1.5f, 0, 1.25f) + Up(height);
    }

    /// <summary>The scaffold before a building under construction: four poles, two floors, two braces and a ladder.</summary>
    public static Sculpt Scaffold(float detail)
    {
        var s = new Sculpt(detail, ink: Ink).Use(Paint.Fade(top: "#F2C07A", bottom: "#B87A48"));
        foreach (var pole in new[] { Right(1.35f), Right(0.45f), Left(0.45f), Left(1.35f) })
            s.Tube([(pole.Ahead(1.15f), radius: 0.055f), (pole.Up(2.25f).Ahead(1.15f), 0.05f)]);
        foreach (var floor in new[] { Up(0.75f), Up(1.55f) })
            s.Box(floor.Ahead(1.12f), width: 3.0f, height: 0.09f, depth: 0.36f, box: 1);

        // The braces: from the ground to the lower floor, and from there to the upper one.
        s.Tube([(Right(1.35f).Up(0.1f).Ahead(1.2f), radius: 0.04f), (Right(0.45f).Up(0.8f).Ahead(1.2f), 0.04f)])
            .Tube([(Left(0.45f).Up(1.6f).Ahead(1.2f), radius: 0.04f), (Left(1.35f).Up(0.85f).Ahead(1.2f), 0.04f)]);
        Ladder(s);
        return s;
    }

    /// <summary>The ladder leans against the upper floor.</summary>
    private static void Ladder(Sculpt s)
    {
        Vector3 rightRail = Left(0.72f), leftRail = Left(1.02f);
        s.Use(Timber)
            .Tube([(rightRail.Ahead(1.5f), radius: 0.04f), (rightRail.Up(1.62f).Ahead(1.3f), 0.04f)])
            .Tube([(leftRail.Ahead(1.5f), radius: 0.04f), (leftRail.Up(1.62f).Ahead(1.3f), 0.04f)]);
        for (var rung = 0; rung < 6; rung++)
        {
            var position = Up(0.2f + rung * 0.25f).Ahead(1.475f - rung * 0.031f); // between the rails, which lean back
            s.Tube([(rightRail + position, radius: 0.03f), (leftRail + position, 0.03f)]);
        }
    }
}
