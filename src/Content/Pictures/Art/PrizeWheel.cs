using Data;
using Engine;
using SkiaSharp;
using static Content.PictureStyle;

namespace Content;

/// <summary>The lucky wheel: coloured sectors in a red ring of lamps. The first sector stands at the top.</summary>
internal static class PrizeWheel
{
    public const float Size = 1280, PointerWidth = 192, PointerHeight = 256;

    private const float Middle = Size / 2, Ring = 620, Disc = 520;

    private static readonly string[] Tones = ["rare", "green", "epic", "fire", "rare", "divine", "green", "gold"];

    public static void Paint(SKCanvas c)
    {
        c.Disc(Middle, Middle, Ring + 12, Brush.Flat(Ink));
        var red = ToneOf("red");
        var gold = ToneOf("gold");
        c.Disc(Middle, Middle, Ring, Brush.Vertical(0, Size, gold.Light, gold.Main, gold.Deep));
        c.Disc(Middle, Middle, Ring - 18, Brush.Vertical(0, Size, red.Main, red.Deep));
        c.Disc(Middle, Middle, Disc + 16, Brush.Vertical(0, Size, gold.Deep, gold.Main, gold.Light));
        c.Disc(Middle, Middle, Disc + 4, Brush.Flat(Ink));
        for (var i = 0; i < LuckyWheel.Sectors.Length; i++) Sector(c, i, ToneOf(Tones[i]));
        const int lamps = 24;
        for (var i = 0; i < lamps; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / lamps);
            float x = Middle + sin * 569, y = Middle - cos * 569;
            var isLit = i % 2 == 0;
            if (isLit) c.Disc(x, y, 40, Brush.Radial(x, y, 40, gold.Light.WithAlpha(0.7f), gold.Light.WithAlpha(0)));
            c.Disc(x, y, 17, Brush.Flat(Ink));
            c.Disc(x, y, 13, Brush.Flat(isLit ? Colours.White : gold.Main));
        }
        c.Disc(Middle, Middle, 148, Brush.Flat(Ink));
        c.Disc(Middle, Middle, 138, Brush.Vertical(Middle - 138, Middle + 138, gold.Light, gold.Main, gold.Deep));
        c.Disc(Middle, Middle, 108, Brush.Vertical(Middle - 108, Middle + 108, red.Main, red.Deep));
    }

    public static void Pointer(SKCanvas c)
    {
        const string wedge = "M24 44 Q24 20 48 20 L144 20 Q168 20 168 44 L106 228 Q96 244 86 228 Z";
        var red = ToneOf("red");
        var gold = ToneOf("gold");
        c.Path(wedge, Brush.Flat(Ink).Line(20));
        c.Path(wedge, Brush.Vertical(20, 236, red.Light, red.Main, red.Deep));
        c.Disc(PointerWidth / 2, 76, 32, Brush.Flat(Ink));
        c.Disc(PointerWidth / 2, 76, 25, Brush.Vertical(50, 102, gold.Light, gold.Main));
    }

    private static void Sector(SKCanvas c, int index, Engine.Tone tone)
    {
        var halfAngle = MathF.PI / LuckyWheel.Sectors.Length;
        var (fromSin, fromCos) = MathF.SinCos(halfAngle * (-2 * index - 1));
        var (toSin, toCos) = MathF.SinCos(halfAngle * (-2 * index + 1));
        var path = FormattableString.Invariant($"M{Middle} {Middle} L{Middle + Disc * fromSin} {Middle - Disc * fromCos} ")
            + FormattableString.Invariant($"A{Disc} {Disc} 0 0 1 {Middle + Disc * toSin} {Middle - Disc * toCos} Z");
        c.Path(path, Brush.Radial(Middle, Middle, Disc, tone.Deep, tone.Main, tone.Main, tone.Light));
        c.Path(path, Brush.Flat(Ink).Line(6));
    }
}
