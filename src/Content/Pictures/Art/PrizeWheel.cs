using Data;
using Engine;
using SkiaSharp;
using static Content.PictureStyle;

namespace Content;

/// <summary>The lucky wheel: coloured sectors in a red ring of lamps. The first sector stands at the top, the others follow anticlockwise.</summary>
internal static class PrizeWheel
{
    public const float Size = 1280, PointerWidth = 192, PointerHeight = 256;

    private const float Middle = Size / 2;

    /// <summary>Radii, from the rim inwards. The lamps are in the middle of the red ring.</summary>
    private const float RimRadius = 620, RedRadius = RimRadius - 18, InnerRimRadius = SectorRadius + 16, SectorRadius = 520, HubRadius = 148;

    private static readonly string[] Tones = ["rare", "green", "epic", "fire", "rare", "divine", "green", "gold"];

    public static void Paint(SKCanvas c)
    {
        c.Disc(Middle, Middle, RimRadius + 12, Brush.Flat(Ink));
        var red = ToneOf("red");
        var gold = ToneOf("gold");
        c.Disc(Middle, Middle, RimRadius, Brush.Vertical(0, Size, gold.Light, gold.Main, gold.Deep));
        c.Disc(Middle, Middle, RedRadius, Brush.Vertical(0, Size, red.Main, red.Deep));
        c.Disc(Middle, Middle, InnerRimRadius, Brush.Vertical(0, Size, gold.Deep, gold.Main, gold.Light));
        c.Disc(Middle, Middle, SectorRadius + 4, Brush.Flat(Ink));
        for (var i = 0; i < LuckyWheel.Sectors.Length; i++) Sector(c, i, ToneOf(Tones[i]));
        const int lamps = 24;
        const float lampDistance = (RedRadius + InnerRimRadius) / 2;
        for (var i = 0; i < lamps; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / lamps);
            float x = Middle + sin * lampDistance, y = Middle - cos * lampDistance;
            var isLit = i % 2 == 0;
            if (isLit) c.Disc(x, y, 40, Brush.Radial(x, y, 40, gold.Light.WithAlpha(0.7f), gold.Light.WithAlpha(0)));
            c.Disc(x, y, 17, Brush.Flat(Ink));
            c.Disc(x, y, 13, Brush.Flat(isLit ? Colours.White : gold.Main));
        }
        Hub(HubRadius, Ink);
        Hub(HubRadius - 10, gold.Light, gold.Main, gold.Deep);
        Hub(HubRadius - 40, red.Main, red.Deep);

        void Hub(float radius, params Vector4[] colours) => c.Disc(Middle, Middle, radius, Brush.Vertical(Middle - radius, Middle + radius, colours));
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
        var path = FormattableString.Invariant($"M{Middle} {Middle} L{Middle + SectorRadius * fromSin} {Middle - SectorRadius * fromCos} ")
            + FormattableString.Invariant($"A{SectorRadius} {SectorRadius} 0 0 1 {Middle + SectorRadius * toSin} {Middle - SectorRadius * toCos} Z");
        c.Path(path, Brush.Radial(Middle, Middle, SectorRadius, tone.Deep, tone.Main, tone.Main, tone.Light));
        c.Path(path, Brush.Flat(Ink).Line(6));
    }
}
