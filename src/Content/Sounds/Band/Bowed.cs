namespace Content.Sounds;

/// <summary>A rich waveform of one or more players, shaped by a low-pass filter that opens with each note: strings, brass, basses.</summary>
public sealed record Bowed : Instrument
{
    public Wave Wave { get; init; } = Wave.Saw;
    public int Players { get; init; } = 1;

    /// <summary>Cents between the lowest and the highest player.</summary>
    public float Detune { get; init; } = 14;

    /// <summary>Stereo width of the players, from 0 to 1.</summary>
    public float Width { get; init; } = 0.8f;
    public Envelope Envelope { get; init; } = new(Attack: 0.01f);

    /// <summary>Cutoff frequency of the filter for middle c, in hertz. Frequencies above it are softer.</summary>
    public float Bright { get; init; } = 2000;

    /// <summary>How much the cutoff follows the pitch: 0 not at all, 1 exactly.</summary>
    public float Follow { get; init; } = 0.5f;

    /// <summary>Number of octaves by which each note raises the cutoff.</summary>
    public float Open { get; init; }

    /// <summary>Envelope of <see cref="Open"/>.</summary>
    public Envelope Opening { get; init; } = new(Attack: 0.01f, Decay: 0.2f, Sustain: 0);

    /// <summary>How much frequencies at the cutoff are emphasised, as in <see cref="Filter"/>.</summary>
    public float Resonance { get; init; } = 0.7f;

    /// <summary>Depth of the vibrato, in cents.</summary>
    public float Vibrato { get; init; }

    /// <summary>Seconds after which the vibrato starts.</summary>
    public float VibratoAfter { get; init; } = 0.25f;

    /// <summary>Cents below the pitch at which a note starts.</summary>
    public float Scoop { get; init; }

    /// <summary>Level of a sine one octave lower.</summary>
    public float Sub { get; init; }

    /// <summary>Level of noise like that of a bow.</summary>
    public float Air { get; init; }

    /// <summary>Strength of the distortion, which makes the sound rough, as when brass is blown hard.</summary>
    public float Drive { get; init; }

    public override int Play(Note note, StereoSound clip)
    {
        var length = Samples(note.Seconds + Envelope.Release, clip);
        var left = clip.Left.AsSpan(0, length);
        var right = clip.Right.AsSpan(0, length);
        PlayWaves(left, right, note);
        if (Sub + Air > 0)
        {
            AddSubAndAir(left, note);
            AddSubAndAir(right, note);
        }
        RemoveTreble(left, right, note);
        if (Drive > 0)
        {
            Distort(left);
            Distort(right);
        }
        ApplyVolume(left, Envelope, note);
        ApplyVolume(right, Envelope, note);
        return length;
    }

    private void PlayWaves(Span<float> left, Span<float> right, Note note)
    {
        var players = new Ensemble(Wave, Players, Detune, Width, note.Seed);
        foreach (var (time, block) in Blocks(left.Length))
        {
            players.Tune(HertzAt(time, note), Vibrato * VibratoShare(time, VibratoAfter), time);
            players.Play(left[block], right[block]);
        }
    }

    /// <summary>Returns the frequency, which rises to the pitch of the note within a tenth of a second.</summary>
    private float HertzAt(float time, Note note) => note.Hertz * Note.Cents(-Scoop * Fading(time, speed: 40));

    private void AddSubAndAir(Span<float> sound, Note note)
    {
        var noise = new Noise(note.Seed);
        var sine = Wave.SineTable;
        var phase = 0u;
        foreach (var (time, block) in Blocks(sound.Length))
        {
            var step = Wave.Step(HertzAt(time, note) / 2);
            foreach (ref var sample in sound[block])
            {
                sample += Sub * Wave.At(sine, phase) + Air * noise.Next();
                phase += step;
            }
        }
    }

    /// <summary>Filters both sides in one loop: the processor works on them at the same time.</summary>
    private void RemoveTreble(Span<float> left, Span<float> right, Note note)
    {
        Filter leftFilter = new(Bright), rightFilter = new(Bright);
        foreach (var (time, block) in Blocks(left.Length))
        {
            var cutoff = CutoffAt(time, note);
            leftFilter.Tune(cutoff, Resonance);
            rightFilter.Tune(cutoff, Resonance);
            Span<float> leftBlock = left[block], rightBlock = right[block];
            for (var i = 0; i < leftBlock.Length; i++)
            {
                leftBlock[i] = leftFilter.Below(leftBlock[i]);
                rightBlock[i] = rightFilter.Below(rightBlock[i]);
            }
        }
    }

    /// <summary>Returns the cutoff frequency in hertz. High notes, strong notes and the start of a note are brighter.</summary>
    private float CutoffAt(float time, Note note)
    {
        const float octavesPerStrength = 2; // tuned by ear: the strongest notes are 0.6 octaves brighter than usual ones
        var pitchFactor = MathF.Pow(note.Hertz / Note.MiddleC, Follow);
        var octaves = Open * Opening.At(time, note.Seconds) + (note.Strength - Note.UsualStrength) * octavesPerStrength;
        return Bright * pitchFactor * MathF.Pow(2, octaves);
    }

    /// <summary>Flattens the peaks of the wave, which adds overtones: a growl. The division keeps the sound from getting much louder.</summary>
    private void Distort(Span<float> sound)
    {
        foreach (ref var sample in sound) sample = MathF.Tanh(sample * (1 + Drive)) / MathF.Sqrt(1 + Drive);
    }
}
