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

    /// <summary>The filter: its cutoff for middle c in hertz, how much the cutoff follows the pitch, and by how many octaves each note opens it.</summary>
    public float Bright { get; init; } = 2000;
    public float Follow { get; init; } = 0.5f;
    public float Open { get; init; }

    /// <summary>The envelope of that opening.</summary>
    public Envelope Opening { get; init; } = new(0.01f, 0.2f, 0);
    public float Resonance { get; init; } = 0.7f;

    /// <summary>Depth of the vibrato in cents, and seconds until it starts.</summary>
    public float Vibrato { get; init; }
    public float VibratoAfter { get; init; } = 0.25f;

    /// <summary>Cents below the pitch at which a note starts.</summary>
    public float Scoop { get; init; }

    /// <summary>Levels of a sine one octave lower, of noise like that of a bow, and of distortion.</summary>
    public float Sub { get; init; }
    public float Air { get; init; }
    public float Drive { get; init; }

    public override int Play(Note note, StereoSound page)
    {
        var length = Samples(note.Seconds + Envelope.Fade, page);
        var players = new Ensemble(Wave, Players, Detune, Width, note.Seed);
        var sine = Wave.Sine.GetTable(50);
        var noise = new Noise(note.Seed);
        Filter left = new(1000), right = new(1000);
        var level = 0f;
        var sub = 0u;

        for (var start = 0; start < length; start += Block)
        {
            var time = (float)start / StereoSound.Rate;
            var hertz = note.Hertz * Note.Cents(-Scoop * MathF.Exp(-time * 40));
            var swing = Math.Clamp((time - VibratoAfter) * 4, 0, 1);
            players.Tune(hertz, Vibrato * swing, time);

            var octaves = Open * Opening.At(time, note.Seconds) + (note.Strength - 0.7f) * 2;
            var edge = Bright * MathF.Pow(note.Hertz / 261.6f, Follow) * MathF.Pow(2, octaves);
            left.Tune(edge, Resonance);
            right.Tune(edge, Resonance);

            var subStep = Wave.Step(hertz / 2);
            var next = Envelope.At(time + (float)Block / StereoSound.Rate, note.Seconds) * note.Strength;
            var climb = (next - level) / Block;
            var end = Math.Min(start + Block, length);
            players.Play(page.Left.AsSpan(start, end - start), page.Right.AsSpan(start, end - start));
            for (var i = start; i < end; i++)
            {
                var extra = Sub * Wave.At(sine, sub) + Air * noise.Next();
                sub += subStep;
                left.Next(page.Left[i] + extra);
                right.Next(page.Right[i] + extra);
                page.Left[i] = Bend(left.Low) * level;
                page.Right[i] = Bend(right.Low) * level;
                level += climb;
            }
        }
        return length;
    }

    private float Bend(float x) => Drive == 0 ? x : MathF.Tanh(x * (1 + Drive)) / MathF.Sqrt(1 + Drive);
}
