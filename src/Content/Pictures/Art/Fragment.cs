using Engine;
using SkiaSharp;
using static Content.PictureStyle;

namespace Content;

/// <summary>The icon of the fragments of a hero or pet: a piece of a jigsaw puzzle with a portrait.</summary>
internal static class Fragment
{
    private const int Size = 256;

    /// <summary>Outline of the piece: knobs at the top and on the right, a notch on the left, and a straight lower edge.</summary>
    private const string Piece = "M36 52 L88 52 A26 26 0 1 1 130 52 L178 52 A26 26 0 0 1 204 78 L204 127 A26 26 0 1 1 204 169 L204 216 " +
        "A26 26 0 0 1 178 242 L36 242 A26 26 0 0 1 10 216 L10 165 A20 20 0 1 0 10 131 L10 78 A26 26 0 0 1 36 52 Z";

    public static SKImage Of(SKImage portrait, string tone)
    {
        var t = ToneOf(tone);
        var portraitArea = SKRect.Create(-4, 28, 222, 222);
        using var surface = SKSurface.Create(new SKImageInfo(Size, Size, SKColorType.Rgba8888, SKAlphaType.Premul));
        var c = surface.Canvas;
        using var piece = Easel.Read(Piece);

        c.Save();
        c.Translate(0, 4); // the outline is thicker below
        c.Path(piece, Brush.Flat(Ink).Line(20));
        c.Restore();
        c.Path(piece, Brush.Flat(Ink).Line(20));

        // Everything else stays inside the piece.
        c.Save();
        c.ClipPath(piece, antialias: true);
        c.Cover(Brush.Vertical(40, 240, t.Light.Mix(t.Main, 0.5f), t.Main, t.Deep));
        c.Cover(Brush.Radial(108, 130, 110, t.Light.WithAlpha(0.8f), t.Main.WithAlpha(0)));
        c.DrawImage(portrait, portraitArea, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        c.Path(piece, Brush.Vertical(10, 240, Engine.Colours.White, t.Light).Line(14));
        c.Restore();
        return surface.Snapshot();
    }
}
