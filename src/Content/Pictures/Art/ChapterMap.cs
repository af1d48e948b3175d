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
    [
        (330, 1868), (690, 1806), (1060, 1726), (1130, 1510), (800, 1416), (430, 1356), (300, 1136), (640, 1020), (1010, 950), (1130, 740), (720, 640),
    ];

    /// <summary>The road goes on beyond both ends, so that it leaves the picture below and disappears in the clouds above.</summary>
    private static readonly (float X, float Y)[] WholeRoad = [(-80, 2020), (60, 1940), .. RoadPoints, (560, 520), (620, 400)];

    /// <summary>Height of the clouds that hide the next chapter.</summary>
    private const float CloudsY = 480;

    /// <summary>Plants and stones of the garden. They stand beside the road, and leave room for the stages on it.</summary>
    private static readonly PlacedFigure[] Things =
    [
        new("toadstool", X: 120, Y: 1830, Scale: 210), new("toadstool", 1330, 1880, 240), new("toadstool", 110, 1500, 190),
        new("bluecap", 560, 1680, 160), new("bluecap", 1340, 1420, 190),
        new("oak", 60, 1690, 150), new("oak", 330, 1660, 130), new("oak", 1400, 1660, 150), new("oak", 880, 1650, 130), new("oak", 60, 1100, 150),
        new("oak", 870, 1180, 120),
        new("rock", 900, 1960, 150), new("rock", 640, 1530, 120), new("rock", 1060, 1180, 120),
        new("crystal", 1260, 1640, 130), new("crystal", 70, 1310, 120),
        new("flowers", 480, 1800, 150), new("flowers", 900, 1860, 140), new("flowers", 180, 1390, 140), new("flowers", 960, 1380, 150),
        new("flowers", 480, 1180, 140),
        new("signpost", 560, 1958, 130),

        // Colder towards the upper end of the road.
        new("pine", 480, 930, 150), new("pine", 360, 980, 130), new("pine", 820, 880, 130), new("pine", 1330, 880, 160), new("pine", 130, 920, 160),
        new("snowpine", 920, 700, 150), new("snowpine", 1330, 640, 170), new("snowpine", 420, 700, 150), new("snowpine", 250, 780, 150),
        new("snowpine", 90, 660, 170),
        new("icerock", 540, 800, 140), new("icecrystal", 900, 560, 140), new("icerock", 1240, 900, 120),
    ];

    public void Paint(SKCanvas c)
    {
        Ground(c);
        Water(c);
        Landscape.Road(c, Road(), width: 116, Soil);
        Landscape.Bridge(c, x: 352, y: 1258, width: 190, height: 216, angle: 8); // where the road crosses the brook
        Landscape.Things(c, Things.Select(thing => thing with { Name = Replacements.GetValueOrDefault(thing.Name, thing.Name) }));
        c.Cover(Brush.Radial(Middle, 1300, 1500, Ink.WithAlpha(0), Ink.WithAlpha(0), Ink.WithAlpha(0.47f))); // darker towards the corners
        Clouds(c);
    }

    private void Ground(SKCanvas c)
    {
        Landscape.Ground(c, Width, Height, Soil, seed: 5, tufts: 240);
        c.Box(0, 0, Width, 900, 0, Brush.Vertical(420, 900, UpperSoil.Main, UpperSoil.Main.WithAlpha(0)));
        Landscape.Tufts(c, SKRect.Create(0, 380, Width, 260), count: 50, White.WithAlpha(0.75f), seed: 9);
    }

    /// <summary>A brook from the left edge to the right one, and a pond above it.</summary>
    private void Water(SKCanvas c)
    {
        using var brook = Easel.Read("M-60 1170 C100 1300 180 1262 300 1262 C520 1266 640 1222 820 1214 C1040 1206 1180 1300 1500 1210");
        using var pond = Easel.Read("M1190 1010 C1290 950 1450 960 1480 1060 C1500 1150 1330 1180 1240 1140 C1160 1110 1130 1050 1190 1010 Z");
        Landscape.River(c, brook, width: 128, Soil);
        Landscape.Pond(c, pond, Soil);
    }

    /// <summary>Returns a smooth curve through all points of the road: at each point, it runs parallel to the line between both neighbours.</summary>
    private static SKPath Road()
    {
        var points = WholeRoad;
        using var b = new SKPathBuilder();
        b.MoveTo(points[0].X, points[0].Y);
        for (var i = 0; i < points.Length - 1; i++)
        {
            var before = points[Math.Max(i - 1, 0)];
            var from = points[i];
            var to = points[i + 1];
            var after = points[Math.Min(i + 2, points.Length - 1)];
            b.CubicTo(
                from.X + (to.X - before.X) / 6, from.Y + (to.Y - before.Y) / 6,
                to.X - (after.X - from.X) / 6, to.Y - (after.Y - from.Y) / 6,
                to.X, to.Y);
        }
        return b.Detach();
    }

    /// <summary>Three rows of clouds, the lowest one brightest. The sky above them darkens, so that the page's header stands out.</summary>
    private static void Clouds(SKCanvas c)
    {
        Vector4 sky = Hex("#7FA8F2"), shade = Hex("#B5CDF8");
        c.Box(0, 0, Width, CloudsY - 200, 0, Brush.Vertical(0, CloudsY - 200, DarkBlue, Hex("#4A6AD0"), sky));
        var random = new Random(3);
        for (var row = 0; row < 3; row++)
        {
            var balls = new List<(float X, float Y, float Radius)>();
            for (var i = 0; i < 16; i++)
            {
                float x = i * 110 - 60 + random.NextSingle() * 50, y = CloudsY - 250 + row * 92 + random.NextSingle() * 34;
                balls.Add((x, y, Radius: 96 - row * 12 + random.NextSingle() * 40));
            }
            Vector4 light = sky.Mix(White, 0.34f + row * 0.33f), dark = sky.Mix(shade, 0.2f + row * 0.4f);
            foreach (var (x, y, radius) in balls) c.Disc(x, y + 14, radius, Brush.Flat(dark));
            foreach (var (x, y, radius) in balls) c.Disc(x - 5, y - 6, radius * 0.92f, Brush.Flat(light));
        }
    }
}
