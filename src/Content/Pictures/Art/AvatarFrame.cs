using Engine;
using SkiaSharp;
using static Content.PictureStyle;
using static Engine.Colours;

namespace Content;

/// <summary>The frames that players put round their portraits: a rim in a tone, the better ones with studs at the corners and a crest.</summary>
internal static class AvatarFrame
{
    public const float Size = 256;

    public static void Paint(SKCanvas c, string toneName, bool hasStuds, bool hasCrest)
    {
        var tone = ToneOf(toneName);
        PaintRim(c, tone);
        if (hasStuds) PaintStuds(c, tone);
        if (hasCrest) PaintCrest(c, tone);
    }

    private static void PaintRim(SKCanvas c, Engine.Tone tone)
    {
        const float middle = 14, width = 18; // distance of the rim's middle from the edge of the picture
        Line(middle, radius: 58, Brush.Flat(Ink).Line(width + 10));
        Line(middle, radius: 58, Brush.Vertical(0, Size, tone.Light, tone.Main, tone.Deep).Line(width));
        Line(middle - 5, radius: 62, Brush.Flat(White.WithAlpha(0.55f)).Line(3)); // light on the outer edge
        Line(middle + 10, radius: 50, Brush.Flat(tone.Dark).Line(3)); // shade inside

        void Line(float inset, float radius, Brush brush) => c.Box(inset, inset, Size - 2 * inset, Size - 2 * inset, radius, brush);
    }

    /// <summary>A round stud in each corner, with light from the upper left.</summary>
    private static void PaintStuds(SKCanvas c, Engine.Tone tone)
    {
        const float inset = 26;
        Stud(inset, inset);
        Stud(Size - inset, inset);
        Stud(inset, Size - inset);
        Stud(Size - inset, Size - inset);

        void Stud(float x, float y)
        {
            c.Disc(x, y, 20, Brush.Flat(Ink));
            c.Disc(x, y, 15, Brush.Radial(x - 4, y - 5, 20, White, tone.Light, tone.Main));
        }
    }

    /// <summary>A crown with a red jewel, in the middle of the upper edge.</summary>
    private static void PaintCrest(SKCanvas c, Engine.Tone tone)
    {
        const string crown = "M92 48 L84 12 L108 28 L128 6 L148 28 L172 12 L164 48 Z";
        c.Path(crown, Brush.Flat(Ink).Line(14));
        c.Path(crown, Brush.Vertical(8, 48, tone.Light, tone.Main, tone.Deep));
        c.Disc(Size / 2, 36, 8, Brush.Flat(ToneOf("red").Main));
    }
}
