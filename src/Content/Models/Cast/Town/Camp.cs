using static Content.Masonry;

namespace Content;

/// <summary>The camp, where companions wait for the heroes to come back: a blue tent, and a fire before it with two logs to sit on.</summary>
public static class CampRecipe
{
    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail, ink: Ink);
        Tent(s);
        Fire(s, Left(0.10f).Ahead(1.05f));

        s.Use(FreshWood) // the logs
            .Tube([(Right(1.15f).Up(0.15f).Ahead(0.85f), radius: 0.15f), (Right(0.80f).Up(0.15f).Ahead(1.60f), 0.15f)])
            .Tube([(Left(1.30f).Up(0.15f).Ahead(0.75f), radius: 0.15f), (Left(1.05f).Up(0.15f).Ahead(1.55f), 0.15f)]);
        return s
            .Barrel(Left(1.45f).Back(0.1f), size: 0.24f)
            .Crate(Right(1.35f).Ahead(0.05f), size: 0.42f)
            .Shrub(Right(1.45f).Back(0.75f), size: 0.26f);
    }

    /// <summary>Two walls of cloth over a ridge pole. The tent is open in front, with a white seam around the opening, and dark inside.</summary>
    private static void Tent(Sculpt s)
    {
        // The left wall: "along" goes from the back (-1) to the front (1), "down" from the ridge (0) to the ground (1).
        s.Use(Paint.Fade(top: "#6FD0E8", bottom: "#2F7FC0")).BothSides(() => s.Cloth((along, down) =>
        {
            var bulge = 0.10f * MathF.Sin(down * 3.1f);
            var shortening = 1 - 0.1f * down; // the wall is a little shorter at the ground
            return Left(0.02f + 0.98f * down).Up(1.55f - 1.5f * down + bulge).Back(0.55f).Ahead(along * 0.75f * shortening);
        }, halfThickness: 0.05f, columns: 6, rows: 6));
        s.Use(Cream).BothSides(() => s.Tube([
            (Up(1.58f).Ahead(0.22f), radius: 0.055f),
            (Left(0.52f).Up(0.80f).Ahead(0.26f), 0.06f),
            (Left(1.02f).Up(0.04f).Ahead(0.20f), 0.055f),
        ], steps: 2));

        s.Use(Timber)
            .Tube([(Back(0.5f), radius: 0.05f), (Up(1.78f).Back(0.5f), 0.045f)]) // the pole in the middle
            .Tube([(Up(1.50f).Ahead(0.34f), radius: 0.05f), (Up(1.62f).Back(1.35f), 0.05f)]) // the ridge
            .Use(Dark, outline: 0).Panel([(halfWidth: 0.80f, height: 0.02f), (0, 1.34f)], halfDepth: 0.02f, bevel: 0.01f, Back(1.1f));
    }

    /// <summary>A circle of stones, three crossed logs, and a flame with a bright core.</summary>
    private static void Fire(Sculpt s, Vector3 position)
    {
        s.Use(Stone);
        foreach (var stone in Compass.Spokes(count: 9, firstYaw: 12))
            s.Ball(position + stone.At(radius: 0.46f, height: 0.07f), width: 0.26f, height: 0.20f, depth: 0.22f, Turned(left: stone.Yaw), box: 0.3f, steps: 3);

        s.Use(Timber);
        foreach (var log in Compass.Spokes(count: 3))
            s.Tube([(position + log.At(radius: 0.34f, height: 0.07f), radius: 0.07f), (position + log.At(radius: -0.12f, height: 0.30f), 0.06f)]);

        s.Use(Paint.Fade(top: "#FF8A2A", bottom: "#F0461E", glow: 0.9f)).Tube([
            (position.Up(0.10f), radius: 0.24f),
            (position.Left(0.05f).Up(0.42f), 0.20f),
            (position.Right(0.05f).Up(0.86f), 0.01f),
        ]);
        s.Use(Paint.Light("#FFE36B"), outline: 0).Tube([
            (position.Up(0.10f).Ahead(0.14f), radius: 0.13f),
            (position.Left(0.02f).Up(0.34f).Ahead(0.15f), 0.11f),
            (position.Up(0.58f).Ahead(0.06f), 0.01f),
        ]);
    }
}
