using Engine;
using SkiaSharp;
using static Content.PictureStyle;
using static Engine.Colours;

namespace Content;

/// <summary>The backdrop of the summer event. Its figures have a name, x and y of their feet, and a scale in canvas units per metre.</summary>
internal static class Beach
{
    private static readonly (string, float, float, float)[] Palms = [("palm", 60, 880, 220), ("palm", 1330, 830, 180)];

    public static void Paint(SKCanvas c) => Paint(c,
    [
        .. Palms, ("parasol", 1120, 890, 170), ("sandcastle", 760, 900, 120), ("floe", 360, 940, 190), ("frost", 1000, 950, 190),
        ("beachball", 560, 960, 120),
    ]);

    /// <summary>The beach with an empty middle, for windows that show a figure there.</summary>
    public static void Stage(SKCanvas c) => Paint(c, [.. Palms, ("parasol", 1200, 890, 150)]);

    private static void Paint(SKCanvas c, (string, float, float, float)[] foreground)
    {
        c.Cover(Brush.Vertical(0, 600, Hex("#1673D8"), Hex("#35AEF2"), Hex("#A6EEF5"), Hex("#FFF3CC")));
        c.Cover(Brush.Radial(1080, 300, 640, Hex("#FFFBE0"), Hex("#FFF0A8").WithAlpha(0.47f), Hex("#FFF0A8").WithAlpha(0)));
        Scenery.Rays(c, 1080, 300, radius: 1200, count: 16, White.WithAlpha(0.24f));
        Sky.Clouds(c, White, Hex("#B4E0F5"), (230, 420, 1.0f), (900, 470, 0.6f), (1390, 460, 0.9f));
        Sea(c);
        Sky.Hill(c, 742, White, White, phase: 1, wave: 26); // foam, wet sand, dry sand
        Sky.Hill(c, 760, Hex("#E8C48C"), Hex("#E8C48C"), phase: 1, wave: 26);
        Sky.Hill(c, 780, Hex("#FFE9B4"), Hex("#F2BE78"), phase: 1, wave: 26);
        var random = new Random(4);
        for (var i = 0; i < 120; i++)
            c.Oval(random.NextSingle() * Width, 820 + random.NextSingle() * 1500, 12, 6,
                Brush.Flat((i % 2 == 0 ? Hex("#FFF7DC") : Hex("#DDA868")).WithAlpha(0.47f)));
        Landscape.Things(c, foreground);
        Scenery.DarkenTop(c, to: 300, Hex("#0B3A8C").WithAlpha(0.67f));
        Scenery.DarkenFoot(c, from: 1700, to: 2500, Ink.WithAlpha(0.59f));
    }

    /// <summary>The sea, darker far away, with an island at the horizon and light on the waves.</summary>
    private static void Sea(SKCanvas c)
    {
        c.Oval(560, 530, 130, 26, Brush.Vertical(504, 538, Hex("#A8DC9A"), Hex("#5FB59A")));
        c.Oval(600, 518, 60, 26, Brush.Flat(Hex("#7CCB8A")));
        c.Box(0, 530, Width, 400, 0, Brush.Vertical(530, 840, Hex("#1D8FD8"), Hex("#2FC4E0"), Hex("#8CEBDD")));
        var random = new Random(4);
        for (var i = 0; i < 46; i++)
        {
            float nearness = random.NextSingle(), w = 30 + nearness * 110;
            c.Box(random.NextSingle() * Width, 550 + nearness * 190, w, 5 + nearness * 5, 5, Brush.Flat(White.WithAlpha(0.28f + 0.35f * nearness)));
        }
    }
}
