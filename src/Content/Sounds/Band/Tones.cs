namespace Content.Sounds;

/// <summary>Sine waves that are added up. With a decay they sound like bars, bells and music boxes, without one like flutes and whistles.</summary>
public sealed record Tones : Instrument
{
    /// <summary>The sine waves: frequency relative to the note, level, and seconds until it has faded (0 for no decay).</summary>
    public (float Ratio, float Level, float Decay)[] Parts { get; init; } = [(1, 1, 0)];
    public Envelope Envelope { get; init; } = new(0.002f, Fade: 0.5f);

    /// <summary>Level of the breath noise, and how much is added to it at the start of a note.</summary>
    public float Air { get; init; }
    public float Chiff { get; init; }
    public float Vibrato { get; init; }
    public float VibratoAfter { get; init; } = 0.2f;

    /// <summary>Level of the mallet that strikes a bar.</summary>
    public float Knock { get; init; }

    /// <summary>How far low notes are on the left and high ones on the right, from 0 to 1.</summary>
    public float Spread { get; init; }

    public override int Play(Note note, StereoSound page)
    {
        // Higher bars ring for a shorter time. Notes with a decay end when their longest sine wave has faded.
        var size = MathF.Pow(261.6f / note.Hertz, 0.4f);
        var ring = Parts.Max(p => p.Decay) * size;
        var length = Samples(ring > 0 ? Math.Min(ring, note.Seconds + Envelope.Fade) : note.Seconds + Envelope.Fade, page);
        var sine = Wave.Sine.GetTable(50);
        var noise = new Noise(note.Seed);
        var breath = new Filter(note.Hertz * 1.5f, 3);
        var knock = new Filter(Math.Clamp(note.Hertz * 3, 400, 4000), 1.5f);

        var phase = new uint[Parts.Length];
        var level = new float[Parts.Length];
        var fade = new float[Parts.Length];
        for (var p = 0; p < Parts.Length; p++)
        {
            var (ratio, strength, decay) = Parts[p];
            if (note.Hertz * ratio > 18000) continue;
            level[p] = strength * MathF.Pow(note.Strength / 0.7f, Math.Min(ratio - 1, 3) * 0.7f);
            fade[p] = decay == 0 ? 1 : MathF.Exp(-6.9f / (decay * size * StereoSound.Rate));
        }

        var (toLeft, toRight) = SidesOf(note, Spread);
        var course = 0f;
        var step = new uint[Parts.Length];
        for (var start = 0; start < length; start += Block)
        {
            var time = (float)start / StereoSound.Rate;
            var wave = MathF.Sin(2 * MathF.PI * 5.3f * time) * Math.Clamp((time - VibratoAfter) * 4, 0, 1);
            var hertz = note.Hertz * Note.Cents(Vibrato * wave - (Chiff > 0 ? 17 * MathF.Exp(-time * 45) : 0));
            for (var p = 0; p < step.Length; p++) step[p] = Wave.Step(hertz * Parts[p].Ratio);
            var air = Air + Chiff * MathF.Exp(-time * 35);
            var hit = Knock * MathF.Exp(-time * 220);
            var next = Envelope.At(time + (float)Block / StereoSound.Rate, note.Seconds) * note.Strength * (1 + Vibrato * 0.006f * wave);
            var climb = (next - course) / Block;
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
                page.Left[i] = sum * course * toLeft;
                page.Right[i] = sum * course * toRight;
                course += climb;
            }
        }
        return length;
    }
}
