using Engine;
using Raylib_cs;

namespace Desktop;

/// <summary>
/// Draws any number of figures with one draw call for each kind of mesh. One texture holds the poses and colours of all figures: for each its tint,
/// flash and rim, then 3 texels for each bone. The shader finds them by the figure's number.
/// </summary>
internal sealed unsafe class ModelBatch : IDisposable
{
    /// <summary>Width of each texture in texels, number of textures, and number of texels for the colours of a figure.</summary>
    private const int Width = 1024, TextureCount = 3, ColourTexels = 3;

    /// <summary>Indices of the colours among the texels of a figure.</summary>
    private const int Tint = 0, Flash = 1, Rim = 2;

    /// <summary>Number of triangles after which the driver is asked to begin drawing, while the rest of the crowd is still being prepared.</summary>
    private const int TrianglesPerFlush = 40000;

    /// <summary>Largest share of a figure's own colours that a tint or a flash covers.</summary>
    private const float MaxTint = 0.6f, MaxFlash = 0.9f;

    /// <summary>Factor by which a glow lights up figures beyond its own radius, and strength of the light that it adds to their edges.</summary>
    private const float GlowReach = 1.15f, GlowStrength = 1.8f;

    /// <summary>Colour and strength of the light that falls on the edges of every figure from behind.</summary>
    private static readonly Vector4 DefaultRim = new(1, 0.96f, 0.86f, 0.55f);

    private readonly ShaderProgram shader = new(["world.glsl", "unit.vs"], ["unit.fs"]);
    private readonly ViewUniforms uniforms;
    private readonly int firstSlot, texelsSlot, toEyeSlot;
    private readonly GpuMeshCache meshes = new();
    private readonly List<GpuMesh> kinds = [];
    private readonly uint[] textures = new uint[TextureCount];
    private readonly int[] heights = new int[TextureCount];
    private Vector4[] texels = new Vector4[Width * 16];
    private int current, texelCount;

    public ModelBatch()
    {
        uniforms = new ViewUniforms(shader);
        firstSlot = shader.Slot("first");
        texelsSlot = shader.Slot("texels");
        toEyeSlot = shader.Slot("toEye");
    }

    /// <summary>Whether figures have ink lines. These triangles lie at the end of each mesh; without them there are 40 % fewer.</summary>
    public bool HasInk { get; set; } = true;

    /// <summary>Draws the models of a view from this index on, up to the next item without a mesh. Returns the index after them.</summary>
    public int Draw(FrameView view, int from)
    {
        var to = Count(view, from);
        Write(view, from, to);
        Upload();
        DrawKinds(view);
        return to;
    }

    /// <summary>Begins a new frame, with the next of the three textures.</summary>
    public void Begin() => current = (current + 1) % TextureCount;

    public void DropReleased() => meshes.DropReleased();

    public void Dispose()
    {
        shader.Dispose();
        meshes.Dispose();
        foreach (var texture in textures) Rlgl.UnloadTexture(texture);
    }

    /// <summary>Counts the figures of each kind, so that each kind gets one continuous part of the texture. Returns the index after the last figure.</summary>
    private int Count(FrameView view, int from)
    {
        kinds.Clear();
        var items = view.Items;
        var to = from;
        for (; to < items.Length && items[to].Mesh is { } mesh; to++)
        {
            var kind = meshes[mesh];
            if (kind.Count++ == 0) kinds.Add(kind);
        }
        texelCount = 0;
        foreach (var kind in kinds)
        {
            kind.FirstTexel = texelCount;
            texelCount += kind.Count * TexelsOf(kind);
            kind.Count = 0; // Write counts the figures again
        }
        if (texelCount > texels.Length) texels = new Vector4[(texelCount * 3 / 2 / Width + 1) * Width];
        return to;
    }

    private static int TexelsOf(GpuMesh kind) => ColourTexels + kind.Mesh.BoneCount * 3;

    private void Write(FrameView view, int from, int to)
    {
        var items = view.Items;
        for (var i = from; i < to; i++)
        {
            ref readonly var item = ref items[i];
            var kind = meshes[item.Mesh!];
            var row = texels.AsSpan(kind.FirstTexel + kind.Count++ * TexelsOf(kind), TexelsOf(kind));
            var bones = view.Bones.Slice(item.First, item.Count);
            WriteColours(row, item.Values ?? item.Material.Values);
            // Effects light up figures only. Models with a single bone belong to the scenery.
            if (row[Rim] == DefaultRim && bones.Length > 1) row[Rim] = RimAt(bones[0].Translation, view.Glows);
            var index = ColourTexels;
            foreach (ref readonly var bone in bones)
            {
                row[index++] = new Vector4(bone.M11, bone.M21, bone.M31, bone.M41);
                row[index++] = new Vector4(bone.M12, bone.M22, bone.M32, bone.M42);
                row[index++] = new Vector4(bone.M13, bone.M23, bone.M33, bone.M43);
            }
        }
    }

    private static void WriteColours(Span<Vector4> row, RenderValues values)
    {
        row[Rim] = values.TryGet(RenderValues.Rim, out var rim) ? rim : DefaultRim;
        if (values.TryGet(RenderValues.Leaves, out var leaves))
        {
            row[Tint] = values[RenderValues.Tint];
            // The alpha tells the shader that this is the colour of leaves and not a flash.
            row[Flash] = leaves with { W = -1 };
            return;
        }
        // A white tint changes nothing. The darker its darkest channel and the higher its alpha, the more of it shows.
        var tint = values.TryGet(RenderValues.Tint, out var set) ? set : Vector4.One;
        row[Tint] = tint with { W = MaxTint * tint.W * (1 - MathF.Min(tint.X, MathF.Min(tint.Y, tint.Z))) };
        var flash = values[RenderValues.Flash];
        var strength = MathF.Max(flash.X, MathF.Max(flash.Y, flash.Z));
        // The third power makes a flash fade fast: a unit that is hit all the time must not stay white.
        var cover = MathF.Pow(MathF.Min(strength, 1), 3) * MaxFlash;
        row[Flash] = strength > 0 ? (flash / strength) with { W = cover } : default;
    }

    /// <summary>Returns the light on the edges of a figure at this position. Near an effect it takes on the colour of its glow.</summary>
    private static Vector4 RimAt(Vector3 position, ReadOnlySpan<FrameGlow> glows)
    {
        var rim = DefaultRim;
        var strongest = 0f;
        foreach (ref readonly var glow in glows)
        {
            var nearness = 1 - Vector2.Distance(new(position.X, position.Z), new(glow.Position.X, glow.Position.Z)) / (glow.Radius * GlowReach);
            // At full strength in the inner half.
            var strength = MathF.Min(1, nearness * 2) * glow.Colour.W;
            if (strength <= strongest) continue;
            strongest = strength;
            rim = Vector4.Lerp(DefaultRim, glow.Colour with { W = GlowStrength }, strength);
        }
        return rim;
    }

    private void Upload()
    {
        var rows = (texelCount + Width - 1) / Width;
        if (rows > heights[current])
        {
            if (textures[current] != 0) Rlgl.UnloadTexture(textures[current]);
            heights[current] = texels.Length / Width;
            textures[current] = Rlgl.LoadTexture(data: null, Width, heights[current], PixelFormat.UncompressedR32G32B32A32, 1);
        }
        fixed (Vector4* from = texels) Rlgl.UpdateTexture(textures[current], 0, 0, Width, rows, PixelFormat.UncompressedR32G32B32A32, from);
    }

    private void DrawKinds(FrameView view)
    {
        Rlgl.EnableDepthTest();
        Rlgl.EnableBackfaceCulling();
        shader.Use();
        uniforms.Set(view);
        ShaderProgram.Set(toEyeSlot, ToEye(view));
        Rlgl.ActiveTextureSlot(0);
        Rlgl.EnableTexture(textures[current]);
        var trianglesSinceFlush = 0;
        foreach (var kind in kinds)
        {
            if (trianglesSinceFlush > TrianglesPerFlush)
            {
                OpenGl.StartEarly();
                trianglesSinceFlush = 0;
            }
            var indices = HasInk ? kind.Mesh.Indices.Length : kind.Mesh.PlainIndices;
            ShaderProgram.Set(firstSlot, kind.FirstTexel);
            ShaderProgram.Set(texelsSlot, TexelsOf(kind));
            Rlgl.EnableVertexArray(kind.Array);
            Rlgl.DrawVertexArrayElementsInstanced(0, indices, buffer: null, kind.Count);
            trianglesSinceFlush += indices / 3 * kind.Count;
            kind.Count = 0;
        }
        Rlgl.DisableBackfaceCulling();
        Rlgl.DisableDepthTest();
    }

    /// <summary>Returns the direction to the camera as upright figures see it: x to the right, z towards the camera, and without their lean.</summary>
    private static Vector3 ToEye(FrameView view)
    {
        var direction = -new Vector3(view.View.M13, view.View.M23, view.View.M33);
        var horizontal = -Vector3.Dot(direction, view.Ahead);
        return Vector3.Normalize(new Vector3(0, direction.Y, horizontal + Lean.Minimum * view.Lean * direction.Y));
    }
}
