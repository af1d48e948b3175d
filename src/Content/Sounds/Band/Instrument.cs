namespace Content.Sounds;

/// <summary>Something that plays notes, and its place on the stage.</summary>
public abstract record Instrument
{
    /// <summary>Octave of a plain c in tunes; 4 is the one of middle c.</summary>
    public int Octave { get; init; } = 4;

    /// <summary>Where its chords lie, in half-tones above that c.</summary>
    public int Middle { get; init; } = 3;

    /// <summary>Place from left (-1) to right (1).</summary>
    public float Pan { get; init; }

    /// <summary>How much of it goes to the hall, the echo and the chorus.</summary>
    public float Hall { get; init; } = 0.2f;
    public float Echo { get; init; }
    public float Chorus { get; init; }

    /// <summary>Seconds between the notes of a chord, as on a guitar.</summary>
    public float Strum { get; init; }

    protected const int Block = 16;

    private float gain;

    /// <summary>Brings every instrument to the same loudness, so that tunes can rely on their marks.</summary>
    public float Gain => gain > 0 ? gain : gain = Decibels.ToGain(-20 - Loudness.Peak(Play(new Note(12 * Octave + 19, 0.6f))));

    /// <summary>Writes a note to the start of a page and says how many samples it took.</summary>
    public abstract int Play(Note note, Clip page);

    public Clip Play(Note note)
    {
        var page = Clip.Of(note.Seconds + 4);
        return page.First(Play(note, page));
    }

    /// <summary>How loud a note is on the left and on the right, when low ones stand left and high ones right.</summary>
    protected (float Left, float Right) SidesOf(Note note, float spread)
    {
        var side = Math.Clamp((note.Pitch - 12 * Octave - 24) / 24 * spread, -0.8f, 0.8f);
        return (MathF.Sqrt(1 - side), MathF.Sqrt(1 + side));
    }

    protected static int Samples(float seconds, Clip page) => Math.Min((int)(seconds * Clip.Rate), page.Length);
}
