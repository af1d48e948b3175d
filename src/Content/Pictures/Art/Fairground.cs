using Engine;
using SkiaSharp;
using static Content.Shades;
using static Engine.Colours;

namespace Content;

/// <summary>The backdrop of the blade thrower's game: the anniversary's fair in the evening, seen over the counter of a booth.</summary>
internal static class Fairground
{
    private const float Horizon = 1640;

    public static void Paint(SKCanvas c)
    {
        // A little out of focus, because the player looks at the wheel in front of it.
        using var lens = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(3.5f, 3.5f) };
        c.SaveLayer(lens);
        c.Cover(Brush.Down(0, Horizon + 60, Of("#251C86"), Of("#4B2FB4"), Of("#9A4CCB"), Of("#F07CB4"), Of("#FFC79A"), Of("#FFE9B8")));
        Scenery.Rays(c, 720, 909, 1500, 18, White.Faint(0.13f));
        Scenery.Sparks(c, Width, 1100, 50, 4, White, stars: true);
        Sky.Clouds(c, Of("#FFE3D8"), Of("#E89AC0"), (90, 1440, 0.55f), (420, 1500, 0.4f), (1400, 1300, 0.5f), (800, 1520, 0.5f));
        BigWheel(c, 1130, 1420, 250);
        Sky.Hill(c, Horizon, Of("#9AA8D0"), Of("#4E8A8E"), 2.2f, 30);
        Country.Things(c, Enumerable.Range(0, 12)
            .Select(i => (i % 3 == 1 ? "blossom" : "oak", i * 135f - 20, Horizon + 40 + i % 2 * 16, 70 + i % 4 * 10f)));
        c.Box(0, Horizon - 260, Width, 400, 0, Brush.Down(Horizon - 260, Horizon + 140, Of("#FFB0B8").Faint(0), Of("#F29AC0").Faint(0.45f)));
        Sky.Hill(c, Horizon + 130, Of("#7FC27A"), Of("#2F6E78"), 0.6f, 16);
        Country.Things(c,
        [
            ("market", 330, Horizon + 240, 108), ("market", 1120, Horizon + 240, 108), ("lamp", 560, Horizon + 215, 130),
            ("lamp", 880, Horizon + 215, 130), ("ember", 500, Horizon + 300, 84), ("1091", 420, Horizon + 340, 84),
            ("frost", 930, Horizon + 300, 84), ("1071", 1010, Horizon + 345, 84), ("blossom", 60, Horizon + 330, 150),
            ("oak", 1400, Horizon + 330, 150),
        ]);
        c.Box(0, Horizon + 160, Width, Height, 0, Brush.Down(Horizon + 160, Height - 260, Of("#1F2A66").Faint(0), Of("#1F2A66").Faint(0.9f)));
        c.Box(0, 0, Width, 420, 0, Brush.Down(0, 420, Night0.Faint(0.6f), Night0.Faint(0)));
        c.Restore();
    }

    /// <summary>A Ferris wheel in the distance, with lit cabins.</summary>
    private static void BigWheel(SKCanvas c, float x, float y, float radius)
    {
        Vector4 haze = Of("#8A4CB8");
        c.Path($"M{x} {y} L{x - 110} {Horizon + 60} M{x} {y} L{x + 110} {Horizon + 60}", Brush.Flat(haze).Line(16));
        c.Disc(x, y, radius, Brush.Flat(haze).Line(12));
        c.Disc(x, y, radius * 0.86f, Brush.Flat(haze).Line(6));
        string[] cabins = ["#FFE08A", "#FF9AB8", "#9AE0FF"];
        for (var i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
            float px = x + cos * radius, py = y + sin * radius;
            c.Path($"M{x} {y} L{px} {py}", Brush.Flat(haze).Line(5));
            c.Disc(px, py + 14, 46, Brush.Glow(px, py + 14, 46, Of(cabins[i % 3]).Faint(0.6f), Of(cabins[i % 3]).Faint(0)));
            c.Disc(px, py + 14, 17, Brush.Flat(Of(cabins[i % 3])));
        }
        c.Disc(x, y, 26, Brush.Flat(haze));
    }
}
