using Engine;
using SkiaSharp;
using static Content.PictureStyle;
using static Engine.Colours;

namespace Content;

/// <summary>The frames that players put round their portraits: a rim in a tone, the better ones with studs and a crest.</summary>
internal static class AvatarFrame
{
    public const float Size = 256;

    public static void Paint(SKCanvas c, string tone, int studs, bool hasCrest = false)
    {
        var t = ToneOf(tone);
        Rim(c, 14, 58, Brush.Flat(Ink).Line(28));
        Rim(c, 14, 58, Brush.Vertical(0, Size, t.Light, t.Main, t.Deep).Line(18));
        Rim(c, 9, 62, Brush.Flat(White.WithAlpha(0.55f)).Line(3));
        Rim(c, 24, 50, Brush.Flat(t.Dark).Line(3));
        for (var i = 0; i < studs; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / studs);
            float x = Size / 2 + MathF.Round(sin) * 102, y = Size / 2 - MathF.Round(cos) * 102;
            c.Disc(x, y, 20, Brush.Flat(Ink));
            c.Disc(x, y, 15, Brush.Radial(x - 4, y - 5, 20, White, t.Light, t.Main));
        }
        if (!hasCrest) return;
        const string crown = "M92 40 L84 4 L108 20 L128 -2 L148 20 L172 4 L164 40 Z";
        c.Translate(0, 8);
        c.Path(crown, Brush.Flat(Ink).Line(14));
        c.Path(crown, Brush.Vertical(0, 40, t.Light, t.Main, t.Deep));
        c.Disc(128, 28, 8, Brush.Flat(ToneOf("red").Main));
    }

    private static void Rim(SKCanvas c, float inset, float radius, Brush brush) =>
        c.Box(inset, inset, Size - 2 * inset, Size - 2 * inset, radius, brush);
}
