using Engine;
using SkiaSharp;
using static Content.PictureStyle;
using static Engine.Colours;

namespace Content;

/// <summary>The square before the town hall: the hub's backdrop.</summary>
internal static class TownSquare
{
    public static void Paint(SKCanvas c)
    {
        Vector4 haze = Hex("#E2F3EA");
        c.Cover(Brush.Vertical(0, 1180, Hex("#2D63CF"), Hex("#4FA3EE"), Hex("#9FDCF5"), Hex("#FFEFC4")));
        c.Cover(Brush.Radial(760, 900, 900, Hex("#FFF6CF"), Hex("#FFE7A0").WithAlpha(0.47f), Hex("#FFE7A0").WithAlpha(0)));
        Scenery.Rays(c, 760, 900, radius: 1100, count: 18, Hex("#FFF6CF").WithAlpha(0.31f));
        Sky.Clouds(c, White, Hex("#B9D6F5"), (330, 560, 0.9f), (1130, 470, 1.05f), (1010, 690, 0.6f), (40, 800, 0.9f), (1400, 810, 0.95f));
        Sky.Peaks(c, foot: 960, height: 330, count: 7, Hex("#A9CBF0"), Hex("#C9E2F5"), haze, seed: 7);
        Sky.Peaks(c, foot: 1020, height: 230, count: 9, Hex("#7FAADD"), Hex("#A9D3E6"), haze, seed: 8);

        Sky.Hill(c, 1030, Hex("#A6D96B"), Hex("#5FAE5A"), phase: 0.4f, wave: 26);
        Landscape.Things(c, Row(1050, 1080, 56, 15, 320));
        Sky.Hill(c, 1110, Hex("#A4DC62"), Hex("#4C9F55"), phase: 2.1f, wave: 18);
        Road(c);
        Landscape.Things(c, Row(1140, 1180, 84, 11, 520));
        Landscape.Things(c, [("hall", 720, 1070, 128)]);
        c.Box(0, 0, Width, 1250, 0, Brush.Vertical(500, 1250, haze.WithAlpha(0.39f), haze.WithAlpha(0))); // far things are paler
        Landscape.Things(c, [("mill", 1190, 1330, 92), ("smithy", 250, 1336, 92), ("inn", 1290, 1560, 118), ("market", 150, 1570, 112)]);
        Landscape.Plaza(c, x: 720, y: 1640, radius: 640, heightRatio: 0.42f);
        Emblem(c, 720, 1640);
        Landscape.Tufts(c, SKRect.Create(0, 1900, 1440, 360), count: 40, Hex("#B4E06A").WithAlpha(0.59f), seed: 2);
        Scenery.DarkenFoot(c, from: 1600, to: 2500, Ink.WithAlpha(0.67f));
        Landscape.Things(c, [("oak", 30, 2250, 190), ("toadstool", 210, 2290, 150), ("blossom", 1400, 2250, 190), ("bluecap", 1240, 2290, 150)]);
        Scenery.DarkenFoot(c, from: 2000, to: 2400, Ink.WithAlpha(0.47f));
        Scenery.DarkenTop(c, to: 420, Hex("#16296E").WithAlpha(0.75f));
    }

    /// <summary>Returns trees along a hill, with a gap in the middle.</summary>
    private static IEnumerable<(string, float, float, float)> Row(float top, float bottom, float scale, int count, float halfGap)
    {
        string[] trees = ["oak", "pine", "oak", "blossom"];
        var random = new Random(count);
        for (var i = 0; i < count; i++)
        {
            float x = i * 1500f / (count - 1) - 30 + (random.NextSingle() - 0.5f) * 50;
            if (MathF.Abs(x - 720) > halfGap)
                yield return (trees[random.Next(trees.Length)], x, top + (bottom - top) * random.NextSingle(),
                    scale * (0.85f + 0.35f * random.NextSingle()));
        }
    }

    /// <summary>Paints the road from the town hall down to the square.</summary>
    private static void Road(SKCanvas c)
    {
        using var road = Easel.Read("""
            M610 1140 C620 1200 590 1250 550 1300 C506 1350 480 1410 470 1480
            L970 1480 C960 1410 934 1350 880 1300 C800 1240 716 1210 700 1140 Z
            """);
        c.Path(road, Brush.Flat(Hex("#6FA648")).Line(16));
        c.Path(road, Brush.Vertical(1060, 1480, Hex("#FFF0C2"), Hex("#E9C98E")));
    }

    /// <summary>A star of five rays in the middle of the square.</summary>
    private static void Emblem(SKCanvas c, float x, float y)
    {
        c.Save();
        c.Translate(x, y);
        c.Scale(1, 0.42f);
        c.Disc(0, 0, 250, Brush.Flat(Hex("#5B6BC8")));
        c.Disc(0, 0, 226, Brush.Radial(0, 0, 226, Hex("#A9D8FF"), Hex("#6F8BE8")));
        for (var i = 0; i < 5; i++)
        {
            c.Save();
            c.RotateDegrees(i * 72 - 90);
            c.Path("M0 -40 L190 0 L0 40 Z", Brush.Flat(White.WithAlpha(0.47f)));
            c.Restore();
        }
        c.Restore();
    }
}
