using System.Runtime.CompilerServices;

namespace Content;

/// <summary>
/// Builds a model out of parts such as balls and tubes. <see cref="On(Bone, Func{Vector3, float}?)"/> and <see cref="Use"/> apply to all parts that are added
/// after them.
/// </summary>
/// <remarks>
/// Positions and sizes are in units: a hero is 1.6 units high. They count from the ground between the feet, in the rest pose, and are written in the words of
/// <see cref="Directions"/>. All angles are in degrees. Steps and sides are numbers of segments: they decide how smooth a part is, and nothing else.
/// </remarks>
/// <param name="detail">Factor for the number of triangles: 1.4 for close-ups, 0.6 for a crowd.</param>
/// <param name="ink">Thickness of the ink lines that are drawn around all parts: 1 for figures, more for buildings, 0 for none.</param>
public sealed class Sculpt(float detail, float ink = 1)
{
    /// <param name="Bone">Number of the bone that moves the vertex, plus the share (0 to 1) by which the next bone moves it instead.</param>
    /// <param name="Shine">How shiny the surface is, from 0 to 1.</param>
    /// <param name="Glow">How much the surface glows by itself, from 0 to 1. At 1 no shadow darkens it.</param>
    /// <param name="Line">Factor for the thickness of the ink line around the part.</param>
    public record struct Vertex(Vector3 Position, Vector3 Normal, Vector3 Colour, float Bone, float Shine, float Glow, float Line)
    {
        public readonly Bone MainBone => (Bone)(int)Bone;

        public readonly float NextBoneShare => Bone % 1;
    }

    public readonly List<Vertex> Vertices = [];
    public readonly List<int> Indices = [];

    /// <summary>The point about which each bone turns.</summary>
    public readonly Vector3[] Pivots = new Vector3[Bones.Count];

    private Bone bone;
    private Func<Vector3, float>? bend;
    private Paint paint = "#FFFFFF";
    private float outline = 1;

    /// <summary>-1 while <see cref="BothSides"/> repeats parts for the right side, otherwise 1. Factor for x.</summary>
    private int mirror = 1;

    /// <summary>Whether the model appears small on the screen, as in battle: round shapes then need fewer steps.</summary>
    private bool IsSmall => detail < 0.8f;

    /// <summary>Adapts a number of steps or sides to the detail of the model.</summary>
    private int Scaled(int count, int min = 2) => Math.Max((int)MathF.Round(count * detail), Math.Min(count, min));

    /// <summary>
    /// Attaches the following parts to this bone. For a soft joint, <paramref name="bend"/> returns the share (0 to 1) by which a point follows the next
    /// bone instead: see <see cref="Bend"/>.
    /// </summary>
    public Sculpt On(Bone bone, Func<Vector3, float>? bend = null)
    {
        this.bone = Mirrored(bone);
        this.bend = bend;
        return this;
    }

    /// <summary>Attaches the following parts to this bone, and sets the point about which it turns.</summary>
    public Sculpt On(Bone bone, Vector3 pivot) => On(bone).Pivot(bone, pivot);

    /// <summary>Sets the point about which this bone turns.</summary>
    public Sculpt Pivot(Bone bone, Vector3 position)
    {
        Pivots[(int)Mirrored(bone)] = Mirrored(position);
        return this;
    }

    /// <summary>Sets the paint of the following parts: a colour such as "#FF6A2A", or one of the methods of <see cref="Paint"/>.</summary>
    /// <param name="outline">Thickness of the ink line that is drawn around these parts: 1 is normal, 0 is none, for eyes and other small details.</param>
    public Sculpt Use(Paint paint, float outline = 1)
    {
        this.paint = paint;
        this.outline = outline;
        return this;
    }

    /// <summary>Adds an oval or a rounded box with this width, height and depth.</summary>
    /// <param name="position">Its centre.</param>
    /// <param name="rotation">Rotation about its centre, such as Turned(forward: 20).</param>
    /// <param name="box">How much it looks like a box: 0 is a ball, 1 a box with soft edges, 0.2 a ball with slightly flat sides.</param>
    /// <param name="taper">Share by which the top is wider than the middle, and the bottom narrower. Below 0, the bottom is wider, as on a pear.</param>
    /// <param name="steps">Number of segments along each of its six sides. Without it, large balls get more than small ones.</param>
    public Sculpt Ball(Vector3 position, float width, float height, float depth, Vector3 rotation = default, float box = 0, float taper = 0,
        int? steps = null) => Ball(position, new Vector3(width, height, depth) / 2, rotation, box, taper, steps);

    /// <summary>Adds a ball.</summary>
    public Sculpt Ball(Vector3 position, float radius, int? steps = null) => Ball(position, new Vector3(radius), steps: steps);

    /// <inheritdoc cref="Ball(Vector3, float, float, float, Vector3, float, float, int?)"/>
    public Sculpt Ball(Oval oval, int? steps = null, float box = 0, float taper = 0, Vector3 rotation = default) =>
        Ball(oval.Centre, oval.Radii, rotation, box, taper, steps);

    /// <summary>Adds an oval with these radii.</summary>
    private Sculpt Ball(Vector3 position, Vector3 radii, Vector3 rotation = default, float box = 0, float taper = 0, int? steps = null)
    {
        var defaultSteps = MathF.Max(radii.X, MathF.Max(radii.Y, radii.Z)) switch
        {
            < 0.06f => 3,
            < 0.14f => 4,
            _ => 5,
        };
        return Add(Solid.Ball(box, Scaled(steps ?? defaultSteps)), position, radii, rotation, taper);
    }

    /// <inheritdoc cref="Solid.Tube"/>
    public Sculpt Tube(Vector3[] path, float[] radii, float thickness = 1, Vector3 up = default, int sides = 8, int? steps = null)
    {
        var scaledSteps = Scaled(steps ?? (path.Length == 2 ? 1 : 4), 1);
        return Add(Solid.Tube(Array.ConvertAll(path, Mirrored), radii, thickness, Mirrored(up), Scaled(sides, 5), scaledSteps), default, Vector3.One);
    }

    /// <summary>Adds a smooth tube through these points, from its root to its tip: limbs, horns, tails, locks of hair.</summary>
    /// <param name="path">The points, each with the radius of the tube there. If the last radius is below 0.02, the tube ends in a tip.</param>
    /// <param name="thickness">1 is round, less is flat like a ribbon: factor for the radii along <paramref name="up"/>.</param>
    /// <param name="up">The direction in which a flat tube is thin.</param>
    /// <param name="sides">Number of segments around the tube.</param>
    /// <param name="steps">Number of segments between two points. Without it, a curve has 4 and a straight tube 1.</param>
    public Sculpt Tube((Vector3 at, float radius)[] path, float thickness = 1, Vector3 up = default, int sides = 8, int? steps = null) =>
        Tube(Array.ConvertAll(path, p => p.at), Array.ConvertAll(path, p => p.radius), thickness, up, sides, steps);

    /// <summary>Adds a round part such as a skirt, a hat or a bowl: its profile turns about the y axis. Models for battle do not smooth the profile.</summary>
    /// <param name="profile">Points of the outline: x is the distance from the axis, y the height.</param>
    /// <param name="position">The origin of the profile.</param>
    /// <param name="rotation">Angles in degrees: x nods forward, y turns to the left, z tilts to the side.</param>
    /// <param name="sides">Number of segments around the axis.</param>
    /// <param name="steps">Number of segments between two points of the profile.</param>
    /// <param name="size">Factors for the three axes.</param>
    [OverloadResolutionPriority(1)] // otherwise "new(...)" could mean either overload
    public Sculpt Lathe(Vector2[] profile, Vector3 position = default, Vector3 rotation = default, int sides = 16, int steps = 2, Vector3? size = null) =>
        Add(Solid.Lathe(profile, Scaled(sides, 6), IsSmall ? 1 : steps), position, size ?? Vector3.One, rotation);

    /// <summary>Adds a round part such as a skirt, a hat or a bowl, which has these radii at these heights.</summary>
    public Sculpt Lathe((float radius, float height)[] profile, Vector3 position = default, Vector3 rotation = default, int sides = 16, int steps = 2,
        Vector3? size = null) => Lathe(Array.ConvertAll(profile, p => new Vector2(p.radius, p.height)), position, rotation, sides, steps, size);

    /// <inheritdoc cref="Solid.Plate"/>
    public Sculpt Plate(Vector2[] outline, float halfThickness, Vector3 position, Vector3 rotation = default, Vector2 ridgeStart = default,
        Vector2 ridgeEnd = default, bool isSharp = false, float size = 1) =>
        Add(Solid.Plate(Array.ConvertAll(outline, Mirrored), halfThickness, Mirrored(ridgeStart), Mirrored(ridgeEnd), isSharp, !IsSmall), position, new(size),
            rotation, flatShade: isSharp);

    /// <inheritdoc cref="Solid.Shell"/>
    public Sculpt Shell(Func<float, float, Vector3> shape, Func<float, float, float> rootToTip, int sides = 24, int steps = 12) =>
        Add(Solid.Shell((around, up) => Mirrored(shape(around, up)), rootToTip, Scaled(sides), Scaled(steps)), default, Vector3.One);

    /// <inheritdoc cref="Solid.Cloth"/>
    public Sculpt Cloth(Func<float, float, Vector3> shape, float halfThickness = 0.025f, int columns = 8, int rows = 8) =>
        Add(Solid.Cloth((across, down) => Mirrored(shape(across, down)), halfThickness, Scaled(columns), Scaled(rows)), default, Vector3.One);

    /// <summary>Adds a small flat oval on the surface of a larger one, for eyes, cheeks, spots and scales.</summary>
    /// <param name="ground">The larger oval, such as a head.</param>
    /// <param name="toward">Where the spot lies, seen from the centre, such as Toward(left: 20, up: 10). The middle of a face is Toward().</param>
    /// <param name="roll">Degrees by which the spot turns on the surface.</param>
    /// <param name="lift">Distance by which the spot is moved out of the surface.</param>
    public Sculpt Spot(Oval ground, Bearing toward, float width, float height, float thickness, float roll = 0, float lift = 0, int steps = 3)
    {
        var (yaw, pitch) = toward;
        var offset = Compass.Direction(yaw, pitch);
        var position = ground + offset * ground.Radii + Vector3.Normalize(offset / ground.Radii) * lift;
        return Ball(position, width, height, thickness, new(-pitch, yaw, roll), steps: steps);
    }

    /// <summary>
    /// Adds parts on both sides: the action describes those on the model's left, and they are repeated on its right as in a mirror, on the bones there.
    /// Copies of other sculpts are not mirrored.
    /// </summary>
    public Sculpt BothSides(Action parts)
    {
        var (centreBone, centreBend, centrePaint, centreOutline) = (bone, bend, paint, outline);
        foreach (var side in new[] { 1, -1 })
        {
            mirror = side;
            (bone, bend, paint, outline) = (centreBone, centreBend, centrePaint, centreOutline);
            parts();
        }
        mirror = 1;
        (bone, bend) = (centreBone, centreBend);
        return this;
    }

    /// <summary>
    /// Calls the action for the left side (1), then for the right side (-1), and mirrors nothing: light falls on both eyes from the same direction, and claws
    /// or the points of a cloth follow each other from right to left on both sides. Where this does not matter, use <see cref="BothSides"/>.
    /// </summary>
    public Sculpt ForEachSide(Action<float> side)
    {
        side(1);
        side(-1);
        return this;
    }

    private Bone Mirrored(Bone bone) => mirror < 0 ? Bones.Opposite(bone) : bone;

    private Vector2 Mirrored(Vector2 position) => position with { X = position.X * mirror };

    private Vector3 Mirrored(Vector3 position) => position with { X = position.X * mirror };

    /// <summary>
    /// Adds a solid: scales it, turns it by these degrees, moves it to the position and paints it. Unlike the other parts, it has the same number of segments
    /// in every detail.
    /// </summary>
    /// <param name="taper">Share by which the solid becomes wider for each unit of its height, before it is scaled.</param>
    /// <param name="flatShade">Whether each triangle is flat, as on a cut gem, and has the top colour of the paint. Otherwise the surface looks smooth.</param>
    /// <param name="outline">Thickness of the ink line, if it differs from that of the paint.</param>
    public Sculpt Add(Solid solid, Vector3 position, Vector3 size, Vector3 rotation = default, float taper = 0, bool flatShade = false, float? outline = null)
    {
        var transform = Matrix4x4.CreateScale(size) * Compass.RotationMatrix(new(rotation.X, rotation.Y * mirror, rotation.Z * mirror))
            * Matrix4x4.CreateTranslation(Mirrored(position));
        var points = solid.Points.ConvertAll(p => Vector3.Transform(p with { X = p.X * (1 + taper * p.Y), Z = p.Z * (1 + taper * p.Y) }, transform));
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

        // Smooth normals: triangles that meet in a point share its normal. Points with the same key count as one.
        static (int, int, int) Key(Vector3 p) => ((int)MathF.Round(p.X * 4000), (int)MathF.Round(p.Y * 4000), (int)MathF.Round(p.Z * 4000));
        var normalSums = new Dictionary<(int, int, int), Vector3>();
        var faceNormals = new Vector3[points.Count];
        for (var i = 0; i < indices.Count; i += 3)
        {
            Vector3 a = points[indices[i]], b = points[indices[i + 1]], c = points[indices[i + 2]];
            var normal = Vector3.Cross(b - a, c - a);
            foreach (var index in new[] { indices[i], indices[i + 1], indices[i + 2] })
            {
                faceNormals[index] = normal;
                normalSums[Key(points[index])] = normalSums.GetValueOrDefault(Key(points[index])) + normal;
            }
        }

        float bottom = solid.Points.Min(p => p.Y), top = solid.Points.Max(p => p.Y);
        var start = Vertices.Count;
        for (var i = 0; i < points.Count; i++)
        {
            var sum = flatShade ? faceNormals[i] : normalSums.GetValueOrDefault(Key(points[i]));
            var normal = Vector3.Normalize(sum + new Vector3(0, 1e-9f, 0)); // never 0, which has no direction
            var height = flatShade ? 1 : paint.RunsToTip && solid.RootToTip.Count > 0 ? solid.RootToTip[i]
                : (solid.Points[i].Y - bottom) / MathF.Max(top - bottom, 1e-5f);
            var colour = Vector3.Lerp(paint.Bottom, paint.Top, height);
            var joint = (int)bone + Math.Clamp(bend?.Invoke(points[i]) ?? 0, 0, 0.999f);
            Vertices.Add(new(points[i], normal, colour, joint, paint.Shine, paint.Glow, ink * (outline ?? this.outline)));
        }
        Indices.AddRange(indices.Select(index => index + start));
        return this;
    }

    /// <summary>Adds a copy of another sculpt: scaled, turned and moved to the position. All of it belongs to one bone.</summary>
    public Sculpt AddCopy(Sculpt other, Vector3 position, Matrix4x4 rotation, Bone bone = Bone.Root, float size = 1)
    {
        var start = Vertices.Count;
        foreach (var v in other.Vertices)
            Vertices.Add(v with
            {
                Position = Vector3.Transform(v.Position * size, rotation) + position,
                Normal = Vector3.TransformNormal(v.Normal, rotation),
                Bone = (int)bone,
            });
        Indices.AddRange(other.Indices.Select(c => c + start));
        return this;
    }

    /// <summary>Copies the parts of another figure that are on these bones: a skin keeps its hero's weapon.</summary>
    public Sculpt CopyParts(Sculpt other, params Bone[] bones)
    {
        var newIndices = new Dictionary<int, int>();
        foreach (var index in other.Indices)
        {
            if (!bones.Contains(other.Vertices[index].MainBone)) continue; // all vertices of a part are on the same bone
            if (!newIndices.TryGetValue(index, out var newIndex))
            {
                newIndices[index] = newIndex = Vertices.Count;
                Vertices.Add(other.Vertices[index]);
            }
            Indices.Add(newIndex);
        }
        return this;
    }

    /// <summary>Merges vertices that are nearly equal, because each vertex costs time whenever the model is drawn.</summary>
    public Sculpt Weld()
    {
        var kept = new Dictionary<Vertex, int>();
        var newIndices = new int[Vertices.Count];
        for (var i = 0; i < newIndices.Length; i++)
        {
            var vertex = Vertices[i];
            var alike = vertex with { Position = Rounded(vertex.Position, 2000), Normal = Rounded(vertex.Normal, 32), Colour = Rounded(vertex.Colour, 64) };
            if (!kept.TryGetValue(alike, out newIndices[i])) kept[alike] = newIndices[i] = i;
        }
        KeepOnly(Indices.Select(index => newIndices[index]).Chunk(3).Where(triangle => triangle.Distinct().Count() == 3));
        return this;

        static Vector3 Rounded(Vector3 value, float steps) => new(MathF.Round(value.X * steps), MathF.Round(value.Y * steps), MathF.Round(value.Z * steps));
    }

    /// <summary>Removes all triangles but these, and the vertices that are no longer used.</summary>
    internal void KeepOnly(IEnumerable<int[]> triangles)
    {
        var newIndices = new Dictionary<int, int>();
        var vertices = new List<Vertex>();
        var indices = new List<int>();
        foreach (var index in triangles.SelectMany(triangle => triangle))
        {
            if (!newIndices.TryGetValue(index, out var newIndex))
            {
                newIndices[index] = newIndex = vertices.Count;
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
