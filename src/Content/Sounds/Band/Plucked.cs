namespace Content.Sounds;

/// <summary>A plucked string: a waveform runs round in a loop and loses some treble with every round (Karplus-Strong synthesis).</summary>
public sealed record Plucked : Instrument
{
    /// <summary>Seconds until middle c has faded.</summary>
    public float Ring { get; init; } = 3;

    /// <summary>Sound from dull (0) to bright (1).</summary>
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
        var envelope = new Envelope(0.0005f, Release: Fade);
        var length = Samples(Math.Min(ring, note.Seconds + Fade), clip);

        // The loop holds one period of the wave: a whole number of samples, and a fraction that an all-pass filter adds.
        var damping = 0.5f * MathF.Pow(1 - Bright, 1.5f) + 0.02f;
        var period = StereoSound.Rate / note.Hertz - damping;
        var loopLength = (int)(period - 0.3f);
        var fraction = period - loopLength;
        var passFactor = (1 - fraction) / (1 + fraction);
        var feedback = MathF.Pow(0.001f, StereoSound.Rate / note.Hertz / (ring * StereoSound.Rate));
        var loop = Shape(loopLength, note);

        var (toLeft, toRight) = SidesOf(note, Spread);
        var noise = new Noise(note.Seed);
        Filter wood = new(190, 4), box = new(420, 3);
        float previous = 0, passIn = 0, passOut = 0, level = 0, next = 0;
        var index = 0;
        var hit = 1f;
        for (var i = 0; i < length; i++)
        {
            if (i % Block == 0) next = envelope.At((float)i / StereoSound.Rate, note.Seconds) * note.Strength;
            level += (next - level) * 0.03f;
            var sample = loop[index];
            var damped = sample * (1 - damping) + previous * damping;
            previous = sample;
            passOut = passFactor * (damped - passOut) + passIn;
            passIn = damped;
            loop[index] = passOut * feedback;
            if (++index == loopLength) index = 0;

            var knock = noise.Next() * hit;
            hit *= 0.996f;
            wood.Next(sample * 0.3f + knock);
            box.Next(sample * 0.3f + knock);
            var sound = (sample + (wood.Band + box.Band) * Body) * level;
            clip.Left[i] = sound * toLeft;
            clip.Right[i] = sound * toRight;
        }
        return length;
    }

    /// <summary>Returns the shape of the string when it is released. Quiet notes have a softer shape.</summary>
    private float[] Shape(int length, Note note)
    {
        var loop = new float[length];
        var noise = new Noise(note.Seed);
        var edge = Math.Max(1, (int)(length * PluckPosition));
        for (var i = 0; i < length; i++) loop[i] = (i < edge ? 1f / edge : -1f / (length - edge)) * length * 0.2f + noise.Next() * 0.12f;

        var brightness = Math.Clamp(0.2f + 0.6f * Bright + (note.Strength - 0.7f) * 0.6f, 0.08f, 0.95f);
        for (var round = 0; round < 2; round++)
        {
            var last = loop[^1];
            for (var i = 0; i < length; i++) loop[i] = last += (loop[i] - last) * brightness;
        }
        var middle = loop.Average();
        for (var i = 0; i < length; i++) loop[i] -= middle;
        return loop;
    }
}
