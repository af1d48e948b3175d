namespace Engine;

/// <summary>A model that was read from its file: nodes, one mesh and clips. All figures of a kind share it.</summary>
public sealed class Model
{
    private const string SwingPrefix = "Swing_";

    /// <summary>Distance from a node to the middle of its mesh below which nothing can swing.</summary>
    private const float MinSwingLength = 0.01f;

    private Matrix4x4[]? rest;
    private (int Node, Vector3 Tip)[]? swings;

    /// <summary>Parents come before their children. Nodes that never move and carry no mesh are at the end, see <see cref="LiveNodes"/>.</summary>
    public required ModelNode[] Nodes { get; init; }

    /// <summary>Number of nodes at the start of the list whose poses have to be computed in each frame.</summary>
    public required int LiveNodes { get; init; }

    public required Mesh Mesh { get; init; }

    /// <summary>The bones of the mesh, each with the node that moves it.</summary>
    public required MeshBone[] Bones { get; init; }

    /// <summary>The clips by their names as numbers, see <see cref="NameHash"/>.</summary>
    public required Dictionary<int, Clip> Clips { get; init; }

    /// <summary>Clip that a figure plays until the game starts another one: the first in the file.</summary>
    public required Clip? RestingClip { get; init; }

    /// <summary>Matrix of each node at rest, from the node's own space to the model's.</summary>
    public Matrix4x4[] Rest => rest ??= SolveRest();

    /// <summary>Nodes that swing when the figure moves, such as hair, each with the middle of the mesh that it carries.</summary>
    internal (int Node, Vector3 Tip)[] Swings => swings ??= [.. Enumerable.Range(0, LiveNodes)
        .Where(node => Nodes[node].Name.StartsWith(SwingPrefix)).Select(node => (Node: node, Tip: MiddleOf(node)))
        .Where(swing => Vector3.Distance(swing.Tip, Rest[swing.Node].Translation) > MinSwingLength)];

    public int IndexOf(string name) => Array.FindIndex(Nodes, node => node.Name == name);

    public void Release() => Mesh.Release();

    private Vector3 MiddleOf(int node)
    {
        var positions = Mesh.Vertices.Where(vertex => vertex.Bone >= 0 && Bones[(int)vertex.Bone].Node == node).Select(vertex => vertex.Position).ToList();
        return positions.Count == 0 ? Rest[node].Translation : positions.Aggregate((a, b) => a + b) / positions.Count;
    }

    private Matrix4x4[] SolveRest()
    {
        var matrices = new Matrix4x4[Nodes.Length];
        for (var i = 0; i < Nodes.Length; i++)
        {
            var local = Nodes[i].Rest.ToMatrix();
            matrices[i] = Nodes[i].Parent < 0 ? local : local * matrices[Nodes[i].Parent];
        }
        return matrices;
    }
}

/// <param name="Name">Name by which the node is found.</param>
/// <param name="Parent">Index of the parent, or -1.</param>
/// <param name="Rest">Pose relative to its parent while no clip moves it.</param>
/// <param name="Role">How the node turns while the figure runs in one direction and looks in another.</param>
public readonly record struct ModelNode(string Name, int Parent, NodePose Rest, NodeRole Role);

/// <param name="Node">Index of the node that the bone follows.</param>
/// <param name="Offset">Matrix from the mesh at rest to the node's own space.</param>
public readonly record struct MeshBone(int Node, Matrix4x4 Offset);

public enum NodeRole : byte
{
    /// <summary>Directly below the root, but not a leg. Keeps facing ahead.</summary>
    Trunk,

    /// <summary>Turns in the direction in which the figure runs.</summary>
    Root,
    Leg,

    /// <summary>Follows its parent.</summary>
    Limb,
}

/// <summary>Rotation, position and scale of a node, relative to its parent.</summary>
public record struct NodePose(Quaternion Rotation, Vector3 Position, Vector3 Scale)
{
    public readonly Matrix4x4 ToMatrix()
    {
        float x = Rotation.X, y = Rotation.Y, z = Rotation.Z, w = Rotation.W;
        return new Matrix4x4(
            Scale.X * (1 - 2 * (y * y + z * z)), Scale.X * 2 * (x * y + z * w), Scale.X * 2 * (x * z - y * w), 0,
            Scale.Y * 2 * (x * y - z * w), Scale.Y * (1 - 2 * (x * x + z * z)), Scale.Y * 2 * (y * z + x * w), 0,
            Scale.Z * 2 * (x * z + y * w), Scale.Z * 2 * (y * z - x * w), Scale.Z * (1 - 2 * (x * x + y * y)), 0,
            Position.X, Position.Y, Position.Z, 1);
    }

    public static NodePose Lerp(in NodePose a, in NodePose b, float share) => new(
        Quaternion.Lerp(a.Rotation, b.Rotation, share), Vector3.Lerp(a.Position, b.Position, share), Vector3.Lerp(a.Scale, b.Scale, share));
}
