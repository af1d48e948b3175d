using System.Globalization;
using SkiaSharp;

namespace Engine;

/// <summary>
/// An icon made of one or more symbols with their tones, as in "house" or "house:gold". Several lie on top of each other, the lowest first. Each may
/// have a position and a size in percent: "laurels:gold queen-crown:red@50,40,60".
/// </summary>
internal sealed class Icon(string text)
{
    private readonly Part[] parts = [.. text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Read)];

    /// <summary>Whether a symbol has no tone of its own and takes that of the element which shows the icon.</summary>
    public bool TakesTone => parts.Any(part => part.Tone is null);

    /// <summary>What is wrong with the text of the icon; null when all its symbols and tones exist.</summary>
    public string? Error =>
        parts.Select(part => !Symbols.Has(part.Symbol) ? $"There is no symbol '{part.Symbol}'"
            : part.Tone is not null && Styles.ToneOf(part.Tone) is null ? $"There is no tone '{part.Tone}'"
            : null).FirstOrDefault(error => error is not null);

    /// <param name="canvas">Canvas to paint on.</param>
    /// <param name="size">Side of the square that the icon fills.</param>
    /// <param name="elementTone">Tone for symbols that have none of their own.</param>
    public void Paint(SKCanvas canvas, float size, Tone elementTone)
    {
        foreach (var part in parts)
        {
            var partSize = size * part.Size;
            canvas.Save();
            canvas.Translate(size * part.X - partSize / 2, size * part.Y - partSize / 2);
            Symbols.Paint(canvas, part.Symbol, partSize, part.Tone is null ? elementTone : Styles.ToneOf(part.Tone) ?? elementTone);
            canvas.Restore();
        }
    }

    /// <summary>Reads one symbol. A text that cannot be read is taken for the name of a symbol, which is then reported as unknown.</summary>
    private static Part Read(string text)
    {
        if (text.Split('@') is not [var look, var location]) return Read(text, x: 50, y: 50, size: 100);
        return Numbers(location) is [var x, var y, var size] ? Read(look, x, y, size) : new Part(text, Tone: null, X: 0.5f, Y: 0.5f, Size: 1);
    }

    /// <param name="look">Symbol and tone.</param>
    /// <param name="x">Middle from the left, in percent of the icon.</param>
    /// <param name="y">Middle from above, in percent of the icon.</param>
    /// <param name="size">Size in percent of the icon.</param>
    private static Part Read(string look, float x, float y, float size)
    {
        var colon = look.IndexOf(':');
        return new Part(colon < 0 ? look : look[..colon], colon < 0 ? null : look[(colon + 1)..], x / 100, y / 100, size / 100);
    }

    private static float[] Numbers(string text) =>
        [.. text.Split(',').Select(number => float.TryParse(number, CultureInfo.InvariantCulture, out var value) ? value : float.NaN).Where(float.IsFinite)];

    private readonly record struct Part(string Symbol, string? Tone, float X, float Y, float Size);
}
