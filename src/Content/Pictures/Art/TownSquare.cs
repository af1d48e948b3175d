using Engine;
using SkiaSharp;
using static Content.PictureStyle;
using static Engine.Colours;

namespace Content;

/// <summary>The square before the town hall: the hub's backdrop.</summary>
internal static class TownSquare
{
    /// <summary>Height of the middle of the square.</summary>
    private const float SquareY = 1640;

    /// <summary>Height of circles on the ground, divided by their width.</summary>
    private const float Flatness = 0.42f;

    /// <summary>Colour of the air, in which distant things are paler.</summary>
    private static readonly Vector4 Haze = Hex("#E2F3EA");

    public static void Paint(SKCanvas c)
    {
        PaintSky(c);
        Sky.Peaks(c, foot: 960, height: 330, count: 7, Hex("#A9CBF0"), Hex("#C9E2F5"), Haze, seed: 7);
        Sky.Peaks(c, foot: 1020, height: 230, count: 9, Hex("#7FAADD"), Hex("#A9D3E6"), Haze, seed: 8);
        PaintHills(c);
        PaintSquare(c);
        Scenery.DarkenFoot(c, from: 1600, to: 2500, Ink.WithAlpha(0.67f));
        Landscape.Things(c, // dark plants at the lower corners frame the picture
        [
            new("oak", X: 30, Y: 2250, Scale: 190), new("toadstool", 210, 2290, 150), new("blossom", 1400, 2250, 190), new("bluecap", 1240, 2290, 150),
        ]);
        Scenery.DarkenFoot(c, from: 2000, to: 2400, Ink.WithAlpha(0.47f));
        Scenery.DarkenTop(c, to: 420, Hex("#16296E").WithAlpha(0.75f));
    }

    private static void PaintSky(SKCanvas c)
    {
        const float sunX = 760, sunY = 900;
        c.Cover(Brush.Vertical(0, 1180, Hex("#2D63CF"), Hex("#4FA3EE"), Hex("#9FDCF5"), Hex("#FFEFC4")));
        Scenery.Glow(c, sunX, sunY, radius: 900, Hex("#FFF6CF"), Hex("#FFE7A0").WithAlpha(0.47f));
        Scenery.Rays(c, sunX, sunY, radius: 1100, count: 18, Hex("#FFF6CF").WithAlpha(0.31f));
        Sky.Clouds(c, White, Hex("#B9D6F5"),
            (X: 330, Y: 560, Size: 0.9f), (1130, 470, 1.05f), (1010, 690, 0.6f), (40, 800, 0.9f), (1400, 810, 0.95f));
    }

    /// <summary>Two hills with trees, and the town hall on the near one. A road leads down from it.</summary>
    private static void PaintHills(SKCanvas c)
    {
        Sky.Hill(c, 1030, Hex("#A6D96B"), Hex("#5FAE5A"), phase: 0.4f, wave: 26);
        Landscape.Things(c, Trees(top: 1050, bottom: 1080, scale: 56, count: 15, halfGap: 320));
        Sky.Hill(c, 1110, Hex("#A4DC62"), Hex("#4C9F55"), phase: 2.1f, wave: 18);
        Road(c);
        Landscape.Things(c, Trees(top: 1140, bottom: 1180, scale: 84, count: 11, halfGap: 520));
        Landscape.Things(c, [new("hall", Middle, Y: 1070, Scale: 128)]);
        c.Box(0, 0, Width, 1250, 0, Brush.Vertical(500, 1250, Haze.WithAlpha(0.39f), Haze.WithAlpha(0)));
    }

    private static void PaintSquare(SKCanvas c)
    {
        Landscape.Things(c,
        [
            new("mill", X: 1190, Y: 1330, Scale: 92), new("smithy", 250, 1336, 92), new("inn", 1290, 1560, 118), new("market", 150, 1570, 112),
        ]);
        Landscape.Plaza(c, Middle, SquareY, radius: 640, Flatness);
        Emblem(c);
        Landscape.Tufts(c, SKRect.Create(0, SquareY + 260, Width, 360), count: 40, Hex("#B4E06A").WithAlpha(0.59f), seed: 2);
    }

    /// <summary>Returns trees along a hill, between two heights, with a gap in the middle.</summary>
    private static IEnumerable<PlacedFigure> Trees(float top, float bottom, float scale, int count, float halfGap)
    {
        string[] trees = ["oak", "pine", "oak", "blossom"];
        var random = new Random(count);
        for (var i = 0; i < count; i++)
        {
            // Spread from edge to edge and a little beyond, up to 25 canvas units from their regular positions.
            var x = i * (Width + 60) / (count - 1) - 30 + (random.NextSingle() - 0.5f) * 50;
            if (MathF.Abs(x - Middle) <= halfGap) continue;
            yield return new(
                trees[random.Next(trees.Length)], x, Y: top + (bottom - top) * random.NextSingle(), Scale: scale * (0.85f + 0.35f * random.NextSingle()));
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

    /// <summary>A star of five rays in the middle of the square, one for each element.</summary>
    private static void Emblem(SKCanvas c)
    {
        c.Save();
        c.Translate(Middle, SquareY);
        c.Scale(1, Flatness);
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
