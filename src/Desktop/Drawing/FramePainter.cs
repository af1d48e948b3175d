using Engine;
using Raylib_cs;
using Shader = Engine.Shader;

namespace Desktop;

/// <summary>Draws the frame that a step of the game has prepared.</summary>
internal sealed class FramePainter : IDisposable
{
    private readonly ShaderSet shaders = new();
    private readonly TextureCache textures = new();
    private readonly FrameVertices vertices = new();
    private readonly ModelBatch models = new();

    /// <summary>The 3D pictures of the world, and of the figures that a window presents.</summary>
    private readonly WorldPicture world = new(), figures = new();
    private readonly GroundPainter ground;
    private PictureArea area;

    public FramePainter() => ground = new GroundPainter(vertices);

    /// <param name="windowArea">Part of the window in which the frame is drawn.</param>
    /// <param name="scale">Resolution of the 3D picture, see <see cref="Frame.RenderScale"/>.</param>
    /// <param name="withHidden">Whether to draw also what the background of a page hides.</param>
    public void Draw(Frame frame, PictureArea windowArea, float scale, bool withHidden = false)
    {
        // Clears the colours only. The window needs no depth, and without a graphics card clearing it takes a fiftieth of the frame's time.
        Rlgl.DisableDepthMask();
        Raylib.ClearBackground(Color.Black);
        Rlgl.EnableDepthMask();
        Begin(windowArea);
        area.Enter();
        vertices.Begin(frame);
        var (firstView, firstItem) = withHidden ? default : Occlusion.FindBackground(frame, area);
        for (var i = firstView; i < frame.ViewCount; i++)
        {
            var view = frame[i];
            if (view.IsWorld) DrawWorld(view, scale);
            else DrawItems(view, i == firstView ? firstItem : 0);
        }
        End();
    }

    /// <summary>Draws the models of one view on a transparent background, as a picture of their own.</summary>
    public Picture Take(FrameView view, int width, int height, bool hasInk)
    {
        models.HasInk = hasInk;
        Begin(new PictureArea(0, 0, width, height));
        world.Begin(width, height, WorldPicture.MaxScale);
        Rlgl.ClearColor(0, 0, 0, 0);
        Rlgl.ClearScreenBuffers();
        DrawModels(view);
        End();
        return world.Take(width, height);
    }

    public void Dispose()
    {
        shaders.Dispose();
        textures.Dispose();
        vertices.Dispose();
        models.Dispose();
        world.Dispose();
        figures.Dispose();
    }

    private void Begin(PictureArea newArea)
    {
        area = newArea;
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.DisableBackfaceCulling();
        Rlgl.DisableDepthTest();
        models.Begin();
    }

    private void End()
    {
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
        Rlgl.EnableBackfaceCulling();
        textures.DropReleased();
        models.DropReleased();
    }

    private void DrawWorld(FrameView view, float scale)
    {
        if (view.ItemCount == 0 && view.Background.W <= 0 && view.Sky is null) return;
        if (view.Line > 0)
        {
            DrawFigures(view);
            return;
        }
        world.Begin(area.Width, area.Height, scale);
        var background = Colours.Pack(view.Background);
        Rlgl.ClearColor((byte)background, (byte)(background >> 8), (byte)(background >> 16), (byte)(background >> 24));
        Rlgl.ClearScreenBuffers();
        if (view.Sky is not null)
        {
            textures.Show(view.Sky);
            world.Fill(view.SkyArea);
        }
        DrawItems(view);
        world.End(view, area);
    }

    /// <summary>Draws the figures that a window presents: finely, and with a line around them.</summary>
    private void DrawFigures(FrameView view)
    {
        BeginFigures();
        DrawItems(view);
        // Draws only the part of the window where the figures are. Without a graphics card the whole of it would take longer than everything else.
        ClipTo(ModelBounds.Of(view, withEffects: true), margin: 1);
        figures.End(view, area);
        BeginFigures();
        DrawModels(view);
        ClipTo(ModelBounds.Of(view), margin: view.Line * area.Height + 1);
        figures.EndAsLine(area, view.Line);
        Clip(null);
    }

    /// <param name="box">Left, bottom, right and top edge, each as a share of the window's size.</param>
    /// <param name="margin">Pixels to add on each side.</param>
    private void ClipTo(Vector4 box, float margin)
    {
        var size = new Vector2(area.Width, area.Height);
        Clip(new Vector4(box.AsVector2() * size - new Vector2(margin), box.Z * size.X + margin, box.W * size.Y + margin));
    }

    private void BeginFigures()
    {
        Clip(null);
        figures.Begin(area.Width, area.Height, scale: 1);
        Rlgl.ClearColor(0, 0, 0, 0);
        Rlgl.ClearScreenBuffers();
    }

    private void DrawModels(FrameView view)
    {
        for (var i = 0; i < view.ItemCount;) i = view.Items[i].Mesh is null ? i + 1 : models.Draw(view, i);
    }

    private void DrawItems(FrameView view, int from = 0)
    {
        var first = vertices.Add(view.Vertices);
        var items = view.Items;
        shaders.Begin(view);
        for (var i = from; i < items.Length;)
        {
            if (items[i].Mesh is not null)
            {
                if (view.IsWorld && i > 0) OpenGl.StartEarly();
                i = models.Draw(view, i);
                shaders.Forget();
                continue;
            }
            ref readonly var item = ref items[i++];
            shaders.Use(item.Material, item.Values);
            textures.Show(item.Picture ?? item.Material.Picture);
            Clip(item.Clip);
            if (item.Material.Shader == Shader.Ground) ground.Draw(view, world.Height, item, first);
            else vertices.Draw(first + item.First, item.Count);
        }
        Clip(null);
    }

    private void Clip(Vector4? clip)
    {
        if (clip is not { } edges)
        {
            Rlgl.DisableScissorTest();
            return;
        }
        int left = (int)MathF.Round(edges.X), bottom = (int)MathF.Round(edges.Y);
        Rlgl.EnableScissorTest();
        Rlgl.Scissor(area.Left + left, area.Bottom + bottom, Math.Max(0, (int)MathF.Round(edges.Z) - left), Math.Max(0, (int)MathF.Round(edges.W) - bottom));
    }
}
