namespace Content;

/// <summary>
/// Positions, directions and rotations in words, as the figure itself would say them: Up(0.5f).Ahead(0.2f) is half a unit above the ground and 0.2 units ahead,
/// and head.Up(0.2f) is a bit above the head.
/// </summary>
public static class Directions
{
    public static Vector3 Left(float distance) => new(distance, 0, 0);
    public static Vector3 Right(float distance) => new(-distance, 0, 0);
    public static Vector3 Up(float distance) => new(0, distance, 0);
    public static Vector3 Down(float distance) => new(0, -distance, 0);
    public static Vector3 Ahead(float distance) => new(0, 0, distance);
    public static Vector3 Back(float distance) => new(0, 0, -distance);

    public static Vector3 Left(this Vector3 start, float distance) => start with { X = start.X + distance };
    public static Vector3 Right(this Vector3 start, float distance) => start with { X = start.X - distance };
    public static Vector3 Up(this Vector3 start, float distance) => start with { Y = start.Y + distance };
    public static Vector3 Down(this Vector3 start, float distance) => start with { Y = start.Y - distance };
    public static Vector3 Ahead(this Vector3 start, float distance) => start with { Z = start.Z + distance };
    public static Vector3 Back(this Vector3 start, float distance) => start with { Z = start.Z - distance };

    /// <summary>A direction from the middle of a ball to a point on its surface, in degrees. Toward() is its front, Toward(left: 90) its left side.</summary>
    public static Bearing Toward(float left = 0, float right = 0, float up = 0, float down = 0) => new(left - right, up - down);

    /// <summary>Rotation in degrees of something that stands upright: its top leans forward, back or to a side, and its front turns left or right.</summary>
    public static Vector3 Turned(float? forward = null, float? back = null, float? left = null, float? right = null, float? leanLeft = null,
        float? leanRight = null) => new(Difference(forward, back), Difference(left, right), Difference(leanRight, leanLeft));

    /// <summary>Rotation in degrees of a leg or an arm that hangs down: its lower end swings in these directions.</summary>
    public static Vector3 Swung(float? forward = null, float? back = null, float? left = null, float? right = null) =>
        new(Difference(back, forward), 0, Difference(left, right));

    // Keeps the sign of -0, which shows in the bytes of the files.
    private static float Difference(float? plus, float? minus) => minus == null ? plus ?? 0 : plus == null ? -minus.Value : plus.Value - minus.Value;
}

/// <summary>
/// The direction of a point on a ball, seen from its centre: an eye on a head, the root of a lock of hair, a spot on a shell. It is in degrees, and a type of
/// its own so that nobody takes it for a position. <see cref="Directions.Toward"/> makes it.
/// </summary>
/// <param name="Yaw">0 is ahead, 90 to the left, 180 behind.</param>
/// <param name="Pitch">Degrees above the horizon.</param>
public readonly record struct Bearing(float Yaw, float Pitch);
