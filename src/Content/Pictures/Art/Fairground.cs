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
        EveningSky(c);
        FerrisWheel(c, x: 1130, y: 1420, radius: 250);
        FarHill(c);
        Fair(c);
        c.Box(0, Horizon + 160, Width, Height, 0, Brush.Vertical(Horizon + 160, Height - 260, Hex("#1F2A66").WithAlpha(0), Hex("#1F2A66").WithAlpha(0.9f)));
        c.Box(0, 0, Width, 420, 0, Brush.Vertical(0, 420, DarkestBlue.WithAlpha(0.6f), DarkestBlue.WithAlpha(0)));
        c.Restore();
    }

    private static void EveningSky(SKCanvas c)
    {
        const float wheelY = 909; // of the wheel at which the player throws: the rays surround it
        c.Cover(Brush.Vertical(0, Horizon + 60, Hex("#251C86"), Hex("#4B2FB4"), Hex("#9A4CCB"), Hex("#F07CB4"), Hex("#FFC79A"), Hex("#FFE9B8")));
        Scenery.Rays(c, Middle, wheelY, radius: 1500, count: 18, White.WithAlpha(0.13f));
        Scenery.Sparks(c, Width, 1100, count: 50, seed: 4, White, stars: true);
        Sky.Clouds(c, Hex("#FFE3D8"), Hex("#E89AC0"), (X: 90, Y: 1440, Size: 0.55f), (420, 1500, 0.4f), (1400, 1300, 0.5f), (800, 1520, 0.5f));
    }

    /// <summary>A hill with a row of trees, in pink haze.</summary>
    private static void FarHill(SKCanvas c)
    {
        Sky.Hill(c, Horizon, Hex("#9AA8D0"), Hex("#4E8A8E"), phase: 2.2f, wave: 30);
        Landscape.Things(c, Enumerable.Range(0, 12).Select(i => new PlacedFigure(
            i % 3 == 1 ? "blossom" : "oak", X: i * 135 - 20, Y: Horizon + 40 + i % 2 * 16, Scale: 70 + i % 4 * 10)));
        c.Box(0, Horizon - 260, Width, 400, 0, Brush.Vertical(Horizon - 260, Horizon + 140, Hex("#FFB0B8").WithAlpha(0), Hex("#F29AC0").WithAlpha(0.45f)));
    }

    /// <summary>Stalls, lamps and visitors on the near hill.</summary>
    private static void Fair(SKCanvas c)
    {
        const float ground = Horizon + 130;
        Sky.Hill(c, ground, Hex("#7FC27A"), Hex("#2F6E78"), phase: 0.6f, wave: 16);
        Landscape.Things(c,
        [
            new("market", X: 330, ground + 110, Scale: 108), new("market", 1120, ground + 110, 108),
            new("lamp", 560, ground + 85, 130), new("lamp", 880, ground + 85, 130),
            new("ember", 500, ground + 170, 84), new("1091", 420, ground + 210, 84), new("frost", 930, ground + 170, 84), new("1071", 1010, ground + 215, 84),
            new("blossom", 60, ground + 200, 150), new("oak", 1400, ground + 200, 150),
        ]);
    }

    /// <summary>A Ferris wheel in the distance, with lit cabins that hang from its rim.</summary>
    private static void FerrisWheel(SKCanvas c, float x, float y, float radius)
    {
        const int cabins = 12;
        const float hangsLower = 14;
        string[] colours = ["#FFE08A", "#FF9AB8", "#9AE0FF"];
        var haze = Hex("#8A4CB8");
        c.Path($"M{x} {y} L{x - 110} {Horizon + 60} M{x} {y} L{x + 110} {Horizon + 60}", Brush.Flat(haze).Line(16)); // its legs
        c.Disc(x, y, radius, Brush.Flat(haze).Line(12));
        c.Disc(x, y, radius * 0.86f, Brush.Flat(haze).Line(6));
        for (var i = 0; i < cabins; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / cabins);
            float rimX = x + cos * radius, rimY = y + sin * radius;
            var colour = Hex(colours[i % colours.Length]);
            c.Path($"M{x} {y} L{rimX} {rimY}", Brush.Flat(haze).Line(5)); // a spoke
            Scenery.Glow(c, rimX, rimY + hangsLower, radius: 46, colour.WithAlpha(0.6f));
            c.Disc(rimX, rimY + hangsLower, 17, Brush.Flat(colour));
        }
        c.Disc(x, y, 26, Brush.Flat(haze)); // the hub
    }
}
