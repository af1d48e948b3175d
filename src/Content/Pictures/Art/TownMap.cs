using Engine;
using SkiaSharp;
using static Content.PictureStyle;
using static Engine.Colours;

namespace Content;

/// <summary>The map of the town, about twice as wide as the window: roads between the buildings, a river, and woods all around.</summary>
internal static class TownMap
{
    public const float Width = 3200, Height = 2560;
    private static readonly (float X, float Y) Square = (1600, 1500);

    /// <summary>Canvas units per metre of the buildings. Their own pictures have the same number of pixels per metre.</summary>
    private const float Scale = 110;

    /// <summary>
    /// Positions of the buildings that players can open, from the town hall (1000) to the vault (9000). ShopBuildWnd.xml adds the buildings, in cells at
    /// {x - 150, 2560 - y}.
    /// </summary>
    private static readonly (string Figure, float X, float Y)[] Plots =
    [
        ("hall", 1600, 1010), ("smithy", 1090, 1570), ("mill", 560, 1590), ("tannery", 2760, 1590), ("camp", 1090, 1030), ("gate", 2110, 1030),
        ("market", 2110, 1570), ("arena", 540, 1040), ("vault", 2760, 1040),
    ];

    /// <summary>Buildings that are part of the painted map.</summary>
    private static readonly (string Figure, float X, float Y)[] Others = [("lifetree", 190, 1330), ("inn", 3060, 1330)];

    public static void Paint(SKCanvas c)
    {
        var soil = GroundColours.Meadow;
        Landscape.Ground(c, Width, Height, soil, seed: 7, tufts: 420);
        using var river = Easel.Read("M2450 -60 C2490 300 2400 520 2440 800 C2490 1100 2390 1300 2440 1600 C2500 1900 2400 2200 2460 2640");
        using var roads = Easel.Read("""
            M1600 960 L1600 2300 M1600 1430 C1440 1400 1240 1280 1110 1070 M1600 1430 C1760 1400 1960 1280 2090 1070
            M1600 1560 C1440 1600 1280 1640 1110 1620 C920 1660 740 1670 580 1640 M1600 1560 C1760 1600 1920 1640 2090 1620
            C2240 1660 2600 1660 2760 1640 M1110 1070 C920 1150 720 1150 560 1080 M2780 1640 C2930 1480 2930 1240 2780 1080
            """);
        Landscape.River(c, river, 150, soil);
        Landscape.Road(c, roads, 92, soil);
        Landscape.Bridge(c, x: 2440, y: 1656, width: 170, height: 250, angle: 90);
        Landscape.Plaza(c, Square.X, Square.Y, radius: 320, heightRatio: 0.56f);
        Fountain(c);
        foreach (var (figure, x, y) in Plots.Concat(Others)) Plot(c, figure, x, y, soil);
        Landscape.Things(c, Woods(roads, river).Concat(Others.Select(b => (b.Figure, b.X, b.Y, Scale))));
        Scenery.DarkenTop(c, to: 620, Hex("#1C3C8C").WithAlpha(0.92f), Hex("#2A5AB0").WithAlpha(0.59f));
        Scenery.DarkenFoot(c, from: 2050, to: 2400, Ink.WithAlpha(0.55f));
    }

    private static void Fountain(SKCanvas c)
    {
        c.Save();
        c.Translate(Square.X, Square.Y);
        c.Scale(1, 0.56f);
        c.Disc(0, 22, 128, Brush.Flat(Hex("#8E7FB8")));
        c.Disc(0, 0, 128, Brush.Flat(Hex("#E6DCF2")));
        c.Disc(0, 4, 102, Brush.Flat(Hex("#2F8FD8")));
        c.Disc(0, 12, 96, Brush.Radial(0, 0, 96, Hex("#B8F0FF"), Hex("#52C4F0")));
        c.Restore();
    }

    /// <summary>Trodden ground and shadow under a building.</summary>
    private static void Plot(SKCanvas c, string figure, float x, float y, GroundColours soil)
    {
        float w = Figures.Box(figure, Scale).Width;
        c.Oval(x, y + 6, w * 0.56f, w * 0.33f, Brush.Flat(soil.Deep.WithAlpha(0.47f)));
        c.Oval(x, y, w * 0.55f, w * 0.32f, Brush.Flat(soil.RoadEdge));
        c.Oval(x, y + 5, w * 0.53f, w * 0.30f, Brush.Flat(soil.Road));
        Figures.Shadow(c, x + 26, y + 8, w * 0.92f, strength: 0.42f);
    }

    /// <summary>Returns trees, rocks and flowers for all positions that are still free.</summary>
    private static List<(string, float X, float Y, float)> Woods(SKPath roads, SKPath river)
    {
        string[] trees = ["oak", "oak", "pine", "blossom", "autumn", "pine"];
        var random = new Random(12);
        List<(string, float X, float Y, float)> things = [("lamp", 1340, 1440, 120), ("lamp", 1860, 1440, 120), ("lamp", 1350, 1640, 120),
            ("lamp", 1850, 1640, 120)];

        bool IsFree(float x, float y, float margin) =>
            (MathF.Abs(x - Square.X) > 360 || y - Square.Y > 340 || Square.Y - y > 200)
            && Plots.Concat(Others).All(b => MathF.Abs(b.X - x) > 250 + margin || y - b.Y > 250 + margin || b.Y - y > 330)
            && !IsNear(roads, x, y, 96 + margin) && !IsNear(river, x, y, 130);

        for (var i = 0; i < 1500 && things.Count < 154; i++)
        {
            float x = random.NextSingle() * Width, y = 420 + random.NextSingle() * 2060;
            if (IsFree(x, y, 0) && things.All(t => MathF.Abs(t.X - x) > 84 || MathF.Abs(t.Y - y) > 56))
                things.Add((trees[random.Next(trees.Length)], x, y, 92 + random.NextSingle() * 34));
        }
        for (var i = 0; i < 90; i++)
        {
            float x = random.NextSingle() * Width, y = 500 + random.NextSingle() * 1900;
            if (IsFree(x, y, -60)) things.Add((i % 5 == 0 ? "rock" : "flowers", x, y, 100));
        }
        return things;
    }

    private static bool IsNear(SKPath path, float x, float y, float distance)
    {
        using var measure = new SKPathMeasure(path);
        do
            for (float pathDistance = 0; pathDistance < measure.Length; pathDistance += 40)
                if (measure.GetPosition(pathDistance, out var p) && MathF.Abs(p.X - x) < distance && MathF.Abs(p.Y - y) < distance * 0.8f) return true;
        while (measure.NextContour());
        return false;
    }
}
