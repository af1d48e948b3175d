namespace Content;

/// <summary>Curves from which movements are made; a is the progress of a movement, from 0 to 1.</summary>
public static class Motion
{
    /// <summary>A sine wave with a period of 1.</summary>
    public static float Sin(float t) => MathF.Sin(t * MathF.Tau);

    /// <summary>Rises smoothly from 0 to 1 while a goes from <paramref name="from"/> to <paramref name="to"/>.</summary>
    public static float Ease(float a, float from, float to)
    {
        a = Math.Clamp((a - from) / (to - from), 0, 1);
        return a * a * (3 - 2 * a);
    }

    /// <summary>Rises to 1 until <paramref name="full"/>, stays there, and falls back to 0 from <paramref name="fall"/> on.</summary>
    public static float Swell(float a, float from, float full, float fall, float to) => Ease(a, from, full) - Ease(a, fall, to);

    /// <summary>Rises to 1 and falls back to 0 at once.</summary>
    public static float Peak(float a, float from, float top, float to) => Swell(a, from, top, top, to);

    /// <summary>Up and down again, like something thrown.</summary>
    public static float Arc(float a, float from, float to) => MathF.Sin(Math.Clamp((a - from) / (to - from), 0, 1) * MathF.PI);

    /// <summary>The timing of all foes' blows, which players learn to read: they wind up until 0.5, strike at 0.6 and recover from 0.8 on.</summary>
    public static (float WindUp, float Hit) Blow(float a) => (Swell(a, 0, 0.38f, 0.50f, 0.60f), Swell(a, 0.50f, 0.60f, 0.80f, 1));

    /// <summary>A scale that makes a part flatter and wider by s, or taller and thinner if s is negative.</summary>
    public static Vector3 Squash(float s) => new(1 + s * 0.6f, 1 - s, 1 + s * 0.6f);
}
