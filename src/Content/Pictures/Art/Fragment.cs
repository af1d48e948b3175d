using Engine;
using SkiaSharp;
using static Content.Shades;

namespace Content;

/// <summary>A piece of a puzzle that shows somebody: what their fragments look like.</summary>
internal static class Fragment
{
    private const int Size = 256;

    /// <summary>A square with knobs above and on the right, and room for such knobs on the other sides.</summary>
    private const string Piece = "M38 54 L86 54 A26 26 0 1 1 128 54 L176 54 A26 26 0 0 1 202 80 L202 127 A26 26 0 1 1 202 169 L202 216 " +
        "A26 26 0 0 1 176 242 L126 242 A22 22 0 1 0 88 242 L38 242 A26 26 0 0 1 12 216 L12 167 A22 22 0 1 0 12 129 L12 80 A26 26 0 0 1 38 54 Z";

    public static SKImage Of(SKImage who, string tone)
    {
        var t = Toned(tone);
        using var surface = SKSurface.Create(new SKImageInfo(Size, Size, SKColorType.Rgba8888, SKAlphaType.Premul));
        var c = surface.Canvas;
        using var piece = Easel.Read(Piece);
        c.Save();
        c.Translate(0, 4);
        c.Path(piece, Brush.Flat(Ink).Line(20));
        c.Restore();
        c.Path(piece, Brush.Flat(Ink).Line(20));
        c.Save();
        c.ClipPath(piece, antialias: true);
        c.Cover(Brush.Down(40, 240, t.Light.Mix(t.Main, 0.5f), t.Main, t.Deep));
        c.Cover(Brush.Glow(108, 130, 110, t.Light.Faint(0.8f), t.Main.Faint(0)));
        c.DrawImage(who, SKRect.Create(4, 46, 206, 206), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        c.Path(piece, Brush.Down(10, 240, Engine.Colours.White, t.Light).Line(14));
        c.Restore();
        return surface.Snapshot();
    }
}
