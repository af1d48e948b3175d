using SkiaSharp;

namespace Content;

/// <summary>How a figure sits for its picture.</summary>
/// <param name="State">One of its clips.</param>
/// <param name="Share">How far the clip has come, 0 to 1.</param>
/// <param name="Yaw">Turned to the viewer's left below 0.</param>
/// <param name="Pitch">How far from above it is seen.</param>
/// <param name="Metre">Pixels to a metre: pictures taken with the same number fit together.</param>
/// <param name="Frame">The middle {x, y} and the width of a square, in metres; without it the picture is cut to the outline.</param>
/// <param name="HasInk">Things of backdrops have no ink lines: those mark what is alive or can be touched.</param>
public sealed record Sitting(
    string State = "Portrait", float Share = 0, float Yaw = -6, float Pitch = 8, float Metre = 300, Vector3? Frame = null, bool HasInk = true);

/// <summary>A figure on clear ground.</summary>
/// <param name="Image">Its pixels.</param>
/// <param name="Metre">Pixels to a metre.</param>
/// <param name="Feet">The pixel on which it stands.</param>
public sealed record FigurePicture(SKImage Image, float Metre, Vector2 Feet)
{
    /// <summary>From the feet to the further side.</summary>
    private int Reach => (int)MathF.Ceiling(MathF.Max(Feet.X, Image.Width - Feet.X));

    /// <summary>The same on a square, in its middle.</summary>
    public SKImage Squared()
    {
        var side = Math.Max(Image.Width, Image.Height);
        return On(side, side, (side - Image.Width) / 2, (side - Image.Height) / 2);
    }

    /// <summary>The same with the feet half way between left and right, so that figures of a row stand in line.</summary>
    public SKImage Centred() => On(2 * Reach, Image.Height, Reach - (int)Feet.X, 0);

    /// <summary>The same with the feet in the middle and so many pixels over the lower edge, for windows that set it on a spot.</summary>
    public SKImage Planted(int below) => On(2 * Reach, (int)Feet.Y + below, Reach - (int)Feet.X, 0);

    private SKImage On(int width, int height, int left, int top)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        surface.Canvas.DrawImage(Image, left, top, new SKSamplingOptions());
        return surface.Snapshot();
    }
}
