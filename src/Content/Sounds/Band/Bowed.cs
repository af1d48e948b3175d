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
    public Envelope Envelope { get; init; } = new(0.01f);

    /// <summary>Cutoff frequency of the filter for middle c, in hertz.</summary>
    public float Bright { get; init; } = 2000;

    /// <summary>How much the cutoff follows the pitch: 0 not at all, 1 exactly.</summary>
    public float Follow { get; init; } = 0.5f;

    /// <summary>Number of octaves by which each note raises the cutoff.</summary>
    public float Open { get; init; }

    /// <summary>Envelope of <see cref="Open"/>.</summary>
    public Envelope Opening { get; init; } = new(0.01f, 0.2f, 0);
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

    /// <summary>Strength of the distortion.</summary>
    public float Drive { get; init; }

    public override int Play(Note note, StereoSound clip)
    {
        var length = Samples(note.Seconds + Envelope.Release, clip);
        var players = new Ensemble(Wave, Players, Detune, Width, note.Seed);
        var sine = Wave.SineTable;
        var noise = new Noise(note.Seed);
        Filter left = new(1000), right = new(1000);
        var level = 0f;
        var sub = 0u;

        for (var start = 0; start < length; start += Block)
        {
            var time = (float)start / StereoSound.Rate;
            var hertz = note.Hertz * Note.Cents(-Scoop * MathF.Exp(-time * 40));
            var vibratoShare = Math.Clamp((time - VibratoAfter) * 4, 0, 1);
            players.Tune(hertz, Vibrato * vibratoShare, time);

            var octaves = Open * Opening.At(time, note.Seconds) + (note.Strength - 0.7f) * 2;
            var cutoff = Bright * MathF.Pow(note.Hertz / Note.MiddleC, Follow) * MathF.Pow(2, octaves);
            left.Tune(cutoff, Resonance);
            right.Tune(cutoff, Resonance);

            var subStep = Wave.Step(hertz / 2);
            var nextLevel = Envelope.At(time + (float)Block / StereoSound.Rate, note.Seconds) * note.Strength;
            var levelStep = (nextLevel - level) / Block;
            var end = Math.Min(start + Block, length);
            players.Play(clip.Left.AsSpan(start, end - start), clip.Right.AsSpan(start, end - start));
            for (var i = start; i < end; i++)
            {
                var extra = Sub * Wave.At(sine, sub) + Air * noise.Next();
                sub += subStep;
                left.Next(clip.Left[i] + extra);
                right.Next(clip.Right[i] + extra);
                clip.Left[i] = Distort(left.Low) * level;
                clip.Right[i] = Distort(right.Low) * level;
                level += levelStep;
            }
        }
        return length;
    }

    private float Distort(float x) => Drive == 0 ? x : MathF.Tanh(x * (1 + Drive)) / MathF.Sqrt(1 + Drive);
}
