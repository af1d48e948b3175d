using SkiaSharp;

namespace Engine;

/// <summary>A font file. Other fonts stand in for letters that it does not have.</summary>
internal sealed class Font
{
    /// <summary>Fonts that are searched last, for letters that the others lack: the names of players can contain letters of many languages.</summary>
    private static readonly string[] Fallbacks = ["chinese", "korean", "text"];

    private static readonly Dictionary<string, Font> Fonts = [];

    private readonly SKTypeface face;

    /// <summary>The font at a size of 1000 pixels, for measuring.</summary>
    private readonly SKFont probe;
    private readonly Dictionary<(ushort Left, ushort Right), float> kerning = [];
    private readonly bool hasKerning;

    private Font(SKTypeface face)
    {
        this.face = face;
        probe = new SKFont(face, 1000);
        using var capital = probe.GetGlyphPath(probe.GetGlyph('H'));
        CapHeight = capital is null || capital.IsEmpty ? 0.7f : -capital.TightBounds.Top / 1000;
        // A font without kerning returns nothing for any two glyphs, so the first two will do.
        hasKerning = face.GetKerningPairAdjustments([1, 2]) is { Length: > 0 };
    }

    /// <summary>Height of capitals, as a share of the font size.</summary>
    public float CapHeight { get; }

    public static Font Get(string name)
    {
        if (Fonts.TryGetValue(name, out var known)) return known;
        var bytes = ContentStore.LoadNow<byte[]>($"font/{name}").Result;
        using var data = bytes is null ? null : SKData.CreateCopy(bytes);
        return Fonts[name] = new Font(data is null ? SKTypeface.Default : SKTypeface.FromData(data));
    }

    /// <summary>Returns the font that has a letter, or this one if none has it.</summary>
    /// <param name="letter">Unicode code point of the letter.</param>
    /// <param name="next">Name of the font that is searched first after this one.</param>
    public Font FontFor(int letter, string next)
    {
        if (Has(letter)) return this;
        foreach (var name in Fallbacks.Prepend(next))
        {
            if (Get(name) is var other && other.Has(letter)) return other;
        }
        return this;
    }

    private bool Has(int letter) => probe.GetGlyph(letter) != 0;

    public SKFont InSize(float pixels) => new(face, pixels) { Subpixel = true, Hinting = SKFontHinting.None, LinearMetrics = true };

    /// <summary>Change of the distance between two glyphs, as a share of the font size. Below 0 they move closer together.</summary>
    public float Kerning(ushort left, ushort right)
    {
        if (!hasKerning) return 0;
        if (kerning.TryGetValue((left, right), out var known)) return known;
        var units = face.GetKerningPairAdjustments([left, right]);
        return kerning[(left, right)] = units is [var first, ..] ? first / (float)face.UnitsPerEm : 0;
    }
}
