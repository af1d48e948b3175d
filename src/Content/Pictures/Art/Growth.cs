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

    /// <summary>Middle of the pictures on cards. The titles stand to the left of it.</summary>
    private const float CardMiddle = 960;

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

    /// <summary>The island in the middle of <see cref="Temple"/>, from which light runs to the others.</summary>
    private static readonly Vector2 MiddleIsland = new(Middle, 1500);

    /// <summary>Positions of the islands of the elements. The cells in TampleElementsWnd.xml have the middle of their lower edge there.</summary>
    private static readonly (string Tone, float X, float Y)[] Islands =
        [("fire", X: 290, Y: 1130), ("lightning", 1150, 1130), ("ice", 720, 800), ("poison", 290, 1880), ("wind", 1150, 1880)];

    /// <summary>The tree of life with empty veins, between mushrooms and flowers.</summary>
    public static void Tree(SKCanvas c)
    {
        const float foot = 1390;
        Scenery.Light(c, Width, Height, ToneOf("green"), Middle, y: 820, reach: 1.2f);
        Sky.Hill(c, foot - 60, Hex("#8FD05C"), Hex("#2F7A58"), phase: 1.2f, wave: 20);
        Landscape.Things(c,
        [
            new("bluecap", X: 130, foot + 10, Scale: 190), new("flowers", 330, foot + 30, 190),
            new("flowers", 1110, foot + 40, 190), new("toadstool", 1320, foot + 20, 200),
        ]);
        Figures.Shadow(c, Middle, foot, width: 900, strength: 0.4f);
        Figures.Paint(c, "lifetree", Middle, foot, scale: 322);
        foreach (var vein in Veins)
        {
            c.Path(vein, Brush.Flat(Ink.WithAlpha(0.75f)).Line(30));
            c.Path(vein, Brush.Flat(Hex("#5A4A6E")).Line(16));
        }
        Scenery.DarkenTop(c, to: 420, Hex("#0E3A34").WithAlpha(0.85f));
        Scenery.DarkenFoot(c, from: 1400, to: 1800, DarkestBlue.WithAlpha(0.9f));
    }

    /// <summary>A vein filled with golden sap.</summary>
    public static void Vein(SKCanvas c, string vein)
    {
        c.Translate(0, -VeinsTop);
        c.Path(vein, Brush.Flat(Hex("#FFE36B").WithAlpha(0.7f)).Line(46).Blurred(14)); // glow
        c.Path(vein, Brush.Flat(Ink).Line(32));
        c.Path(vein, Brush.Flat(Hex("#FFB21F")).Line(20));
        c.Path(vein, Brush.Flat(Hex("#FFF3A0")).Line(7)); // light in the middle
    }

    /// <summary>The hall of time: a large clock face at night. The window shows an artifact in front of it.</summary>
    public static void Time(SKCanvas c)
    {
        const float floor = 1180;
        Scenery.Light(c, Width, Height, ToneOf("epic"), Middle, y: 700, reach: 1.1f);
        ClockFace(c, Middle, y: 720, radius: 610);
        Scenery.Floor(c, Middle, floor, radius: 520, ToneOf("gold"));
        Scenery.DarkenFoot(c, floor + 120, floor + 620, DarkestBlue.WithAlpha(0.9f));
    }

    /// <summary>Islands in the evening sky, one for each element, joined by light to the one in the middle.</summary>
    public static void Temple(SKCanvas c)
    {
        const float sunY = 1420;
        c.Cover(Brush.Vertical(0, Height, Hex("#1D1F6B"), Hex("#4A3AA8"), Hex("#A85AB8"), Hex("#FF9E8E"), Hex("#FFD9A0")));
        Scenery.Glow(c, Middle, sunY, radius: 1100, Hex("#FFE9B8").WithAlpha(0.85f), Hex("#FFB08A").WithAlpha(0.35f));
        Scenery.Rays(c, Middle, sunY, radius: 1500, count: 18, Hex("#FFF1D0").WithAlpha(0.22f));
        Scenery.Sparks(c, Width, 1300, count: 60, seed: 4, White, stars: true);
        Sky.Clouds(c, Hex("#E8A8D8"), Hex("#7A5AC0"), (X: 120, Y: 640, Size: 1.1f), (1330, 600, 1.2f), (1180, 1560, 0.8f), (240, 1500, 0.9f));
        foreach (var (tone, x, y) in Islands) RayTo(c, tone, x, y);
        foreach (var (tone, x, y) in Islands.OrderBy(island => island.Y)) Island(c, tone, x, y, width: 440);
        Island(c, "gold", MiddleIsland.X, MiddleIsland.Y, width: 520);
        Sky.Clouds(c, Hex("#FFF0E8"), Hex("#E8A0B8"), (X: 60, Y: 2330, Size: 1.5f), (1390, 2360, 1.7f), (730, 2430, 1.6f));
        Scenery.DarkenTop(c, to: 400, DarkestBlue.WithAlpha(0.8f));
        Scenery.DarkenFoot(c, from: 2200, to: 2560, DarkestBlue.WithAlpha(0.6f));
    }

    /// <summary>One of the islands of <see cref="Temple"/>, seen from close up. The window shows the building on it, which stands at this height.</summary>
    public static void Sanctuary(SKCanvas c, string toneName, float feet)
    {
        var tone = ToneOf(toneName);
        Scenery.Light(c, Width, Height, tone, Middle, feet - 300, reach: 1.2f);
        Sky.Clouds(c, tone.Light.Mix(White, 0.3f), tone.Main, (X: 160, feet - 420, Size: 1.1f), (1290, feet - 500, 1.2f)); // behind the island
        Island(c, toneName, Middle, feet, width: 900);
        Sky.Clouds(c, tone.Light.Mix(White, 0.5f), tone.Main, (X: 70, feet + 190, Size: 1.4f), (1380, feet + 210, 1.5f)); // in front of it
        Scenery.DarkenTop(c, to: 420, tone.Dark.WithAlpha(0.8f));
        Scenery.DarkenFoot(c, feet + 60, feet + 420, tone.Dark.WithAlpha(0.88f));
    }

    public static void TreeCard(SKCanvas c)
    {
        const float foot = 600;
        Scenery.Light(c, CardWidth, CardHeight, ToneOf("green"), CardMiddle, y: 300, reach: 1.1f);
        Sky.Hill(c, foot - 40, Hex("#8FD05C"), Hex("#3E8F5E"), phase: 1.2f, wave: 16);
        Landscape.Things(c, [new("toadstool", X: 560, foot + 10, Scale: 150), new("flowers", 700, foot + 30, 150), new("bluecap", 1290, foot + 10, 150)]);
        Figures.Shadow(c, CardMiddle, foot, width: 460, strength: 0.4f);
        Figures.Paint(c, "lifetree", CardMiddle, foot, scale: 165);
    }

    public static void TimeCard(SKCanvas c)
    {
        Scenery.Light(c, CardWidth, CardHeight, ToneOf("epic"), CardMiddle, y: 300, reach: 1.1f);
        ClockFace(c, CardMiddle, y: 300, radius: 360);
        Scenery.Floor(c, CardMiddle, y: 540, radius: 400, ToneOf("gold"), heightRatio: 0.2f);
        Figures.Paint(c, "model/artifact/2", CardMiddle - 220, y: 520, scale: 235);
        Figures.Paint(c, "model/artifact/3", CardMiddle + 220, y: 520, scale: 235);
        Figures.Paint(c, "model/artifact/1", CardMiddle, y: 560, scale: 300);
    }

    public static void TempleCard(SKCanvas c)
    {
        c.Box(0, 0, CardWidth, CardHeight, 0, Brush.Vertical(0, CardHeight, Hex("#3A2F9A"), Hex("#8A50B8"), Hex("#FF9E8E"), Hex("#FFD9A0")));
        Scenery.Rays(c, CardMiddle, y: 320, radius: 900, count: 18, Hex("#FFF1D0").WithAlpha(0.3f));
        Sky.Clouds(c, Hex("#F2C0DC"), Hex("#9A6AC8"), (X: 420, Y: 420, Size: 0.8f), (1330, 300, 0.8f));
        IslandWithTemple("ice", temple: 5020, x: 800, y: 300, scale: 66);
        IslandWithTemple("wind", temple: 5040, x: 1140, y: 290, scale: 66);
        IslandWithTemple("fire", temple: 5000, x: 650, y: 500, scale: 84);
        IslandWithTemple("poison", temple: 5030, x: 1270, y: 490, scale: 84);
        IslandWithTemple("gold", temple: 6000, CardMiddle, y: 570, scale: 112);
        Sky.Clouds(c, Hex("#FFF4EC"), Hex("#F2B0C0"), (X: 520, Y: 690, Size: 0.9f), (1310, 700, 1.0f), (930, 740, 0.9f));

        void IslandWithTemple(string tone, int temple, float x, float y, float scale)
        {
            Island(c, tone, x, y, width: scale * 3.4f);
            Figures.Paint(c, $"model/temple/{temple}", x, y + 6, scale);
        }
    }

    /// <summary>An island, seen from the same angle as the buildings on it: its top is a flat ellipse.</summary>
    private static void Island(SKCanvas c, string toneName, float x, float y, float width)
    {
        const float flatness = 0.42f; // height of the ellipse, divided by its width
        var tone = ToneOf(toneName);
        Vector4 grass = Hex("#9ADB7A").Mix(tone.Light, 0.5f), edge = grass.Mix(tone.Deep, 0.5f);
        float radiusX = width * 0.56f, radiusY = radiusX * flatness;
        Sky.Island(c, x, y + radiusY * 0.6f, width, grass, tone.Deep.Mix(Hex("#8A6AA8"), 0.5f), tone.Deep, hazeShare: 0.1f);
        c.Oval(x, y + radiusX * 0.06f, radiusX, radiusY, Brush.Flat(edge));
        c.Oval(x, y, radiusX, radiusY, Brush.Vertical(y - radiusY, y + radiusY, grass.Mix(White, 0.25f), grass));
        Figures.Shadow(c, x, y, width, strength: 0.25f);
    }

    /// <summary>A ray of light from the middle island to the one of an element. It bends upwards like a bridge.</summary>
    private static void RayTo(SKCanvas c, string toneName, float x, float y)
    {
        const float rise = 120;
        var tone = ToneOf(toneName);
        var from = MiddleIsland - new Vector2(0, 10);
        var path = $"M{from.X} {from.Y} Q{(x + from.X) / 2} {(y + from.Y) / 2 - rise} {x} {y}";
        c.Path(path, Brush.Flat(tone.Main.WithAlpha(0.6f)).Line(70).Blurred(22));
        c.Path(path, Brush.Flat(tone.Light.WithAlpha(0.7f)).Line(22));
        c.Path(path, Brush.Flat(White.WithAlpha(0.8f)).Line(6));
    }

    /// <summary>A golden clock face without numbers: four rings, 60 marks and two hands.</summary>
    private static void ClockFace(SKCanvas c, float x, float y, float radius)
    {
        var gold = Hex("#FFE9A0");
        c.Save();
        c.Translate(x, y);
        c.Scale(radius / 600); // everything below is for a radius of 600
        Ring(ringRadius: 590, line: 10, strength: 0.5f);
        Ring(ringRadius: 552, line: 4, strength: 0.4f);
        Ring(ringRadius: 420, line: 4, strength: 0.25f);
        Ring(ringRadius: 180, line: 6, strength: 0.3f);
        for (var minute = 0; minute < 60; minute++)
        {
            c.Save();
            c.RotateDegrees(minute * 6);
            var isHour = minute % 5 == 0;
            if (isHour) c.Box(-9, -540, 18, 84, radius: 3, Brush.Flat(gold.WithAlpha(0.6f)));
            else c.Box(-3, -544, 6, 30, radius: 3, Brush.Flat(gold.WithAlpha(0.35f)));
            c.Restore();
        }
        Hand(angle: -52, length: 330, halfWidth: 20); // ten past ten, as in pictures of watches
        Hand(angle: 48, length: 470, halfWidth: 13);
        c.Restore();

        void Ring(float ringRadius, float line, float strength) => c.Disc(0, 0, ringRadius, Brush.Flat(gold.WithAlpha(strength)).Line(line));

        void Hand(float angle, float length, float halfWidth)
        {
            c.Save();
            c.RotateDegrees(angle);
            c.Path($"M0 40 L{halfWidth} 0 L0 {-length} L{-halfWidth} 0 Z", Brush.Flat(gold.WithAlpha(0.45f)));
            c.Restore();
        }
    }
}
