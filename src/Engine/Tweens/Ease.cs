namespace Engine;

/// <summary>How a tween speeds up and slows down between its beginning and its end.</summary>
public enum Ease
{
    Linear,
    InQuad,
    OutQuad,
    InOutQuad,
    OutQuart,
    InOutQuart,
    OutSine,
    InBack,
    OutBack,
    OutBounce,
}

/// <summary>Computes the eases, also for movements that are not tweens.</summary>
public static class Eases
{
    /// <summary>Makes InBack and OutBack go a tenth beyond their ends.</summary>
    private const double Overshoot = 1.70158;

    /// <summary>Returns the share of the way that is covered after this share of the time, 1 for all of it.</summary>
    public static float At(this Ease ease, float share) => (float)At(ease, (double)share);

    internal static double At(Ease ease, double t) => ease switch
    {
        Ease.InQuad => t * t,
        Ease.OutQuad => t * (2 - t),
        Ease.InOutQuad => t < 0.5 ? 2 * t * t : 1 - 2 * (1 - t) * (1 - t),
        Ease.OutQuart => 1 - Math.Pow(1 - t, 4),
        Ease.InOutQuart => t < 0.5 ? 8 * Math.Pow(t, 4) : 1 - 8 * Math.Pow(1 - t, 4),
        Ease.OutSine => Math.Sin(t * Math.PI / 2),
        Ease.InBack => t * t * ((Overshoot + 1) * t - Overshoot),
        Ease.OutBack => 1 + (t - 1) * (t - 1) * ((Overshoot + 1) * (t - 1) + Overshoot),
        Ease.OutBounce => Bounce(t),
        _ => t,
    };

    /// <summary>Falls from 0 to 1 and bounces back three times: to 0.75, 0.9375 and 0.984375.</summary>
    private static double Bounce(double t) => t switch
    {
        < 1 / 2.75 => 7.5625 * t * t,
        < 2 / 2.75 => 7.5625 * (t - 1.5 / 2.75) * (t - 1.5 / 2.75) + 0.75,
        < 2.5 / 2.75 => 7.5625 * (t - 2.25 / 2.75) * (t - 2.25 / 2.75) + 0.9375,
        _ => 7.5625 * (t - 2.625 / 2.75) * (t - 2.625 / 2.75) + 0.984375,
    };
}
