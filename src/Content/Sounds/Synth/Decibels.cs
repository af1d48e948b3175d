namespace Content.Sounds;

/// <summary>Converts decibels to factors for samples.</summary>
public static class Decibels
{
    public static float ToGain(double decibels) => (float)Math.Pow(10, decibels / 20);
}
