using System.Collections.Concurrent;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Something that images show: a picture, or the symbol of an icon in a tone. It is painted when it is first seen, at the size in which
/// it is seen.
/// </summary>
public sealed class Sprite
{
    private static readonly ConcurrentDictionary<(string Symbol, string? Tone), Sprite> Icons = [];

    private readonly string? symbol;
    private readonly string? tone;
    private readonly SKImage? image;

    private Sprite(string? symbol, string? tone, SKImage? image) => (this.symbol, this.tone, this.image) = (symbol, tone, image);

    /// <summary>Width and height of a picture in its own pixels; icons are square and have none.</summary>
    public Vector2 Size => image is null ? default : new Vector2(image.Width, image.Height);

    internal bool IsSymbol => symbol is not null;

    /// <summary>Whether its colours depend on where it is shown.</summary>
    internal bool TakesTone => IsSymbol && tone is null;

    /// <param name="symbol">Its name in the icon package.</param>
    /// <param name="tone">None for that of the element which shows it.</param>
    public static Sprite Icon(string symbol, string? tone = null) => Icons.GetOrAdd((symbol, tone), static one => new Sprite(one.Symbol, one.Tone, null));

    /// <summary>A picture from the bytes of its file, on any thread.</summary>
    /// <exception cref="InvalidDataException">They are no picture.</exception>
    public static Sprite Read(byte[] file)
    {
        using var packed = SKImage.FromEncodedData(file) ?? throw new InvalidDataException("This is no picture.");
        return new Sprite(null, null, packed.ToRasterImage(true));
    }

    /// <summary>Frees the pixels of a picture; what was painted from it stays visible.</summary>
    public void Release() => image?.Dispose();

    /// <summary>Paints into a rectangle.</summary>
    /// <param name="canvas">Where to.</param>
    /// <param name="width">Of the rectangle.</param>
    /// <param name="height">Of the rectangle.</param>
    /// <param name="shown">The tone of the element that shows it.</param>
    /// <param name="covers">A picture of other proportions is cut, not fitted in.</param>
    internal void Paint(SKCanvas canvas, float width, float height, Tone shown, bool covers)
    {
        if (symbol is not null)
        {
            var size = MathF.Min(width, height);
            canvas.Translate((width - size) / 2, (height - size) / 2);
            Symbols.Paint(canvas, symbol, size, tone is null ? shown : Styles.ToneOf(tone) ?? shown);
            return;
        }
        if (image is null || image.Handle == 0) return;
        var scale = covers ? MathF.Max(width / image.Width, height / image.Height) : MathF.Min(width / image.Width, height / image.Height);
        float wide = image.Width * scale, high = image.Height * scale;
        if (covers) canvas.ClipRect(SKRect.Create(width, height));
        canvas.DrawImage(image, SKRect.Create((width - wide) / 2, (height - high) / 2, wide, high), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
    }
}
