namespace Content;

/// <summary>
/// Builds one model out of parts. All positions are in the model's own space, in its rest pose: x to its left, y up, z ahead.
/// Each part belongs to a bone and turns about that bone's pivot.
/// </summary>
/// <param name="detail">Factor for the number of triangles: 1.4 for close-ups, 0.6 for a crowd.</param>
public sealed class Sculpt(float detail)
{
    /// <param name="Bone">Number of its bone. The fraction is the share by which it follows the next bone instead.</param>
    public record struct Vertex(Vector3 At, Vector3 Normal, Vector3 Colour, float Bone, float Shine, float Glow, float Line);

    public readonly List<Vertex> Vertices = [];
    public readonly List<int> Indices = [];
    public readonly Vector3[] Pivots = new Vector3[Bones.Count];

    private Bone bone;
    private Func<Vector3, float>? bend;
    private Paint paint = "#FFFFFF";
    private float line = 1;

    /// <summary>Whether the model is seen small, as in battle: round shapes then need fewer steps.</summary>
    private bool IsSmall => detail < 0.8f;

    /// <summary>Adapts a number of steps or sides to the detail of the model.</summary>
    private int Scaled(int count, int min = 2) => Math.Max((int)MathF.Round(count * detail), Math.Min(count, min));

    /// <summary>
    /// Attaches the following parts to this bone. For a soft joint, <paramref name="bend"/> says how much (0 to 1) a point follows the next bone instead.
    /// </summary>
    public Sculpt On(Bone bone, Func<Vector3, float>? bend = null)
    {
        this.bone = bone;
        this.bend = bend;
        return this;
    }

    public Sculpt Pivot(Bone bone, float x, float y, float z)
    {
        Pivots[(int)bone] = new(x, y, z);
        return this;
    }

    public Sculpt Use(Paint paint)
    {
        this.paint = paint;
        return this;
    }

    /// <summary>Sets the thickness of the ink line around the following parts: 1 is normal, 0 is for eyes, glints and other small things.</summary>
    public Sculpt Line(float line)
    {
        this.line = line;
        return this;
    }

    /// <summary>Adds a ball with these radii.</summary>
    /// <param name="box">0 is round, 1 is a box with soft corners.</param>
    /// <param name="taper">Share by which the top is wider and the bottom narrower. A negative one does the opposite.</param>
    /// <param name="steps">Number of segments along each of the six sides that make up the ball.</param>
    public Sculpt Ball(Vector3 at, Vector3 size, Vector3 rotation = default, float box = 0, float taper = 0, int steps = 5) =>
        Add(Solid.Ball(box, Scaled(steps)), at, size, rotation, taper);

    /// <inheritdoc cref="Solid.Tube"/>
    public Sculpt Tube(Vector3[] path, float[] radii, float thickness = 1, Vector3 up = default, int sides = 8, int steps = 4) =>
        Add(Solid.Tube(path, radii, thickness, up, Scaled(sides, 5), Scaled(steps, 1)), default, Vector3.One);

    /// <summary>Adds a profile (distance from the axis, height), turned about the y axis: skirts, hats, bowls. It is smoothed, except in battle models.</summary>
    public Sculpt Lathe(Vector2[] profile, Vector3 at = default, Vector3 rotation = default, int sides = 16, int steps = 2, Vector3? size = null) =>
        Add(Solid.Lathe(profile, Scaled(sides, 6), IsSmall ? 1 : steps), at, size ?? Vector3.One, rotation);

    /// <inheritdoc cref="Solid.Plate"/>
    public Sculpt Plate(Vector2[] outline, float halfThickness, Vector3 at, Vector3 rotation = default, Vector2 ridgeStart = default, Vector2 ridgeEnd = default,
        bool isSharp = false, float size = 1) => Add(Solid.Plate(outline, halfThickness, ridgeStart, ridgeEnd, isSharp, !IsSmall), at, new(size), rotation, flatShade: isSharp);

    /// <inheritdoc cref="Solid.Shell"/>
    public Sculpt Shell(Func<float, float, Vector3> shape, Func<float, float, float> rootToTip, int sides = 24, int steps = 12) =>
        Add(Solid.Shell(shape, rootToTip, Scaled(sides), Scaled(steps)), default, Vector3.One);

    /// <inheritdoc cref="Solid.Cloth"/>
    public Sculpt Cloth(Func<float, float, Vector3> shape, float halfThickness = 0.025f, int columns = 8, int rows = 8) =>
        Add(Solid.Cloth(shape, halfThickness, Scaled(columns), Scaled(rows)), default, Vector3.One);

    /// <summary>Adds a small flat ball on the surface of a larger one, at yaw and pitch in degrees: eyes, cheeks, spots, scales.</summary>
    public Sculpt Stud(Vector3 centre, Vector3 radii, float yaw, float pitch, Vector3 size, float roll = 0, float lift = 0, int steps = 3)
    {
        var offset = Compass.Direction(yaw, pitch);
        return Ball(centre + offset * radii + Vector3.Normalize(offset / radii) * lift, size, new(-pitch, yaw, roll), steps: steps);
    }

    /// <summary>Calls the action for both sides: with 1 for the model's left and -1 for its right.</summary>
    public Sculpt BothSides(Action<float> side)
    {
        side(1);
        side(-1);
        return this;
    }

    public Sculpt Add(Solid solid, Vector3 at, Vector3 size, Vector3 rotation = default, float taper = 0, bool flatShade = false)
    {
        var frame = Matrix4x4.CreateScale(size) * Compass.RotationMatrix(rotation) * Matrix4x4.CreateTranslation(at);
        var points = solid.Points.ConvertAll(p => Vector3.Transform(p with { X = p.X * (1 + taper * p.Y), Z = p.Z * (1 + taper * p.Y) }, frame));
        var indices = new List<int>(solid.Indices);

        // A negative volume means that the part was mirrored, or that its triangles face inwards.
        var centre = points.Aggregate((a, b) => a + b) / points.Count;
        var volume = 0f;
        for (var i = 0; i < indices.Count; i += 3)
            volume += Vector3.Dot(points[indices[i]] - centre, Vector3.Cross(points[indices[i + 1]] - centre, points[indices[i + 2]] - centre));
        if (volume < 0) indices.Reverse();

        if (flatShade)
        {
            points = indices.ConvertAll(c => points[c]);
            indices = [.. Enumerable.Range(0, points.Count)];
        }

        // Smooth normals: triangles that meet in a point share its normal.
        static (int, int, int) Key(Vector3 p) => ((int)MathF.Round(p.X * 4000), (int)MathF.Round(p.Y * 4000), (int)MathF.Round(p.Z * 4000));
        var sums = new Dictionary<(int, int, int), Vector3>();
        var faces = new Vector3[points.Count];
        for (var i = 0; i < indices.Count; i += 3)
        {
            Vector3 a = points[indices[i]], b = points[indices[i + 1]], c = points[indices[i + 2]];
            var normal = Vector3.Cross(b - a, c - a);
            foreach (var index in new[] { indices[i], indices[i + 1], indices[i + 2] })
            {
                faces[index] = normal;
                sums[Key(points[index])] = sums.GetValueOrDefault(Key(points[index])) + normal;
            }
        }

        float bottom = solid.Points.Min(p => p.Y), top = solid.Points.Max(p => p.Y);
        var start = Vertices.Count;
        for (var i = 0; i < points.Count; i++)
        {
            var normal = Vector3.Normalize((flatShade ? faces[i] : sums.GetValueOrDefault(Key(points[i]))) + new Vector3(0, 1e-9f, 0));
            var height = flatShade ? 1 : paint.RunsToTip && solid.RootToTip.Count > 0 ? solid.RootToTip[i]
                : (solid.Points[i].Y - bottom) / MathF.Max(top - bottom, 1e-5f);
            var colour = Vector3.Lerp(paint.Bottom, paint.Top, height);
            var joint = (int)bone + Math.Clamp(bend?.Invoke(points[i]) ?? 0, 0, 0.999f);
            Vertices.Add(new(points[i], normal, colour, joint, paint.Shine, paint.Glow, line));
        }
        Indices.AddRange(indices.Select(index => index + start));
        return this;
    }

    /// <summary>Copies another finished sculpt into this one, moved, turned and scaled.</summary>
    public Sculpt AddCopy(Sculpt other, Vector3 at, Matrix4x4 turn, Bone bone = Bone.Root, float size = 1)
    {
        var start = Vertices.Count;
        foreach (var v in other.Vertices)
            Vertices.Add(v with
            {
                At = Vector3.Transform(v.At * size, turn) + at,
                Normal = Vector3.TransformNormal(v.Normal, turn),
                Bone = (int)bone,
            });
        Indices.AddRange(other.Indices.Select(c => c + start));
        return this;
    }

    /// <summary>Copies the parts on some bones of another figure unchanged: a skin keeps its hero's weapon.</summary>
    public Sculpt CopyParts(Sculpt other, params Bone[] bones)
    {
        var moved = new Dictionary<int, int>();
        foreach (var index in other.Indices)
        {
            if (!bones.Contains((Bone)(int)other.Vertices[index].Bone)) continue; // all vertices of a part are on the same bone
            if (!moved.TryGetValue(index, out var newIndex))
            {
                moved[index] = newIndex = Vertices.Count;
                Vertices.Add(other.Vertices[index]);
            }
            Indices.Add(newIndex);
        }
        return this;
    }

    /// <summary>Merges vertices that nearly equal each other, because each one costs time whenever the model is drawn.</summary>
    public Sculpt Weld()
    {
        var kept = new Dictionary<Vertex, int>();
        var newIndices = new int[Vertices.Count];
        for (var i = 0; i < newIndices.Length; i++)
        {
            var vertex = Vertices[i];
            var alike = vertex with { At = Rounded(vertex.At, 2000), Normal = Rounded(vertex.Normal, 32), Colour = Rounded(vertex.Colour, 64) };
            if (!kept.TryGetValue(alike, out newIndices[i])) kept[alike] = newIndices[i] = i;
        }
        KeepOnly(Indices.Select(index => newIndices[index]).Chunk(3).Where(triangle => triangle.Distinct().Count() == 3));
        return this;

        static Vector3 Rounded(Vector3 value, float steps) => new(MathF.Round(value.X * steps), MathF.Round(value.Y * steps), MathF.Round(value.Z * steps));
    }

    /// <summary>Removes all triangles but these, and the vertices that are no longer used.</summary>
    internal void KeepOnly(IEnumerable<int[]> triangles)
    {
        var moved = new Dictionary<int, int>();
        var vertices = new List<Vertex>();
        var indices = new List<int>();
        foreach (var index in triangles.SelectMany(triangle => triangle))
        {
            if (!moved.TryGetValue(index, out var newIndex))
            {
                moved[index] = newIndex = vertices.Count;
                vertices.Add(Vertices[index]);
            }
            indices.Add(newIndex);
        }
        Vertices.Clear();
        Vertices.AddRange(vertices);
        Indices.Clear();
        Indices.AddRange(indices);
    }
}
