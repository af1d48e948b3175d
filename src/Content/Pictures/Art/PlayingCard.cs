using Engine;
using SkiaSharp;
using static Content.PictureStyle;

namespace Content;

/// <summary>The back of a lucky card: red lacquer, a golden rim and a coin.</summary>
internal static class PlayingCard
{
    public const float Width = 320, Height = 392;

    public static void Paint(SKCanvas c)
    {
        var red = ToneOf("red");
        var gold = ToneOf("gold");
        c.Box(0, 0, Width, Height, 40, Brush.Flat(Ink));
        c.Box(6, 6, Width - 12, Height - 12, 36, Brush.Vertical(0, Height, gold.Light, gold.Main, gold.Deep));
        c.Box(16, 16, Width - 32, Height - 32, 28, Brush.Vertical(0, Height, red.Main, red.Deep));
        c.Box(32, 32, Width - 64, Height - 64, 18, Brush.Flat(gold.Main, 0.7f).Line(4));
        c.Disc(Width / 2, 164, 84, Brush.Flat(Ink));
        c.Disc(Width / 2, 164, 76, Brush.Vertical(88, 240, gold.Light, gold.Main, gold.Deep));
        c.Disc(Width / 2, 164, 58, Brush.Flat(gold.Deep).Line(5));
        c.Box(Width / 2 - 22, 142, 44, 44, 6, Brush.Flat(Ink));
        c.Box(Width / 2 - 16, 148, 32, 32, 4, Brush.Flat(red.Deep));
    }
}
