using Engine;
using SkiaSharp;
using static Content.PictureStyle;
using static Engine.Colours;

namespace Content;

/// <summary>The logo: the name of the game in golden letters on an arc, before a fan of five petals, one for each element.</summary>
internal static class Logo
{
    /// <summary>The petals from left to right: tone and symbol of each element.</summary>
    public static readonly (string Tone, string Symbol)[] Petals =
        [("poison", "poison-gas"), ("fire", "flame"), ("ice", "snowflake-1"), ("lightning", "power-lightning"), ("wind", "whirlwind")];

    /// <summary>Paints the logo into an area of 1280 x 880 canvas units.</summary>
    public static void Paint(SKCanvas c)
    {
        c.Translate(0, 30);
        foreach (int i in (int[])[0, 4, 1, 3, 2]) Petal(c, Petals[i].Tone, Petals[i].Symbol, i - 2); // the outer ones first
        c.Translate(640, 690);
        Word(c, Letters("Fivefold", 344, 1100));
    }

    /// <summary>A petal of the fan. Index 0 is in the middle, -2 and 2 are at the ends.</summary>
    private static void Petal(SKCanvas c, string tone, string symbol, int index)
    {
        var t = ToneOf(tone);
        c.Save();
        c.Translate(640, 540);
        c.RotateDegrees(index * 27);
        c.Scale(index == 0 ? 1.08f : 1);
        using var leaf = Easel.Read("M0 -60 C140 -180 150 -340 0 -490 C-150 -340 -140 -180 0 -60 Z");
        c.Path(leaf, Brush.Flat(Ink).Line(40));
        c.Translate(0, 10);
        c.Path(leaf, Brush.Flat(Ink).Line(40));
        c.Translate(0, -10);
        c.Path(leaf, Brush.Flat(Hex("#FFE9A8")).Line(18));
        c.Path(leaf, Brush.Vertical(-490, -120, t.Light, t.Main, t.Deep));
        c.Save();
        c.ClipPath(leaf, antialias: true);
        c.Path("M0 -60 C60 -180 60 -330 0 -490 L-200 -490 L-200 -60 Z", Brush.Flat(White.WithAlpha(0.18f)));
        c.Path(leaf, Brush.Flat(t.Deep.WithAlpha(0.59f)).Line(10));
        c.Restore();
        float sign = index == 0 ? 136 : 108; // symbols move outwards, where the next petal does not cover them
        c.Translate(Math.Sign(index) * 46 - sign / 2, -352 - sign / 2);
        Symbols.Paint(c, symbol, sign, ToneOf("snow"));
        c.Restore();
    }

    /// <summary>Paints the letters with a dark side, a bright rim and a glossy golden face.</summary>
    private static void Word(SKCanvas c, List<SKPath> letters)
    {
        Vector4 body = Hex("#7A2413"), rim = Hex("#FFF6C8");
        All(Brush.Flat(Ink.WithAlpha(0.47f)).Line(60).Blurred(14), 34);
        for (var offsetY = 30; offsetY >= 0; offsetY -= 6) All(Brush.Flat(Ink).Line(50), offsetY);
        for (var offsetY = 24; offsetY > 0; offsetY -= 4) All(Brush.Flat(body).Line(24), offsetY);
        All(Brush.Flat(rim).Line(22), 0);
        All(Brush.Vertical(-240, 40, Hex("#FFF9C9"), Hex("#FFD83D"), Hex("#FF9A1F"), Hex("#F0641A")), 0);
        foreach (var letter in letters)
        {
            c.Save();
            c.ClipPath(letter, antialias: true);
            c.Oval(0, -330, 1000, 216, Brush.Flat(White.WithAlpha(0.35f)));
            c.Path(letter, Brush.Flat(Hex("#FFFDE8").WithAlpha(0.86f)).Line(9));
            c.Translate(0, 8); c.Path(letter, Brush.Flat(Hex("#D9480F").WithAlpha(0.27f)).Line(8));
            c.Restore();
        }

        void All(Brush paint, float offsetY)
        {
            c.Save();
            c.Translate(0, offsetY);
            foreach (var letter in letters) c.Path(letter, paint);
            c.Restore();
        }
    }

    /// <summary>Returns the outlines of the letters, placed on an arc and larger towards its ends. The middle of the baseline is at (0, 0).</summary>
    private static List<SKPath> Letters(string text, float size, float width)
    {
        using var font = new SKFont(TitleFace, size);
        var ids = font.GetGlyphs(text);
        var widths = font.GetGlyphWidths(ids.AsSpan());
        float[] grow = [.. ids.Select((_, i) => { float t = (i + 0.5f) / ids.Length * 2 - 1; return 0.94f + 0.20f * t * t; })];
        float k = width / widths.Select((w, i) => w * grow[i]).Sum(), x = -width / 2;
        var letters = new List<SKPath>();
        for (var i = 0; i < ids.Length; i++)
        {
            float w = widths[i] * grow[i] * k, t = (x + w / 2) / (width / 2);
            var letter = font.GetGlyphPath(ids[i]);
            letter.Transform(SKMatrix.CreateTranslation(-widths[i] / 2, 0)
                .PostConcat(SKMatrix.CreateScale(grow[i] * k, grow[i] * k))
                .PostConcat(SKMatrix.CreateRotationDegrees(t * 7))
                .PostConcat(SKMatrix.CreateTranslation(x + w / 2, 46 * t * t)));
            letters.Add(letter);
            x += w;
        }
        return letters;
    }
}
