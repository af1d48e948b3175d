using Engine;
using SkiaSharp;
using static Content.PictureStyle;
using static Engine.Colours;

namespace Content;

/// <summary>The backdrop of the summer event: a beach with palms, and a sea with an island at the horizon.</summary>
internal static class Beach
{
    private const float Horizon = 530, SunX = 1080, SunY = 300;

    private static readonly PlacedFigure[] Palms = [new("palm", X: 60, Y: 880, Scale: 220), new("palm", 1330, 830, 180)];

    public static void Paint(SKCanvas c) => Paint(c,
    [
        .. Palms,
        new("parasol", X: 1120, Y: 890, Scale: 170),
        new("sandcastle", 760, 900, 120),
        new("floe", 360, 940, 190),
        new("frost", 1000, 950, 190),
        new("beachball", 560, 960, 120),
    ]);

    /// <summary>The beach with an empty middle, for windows that show a figure there.</summary>
    public static void Stage(SKCanvas c) => Paint(c, [.. Palms, new("parasol", X: 1200, Y: 890, Scale: 150)]);

    private static void Paint(SKCanvas c, PlacedFigure[] foreground)
    {
        SkyAndSun(c);
        Island(c);
        Sea(c);
        Sand(c);
        Landscape.Things(c, foreground);
        Scenery.DarkenTop(c, to: 300, Hex("#0B3A8C").WithAlpha(0.67f));
        Scenery.DarkenFoot(c, from: 1700, to: 2500, Ink.WithAlpha(0.59f));
    }

    private static void SkyAndSun(SKCanvas c)
    {
        c.Cover(Brush.Vertical(0, 600, Hex("#1673D8"), Hex("#35AEF2"), Hex("#A6EEF5"), Hex("#FFF3CC")));
        Scenery.Glow(c, SunX, SunY, radius: 640, Hex("#FFFBE0"), Hex("#FFF0A8").WithAlpha(0.47f));
        Scenery.Rays(c, SunX, SunY, radius: 1200, count: 16, White.WithAlpha(0.24f));
        Sky.Clouds(c, White, Hex("#B4E0F5"), (X: 230, Y: 420, Size: 1.0f), (900, 470, 0.6f), (1390, 460, 0.9f));
    }

    /// <summary>Two hills at the horizon. The sea covers their lower halves.</summary>
    private static void Island(SKCanvas c)
    {
        c.Oval(560, Horizon, 130, 26, Brush.Vertical(Horizon - 26, Horizon + 8, Hex("#A8DC9A"), Hex("#5FB59A")));
        c.Oval(600, Horizon - 12, 60, 26, Brush.Flat(Hex("#7CCB8A")));
    }

    /// <summary>The sea, darker far away, with light on the waves. Near waves are larger and brighter.</summary>
    private static void Sea(SKCanvas c)
    {
        c.Box(0, Horizon, Width, 400, 0, Brush.Vertical(Horizon, Horizon + 310, Hex("#1D8FD8"), Hex("#2FC4E0"), Hex("#8CEBDD")));
        var random = new Random(4);
        for (var i = 0; i < 46; i++)
        {
            float nearness = random.NextSingle(), x = random.NextSingle() * Width, y = Horizon + 20 + nearness * 190;
            c.Box(x, y, 30 + nearness * 110, 5 + nearness * 5, 5, Brush.Flat(White.WithAlpha(0.28f + 0.35f * nearness)));
        }
    }

    /// <summary>Foam, wet sand and dry sand. All three edges have the same waves, so that they run side by side.</summary>
    private static void Sand(SKCanvas c)
    {
        const float dryEdge = 780;
        Edge(dryEdge - 38, White, White);
        Edge(dryEdge - 20, Hex("#E8C48C"), Hex("#E8C48C"));
        Edge(dryEdge, Hex("#FFE9B4"), Hex("#F2BE78"));
        var random = new Random(4);
        for (var i = 0; i < 120; i++) // light and dark spots
        {
            var colour = i % 2 == 0 ? Hex("#FFF7DC") : Hex("#DDA868");
            c.Oval(random.NextSingle() * Width, dryEdge + 40 + random.NextSingle() * 1500, 12, 6, Brush.Flat(colour.WithAlpha(0.47f)));
        }

        void Edge(float y, Vector4 top, Vector4 foot) => Sky.Hill(c, y, top, foot, phase: 1, wave: 26);
    }
}
