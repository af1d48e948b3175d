namespace Content.Sounds;

/// <summary>Sine waves that are added up. With a decay they sound like bars, bells and music boxes, without one like flutes and whistles.</summary>
public sealed record Tones : Instrument
{
    /// <summary>Hertz above which sine waves are left out: hardly anybody hears them.</summary>
    private const float HighestTone = 18000;

    /// <summary>The sine waves: frequency relative to the note, level, and seconds until it has faded (0 for no decay).</summary>
    public (float Ratio, float Level, float Decay)[] Waves { get; init; } = [(Ratio: 1, Level: 1, Decay: 0)];
    public Envelope Envelope { get; init; } = new(Attack: 0.002f, Release: 0.5f);

    /// <summary>Level of the breath noise.</summary>
    public float Air { get; init; }

    /// <summary>Additional breath noise at the start of a note. With it, notes also start a little flat, as when somebody blows into a flute.</summary>
    public float Chiff { get; init; }

    /// <summary>Depth of the vibrato, in cents. The volume swells with it.</summary>
    public float Vibrato { get; init; }

    /// <summary>Seconds after which the vibrato starts.</summary>
    public float VibratoAfter { get; init; } = 0.2f;

    /// <summary>Level of the mallet that strikes a bar.</summary>
    public float Knock { get; init; }

    /// <summary>How far low notes are on the left and high ones on the right, from 0 to 1.</summary>
    public float Spread { get; init; }

    /// <summary>Returns <see cref="Waves"/> at 1, 2, 3 times the frequency and so on, with these levels: an even tone, as of a flute.</summary>
    public static (float Ratio, float Level, float Decay)[] Harmonics(params float[] levels) => [.. levels.Select((level, i) => (i + 1f, level, 0f))];

    public override int Play(Note note, StereoSound clip)
    {
        var length = Samples(SecondsOf(note), clip);
        var sound = clip.Left.AsSpan(0, length);
        sound.Clear();
        foreach (var (ratio, level, decay) in Waves) AddWave(sound, note, ratio, level * Brightness(ratio, note), decay);
        AddBreathAndKnock(sound, note);
        ApplyVolume(sound, Envelope, note, Swelling);
        PlaceByPitch(clip, length, note, Spread);
        return length;
    }

    /// <summary>Returns the length of a note. With a decay, it ends when its longest sine wave has faded, even if it is held.</summary>
    private float SecondsOf(Note note)
    {
        var held = note.Seconds + Envelope.Release;
        var ring = Waves.Max(wave => wave.Decay) * RingFactor(note);
        return ring > 0 ? Math.Min(ring, held) : held;
    }

    /// <summary>Returns the factor for the decay of a note. Short bars, which sound higher, ring for a shorter time. The exponent is tuned by ear.</summary>
    private static float RingFactor(Note note) => MathF.Pow(Note.MiddleC / note.Hertz, 0.4f);

    /// <summary>Returns the factor for the level of an overtone. Strong notes are brighter: the higher an overtone, the more it grows with them.</summary>
    private static float Brightness(float ratio, Note note)
    {
        const float growth = 0.7f, maxHeight = 3; // tuned by ear; from 4 times the note's frequency up, all overtones grow equally
        var height = Math.Min(ratio - 1, maxHeight);
        return MathF.Pow(note.Strength / Note.UsualStrength, height * growth);
    }

    private void AddWave(Span<float> sound, Note note, float ratio, float level, float decay)
    {
        if (note.Hertz * ratio > HighestTone) return;
        // With e to the power of -6.9, a thousandth is left after the decay.
        var fade = decay == 0 ? 1 : MathF.Exp(-6.9f / (decay * RingFactor(note) * StereoSound.Rate));
        var sine = Wave.SineTable;
        var phase = 0u;
        foreach (var (time, block) in Blocks(sound.Length))
        {
            var step = Wave.Step(HertzAt(time, note) * ratio);
            foreach (ref var sample in sound[block])
            {
                sample += Wave.At(sine, phase) * level;
                phase += step;
                level *= fade;
            }
        }
    }

    private float HertzAt(float time, Note note)
    {
        const float flatStart = 17; // cents below the pitch at which a blown note starts
        var belowPitch = Chiff > 0 ? flatStart * Fading(time, speed: 45) : 0;
        return note.Hertz * Note.Cents(Vibrato * VibratoAt(time) - belowPitch);
    }

    /// <summary>Returns the position of the vibrato, from -1 to 1.</summary>
    private float VibratoAt(float time)
    {
        const float hertz = 5.3f; // about as fast as flautists play it
        return MathF.Sin(2 * MathF.PI * hertz * time) * VibratoShare(time, VibratoAfter);
    }

    /// <summary>Returns the factor for the volume: breath makes a vibrato, so a higher pitch is also louder, by 0.6 percent for each cent.</summary>
    private float Swelling(float time) => 1 + Vibrato * 0.006f * VibratoAt(time);

    /// <summary>Adds noise around the pitch, as of breath, and a short knock above it, as of a mallet.</summary>
    private void AddBreathAndKnock(Span<float> sound, Note note)
    {
        const float silence = 0.001f, noiseLevel = 6; // makes up for what the filters remove
        var noise = new Noise(note.Seed);
        var breathFilter = new Filter(note.Hertz * 1.5f, resonance: 3);
        var knockFilter = new Filter(Math.Clamp(note.Hertz * 3, 400, 4000), resonance: 1.5f);
        foreach (var (time, block) in Blocks(sound.Length))
        {
            var breath = Air + Chiff * Fading(time, speed: 35);
            var knock = Knock * Fading(time, speed: 220);
            if (breath <= silence && knock <= silence) continue;
            foreach (ref var sample in sound[block])
            {
                var white = noise.Next() * noiseLevel;
                sample += breathFilter.Around(white) * breath + knockFilter.Around(white) * knock;
            }
        }
    }
}
