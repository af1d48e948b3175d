namespace Client;

/// <summary>
/// Overlap tests between the hit shapes of bullets and the bodies of units, and the sine table that makes them fast, from which the class has its
/// name. Rotations are in radians; a body is a box of the given size, centred on the position of its unit. Cylinders, rings and fans also hit
/// bodies that are a little outside.
/// </summary>
public static class FastTrig
{
    private const int Steps = 4096;
    private const float FullTurn = MathF.Tau, QuarterTurn = FullTurn / 4, Radian = FullTurn / 360, StepsPerRadian = Steps / FullTurn;

    private static readonly float[] Sines = BuildTable();

    /// <summary>Looks up a sine. Angles below 0 are counted back from the end of the table.</summary>
    public static float Sin(float angle) =>
        Sines[angle >= 0 ? Num.ToInt(angle * StepsPerRadian) % Steps : Steps - 1 - (int)(-angle * StepsPerRadian % Steps)];

    public static float Cos(float angle) => Sin(angle + QuarterTurn);

    /// <summary>Distance from the point p to the line segment from a to b.</summary>
    public static float SegmentDistance(float px, float py, float ax, float ay, float bx, float by)
    {
        var point = new Vector2(px, py);
        var from = new Vector2(ax, ay);
        var offset = new Vector2(bx - ax, by - ay);
        var square = offset.LengthSquared();
        var share = square == 0 ? 0 : Num.Clamp01(Vector2.Dot(point - from, offset) / square);
        return Vector2.Distance(from + offset * share, point);
    }

    public static bool SphereOverlapsBox(Vector3 centre, float radius, Vector3 box, Quaternion boxRotation, Vector3 halfSize)
    {
        var offset = Vector3.Transform(centre - box, Quaternion.Conjugate(boxRotation));
        return Vector3.DistanceSquared(offset, Vector3.Clamp(offset, -halfSize, halfSize)) <= radius * radius;
    }

    /// <summary>
    /// Whether two rectangles on the ground overlap, whatever their height. Bodies that only touch the edge do not count. Since only the sides of the first
    /// rectangle are tested, bodies close to one of its corners may count as well.
    /// </summary>
    public static bool RectOverlapsRect(Vector3 centre, float yaw, Vector3 size, Vector3 box, float boxYaw, Vector3 boxSize)
    {
        var first = new Rect(centre, yaw, size);
        var second = new Rect(box, boxYaw, boxSize);
        var reach = first.Extent + second.Extent;
        if (MathF.Abs(centre.X - box.X) > reach.X || MathF.Abs(centre.Z - box.Z) > reach.Y) return false;

        Span<Vector2> corners = [second.Corner(0), second.Corner(1), second.Corner(2), second.Corner(3)];
        for (var i = 0; i < 4; i++)
        {
            if (AreOutside(corners, first.Corner(i), first.Corner((i + 1) % 4))) return false;
        }
        return true;
    }

    /// <summary>Ignores the height. Generous: bodies a little outside the circle count as hit.</summary>
    public static bool CylinderOverlapsBox(Vector3 centre, float radius, Vector3 box, float boxYaw, Vector3 boxSize)
    {
        var x = centre.X - box.X;
        var z = centre.Z - box.Z;
        if (x == 0 && z == 0) return true;
        var sin = Sin(-boxYaw);
        var cos = Cos(-boxYaw);
        // Width and length can be swapped here, because all bodies are square.
        return MathF.Abs(x * cos + z * sin) <= boxSize.Z + radius && MathF.Abs(z * cos - x * sin) <= boxSize.X + radius;
    }

    /// <summary>Whether a body reaches into a ring. Only this test takes bodies to stand on the position of their unit.</summary>
    public static bool RingOverlapsBox(Vector3 centre, float innerRadius, float outerRadius, float height, Vector3 box, Vector3 boxSize)
    {
        if (box.Y > centre.Y + height || centre.Y > box.Y + boxSize.Y) return false;
        var distance = Vector3.Distance(box, centre);
        var bodyWidth = MathF.Min(boxSize.X, boxSize.Z);
        return distance + bodyWidth >= innerRadius && distance - bodyWidth <= outerRadius;
    }

    /// <summary>Whether a body reaches into a sector of a circle, whatever their height.</summary>
    /// <param name="centre">Tip of the fan.</param>
    /// <param name="yaw">Direction of the fan, in radians.</param>
    /// <param name="radius">Radius of the fan.</param>
    /// <param name="startAngle">First edge of the fan, in degrees to the right of its direction.</param>
    /// <param name="endAngle">Last edge of the fan, in degrees to the right of its direction.</param>
    /// <param name="box">Position of the body.</param>
    /// <param name="boxSize">Size of the body.</param>
    public static bool FanOverlapsBox(Vector3 centre, float yaw, float radius, float startAngle, float endAngle, Vector3 box, Vector3 boxSize)
    {
        var x = box.X - centre.X;
        var z = box.Z - centre.Z;
        var sin = Sin(yaw);
        var cos = Cos(yaw);
        var forward = x * sin + z * cos;
        var right = x * cos - z * sin;
        var distance = MathF.Sqrt(forward * forward + right * right);
        var bodyWidth = MathF.Min(boxSize.X, boxSize.Z);
        if (distance > radius + bodyWidth) return false;
        if (distance <= bodyWidth) return true;

        var start = startAngle * Radian;
        var end = endAngle * Radian;
        var middle = (start + end) / 2;
        var halfAngle = (end - start) / 2;
        if ((forward * Cos(middle) + right * Sin(middle)) / distance >= Cos(halfAngle)) return true;
        return SegmentDistance(forward, right, 0, 0, radius * Cos(start), radius * Sin(start)) <= bodyWidth
            || SegmentDistance(forward, right, 0, 0, radius * Cos(end), radius * Sin(end)) <= bodyWidth;
    }

    private static bool AreOutside(ReadOnlySpan<Vector2> points, Vector2 from, Vector2 to)
    {
        var edge = to - from;
        foreach (var point in points)
        {
            if (edge.X * (point.Y - from.Y) - edge.Y * (point.X - from.X) < 0) return false;
        }
        return true;
    }

    private static float[] BuildTable()
    {
        var sines = new float[Steps];
        for (var i = 0; i < Steps; i++) sines[i] = MathF.Sin(i * FullTurn / Steps);
        return sines;
    }

    /// <summary>A rotated rectangle on the ground. Its points consist of x and z.</summary>
    private readonly struct Rect(Vector3 centre, float yaw, Vector3 size)
    {
        private readonly float halfWidth = size.X / 2, halfLength = size.Z / 2, sin = Sin(yaw), cos = Cos(yaw);

        /// <summary>Half the size of the axis-aligned bounding box.</summary>
        public Vector2 Extent => new(
            MathF.Abs(halfLength * sin) + MathF.Abs(halfWidth * cos), MathF.Abs(halfLength * cos) + MathF.Abs(halfWidth * sin));

        /// <summary>Returns a corner by its index, 0 to 3: clockwise from the front right.</summary>
        public Vector2 Corner(int index)
        {
            var side = index < 2 ? halfWidth : -halfWidth;
            var forward = index is 0 or 3 ? halfLength : -halfLength;
            return new Vector2(centre.X + side * cos + forward * sin, centre.Z - side * sin + forward * cos);
        }
    }
}
