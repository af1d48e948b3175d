using Engine;

namespace Content;

/// <summary>Removes triangles that lie inside other parts of a model and are never seen, such as the root of a horn.</summary>
public static class HiddenTriangles
{
    /// <summary>Safety margin in units: a vertex counts as covered only if points this far outside it and its ink line are covered, too.</summary>
    private const float Spare = 0.004f;

    public static void Drop(Sculpt sculpt)
    {
        var vertices = sculpt.Vertices;
        // Parts on different bones can move apart, so only those on the same bone count as covering each other.
        var covers = sculpt.Indices.Chunk(3).Where(three => three.All(corner => IsStiff(vertices[corner])))
            .GroupBy(three => vertices[three[0]].Bone, three => (vertices[three[0]].At, vertices[three[1]].At, vertices[three[2]].At))
            .ToDictionary(faces => faces.Key, faces => new EnclosedVolume([.. faces]));
        var covered = vertices.ConvertAll(IsCovered);
        sculpt.Keep(sculpt.Indices.Chunk(3).Where(three => !IsHidden(three)));

        bool IsHidden(int[] three)
        {
            if (!three.All(corner => covered[corner])) return false;
            var a = vertices[three[0]];
            var b = vertices[three[1]];
            var c = vertices[three[2]];
            return IsCovered(Between(a, b)) && IsCovered(Between(b, c)) && IsCovered(Between(c, a)) && IsCovered(Between(Between(a, b), c));
        }

        bool IsCovered(Sculpt.Vertex vertex) => IsStiff(vertex) && covers.TryGetValue(vertex.Bone, out var inside)
            && inside.Contains(vertex.At + vertex.Normal * Spare) && inside.Contains(vertex.At + vertex.Normal * (Mesh.InkWidth * vertex.Line + Spare));
    }

    private static bool IsStiff(Sculpt.Vertex vertex) => vertex.Bone % 1 == 0;

    private static Sculpt.Vertex Between(Sculpt.Vertex a, Sculpt.Vertex b) =>
        a with { At = (a.At + b.At) / 2, Normal = Vector3.Normalize(a.Normal + b.Normal + new Vector3(0, 1e-9f, 0)), Line = MathF.Max(a.Line, b.Line) };

    /// <summary>The volume that closed parts enclose. A part that is open at one end encloses nothing.</summary>
    private sealed class EnclosedVolume
    {
        private const int Cells = 48;

        /// <summary>Small offset of tested points. A ray through a vertex or an edge would otherwise hit two faces there, or none.</summary>
        private static readonly Vector3 Aside = new(0.00013f, 0.00017f, 0.00011f);

        /// <summary>The faces as seen along each axis. The cells of the grids hold indices of them, because a large face lies in hundreds of cells.</summary>
        private readonly (Vector3 A, Vector3 B, Vector3 C)[][] views = new (Vector3, Vector3, Vector3)[3][];
        private readonly List<int>?[][] grids = new List<int>?[3][];
        private readonly Vector3 low = new(float.MaxValue), high = new(float.MinValue);

        public EnclosedVolume((Vector3 A, Vector3 B, Vector3 C)[] faces)
        {
            foreach (var (a, b, c) in faces)
            {
                low = Vector3.Min(low, Vector3.Min(a, Vector3.Min(b, c)));
                high = Vector3.Max(high, Vector3.Max(a, Vector3.Max(b, c)));
            }
            for (var axis = 0; axis < 3; axis++)
            {
                var view = views[axis] = Array.ConvertAll(faces, face => (Along(face.A, axis), Along(face.B, axis), Along(face.C, axis)));
                var grid = grids[axis] = new List<int>?[Cells * Cells];
                for (var i = 0; i < view.Length; i++)
                {
                    var (a, b, c) = view[i];
                    var from = CellOf(Vector3.Min(a, Vector3.Min(b, c)), axis);
                    var to = CellOf(Vector3.Max(a, Vector3.Max(b, c)), axis);
                    for (var x = from.X; x <= to.X; x++)
                        for (var y = from.Y; y <= to.Y; y++) (grid[x * Cells + y] ??= []).Add(i);
                }
            }
        }

        /// <summary>Whether the point is enclosed: along each axis, in both directions, a ray from it leaves more parts than it enters.</summary>
        public bool Contains(Vector3 position)
        {
            if (Vector3.Clamp(position, low, high) != position) return false;
            for (var axis = 0; axis < 3; axis++)
            {
                var at = Along(position + Aside, axis);
                var (x, y) = CellOf(at, axis);
                var ahead = 0;
                var behind = 0;
                foreach (var i in grids[axis][x * Cells + y] ?? [])
                {
                    var (a, b, c) = views[axis][i];
                    var whole = Cross(b - a, c - a);
                    if (whole == 0) continue;
                    float toB = Cross(at - a, c - a) / whole, toC = Cross(b - a, at - a) / whole;
                    if (toB < 0 || toC < 0 || toB + toC > 1) continue;
                    if (a.Z + toB * (b.Z - a.Z) + toC * (c.Z - a.Z) > at.Z) ahead += MathF.Sign(whole);
                    else behind -= MathF.Sign(whole);
                }
                if (ahead <= 0 || behind <= 0) return false;
            }
            return true;
        }

        /// <summary>Rotates the coordinates so that this axis becomes z.</summary>
        private static Vector3 Along(Vector3 position, int axis) => axis switch
        {
            0 => new(position.Y, position.Z, position.X),
            1 => new(position.Z, position.X, position.Y),
            _ => position,
        };

        private static float Cross(Vector3 a, Vector3 b) => a.X * b.Y - a.Y * b.X;

        private (int X, int Y) CellOf(Vector3 position, int axis)
        {
            var part = (position - Along(low, axis)) / Vector3.Max(Along(high - low, axis), new Vector3(1e-5f)) * Cells;
            return (Math.Clamp((int)part.X, 0, Cells - 1), Math.Clamp((int)part.Y, 0, Cells - 1));
        }
    }
}
