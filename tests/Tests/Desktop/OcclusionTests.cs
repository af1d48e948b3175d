/*
 * Checks when Occlusion may treat a picture as a background that hides all below it. AddSheet
 * draws one rectangle of two triangles, and its kind names the single flaw or harmless change that
 * it gets.
 */
using Desktop;
using Engine;
using Xunit;

namespace Tests;

public sealed class OcclusionTests
{
    private static readonly Vector2 Window = new(720, 1280);
    private static readonly Material UiMaterial = new(Shader.Ui);

    public static TheoryData<string, bool> Backgrounds => new()
    {
        { "whole", true }, { "scrolled", true }, { "short", false }, { "slanted", false }, { "fading", false }, { "clipped", false }, { "wiped", false }, { "holed", false },
    };

    /// <summary>
    /// The first view is the world. The second one has three pictures, of which the background is the middle one: view 1, item 1.
    /// </summary>
    [Theory, MemberData(nameof(Backgrounds))]
    public void Only_a_background_that_fills_the_window_hides_what_lies_below(string background, bool hides)
    {
        var frame = new Frame();
        frame.AddView().IsWorld = true;
        var view = frame.AddView();
        AddSheet(view, Window / 2);
        AddSheet(view, background == "short" ? Window with { Y = 1200 } : Window, background);
        // This sheet lies on top but is too small, so the search must go past it.
        AddSheet(view, Window / 2);
        // The default (0, 0) means that no background was found.
        Assert.Equal(hides ? (1, 1) : default, Occlusion.FindBackground(frame, new PictureArea(0, 0, (int)Window.X, (int)Window.Y)));
    }

    private static void AddSheet(FrameView view, Vector2 size, string kind = "")
    {
        var picture = new Picture(8, 8);
        Array.Fill(picture.Pixels, uint.MaxValue);
        // One texel of 64 that lets light through is enough to refuse the picture.
        if (kind == "holed") picture.Pixels[63] = 0x80808080;
        var vertices = view.AddTriangles(6, kind == "wiped" ? new Material(Shader.UiWipe) : UiMaterial, picture, null, kind == "clipped" ? new Vector4(0, 0, 720, 900) : null);
        // A scrolled sheet begins left of the window but still reaches its right edge, so it hides
        // everything.
        var left = kind == "scrolled" ? -300 : 0;
        // Moves two corners sideways, so that the sides lean and a narrow wedge of the window
        // stays free.
        var shift = kind == "slanted" ? 9 : 0;
        // Even one step below full opacity counts as transparent.
        var colour = kind == "fading" ? 0xFEFEFEFE : uint.MaxValue;
        vertices[0] = MakeVertex(left + shift, size.Y);
        vertices[1] = MakeVertex(left, 0);
        vertices[2] = MakeVertex(size.X, 0);
        vertices[3] = vertices[0];
        vertices[4] = vertices[2];
        vertices[5] = MakeVertex(size.X + shift, size.Y);

        Vertex MakeVertex(float x, float y) => new(new Vector3(x, y, 0), default, colour);
    }
}
