using Engine;
using SkiaSharp;
using static Content.PictureStyle;
using static Engine.Colours;

namespace Content;

/// <summary>The backdrop of the mini-game in which blades are thrown: the anniversary's fair in the evening, seen over the counter of a booth.</summary>
internal static class Fairground
{
    private const float Horizon = 1640;

    public static void Paint(SKCanvas c)
    {
        // A little out of focus, because the player looks at the wheel in front of it.
        using var lens = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(3.5f, 3.5f) };
        c.SaveLayer(lens);
        c.Cover(Brush.Vertical(0, Horizon + 60, Hex("#251C86"), Hex("#4B2FB4"), Hex("#9A4CCB"), Hex("#F07CB4"), Hex("#FFC79A"), Hex("#FFE9B8")));
        Scenery.Rays(c, 720, 909, radius: 1500, count: 18, White.WithAlpha(0.13f));
        Scenery.Sparks(c, Width, 1100, count: 50, seed: 4, White, stars: true);
        Sky.Clouds(c, Hex("#FFE3D8"), Hex("#E89AC0"), (90, 1440, 0.55f), (420, 1500, 0.4f), (1400, 1300, 0.5f), (800, 1520, 0.5f));
        BigWheel(c, 1130, 1420, 250);
        Sky.Hill(c, Horizon, Hex("#9AA8D0"), Hex("#4E8A8E"), phase: 2.2f, wave: 30);
        Landscape.Things(c, Enumerable.Range(0, 12)
            .Select(i => (i % 3 == 1 ? "blossom" : "oak", i * 135f - 20, Horizon + 40 + i % 2 * 16, 70 + i % 4 * 10f)));
        c.Box(0, Horizon - 260, Width, 400, 0, Brush.Vertical(Horizon - 260, Horizon + 140, Hex("#FFB0B8").WithAlpha(0), Hex("#F29AC0").WithAlpha(0.45f)));
        Sky.Hill(c, Horizon + 130, Hex("#7FC27A"), Hex("#2F6E78"), phase: 0.6f, wave: 16);
        Landscape.Things(c,
        [
            ("market", 330, Horizon + 240, 108), ("market", 1120, Horizon + 240, 108), ("lamp", 560, Horizon + 215, 130),
            ("lamp", 880, Horizon + 215, 130), ("ember", 500, Horizon + 300, 84), ("1091", 420, Horizon + 340, 84),
            ("frost", 930, Horizon + 300, 84), ("1071", 1010, Horizon + 345, 84), ("blossom", 60, Horizon + 330, 150),
            ("oak", 1400, Horizon + 330, 150),
        ]);
        c.Box(0, Horizon + 160, Width, Height, 0, Brush.Vertical(Horizon + 160, Height - 260, Hex("#1F2A66").WithAlpha(0), Hex("#1F2A66").WithAlpha(0.9f)));
        c.Box(0, 0, Width, 420, 0, Brush.Vertical(0, 420, Night0.WithAlpha(0.6f), Night0.WithAlpha(0)));
        c.Restore();
    }

    /// <summary>A Ferris wheel in the distance, with lit cabins.</summary>
    private static void BigWheel(SKCanvas c, float x, float y, float radius)
    {
        Vector4 haze = Hex("#8A4CB8");
        c.Path($"M{x} {y} L{x - 110} {Horizon + 60} M{x} {y} L{x + 110} {Horizon + 60}", Brush.Flat(haze).Line(16));
        c.Disc(x, y, radius, Brush.Flat(haze).Line(12));
        c.Disc(x, y, radius * 0.86f, Brush.Flat(haze).Line(6));
        string[] cabins = ["#FFE08A", "#FF9AB8", "#9AE0FF"];
        for (var i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
            float px = x + cos * radius, py = y + sin * radius;
            c.Path($"M{x} {y} L{px} {py}", Brush.Flat(haze).Line(5));
            c.Disc(px, py + 14, 46, Brush.Radial(px, py + 14, 46, Hex(cabins[i % 3]).WithAlpha(0.6f), Hex(cabins[i % 3]).WithAlpha(0)));
            c.Disc(px, py + 14, 17, Brush.Flat(Hex(cabins[i % 3])));
        }
        c.Disc(x, y, 26, Brush.Flat(haze));
    }
}
