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
        Layer(inset: 0, radius: 40, Brush.Flat(Ink));
        Layer(inset: 6, radius: 36, Brush.Vertical(0, Height, gold.Light, gold.Main, gold.Deep));
        Layer(inset: 16, radius: 28, Brush.Vertical(0, Height, red.Main, red.Deep));
        Layer(inset: 32, radius: 18, Brush.Flat(gold.Main, strength: 0.7f).Line(4)); // a thin golden line on the lacquer
        PaintCoin(c, gold, red);

        void Layer(float inset, float radius, Brush brush) => c.Box(inset, inset, Width - 2 * inset, Height - 2 * inset, radius, brush);
    }

    /// <summary>A coin with a square hole, through which the red card shows.</summary>
    private static void PaintCoin(SKCanvas c, Engine.Tone gold, Engine.Tone red)
    {
        const float x = Width / 2, y = 164, radius = 76;
        c.Disc(x, y, radius + 8, Brush.Flat(Ink));
        c.Disc(x, y, radius, Brush.Vertical(y - radius, y + radius, gold.Light, gold.Main, gold.Deep));
        c.Disc(x, y, radius - 18, Brush.Flat(gold.Deep).Line(5));
        Hole(halfWidth: 22, radius: 6, Ink);
        Hole(halfWidth: 16, radius: 4, red.Deep);

        void Hole(float halfWidth, float radius, Vector4 colour) =>
            c.Box(x - halfWidth, y - halfWidth, 2 * halfWidth, 2 * halfWidth, radius, Brush.Flat(colour));
    }
}
