using Engine;
using SkiaSharp;

namespace Content;

/// <summary>The sky at the end of an avenue: a low sun in the haze, clouds on both sides, woods far away.</summary>
internal sealed class AvenueSky(Land land, SceneBrush brush)
{
    private const float Width = 720, Height = 1280, Horizon = 300, SunY = Horizon - 46;

    /// <summary>Colours of the woods, from the farthest to the nearest.</summary>
    private static readonly string[] Woods = ["#FFC9C8", "#F9ADBF", "#EF96B6"];

    public static byte[] Paint(Land land) => SceneBrush.Paint(Width, Height, pixelsPerUnit: 1, seed: 8, brush => new AvenueSky(land, brush).Paint());

    private static SKPaint VerticalFade(float from, float to, params string[] colours) => new()
    {
        Shader = SKShader.CreateLinearGradient(new(0, from), new(0, to), [.. colours.Select(SKColor.Parse)], null, SKShaderTileMode.Clamp),
    };

    private void Paint()
    {
        using (var air = VerticalFade(-90, Horizon, land.Sky)) brush.Canvas.DrawPaint(air);
        Rays();
        Clouds((70, 44, 0.52f), (640, 30, 0.6f), (250, 108, 0.26f), (505, 96, 0.3f));
        brush.Dot(Width / 2, SunY, radius: 200, land.Sky[^1], alpha: 0.6f, blur: 60); // the glow around the sun
        brush.Dot(Width / 2, SunY, radius: 78, "#FFFCF0", alpha: 0.97f, blur: 5);
        Clouds((30, 178, 0.5f), (705, 190, 0.56f), (205, 206, 0.3f), (548, 214, 0.27f));
        for (var row = 0; row < Woods.Length; row++) Wood(y: Horizon - 38 + row * 15, height: 26 - row * 5, row);

        // Haze hides the feet of the woods, and everything below the horizon.
        var transparentHaze = land.Sky[^1].Replace("#", "#00"); // the opacity comes first
        using var haze = VerticalFade(SunY, Horizon + 14, transparentHaze, land.Sky[^1]);
        brush.Canvas.DrawRect(0, SunY, Width, Height, haze);
    }

    /// <summary>Paints rays of the sun, which spread over the upper half of the sky.</summary>
    private void Rays()
    {
        const int count = 13;
        using var light = SceneBrush.MakePaint(land.Sky[^1], alpha: 0.15f, blur: 5);
        for (var i = 0; i < count; i++)
        {
            float angle = MathF.PI * (1 + (i + 0.5f) / count), halfAngle = 0.055f + i % 3 * 0.02f;
            using var ray = SceneBrush.MakePolygon(new(Width / 2, SunY), At(angle - halfAngle), At(angle + halfAngle));
            brush.Canvas.DrawPath(ray, light);
        }

        static SKPoint At(float angle) => new(Width / 2 + MathF.Cos(angle) * 900, SunY + MathF.Sin(angle) * 900);
    }

    private void Clouds(params (float X, float Y, float Size)[] clouds) =>
        Sky.Clouds(brush.Canvas, Colours.Hex(land.Clouds[0]), Colours.Hex(land.Clouds[1]), clouds);

    /// <summary>Paints the tops of trees across the whole picture.</summary>
    private void Wood(float y, float height, int row)
    {
        for (var x = -20f; x < Width + 40; x += 17)
        {
            var rise = height * (0.6f + 0.5f * MathF.Sin(x * 0.011f + row * 2.1f) + 0.2f * MathF.Sin(x * 0.037f + row));
            brush.Oval(x, y, brush.Random.Range(15, 24), rise + brush.Random.Range(4, 12), Woods[row]);
        }
    }
}
