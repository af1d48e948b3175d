using SharpGLTF.Schema2;
using SkiaSharp;

namespace Engine;

/// <summary>Merges all meshes of a model file into one. At its end it adds the ink line: a hull turned inside out, seen as a dark outline.</summary>
internal sealed class MeshReader(Func<Node, int> indexOf)
{
    private readonly List<MeshVertex> vertices = [];
    private readonly List<int> indices = [];
    private readonly List<MeshBone> bones = [];
    private readonly Dictionary<Skin, int> firstBoneOfSkin = [];
    private readonly Dictionary<(int, int), int> bonePairs = [];

    public MeshBone[] Bones => [.. bones];

    public void Add(Node node)
    {
        var firstBone = node.Skin is { } skin ? BonesOf(skin) : -1;
        foreach (var primitive in node.Mesh.Primitives)
        {
            if (primitive.GetVertexAccessor("POSITION") is not { } positions) continue;
            var start = vertices.Count;
            AddVertices(primitive, positions.AsVector3Array());
            foreach (var (a, b, c) in primitive.GetTriangleIndices()) indices.AddRange([start + a, start + b, start + c]);
            if (primitive.GetVertexAccessor("NORMAL") is null) SmoothNormals(start);
            if (firstBone < 0) AttachToNode(node, start);
            else AttachToSkin(primitive, firstBone, start);
        }
    }

    public Mesh Finish()
    {
        var plainIndices = indices.Count;
        AddInk();
        if (vertices.Count > ushort.MaxValue)
            throw new InvalidDataException($"The model has {vertices.Count} vertices with its ink line; {ushort.MaxValue} fit");
        Vector3 min = new(float.MaxValue), max = new(float.MinValue);
        foreach (var vertex in vertices)
        {
            min = Vector3.Min(min, vertex.Position);
            max = Vector3.Max(max, vertex.Position);
        }
        return new Mesh
        {
            Vertices = [.. vertices],
            Indices = [.. indices.Select(index => (ushort)index)],
            PlainIndices = plainIndices,
            BoneCount = bones.Count,
            Bounds = vertices.Count > 0 ? (min, max) : default,
        };
    }

    private void AddVertices(MeshPrimitive primitive, IReadOnlyList<Vector3> positions)
    {
        var normals = primitive.GetVertexAccessor("NORMAL")?.AsVector3Array();
        var colours = primitive.GetVertexAccessor("COLOR_0")?.AsColorArray(defaultW: 1);
        var looks = primitive.GetVertexAccessor("_LOOK")?.AsVector3Array();
        var paint = new Paint(primitive);
        for (var i = 0; i < positions.Count; i++)
        {
            var look = looks is null ? Vector3.UnitX : looks[i]; // {line, shine, glow}
            // One byte holds both: up to 127 it is shine, from 128 on glow.
            var finish = look.Z > 0 ? 128 + 127 * look.Z : 127 * look.Y;
            vertices.Add(new MeshVertex(ModelReader.Mirrored(positions[i]), ModelReader.Mirrored(normals is null ? default : normals[i]),
                paint.At(i, colours is null ? Vector4.One : colours[i]) | (uint)finish << 24, 0, look.X));
        }
    }

    /// <summary>Attaches a mesh without a skin to its node, with which it moves as one piece.</summary>
    private void AttachToNode(Node node, int start)
    {
        var rest = ModelReader.Mirrored(node.WorldMatrix);
        Matrix4x4.Invert(rest, out var inverse);
        for (var i = start; i < vertices.Count; i++)
        {
            var vertex = vertices[i];
            vertices[i] = vertex with
            {
                Position = Vector3.Transform(vertex.Position, rest),
                Normal = Vector3.Normalize(Vector3.TransformNormal(vertex.Normal, rest)),
                Bone = bones.Count,
            };
        }
        bones.Add(new MeshBone(indexOf(node), inverse));
    }

    /// <summary>Attaches each vertex to the two of its bones that have the greatest weights. The others are ignored.</summary>
    private void AttachToSkin(MeshPrimitive primitive, int firstBone, int start)
    {
        var joints = primitive.GetVertexAccessor("JOINTS_0").AsVector4Array();
        var weights = primitive.GetVertexAccessor("WEIGHTS_0").AsVector4Array();
        for (var i = 0; i < joints.Count; i++)
        {
            var a = 0;
            var b = 1;
            if (weights[i][b] > weights[i][a]) (a, b) = (b, a);
            for (var k = 2; k < 4; k++)
            {
                if (weights[i][k] > weights[i][a]) (a, b) = (k, a);
                else if (weights[i][k] > weights[i][b]) b = k;
            }
            var share = weights[i][b] / Math.Max(weights[i][a] + weights[i][b], 1e-6f);
            vertices[start + i] = vertices[start + i] with { Bone = BoneIndex(firstBone + (int)joints[i][a], firstBone + (int)joints[i][b], share) };
        }
    }

    /// <summary>Returns an index into the list of bones. Its fraction is the weight of the next bone. Bones that lie apart are added again as a pair.</summary>
    private float BoneIndex(int a, int b, float share)
    {
        // A second bone with so little weight moves nothing that can be seen.
        if (share < 0.004f || a == b) return a;
        if (b == a + 1) return a + share;
        if (a == b + 1) return b + 1 - share;
        if (!bonePairs.TryGetValue((a, b), out var first))
        {
            bonePairs[(a, b)] = first = bones.Count;
            bones.AddRange([bones[a], bones[b]]);
        }
        return first + share;
    }

    private int BonesOf(Skin skin)
    {
        if (firstBoneOfSkin.TryGetValue(skin, out var first)) return first;
        firstBoneOfSkin[skin] = first = bones.Count;
        for (var i = 0; i < skin.JointsCount; i++)
        {
            var (joint, offset) = skin.GetJoint(i);
            bones.Add(new MeshBone(indexOf(joint), ModelReader.Mirrored(offset)));
        }
        return first;
    }

    private void SmoothNormals(int start)
    {
        for (var i = 0; i < indices.Count; i += 3)
        {
            if (indices[i] < start) continue;
            var a = vertices[indices[i]];
            var b = vertices[indices[i + 1]];
            var c = vertices[indices[i + 2]];
            var normal = Vector3.Cross(c.Position - a.Position, b.Position - a.Position); // the mirrored triangle runs the other way round
            for (var k = 0; k < 3; k++) vertices[indices[i + k]] = vertices[indices[i + k]] with { Normal = vertices[indices[i + k]].Normal + normal };
        }
        // The tiny addition gives vertices without a normal one that points up.
        for (var i = start; i < vertices.Count; i++)
            vertices[i] = vertices[i] with { Normal = Vector3.Normalize(vertices[i].Normal + new Vector3(0, 1e-9f, 0)) };
    }

    /// <summary>Adds the ink line: copies of all triangles whose vertices have a line, turned inside out.</summary>
    private void AddInk()
    {
        var plainVertices = vertices.Count;
        var plainIndices = indices.Count;
        // Index of the copy of each vertex; 0 for vertices without a line.
        var inkVertices = new int[plainVertices];
        for (var i = 0; i < plainVertices; i++)
        {
            if (vertices[i].Line <= 0) continue;
            inkVertices[i] = vertices.Count;
            vertices.Add(vertices[i] with { Bone = -1 - vertices[i].Bone });
        }
        for (var i = 0; i < plainIndices; i += 3)
        {
            var a = inkVertices[indices[i]];
            var b = inkVertices[indices[i + 1]];
            var c = inkVertices[indices[i + 2]];
            if (a > 0 && b > 0 && c > 0 && StaysInsideOut(vertices[a], vertices[b], vertices[c])) indices.AddRange([a, c, b]);
        }
    }

    /// <summary>Whether a triangle still faces the same side in the ink line. Thin triangles in a hollow turn over in it, and would be black specks.</summary>
    private static bool StaysInsideOut(in MeshVertex a, in MeshVertex b, in MeshVertex c)
    {
        var normal = Vector3.Cross(b.Position - a.Position, c.Position - a.Position);
        var inkNormal = Vector3.Cross(InkPosition(b) - InkPosition(a), InkPosition(c) - InkPosition(a));
        return Vector3.Dot(normal, inkNormal) > 0;
    }

    private static Vector3 InkPosition(in MeshVertex vertex) => vertex.Position + vertex.Normal * (Mesh.InkWidth * vertex.Line);

    /// <summary>Computes the colour of a vertex: its own, multiplied by those of the material and the texture.</summary>
    private readonly struct Paint
    {
        private readonly Vector4 factor = Vector4.One;
        private readonly SKBitmap? texture;
        private readonly IReadOnlyList<Vector2>? coordinates;

        public Paint(MeshPrimitive primitive)
        {
            if (primitive.Material?.FindChannel("BaseColor") is not { } channel) return;
            factor = channel.Color;
            if (channel.Texture?.PrimaryImage is not { } image) return;
            texture = SKBitmap.Decode(image.Content.Content.Span);
            coordinates = primitive.GetVertexAccessor($"TEXCOORD_{channel.TextureCoordinate}")?.AsVector2Array();
        }

        /// <summary>Returns RGB with red in the lowest byte. Model files store colours as linear light, the game stores them as sRGB.</summary>
        public uint At(int index, Vector4 vertexColour)
        {
            var linear = vertexColour * factor;
            var pixel = texture is null || coordinates is null ? SKColors.White
                : texture.GetPixel(Wrapped(coordinates[index].X, texture.Width), Wrapped(coordinates[index].Y, texture.Height));
            return Mixed(linear.X, pixel.Red) | Mixed(linear.Y, pixel.Green) << 8 | Mixed(linear.Z, pixel.Blue) << 16;
        }

        private static int Wrapped(float coordinate, int size) => Math.Min((int)((coordinate - MathF.Floor(coordinate)) * size), size - 1);

        private static uint Mixed(float light, byte pixel) => (uint)(LightToColour(Num.Clamp01(light)) * pixel + 0.5f);

        private static float LightToColour(float light) => light <= 0.0031308f ? light * 12.92f : 1.055f * MathF.Pow(light, 1 / 2.4f) - 0.055f;
    }
}
