using Engine;
using SkiaSharp;
using static Content.PictureStyle;

namespace Content;

/// <summary>The board of a lucky draw: a frame with lamps, in the colours of its event. The lit lamps are a picture of their own.</summary>
internal static class LampBoard
{
    public const float Size = 1040;

    /// <summary>Number of lamps on each side. It is odd, so that the picture of the lit lamps, turned by 90 degrees, lights those that were dark.</summary>
    private const int LampsPerSide = 9;

    private const float Rim = 40;

    public static void Paint(SKCanvas c, string tone)
    {
        var colour = ToneOf(tone);
        var gold = ToneOf("gold");
        c.Box(0, 0, Size, Size, 80, Brush.Flat(Ink));
        c.Box(8, 8, Size - 16, Size - 16, 72, Brush.Vertical(0, Size, gold.Light, gold.Main, gold.Deep));
        c.Box(20, 20, Size - 40, Size - 40, 62, Brush.Vertical(0, Size, colour.Main, colour.Deep));
        c.Box(62, 62, Size - 124, Size - 124, 46, Brush.Vertical(0, Size, gold.Deep, gold.Main, gold.Light));
        c.Box(70, 70, Size - 140, Size - 140, 40, Brush.Flat(Ink));
        c.Box(76, 76, Size - 152, Size - 152, 36, Brush.Vertical(0, Size, Night0, colour.Deep.Mix(Night1, 0.6f)));
        for (var i = 0; i < 4 * LampsPerSide; i++)
        {
            var (x, y) = Lamp(i);
            c.Disc(x, y, 14, Brush.Flat(Ink));
            c.Disc(x, y, 10, Brush.Flat(gold.Main));
        }
    }

    public static void Light(SKCanvas c)
    {
        var gold = ToneOf("gold");
        for (var i = 0; i < 4 * LampsPerSide; i += 2)
        {
            var (x, y) = Lamp(i);
            c.Disc(x, y, 36, Brush.Radial(x, y, 36, gold.Light.WithAlpha(0.8f), gold.Light.WithAlpha(0)));
            c.Disc(x, y, 11, Brush.Flat(Colours.White));
        }
    }

    /// <summary>Returns the position of a lamp. They are numbered clockwise from the upper left corner.</summary>
    private static (float X, float Y) Lamp(int index)
    {
        var side = index / LampsPerSide;
        var distance = Rim + index % LampsPerSide * (Size - 2 * Rim) / LampsPerSide;
        return side switch
        {
            0 => (distance, Rim),
            1 => (Size - Rim, distance),
            2 => (Size - distance, Size - Rim),
            _ => (Rim, Size - distance),
        };
    }
}
