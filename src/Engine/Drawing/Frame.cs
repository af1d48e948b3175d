namespace Engine;

/// <summary>Everything that has to be drawn in one frame: the views of the cameras and of the interface, in drawing order.</summary>
public sealed class Frame
{
    private readonly List<FrameView> views = [];

    public int ViewCount { get; private set; }

    public FrameView this[int index] => views[index];

    /// <summary>Resolution of the 3D picture: for each pixel of the window, 4 * RenderScale pixels are drawn and then shrunk to one.</summary>
    public float RenderScale { get; set; } = 0.85f;

    /// <summary>Adds an empty view for the next camera. The objects are reused from frame to frame.</summary>
    public FrameView AddView()
    {
        if (ViewCount == views.Count) views.Add(new FrameView());
        var view = views[ViewCount++];
        view.Clear();
        return view;
    }

    /// <summary>Collects all views: first the world, then the lower part of the interface, the preview models, and the rest of the interface.</summary>
    internal void Gather()
    {
        ViewCount = 0;
        foreach (var camera in SceneCamera.InOrder)
        {
            if (camera.Order >= SceneCamera.OverInterface) continue;
            camera.Draw(AddView());
        }
        Canvases.Draw(AddInterface(), overPreviews: false);
        foreach (var camera in SceneCamera.InOrder)
        {
            if (camera.Order < SceneCamera.OverInterface) continue;
            camera.Draw(AddView());
        }
        Canvases.Draw(AddInterface(), overPreviews: true);
        Atlas.PaintNew();
    }

    /// <summary>Adds a view in which positions are pixels from the bottom left of the window.</summary>
    private FrameView AddInterface()
    {
        var view = AddView();
        view.View = Matrix4x4.Identity;
        view.Projection = Matrix4x4.CreateOrthographicOffCenterLeftHanded(0, Device.ScreenSize.X, 0, Device.ScreenSize.Y, -1000, 1000);
        return view;
    }
}

/// <summary>What one camera or a part of the interface shows, in drawing order.</summary>
public sealed class FrameView
{
    private FrameItem[] items = new FrameItem[64];
    private Vertex[] vertices = new Vertex[1024];
    private Matrix4x4[] bones = new Matrix4x4[256];
    private readonly FrameGlow[] glows = new FrameGlow[32];
    private int glowCount;

    /// <summary>Matrix from the world to the camera. It is left-handed and does not contain the lean of standing things.</summary>
    public Matrix4x4 View { get; set; }

    public Matrix4x4 Projection { get; set; }

    /// <summary>Position of the camera.</summary>
    public Vector3 Eye { get; set; }

    /// <summary>Direction in which the camera looks, along the ground, with a length of 1.</summary>
    public Vector3 Ahead { get; set; } = Vector3.UnitZ;

    /// <summary>Whether this view shows 3D scenes and is drawn into a larger picture first. The interface is drawn straight to the window.</summary>
    public bool IsWorld { get; set; }

    /// <summary>How strongly standing things lean away from the camera, 0 to 1, see <see cref="Engine.Lean"/>.</summary>
    public float Lean { get; set; }

    /// <summary>Colour that fills the view first. Where it is transparent, what was drawn before stays visible.</summary>
    public Vector4 Background { get; set; }

    /// <summary>Picture that fills the view behind everything else, or null.</summary>
    public Picture? Sky { get; set; }

    /// <summary>Visible part of <see cref="Sky"/>: {left, top, width, height}, each 0 to 1.</summary>
    public Vector4 SkyArea { get; set; }

    /// <summary>Intensity of the dark edges and reach of the fog, see <see cref="PostVolume"/>; 0 for none.</summary>
    public Vector2 Vignette { get; set; }

    /// <summary>Colour by which the corners of the view are multiplied.</summary>
    public Vector4 Dusk { get; set; }

    public bool Bloom { get; set; }

    /// <summary>Width of the dark outline around the models, as a share of the view's height; 0 for none.</summary>
    public float Line { get; set; }

    public ReadOnlySpan<FrameItem> Items => items.AsSpan(0, ItemCount);

    public ReadOnlySpan<Vertex> Vertices => vertices.AsSpan(0, VertexCount);

    public ReadOnlySpan<Matrix4x4> Bones => bones.AsSpan(0, BoneCount);

    /// <summary>Large lights on the ground. Figures that stand in one get a rim of its colour.</summary>
    public ReadOnlySpan<FrameGlow> Glows => glows.AsSpan(0, glowCount);

    public int ItemCount { get; private set; }

    public int VertexCount { get; private set; }

    public int BoneCount { get; private set; }

    /// <summary>Adds a light on the ground. Only a limited number counts, since nobody would notice more.</summary>
    public void AddGlow(FrameGlow glow)
    {
        if (glowCount < glows.Length) glows[glowCount++] = glow;
    }

    /// <summary>Adds a model. The caller fills in the matrix of each bone, from the mesh at rest to the world.</summary>
    public Span<Matrix4x4> AddMesh(Mesh mesh, Material material, RenderValues? values)
    {
        var first = BoneCount;
        BoneCount += mesh.BoneCount;
        if (BoneCount > bones.Length) Array.Resize(ref bones, Math.Max(BoneCount, bones.Length * 2));
        Add(new FrameItem { Mesh = mesh, Material = material, Values = values, First = first, Count = mesh.BoneCount });
        return bones.AsSpan(first, mesh.BoneCount);
    }

    /// <summary>Part of the window that triangles may cover, unless they are added with a clip of their own.</summary>
    internal Vector4? Clip { get; set; }

    /// <summary>Returns all vertices from this one on, so that the caller can move what was just added.</summary>
    internal Span<Vertex> VerticesFrom(int first) => vertices.AsSpan(first, VertexCount - first);

    /// <summary>
    /// Adds vertices, three for each triangle, which the caller fills in. The triangles are drawn together with those before them if material, picture,
    /// values and clip are the same.
    /// </summary>
    public Span<Vertex> AddTriangles(int count, Material material, Picture? picture, RenderValues? values = null, Vector4? clip = null)
    {
        clip ??= Clip;
        var first = VertexCount;
        VertexCount += count;
        if (VertexCount > vertices.Length) Array.Resize(ref vertices, Math.Max(VertexCount, vertices.Length * 2));
        if (ItemCount > 0 && items[ItemCount - 1].Joins(material, picture, values, clip)) items[ItemCount - 1].Count += count;
        else Add(new FrameItem { Material = material, Picture = picture, Values = values, Clip = clip, First = first, Count = count });
        return vertices.AsSpan(first, count);
    }

    /// <summary>Adds a rectangle, drawn as two triangles. Its corners are given in the order in which they lie around it.</summary>
    public void AddRectangle(
        Material material, Picture? picture, in Vertex first, in Vertex second, in Vertex third, in Vertex fourth,
        RenderValues? values = null, Vector4? clip = null) =>
        WriteRectangle(AddTriangles(6, material, picture, values, clip), first, second, third, fourth);

    /// <summary>Writes the six vertices of a rectangle.</summary>
    internal static void WriteRectangle(Span<Vertex> vertices, in Vertex first, in Vertex second, in Vertex third, in Vertex fourth)
    {
        vertices[0] = first;
        vertices[1] = second;
        vertices[2] = third;
        vertices[3] = first;
        vertices[4] = third;
        vertices[5] = fourth;
    }

    /// <summary>Returns the directions that point right and up on the screen, for something small at a position. The lean is included.</summary>
    public (Vector3 Right, Vector3 Up) BillboardAxes(Vector3 position)
    {
        var right = new Vector3(View.M11, View.M21, View.M31);
        var up = new Vector3(View.M12, View.M22, View.M32);
        return (right, up - Ahead * (Engine.Lean.AmountAt(position, Eye, Ahead, Lean) * up.Y));
    }

    internal void Clear()
    {
        ItemCount = 0;
        VertexCount = 0;
        BoneCount = 0;
        glowCount = 0;
        IsWorld = false;
        Lean = 0;
        Background = default;
        Sky = null;
        Vignette = default;
        Bloom = false;
    }

    private void Add(FrameItem item)
    {
        if (ItemCount == items.Length) Array.Resize(ref items, ItemCount * 2);
        items[ItemCount++] = item;
    }
}

/// <summary>A light on the ground.</summary>
/// <param name="Position">Position of the middle.</param>
/// <param name="Radius">How far the light reaches, in units.</param>
/// <param name="Colour">Colour of the light, with its strength as alpha.</param>
public readonly record struct FrameGlow(Vector3 Position, float Radius, Vector4 Colour);

/// <summary>A model, or a run of triangles that share a picture and a shader.</summary>
public struct FrameItem
{
    /// <summary>Mesh of the model, or null for a run of triangles.</summary>
    public Mesh? Mesh;

    public Material Material;
    public Picture? Picture;
    public RenderValues? Values;

    /// <summary>Part of the window that the item may cover: {left, bottom, right, top} in pixels from the bottom left; null for all of it.</summary>
    public Vector4? Clip;

    /// <summary>Index of the first bone or vertex in the view, and number of those that belong to the item.</summary>
    public int First, Count;

    internal readonly bool Joins(Material material, Picture? picture, RenderValues? values, Vector4? clip) =>
        Mesh is null && Material == material && Picture == picture && Values == values && Clip == clip;
}
