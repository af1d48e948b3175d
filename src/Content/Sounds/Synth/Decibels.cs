namespace Content.Sounds;

/// <summary>Loudness as people count it.</summary>
public static class Decibels
{
    public static float ToGain(double decibels) => (float)Math.Pow(10, decibels / 20);
}
