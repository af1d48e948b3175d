using System.Globalization;
using SkiaSharp;

namespace Engine;

/// <summary>
/// One or more symbols in their tones, as they are written: "house", "house:gold". Several stand one on the other, the lowest first, and each
/// may have a place and a size in percent: "laurels:gold queen-crown:red@50,40,60".
/// </summary>
internal sealed class Icon(string text)
{
    private readonly Part[] parts = [.. text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Read)];

    /// <summary>Whether some of its colours depend on where it is shown.</summary>
    public bool TakesTone => parts.Any(part => part.Tone is null);

    /// <summary>What is wrong with it; none where everything is known.</summary>
    public string? Wrong =>
        parts.Select(part => !Symbols.Has(part.Symbol) ? $"There is no symbol '{part.Symbol}'"
            : part.Tone is not null && Styles.ToneOf(part.Tone) is null ? $"There is no tone '{part.Tone}'"
            : null).FirstOrDefault(wrong => wrong is not null);

    /// <param name="canvas">Where to.</param>
    /// <param name="size">Of the square that it fills.</param>
    /// <param name="shown">The tone of the element that shows it.</param>
    public void Paint(SKCanvas canvas, float size, Tone shown)
    {
        foreach (var part in parts)
        {
            var own = size * part.Size;
            canvas.Save();
            canvas.Translate(size * part.X - own / 2, size * part.Y - own / 2);
            Symbols.Paint(canvas, part.Symbol, own, part.Tone is null ? shown : Styles.ToneOf(part.Tone) ?? shown);
            canvas.Restore();
        }
    }

    private static Part Read(string text)
    {
        var (look, place) = text.Split('@') is [var before, var after] ? (before, after) : (text, "50,50,100");
        var colon = look.IndexOf(':');
        var numbers = place.Split(',').Select(number => float.Parse(number, CultureInfo.InvariantCulture)).ToArray();
        return new Part(colon < 0 ? look : look[..colon], colon < 0 ? null : look[(colon + 1)..], numbers[0] / 100, numbers[1] / 100, numbers[2] / 100);
    }

    private readonly record struct Part(string Symbol, string? Tone, float X, float Y, float Size);
}
