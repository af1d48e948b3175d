using Desktop;
using Engine;
using Xunit;

namespace Tests;

public sealed class OcclusionTests
{
    private static readonly Vector2 Window = new(720, 1280);
    private static readonly Material Usual = new(Shader.Ui);

    public static TheoryData<string, bool> Grounds => new()
    {
        { "whole", true }, { "scrolled", true }, { "low", false }, { "aslant", false }, { "fading", false }, { "cut", false }, { "wiped", false }, { "holed", false },
    };

    /// <summary>Below the background lie the world and a smaller picture, and above it lies another one.</summary>
    [Theory, MemberData(nameof(Grounds))]
    public void Only_ground_that_fills_the_window_hides_what_lies_below(string ground, bool hides)
    {
        var frame = new Frame();
        frame.AddView().IsWorld = true;
        var view = frame.AddView();
        Lay(view, Window / 2);
        Lay(view, ground == "low" ? Window with { Y = 1200 } : Window, ground);
        Lay(view, Window / 2);
        Assert.Equal(hides ? (1, 1) : default, Occlusion.FindBackground(frame, new PictureArea(0, 0, (int)Window.X, (int)Window.Y)));
    }

    private static void Lay(FrameView view, Vector2 size, string how = "")
    {
        var picture = new Picture(8, 8);
        Array.Fill(picture.Pixels, uint.MaxValue);
        if (how == "holed") picture.Pixels[63] = 0x80808080;
        var vertices = view.AddTriangles(6, how == "wiped" ? new Material(Shader.UiWipe) : Usual, picture, null, how == "cut" ? new Vector4(0, 0, 720, 900) : null);
        var left = how == "scrolled" ? -300 : 0;
        var shift = how == "aslant" ? 9 : 0;
        var colour = how == "fading" ? 0xFEFEFEFE : uint.MaxValue;
        vertices[0] = At(left + shift, size.Y);
        vertices[1] = At(left, 0);
        vertices[2] = At(size.X, 0);
        vertices[3] = vertices[0];
        vertices[4] = vertices[2];
        vertices[5] = At(size.X + shift, size.Y);

        Vertex At(float x, float y) => new(new Vector3(x, y, 0), default, colour);
    }
}
