namespace Content.Sounds;

/// <summary>An instrument, which computes the sound of notes. Its properties also say where it stands in the mix.</summary>
public abstract record Instrument
{
    /// <summary>Loudness in LUFS to which instruments, and the layers of effects, are brought before they are mixed.</summary>
    public const double CommonLoudness = -20;

    /// <summary>Number of samples for which pitch and filters stay the same. Nobody hears the difference, and notes are computed much faster.</summary>
    private const int BlockLength = 16;

    /// <summary>Octave of the notes without ' or , in tunes. Middle c is in octave 4.</summary>
    public int Octave { get; init; } = 4;

    /// <summary>The c with which its octave begins, as the pitch of a <see cref="Note"/>.</summary>
    public int FirstPitch => 12 * Octave + 12;

    /// <summary>Pitch around which the instrument plays chords, in semitones above the c of its octave.</summary>
    public int Middle { get; init; } = 3;

    /// <summary>Stereo position from left (-1) to right (1).</summary>
    public float Pan { get; init; }

    /// <summary>How much of the sound goes into the reverb, from 0 to 1.</summary>
    public float ReverbLevel { get; init; } = 0.2f;

    /// <summary>How much of the sound goes into the echo, from 0 to 1.</summary>
    public float EchoLevel { get; init; }

    /// <summary>How much the chorus adds, from 0 to 1. It makes one player sound like several.</summary>
    public float ChorusLevel { get; init; }

    /// <summary>Seconds between the notes of a chord that is strummed, as on a guitar.</summary>
    public float Strum { get; init; }

    private float gain;

    /// <summary>Factor that gives all instruments the same loudness, so that marks such as p and f mean the same for each.</summary>
    public float Gain => gain > 0 ? gain : gain = MeasureGain();

    /// <summary>Writes the sound of a note to the start of a clip, and returns its number of samples.</summary>
    public abstract int Play(Note note, StereoSound clip);

    public StereoSound Play(Note note)
    {
        const float longestRelease = 4; // seconds
        var clip = StereoSound.Of(note.Seconds + longestRelease);
        return clip.First(Play(note, clip));
    }

    protected static int Samples(float seconds, StereoSound clip) => Math.Min((int)(seconds * StereoSound.Rate), clip.Length);

    /// <summary>Returns the seconds from the start of a note to one of its samples.</summary>
    protected static float TimeOf(int sample) => (float)sample / StereoSound.Rate;

    /// <summary>Splits a note into blocks of a few samples. Pitch and filters only change from one block to the next.</summary>
    protected static IEnumerable<(float Time, Range Samples)> Blocks(int length)
    {
        for (var start = 0; start < length; start += BlockLength) yield return (TimeOf(start), start..Math.Min(start + BlockLength, length));
    }

    /// <summary>Returns a value that falls from 1 towards 0. A third is left after 1 / speed seconds, a hundredth after 4.6 / speed.</summary>
    protected static float Fading(float time, float speed) => MathF.Exp(-time * speed);

    /// <summary>Returns how strong the vibrato is, from 0 to 1. Players hold a note still at first; then the vibrato grows for a quarter of a second.</summary>
    protected static float VibratoShare(float time, float after) => Math.Clamp((time - after) / 0.25f, 0, 1);

    /// <summary>Gives the samples of a note their volume. It changes in a straight line within each block, because steps would crackle.</summary>
    /// <param name="samples">The note on one side.</param>
    /// <param name="envelope">How the volume rises and falls.</param>
    /// <param name="note">The note.</param>
    /// <param name="swelling">Returns a factor for the volume at a time, such as for breath that pulsates.</param>
    protected static void ApplyVolume(Span<float> samples, Envelope envelope, Note note, Func<float, float>? swelling = null)
    {
        var volume = 0f;
        foreach (var (time, block) in Blocks(samples.Length))
        {
            var volumeAfterBlock = envelope.At(time + TimeOf(BlockLength), note.Seconds) * note.Strength * (swelling?.Invoke(time) ?? 1);
            var step = (volumeAfterBlock - volume) / BlockLength;
            foreach (ref var sample in samples[block])
            {
                sample *= volume;
                volume += step;
            }
        }
    }

    /// <summary>Gives the samples of a struck or plucked note their volume. It follows the envelope a little late, which rounds off the hard start.</summary>
    /// <param name="samples">The note on one side.</param>
    /// <param name="envelope">How the volume rises and falls.</param>
    /// <param name="note">The note.</param>
    /// <param name="speed">Share of the way to the envelope that the volume covers with each sample.</param>
    protected static void ApplyRoundedVolume(Span<float> samples, Envelope envelope, Note note, float speed)
    {
        var volume = 0f;
        foreach (var (time, block) in Blocks(samples.Length))
        {
            var target = envelope.At(time, note.Seconds) * note.Strength;
            foreach (ref var sample in samples[block])
            {
                volume += (target - volume) * speed;
                sample *= volume;
            }
        }
    }

    /// <summary>Places a note that was written to the left side only: low notes on the left, high ones on the right, as on a piano.</summary>
    /// <param name="clip">The clip with the note.</param>
    /// <param name="length">Number of samples of the note.</param>
    /// <param name="note">The note.</param>
    /// <param name="spread">How far apart low and high notes are, from 0 to 1.</param>
    protected void PlaceByPitch(StereoSound clip, int length, Note note, float spread)
    {
        const int semitonesToSide = 24;
        const float furthest = 0.8f; // so that no note is on one side only
        var middle = FirstPitch + 12;
        var side = Math.Clamp((note.Pitch - middle) / semitonesToSide * spread, -furthest, furthest);
        float toLeft = MathF.Sqrt(1 - side), toRight = MathF.Sqrt(1 + side);
        for (var i = 0; i < length; i++)
        {
            clip.Right[i] = clip.Left[i] * toRight;
            clip.Left[i] *= toLeft;
        }
    }

    /// <summary>Measures the loudness of a note in the middle of the octave.</summary>
    private float MeasureGain()
    {
        var middleNote = new Note(FirstPitch + 7, Seconds: 0.6f);
        return Decibels.ToGain(CommonLoudness - Loudness.Peak(Play(middleNote)));
    }
}
