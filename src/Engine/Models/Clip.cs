namespace Engine;

/// <summary>An animation clip of a model. It contains frames, each with the poses of all nodes that the clip moves.</summary>
public sealed class Clip
{
    /// <summary>Frames stored per second. The exact rate of a clip can differ a little, because its last frame is exactly at its end.</summary>
    public const float FramesPerSecond = 30;

    private readonly int lastFrame;
    private readonly float exactFramesPerSecond;

    /// <param name="name">Name of the state in which the animator plays the clip.</param>
    /// <param name="length">Length in seconds.</param>
    /// <param name="nodes">Indices of the nodes that the clip moves. The others keep the poses from the animator's lower layers.</param>
    /// <param name="poses">All poses of the first frame, in the order of the nodes, then those of the second one, and so on.</param>
    public Clip(string name, float length, int[] nodes, NodePose[] poses)
    {
        Name = name;
        Length = length;
        Nodes = nodes;
        Poses = poses;
        lastFrame = poses.Length / nodes.Length - 1;
        exactFramesPerSecond = lastFrame / length;
    }

    public string Name { get; }

    public float Length { get; }

    public int[] Nodes { get; }

    public NodePose[] Poses { get; }

    /// <summary>Returns the number of frames in a clip of this length, with those at its start and at its end.</summary>
    public static int FrameCount(float length) => Math.Max((int)MathF.Round(length * FramesPerSecond), 1) + 1;

    /// <summary>Writes the poses at this time into an array of all nodes. Nodes that the clip does not move keep theirs.</summary>
    internal void Sample(float time, Span<NodePose> allPoses)
    {
        var position = Math.Clamp(time * exactFramesPerSecond, 0, lastFrame);
        var frame = Math.Min((int)position, lastFrame - 1);
        var share = position - frame;
        var from = Poses.AsSpan(frame * Nodes.Length, Nodes.Length);
        var to = Poses.AsSpan((frame + 1) * Nodes.Length, Nodes.Length);
        for (var i = 0; i < from.Length; i++) allPoses[Nodes[i]] = NodePose.Lerp(from[i], to[i], share);
    }
}
