namespace Engine;

/// <summary>Rounding, directions and angles in the way that the rules of battles need them.</summary>
public static class Num
{
    public const float Epsilon = 1e-5f;

    /// <summary>Cuts off the fraction. A value that does not fit into an int becomes <see cref="int.MinValue"/>.</summary>
    public static int ToInt(float value) => value is >= int.MinValue and < 2147483648f ? (int)value : int.MinValue;

    /// <summary>Returns the nearest whole number. Halves are rounded to the even one.</summary>
    public static int Round(float value) => ToInt(MathF.Round(value));

    public static float Clamp01(float value) => value < 0 ? 0 : value > 1 ? 1 : value;

    /// <summary>Returns the vector with a length of 1, or zero when it has almost no length.</summary>
    public static Vector3 Direction(Vector3 offset) => offset.Length() is var length && length > Epsilon ? offset / length : default;

    /// <summary>Returns how far one angle is from another the short way round, in degrees from -180 to 180.</summary>
    public static float AngleBetween(float from, float to)
    {
        var difference = (to - from) % 360;
        return difference > 180 ? difference - 360 : difference < -180 ? difference + 360 : difference;
    }

    /// <summary>Returns the same angle in the range from 0 up to, but without, 360 degrees.</summary>
    public static float WrapAngle(float degrees)
    {
        var turned = degrees % 360;
        if (turned < 0) turned += 360;
        return turned >= 360 ? 0 : turned;
    }
}
