namespace Content.Sounds;

/// <summary>Voices that sing a vowel: a sawtooth wave that passes through the resonances of a mouth (formants).</summary>
public sealed record Choir : Instrument
{
    /// <summary>Frequency in hertz, level and width in hertz of each resonance.</summary>
    public (float Hertz, float Level, float Width)[] Vowel { get; init; } = Ah;
    public int Singers { get; init; } = 6;
    public Envelope Envelope { get; init; } = new(0.25f, Release: 0.6f);
    public float Breath { get; init; } = 0.05f;

    public static readonly (float Hertz, float Level, float Width)[]
        Ah = [(750, 1, 110), (1180, 0.5f, 130), (2800, 0.16f, 240), (3800, 0.1f, 320)],
        Oh = [(440, 1, 90), (800, 0.4f, 110), (2600, 0.06f, 240), (3300, 0.04f, 320)];

    public override int Play(Note note, StereoSound clip)
    {
        var length = Samples(note.Seconds + Envelope.Release, clip);
        var singers = new Ensemble(Wave.Saw, Singers, detune: 22, width: 0.9f, note.Seed);
        var noise = new Noise(note.Seed);

        // Each resonance moves to the nearest overtone of the note, as with real singers. Otherwise some notes would be much louder.
        var left = Array.ConvertAll(Vowel, v => new Filter(Math.Max(1, MathF.Round(v.Hertz / note.Hertz)) * note.Hertz, v.Hertz / v.Width));
        Filter[] right = [.. left];

        // High notes leave the mouth louder than low ones. This makes up for it; the exponent is tuned by ear.
        const float middleC = 262;
        var pitchGain = MathF.Pow(middleC / note.Hertz, 0.97f);
        Filter chestLeft = new(note.Hertz * 1.5f), chestRight = new(note.Hertz * 1.5f);
        var level = 0f;

        for (var start = 0; start < length; start += Block)
        {
            var time = (float)start / StereoSound.Rate;
            singers.Tune(note.Hertz, vibrato: 18 * Math.Clamp(time * 3, 0, 1), time);
            var nextLevel = Envelope.At(time + (float)Block / StereoSound.Rate, note.Seconds) * note.Strength;
            var levelStep = (nextLevel - level) / Block;
            var end = Math.Min(start + Block, length);
            singers.Play(clip.Left.AsSpan(start, end - start), clip.Right.AsSpan(start, end - start));
            for (var i = start; i < end; i++)
            {
                var l = clip.Left[i];
                var r = clip.Right[i];
                var air = Breath * noise.Next();
                chestLeft.Next(l);
                chestRight.Next(r);
                clip.Left[i] = (chestLeft.Low * 0.3f + Mouth(left, l + air) * pitchGain) * level;
                clip.Right[i] = (chestRight.Low * 0.3f + Mouth(right, r + air) * pitchGain) * level;
                level += levelStep;
            }
        }
        return length;
    }

    private float Mouth(Filter[] mouth, float x)
    {
        var sum = 0f;
        for (var i = 0; i < mouth.Length; i++)
        {
            mouth[i].Next(x);
            sum += mouth[i].Band * Vowel[i].Level;
        }
        return sum;
    }
}
