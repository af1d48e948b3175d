namespace Content.Sounds;

/// <summary>A percussion instrument, mixed from three sounds: a tone with falling pitch (the skin), noise, and a metallic ring.</summary>
public sealed record Drum : Instrument
{
    /// <summary>Pitch of the skin at first, in hertz. 0 for an instrument without a skin.</summary>
    public float From { get; init; }

    /// <summary>Pitch of the skin in the end, in hertz.</summary>
    public float To { get; init; }

    /// <summary>Seconds in which the pitch covers two thirds of the way from the first to the last.</summary>
    public float Drop { get; init; } = 0.03f;

    /// <summary>Seconds until the tone of the skin has faded.</summary>
    public float Ring { get; init; } = 0.2f;

    /// <summary>Level of the noise.</summary>
    public float Hiss { get; init; }

    /// <summary>Lowest frequency of noise and metal, in hertz.</summary>
    public float Low { get; init; } = 500;

    /// <summary>Highest frequency of noise and metal, in hertz.</summary>
    public float High { get; init; } = 9000;

    /// <summary>Seconds until noise and metal have faded.</summary>
    public float Fade { get; init; } = 0.1f;

    /// <summary>Number of times the noise starts, shortly after each other, as when several hands clap.</summary>
    public int Claps { get; init; } = 1;

    /// <summary>Level of the metallic ring.</summary>
    public float Metal { get; init; }

    /// <summary>Seconds to the loudest point. 0 means the length of the note, as for a cymbal that swells until the next bar.</summary>
    public float Rise { get; init; } = 0.0005f;

    /// <summary>Stereo width of the noise, from 0 (the same on both sides) to 1.</summary>
    public float Width { get; init; } = 0.3f;

    /// <summary>Frequencies of the tones in the metallic ring, in hertz. They fit no chord, which is why they sound like metal and not like a bell.</summary>
    private static readonly float[] MetalTones = Array.ConvertAll([1, 1.342f, 1.2312f, 1.6532f, 1.9523f, 2.1523f], ratio => 540 * ratio);

    /// <summary>Plays the drum as its properties say for an x in a tune. Notes such as c or g change the pitch of the skin.</summary>
    public override int Play(Note note, StereoSound clip)
    {
        var rise = Rise > 0 ? Rise : note.Seconds;
        var length = Samples(SecondsOf(rise), clip);
        var left = clip.Left.AsSpan(0, length);
        var right = clip.Right.AsSpan(0, length);

        left.Clear();
        if (From > 0) AddSkin(left, note);
        left.CopyTo(right);
        if (Hiss + Metal > 0)
        {
            AddHissAndMetal(left, note, rise, width: 0);
            AddHissAndMetal(right, note, rise, Width);
        }
        ApplyStroke(left, note, rise);
        ApplyStroke(right, note, rise);
        return length;
    }

    private float SecondsOf(float rise)
    {
        var skin = From > 0 ? Ring : 0;
        var hissAndMetal = Hiss + Metal > 0 ? Fade : 0;
        return rise + Math.Max(skin, hissAndMetal) * 1.5f + 0.02f; // longer than both, so that nothing is cut off
    }

    private void AddSkin(Span<float> sound, Note note)
    {
        var tuning = MathF.Pow(2, (note.Pitch - FirstPitch) / 12);
        var sine = Wave.SineTable;
        var phase = 0u;
        for (var i = 0; i < sound.Length; i++)
        {
            var time = TimeOf(i);
            sound[i] += Wave.At(sine, phase) * Faded(time, Ring);
            phase += Wave.Step((To + (From - To) * MathF.Exp(-time / Drop)) * tuning);
        }
    }

    /// <summary>Adds the noise and the metallic ring to one side.</summary>
    /// <param name="sound">The samples of this side.</param>
    /// <param name="note">The note.</param>
    /// <param name="rise">Seconds to the loudest point.</param>
    /// <param name="width">How much the noise of this side is different, from 0 to 1.</param>
    private void AddHissAndMetal(Span<float> sound, Note note, float rise, float width)
    {
        Noise noise = new(note.Seed), otherNoise = new(note.Seed + 77);
        Filter bass = new(Low), treble = new(High);
        var phases = new uint[MetalTones.Length];
        for (var i = 0; i < sound.Length; i++)
        {
            float white = noise.Next(), other = otherNoise.Next();
            var hissAndMetal = (white + (other - white) * width) * Hiss + (Metal > 0 ? NextMetal(phases) : 0);
            sound[i] += treble.Below(bass.Above(hissAndMetal)) * HissLevelAt(TimeOf(i), rise);
        }
    }

    private float NextMetal(uint[] phases)
    {
        const float toneLevel = 0.3f; // several tones together are about as loud as the noise
        var square = Wave.Square.GetTable(hertz: 400); // one table for all tones: wrong overtones do not matter in a noise
        var metal = 0f;
        for (var i = 0; i < phases.Length; i++)
        {
            metal += Wave.At(square, phases[i]) * Metal * toneLevel;
            phases[i] += Wave.Step(MetalTones[i]);
        }
        return metal;
    }

    /// <summary>Returns the level of noise and metal. It falls after the loudest point, and starts again with each clap. The last clap fades slowly.</summary>
    private float HissLevelAt(float time, float rise)
    {
        const float clapInterval = 0.011f, clapFade = 0.02f; // seconds
        var clap = Math.Min((int)(time / clapInterval), Claps - 1);
        var isLastClap = clap == Claps - 1;
        return Faded(Math.Max(0, time - rise) - clap * clapInterval, isLastClap ? Fade : clapFade);
    }

    /// <summary>Returns a level that falls from 1 to less than a hundredth in this number of seconds.</summary>
    private static float Faded(float time, float seconds) => MathF.Exp(-time * 5 / seconds);

    /// <summary>Gives one side the strength of the stroke. It rises to its loudest point, and fades out at the end, because a cut would click.</summary>
    private static void ApplyStroke(Span<float> sound, Note note, float rise)
    {
        const float fadeOut = 400; // samples
        for (var i = 0; i < sound.Length; i++)
        {
            var time = TimeOf(i);
            var start = time < rise ? time / rise * time / rise : 1;
            var end = Math.Min(1, (sound.Length - i) / fadeOut);
            sound[i] = sound[i] * note.Strength * start * end;
        }
    }
}
