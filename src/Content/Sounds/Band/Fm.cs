namespace Content.Sounds;

/// <summary>Frequency modulation, where one sine shifts the phase of another: electric pianos, glass, growls.</summary>
public sealed record Fm : Instrument
{
    /// <summary>Frequency of the modulating sine, relative to the note.</summary>
    public float Ratio { get; init; } = 1;

    /// <summary>Strength of the modulation at first and in the end, and the speed of that change in seconds.</summary>
    public float Bend { get; init; } = 1.5f;
    public float BendLeft { get; init; } = 0.2f;
    public float BendFall { get; init; } = 0.3f;

    /// <summary>Level of a short, high tone at the start of the note, as from a struck rod.</summary>
    public float Ting { get; init; }
    public Envelope Envelope { get; init; } = new(0.002f, 0.8f, 0, 0.25f);
    public float Detune { get; init; } = 6;

    public override int Play(Note note, StereoSound page)
    {
        var length = Samples(note.Seconds + Envelope.Fade, page);
        var sine = Wave.Sine.GetTable(50);
        var left = 0u;
        var right = 0u;
        var bender = 0u;
        var ting = 0u;
        var level = 0f;
        var next = 0f;
        var tuning = Note.Cents(Detune / 2);
        // High notes are modulated less, otherwise they would sound like glass.
        var reach = MathF.Min(1, MathF.Pow(400 / note.Hertz, 0.5f)) * (0.4f + 0.86f * note.Strength);
        for (var i = 0; i < length; i++)
        {
            var time = (float)i / StereoSound.Rate;
            if (i % Block == 0) next = Envelope.At(time, note.Seconds) * note.Strength;
            level += (next - level) * 0.1f;
            var bend = (BendLeft + (Bend - BendLeft) * MathF.Exp(-time / BendFall)) * reach;
            var tingWave = Ting == 0 ? 0 : Ting * reach * MathF.Exp(-time * 18) * Wave.At(sine, ting);
            var push = Wave.ToPhase(Wave.At(sine, bender) * bend / (2 * MathF.PI));
            page.Left[i] = (Wave.At(sine, left + push) + tingWave) * level;
            page.Right[i] = (Wave.At(sine, right + push) + tingWave) * level;
            left += Wave.Step(note.Hertz * tuning);
            right += Wave.Step(note.Hertz / tuning);
            bender += Wave.Step(note.Hertz * Ratio);
            ting += Wave.Step(MathF.Min(note.Hertz * 7, 9000));
        }
        return length;
    }
}
