namespace Content;

/// <summary>One of several directions that are spread evenly around the y axis: for hems, petals, crowns and fur.</summary>
public readonly record struct Spoke(int Index, float Yaw)
{
    public Vector3 Direction => Compass.Direction(Yaw);

    /// <summary>The point in this direction, at this distance from the y axis.</summary>
    public Vector3 At(float radius, float height) => Compass.PointAt(Yaw, radius, height);
}

/// <summary>Converts angles in degrees to directions and rotations, and back.</summary>
public static class Compass
{
    private const float Degree = MathF.PI / 180;

    /// <summary>The direction with this yaw (0 is ahead, z; 90 is to the left, x) and this pitch above the horizon.</summary>
    public static Vector3 Direction(float yaw, float pitch = 0)
    {
        var (sinYaw, cosYaw) = MathF.SinCos(yaw * Degree);
        var (sinPitch, cosPitch) = MathF.SinCos(pitch * Degree);
        return new(sinYaw * cosPitch, sinPitch, cosYaw * cosPitch);
    }

    /// <summary>The point in the direction of this yaw, at this distance from the y axis.</summary>
    public static Vector3 PointAt(float yaw, float radius, float height) => Direction(yaw) * radius + Vector3.UnitY * height;

    /// <summary>A direction in the plane of x and y, like the hand of a clock: 0 is up, 90 to the left (x).</summary>
    public static Vector3 ClockDirection(float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * Degree);
        return new(sin, cos, 0);
    }

    /// <summary>Returns this number of directions, spread evenly around the y axis.</summary>
    public static IEnumerable<Spoke> Spokes(int count, float firstYaw = 0) => Enumerable.Range(0, count)
        .Select(i => new Spoke(i, firstYaw + i * 360f / count));

    /// <summary>Rotation matrix from degrees: x nods forward, y looks to the left, z tilts to the side.</summary>
    public static Matrix4x4 RotationMatrix(Vector3 degrees) => Matrix4x4.CreateFromYawPitchRoll(degrees.Y * Degree, degrees.X * Degree, degrees.Z * Degree);

    /// <summary>The same rotation as a quaternion.</summary>
    public static Quaternion Rotation(Vector3 degrees) =>
        Quaternion.CreateFromYawPitchRoll(degrees.Y * Degree, degrees.X * Degree, degrees.Z * Degree);

    /// <summary>The reverse of <see cref="RotationMatrix"/>: converts a matrix to degrees.</summary>
    public static Vector3 Degrees(in Matrix4x4 m) => new Vector3(MathF.Asin(Math.Clamp(-m.M32, -1, 1)), MathF.Atan2(m.M31, m.M33),
        MathF.Atan2(m.M12, m.M22)) / Degree;

    /// <summary>The degrees that turn an upright part (along y) into this direction.</summary>
    public static Vector3 RotationTo(Vector3 direction)
    {
        direction = Vector3.Normalize(direction);
        return new Vector3(MathF.Acos(Math.Clamp(direction.Y, -1, 1)), MathF.Atan2(direction.X, direction.Z), 0) / Degree;
    }
}
