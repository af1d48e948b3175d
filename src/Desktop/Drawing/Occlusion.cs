using Engine;

namespace Desktop;

/// <summary>
/// Finds the background of a full-screen page: nothing behind it needs to be drawn. Without a graphics card, drawing the
/// hidden 3D world would take a third of the page's time.
/// </summary>
internal static class Occlusion
{
    /// <summary>Pixels by which a picture may miss the edges of the window and still count as filling it.</summary>
    private const float Tolerance = 0.4f;

    /// <summary>
    /// Returns the view and index of the first item that has to be drawn: the last picture that fills the window, which hides everything before it.
    /// Without such a picture, this is the very first item.
    /// </summary>
    public static (int View, int Item) FindBackground(Frame frame, PictureArea area)
    {
        for (var i = frame.ViewCount - 1; i >= 0; i--)
        {
            var view = frame[i];
            if (view.IsWorld) continue;
            for (var index = view.ItemCount - 1; index >= 0; index--)
            {
                if (Hides(view.Items[index], view, new Vector2(area.Width, area.Height))) return (i, index);
            }
        }
        return default;
    }

    private static bool Hides(in FrameItem item, FrameView view, Vector2 window)
    {
        if (item is not { Count: 6, Picture: { IsReleased: false } picture, Material: { Shader: Engine.Shader.Ui, Additive: false } }) return false;
        var vertices = view.Vertices.Slice(item.First, item.Count);
        // Of the 6 vertices of a rectangle, 1 and 5 are the lower left and the upper right corner.
        Vector3 min = vertices[1].Position, max = vertices[5].Position;
        // The left edge and the lower edge of a picture that is not rotated run along the axes.
        var isRotated = min.X != vertices[0].Position.X || min.Y != vertices[2].Position.Y;
        if (isRotated || !Fills(min.X, min.Y, max.X, max.Y, window)) return false;
        foreach (ref readonly var vertex in vertices)
        {
            if (vertex.Colour != uint.MaxValue) return false;
        }
        return (item.Clip is not { } clip || Fills(clip.X, clip.Y, clip.Z, clip.W, window)) && picture.IsOpaque;
    }

    private static bool Fills(float left, float bottom, float right, float top, Vector2 window) =>
        left < Tolerance && bottom < Tolerance && right > window.X - Tolerance && top > window.Y - Tolerance;
}
