namespace Engine;

/// <summary>An animation clip of a model: frame by frame, the poses of all nodes that it moves.</summary>
public sealed class Clip
{
    public const float FramesPerSecond = 30;

    private readonly int last;
    private readonly float framesPerSecond;

    /// <param name="name">Name of the state that it shows.</param>
    /// <param name="length">Length in seconds.</param>
    /// <param name="nodes">Indices of the nodes that it moves. The others keep the poses of the layers below.</param>
    /// <param name="poses">Frame after frame, each with one pose for each of the nodes. First and last frame are the ends of the clip.</param>
    public Clip(string name, float length, int[] nodes, NodePose[] poses)
    {
        Name = name;
        Length = length;
        Nodes = nodes;
        Poses = poses;
        last = poses.Length / nodes.Length - 1;
        framesPerSecond = last / length;
    }

    public string Name { get; }

    public float Length { get; }

    public int[] Nodes { get; }

    public NodePose[] Poses { get; }

    /// <summary>Returns the number of frames in a clip of this length.</summary>
    public static int FrameCount(float length) => Math.Max((int)MathF.Round(length * FramesPerSecond), 1) + 1;

    /// <summary>Writes the poses at this time into the array, for the nodes that the clip moves.</summary>
    internal void Sample(float time, Span<NodePose> into)
    {
        var at = Math.Clamp(time * framesPerSecond, 0, last);
        var frame = Math.Min((int)at, last - 1);
        var share = at - frame;
        var from = Poses.AsSpan(frame * Nodes.Length, Nodes.Length);
        var to = Poses.AsSpan((frame + 1) * Nodes.Length, Nodes.Length);
        for (var i = 0; i < from.Length; i++) into[Nodes[i]] = NodePose.Lerp(from[i], to[i], share);
    }
}
