namespace Engine;

/// <summary>Everything there is to see after one step: the cameras in drawing order, each with what it shows.</summary>
public sealed class Frame
{
    private readonly List<FrameView> views = [];

    public int ViewCount { get; private set; }

    public FrameView this[int index] => views[index];

    /// <summary>The 3D picture has four pixels for each of the window's, times this.</summary>
    public float RenderScale { get; set; } = 0.85f;

    /// <summary>The next camera's picture, empty. Views are kept from frame to frame.</summary>
    public FrameView AddView()
    {
        if (ViewCount == views.Count) views.Add(new FrameView());
        var view = views[ViewCount++];
        view.Clear();
        return view;
    }

    /// <summary>The world, then the interface with the preview models in its middle.</summary>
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
    }

    /// <summary>A view that counts the window's pixels from the bottom left.</summary>
    private FrameView AddInterface()
    {
        var view = AddView();
        view.View = Matrix4x4.Identity;
        view.Projection = Matrix4x4.CreateOrthographicOffCenterLeftHanded(0, Device.ScreenSize.X, 0, Device.ScreenSize.Y, -1000, 1000);
        return view;
    }
}

/// <summary>What one camera shows, in drawing order.</summary>
public sealed class FrameView
{
    private FrameItem[] items = new FrameItem[64];
    private Corner[] corners = new Corner[1024];
    private Matrix4x4[] bones = new Matrix4x4[256];
    private readonly FrameGlow[] glows = new FrameGlow[32];
    private int glowCount;

    /// <summary>From the world to the camera, left-handed and without the lean of standing things.</summary>
    public Matrix4x4 View { get; set; }

    public Matrix4x4 Projection { get; set; }

    /// <summary>Where the camera is.</summary>
    public Vector3 Eye { get; set; }

    /// <summary>Its way over the ground, of length 1.</summary>
    public Vector3 Ahead { get; set; } = Vector3.UnitZ;

    /// <summary>Into the larger target of the 3D picture; the others go straight to the window.</summary>
    public bool IsWorld { get; set; }

    /// <summary>How much standing things lean away from the viewer, 0 to 1, see <see cref="Engine.Lean"/>.</summary>
    public float Lean { get; set; }

    /// <summary>What the picture is filled with first; clear lets through what lies below it.</summary>
    public Vector4 Background { get; set; }

    /// <summary>Fills the picture behind everything else.</summary>
    public Picture? Sky { get; set; }

    /// <summary>The part of it that is seen: {left, top, width, height}, each 0 to 1.</summary>
    public Vector4 SkyPlace { get; set; }

    /// <summary>{intensity, smoothness} of the dark rim; none without it.</summary>
    public Vector2 Vignette { get; set; }

    /// <summary>What the light of its corners is multiplied with.</summary>
    public Vector4 Dusk { get; set; }

    public bool Bloom { get; set; }

    /// <summary>How wide a dark line runs round its models, as a part of the picture's height.</summary>
    public float Line { get; set; }

    public ReadOnlySpan<FrameItem> Items => items.AsSpan(0, ItemCount);

    public ReadOnlySpan<Corner> Corners => corners.AsSpan(0, CornerCount);

    public ReadOnlySpan<Matrix4x4> Bones => bones.AsSpan(0, BoneCount);

    /// <summary>The large lights on the ground: those who stand in one get a rim of its colour.</summary>
    public ReadOnlySpan<FrameGlow> Glows => glows.AsSpan(0, glowCount);

    public int ItemCount { get; private set; }

    public int CornerCount { get; private set; }

    public int BoneCount { get; private set; }

    /// <summary>Adds a light on the ground; beyond the first few nobody would notice more.</summary>
    public void AddGlow(FrameGlow glow)
    {
        if (glowCount < glows.Length) glows[glowCount++] = glow;
    }

    /// <summary>Adds a model; the caller fills in the matrix of each of its bones, from the mesh at rest to the world.</summary>
    public Span<Matrix4x4> AddMesh(Mesh mesh, Material material, RenderValues? values)
    {
        var first = BoneCount;
        BoneCount += mesh.BoneCount;
        if (BoneCount > bones.Length) Array.Resize(ref bones, Math.Max(BoneCount, bones.Length * 2));
        Add(new FrameItem { Mesh = mesh, Material = material, Values = values, First = first, Count = mesh.BoneCount });
        return bones.AsSpan(first, mesh.BoneCount);
    }

    /// <summary>For triangles that say nothing else: the part of the window they may cover.</summary>
    internal Vector4? Clip { get; set; }

    /// <summary>The corners that were added last, to be moved.</summary>
    internal Span<Corner> CornersFrom(int first) => corners.AsSpan(first, CornerCount - first);

    /// <summary>
    /// Adds triangles, joined to those before them where picture, material and clip are the same. The caller fills in the corners, three each.
    /// </summary>
    public Span<Corner> AddTriangles(int count, Material material, Picture? picture, RenderValues? values = null, Vector4? clip = null)
    {
        clip ??= Clip;
        var first = CornerCount;
        CornerCount += count;
        if (CornerCount > corners.Length) Array.Resize(ref corners, Math.Max(CornerCount, corners.Length * 2));
        if (ItemCount > 0 && items[ItemCount - 1].Joins(material, picture, values, clip)) items[ItemCount - 1].Count += count;
        else Add(new FrameItem { Material = material, Picture = picture, Values = values, Clip = clip, First = first, Count = count });
        return corners.AsSpan(first, count);
    }

    /// <summary>The directions that are right and up in the picture for something small at a place, lean included.</summary>
    public (Vector3 Right, Vector3 Up) Facing(Vector3 at)
    {
        var right = new Vector3(View.M11, View.M21, View.M31);
        var up = new Vector3(View.M12, View.M22, View.M32);
        return (right, up - Ahead * (Engine.Lean.At(at, Eye, Ahead, Lean) * up.Y));
    }

    internal void Clear()
    {
        (ItemCount, CornerCount, BoneCount, glowCount) = (0, 0, 0, 0);
        (IsWorld, Lean, Background, Sky, Vignette, Bloom) = (false, 0, default, null, default, false);
    }

    private void Add(FrameItem item)
    {
        if (ItemCount == items.Length) Array.Resize(ref items, ItemCount * 2);
        items[ItemCount++] = item;
    }
}

/// <summary>A light on the ground.</summary>
/// <param name="Place">Its middle.</param>
/// <param name="Radius">How far it reaches.</param>
/// <param name="Colour">Alpha is its strength.</param>
public readonly record struct FrameGlow(Vector3 Place, float Radius, Vector4 Colour);

/// <summary>A model, or a run of triangles that share a picture and a shader.</summary>
public struct FrameItem
{
    /// <summary>None for a run of triangles.</summary>
    public Mesh? Mesh;

    public Material Material;
    public Picture? Picture;
    public RenderValues? Values;

    /// <summary>The part of the window it may cover: {left, bottom, right, top} in pixels from the bottom left; none for all of it.</summary>
    public Vector4? Clip;

    /// <summary>The first of its bones or corners in the view, and how many there are.</summary>
    public int First, Count;

    internal readonly bool Joins(Material material, Picture? picture, RenderValues? values, Vector4? clip) =>
        Mesh is null && Material == material && Picture == picture && Values == values && Clip == clip;
}
