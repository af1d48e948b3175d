namespace Content;

/// <summary>One of several ways out of a middle, all around: for hems, petals, crowns and fur.</summary>
public readonly record struct Spoke(int Index, float Yaw)
{
    public Vector3 Way => Compass.Way(Yaw);

    public Vector3 At(float far, float up) => Way * far + Vector3.UnitY * up;
}

/// <summary>Ways and turns from angles in degrees, and back.</summary>
public static class Compass
{
    private const float Degree = MathF.PI / 180;

    /// <summary>Yaw 0 is ahead (z), 90 to the left (x); pitch goes up.</summary>
    public static Vector3 Way(float yaw, float pitch = 0)
    {
        var (sinYaw, cosYaw) = MathF.SinCos(yaw * Degree);
        var (sinPitch, cosPitch) = MathF.SinCos(pitch * Degree);
        return new(sinYaw * cosPitch, sinPitch, cosYaw * cosPitch);
    }

    /// <summary>As a clock's hand on the wall: 0 points up, 90 to the left (x).</summary>
    public static Vector3 Dial(float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * Degree);
        return new(sin, cos, 0);
    }

    public static IEnumerable<Spoke> Spokes(int count, float first = 0) => Enumerable.Range(0, count)
        .Select(i => new Spoke(i, first + i * 360f / count));

    /// <summary>x nods forward, y looks to the left, z tilts.</summary>
    public static Matrix4x4 Turn(Vector3 degrees) => Matrix4x4.CreateFromYawPitchRoll(degrees.Y * Degree, degrees.X * Degree, degrees.Z * Degree);

    /// <summary>The same turn as a quaternion.</summary>
    public static Quaternion Rotation(Vector3 degrees) =>
        Quaternion.CreateFromYawPitchRoll(degrees.Y * Degree, degrees.X * Degree, degrees.Z * Degree);

    /// <summary>The way back from Turn: which degrees make this matrix.</summary>
    public static Vector3 Degrees(in Matrix4x4 m) => new Vector3(MathF.Asin(Math.Clamp(-m.M32, -1, 1)), MathF.Atan2(m.M31, m.M33),
        MathF.Atan2(m.M12, m.M22)) / Degree;

    /// <summary>The degrees that make an upright part grow along this way.</summary>
    public static Vector3 Toward(Vector3 way)
    {
        way = Vector3.Normalize(way);
        return new Vector3(MathF.Acos(Math.Clamp(way.Y, -1, 1)), MathF.Atan2(way.X, way.Z), 0) / Degree;
    }
}
