namespace Engine;

/// <summary>Numbers as the battle needs them.</summary>
public static class Num
{
    public const float Epsilon = 1e-5f;

    /// <summary>The whole part; what has no place in an int becomes the smallest one.</summary>
    public static int ToInt(float value) => value is >= int.MinValue and < 2147483648f ? (int)value : int.MinValue;

    /// <summary>The nearest whole number; halves go to the even one.</summary>
    public static int Round(float value) => ToInt(MathF.Round(value));

    public static float Clamp01(float value) => value < 0 ? 0 : value > 1 ? 1 : value;

    /// <summary>A way with a length of 1; zero where it leads nowhere.</summary>
    public static Vector3 Direction(Vector3 way) => way.Length() is var length && length > Epsilon ? way / length : default;

    /// <summary>From an angle to another the short way round, in degrees from -180 to 180.</summary>
    public static float AngleBetween(float from, float to)
    {
        var way = (to - from) % 360;
        return way > 180 ? way - 360 : way < -180 ? way + 360 : way;
    }

    /// <summary>An angle brought into 0 to 360.</summary>
    public static float Turn360(float degrees)
    {
        var turned = degrees % 360;
        if (turned < 0) turned += 360;
        return turned >= 360 ? 0 : turned;
    }
}
