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

    /// <summary>Distance of the lamps from the edge.</summary>
    private const float LampInset = 40;

    public static void Paint(SKCanvas c, string tone)
    {
        var colour = ToneOf(tone);
        var gold = ToneOf("gold");

        // From the edge inwards: a golden rim, the frame under the lamps, a second rim, and the dark board.
        Layer(inset: 0, radius: 80, Brush.Flat(Ink));
        Layer(inset: 8, radius: 72, Brush.Vertical(0, Size, gold.Light, gold.Main, gold.Deep));
        Layer(inset: 20, radius: 62, Brush.Vertical(0, Size, colour.Main, colour.Deep));
        Layer(inset: 62, radius: 46, Brush.Vertical(0, Size, gold.Deep, gold.Main, gold.Light));
        Layer(inset: 70, radius: 40, Brush.Flat(Ink));
        Layer(inset: 76, radius: 36, Brush.Vertical(0, Size, DarkestBlue, colour.Deep.Mix(DarkerBlue, 0.6f)));
        for (var i = 0; i < 4 * LampsPerSide; i++)
        {
            var (x, y) = LampPosition(i);
            c.Disc(x, y, 14, Brush.Flat(Ink));
            c.Disc(x, y, 10, Brush.Flat(gold.Main));
        }

        void Layer(float inset, float radius, Brush brush) => c.Box(inset, inset, Size - 2 * inset, Size - 2 * inset, radius, brush);
    }

    /// <summary>Paints every second lamp as if it were lit.</summary>
    public static void PaintLitLamps(SKCanvas c)
    {
        var gold = ToneOf("gold");
        for (var i = 0; i < 4 * LampsPerSide; i += 2)
        {
            var (x, y) = LampPosition(i);
            Scenery.Glow(c, x, y, radius: 36, gold.Light.WithAlpha(0.8f));
            c.Disc(x, y, 11, Brush.Flat(Colours.White));
        }
    }

    /// <summary>Returns the position of a lamp. They are numbered clockwise from the upper left corner.</summary>
    private static (float X, float Y) LampPosition(int index)
    {
        var side = index / LampsPerSide;
        var distance = LampInset + index % LampsPerSide * (Size - 2 * LampInset) / LampsPerSide;
        return side switch
        {
            0 => (distance, LampInset),
            1 => (Size - LampInset, distance),
            2 => (Size - distance, Size - LampInset),
            _ => (LampInset, Size - distance),
        };
    }
}
