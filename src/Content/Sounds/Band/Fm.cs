namespace Content.Sounds;

/// <summary>Frequency modulation, where one sine shifts the phase of another: electric pianos, glass, growls.</summary>
public sealed record Fm : Instrument
{
    /// <summary>Frequency of the modulating sine, relative to the note.</summary>
    public float Ratio { get; init; } = 1;

    /// <summary>Strength of the modulation when the note starts. The stronger it is, the more overtones the sound has.</summary>
    public float StartModulation { get; init; } = 1.5f;

    /// <summary>Strength of the modulation in the end.</summary>
    public float EndModulation { get; init; } = 0.2f;

    /// <summary>Seconds in which the modulation covers two thirds of the way from start to end.</summary>
    public float ModulationFade { get; init; } = 0.3f;

    /// <summary>Level of a short, high tone at the start of the note, as from a struck rod.</summary>
    public float Ting { get; init; }
    public Envelope Envelope { get; init; } = new(Attack: 0.002f, Decay: 0.8f, Sustain: 0, Release: 0.25f);

    /// <summary>Cents between the left side, which is higher, and the right side. This makes the sound wide.</summary>
    public float Detune { get; init; } = 6;

    public override int Play(Note note, StereoSound clip)
    {
        var length = Samples(note.Seconds + Envelope.Release, clip);
        var halfDetune = Note.Cents(Detune / 2);
        PlaySide(clip.Left.AsSpan(0, length), note, note.Hertz * halfDetune);
        PlaySide(clip.Right.AsSpan(0, length), note, note.Hertz / halfDetune);
        return length;
    }

    private void PlaySide(Span<float> sound, Note note, float hertz)
    {
        PlayModulatedSine(sound, note, hertz);
        if (Ting > 0) AddTing(sound, note);
        ApplyRoundedVolume(sound, Envelope, note, speed: 0.1f);
    }

    private void PlayModulatedSine(Span<float> sound, Note note, float hertz)
    {
        var brightness = Brightness(note);
        var sine = Wave.SineTable;
        uint phase = 0, modulatorPhase = 0, step = Wave.Step(hertz), modulatorStep = Wave.Step(note.Hertz * Ratio);
        for (var i = 0; i < sound.Length; i++)
        {
            var modulation = (EndModulation + (StartModulation - EndModulation) * MathF.Exp(-TimeOf(i) / ModulationFade)) * brightness;
            var phaseShift = Wave.ToPhase(Wave.At(sine, modulatorPhase) * modulation / (2 * MathF.PI));
            sound[i] = Wave.At(sine, phase + phaseShift);
            phase += step;
            modulatorPhase += modulatorStep;
        }
    }

    private void AddTing(Span<float> sound, Note note)
    {
        const float ratio = 7, highest = 9000; // hertz; above it, the rod would only hiss
        var step = Wave.Step(MathF.Min(note.Hertz * ratio, highest));
        var brightness = Brightness(note);
        var sine = Wave.SineTable;
        var phase = 0u;
        for (var i = 0; i < sound.Length; i++)
        {
            sound[i] += Ting * brightness * Fading(TimeOf(i), speed: 18) * Wave.At(sine, phase);
            phase += step;
        }
    }

    /// <summary>Returns the factor for all overtones. Strong notes are brighter; high ones are duller, because they would sound like glass.</summary>
    private static float Brightness(Note note)
    {
        const float highNotes = 400; // hertz; notes above it are duller
        var forPitch = MathF.Min(1, MathF.Pow(highNotes / note.Hertz, 0.5f));
        var forStrength = 0.4f + 0.86f * note.Strength; // about 1 for a note of usual strength; tuned by ear
        return forPitch * forStrength;
    }
}
