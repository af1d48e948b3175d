namespace Content.Sounds;

/// <summary>Sine waves that are added up. With a decay they sound like bars, bells and music boxes, without one like flutes and whistles.</summary>
public sealed record Tones : Instrument
{
    /// <summary>The sine waves: frequency relative to the note, level, and seconds until it has faded (0 for no decay).</summary>
    public (float Ratio, float Level, float Decay)[] Waves { get; init; } = [(1, 1, 0)];
    public Envelope Envelope { get; init; } = new(0.002f, Release: 0.5f);

    /// <summary>Level of the breath noise.</summary>
    public float Air { get; init; }

    /// <summary>Additional breath noise at the start of a note.</summary>
    public float Chiff { get; init; }

    /// <summary>Depth of the vibrato, in cents.</summary>
    public float Vibrato { get; init; }

    /// <summary>Seconds after which the vibrato starts.</summary>
    public float VibratoAfter { get; init; } = 0.2f;

    /// <summary>Level of the mallet that strikes a bar.</summary>
    public float Knock { get; init; }

    /// <summary>How far low notes are on the left and high ones on the right, from 0 to 1.</summary>
    public float Spread { get; init; }

    public override int Play(Note note, StereoSound clip)
    {
        // Higher bars ring for a shorter time. Notes with a decay end when their longest sine wave has faded.
        var ringFactor = MathF.Pow(Note.MiddleC / note.Hertz, 0.4f);
        var ring = Waves.Max(p => p.Decay) * ringFactor;
        var length = Samples(ring > 0 ? Math.Min(ring, note.Seconds + Envelope.Release) : note.Seconds + Envelope.Release, clip);
        var sine = Wave.SineTable;
        var noise = new Noise(note.Seed);
        var breath = new Filter(note.Hertz * 1.5f, 3);
        var knock = new Filter(Math.Clamp(note.Hertz * 3, 400, 4000), 1.5f);

        var phase = new uint[Waves.Length];
        var level = new float[Waves.Length];
        var fade = new float[Waves.Length];
        for (var p = 0; p < Waves.Length; p++)
        {
            var (ratio, strength, decay) = Waves[p];
            if (note.Hertz * ratio > 18000) continue;
            level[p] = strength * MathF.Pow(note.Strength / 0.7f, Math.Min(ratio - 1, 3) * 0.7f);
            // With e to the power of -6.9, a thousandth is left after the decay.
            fade[p] = decay == 0 ? 1 : MathF.Exp(-6.9f / (decay * ringFactor * StereoSound.Rate));
        }

        var (toLeft, toRight) = SidesOf(note, Spread);
        var volume = 0f;
        var step = new uint[Waves.Length];
        for (var start = 0; start < length; start += Block)
        {
            var time = (float)start / StereoSound.Rate;
            var wave = MathF.Sin(2 * MathF.PI * 5.3f * time) * Math.Clamp((time - VibratoAfter) * 4, 0, 1);
            var hertz = note.Hertz * Note.Cents(Vibrato * wave - (Chiff > 0 ? 17 * MathF.Exp(-time * 45) : 0));
            for (var p = 0; p < step.Length; p++) step[p] = Wave.Step(hertz * Waves[p].Ratio);
            var air = Air + Chiff * MathF.Exp(-time * 35);
            var hit = Knock * MathF.Exp(-time * 220);
            var nextVolume = Envelope.At(time + (float)Block / StereoSound.Rate, note.Seconds) * note.Strength * (1 + Vibrato * 0.006f * wave);
            var volumeStep = (nextVolume - volume) / Block;
            var end = Math.Min(start + Block, length);
            for (var i = start; i < end; i++)
            {
                var sum = 0f;
                for (var p = 0; p < phase.Length; p++)
                {
                    sum += Wave.At(sine, phase[p]) * level[p];
                    phase[p] += step[p];
                    level[p] *= fade[p];
                }
                if (air > 0.001f || hit > 0.001f)
                {
                    var white = noise.Next() * 6;
                    breath.Next(white);
                    knock.Next(white);
                    sum += breath.Band * air + knock.Band * hit;
                }
                clip.Left[i] = sum * volume * toLeft;
                clip.Right[i] = sum * volume * toRight;
                volume += volumeStep;
            }
        }
        return length;
    }
}
