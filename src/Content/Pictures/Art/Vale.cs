/*
 * Paints the ground of the town in layers, each covering what came before: land, water, roads,
 * bridge, square, trodden plots, then standing figures, and at last two tints over the whole.
 * Woods scatters trees and small things where Plots, Others, the square, the roads and the river
 * leave room, so moving one of those also changes the woods. Building sizes come from Figures,
 * whose Prepare must have run before Paint.
 */
using Engine;
using SkiaSharp;
using static Content.Shades;
using static Engine.Colours;

namespace Content;

/// <summary>The ground of the town, twice as wide as the window: roads between the plots, a river, woods all round.</summary>
internal static class Vale
{
    public const float Width = 3200, Height = 2560;
    private static readonly (float X, float Y) Square = (1600, 1290);

    /// <summary>A metre of the town's buildings, in canvas units.</summary>
    private const float Metre = 110;

    /// <summary>Where the buildings stand that players raise, from the town hall (1000) to the vault (9000). The window sets them there.</summary>
    private static readonly (string Figure, float X, float Y)[] Plots =
    [
        ("hall", 1600, 800), ("smithy", 1106, 1390), ("mill", 1112, 1890), ("tannery", 560, 2040), ("camp", 1100, 838), ("gate", 2086, 850),
        ("market", 1600, 1720), ("arena", 2088, 1880), ("vault", 2096, 1380),
    ];

    /// <summary>Others that belong to the picture.</summary>
    private static readonly (string Figure, float X, float Y)[] Others = [("lifetree", 560, 1200), ("inn", 300, 980), ("workshop", 2960, 1060),
        ("temple", 2920, 1880)];

    public static void Paint(SKCanvas c)
    {
        var soil = Soil.Meadow;
        Country.Ground(c, Width, Height, soil, 7, 420);
        using var river = Easel.Read("M2560 -60 C2600 300 2480 520 2560 800 C2650 1100 2520 1300 2600 1600 C2680 1900 2560 2200 2640 2640");
        using var lake = Easel.Read("M300 1560 C420 1470 640 1490 690 1600 C730 1710 560 1790 420 1770 C260 1750 200 1640 300 1560 Z");
        // Each M starts a separate contour. Branches end beside buildings, so a building that
        // moves needs its road moved too: the camp stands at (1100, 838), and a branch ends at
        // (1110, 980).
        using var roads = Easel.Read("""
            M1600 760 L1600 1340 M1600 1250 C1380 1250 1220 1160 1110 980 M1600 1250 C1820 1250 1990 1160 2080 980
            M1600 1320 C1380 1340 1230 1400 1120 1470 M1600 1320 C1820 1340 1980 1400 2090 1470 M1600 1320 L1600 2300
            M1600 1930 C1420 1930 1280 1950 1130 1980 M1600 1930 C1800 1930 1930 1950 2080 1970
            M1120 1470 C900 1440 760 1400 640 1240 C540 1100 420 1080 300 1060 M2090 1470 C2360 1460 2500 1420 2680 1420 C2860 1420 2940 1280 2960 1120
            M1110 980 C960 900 760 860 560 720 M1130 1980 C940 2060 760 2060 560 2100 M2680 1420 C2820 1560 2900 1700 2920 1900
            """);
        Country.River(c, river, 150, soil);
        Country.Pond(c, lake, soil);
        Country.Road(c, roads, 92, soil);
        // The eastern road crosses the river about here. The spot is not derived from the paths,
        // so it must follow when either is changed.
        Country.Bridge(c, 2580, 1450, 170, 250, 90);
        Country.Plaza(c, Square.X, Square.Y, 320, 0.56f);
        Fountain(c);
        foreach (var (figure, x, y) in Plots.Concat(Others)) Plot(c, figure, x, y, soil);
        Country.Things(c, Woods(roads, river).Concat(Others.Select(b => (b.Figure, b.X, b.Y, Metre))));
        c.Box(0, 0, Width, 620, 0, Brush.Down(0, 620, Of("#1C3C8C").Faint(0.92f), Of("#2A5AB0").Faint(0.59f), Of("#2A5AB0").Faint(0)));
        c.Box(0, 2050, Width, 510, 0, Brush.Down(2050, 2400, Ink.Faint(0), Ink.Faint(0.55f)));
    }

    private static void Fountain(SKCanvas c)
    {
        c.Save();
        c.Translate(Square.X, Square.Y);
        // Flattens circles as the plaza is flattened: a radius of 128 stays 128 across but becomes
        // about 72 down.
        c.Scale(1, 0.56f);
        c.Disc(0, 22, 128, Brush.Flat(Of("#8E7FB8")));
        c.Disc(0, 0, 128, Brush.Flat(Of("#E6DCF2")));
        c.Disc(0, 4, 102, Brush.Flat(Of("#2F8FD8")));
        c.Disc(0, 12, 96, Brush.Glow(0, 0, 96, Of("#B8F0FF"), Of("#52C4F0")));
        c.Restore();
    }

    /// <summary>Trodden ground and shadow under a building.</summary>
    private static void Plot(SKCanvas c, string figure, float x, float y, Soil soil)
    {
        float w = Figures.Box(figure, Metre).Width;
        c.Oval(x, y + 6, w * 0.56f, w * 0.33f, Brush.Flat(soil.Deep.Faint(0.47f)));
        c.Oval(x, y, w * 0.55f, w * 0.32f, Brush.Flat(soil.RoadEdge));
        c.Oval(x, y + 5, w * 0.53f, w * 0.30f, Brush.Flat(soil.Road));
        Figures.Shadow(c, x + 26, y + 8, w * 0.92f, 0.42f);
    }

    /// <summary>Trees, rocks and flowers wherever nothing else is.</summary>
    private static List<(string, float X, float Y, float)> Woods(SKPath roads, SKPath river)
    {
        string[] trees = ["oak", "oak", "pine", "blossom", "autumn", "pine"];
        // The fixed seed repeats the same woods at each painting. An accepted tree draws two more
        // numbers, so one changed test shifts everything after it.
        var random = new Random(12);
        List<(string, float X, float Y, float)> things = [("lamp", 1340, 1230, 120), ("lamp", 1860, 1230, 120), ("lamp", 1350, 1420, 120),
            ("lamp", 1850, 1420, 120)];

        // Being clear in one direction is enough. Buildings rise above their foot, so the distance
        // kept above them is larger: with room 0, a spot 260 below passes and one 260 above does
        // not. The room changes the margins of buildings and roads, but not those of the square or
        // river.
        bool Free(float x, float y, float room) =>
            (MathF.Abs(x - Square.X) > 360 || MathF.Abs(y - Square.Y) > 200)
            && Plots.Concat(Others).All(b => MathF.Abs(b.X - x) > 250 + room || y - b.Y > 250 + room || b.Y - y > 330)
            && !Near(roads, x, y, 96 + room) && !Near(river, x, y, 130);

        // The limit of 1500 tries ends the loop when space runs out. The four lamps count towards
        // the 154.
        for (var i = 0; i < 1500 && things.Count < 154; i++)
        {
            float x = random.NextSingle() * Width, y = 420 + random.NextSingle() * 2060;
            if (Free(x, y, 0) && things.All(t => MathF.Abs(t.X - x) > 84 || MathF.Abs(t.Y - y) > 56))
                things.Add((trees[random.Next(trees.Length)], x, y, 92 + random.NextSingle() * 34));
        }
        for (var i = 0; i < 90; i++)
        {
            float x = random.NextSingle() * Width, y = 500 + random.NextSingle() * 1900;
            // The negative room lets small things come within 190 of buildings and 36 of roads.
            // They may overlap trees, since the distance to other things is not tested.
            if (Free(x, y, -60)) things.Add((i % 5 == 0 ? "rock" : "flowers", x, y, 100));
        }
        return things;
    }

    /// <summary>
    /// Tests points 40 units apart along each contour against a box, not a circle: 96 reaches 96
    /// across but 76.8 down.
    /// </summary>
    private static bool Near(SKPath path, float x, float y, float far)
    {
        using var measure = new SKPathMeasure(path);
        do
            for (float at = 0; at < measure.Length; at += 40)
                if (measure.GetPosition(at, out var p) && MathF.Abs(p.X - x) < far && MathF.Abs(p.Y - y) < far * 0.8f) return true;
        while (measure.NextContour());
        return false;
    }
}
