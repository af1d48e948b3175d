namespace Content.Sounds;

/// <summary>A note for an instrument: pitch in semitones (60 is middle c), seconds until it is released, and loudness from 0 to 1.</summary>
public readonly record struct Note(float Pitch, float Seconds, float Strength = 0.7f, uint Seed = 1)
{
    /// <summary>Frequency of middle c, in hertz.</summary>
    public const float MiddleC = 261.6f;

    public float Hertz => 440 * MathF.Pow(2, (Pitch - 69) / 12);

    /// <summary>Returns the factor that changes a frequency by a few cents, which are hundredths of a semitone.</summary>
    public static float Cents(float cents) => 1 + cents * 0.00057779f;
}
