namespace Content.Sounds;

/// <summary>Voices that sing a vowel: a sawtooth wave that passes through the resonances of a mouth (formants).</summary>
public sealed record Choir : Instrument
{
    /// <summary>A frequency that the mouth makes louder. Several of them together are heard as a vowel.</summary>
    /// <param name="Hertz">The frequency.</param>
    /// <param name="Level">How loud it is, compared with the first one.</param>
    /// <param name="Width">How many hertz around it are louder, too.</param>
    public readonly record struct Formant(float Hertz, float Level, float Width);

    public static readonly Formant[]
        Ah = [new(Hertz: 750, Level: 1, Width: 110), new(1180, 0.5f, 130), new(2800, 0.16f, 240), new(3800, 0.1f, 320)],
        Oh = [new(Hertz: 440, Level: 1, Width: 90), new(800, 0.4f, 110), new(2600, 0.06f, 240), new(3300, 0.04f, 320)];

    public Formant[] Vowel { get; init; } = Ah;
    public int Singers { get; init; } = 6;
    public Envelope Envelope { get; init; } = new(Attack: 0.25f, Release: 0.6f);

    /// <summary>Level of the breath that can be heard in the voices.</summary>
    public float Breath { get; init; } = 0.05f;

    public override int Play(Note note, StereoSound clip)
    {
        var length = Samples(note.Seconds + Envelope.Release, clip);
        var left = clip.Left.AsSpan(0, length);
        var right = clip.Right.AsSpan(0, length);
        PlayVocalCords(left, right, note);
        FormVowel(left, note);
        FormVowel(right, note);
        ApplyVolume(left, Envelope, note);
        ApplyVolume(right, Envelope, note);
        return length;
    }

    /// <summary>Plays what the vocal cords of all singers make: a buzz that is not yet a vowel. The vibrato grows for a third of a second.</summary>
    private void PlayVocalCords(Span<float> left, Span<float> right, Note note)
    {
        const float vibrato = 18; // cents
        var singers = new Ensemble(Wave.Saw, Singers, detune: 22, width: 0.9f, note.Seed);
        foreach (var (time, block) in Blocks(left.Length))
        {
            singers.Tune(note.Hertz, vibrato * Math.Clamp(time * 3, 0, 1), time);
            singers.Play(left[block], right[block]);
        }
    }

    /// <summary>Turns the buzz into a vowel, and adds the deep sound of the chest.</summary>
    private void FormVowel(Span<float> voices, Note note)
    {
        const float chestLevel = 0.3f;
        var breath = new Noise(note.Seed);
        var chest = new Filter(note.Hertz * 1.5f);
        var mouth = Array.ConvertAll(Vowel, formant => FilterFor(formant, note));
        var mouthLevel = MouthLevel(note);
        foreach (ref var sample in voices)
        {
            var withBreath = sample + Breath * breath.Next();
            var vowel = 0f;
            for (var i = 0; i < mouth.Length; i++) vowel += mouth[i].Around(withBreath) * Vowel[i].Level;
            sample = chest.Below(sample) * chestLevel + vowel * mouthLevel;
        }
    }

    /// <summary>Moves a formant to the nearest overtone of the note, as singers do. Otherwise some notes would be much louder than others.</summary>
    private static Filter FilterFor(Formant formant, Note note)
    {
        var overtone = Math.Max(1, MathF.Round(formant.Hertz / note.Hertz));
        return new Filter(overtone * note.Hertz, resonance: formant.Hertz / formant.Width);
    }

    /// <summary>Returns the factor that makes all notes equally loud: high ones would leave the mouth louder than low ones. Tuned by ear.</summary>
    private static float MouthLevel(Note note)
    {
        const float unchangedPitch = 262; // hertz; about middle c
        const float correction = 0.97f; // 0 would leave the loudness as it is, 1 would halve the level of notes an octave higher
        return MathF.Pow(unchangedPitch / note.Hertz, correction);
    }
}
