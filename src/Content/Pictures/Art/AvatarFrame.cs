using Engine;
using SkiaSharp;
using static Content.PictureStyle;
using static Engine.Colours;

namespace Content;

/// <summary>The frames that players put round their portraits: a rim in a tone, the better ones with studs at the corners and a crest.</summary>
internal static class AvatarFrame
{
    public const float Size = 256;

    public static void Paint(SKCanvas c, string tone, bool hasStuds, bool hasCrest)
    {
        var t = ToneOf(tone);
        Rim(c, inset: 14, radius: 58, Brush.Flat(Ink).Line(28));
        Rim(c, inset: 14, radius: 58, Brush.Vertical(0, Size, t.Light, t.Main, t.Deep).Line(18));
        Rim(c, inset: 9, radius: 62, Brush.Flat(White.WithAlpha(0.55f)).Line(3));
        Rim(c, inset: 24, radius: 50, Brush.Flat(t.Dark).Line(3));
        if (hasStuds) PaintStuds(c, t);
        if (hasCrest) PaintCrest(c, t);
    }

    private static void Rim(SKCanvas c, float inset, float radius, Brush brush) =>
        c.Box(inset, inset, Size - 2 * inset, Size - 2 * inset, radius, brush);

    private static void PaintStuds(SKCanvas c, Engine.Tone tone)
    {
        const float near = 26, far = Size - near;
        foreach (var (x, y) in new[] { (near, near), (far, near), (near, far), (far, far) })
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
