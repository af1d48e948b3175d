using System.Collections.Concurrent;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Something that images show: a picture, or an icon of symbols in their tones. It is painted when it is first seen, at the size in which
/// it is seen.
/// </summary>
public sealed class Sprite
{
    /// <summary>Shows nothing.</summary>
    internal static readonly Sprite Empty = new(null, null);

    private static readonly ConcurrentDictionary<string, Sprite> Icons = [];
    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    private readonly Icon? icon;
    private readonly SKImage? image;

    private Sprite(Icon? icon, SKImage? image) => (this.icon, this.image) = (icon, image);

    /// <summary>Width and height of a picture in its own pixels; icons are square and have none.</summary>
    public Vector2 Size => image is null ? default : new Vector2(image.Width, image.Height);

    internal bool IsIcon => icon is not null;

    /// <summary>Whether its colours depend on where it is shown.</summary>
    internal bool TakesTone => icon is { TakesTone: true };

    /// <summary>An icon as it is written: a symbol of the package and its tone, "house:gold"; several stand one on the other.</summary>
    public static Sprite Icon(string text) => Icons.GetOrAdd(text, static text => new Sprite(new Icon(text), null));

    /// <summary>What is wrong with a written icon; none where all of it is known.</summary>
    public static string? WrongIcon(string text) => new Icon(text).Wrong;

    /// <summary>A picture from the bytes of its file, on any thread.</summary>
    /// <exception cref="InvalidDataException">They are no picture.</exception>
    public static Sprite Read(byte[] file)
    {
        using var packed = SKImage.FromEncodedData(file) ?? throw new InvalidDataException("This is no picture.");
        return new Sprite(null, packed.ToRasterImage(true));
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
        if (icon is not null)
        {
            var size = MathF.Min(width, height);
            canvas.Translate((width - size) / 2, (height - size) / 2);
            icon.Paint(canvas, size, shown);
            return;
        }
        if (image is null || image.Handle == 0) return;
        var scale = covers ? MathF.Max(width / image.Width, height / image.Height) : MathF.Min(width / image.Width, height / image.Height);
        float wide = image.Width * scale, high = image.Height * scale;
        if (covers) canvas.ClipRect(SKRect.Create(width, height));
        Draw(canvas, image, SKRect.Create((width - wide) / 2, (height - high) / 2, wide, high), scale * canvas.TotalMatrix.ScaleX);
    }

    /// <summary>
    /// Onto clear ground. What gets much smaller is halved first, and mixed with its next half: the same as with mipmaps, which take three times
    /// as long.
    /// </summary>
    private static void Draw(SKCanvas canvas, SKImage image, SKRect place, float scale)
    {
        var halvings = -MathF.Log2(scale) - 0.5f;
        // Up to here nobody sees a difference. Most pictures are no smaller in a window of the usual size.
        if (halvings < 0.12f)
        {
            canvas.DrawImage(image, place, Smooth);
            return;
        }
        using var half = Half(image);
        if (halvings >= 1)
        {
            Draw(canvas, half, place, scale * 2);
            return;
        }
        var share = (byte)MathF.Round(halvings * 255);
        using var most = new SKPaint { Color = SKColors.White.WithAlpha((byte)(255 - share)) };
        using var rest = new SKPaint { Color = SKColors.White.WithAlpha(share), BlendMode = SKBlendMode.Plus };
        canvas.DrawImage(image, place, Smooth, most);
        canvas.DrawImage(half, place, Smooth, rest);
    }

    private static SKImage Half(SKImage image)
    {
        var info = new SKImageInfo(Math.Max(1, image.Width / 2), Math.Max(1, image.Height / 2), SKColorType.Rgba8888, SKAlphaType.Premul);
        using var surface = SKSurface.Create(info);
        surface.Canvas.DrawImage(image, SKRect.Create(info.Width, info.Height), Smooth);
        return surface.Snapshot();
    }
}
