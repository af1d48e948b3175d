namespace Content.Sounds;

/// <summary>What an instrument is asked to play: pitch in half-tones (60 = middle c), seconds until it is let go, loudness from 0 to 1.</summary>
public readonly record struct Note(float Pitch, float Seconds, float Loud = 0.7f, uint Seed = 1)
{
    public float Hertz => 440 * MathF.Pow(2, (Pitch - 69) / 12);

    /// <summary>What a pitch is multiplied by to move it a few hundredths of a half-tone.</summary>
    public static float Cents(float cents) => 1 + cents * 0.00057779f;
}
