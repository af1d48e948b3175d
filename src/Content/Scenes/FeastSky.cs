using SkiaSharp;

namespace Content;

/// <summary>Paints the evening sky over the birthday garden. Its colours only change from bottom to top, so a narrow strip is enough.</summary>
internal static class FeastSky
{
    private const float Width = 8, Height = 1024;

    /// <summary>The colours and their heights, from 0 at the horizon to 1 at the top.</summary>
    private static readonly (string Colour, float Height)[] Colours =
    [
        ("#FFE2B0", 0), ("#FFC9A8", 0.1f), ("#FFA9B4", 0.2f), ("#E590D0", 0.32f), ("#A478DC", 0.45f),
        ("#6A5CCB", 0.58f), ("#3B3C9E", 0.72f), ("#1D2268", 0.87f), ("#12154A", 1),
    ];

    public static byte[] Paint() => SceneBrush.Paint(Width, Height, pixelsPerUnit: 1, seed: 1, brush =>
    {
        using var air = new SKPaint
        {
            IsDither = true,
            Shader = SKShader.CreateLinearGradient(new(0, Height), new(0, 0), [.. Colours.Select(stop => SKColor.Parse(stop.Colour))],
                [.. Colours.Select(stop => stop.Height)], SKShaderTileMode.Clamp),
        };
        brush.Canvas.DrawPaint(air);
    });
}
