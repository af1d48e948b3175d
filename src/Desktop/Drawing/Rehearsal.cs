using Engine;

namespace Desktop;

/// <summary>
/// What may come in the middle of a fight, one thing more in each frame. A driver makes a shader ready when it first draws with it, which can
/// take as long as a whole picture: nobody shall see that when fog comes, or the first warning.
/// </summary>
internal static class Rehearsal
{
    /// <summary>Hardly any pixels, but enough for the light that spills over.</summary>
    public static readonly PictureArea Area = new(0, 0, 16, 16);

    public static IEnumerable<Frame> Frames()
    {
        var frame = new Frame();
        var view = frame.AddView();
        (view.View, view.Projection) = (Matrix4x4.Identity, Matrix4x4.Identity);
        (view.IsWorld, view.Background, view.Vignette) = (true, Vector4.One, Vector2.One);
        foreach (var mark in Enum.GetValues<Mark>())
        {
            Marks.Add(view, mark, 0, default, default, default, default);
            yield return frame;
        }
        view.AddTriangles(3, new Material(Shader.Flat), new Picture(1, 1));
        yield return frame;
        view.Bloom = true;
        yield return frame;
    }
}
