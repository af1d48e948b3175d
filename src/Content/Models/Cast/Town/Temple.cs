using static Content.Masonry;

namespace Content;

/// <summary>The temple of elements: a round hall behind eight columns, under a green dome. A gem for each of the five elements floats above it.</summary>
public static class TempleRecipe
{
    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail, ink: Ink);
        Steps(s, radius: 1.55f, upperRadius: 1.32f);
        s.Use(Paint.Fade(top: "#6E63C8", bottom: "#3F3590")) // the hall
            .Lathe([(radius: 0.1f, height: 0.3f), (0.72f, 0.3f), (0.72f, 1.5f), (0.1f, 1.5f)], steps: 1);
        Columns(s);
        Dome(s);
        Gems(s);
        s.Door(Up(0.32f).Ahead(0.74f), width: 0.46f, height: 0.95f, paint: Paint.Light("#FFD765", glow: 0.5f));
        return s.Use(Slab).Box(Ahead(1.62f), width: 0.9f, height: 0.12f, depth: 0.4f); // a step before the door
    }

    /// <summary>Two round steps of stone.</summary>
    internal static void Steps(Sculpt s, float radius, float upperRadius) => s.Use(Slab)
        .Lathe([(radius: 0.1f, height: 0), (radius, 0), (radius, 0.16f), (0.1f, 0.17f)], sides: 24, steps: 1)
        .Lathe([(radius: 0.1f, height: 0.1f), (upperRadius, 0.15f), (upperRadius, 0.33f), (0.1f, 0.34f)], sides: 24, steps: 1);

    private static void Columns(Sculpt s)
    {
        s.Use(Cream);
        foreach (var column in Compass.Spokes(count: 8, firstYaw: 22.5f))
            s.Lathe([
                (radius: 0.05f, height: 0.3f),
                (0.17f, 0.32f), // foot
                (0.115f, 0.46f),
                (0.10f, 0.95f),
                (0.11f, 1.40f),
                (0.18f, 1.52f), // head
                (0.05f, 1.54f),
            ], column.At(radius: 1.08f, height: 0), sides: 10);
    }

    /// <summary>The dome rests on a ring of stone and one of gold, and has a golden tip.</summary>
    private static void Dome(Sculpt s) => s
        .Use(Slab).Lathe([(radius: 0.5f, height: 1.48f), (1.32f, 1.50f), (1.34f, 1.72f), (0.5f, 1.74f)], sides: 24, steps: 1)
        .Use(Gold).Lathe([(radius: 0.9f, height: 1.70f), (1.24f, 1.72f), (1.22f, 1.82f), (0.9f, 1.84f)], sides: 24, steps: 1)
        .Use(Paint.Fade(top: "#9FEFE0", bottom: "#2E9FA8"))
        .Lathe([(radius: 0.01f, height: 2.62f), (0.34f, 2.56f), (0.78f, 2.30f), (1.06f, 1.95f), (1.10f, 1.78f), (0.8f, 1.78f)], sides: 20)
        .Use(Gold).Lathe([(radius: 0.01f, height: 2.86f), (0.10f, 2.74f), (0.20f, 2.62f), (0.30f, 2.54f), (0.1f, 2.52f)], sides: 12);

    /// <summary>The gems form a flat arch above the dome, and lean outwards.</summary>
    private static void Gems(Sculpt s)
    {
        string[] fromRightToLeft = [Palette.Fire, Palette.Ice, Palette.Lightning, Palette.Poison, Palette.Wind];
        for (var i = 0; i < 5; i++)
        {
            var position = Compass.ClockDirection((i - 2) * 36) * new Vector3(1.25f, 0.95f, 0) + Up(2.45f).Ahead(0.15f);
            s.Use(Paint.Light(fromRightToLeft[i], glow: 0.45f))
                .Gem([(radius: 0, height: -0.24f), (0.16f, 0.02f), (0, 0.28f)], position, Turned(left: 15, leanRight: (2 - i) * 19));
        }
    }
}
