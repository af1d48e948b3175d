using Engine;

namespace Desktop;

/// <summary>
/// Makes frames that use the shaders of battles in advance, one more shader in each frame. The driver compiles a shader when it is first used,
/// which can take as long as a whole frame: without this, the game would stutter at the first warning, or when fog comes.
/// </summary>
internal static class ShaderWarmup
{
    /// <summary>Part of the window in which these frames are drawn: very small, but large enough for bloom.</summary>
    public static readonly PictureArea Area = new(0, 0, 16, 16);

    public static IEnumerable<Frame> Frames()
    {
        var frame = new Frame();
        var view = frame.AddView();
        view.View = Matrix4x4.Identity;
        view.Projection = Matrix4x4.Identity;
        view.IsWorld = true;
        view.Background = Vector4.One;
        view.Vignette = Vector2.One;
        foreach (var mark in Enum.GetValues<Mark>())
        {
            Marks.Add(view, mark, form: 0, default, default, default, default);
            yield return frame;
        }
        view.AddTriangles(3, new Material(Shader.Flat), new Picture(1, 1));
        yield return frame;
        view.Bloom = true;
        yield return frame;
    }
}
