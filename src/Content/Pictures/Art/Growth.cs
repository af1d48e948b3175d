using Engine;
using SkiaSharp;
using static Content.PictureStyle;
using static Engine.Colours;

namespace Content;

/// <summary>Backdrops of the talent pages: the tree of life, the hall of time, and the sanctuary of the elements above the clouds.</summary>
internal static class Growth
{
    /// <summary>Size of the cards that lead to these pages.</summary>
    public const float CardWidth = 1376, CardHeight = 648;

    /// <summary>The part of the tree's picture in which its veins lie. Each vein is a picture of its own, which the window lays over the tree.</summary>
    public const float VeinsTop = 480, VeinsHeight = 960;

    /// <summary>Paths on which sap runs to the talents: roots, thorns, bark, blossoms, branches, sap.</summary>
    public static readonly string[] Veins =
    [
        "M720 1290 C640 1330 520 1340 400 1390 M720 1290 C800 1330 920 1340 1040 1390 M720 1290 L720 1420",
        "M720 1020 C620 1120 420 1110 300 1000",
        "M720 1290 C700 1200 740 1120 720 1020",
        "M720 1020 C700 860 560 820 440 640",
        "M720 1020 C740 860 880 820 1000 640",
        "M720 1020 C820 1120 1020 1110 1140 1000",
    ];

    public static void Tree(SKCanvas c)
    {
        Scenery.Light(c, Width, Height, ToneOf("green"), x: 720, y: 820, reach: 1.2f);
        Sky.Hill(c, 1330, Hex("#8FD05C"), Hex("#2F7A58"), phase: 1.2f, wave: 20);
        Landscape.Things(c, [("bluecap", 130, 1400, 190), ("toadstool", 1320, 1410, 200), ("flowers", 330, 1420, 190), ("flowers", 1110, 1430, 190)]);
        Figures.Shadow(c, x: 720, y: 1390, width: 900, strength: 0.4f);
        Figures.Paint(c, "lifetree", x: 720, y: 1390, scale: 322);
        foreach (var vein in Veins)
        {
            c.Path(vein, Brush.Flat(Ink.WithAlpha(0.75f)).Line(30));
            c.Path(vein, Brush.Flat(Hex("#5A4A6E")).Line(16));
        }
        Scenery.DarkenTop(c, to: 420, Hex("#0E3A34").WithAlpha(0.85f));
        Scenery.DarkenFoot(c, from: 1400, to: 1800, Night0.WithAlpha(0.9f));
    }

    /// <summary>A vein filled with golden sap.</summary>
    public static void Vein(SKCanvas c, string vein)
    {
        c.Translate(0, -VeinsTop);
        c.Path(vein, Brush.Flat(Hex("#FFE36B").WithAlpha(0.7f)).Line(46).Blurred(14));
        c.Path(vein, Brush.Flat(Ink).Line(32));
        c.Path(vein, Brush.Flat(Hex("#FFB21F")).Line(20));
        c.Path(vein, Brush.Flat(Hex("#FFF3A0")).Line(7));
    }

    /// <summary>The hall of time: a large clock face at night. The window shows an artifact in front of it.</summary>
    public static void Time(SKCanvas c)
    {
        const float floor = 1180;
        Scenery.Light(c, Width, Height, ToneOf("epic"), x: 720, y: 700, reach: 1.1f);
        Dial(c, 720, 720, 610);
        Scenery.Floor(c, x: 720, floor, radius: 520, ToneOf("gold"));
        Scenery.DarkenFoot(c, floor + 120, floor + 620, Night0.WithAlpha(0.9f));
    }

    /// <summary>Islands in the evening sky, one for each element, joined by light to the one in the middle.</summary>
    public static void Temple(SKCanvas c)
    {
        c.Cover(Brush.Vertical(0, Height, Hex("#1D1F6B"), Hex("#4A3AA8"), Hex("#A85AB8"), Hex("#FF9E8E"), Hex("#FFD9A0")));
        c.Cover(Brush.Radial(720, 1420, 1100, Hex("#FFE9B8").WithAlpha(0.85f), Hex("#FFB08A").WithAlpha(0.35f), Hex("#FFB08A").WithAlpha(0)));
        Scenery.Rays(c, 720, 1420, radius: 1500, count: 18, Hex("#FFF1D0").WithAlpha(0.22f));
        Scenery.Sparks(c, Width, 1300, count: 60, seed: 4, White, stars: true);
        Sky.Clouds(c, Hex("#E8A8D8"), Hex("#7A5AC0"), (120, 640, 1.1f), (1330, 600, 1.2f), (1180, 1560, 0.8f), (240, 1500, 0.9f));
        foreach (var (tone, x, y) in Halls) Ray(c, tone, x, y);
        foreach (var (tone, x, y) in Halls.OrderBy(hall => hall.Y)) Isle(c, tone, x, y, 440);
        Isle(c, "gold", 720, 1500, 520);
        Sky.Clouds(c, Hex("#FFF0E8"), Hex("#E8A0B8"), (60, 2330, 1.5f), (1390, 2360, 1.7f), (730, 2430, 1.6f));
        Scenery.DarkenTop(c, to: 400, Night0.WithAlpha(0.8f));
        Scenery.DarkenFoot(c, from: 2200, to: 2560, Night0.WithAlpha(0.6f));
    }

    /// <summary>One of the islands of <see cref="Temple"/>, seen from close up. The window shows the building on it.</summary>
    public static void Sanctuary(SKCanvas c, string tone, float feet)
    {
        var t = ToneOf(tone);
        Scenery.Light(c, Width, Height, t, x: 720, feet - 300, reach: 1.2f);
        Sky.Clouds(c, t.Light.Mix(White, 0.3f), t.Main, (160, feet - 420, 1.1f), (1290, feet - 500, 1.2f));
        Isle(c, tone, 720, feet, 900);
        Sky.Clouds(c, t.Light.Mix(White, 0.5f), t.Main, (70, feet + 190, 1.4f), (1380, feet + 210, 1.5f));
        Scenery.DarkenTop(c, to: 420, t.Dark.WithAlpha(0.8f));
        Scenery.DarkenFoot(c, feet + 60, feet + 420, t.Dark.WithAlpha(0.88f));
    }

    public static void TreeCard(SKCanvas c)
    {
        Scenery.Light(c, CardWidth, CardHeight, ToneOf("green"), x: 960, y: 300, reach: 1.1f);
        Sky.Hill(c, 560, Hex("#8FD05C"), Hex("#3E8F5E"), phase: 1.2f, wave: 16);
        Landscape.Things(c, [("toadstool", 560, 610, 150), ("bluecap", 1290, 610, 150), ("flowers", 700, 630, 150)]);
        Figures.Shadow(c, x: 960, y: 600, width: 460, strength: 0.4f);
        Figures.Paint(c, "lifetree", x: 960, y: 600, scale: 165);
    }

    public static void TimeCard(SKCanvas c)
    {
        Scenery.Light(c, CardWidth, CardHeight, ToneOf("epic"), x: 960, y: 300, reach: 1.1f);
        Dial(c, 960, 300, 360);
        Scenery.Floor(c, x: 960, y: 540, radius: 400, ToneOf("gold"), heightRatio: 0.2f);
        Figures.Paint(c, "model/artifact/2", x: 740, y: 520, scale: 235);
        Figures.Paint(c, "model/artifact/3", x: 1180, y: 520, scale: 235);
        Figures.Paint(c, "model/artifact/1", x: 960, y: 560, scale: 300);
    }

    public static void TempleCard(SKCanvas c)
    {
        c.Box(0, 0, CardWidth, CardHeight, 0, Brush.Vertical(0, CardHeight, Hex("#3A2F9A"), Hex("#8A50B8"), Hex("#FF9E8E"), Hex("#FFD9A0")));
        Scenery.Rays(c, 960, 320, radius: 900, count: 18, Hex("#FFF1D0").WithAlpha(0.3f));
        Sky.Clouds(c, Hex("#F2C0DC"), Hex("#9A6AC8"), (420, 420, 0.8f), (1330, 300, 0.8f));
        foreach (var (tone, temple, x, y, scale) in new[]
        {
            ("ice", 5020, 800, 300, 66), ("wind", 5040, 1140, 290, 66), ("fire", 5000, 650, 500, 84), ("poison", 5030, 1270, 490, 84),
            ("gold", 6000, 960, 570, 112),
        })
        {
            Isle(c, tone, x, y, scale * 3.4f);
            Figures.Paint(c, $"model/temple/{temple}", x, y + 6, scale);
        }
        Sky.Clouds(c, Hex("#FFF4EC"), Hex("#F2B0C0"), (520, 690, 0.9f), (1310, 700, 1.0f), (930, 740, 0.9f));
    }

    /// <summary>Positions of the islands of the elements. The cells in TampleElementsWnd.xml have the middle of their lower edge there.</summary>
    private static readonly (string Tone, float X, float Y)[] Halls =
        [("fire", 290, 1130), ("lightning", 1150, 1130), ("ice", 720, 800), ("poison", 290, 1880), ("wind", 1150, 1880)];

    /// <summary>An island, seen from the same angle as the buildings on it: its top is a flat ellipse.</summary>
    private static void Isle(SKCanvas c, string tone, float x, float y, float width)
    {
        var t = ToneOf(tone);
        Vector4 grass = Hex("#9ADB7A").Mix(t.Light, 0.5f), edge = grass.Mix(t.Deep, 0.5f);
        float radiusX = width * 0.56f, radiusY = radiusX * 0.42f;
        Sky.Island(c, x, y + radiusY * 0.6f, width, grass, t.Deep.Mix(Hex("#8A6AA8"), 0.5f), t.Deep, hazeShare: 0.1f);
        c.Oval(x, y + radiusX * 0.06f, radiusX, radiusY, Brush.Flat(edge));
        c.Oval(x, y, radiusX, radiusY, Brush.Vertical(y - radiusY, y + radiusY, grass.Mix(White, 0.25f), grass));
        Figures.Shadow(c, x, y, width, strength: 0.25f);
    }

    /// <summary>A ray of light from the middle island to the one of an element.</summary>
    private static void Ray(SKCanvas c, string tone, float x, float y)
    {
        var t = ToneOf(tone);
        var path = $"M720 1490 Q{(x + 720) / 2} {(y + 1490) / 2 - 120} {x} {y}";
        c.Path(path, Brush.Flat(t.Main.WithAlpha(0.6f)).Line(70).Blurred(22));
        c.Path(path, Brush.Flat(t.Light.WithAlpha(0.7f)).Line(22));
        c.Path(path, Brush.Flat(White.WithAlpha(0.8f)).Line(6));
    }

    private static void Dial(SKCanvas c, float x, float y, float radius)
    {
        var gold = Hex("#FFE9A0");
        c.Save();
        c.Translate(x, y);
        c.Scale(radius / 600);
        foreach (var (r, line, strength) in new[] { (590f, 10f, 0.5f), (552f, 4f, 0.4f), (420f, 4f, 0.25f), (180f, 6f, 0.3f) })
            c.Disc(0, 0, r, Brush.Flat(gold.WithAlpha(strength)).Line(line));
        for (var i = 0; i < 60; i++)
        {
            var isHour = i % 5 == 0;
            c.Save();
            c.RotateDegrees(i * 6);
            if (isHour) c.Box(-9, -540, 18, 84, radius: 3, Brush.Flat(gold.WithAlpha(0.6f)));
            else c.Box(-3, -544, 6, 30, radius: 3, Brush.Flat(gold.WithAlpha(0.35f)));
            c.Restore();
        }
        foreach (var (angle, length, halfWidth) in new[] { (-52f, 330f, 20f), (48f, 470f, 13f) })
        {
            c.Save();
            c.RotateDegrees(angle);
            c.Path($"M0 40 L{halfWidth} 0 L0 {-length} L{-halfWidth} 0 Z", Brush.Flat(gold.WithAlpha(0.45f)));
            c.Restore();
        }
        c.Restore();
    }
}
