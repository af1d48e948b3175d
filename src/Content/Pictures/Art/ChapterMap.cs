using Engine;
using SkiaSharp;
using static Content.PictureStyle;
using static Engine.Colours;

namespace Content;

/// <summary>The map of a chapter: a winding road that crosses a brook. Each chapter has its own colours and plants.</summary>
/// <param name="Soil">Colours of the ground.</param>
/// <param name="UpperSoil">Colours of the ground at the upper end of the road.</param>
/// <param name="Replacements">Names of the figures that replace the plants and stones of the garden. The keys are the names of the replaced figures.</param>
internal sealed record ChapterMap(GroundColours Soil, GroundColours UpperSoil, Dictionary<string, string> Replacements)
{
    public static readonly ChapterMap
        Garden = new(GroundColours.Hollow, GroundColours.Snow, []),
        IceCave = new(GroundColours.Frost, GroundColours.Snow, new Dictionary<string, string>
        {
            ["oak"] = "snowpine", ["pine"] = "snowpine", ["toadstool"] = "icecrystal", ["bluecap"] = "icecrystal", ["flowers"] = "icerock",
            ["rock"] = "icerock", ["crystal"] = "icecrystal",
        }),
        Clockwork = new(GroundColours.Brass, GroundColours.Hollow, new Dictionary<string, string>
        {
            ["oak"] = "autumn", ["pine"] = "autumn", ["toadstool"] = "lamp", ["bluecap"] = "crystal", ["snowpine"] = "pine", ["icerock"] = "rock",
            ["icecrystal"] = "crystal",
        });

    /// <summary>Points through which the road leads, from the bottom up. StageMapWnd.xml places the stages along this road.</summary>
    public static readonly (float X, float Y)[] RoadPoints =
        [(330, 1868), (690, 1806), (1060, 1726), (1130, 1510), (800, 1416), (430, 1356), (300, 1136), (640, 1020), (1010, 950), (1130, 740),
            (720, 640)];

    private static readonly (string Name, float X, float Y, float Scale)[] Things =
    [
        ("toadstool", 120, 1830, 210), ("toadstool", 1330, 1880, 240), ("bluecap", 560, 1680, 160), ("bluecap", 1340, 1420, 190),
        ("toadstool", 110, 1500, 190),
        ("oak", 60, 1690, 150), ("oak", 330, 1660, 130), ("oak", 1400, 1660, 150), ("oak", 880, 1650, 130), ("oak", 60, 1100, 150),
        ("oak", 870, 1180, 120),
        ("rock", 900, 1960, 150), ("rock", 640, 1530, 120), ("rock", 1060, 1180, 120), ("crystal", 1260, 1640, 130), ("crystal", 70, 1310, 120),
        ("flowers", 480, 1800, 150), ("flowers", 900, 1860, 140), ("flowers", 180, 1390, 140), ("flowers", 960, 1380, 150),
        ("flowers", 480, 1180, 140),
        ("signpost", 560, 1958, 130), ("pine", 480, 930, 150), ("pine", 360, 980, 130), ("pine", 820, 880, 130), ("pine", 1330, 880, 160),
        ("pine", 130, 920, 160),
        ("snowpine", 920, 700, 150), ("snowpine", 1330, 640, 170), ("snowpine", 420, 700, 150), ("snowpine", 250, 780, 150),
        ("snowpine", 90, 660, 170),
        ("icerock", 540, 800, 140), ("icecrystal", 900, 560, 140), ("icerock", 1240, 900, 120),
    ];

    public void Paint(SKCanvas c)
    {
        Landscape.Ground(c, Width, Height, Soil, seed: 5, tufts: 240);
        c.Box(0, 0, Width, 900, 0, Brush.Vertical(420, 900, UpperSoil.Main, UpperSoil.Main.WithAlpha(0)));
        Landscape.Tufts(c, SKRect.Create(0, 380, Width, 260), count: 50, White.WithAlpha(0.75f), seed: 9);

        using var brook = Easel.Read("M-60 1170 C100 1300 180 1262 300 1262 C520 1266 640 1222 820 1214 C1040 1206 1180 1300 1500 1210");
        using var pond = Easel.Read("M1190 1010 C1290 950 1450 960 1480 1060 C1500 1150 1330 1180 1240 1140 C1160 1110 1130 1050 1190 1010 Z");
        Landscape.River(c, brook, 128, Soil);
        Landscape.Pond(c, pond, Soil);
        Landscape.Road(c, Road(), 116, Soil);
        Landscape.Bridge(c, x: 352, y: 1258, width: 190, height: 216, angle: 8);
        Landscape.Things(c, Things.Select(thing => thing with { Name = Replacements.GetValueOrDefault(thing.Name, thing.Name) }));
        c.Cover(Brush.Radial(720, 1300, 1500, Ink.WithAlpha(0), Ink.WithAlpha(0), Ink.WithAlpha(0.47f)));
        Clouds(c, 480);
    }

    /// <summary>A smooth curve through all <see cref="RoadPoints"/> that goes on beyond both ends.</summary>
    private static SKPath Road()
    {
        List<(float X, float Y)> p = [(-80, 2020), (60, 1940), .. RoadPoints, (560, 520), (620, 400)];
        using var b = new SKPathBuilder();
        b.MoveTo(p[0].X, p[0].Y);
        for (var i = 0; i < p.Count - 1; i++)
        {
            var before = p[Math.Max(i - 1, 0)];
            var from = p[i];
            var to = p[i + 1];
            var after = p[Math.Min(i + 2, p.Count - 1)];
            b.CubicTo(from.X + (to.X - before.X) / 6, from.Y + (to.Y - before.Y) / 6, to.X - (after.X - from.X) / 6, to.Y - (after.Y - from.Y) / 6,
                to.X, to.Y);
        }
        return b.Detach();
    }

    /// <summary>Clouds that hide the next chapter, down to a little below y. The sky above them darkens, so that the page's header stands out.</summary>
    private static void Clouds(SKCanvas c, float y)
    {
        var random = new Random(3);
        Vector4 sky = Hex("#7FA8F2"), shade = Hex("#B5CDF8");
        c.Box(0, 0, Width, y - 200, 0, Brush.Vertical(0, y - 200, Night2, Hex("#4A6AD0"), sky));
        for (var row = 0; row < 3; row++)
        {
            var puffs = Enumerable.Range(0, 16).Select(i =>
                (X: i * 110 - 60 + random.NextSingle() * 50, Y: y - 250 + row * 92 + random.NextSingle() * 34,
                    R: 96 - row * 12 + random.NextSingle() * 40)).ToList();
            Vector4 top = sky.Mix(White, 0.34f + row * 0.33f), bottom = sky.Mix(shade, 0.2f + row * 0.4f);
            foreach (var p in puffs) c.Disc(p.X, p.Y + 14, p.R, Brush.Flat(bottom));
            foreach (var p in puffs) c.Disc(p.X - 5, p.Y - 6, p.R * 0.92f, Brush.Flat(top));
        }
    }
}
