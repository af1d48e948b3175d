using SkiaSharp;

namespace Content;

/// <summary>How a figure is posed and photographed.</summary>
/// <param name="State">Name of the animation clip.</param>
/// <param name="Progress">Moment of the clip that is shown, from 0 (its start) to 1 (its end).</param>
/// <param name="Yaw">Rotation in degrees; below 0 the figure looks to the left of the picture.</param>
/// <param name="Pitch">Degrees by which the camera looks down on the figure.</param>
/// <param name="PixelsPerMetre">Resolution. Figures photographed with the same value have the right size beside each other.</param>
/// <param name="Frame">The square that is shown. Null cuts the picture to the outline of the figure.</param>
/// <param name="HasInk">Whether the figure has dark outlines. Outlines mark what is alive or can be touched: scenery has none.</param>
public sealed record PhotoSettings(
    string State = "Portrait", float Progress = 0, float Yaw = -6, float Pitch = 8, float PixelsPerMetre = 300, SquareFrame? Frame = null, bool HasInk = true);

/// <summary>A square part of what the camera sees, in metres. The middle is relative to the figure's feet.</summary>
public sealed record SquareFrame(Vector2 Middle, float Size);

/// <summary>A picture of a figure, with a transparent background.</summary>
/// <param name="Image">The picture itself.</param>
/// <param name="PixelsPerMetre">Resolution of the picture.</param>
/// <param name="Feet">The pixel on which the figure stands.</param>
public sealed record FigurePicture(SKImage Image, float PixelsPerMetre, Vector2 Feet)
{
    /// <summary>Pixels from the feet to the left or right edge, whichever is further away.</summary>
    private int Reach => (int)MathF.Ceiling(MathF.Max(Feet.X, Image.Width - Feet.X));

    /// <summary>Returns the picture in the middle of a square.</summary>
    public SKImage Squared()
    {
        var side = Math.Max(Image.Width, Image.Height);
        return PlaceOnCanvas(side, side, (side - Image.Width) / 2, (side - Image.Height) / 2);
    }

    /// <summary>Returns the picture with the feet halfway between left and right, so that figures in a row stand at equal distances.</summary>
    public SKImage Centred() => PlaceOnCanvas(2 * Reach, Image.Height, Reach - (int)Feet.X, 0);

    /// <summary>Returns the picture with the feet in the middle and a margin of pixels below them, for windows that place the feet on a spot.</summary>
    public SKImage Planted(int margin) => PlaceOnCanvas(2 * Reach, (int)Feet.Y + margin, Reach - (int)Feet.X, 0);

    private SKImage PlaceOnCanvas(int width, int height, int left, int top)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        surface.Canvas.DrawImage(Image, left, top, new SKSamplingOptions());
        return surface.Snapshot();
    }
}
