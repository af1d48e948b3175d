namespace Engine;

/// <summary>Draws the interface, from the lowest canvas to the highest.</summary>
public static class Canvases
{
    /// <summary>Adds what lies under the preview models, or what lies over them. Corners and clips are the window's pixels from the bottom left.</summary>
    internal static void Draw(FrameView view, bool overPreviews) { }
}
