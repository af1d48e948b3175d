namespace Engine;

/// <summary>Surface of a model in one piece. Each vertex follows one bone, or two that are neighbours in the list.</summary>
public sealed class Mesh
{
    /// <summary>How far the ink line, the dark outline of a model, stands out where its width is 1, in units. The shader unit.vs repeats the number.</summary>
    public const float InkWidth = 0.02f;

    public required MeshVertex[] Vertices { get; init; }

    /// <summary>Three for each triangle. Those of the ink line, which is a hull turned inside out, are at the end.</summary>
    public required ushort[] Indices { get; init; }

    /// <summary>Number of indices without those of the ink line.</summary>
    public required int PlainIndices { get; init; }

    public required int BoneCount { get; init; }

    /// <summary>Bounding box of the mesh at rest.</summary>
    public required (Vector3 Min, Vector3 Max) Bounds { get; init; }

    /// <summary>Bounding sphere of the vertices of each bone, at rest: {middle, radius}.</summary>
    public IReadOnlyList<Vector4> BoundingSpheres => field ??= ComputeBoundingSpheres();

    /// <summary>Id of the mesh on the graphics card, set by the window; 0 before the mesh is first drawn.</summary>
    public uint GpuId { get; set; }

    public bool IsReleased { get; private set; }

    public void Release() => IsReleased = true;

    private Vector4[] ComputeBoundingSpheres()
    {
        var spheres = new Vector4[BoneCount];
        var counts = new int[BoneCount];
        foreach (var (vertex, bone) in VerticesByBone())
        {
            spheres[bone] += new Vector4(vertex.Position, 0);
            counts[bone]++;
        }
        for (var bone = 0; bone < BoneCount; bone++) spheres[bone] /= Math.Max(1, counts[bone]);
        foreach (var (vertex, bone) in VerticesByBone())
            spheres[bone].W = MathF.Max(spheres[bone].W, Vector3.Distance(vertex.Position, spheres[bone].AsVector3()) + vertex.Line * InkWidth);
        return spheres;
    }

    /// <summary>Returns each vertex with its bone. A vertex that follows two bones comes twice.</summary>
    private IEnumerable<(MeshVertex Vertex, int Bone)> VerticesByBone()
    {
        foreach (var vertex in Vertices)
        {
            var fractionalBone = vertex.Bone < 0 ? -1 - vertex.Bone : vertex.Bone;
            var bone = (int)fractionalBone;
            yield return (vertex, bone);
            if (fractionalBone > bone) yield return (vertex, bone + 1);
        }
    }
}

/// <param name="Position">Position at rest.</param>
/// <param name="Normal">Direction away from the surface.</param>
/// <param name="Colour">RGB. Alpha holds the finish: the lower half of its range is shine, the upper half glow.</param>
/// <param name="Bone">Index of the vertex's bone. A fraction of .25 gives the next bone a quarter of the weight. In the ink line it is -1 - bone.</param>
/// <param name="Line">Width of the ink line at this vertex; 1 is the usual one.</param>
public record struct MeshVertex(Vector3 Position, Vector3 Normal, uint Colour, float Bone, float Line);
