using Engine;
using SkiaSharp;
using static Content.PictureStyle;
using static Engine.Colours;

namespace Content;

/// <summary>The picture of the loading screen: a hero runs through the woods, followed by a horde of monsters.</summary>
internal static class LoadingPicture
{
    /// <summary>Height at which the road comes over the nearest hill.</summary>
    private const float RoadTop = 1262;

    public static void Paint(SKCanvas c)
    {
        PaintCountry(c);
        Landscape.Things(c, [new("toadstool", X: 60, Y: 1480, Scale: 250), new("bluecap", 1390, 1500, 260)]);
        Figures.Paint(c, "chase", Middle, y: 1590, scale: 195);
        Dust(c, x: 60, y: 1690, size: 0.9f);
        Dust(c, x: 1400, y: 1700, size: 1);
        Dust(c, x: 560, y: 1760, size: 0.55f);
        Dust(c, x: 1110, y: 1730, size: 0.7f);
        Scenery.DarkenFoot(c, from: 1800, to: 2180, DarkestBlue.WithAlpha(0.88f), DarkestBlue.WithAlpha(0.98f));
        Scenery.DarkenTop(c, to: 420, Hex("#16296E").WithAlpha(0.67f));
    }

    /// <summary>The road through the woods, without figures.</summary>
    public static void PaintCountry(SKCanvas c)
    {
        PaintSky(c);
        Sky.Hill(c, 1010, Hex("#8CCFB0"), Hex("#4E9E90"), phase: 1.4f, wave: 70);
        Landscape.Things(c, Woods(top: 1020, bottom: 1080, scale: 62, count: 16, seed: 5));
        Sky.Hill(c, 1130, Hex("#86CF88"), Hex("#3E8A68"), phase: 3.0f, wave: 40);
        Landscape.Things(c, Woods(top: 1150, bottom: 1230, scale: 105, count: 12, seed: 9));
        Sky.Hill(c, 1260, Hex("#9FDB78"), Hex("#35805C"), phase: 0.4f, wave: 16);
        Road(c);
    }

    private static void PaintSky(SKCanvas c)
    {
        const float sunY = 1000;
        c.Cover(Brush.Vertical(0, 1150, Hex("#20509C"), Hex("#3E9BD0"), Hex("#9FE0CF"), Hex("#FFF1B8")));
        Scenery.Glow(c, Middle, sunY, radius: 900, Hex("#FFF6CF").WithAlpha(0.9f), Hex("#FFE9A0").WithAlpha(0.35f));
        Scenery.Rays(c, Middle, sunY, radius: 1300, count: 16, Hex("#FFF6D8").WithAlpha(0.24f));
        Sky.Clouds(c, White, Hex("#A8D4EE"), (X: 250, Y: 330, Size: 1.2f), (1180, 260, 1.4f), (980, 600, 0.8f), (60, 650, 0.9f));
    }

    /// <summary>Returns a row of trees and mushrooms between two heights, with a gap in the middle for the road.</summary>
    private static IEnumerable<PlacedFigure> Woods(float top, float bottom, float scale, int count, int seed)
    {
        const float halfGap = 200;
        string[] trees = ["oak", "pine", "toadstool", "pine", "oak", "bluecap"];
        var random = new Random(seed);
        for (var i = 0; i < count; i++)
        {
            // Spread over the whole width and a little beyond, up to 20 canvas units from their regular positions.
            var x = (i + 0.5f) / count * (Width + 100) - 50 + (random.NextSingle() - 0.5f) * 40;
            if (MathF.Abs(x - Middle) <= halfGap) continue;
            yield return new(
                trees[random.Next(trees.Length)], x, Y: top + (bottom - top) * random.NextSingle(), Scale: scale * (0.85f + 0.4f * random.NextSingle()));
        }
    }

    /// <summary>A road that leads towards the viewer, with pebbles that are larger when they are nearer.</summary>
    private static void Road(SKCanvas c)
    {
        const float foot = 2200;
        c.Path($"M560 {RoadTop} L880 {RoadTop} L1620 {foot} L-180 {foot} Z", Brush.Flat(Hex("#5A9A5E"))); // trodden grass at its edges
        c.Path($"M580 {RoadTop} L860 {RoadTop} L1500 {foot} L-60 {foot} Z", Brush.Vertical(RoadTop, 1900, Hex("#F4DDB0"), Hex("#D9AE7E")));
        var random = new Random(3);
        for (var i = 0; i < 60; i++)
        {
            float nearness = MathF.Pow(random.NextSingle(), 0.7f), roadWidth = 280 + nearness * 1000;
            float x = Middle + (random.NextSingle() - 0.5f) * roadWidth, y = RoadTop + 28 + nearness * 700, radius = 8 + nearness * 30;
            c.Oval(x, y + radius * 0.2f, radius, radius * 0.42f, Brush.Flat(Hex("#B98C68").WithAlpha(0.59f)));
            c.Oval(x, y, radius, radius * 0.40f, Brush.Flat(Hex("#EBCB9C")));
        }
    }

    /// <summary>A cloud of dust, simplified to a few balls that are lit from above: first the shaded parts of all balls, then their lit parts.</summary>
    private static void Dust(SKCanvas c, float x, float y, float size)
    {
        (float X, float Y, float Radius)[] balls =
            [(X: -78, Y: 6, Radius: 44), (76, 8, 48), (0, 0, 62), (-36, -34, 46), (40, -30, 44), (118, 22, 28), (-122, 20, 26)];
        c.Save();
        c.Translate(x, y);
        c.Scale(size);
        foreach (var ball in balls) c.Disc(ball.X, ball.Y, ball.Radius, Brush.Flat(Hex("#D9AE86")));
        foreach (var ball in balls) c.Disc(ball.X - 3, ball.Y - 9, ball.Radius * 0.9f, Brush.Flat(Hex("#FBE6C6")));
        foreach (var ball in balls) c.Disc(ball.X - 10, ball.Y - 20, ball.Radius * 0.52f, Brush.Flat(Hex("#FFF8E8")));
        c.Restore();
    }
}
