namespace Content.Sounds;

/// <summary>A note for an instrument: pitch in semitones (60 is middle c), seconds until it is released, and strength from 0 to 1.</summary>
/// <param name="Pitch">Pitch in semitones. 60 is middle c.</param>
/// <param name="Seconds">Seconds until the note is released. Then it fades.</param>
/// <param name="Strength">How strongly the note is played, from 0 to 1. Strong notes are louder, and most instruments also sound brighter.</param>
/// <param name="Seed">Seed of everything random in the note, such as the noise of breath. Notes with different seeds do not sound exactly the same.</param>
public readonly record struct Note(float Pitch, float Seconds, float Strength = Note.UsualStrength, uint Seed = 1)
{
    /// <summary>The strength at which an instrument sounds as its properties say. Stronger notes are brighter, weaker ones duller.</summary>
    public const float UsualStrength = 0.7f;

    /// <summary>Frequency of middle c, in hertz.</summary>
    public const float MiddleC = 261.6f;

    public float Hertz => 440 * MathF.Pow(2, (Pitch - 69) / 12);

    /// <summary>Returns the factor that changes a frequency by a few cents, which are hundredths of a semitone.</summary>
    public static float Cents(float cents) => 1 + cents * 0.00057779f; // close enough to 2 ^ (cents / 1200) for a few of them
}
