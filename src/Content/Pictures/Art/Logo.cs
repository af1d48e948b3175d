using Engine;
using SkiaSharp;
using static Content.PictureStyle;
using static Engine.Colours;

namespace Content;

/// <summary>The logo: the name of the game in golden letters on an arc, before a fan of five petals, one for each element.</summary>
internal static class Logo
{
    /// <summary>Size of the logo in canvas units.</summary>
    public const float Width = 1280, Height = 880;

    /// <summary>The petals from left to right: tone and symbol of each element.</summary>
    public static readonly (string Tone, string Symbol)[] Petals =
        [("poison", "poison-gas"), ("fire", "flame"), ("ice", "snowflake-1"), ("lightning", "power-lightning"), ("wind", "whirlwind")];

    private const int MiddlePetal = 2;

    public static void Paint(SKCanvas c)
    {
        c.Translate(Width / 2, 30);
        foreach (var petal in (int[])[0, 4, 1, 3, MiddlePetal]) Petal(c, petal); // the outer ones first, so that the middle one covers them
        c.Translate(0, 690);
        Word(c, Letters("Fivefold", size: 344, width: 1100));
    }

    /// <summary>A petal of the fan. All of them turn about the same point, behind the letters.</summary>
    private static void Petal(SKCanvas c, int petal)
    {
        const string leaf = "M0 -60 C140 -180 150 -340 0 -490 C-150 -340 -140 -180 0 -60 Z";
        const string litHalf = "M0 -60 C60 -180 60 -330 0 -490 L-200 -490 L-200 -60 Z";
        var (toneName, symbol) = Petals[petal];
        var tone = ToneOf(toneName);
        c.Save();
        c.Translate(0, 540);
        c.RotateDegrees((petal - MiddlePetal) * 27);
        c.Scale(petal == MiddlePetal ? 1.08f : 1);

        c.Path(leaf, Brush.Flat(Ink).Line(40));
        c.Save();
        c.Translate(0, 10); // the outline is thicker below
        c.Path(leaf, Brush.Flat(Ink).Line(40));
        c.Restore();
        c.Path(leaf, Brush.Flat(Hex("#FFE9A8")).Line(18));
        c.Path(leaf, Brush.Vertical(-490, -120, tone.Light, tone.Main, tone.Deep));

        c.Save();
        c.ClipPath(Easel.Read(leaf), antialias: true);
        c.Path(litHalf, Brush.Flat(White.WithAlpha(0.18f)));
        c.Path(leaf, Brush.Flat(tone.Deep.WithAlpha(0.59f)).Line(10));
        c.Restore();

        PetalSymbol(c, symbol, petal);
        c.Restore();
    }

    /// <summary>The symbol of an element. On the sides it is smaller and further out, where the next petal does not cover it.</summary>
    private static void PetalSymbol(SKCanvas c, string symbol, int petal)
    {
        const float height = 352; // above the point about which the petals turn
        float size = petal == MiddlePetal ? 136 : 108, outwards = Math.Sign(petal - MiddlePetal) * 46;
        c.Translate(outwards - size / 2, -height - size / 2);
        Symbols.Paint(c, symbol, size, ToneOf("snow"));
    }

    /// <summary>Paints the letters with a dark side, a bright rim and a glossy golden face.</summary>
    private static void Word(SKCanvas c, List<SKPath> letters)
    {
        const int outlineDepth = 30, sideDepth = 24;
        Layer(lower: 34, Brush.Flat(Ink.WithAlpha(0.47f)).Line(60).Blurred(14)); // the shadow

        // Many layers, one a little above the other, look like letters of some depth.
        for (var lower = outlineDepth; lower >= 0; lower -= 6) Layer(lower, Brush.Flat(Ink).Line(50));
        for (var lower = sideDepth; lower > 0; lower -= 4) Layer(lower, Brush.Flat(Hex("#7A2413")).Line(24));

        Layer(lower: 0, Brush.Flat(Hex("#FFF6C8")).Line(22)); // the rim
        Layer(lower: 0, Brush.Vertical(-240, 40, Hex("#FFF9C9"), Hex("#FFD83D"), Hex("#FF9A1F"), Hex("#F0641A")));
        foreach (var letter in letters) Gloss(c, letter);

        void Layer(float lower, Brush brush)
        {
            c.Save();
            c.Translate(0, lower);
            foreach (var letter in letters) c.Path(letter, brush);
            c.Restore();
        }
    }

    /// <summary>Light on the upper half and on the upper edges of a letter, and shade inside its lower edges.</summary>
    private static void Gloss(SKCanvas c, SKPath letter)
    {
        c.Save();
        c.ClipPath(letter, antialias: true);
        c.Oval(0, -330, 1000, 216, Brush.Flat(White.WithAlpha(0.35f)));
        c.Path(letter, Brush.Flat(Hex("#FFFDE8").WithAlpha(0.86f)).Line(9));
        c.Translate(0, 8);
        c.Path(letter, Brush.Flat(Hex("#D9480F").WithAlpha(0.27f)).Line(8));
        c.Restore();
    }

    /// <summary>Returns the outlines of the letters, placed on an arc and larger towards its ends. The middle of the baseline is at (0, 0).</summary>
    private static List<SKPath> Letters(string text, float size, float width)
    {
        const float arcHeight = 46, maxAngle = 7; // how much lower the outer letters are, and by how many degrees they lean outwards
        using var font = new SKFont(TitleFace, size);
        var glyphs = font.GetGlyphs(text);
        var widths = font.GetGlyphWidths(glyphs.AsSpan());
        float[] growth = [.. glyphs.Select((_, i) => GrowthAt((i + 0.5f) / glyphs.Length * 2 - 1))];
        var fit = width / widths.Select((letterWidth, i) => letterWidth * growth[i]).Sum();

        var letters = new List<SKPath>();
        var left = -width / 2;
        for (var i = 0; i < glyphs.Length; i++)
        {
            var letterWidth = widths[i] * growth[i] * fit;
            var position = (left + letterWidth / 2) / (width / 2); // of the letter's middle, from -1 (the left end) to 1
            var letter = font.GetGlyphPath(glyphs[i]);
            letter.Transform(SKMatrix.CreateTranslation(-widths[i] / 2, 0)
                .PostConcat(SKMatrix.CreateScale(growth[i] * fit, growth[i] * fit))
                .PostConcat(SKMatrix.CreateRotationDegrees(position * maxAngle))
                .PostConcat(SKMatrix.CreateTranslation(left + letterWidth / 2, arcHeight * position * position)));
            letters.Add(letter);
            left += letterWidth;
        }
        return letters;

        static float GrowthAt(float position) => 0.94f + 0.20f * position * position;
    }
}
