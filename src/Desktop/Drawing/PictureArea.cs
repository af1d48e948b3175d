using Raylib_cs;

namespace Desktop;

/// <summary>The part of the window that the game fills, in pixels from the lower left. The rest of a wide window stays black.</summary>
public readonly record struct PictureArea(int Left, int Bottom, int Width, int Height)
{
    /// <summary>Returns the largest area of this shape in the middle of the window.</summary>
    /// <param name="window">Size of the window.</param>
    /// <param name="shape">Width divided by height.</param>
    public static PictureArea FitInto((int Width, int Height) window, float shape)
    {
        const int tolerance = 2;
        int width = (int)MathF.Round(window.Height * shape), height = (int)MathF.Round(window.Width / shape);
        if (width < window.Width - tolerance) return new PictureArea((window.Width - width) / 2, 0, width, window.Height);
        if (height < window.Height - tolerance) return new PictureArea(0, (window.Height - height) / 2, window.Width, height);
        return new PictureArea(0, 0, window.Width, window.Height);
    }

    /// <summary>From now on everything is drawn into this area of the window.</summary>
    internal void Enter() => Rlgl.Viewport(Left, Bottom, Width, Height);
}
