using Engine;
using SkiaSharp;
using static Content.PictureStyle;
using static Engine.Colours;

namespace Content;

/// <summary>The picture of the loading screen: a hero runs through the woods, followed by a horde of monsters.</summary>
internal static class LoadingPicture
{
    public static void Paint(SKCanvas c)
    {
        PaintCountry(c);
        Landscape.Things(c, [("toadstool", 60, 1480, 250), ("bluecap", 1390, 1500, 260)]);
        Figures.Paint(c, "chase", x: 720, y: 1590, scale: 195);
        foreach (var (x, y, size) in new[] { (60, 1690, 0.9f), (1400, 1700, 1.0f), (560, 1760, 0.55f), (1110, 1730, 0.7f) }) Dust(c, x, y, size);
        Scenery.DarkenFoot(c, from: 1800, to: 2180, Night0.WithAlpha(0.88f), Night0.WithAlpha(0.98f));
        Scenery.DarkenTop(c, to: 420, Hex("#16296E").WithAlpha(0.67f));
    }

    /// <summary>The road through the woods, without figures.</summary>
    public static void PaintCountry(SKCanvas c)
    {
        c.Cover(Brush.Vertical(0, 1150, Hex("#20509C"), Hex("#3E9BD0"), Hex("#9FE0CF"), Hex("#FFF1B8")));
        c.Cover(Brush.Radial(720, 1000, 900, Hex("#FFF6CF").WithAlpha(0.9f), Hex("#FFE9A0").WithAlpha(0.35f), Hex("#FFE9A0").WithAlpha(0)));
        Scenery.Rays(c, 720, 1000, radius: 1300, count: 16, Hex("#FFF6D8").WithAlpha(0.24f));
        Sky.Clouds(c, White, Hex("#A8D4EE"), (250, 330, 1.2f), (1180, 260, 1.4f), (980, 600, 0.8f), (60, 650, 0.9f));
        Sky.Hill(c, 1010, Hex("#8CCFB0"), Hex("#4E9E90"), phase: 1.4f, wave: 70);
        Landscape.Things(c, Wood(1020, 1080, 62, 16, 5));
        Sky.Hill(c, 1130, Hex("#86CF88"), Hex("#3E8A68"), phase: 3.0f, wave: 40);
        Landscape.Things(c, Wood(1150, 1230, 105, 12, 9));
        Sky.Hill(c, 1260, Hex("#9FDB78"), Hex("#35805C"), phase: 0.4f, wave: 16);
        Road(c);
    }

    /// <summary>Returns a row of trees and mushrooms between two heights, with a gap in the middle.</summary>
    private static IEnumerable<(string, float, float, float)> Wood(float top, float bottom, float scale, int count, int seed)
    {
        string[] trees = ["oak", "pine", "toadstool", "pine", "oak", "bluecap"];
        var random = new Random(seed);
        for (var i = 0; i < count; i++)
        {
            float x = (i + 0.5f) / count * 1540 - 50 + (random.NextSingle() - 0.5f) * 40;
            if (MathF.Abs(x - 720) > 200)
                yield return (trees[random.Next(trees.Length)], x, top + (bottom - top) * random.NextSingle(),
                    scale * (0.85f + 0.4f * random.NextSingle()));
        }
    }

    private static void Road(SKCanvas c)
    {
        c.Path("M560 1262 L880 1262 L1620 2200 L-180 2200 Z", Brush.Flat(Hex("#5A9A5E")));
        c.Path("M580 1262 L860 1262 L1500 2200 L-60 2200 Z", Brush.Vertical(1262, 1900, Hex("#F4DDB0"), Hex("#D9AE7E")));
        var random = new Random(3);
        for (var i = 0; i < 60; i++) // pebbles, larger when they are nearer
        {
            float nearness = MathF.Pow(random.NextSingle(), 0.7f), y = 1290 + nearness * 700, x = 720 + (random.NextSingle() - 0.5f) * (280 + nearness * 1000),
                r = 8 + nearness * 30;
            c.Oval(x, y + r * 0.2f, r, r * 0.42f, Brush.Flat(Hex("#B98C68").WithAlpha(0.59f)));
            c.Oval(x, y, r, r * 0.40f, Brush.Flat(Hex("#EBCB9C")));
        }
    }

    /// <summary>A cloud of dust, simplified to a few balls that are lit from above.</summary>
    private static void Dust(SKCanvas c, float x, float y, float size)
    {
        (float X, float Y, float R)[] balls = [(-78, 6, 44), (76, 8, 48), (0, 0, 62), (-36, -34, 46), (40, -30, 44), (118, 22, 28), (-122, 20, 26)];
        c.Save();
        c.Translate(x, y);
        c.Scale(size);
        foreach (var b in balls) c.Disc(b.X, b.Y, b.R, Brush.Flat(Hex("#D9AE86")));
        foreach (var b in balls) c.Disc(b.X - 3, b.Y - 9, b.R * 0.9f, Brush.Flat(Hex("#FBE6C6")));
        foreach (var b in balls) c.Disc(b.X - 10, b.Y - 20, b.R * 0.52f, Brush.Flat(Hex("#FFF8E8")));
        c.Restore();
    }
}
