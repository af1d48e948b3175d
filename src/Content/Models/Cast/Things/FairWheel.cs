namespace Content;

/// <summary>Helpers for the wheels at the fair, and for the board behind them. Both hang upright, face ahead and have their middle at the origin.</summary>
public static class FairWheel
{
    /// <summary>Radius of a wheel, half its thickness, and half the angle of one of its eight slices in degrees.</summary>
    public const float Radius = 1.45f, HalfDepth = 0.2f, HalfSliceAngle = 22.5f;

    /// <summary>Paints of everything at the fair.</summary>
    public static readonly Paint Ivory = Paint.Fade(top: "#FFF6E0", bottom: "#F2DDB8"), Scarlet = Paint.Fade(top: "#FF6A5A", bottom: "#D9304E");

    /// <summary>A point on a wheel: <paramref name="angle"/> degrees to the left of its top, <paramref name="radius"/> from its middle.</summary>
    public static Vector3 WheelPoint(float angle, float radius, float z) => Compass.ClockDirection(angle) * radius + Ahead(z);

    /// <summary>Adds a piece of a flat ring, its edges a little rounded. Without other values, it is as wide as a slice and as thick as the wheel.</summary>
    public static Sculpt Layer(this Sculpt s, float innerRadius, float outerRadius, float backZ = -HalfDepth, float frontZ = HalfDepth,
        float middleAngle = 0, float halfAngle = HalfSliceAngle)
    {
        var bevel = MathF.Min(0.03f, MathF.Min(outerRadius - innerRadius, frontZ - backZ) / 3);

        // The cross-section (distance from the middle of the wheel, z) is a rectangle without its four corners.
        Vector2[] crossSection =
        [
            new(innerRadius, backZ + bevel), new(innerRadius, frontZ - bevel),
            new(innerRadius + bevel, frontZ), new(outerRadius - bevel, frontZ),
            new(outerRadius, frontZ - bevel), new(outerRadius, backZ + bevel),
            new(outerRadius - bevel, backZ), new(innerRadius + bevel, backZ),
        ];
        var corners = crossSection.Length;
        var centre = new Vector2(innerRadius + outerRadius, backZ + frontZ) / 2;

        // The cross-section is repeated along the arc. At both ends a smaller copy, which stands out a little, rounds off the edge, and a copy without size
        // closes the end.
        const int firstFull = 2, lastFull = 10, last = 12;
        // A shell calls its function with shares from 0 to 1: around the cross-section, and along the arc.
        return s.Add(Solid.Shell((around, along) => PointAt(corner: (int)MathF.Round(around * corners) % corners, copy: (int)MathF.Round(along * last)),
            rootToTip: (_, _) => 0, sides: corners, steps: last), position: default, size: Vector3.One);

        Vector3 PointAt(int corner, int copy)
        {
            var end = copy < firstFull ? -1 : copy > lastFull ? 1 : 0; // 0 between the two ends
            var along = end != 0 ? end : (copy - firstFull) / (float)(lastFull - firstFull) * 2 - 1; // from -1 to 1
            var angle = middleAngle + halfAngle * along;
            var point = crossSection[corner];
            if (copy is 0 or last) point = centre;
            else if (end != 0) point += Vector2.Normalize(centre - point) * bevel * 0.6f;
            var standOut = Compass.ClockDirection(angle + 90) * (end * bevel * 0.35f);
            return WheelPoint(angle, radius: point.X, z: point.Y) + standOut;
        }
    }
}
