using Raylib_cs;

namespace Desktop;

/// <summary>The part of the window that the game fills, in pixels from the lower left: the rest of a wide one stays dark.</summary>
public readonly record struct PictureArea(int Left, int Bottom, int Width, int Height)
{
    /// <summary>The largest of this shape in the middle of the window.</summary>
    /// <param name="window">Its size.</param>
    /// <param name="shape">Width by height.</param>
    public static PictureArea In((int Width, int Height) window, float shape)
    {
        const int hair = 2;
        int wide = (int)MathF.Round(window.Height * shape), high = (int)MathF.Round(window.Width / shape);
        if (wide < window.Width - hair) return new PictureArea((window.Width - wide) / 2, 0, wide, window.Height);
        if (high < window.Height - hair) return new PictureArea(0, (window.Height - high) / 2, window.Width, high);
        return new PictureArea(0, 0, window.Width, window.Height);
    }

    /// <summary>What follows is drawn there.</summary>
    internal void Enter() => Rlgl.Viewport(Left, Bottom, Width, Height);
}
