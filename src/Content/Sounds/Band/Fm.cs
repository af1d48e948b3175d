namespace Content.Sounds;

/// <summary>Frequency modulation, where one sine shifts the phase of another: electric pianos, glass, growls.</summary>
public sealed record Fm : Instrument
{
    /// <summary>Frequency of the modulating sine, relative to the note.</summary>
    public float Ratio { get; init; } = 1;

    /// <summary>Strength of the modulation when the note starts.</summary>
    public float StartModulation { get; init; } = 1.5f;

    /// <summary>Strength of the modulation in the end.</summary>
    public float EndModulation { get; init; } = 0.2f;

    /// <summary>Seconds in which the modulation covers two thirds of the way from start to end.</summary>
    public float ModulationFade { get; init; } = 0.3f;

    /// <summary>Level of a short, high tone at the start of the note, as from a struck rod.</summary>
    public float Ting { get; init; }
    public Envelope Envelope { get; init; } = new(0.002f, 0.8f, 0, 0.25f);
    public float Detune { get; init; } = 6;

    public override int Play(Note note, StereoSound clip)
    {
        var length = Samples(note.Seconds + Envelope.Release, clip);
        var sine = Wave.SineTable;
        var left = 0u;
        var right = 0u;
        var modulatorPhase = 0u;
        var tingPhase = 0u;
        var level = 0f;
        var next = 0f;
        var tuning = Note.Cents(Detune / 2);
        // High notes are modulated less, otherwise they would sound like glass.
        var brightness = MathF.Min(1, MathF.Pow(400 / note.Hertz, 0.5f)) * (0.4f + 0.86f * note.Strength);
        for (var i = 0; i < length; i++)
        {
            var time = (float)i / StereoSound.Rate;
            if (i % Block == 0) next = Envelope.At(time, note.Seconds) * note.Strength;
            level += (next - level) * 0.1f;
            var modulation = (EndModulation + (StartModulation - EndModulation) * MathF.Exp(-time / ModulationFade)) * brightness;
            var tingWave = Ting == 0 ? 0 : Ting * brightness * MathF.Exp(-time * 18) * Wave.At(sine, tingPhase);
            var phaseShift = Wave.ToPhase(Wave.At(sine, modulatorPhase) * modulation / (2 * MathF.PI));
            clip.Left[i] = (Wave.At(sine, left + phaseShift) + tingWave) * level;
            clip.Right[i] = (Wave.At(sine, right + phaseShift) + tingWave) * level;
            left += Wave.Step(note.Hertz * tuning);
            right += Wave.Step(note.Hertz / tuning);
            modulatorPhase += Wave.Step(note.Hertz * Ratio);
            tingPhase += Wave.Step(MathF.Min(note.Hertz * 7, 9000));
        }
        return length;
    }
}
