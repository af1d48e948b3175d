/*
 * Paints those items of a frame's views that consist of corners, out of one buffer that the views
 * share. Draw sets blending and depth state, lets the buffer begin the frame and paints the views
 * in order, so that later ones cover earlier ones. DrawView appends a view's corners and draws its
 * items as ranges of them.
 */
using Engine;
using Raylib_cs;

namespace Desktop;

/// <summary>Draws what a step of the game left behind.</summary>
internal sealed class FramePainter : IDisposable
{
    private readonly ShaderSet shaders = new();
    private readonly PictureCards pictures = new();
    private readonly CornerBuffer corners = new();

    public void Draw(Frame frame, int width, int height)
    {
        Raylib.ClearBackground(Color.Black);
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.DisableBackfaceCulling();
        Rlgl.DisableDepthTest();
        corners.Begin(frame);
        for (var i = 0; i < frame.ViewCount; i++) DrawView(frame[i], height);
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
        Rlgl.EnableBackfaceCulling();
        pictures.DropReleased();
    }

    public void Dispose()
    {
        shaders.Dispose();
        pictures.Dispose();
        corners.Dispose();
    }

    private void DrawView(FrameView view, int height)
    {
        // A background without opacity leaves what earlier views drew, while any other replaces
        // it, since clearing does not blend.
        if (view.Background is { W: > 0 } background) Fill(background);
        if (view.ItemCount == 0) return;
        var first = corners.Add(view.Corners);
        var seen = Matrix4x4.Transpose(view.View * view.Projection);
        foreach (ref readonly var item in view.Items)
        {
            if (item.Mesh is not null) continue;
            shaders.Use(item.Material, item.Values, seen);
            pictures.Show(item.Picture ?? item.Material.Picture);
            Clip(item.Clip, height);
            // First counts within the view's own corners: if these begin at 600 in the buffer, an
            // item with First 12 starts at 612.
            corners.Draw(first + item.First, item.Count);
        }
        // A scissor test left on would also limit the clearing for the next view's background.
        Clip(null, height);
    }

    private static void Fill(Vector4 colour)
    {
        var bytes = Colours.Pack(colour);
        Rlgl.ClearColor((byte)bytes, (byte)(bytes >> 8), (byte)(bytes >> 16), (byte)(bytes >> 24));
        Rlgl.ClearScreenBuffers();
    }

    private static void Clip(Vector4? clip, int height)
    {
        if (clip is not { } edges)
        {
            Rlgl.DisableScissorTest();
            return;
        }
        // Rounds the edges and not the size, so that areas with a common edge meet exactly: 10.4
        // to 20.6 becomes left 10 and width 21 - 10 = 11. OpenGL rejects negative sizes, hence the
        // lower limit of 0.
        int left = (int)MathF.Round(edges.X), bottom = (int)MathF.Round(edges.Y);
        Rlgl.EnableScissorTest();
        Rlgl.Scissor(left, bottom, Math.Max(0, (int)MathF.Round(edges.Z) - left), Math.Max(0, (int)MathF.Round(edges.W) - bottom));
    }
}
