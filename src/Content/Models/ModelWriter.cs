/*
 * Turns a sculpt into a skinned glTF mesh with a skeleton and animations, all collected in one
 * model root. The constructor creates the nodes of the bones that vertices use, and both later
 * stages rely on them: clips are sampled into channels on these nodes, and the same nodes become
 * the joints of the skin. Finish writes the mesh and serialises the root, so empty nodes and clips
 * have to be added before it to be in the returned bytes.
 */
using System.Runtime.InteropServices;
using SharpGLTF.Schema2;
using SharpGLTF.Transforms;

namespace Content;

/// <summary>Writes a finished sculpt with its movements as a glTF 2.0 binary file.</summary>
public sealed class ModelWriter
{
    private const float FramesPerSecond = 30;

    private readonly ModelRoot root = ModelRoot.CreateModel();
    private readonly Node top;
    private readonly Sculpt sculpt;
    /// <summary>
    /// Indexed by bone number. An entry stays null if neither a vertex nor a child bone needs that
    /// bone; such bones get no channels and no joint.
    /// </summary>
    private readonly Node?[] nodes = new Node?[Bones.Count];

    public ModelWriter(Sculpt sculpt)
    {
        HiddenTriangles.Drop(sculpt);
        // The field and the top node must be set before the loop below, because NodeOf reads the
        // pivots from one and attaches nodes to the other.
        this.sculpt = sculpt.Weld();
        top = root.UseScene("Scene").CreateNode("Model");
        foreach (var vertex in sculpt.Vertices)
        {
            NodeOf(vertex.MainBone);
            // A vertex hangs on at most two bones, and the second is the one numbered right after
            // its main bone.
            if (vertex.NextBoneShare > 0) NodeOf(vertex.MainBone + 1);
        }
    }

    /// <summary>Adds an empty node at a fixed position. It moves with no bone.</summary>
    public void AddEmptyNode(string name, Vector3 position) => top.CreateNode(name).LocalTransform = new AffineTransform(null, null, position);

    /// <summary>Adds the animation of a state. Bones that do not move in it get no channel.</summary>
    public void AddClip(State state)
    {
        var length = state.Length ?? Loop.LengthOf(state.Movement);
        // A state without a length runs on seconds and is cut into a loop. One with a length
        // expects progress from 0 to 1, so at 0.25 s of a 0.5 s clip it gets 0.5.
        var movement = state.Length is null ? Loop.Close(state.Movement, length) : (pose, time) => state.Movement(pose, time / length);
        var frames = (int)MathF.Round(length * FramesPerSecond) + 1;
        // Frames are spread evenly so that the last falls on the end of the clip: 0.5 s gives 16
        // frames, from 0 to 0.5.
        var times = Array.ConvertAll(Enumerable.Range(0, frames).ToArray(), frame => length * frame / (frames - 1));
        // Each frame needs its own pose, since movements write into the one they are given and all
        // are kept until the tracks are read.
        var poses = Array.ConvertAll(times, time => movement(new Pose(), time));

        Animation? animation = null;
        for (var bone = Bone.Root; (int)bone < Bones.Count; bone++)
        {
            if (nodes[(int)bone] is not { } node) continue;
            var rest = node.LocalTransform.Translation;
            // Returns the keys of one property of the bone, or null if it equals the rest value in
            // all frames. The animation is created with the first real track, so a state in which
            // nothing moves adds none.
            Dictionary<float, T>? Track<T>(Func<Joint, T> read, T restValue)
            {
                var values = Array.ConvertAll(poses, pose => read(pose[bone]));
                if (Array.TrueForAll(values, value => value!.Equals(restValue))) return null;
                animation ??= root.CreateAnimation(state.Name);
                // A constant value that differs from rest needs only the first and last key.
                var all = Array.TrueForAll(values, value => value!.Equals(values[0])) ? [0, frames - 1] : Enumerable.Range(0, frames);
                return all.ToDictionary(frame => times[frame], frame => values[frame]);
            }
            if (Track(joint => joint.Rotation, Quaternion.Identity) is { } rotations) animation!.CreateRotationChannel(node, rotations);
            // The channel replaces the node's translation rather than adding to it, so the rest
            // position is included.
            if (Track(joint => rest + joint.Offset, rest) is { } positions) animation!.CreateTranslationChannel(node, positions);
            // Movements hide parts with a scale of 0. It is raised to 0.001 here, as a zero scale
            // would leave a matrix without an inverse.
            if (Track(joint => Vector3.Max(joint.Scale, new Vector3(0.001f)), Vector3.One) is { } scales) animation!.CreateScaleChannel(node, scales);
        }
    }

    /// <summary>Adds the mesh and returns the contents of the file.</summary>
    public byte[] Finish()
    {
        var primitive = root.CreateMesh("Body").CreatePrimitive();
        var vertices = CollectionsMarshal.AsSpan(sculpt.Vertices);
        var jointNumbers = JointNumbers();
        var positions = new Vector3[vertices.Length];
        var normals = new Vector3[vertices.Length];
        var looks = new Vector3[vertices.Length];
        var colours = new (ushort, ushort, ushort, ushort)[vertices.Length];
        var joints = new (byte, byte, byte, byte)[vertices.Length];
        var weights = new (byte, byte, byte, byte)[vertices.Length];
        for (var i = 0; i < vertices.Length; i++)
        {
            ref readonly var vertex = ref vertices[i];
            positions[i] = vertex.Position;
            normals[i] = vertex.Normal;
            looks[i] = new Vector3(vertex.Line, vertex.Shine, vertex.Glow);
            colours[i] = (ToLinear(vertex.Colour.X), ToLinear(vertex.Colour.Y), ToLinear(vertex.Colour.Z), ushort.MaxValue);
            // The two weights add up to 255, which is 1 when normalised: a share of 0.5 gives 127
            // and 128. A share too small for one step becomes 0, and then joint 0 fills the unused
            // place.
            var nextWeight = (byte)(vertex.NextBoneShare * 255);
            joints[i] = (jointNumbers[(int)vertex.MainBone], nextWeight > 0 ? jointNumbers[(int)vertex.MainBone + 1] : (byte)0, 0, 0);
            weights[i] = ((byte)(255 - nextWeight), nextWeight, 0, 0);
        }
        Set("POSITION", positions, DimensionType.VEC3, EncodingType.FLOAT);
        Set("NORMAL", normals, DimensionType.VEC3, EncodingType.FLOAT);
        Set("_LOOK", looks, DimensionType.VEC3, EncodingType.FLOAT);
        Set("COLOR_0", colours, DimensionType.VEC4, EncodingType.UNSIGNED_SHORT, true);
        Set("JOINTS_0", joints, DimensionType.VEC4, EncodingType.UNSIGNED_BYTE);
        Set("WEIGHTS_0", weights, DimensionType.VEC4, EncodingType.UNSIGNED_BYTE, true);

        var indices = root.CreateAccessor();
        // Indices have 16 bits; a larger one throws here instead of wrapping round to a wrong
        // vertex.
        indices.SetIndexData(View<ushort>([.. sculpt.Indices.Select(index => checked((ushort)index))], BufferMode.ELEMENT_ARRAY_BUFFER), 0,
            sculpt.Indices.Count, IndexEncodingType.UNSIGNED_SHORT);
        primitive.SetIndexAccessor(indices);
        primitive.Material = MakeMaterial();

        var skin = root.CreateSkin();
        // The order of the joints must match JointNumbers: ascending bone numbers, without the
        // null entries.
        skin.BindJoints([.. nodes.OfType<Node>()]);
        var body = top.CreateNode("Mesh");
        body.Mesh = primitive.LogicalParent;
        body.Skin = skin;
        return [.. root.WriteGLB()];

        void Set<T>(string name, T[] values, DimensionType dimensions, EncodingType encoding, bool normalized = false) where T : unmanaged
        {
            var accessor = root.CreateAccessor();
            accessor.SetVertexData(View(values, BufferMode.ARRAY_BUFFER), 0, values.Length, (dimensions, encoding, normalized));
            primitive.SetVertexAccessor(name, accessor);
        }
    }

    /// <summary>Returns the node of a bone. It and its parents are created when they are first needed.</summary>
    private Node NodeOf(Bone bone)
    {
        if (nodes[(int)bone] is { } existing) return existing;
        var parent = Bones.ParentOf(bone);
        var position = sculpt.Pivots[(int)bone];
        var node = parent == bone ? top.CreateNode(Bones.NameOf(bone)) : NodeOf(parent).CreateNode(Bones.NameOf(bone));
        // A node's position is relative to its parent, while pivots share one space. Pivots at
        // heights 1.2 and 0.9 give 0.3. A bone that is its own parent hangs directly under the top
        // node.
        node.LocalTransform = new AffineTransform(null, null, parent == bone ? position : position - sculpt.Pivots[(int)parent]);
        return nodes[(int)bone] = node;
    }

    /// <summary>Returns the index of each bone in the skin, which contains only the bones that the model uses, and their parents.</summary>
    private byte[] JointNumbers()
    {
        var numbers = new byte[Bones.Count];
        // Counts the nodes before each bone. With nodes only for bones 0, 2 and 5, these get 0, 1
        // and 2. Entries of bones without a node mean nothing and are not read.
        for (var i = 1; i < numbers.Length; i++) numbers[i] = (byte)(numbers[i - 1] + (nodes[i - 1] is null ? 0 : 1));
        return numbers;
    }

    /// <summary>
    /// Copies the memory of the array as it is, so the layout of T must match the dimensions and
    /// encoding given to the accessor.
    /// </summary>
    private BufferView View<T>(T[] values, BufferMode mode) where T : unmanaged =>
        root.UseBufferView(MemoryMarshal.AsBytes(values.AsSpan()).ToArray(), 0, null, 0, mode);

    private SharpGLTF.Schema2.Material MakeMaterial()
    {
        var paint = root.CreateMaterial("Paint");
        paint.InitializePBRMetallicRoughness();
        // The default factor in glTF is 1, which would make the whole model look like metal.
        paint.FindChannel("MetallicRoughness")!.Value.SetFactor("MetallicFactor", 0);
        return paint;
    }

    /// <summary>Converts a colour channel from sRGB, in which recipes are written, to the linear values of glTF.</summary>
    private static ushort ToLinear(float colour)
    {
        // Without the clamp, a channel above 1 would not fit into 16 bits. As an example, 0.5
        // becomes about 0.214 and is stored as 14027.
        colour = Math.Clamp(colour, 0, 1);
        return (ushort)(65535 * (colour <= 0.04045f ? colour / 12.92f : MathF.Pow((colour + 0.055f) / 1.055f, 2.4f)));
    }
}
