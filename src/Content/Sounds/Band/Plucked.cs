namespace Content.Sounds;

/// <summary>A plucked string: a waveform runs round in a loop and loses some treble with every round (Karplus-Strong synthesis).</summary>
public sealed record Plucked : Instrument
{
    /// <summary>Seconds until middle c has faded. Lower notes ring longer.</summary>
    public float Ring { get; init; } = 3;

    /// <summary>Sound from dull (0) to bright (1). In a bright sound, the treble also lasts longer.</summary>
    public float Bright { get; init; } = 0.5f;

    /// <summary>Where the string is plucked: 0.5 is the middle (hollow), 0.1 is near the end (thin).</summary>
    public float PluckPosition { get; init; } = 0.3f;

    /// <summary>Seconds to fade after the note is released.</summary>
    public float Fade { get; init; } = 0.8f;

    /// <summary>Level of the wooden body, which resonates and knocks.</summary>
    public float Body { get; init; } = 0.3f;

    /// <summary>How far low notes are on the left and high ones on the right, from 0 to 1.</summary>
    public float Spread { get; init; }

    public override int Play(Note note, StereoSound clip)
    {
        var ring = Ring * MathF.Pow(Note.MiddleC / note.Hertz, 0.5f);
        var length = Samples(Math.Min(ring, note.Seconds + Fade), clip);
        var sound = clip.Left.AsSpan(0, length);
        PlayString(sound, note, ring);
        AddBody(sound, note);
        ApplyRoundedVolume(sound, new Envelope(Attack: 0.0005f, Release: Fade), note, speed: 0.03f);
        PlaceByPitch(clip, length, note, Spread);
        return length;
    }

    /// <summary>Lets the wave run round in its loop. One round is one period of the note, so the length of the loop decides the pitch.</summary>
    private void PlayString(Span<float> sound, Note note, float ring)
    {
        // Each sample is blended with the one before, which removes treble. It also makes each round longer, by this fraction of a sample.
        var damping = 0.5f * MathF.Pow(1 - Bright, 1.5f) + 0.02f;

        // A period is rarely a whole number of samples. An all-pass filter delays the wave by the fraction that is missing: 0.3 to 1.3 samples.
        var period = StereoSound.Rate / note.Hertz - damping;
        var loop = PluckedString((int)(period - 0.3f), note);
        var fraction = period - loop.Length;
        var passFactor = (1 - fraction) / (1 + fraction);

        // A thousandth is left after all rounds that fit into the ring.
        var levelAfterRound = MathF.Pow(0.001f, StereoSound.Rate / note.Hertz / (ring * StereoSound.Rate));

        float previous = 0, passIn = 0, passOut = 0;
        for (var i = 0; i < sound.Length; i++)
        {
            ref var point = ref loop[i % loop.Length];
            sound[i] = point;
            var damped = point * (1 - damping) + previous * damping;
            previous = point;
            passOut = passFactor * (damped - passOut) + passIn;
            passIn = damped;
            point = passOut * levelAfterRound;
        }
    }

    /// <summary>Returns the shape of the string when it is released.</summary>
    private float[] PluckedString(int length, Note note)
    {
        const float height = 0.2f, roughness = 0.12f;
        var noise = new Noise(note.Seed);
        var pluckedPoint = Math.Max(1, (int)(length * PluckPosition));
        var shape = new float[length];
        for (var i = 0; i < length; i++)
        {
            // The loop holds the slope of the string: up to the plucked point, and down after it.
            var slope = i < pluckedPoint ? 1f / pluckedPoint : -1f / (length - pluckedPoint);
            shape[i] = slope * length * height + noise.Next() * roughness;
        }
        Soften(shape, note);
        Centre(shape);
        return shape;
    }

    /// <summary>Rounds off the shape of the string, most of all for quiet notes, which therefore sound softer.</summary>
    private void Soften(float[] shape, Note note)
    {
        // Tuned by ear. At 1 the shape would stay as it is.
        var brightness = Math.Clamp(0.2f + 0.6f * Bright + (note.Strength - Note.UsualStrength) * 0.6f, 0.08f, 0.95f);
        for (var round = 0; round < 2; round++)
        {
            var last = shape[^1];
            foreach (ref var point in shape.AsSpan()) point = last += (point - last) * brightness;
        }
    }

    /// <summary>Moves the shape so that its average is 0. Otherwise the loudspeaker would be pushed to one side.</summary>
    private static void Centre(float[] shape)
    {
        var middle = shape.Average();
        foreach (ref var point in shape.AsSpan()) point -= middle;
    }

    /// <summary>Adds the body of the instrument, which resonates at two low frequencies: with the string, and with the knock of the finger.</summary>
    private void AddBody(Span<float> sound, Note note)
    {
        const float stringShare = 0.3f, knockFade = 0.996f; // with each sample: the knock lasts about 0.02 seconds
        var noise = new Noise(note.Seed);
        Filter wood = new(hertz: 190, resonance: 4), air = new(hertz: 420, resonance: 3);
        var knock = 1f;
        foreach (ref var sample in sound)
        {
            var shaken = sample * stringShare + noise.Next() * knock;
            knock *= knockFade;
            sample += (wood.Around(shaken) + air.Around(shaken)) * Body;
        }
    }
}
