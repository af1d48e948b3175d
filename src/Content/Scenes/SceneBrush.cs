using SkiaSharp;

namespace Content;

/// <summary>Paints pictures of ground and sky. Its random numbers, and with them the pictures, are the same in every run.</summary>
internal sealed class SceneBrush(SKCanvas canvas, int seed)
{
    public SKCanvas Canvas => canvas;

    public SeededRandom Random { get; } = new(seed);

    /// <summary>Paints a picture and returns it as a PNG file.</summary>
    public static byte[] Paint(float width, float height, float pixelsPerUnit, int seed, Action<SceneBrush> paint)
    {
        using var bitmap = new SKBitmap(new SKImageInfo((int)(width * pixelsPerUnit), (int)(height * pixelsPerUnit), SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Scale(pixelsPerUnit);
            paint(new SceneBrush(canvas, seed));
        }
        using var pixels = bitmap.PeekPixels();
        return Png.Encode(pixels);
    }

    public static SKPaint MakePaint(string colour, float alpha = 1, float blur = 0) => new()
    {
        Color = SKColor.Parse(colour).WithAlpha((byte)(alpha * 255)),
        IsAntialias = true,
        MaskFilter = blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) : null,
    };

    public void Dot(float x, float y, float radius, string colour, float alpha = 1, float blur = 0)
    {
        using var paint = MakePaint(colour, alpha, blur);
        canvas.DrawCircle(x, y, radius, paint);
    }

    public void Oval(float x, float y, float radiusX, float radiusY, string colour, float alpha = 1, float blur = 0)
    {
        using var paint = MakePaint(colour, alpha, blur);
        canvas.DrawOval(x, y, radiusX, radiusY, paint);
    }

    public static SKPath MakePolygon(params ReadOnlySpan<SKPoint> points)
    {
        using var builder = new SKPathBuilder();
        builder.AddPoly(points.ToArray(), close: true);
        return builder.Detach();
    }

    /// <summary>
    /// Returns a position in a square picture, and the same position in the eight squares around it. What is painted at all nine repeats without a seam.
    /// </summary>
    public static IEnumerable<(float X, float Y)> Copies(float x, float y, float side)
    {
        for (var row = -1; row <= 1; row++)
            for (var column = -1; column <= 1; column++) yield return (x + column * side, y + row * side);
    }

    /// <summary>Three short blades of grass.</summary>
    public void Tuft(float x, float y, string colour, float size)
    {
        using var blades = new SKPathBuilder();
        for (var i = -1; i < 2; i++)
        {
            blades.MoveTo(x + i * size * 0.5f - size * 0.22f, y);
            blades.QuadTo(x + i * size * 0.6f, y - size, x + i * size * 1.1f, y - size * 1.5f);
            blades.QuadTo(x + i * size * 0.9f, y - size * 0.5f, x + i * size * 0.5f + size * 0.22f, y);
        }
        using var paint = MakePaint(colour, alpha: 0.85f);
        using var path = blades.Detach();
        canvas.DrawPath(path, paint);
    }
}
