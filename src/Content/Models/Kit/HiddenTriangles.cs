using Engine;

namespace Content;

/// <summary>Removes triangles that lie inside other parts of a model and are never seen, such as the root of a horn.</summary>
public static class HiddenTriangles
{
    /// <summary>Safety margin in units. A vertex counts as hidden only if the points this far outside its surface and its ink line are hidden too.</summary>
    private const float Margin = 0.004f;

    public static void Drop(Sculpt sculpt)
    {
        var vertices = sculpt.Vertices;
        // Parts on different bones can move apart, so a part hides only what is on the same bone.
        var volumeOfBone = sculpt.Indices.Chunk(3).Where(triangle => triangle.All(index => IsOnOneBone(vertices[index])))
            .GroupBy(triangle => vertices[triangle[0]].Bone, triangle => (vertices[triangle[0]].Position, vertices[triangle[1]].Position, vertices[triangle[2]].Position))
            .ToDictionary(triangles => triangles.Key, triangles => new EnclosedVolume([.. triangles]));
        var hidden = vertices.ConvertAll(IsHidden);
        sculpt.KeepOnly(sculpt.Indices.Chunk(3).Where(triangle => !IsTriangleHidden(triangle)));

        bool IsTriangleHidden(int[] triangle)
        {
            if (!triangle.All(index => hidden[index])) return false;
            var a = vertices[triangle[0]];
            var b = vertices[triangle[1]];
            var c = vertices[triangle[2]];
            return IsHidden(Between(a, b)) && IsHidden(Between(b, c)) && IsHidden(Between(c, a)) && IsHidden(Between(Between(a, b), c));
        }

        bool IsHidden(Sculpt.Vertex vertex) => IsOnOneBone(vertex) && volumeOfBone.TryGetValue(vertex.Bone, out var volume)
            && volume.Contains(vertex.Position + vertex.Normal * Margin) && volume.Contains(vertex.Position + vertex.Normal * (Mesh.InkWidth * vertex.Line + Margin));
    }

    private static bool IsOnOneBone(Sculpt.Vertex vertex) => vertex.NextBoneShare == 0;

    private static Sculpt.Vertex Between(Sculpt.Vertex a, Sculpt.Vertex b) =>
        a with { Position = (a.Position + b.Position) / 2, Normal = Vector3.Normalize(a.Normal + b.Normal + new Vector3(0, 1e-9f, 0)), Line = MathF.Max(a.Line, b.Line) };

    /// <summary>The volume that closed parts enclose. A part that is open at one end encloses nothing.</summary>
    private sealed class EnclosedVolume
    {
        /// <summary>Number of cells along each side of a grid.</summary>
        private const int Cells = 48;

        /// <summary>Small offset of tested points. A ray through a vertex or an edge would otherwise hit two triangles there, or none.</summary>
        private static readonly Vector3 SmallOffset = new(0.00013f, 0.00017f, 0.00011f);

        /// <summary>The triangles as seen along each axis.</summary>
        private readonly (Vector3 A, Vector3 B, Vector3 C)[][] views = new (Vector3, Vector3, Vector3)[3][];

        /// <summary>For each axis, a grid across it. Each cell lists the indices of the triangles that it touches.</summary>
        private readonly List<int>?[][] grids = new List<int>?[3][];

        private readonly Vector3 min = new(float.MaxValue), max = new(float.MinValue);

        public EnclosedVolume((Vector3 A, Vector3 B, Vector3 C)[] triangles)
        {
            foreach (var (a, b, c) in triangles)
            {
                min = Vector3.Min(min, Vector3.Min(a, Vector3.Min(b, c)));
                max = Vector3.Max(max, Vector3.Max(a, Vector3.Max(b, c)));
            }
            for (var axis = 0; axis < 3; axis++)
            {
                var view = views[axis] = Array.ConvertAll(triangles, triangle => (AxisToZ(triangle.A, axis), AxisToZ(triangle.B, axis), AxisToZ(triangle.C, axis)));
                var grid = grids[axis] = new List<int>?[Cells * Cells];
                for (var i = 0; i < view.Length; i++)
                {
                    var (a, b, c) = view[i];
                    var minCell = CellOf(Vector3.Min(a, Vector3.Min(b, c)), axis);
                    var maxCell = CellOf(Vector3.Max(a, Vector3.Max(b, c)), axis);
                    for (var x = minCell.X; x <= maxCell.X; x++)
                        for (var y = minCell.Y; y <= maxCell.Y; y++) (grid[x * Cells + y] ??= []).Add(i);
                }
            }
        }

        /// <summary>Whether the point is enclosed: along each axis, in both directions, a ray from it leaves more parts than it enters.</summary>
        public bool Contains(Vector3 position)
        {
            if (Vector3.Clamp(position, min, max) != position) return false;
            for (var axis = 0; axis < 3; axis++)
            {
                var point = AxisToZ(position + SmallOffset, axis);
                var (x, y) = CellOf(point, axis);
                var exitsAhead = 0;
                var exitsBehind = 0;
                foreach (var i in grids[axis][x * Cells + y] ?? [])
                {
                    var (a, b, c) = views[axis][i];
                    var area = Cross(b - a, c - a);
                    if (area == 0) continue;
                    float weightB = Cross(point - a, c - a) / area, weightC = Cross(b - a, point - a) / area;
                    if (weightB < 0 || weightC < 0 || weightB + weightC > 1) continue;
                    if (a.Z + weightB * (b.Z - a.Z) + weightC * (c.Z - a.Z) > point.Z) exitsAhead += MathF.Sign(area);
                    else exitsBehind -= MathF.Sign(area);
                }
                if (exitsAhead <= 0 || exitsBehind <= 0) return false;
            }
            return true;
        }

        /// <summary>Rotates the coordinates so that this axis becomes z.</summary>
        private static Vector3 AxisToZ(Vector3 position, int axis) => axis switch
        {
            0 => new(position.Y, position.Z, position.X),
            1 => new(position.Z, position.X, position.Y),
            _ => position,
        };

        private static float Cross(Vector3 a, Vector3 b) => a.X * b.Y - a.Y * b.X;

        private (int X, int Y) CellOf(Vector3 position, int axis)
        {
            var cell = (position - AxisToZ(min, axis)) / Vector3.Max(AxisToZ(max - min, axis), new Vector3(1e-5f)) * Cells;
            return (Math.Clamp((int)cell.X, 0, Cells - 1), Math.Clamp((int)cell.Y, 0, Cells - 1));
        }
    }
}
