using Engine;
using Raylib_cs;
using Mesh = Engine.Mesh;

namespace Desktop;

/// <summary>A mesh on the graphics card. Count and FirstTexel belong to the figures that the next draw call shows.</summary>
internal sealed class GpuMesh(Mesh mesh, uint array, uint vertices, uint indices)
{
    public readonly Mesh Mesh = mesh;
    public readonly uint Array = array, Vertices = vertices, Indices = indices;
    public int Count, FirstTexel;
}

/// <summary>The meshes on the graphics card. They are loaded when they are first drawn, and freed when the game no longer uses them.</summary>
internal sealed unsafe class GpuMeshCache : IDisposable
{
    // GpuId of a mesh is its index in this list plus 1, or 0 if it is not loaded.
    private readonly List<GpuMesh?> meshes = [];
    private readonly Stack<int> free = [];

    public GpuMesh this[Mesh mesh] => mesh.GpuId == 0 ? Load(mesh) : meshes[(int)mesh.GpuId - 1]!;

    public void DropReleased()
    {
        for (var i = 0; i < meshes.Count; i++)
        {
            if (meshes[i] is not { Mesh.IsReleased: true } loaded) continue;
            Drop(loaded);
            meshes[i] = null;
            free.Push(i);
        }
    }

    public void Dispose()
    {
        foreach (var loaded in meshes)
        {
            if (loaded is not null) Drop(loaded);
        }
    }

    private static void Drop(GpuMesh loaded)
    {
        Rlgl.UnloadVertexArray(loaded.Array);
        Rlgl.UnloadVertexBuffer(loaded.Vertices);
        Rlgl.UnloadVertexBuffer(loaded.Indices);
        loaded.Mesh.GpuId = 0;
    }

    private GpuMesh Load(Mesh mesh)
    {
        var array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        uint vertices, indices;
        fixed (MeshVertex* from = mesh.Vertices) vertices = Rlgl.LoadVertexBuffer(from, mesh.Vertices.Length * sizeof(MeshVertex), dynamic: false);
        fixed (ushort* from = mesh.Indices) indices = Rlgl.LoadVertexBufferElement(from, mesh.Indices.Length * sizeof(ushort), dynamic: false);
        // Position, normal, colour, and the two numbers for bone and ink line.
        VertexLayout.Set(sizeof(MeshVertex), 3, 3, VertexLayout.Colour, 2);
        Rlgl.DisableVertexArray();

        if (!free.TryPop(out var index))
        {
            index = meshes.Count;
            meshes.Add(null);
        }
        mesh.GpuId = (uint)index + 1;
        var loaded = new GpuMesh(mesh, array, vertices, indices);
        meshes[index] = loaded;
        return loaded;
    }
}
