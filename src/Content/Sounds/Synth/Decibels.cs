namespace Content.Sounds;

/// <summary>Loudness as people count it.</summary>
public static class Decibels
{
    public static float ToGain(double decibels) => (float)Math.Pow(10, decibels / 20);

    public static double Of(double gain) => 20 * Math.Log10(Math.Max(gain, 1e-9));
}
