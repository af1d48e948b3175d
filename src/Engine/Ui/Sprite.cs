using System.Collections.Concurrent;
using SkiaSharp;

namespace Engine;

/// <summary>
/// What images show: a picture, or an icon made of symbols in their tones. It is painted when it is first seen, at the size in which it is shown.
/// </summary>
public sealed class Sprite
{
    /// <summary>Shows nothing.</summary>
    internal static readonly Sprite Empty = new(icon: null, image: null);

    private static readonly ConcurrentDictionary<string, Sprite> Icons = [];
    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    private readonly Icon? icon;
    private readonly SKImage? image;

    private Sprite(Icon? icon, SKImage? image) => (this.icon, this.image) = (icon, image);

    /// <summary>Width and height of a picture in its own pixels. Icons are square, and have 0 here.</summary>
    public Vector2 Size => image is null ? default : new Vector2(image.Width, image.Height);

    internal bool IsIcon => icon is not null;

    /// <summary>Whether some of its colours come from the element that shows it.</summary>
    internal bool TakesTone => icon is { TakesTone: true };

    /// <summary>Returns an icon by its text: a symbol with or without a tone ("house:gold"), or several that lie on top of each other.</summary>
    public static Sprite Icon(string text) => Icons.GetOrAdd(text, static text => new Sprite(new Icon(text), image: null));

    /// <summary>Returns what is wrong with the text of an icon; null when all its symbols and tones exist.</summary>
    public static string? IconError(string text) => new Icon(text).Error;

    /// <summary>Reads a picture from the bytes of its file. May be called on any thread.</summary>
    /// <exception cref="InvalidDataException">The bytes are not a picture.</exception>
    public static Sprite Read(byte[] file)
    {
        using var packed = SKImage.FromEncodedData(file) ?? throw new InvalidDataException("This is no picture.");
        return new Sprite(null, packed.ToRasterImage(true));
    }

    /// <summary>Frees the pixels of a picture. What the atlas has painted from it stays visible.</summary>
    public void Release() => image?.Dispose();

    /// <summary>Paints the sprite into a rectangle whose upper left corner is at {0, 0}.</summary>
    /// <param name="canvas">Canvas to paint on.</param>
    /// <param name="width">Width of the rectangle.</param>
    /// <param name="height">Height of the rectangle.</param>
    /// <param name="elementTone">Tone for symbols that have none of their own.</param>
    /// <param name="covers">Whether a picture of other proportions fills the rectangle and is cut, instead of being fitted in.</param>
    internal void Paint(SKCanvas canvas, float width, float height, Tone elementTone, bool covers)
    {
        if (icon is not null)
        {
            var size = MathF.Min(width, height);
            canvas.Translate((width - size) / 2, (height - size) / 2);
            icon.Paint(canvas, size, elementTone);
            return;
        }
        if (image is null || image.Handle == 0) return;
        var scale = covers ? MathF.Max(width / image.Width, height / image.Height) : MathF.Min(width / image.Width, height / image.Height);
        float drawnWidth = image.Width * scale, drawnHeight = image.Height * scale;
        if (covers) canvas.ClipRect(SKRect.Create(width, height));
        Draw(canvas, image, SKRect.Create((width - drawnWidth) / 2, (height - drawnHeight) / 2, drawnWidth, drawnHeight), scale * canvas.TotalMatrix.ScaleX);
    }

    /// <summary>
    /// Paints a picture onto a transparent background. If it gets much smaller, it is halved repeatedly, and the two sizes nearest to the wanted one are
    /// blended: this looks like mipmaps, which take three times as long.
    /// </summary>
    private static void Draw(SKCanvas canvas, SKImage image, SKRect target, float scale)
    {
        // Half a step less than exact, which keeps the picture sharper.
        var halvings = -MathF.Log2(scale) - 0.5f;
        // Up to here nobody sees a difference. In a window of the usual size, most pictures are not made smaller than that.
        if (halvings < 0.12f)
        {
            canvas.DrawImage(image, target, Smooth);
            return;
        }
        using var half = Half(image);
        if (halvings >= 1)
        {
            Draw(canvas, half, target, scale * 2);
            return;
        }
        var share = (byte)MathF.Round(halvings * 255);
        using var imagePaint = new SKPaint { Color = SKColors.White.WithAlpha((byte)(255 - share)) };
        using var halfPaint = new SKPaint { Color = SKColors.White.WithAlpha(share), BlendMode = SKBlendMode.Plus };
        canvas.DrawImage(image, target, Smooth, imagePaint);
        canvas.DrawImage(half, target, Smooth, halfPaint);
    }

    private static SKImage Half(SKImage image)
    {
        var info = new SKImageInfo(Math.Max(1, image.Width / 2), Math.Max(1, image.Height / 2), SKColorType.Rgba8888, SKAlphaType.Premul);
        using var surface = SKSurface.Create(info);
        surface.Canvas.DrawImage(image, SKRect.Create(info.Width, info.Height), Smooth);
        return surface.Snapshot();
    }
}
