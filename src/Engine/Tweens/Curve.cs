namespace Engine;

/// <summary>A point of a curve, and the slope of the curve there.</summary>
public readonly record struct CurveKey(float Time, float Value, float Slope = 0);

/// <summary>A smooth line through its keys, constant before the first and after the last.</summary>
public sealed class Curve(params CurveKey[] keys)
{
    public float At(float time)
    {
        if (keys.Length == 0) return 0;
        if (time <= keys[0].Time) return keys[0].Value;
        for (var i = 1; i < keys.Length; i++)
        {
            if (time < keys[i].Time) return Between(keys[i - 1], keys[i], time);
        }
        return keys[^1].Value;
    }

    private static float Between(CurveKey from, CurveKey to, float time)
    {
        // Cubic Hermite interpolation: passes through both keys with their slopes.
        var span = to.Time - from.Time;
        var t = (time - from.Time) / span;
        var t2 = t * t;
        var t3 = t * t * t;
        return from.Value * (2 * t3 - 3 * t2 + 1) + from.Slope * span * (t3 - 2 * t2 + t) + to.Value * (3 * t2 - 2 * t3) + to.Slope * span * (t3 - t2);
    }
}
