using Desktop;
using Engine;
using Raylib_cs;
using Mesh = Engine.Mesh;

namespace Benchmarks;

/// <summary>Draws the same frame of the game again and again, from data that stays on the graphics card: the minimum time that such a frame can take.</summary>
internal sealed unsafe class BareLoop
{
    private const int TextureWidth = 1024;

    private readonly FrameView view;
    private readonly FrameItem[] items;
    private readonly int width = Raylib.GetRenderWidth(), height = Raylib.GetRenderHeight();
    private readonly float scale;
    private readonly WorldPicture world = new();
    private readonly ShaderSet shaders = new();
    private readonly TextureCache textures = new();
    private readonly FrameVertices vertices = new();
    private readonly GpuMeshCache meshes = new();
    private readonly ShaderProgram figures = new(["world.glsl", "unit.vs"], ["unit.fs"]);
    private readonly ViewUniforms uniforms;
    private readonly int firstSlot, texelsSlot;
    /// <summary>Figures with the same mesh: the first texel of their poses, and their number.</summary>
    private readonly List<(Mesh Mesh, int First, int Count)> groups = [];
    private readonly uint poseTexture;

    /// <summary>Copies the first view of a frame to the graphics card.</summary>
    public BareLoop(Frame frame)
    {
        view = frame[0];
        items = view.Items.ToArray();
        scale = frame.RenderScale;
        uniforms = new ViewUniforms(figures);
        firstSlot = figures.Slot("first");
        texelsSlot = figures.Slot("texels");
        vertices.Begin(frame);
        vertices.Add(view.Vertices);

        var poseTexels = new List<Vector4>();
        foreach (var group in items.Where(item => item.Mesh is not null).GroupBy(item => item.Mesh!))
        {
            groups.Add((Copy(group.Key), poseTexels.Count, group.Count()));
            foreach (var item in group)
            {
                // No tint, no flash, and the usual light on the edges, see ModelBatch.
                poseTexels.AddRange([default, default, new Vector4(1, 0.96f, 0.86f, 0.55f)]);
                foreach (var bone in view.Bones.Slice(item.First, item.Count))
                {
                    var m = Matrix4x4.Transpose(bone);
                    poseTexels.AddRange([new(m.M11, m.M12, m.M13, m.M14), new(m.M21, m.M22, m.M23, m.M24), new(m.M31, m.M32, m.M33, m.M34)]);
                }
            }
        }
        while (poseTexels.Count % TextureWidth != 0) poseTexels.Add(default);
        fixed (Vector4* from = poseTexels.ToArray()) poseTexture = Rlgl.LoadTexture(from, TextureWidth, poseTexels.Count / TextureWidth, PixelFormat.UncompressedR32G32B32A32, 1);
    }

    public void Draw()
    {
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Color.Black);
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        world.Begin(width, height, scale);
        Rlgl.ClearScreenBuffers();
        DrawFigures();
        Rlgl.DisableBackfaceCulling();
        Rlgl.DisableDepthTest();
        shaders.Begin(view);
        foreach (var item in items)
        {
            if (item.Mesh is not null) continue;
            shaders.Use(item.Material, item.Values);
            textures.Show(item.Picture ?? item.Material.Picture);
            vertices.Draw(item.First, item.Count);
        }
        world.End(view, new PictureArea(0, 0, width, height));
        Rlgl.EnableBackfaceCulling();
        Raylib.EndDrawing();
    }

    /// <summary>Copies a mesh, because only one renderer can hold the original on the graphics card.</summary>
    private static Mesh Copy(Mesh mesh) => new()
    {
        Vertices = mesh.Vertices,
        Indices = mesh.Indices,
        PlainIndices = mesh.PlainIndices,
        BoneCount = mesh.BoneCount,
        Bounds = mesh.Bounds,
    };

    private void DrawFigures()
    {
        Rlgl.EnableDepthTest();
        Rlgl.EnableBackfaceCulling();
        figures.Use();
        uniforms.Set(view);
        Rlgl.ActiveTextureSlot(0);
        Rlgl.EnableTexture(poseTexture);
        foreach (var (mesh, firstTexel, count) in groups)
        {
            ShaderProgram.Set(firstSlot, firstTexel);
            // Three texels for the colours, and three for each bone.
            ShaderProgram.Set(texelsSlot, 3 + mesh.BoneCount * 3);
            Rlgl.EnableVertexArray(meshes[mesh].Array);
            Rlgl.DrawVertexArrayElementsInstanced(0, mesh.Indices.Length, null, count);
        }
    }
}
