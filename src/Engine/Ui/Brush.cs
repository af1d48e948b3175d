/*
 * Describes how a shape is painted as a small immutable value, and draws shapes on a Skia canvas
 * with it. A brush starts from one of the static factories, because painting reads its first
 * colour and a default value has none. Line and Blurred return changed copies, so they can be
 * chained. Each drawing method turns the brush into a native paint, uses it for one call and
 * disposes of it.
 */
using SkiaSharp;

namespace Engine;

/// <summary>How something is painted: in one colour or a gradient, filled or as a line, sharp or blurred.</summary>
public readonly struct Brush
{
    /// <summary>
    /// One colour paints flat, two or more make a gradient. The gradient factories keep the
    /// caller's array, so it must not be changed afterwards.
    /// </summary>
    private Vector4[] Colours { get; init; }

    private Vector2 From { get; init; }

    private Vector2 To { get; init; }

    /// <summary>
    /// Above zero the gradient is radial round From, and To is ignored.
    /// </summary>
    private float Radius { get; init; }

    private float Width { get; init; }

    private float Softness { get; init; }

    private bool Cuts { get; init; }

    /// <summary>
    /// Strength scales only the alpha: 0.8 at strength 0.5 becomes 0.4.
    /// </summary>
    public static Brush Flat(Vector4 colour, float strength = 1) => new() { Colours = [colour with { W = colour.W * strength }] };

    /// <summary>A vertical gradient between two heights.</summary>
    public static Brush Vertical(float from, float to, params Vector4[] colours) => Linear(new Vector2(0, from), new Vector2(0, to), colours);

    public static Brush Linear(Vector2 from, Vector2 to, params Vector4[] colours) => new() { Colours = colours, From = from, To = to };

    /// <summary>A gradient from a point outwards.</summary>
    public static Brush Radial(float x, float y, float radius, params Vector4[] colours) =>
        new() { Colours = colours, From = new Vector2(x, y), Radius = radius };

    /// <summary>Erases what is painted over.</summary>
    public static Brush Cut() => new() { Colours = [Engine.Colours.White], Cuts = true };

    /// <summary>
    /// The line is centred on the outline, so a width of 4 reaches 2 beyond the shape. Zero fills
    /// the shape instead.
    /// </summary>
    public Brush Line(float width) => this with { Width = width };

    public Brush Blurred(float softness) => this with { Softness = softness };

    /// <summary>
    /// The caller owns the paint and must dispose of it.
    /// </summary>
    internal SKPaint Paint()
    {
        var paint = new SKPaint { IsAntialias = true, Color = Colours[0].ToSkia() };
        if (Width > 0)
        {
            paint.Style = SKPaintStyle.Stroke;
            paint.StrokeWidth = Width;
            paint.StrokeJoin = SKStrokeJoin.Round;
            paint.StrokeCap = SKStrokeCap.Round;
        }
        // DstOut removes as much of the canvas as the brush has alpha, so soft edges erase only
        // partly.
        if (Cuts) paint.BlendMode = SKBlendMode.DstOut;
        if (Colours.Length > 1)
        {
            var colours = Array.ConvertAll(Colours, colour => colour.ToSkia());
            var from = new SKPoint(From.X, From.Y);
            // Colours are spaced evenly, three of them at 0, 0.5 and 1, and Clamp extends the end
            // colours beyond. The paint holds its own reference to the shader, so this one can be
            // disposed of.
            using var shader = Radius > 0
                ? SKShader.CreateRadialGradient(from, Radius, colours, SKShaderTileMode.Clamp)
                : SKShader.CreateLinearGradient(from, new SKPoint(To.X, To.Y), colours, SKShaderTileMode.Clamp);
            paint.Shader = shader;
            paint.IsDither = true;
            // The paint's alpha also scales the shader. With a transparent first colour left here,
            // the whole gradient would vanish.
            paint.Color = SKColors.White;
        }
        if (Softness > 0)
        {
            using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, Softness);
            paint.MaskFilter = blur;
        }
        return paint;
    }
}

/// <summary>Short names for drawing on a canvas.</summary>
public static class Easel
{
    public static void Box(this SKCanvas canvas, float x, float y, float width, float height, float radius, Brush brush)
    {
        using var paint = brush.Paint();
        canvas.DrawRoundRect(SKRect.Create(x, y, width, height), MathF.Max(0, radius), MathF.Max(0, radius), paint);
    }

    public static void Disc(this SKCanvas canvas, float x, float y, float radius, Brush brush)
    {
        using var paint = brush.Paint();
        canvas.DrawCircle(x, y, radius, paint);
    }

    public static void Oval(this SKCanvas canvas, float x, float y, float radiusX, float radiusY, Brush brush)
    {
        using var paint = brush.Paint();
        canvas.DrawOval(x, y, radiusX, radiusY, paint);
    }

    /// <summary>Paints the whole canvas.</summary>
    public static void Cover(this SKCanvas canvas, Brush brush)
    {
        using var paint = brush.Paint();
        canvas.DrawPaint(paint);
    }

    public static void Path(this SKCanvas canvas, SKPath path, Brush brush)
    {
        using var paint = brush.Paint();
        canvas.DrawPath(path, paint);
    }

    /// <summary>Paints a path that is written as in SVG.</summary>
    public static void Path(this SKCanvas canvas, string svg, Brush brush)
    {
        using var path = Read(svg);
        canvas.Path(path, brush);
    }

    public static SKPath Read(string svg) => SKPath.ParseSvgPathData(svg);

    /// <summary>
    /// Narrows the current clip until the canvas is restored to an earlier save.
    /// </summary>
    public static void ClipBox(this SKCanvas canvas, float x, float y, float width, float height, float radius)
    {
        using var box = new SKRoundRect(SKRect.Create(x, y, width, height), MathF.Max(0, radius));
        canvas.ClipRoundRect(box, antialias: true);
    }

    public static SKColor ToSkia(this Vector4 colour) => new(Byte(colour.X), Byte(colour.Y), Byte(colour.Z), Byte(colour.W));

    /// <summary>
    /// Adding a half rounds to the nearest: 0.5 gives 128, while 1 gives 255.5, which is cut to
    /// 255.
    /// </summary>
    private static byte Byte(float part) => (byte)(Num.Clamp01(part) * 255 + 0.5f);
}
