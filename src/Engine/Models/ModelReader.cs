/*
 * Turns the bytes of a GLB file into a Model and wraps a model in a template object. Read flattens
 * the node tree, samples the animations, drops those in which nothing moves, and then sorts the
 * live nodes to the front. Node indices exist only after that sorting, so mesh, bones, parents and
 * clips are finished afterwards. SampledClip therefore works in two stages: its constructor
 * samples poses per node, and Finish replaces the nodes by their indices. Node poses are mirrored
 * as they are read, so rest poses and clips share one handedness.
 */
using SharpGLTF.Schema2;
using SharpGLTF.Transforms;
using SharpGLTF.Validation;

namespace Engine;

/// <summary>
/// Reads models from binary glTF 2.0 files, whichever tool has made them. It mirrors x, because glTF is right-handed and the engine left-handed.
/// </summary>
public static class ModelReader
{
    private static readonly ReadSettings WithoutValidation = new() { Validation = ValidationMode.Skip };

    /// <summary>Makes a template with a renderer and, if the model has clips, an animator.</summary>
    public static SceneObject MakeTemplate(string name, Model model)
    {
        var template = new SceneObject(name, new Transform(), inScene: false);
        // ModelRenderer looks for this animator when it is created; without one it draws the model
        // at rest.
        if (model.Clips.Count > 0) template.Add(new Animator { Model = model });
        template.Add(new ModelRenderer { Model = model });
        return template;
    }

    public static Model Read(ArraySegment<byte> file)
    {
        var root = ModelRoot.ParseGLB(file, WithoutValidation);
        var scene = root.DefaultScene ?? root.LogicalScenes[0];
        // Flatten lists a parent before its children. FindLive and Model.SolveRest depend on that
        // order.
        var nodes = scene.VisualChildren.SelectMany(Node.Flatten).ToList();
        var clips = root.LogicalAnimations.Select(animation => new SampledClip(animation, nodes)).Where(clip => clip.Moved.Length > 0).ToList();

        var live = FindLive(nodes, clips);
        // Both filters keep the order of the list, and a live node's parents are live too, so
        // parents still precede their children across the two groups.
        var sorted = nodes.Where(live.Contains).Concat(nodes.Where(node => !live.Contains(node))).ToList();
        var indices = sorted.Index().ToDictionary(pair => pair.Item, pair => pair.Index);
        var meshes = new MeshReader(node => indices[node]);
        foreach (var node in nodes.Where(node => node.Mesh is not null)) meshes.Add(node);

        var finished = clips.ConvertAll(clip => clip.Finish(indices));
        // Of several clips with the same name, the dictionary keeps the first.
        return new Model
        {
            Nodes = [.. sorted.Select(node =>
                new ModelNode(node.Name ?? "", ParentOf(node, indices), PoseOf(node.LocalTransform), RoleOf(node)))],
            LiveNodes = live.Count,
            Mesh = meshes.Finish(),
            Bones = meshes.Bones,
            Clips = finished.DistinctBy(clip => clip.Name).ToDictionary(clip => NameHash.Of(clip.Name)),
            RestingClip = finished.FirstOrDefault(),
        };
    }

    internal static NodePose PoseOf(in AffineTransform transform)
    {
        var pose = transform.GetDecomposed();
        return new NodePose(Mirrored(pose.Rotation), Mirrored(pose.Translation), pose.Scale);
    }

    internal static Vector3 Mirrored(Vector3 position) => position with { X = -position.X };

    /// <summary>
    /// Mirroring x keeps turns around the x axis and reverses those around y and z: a quarter turn
    /// around y, (0, 0.707, 0, 0.707), becomes (0, -0.707, 0, 0.707).
    /// </summary>
    internal static Quaternion Mirrored(Quaternion rotation) => new(rotation.X, -rotation.Y, -rotation.Z, rotation.W);

    /// <summary>
    /// Negates the row and the column of x. M11 lies in both, so its sign changes twice and stays.
    /// </summary>
    internal static Matrix4x4 Mirrored(Matrix4x4 m)
    {
        m.M12 = -m.M12;
        m.M13 = -m.M13;
        m.M21 = -m.M21;
        m.M31 = -m.M31;
        m.M41 = -m.M41;
        return m;
    }

    private static int ParentOf(Node node, Dictionary<Node, int> indices) => node.VisualParent is { } parent ? indices[parent] : -1;

    /// <summary>Returns the nodes that carry the mesh or move, by themselves or with a parent, and all nodes above them.</summary>
    private static HashSet<Node> FindLive(List<Node> nodes, List<SampledClip> clips)
    {
        var moved = clips.SelectMany(clip => clip.Moved).ToHashSet();
        var live = new HashSet<Node>();
        foreach (var node in nodes)
        {
            // A child without curves of its own still moves in the model's space when its parent
            // does.
            if (node.VisualParent is { } parent && moved.Contains(parent)) moved.Add(node); // parents come first
            if (moved.Contains(node) || node.IsSkinJoint || node is { Mesh: not null, Skin: null }) AddWithParents(node);
        }
        return live;

        void AddWithParents(Node? node)
        {
            // Stops at the first node that is already live, because its parents were added along
            // with it.
            for (; node is not null && live.Add(node); node = node.VisualParent) { }
        }
    }

    /// <summary>
    /// The order of the cases matters: a leg directly below the root would otherwise become a trunk
    /// and not turn with the run.
    /// </summary>
    private static NodeRole RoleOf(Node node) => node switch
    {
        { Name: "Root" } => NodeRole.Root,
        _ when IsLeg(node) => NodeRole.Leg,
        { VisualParent.Name: "Root" } => NodeRole.Trunk,
        _ => NodeRole.Limb,
    };

    /// <summary>
    /// Everything below a leg node counts as leg too, so ModelPose restores the whole limb when a
    /// blow is applied above running legs.
    /// </summary>
    private static bool IsLeg(Node? node) => node is not null && (node.Name is "LegL" or "LegR" || IsLeg(node.VisualParent));

    /// <summary>An animation, as poses of those nodes that it really moves.</summary>
    private sealed class SampledClip
    {
        private readonly string name;
        private readonly float length;
        /// <summary>
        /// Parallel to Moved: one array per moved node, all with the same number of frames.
        /// </summary>
        private readonly List<NodePose[]> tracks = [];

        public SampledClip(Animation animation, List<Node> nodes)
        {
            name = animation.Name ?? "";
            length = animation.Duration;
            // Moved stays empty here, so Read drops the clip and Finish can rely on a first track.
            if (length <= 0) return;
            var moved = new List<Node>();
            foreach (var node in nodes)
            {
                var track = Sample(node, node.GetCurveSamplers(animation), Clip.FrameCount(length));
                if (track is null) continue;
                moved.Add(node);
                tracks.Add(track);
            }
            Moved = [.. moved];
        }

        public Node[] Moved { get; } = [];

        public Clip Finish(Dictionary<Node, int> indices)
        {
            var frames = tracks[0].Length;
            var poses = new NodePose[frames * tracks.Count];
            for (var frame = 0; frame < frames; frame++)
            {
                // All nodes of one frame lie together: with 3 tracks, track 1 of frame 2 is at 2 *
                // 3 + 1 = 7.
                for (var i = 0; i < tracks.Count; i++) poses[frame * tracks.Count + i] = tracks[i][frame];
            }
            return new Clip(name, length, Array.ConvertAll(Moved, node => indices[node]), poses);
        }

        /// <summary>Returns a pose for each frame, or null when the node stays in its rest pose.</summary>
        private NodePose[]? Sample(Node node, NodeCurveSamplers curves, int frames)
        {
            if (!curves.HasTransformCurves) return null;
            // Fills in whatever the animation has no curve for.
            var rest = PoseOf(node.LocalTransform);
            var turns = curves.Rotation?.CreateCurveSampler(isolateMemory: true);
            var positions = curves.Translation?.CreateCurveSampler(isolateMemory: true);
            var sizes = curves.Scale?.CreateCurveSampler(isolateMemory: true);
            var track = new NodePose[frames];
            var moves = false;
            for (var i = 0; i < frames; i++)
            {
                // Spreads the frames so that the first is at 0 and the last at the full length;
                // this needs at least two frames.
                var time = length * i / (frames - 1);
                track[i] = new NodePose(turns is null ? rest.Rotation : Mirrored(turns.GetPoint(time)),
                    positions is null ? rest.Position : Mirrored(positions.GetPoint(time)), sizes?.GetPoint(time) ?? rest.Scale);
                // One differing frame keeps the whole track, so a node held still in a pose other
                // than rest also counts as moved.
                moves |= Differ(track[i], rest);
            }
            return moves ? track : null;
        }

        private static bool Differ(in NodePose a, in NodePose b)
        {
            // The square of the largest difference that counts as none.
            const float tolerance = 1e-4f * 1e-4f;
            // The sign of the dot product is ignored, because a quaternion and its negative are
            // the same rotation.
            return MathF.Abs(Quaternion.Dot(a.Rotation, b.Rotation)) < 1 - tolerance
                || (a.Position - b.Position).LengthSquared() > tolerance
                || (a.Scale - b.Scale).LengthSquared() > tolerance;
        }
    }
}
