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

    /// <summary>The tones of the sectors.</summary>
    private static readonly string[] Tones = ["rare", "green", "epic", "fire", "rare", "divine", "green", "gold"];

    public static void Paint(SKCanvas c)
    {
        PaintRings(c);
        for (var i = 0; i < LuckyWheel.Sectors.Length; i++) PaintSector(c, i, ToneOf(Tones[i]));
        PaintLamps(c);
        PaintHub(c);
    }

    /// <summary>The arrow above the wheel: a red wedge with a golden stud.</summary>
    public static void Pointer(SKCanvas c)
    {
        const string wedge = "M24 44 Q24 20 48 20 L144 20 Q168 20 168 44 L106 228 Q96 244 86 228 Z";
        const float studY = 76;
        var red = ToneOf("red");
        var gold = ToneOf("gold");
        c.Path(wedge, Brush.Flat(Ink).Line(20));
        c.Path(wedge, Brush.Vertical(20, 236, red.Light, red.Main, red.Deep));
        c.Disc(PointerWidth / 2, studY, 32, Brush.Flat(Ink));
        c.Disc(PointerWidth / 2, studY, 25, Brush.Vertical(studY - 26, studY + 26, gold.Light, gold.Main));
    }

    /// <summary>A golden rim, the red ring and a second rim. Each is painted as a whole disc, and the next one covers its middle.</summary>
    private static void PaintRings(SKCanvas c)
    {
        var red = ToneOf("red");
        var gold = ToneOf("gold");
        c.Disc(Middle, Middle, RimRadius + 12, Brush.Flat(Ink));
        c.Disc(Middle, Middle, RimRadius, Brush.Vertical(0, Size, gold.Light, gold.Main, gold.Deep));
        c.Disc(Middle, Middle, RedRadius, Brush.Vertical(0, Size, red.Main, red.Deep));
        c.Disc(Middle, Middle, InnerRimRadius, Brush.Vertical(0, Size, gold.Deep, gold.Main, gold.Light));
        c.Disc(Middle, Middle, SectorRadius + 4, Brush.Flat(Ink));
    }

    private static void PaintSector(SKCanvas c, int index, Engine.Tone tone)
    {
        var halfAngle = MathF.PI / LuckyWheel.Sectors.Length;
        var (fromSin, fromCos) = MathF.SinCos(halfAngle * (-2 * index - 1));
        var (toSin, toCos) = MathF.SinCos(halfAngle * (-2 * index + 1));
        var path = FormattableString.Invariant($"M{Middle} {Middle} L{Middle + SectorRadius * fromSin} {Middle - SectorRadius * fromCos} ")
            + FormattableString.Invariant($"A{SectorRadius} {SectorRadius} 0 0 1 {Middle + SectorRadius * toSin} {Middle - SectorRadius * toCos} Z");
        c.Path(path, Brush.Radial(Middle, Middle, SectorRadius, tone.Deep, tone.Main, tone.Main, tone.Light));
        c.Path(path, Brush.Flat(Ink).Line(6));
    }

    /// <summary>Lamps all around the red ring. Every second one is lit.</summary>
    private static void PaintLamps(SKCanvas c)
    {
        const int count = 24;
        const float distance = (RedRadius + InnerRimRadius) / 2; // from the middle of the wheel
        var gold = ToneOf("gold");
        for (var i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / count);
            float x = Middle + sin * distance, y = Middle - cos * distance;
            var isLit = i % 2 == 0;
            if (isLit) Scenery.Glow(c, x, y, radius: 40, gold.Light.WithAlpha(0.7f));
            c.Disc(x, y, 17, Brush.Flat(Ink));
            c.Disc(x, y, 13, Brush.Flat(isLit ? Colours.White : gold.Main));
        }
    }

    private static void PaintHub(SKCanvas c)
    {
        var red = ToneOf("red");
        var gold = ToneOf("gold");
        Disc(HubRadius, Ink);
        Disc(HubRadius - 10, gold.Light, gold.Main, gold.Deep);
        Disc(HubRadius - 40, red.Main, red.Deep);

        void Disc(float radius, params Vector4[] colours) => c.Disc(Middle, Middle, radius, Brush.Vertical(Middle - radius, Middle + radius, colours));
    }
}
