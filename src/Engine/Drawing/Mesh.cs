namespace Engine;

/// <summary>A model's surface in one piece. Each corner hangs on a bone and may lean over to the next one in the list.</summary>
public sealed class Mesh
{
    /// <summary>How far an ink line of width 1 stands out, in units.</summary>
    public const float InkWidth = 0.02f;

    public required MeshCorner[] Corners { get; init; }

    /// <summary>Three for each triangle; the ink line's hull stands at the end.</summary>
    public required ushort[] Indices { get; init; }

    /// <summary>How many of the indices are without the ink line.</summary>
    public required int PlainIndices { get; init; }

    public required int BoneCount { get; init; }

    /// <summary>A box round the mesh at rest.</summary>
    public required (Vector3 Min, Vector3 Max) Bounds { get; init; }

    /// <summary>For each bone a ball round all that hangs on it at rest: {middle, radius}.</summary>
    public IReadOnlyList<Vector4> Balls => field ??= MakeBalls();

    /// <summary>Its number on the graphics card, kept by the window; 0 before the first drawing.</summary>
    public uint CardId { get; set; }

    public bool IsReleased { get; private set; }

    public void Release() => IsReleased = true;

    private Vector4[] MakeBalls()
    {
        var (balls, counts) = (new Vector4[BoneCount], new int[BoneCount]);
        foreach (var (corner, bone) in Hanging())
        {
            balls[bone] += new Vector4(corner.At, 0);
            counts[bone]++;
        }
        for (var bone = 0; bone < BoneCount; bone++) balls[bone] /= Math.Max(1, counts[bone]);
        foreach (var (corner, bone) in Hanging())
            balls[bone].W = MathF.Max(balls[bone].W, Vector3.Distance(corner.At, balls[bone].AsVector3()) + corner.Line * InkWidth);
        return balls;
    }

    /// <summary>Each corner with its bone, and once more with the next one where it leans over to that.</summary>
    private IEnumerable<(MeshCorner Corner, int Bone)> Hanging()
    {
        foreach (var corner in Corners)
        {
            var place = corner.Bone < 0 ? -1 - corner.Bone : corner.Bone;
            var bone = (int)place;
            yield return (corner, bone);
            if (place > bone) yield return (corner, bone + 1);
        }
    }
}

/// <param name="At">Place at rest.</param>
/// <param name="Normal">Away from the surface.</param>
/// <param name="Colour">RGB; alpha carries the finish: the lower half is shine, the upper half glow.</param>
/// <param name="Bone">The bone it hangs on; .25 more leans a quarter to the next. Below zero, as -1 - bone: part of the ink line.</param>
/// <param name="Line">How wide the ink line is there, 1 for the usual one.</param>
public record struct MeshCorner(Vector3 At, Vector3 Normal, uint Colour, float Bone, float Line);
