namespace Content;

/// <summary>Curves from which movements are made. The progress of a movement goes from 0 to 1.</summary>
public static class Motion
{
    /// <summary>Swings between -1 and 1, once in every whole turn: 0 at 0, 1 at a quarter, -1 at three quarters. MathF.Sin counts in radians.</summary>
    public static float Wave(float turns) => MathF.Sin(turns * MathF.Tau);

    /// <summary>Rises smoothly from 0 to 1 while the progress goes from <paramref name="from"/> to <paramref name="to"/>.</summary>
    public static float Ease(float progress, float from, float to)
    {
        progress = Math.Clamp((progress - from) / (to - from), 0, 1);
        return progress * progress * (3 - 2 * progress);
    }

    /// <summary>
    /// Rises from 0 to 1 between <paramref name="from"/> and <paramref name="full"/>, stays at 1 until <paramref name="fall"/>, and is 0 again at
    /// <paramref name="to"/>.
    /// </summary>
    public static float Plateau(float progress, float from, float full, float fall, float to) => Ease(progress, from, full) - Ease(progress, fall, to);

    /// <summary>Rises from 0 to 1 between <paramref name="from"/> and <paramref name="top"/>, and is 0 again at <paramref name="to"/>.</summary>
    public static float Peak(float progress, float from, float top, float to) => Plateau(progress, from, top, top, to);

    /// <summary>The height of a jump: rises from 0 to 1 halfway, and falls back to 0.</summary>
    public static float Arc(float progress, float from = 0, float to = 1) => MathF.Sin(Math.Clamp((progress - from) / (to - from), 0, 1) * MathF.PI);

    /// <summary>The timing of all monsters' blows, which players learn to read: they wind up until 0.5, strike at 0.6 and recover from 0.8 on.</summary>
    public static (float WindUp, float Hit) BlowTiming(float progress) =>
        (Plateau(progress, from: 0, full: 0.38f, fall: 0.50f, to: 0.60f), Plateau(progress, from: 0.50f, full: 0.60f, fall: 0.80f, to: 1));

    /// <summary>Factors for the size of a part: 1 leaves it as it is. The depth is the same as the width unless it is given.</summary>
    public static Vector3 Scaled(float width = 1, float height = 1, float? depth = null) => new(width, height, depth ?? width);

    /// <summary>A scale that makes a part flatter and wider by s, or taller and thinner if s is negative.</summary>
    public static Vector3 Squash(float s) => new(1 + s * 0.6f, 1 - s, 1 + s * 0.6f);
}
