namespace Content;

/// <summary>The curves that movements are made of; a is how far a movement has come, 0 to 1.</summary>
public static class Motion
{
    /// <summary>One whole swing for each whole t.</summary>
    public static float Sin(float t) => MathF.Sin(t * MathF.Tau);

    /// <summary>0 before from, 1 after to, soft in between.</summary>
    public static float Ease(float a, float from, float to)
    {
        a = Math.Clamp((a - from) / (to - from), 0, 1);
        return a * a * (3 - 2 * a);
    }

    /// <summary>Swells to 1, stays, and falls back to 0.</summary>
    public static float Swell(float a, float from, float full, float fall, float to) => Ease(a, from, full) - Ease(a, fall, to);

    /// <summary>Swells to 1 and falls back at once.</summary>
    public static float Peak(float a, float from, float top, float to) => Swell(a, from, top, top, to);

    /// <summary>Up and down again, like something thrown.</summary>
    public static float Arc(float a, float from, float to) => MathF.Sin(Math.Clamp((a - from) / (to - from), 0, 1) * MathF.PI);

    /// <summary>All foes' blows keep one beat that players learn to read: they wind up until 0.5, strike at 0.6, recover from 0.8 on.</summary>
    public static (float Wind, float Hit) Blow(float a) => (Swell(a, 0, 0.38f, 0.50f, 0.60f), Swell(a, 0.50f, 0.60f, 0.80f, 1));

    /// <summary>Flatter and wider by s; below zero taller and thinner.</summary>
    public static Vector3 Squash(float s) => new(1 + s * 0.6f, 1 - s, 1 + s * 0.6f);
}
