namespace Content.Sounds;

/// <summary>An instrument, which computes the sound of notes. Its properties also say where it stands in the mix.</summary>
public abstract record Instrument
{
    /// <summary>Octave of the notes without ' or , in tunes. Middle c is in octave 4.</summary>
    public int Octave { get; init; } = 4;

    /// <summary>The c with which its octave begins, as the pitch of a <see cref="Note"/>.</summary>
    public int FirstPitch => 12 * Octave + 12;

    /// <summary>Pitch around which the instrument plays chords, in semitones above the c of its octave.</summary>
    public int Middle { get; init; } = 3;

    /// <summary>Stereo position from left (-1) to right (1).</summary>
    public float Pan { get; init; }

    /// <summary>How much of the sound goes into the reverb, the echo and the chorus, from 0 to 1.</summary>
    public float ReverbLevel { get; init; } = 0.2f;
    public float EchoLevel { get; init; }
    public float ChorusLevel { get; init; }

    /// <summary>Seconds between the notes of a chord that is strummed, as on a guitar.</summary>
    public float Strum { get; init; }

    /// <summary>Number of samples after which envelopes and filters are updated.</summary>
    protected const int Block = 16;

    private float gain;

    /// <summary>Factor that gives all instruments the same loudness, so that marks such as p and f mean the same for each.</summary>
    public float Gain => gain > 0 ? gain : gain = Decibels.ToGain(-20 - Loudness.Peak(Play(new Note(FirstPitch + 7, Seconds: 0.6f))));

    /// <summary>Writes the sound of a note to the start of a clip, and returns its number of samples.</summary>
    public abstract int Play(Note note, StereoSound clip);

    public StereoSound Play(Note note)
    {
        var clip = StereoSound.Of(note.Seconds + 4);
        return clip.First(Play(note, clip));
    }

    /// <summary>Returns the volumes of a note on the left and on the right, for instruments with low notes on the left and high ones on the right.</summary>
    protected (float Left, float Right) SidesOf(Note note, float spread)
    {
        var side = Math.Clamp((note.Pitch - FirstPitch - 12) / 24 * spread, -0.8f, 0.8f);
        return (MathF.Sqrt(1 - side), MathF.Sqrt(1 + side));
    }

    protected static int Samples(float seconds, StereoSound clip) => Math.Min((int)(seconds * StereoSound.Rate), clip.Length);
}
