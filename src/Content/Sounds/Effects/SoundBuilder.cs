namespace Content.Sounds;

/// <summary>Builds a sound effect from layers: gliding tones, noise, and notes of instruments.</summary>
/// <param name="loudness">Loudness of the loudest 0.2 seconds, in LUFS.</param>
public sealed class SoundBuilder(double loudness)
{
    /// <summary>Seconds of the longest effect, with its reverb.</summary>
    private const int MaxLength = 8;

    private readonly StereoSound layers = StereoSound.Of(MaxLength);
    private float reverb = 0.05f, echo;

    /// <summary>Seed of the last noise or note. Each gets another one, so that they do not sound the same.</summary>
    private uint lastSeed;

    /// <summary>Number of samples until the last layer ends.</summary>
    private int end;

    /// <summary>Adds a tone that glides from one pitch to another.</summary>
    /// <param name="from">First pitch in hertz.</param>
    /// <param name="to">Last pitch in hertz.</param>
    /// <param name="length">Length in seconds.</param>
    /// <param name="level">Loudness among the layers: 1 leads, 0.5 supports, 0.25 is a trace.</param>
    /// <param name="at">Seconds from the start of the effect.</param>
    /// <param name="wave">The waveform, a sine by default.</param>
    /// <param name="rise">Seconds until the tone is loudest.</param>
    /// <param name="bend">Strength of the frequency modulation, which makes the tone rough or metallic.</param>
    /// <param name="ratio">Frequency of that modulation, relative to the tone.</param>
    /// <param name="wobble">Depth of the vibrato in semitones.</param>
    /// <param name="rate">Frequency of the vibrato in hertz.</param>
    /// <param name="side">Stereo position from left (-1) to right (1).</param>
    public SoundBuilder Tone(float from, float to, float length, float level = 1, float at = 0, Wave? wave = null, float rise = 0.002f,
        float bend = 0, float ratio = 1.41f, float wobble = 0, float rate = 8, float side = 0)
    {
        const float wobbleRoom = 1.1f; // the vibrato raises the highest pitch a little more
        uint phase = 0, modulatorPhase = 0;
        var table = (wave ?? Wave.Sine).GetTable(Math.Max(from, to) * wobbleRoom);
        return Layer(length, level, at, rise, side, move: 0, (time, progress) =>
        {
            var vibrato = wobble == 0 ? 1 : MathF.Pow(2, wobble / 12 * MathF.Sin(2 * MathF.PI * rate * time));
            var hertz = Glide(from, to, progress) * vibrato;
            // The modulation is strongest at the start, as when something is struck.
            var phaseShift = bend == 0 ? 0 : Wave.ToPhase(Wave.At(Wave.SineTable, modulatorPhase) * bend * (1 - progress) / (2 * MathF.PI));
            modulatorPhase += Wave.Step(hertz * ratio);
            phase += Wave.Step(hertz);
            var sample = Wave.At(table, phase + phaseShift);
            return (sample, sample);
        });
    }

    /// <summary>Adds noise around a frequency that glides.</summary>
    /// <param name="from">First frequency in hertz.</param>
    /// <param name="to">Last frequency in hertz.</param>
    /// <param name="length">Length in seconds.</param>
    /// <param name="level">Loudness among the layers: 1 leads, 0.5 supports, 0.25 is a trace.</param>
    /// <param name="at">Seconds from the start of the effect.</param>
    /// <param name="rise">Seconds until the noise is loudest.</param>
    /// <param name="focus">How narrow the noise is: from 0.5 (like wind) to 15 (like a whistle).</param>
    /// <param name="grain">How much the noise crackles: from 0 (not at all) to 4.</param>
    /// <param name="side">Stereo position from left (-1) to right (1).</param>
    /// <param name="move">
    /// How far the noise moves to the right: it starts this far left of side and ends this far right of it. Below 0 it moves to the left.
    /// </param>
    public SoundBuilder Noise(float from, float to, float length, float level = 1, float at = 0, float rise = 0.002f, float focus = 0.8f,
        float grain = 0, float side = 0, float move = 0)
    {
        const int interval = 16; // samples after which the frequency is computed again
        Noise left = new(++lastSeed), right = new(++lastSeed + 50), cracks = new(lastSeed + 90); // far from the seeds of the next layers
        Filter bandLeft = new(from), bandRight = new(from);
        var sample = 0;
        var crack = 1f;
        var bandGain = 1f;
        return Layer(length, level, at, rise, side, move, (_, progress) =>
        {
            if (sample++ % interval == 0)
            {
                var hertz = Glide(from, to, progress);
                bandLeft.Tune(hertz, focus);
                bandRight.Tune(hertz, focus);
                // The filter leaves a band of hertz / focus, out of about 22,500 hertz. This makes up for what it removes: 150 is the square root of 22,500.
                bandGain = 150 * MathF.Sqrt(focus / hertz);
                if (grain > 0) crack = NextCrack(crack, grain, ref cracks);
            }
            var onLeft = left.Next();
            var onRight = onLeft * 0.6f + right.Next() * 0.8f; // partly the same on both sides, so that it is heard as one sound
            return (bandLeft.Around(onLeft) * bandGain * crack, bandRight.Around(onRight) * bandGain * crack);
        });
    }

    /// <summary>Adds notes of an instrument.</summary>
    /// <param name="instrument">Name of the instrument in <see cref="Instruments"/>.</param>
    /// <param name="notes">Notes such as "c5 e5 g5" or, at the same time, "c4+e4+g4". An x strikes a drum, a dot is a rest.</param>
    /// <param name="step">Seconds from one note to the next.</param>
    /// <param name="level">Loudness among the layers: 1 leads, 0.5 supports, 0.25 is a trace.</param>
    /// <param name="at">Seconds from the start of the effect.</param>
    /// <param name="length">Seconds until a note is released.</param>
    /// <param name="strength">How strongly the instrument is played, from 0 to 1. This also changes its sound.</param>
    /// <param name="side">Stereo position from left (-1) to right (1).</param>
    public SoundBuilder Notes(string instrument, string notes, float step = 0.08f, float level = 1, float at = 0,
        float length = 0.25f, float strength = 0.75f, float side = 0)
    {
        var player = Orchestra.Get(instrument);
        foreach (var chord in notes.Split(' '))
        {
            var names = chord.Split('+');
            var gain = player.Gain * level / MathF.Sqrt(names.Length);
            foreach (var name in names.Where(name => name != "."))
                Put(player.Play(new Note(Pitch(name, player), length, strength, ++lastSeed)), at, gain, side);
            at += step;
        }
        return this;
    }

    /// <summary>Sets how much reverb and echo the whole effect has, from 0 to 1.</summary>
    public SoundBuilder Room(float reverb, float echo = 0)
    {
        this.reverb = reverb;
        this.echo = echo;
        return this;
    }

    /// <summary>Mixes the layers to the finished sound.</summary>
    public StereoSound Render()
    {
        var fadeSeconds = reverb + echo > 0.2f ? 2 : 1; // for reverb and echo after the last layer
        var sound = layers.First(Math.Min(layers.Length, end + fadeSeconds * StereoSound.Rate));
        var mixer = new Mixer(sound.Length, echo: 0.16, loop: false, reverb: 0.5f + reverb * 2);
        mixer.Add(sound, pan: 0, reverb, echo);
        return mixer.Finish(loudness, Loudness.Peak).Trimmed();
    }

    private static float Pitch(string name, Instrument player) =>
        name == "x" ? player.FirstPitch : 12 * (name[^1] - '0') + 12 + Key.Semitones(name[..^1]);

    /// <summary>Returns the frequency at a point between the start (0) and the end (1) of a layer. Each semitone on the way takes the same time.</summary>
    private static float Glide(float from, float to, float progress) => from * MathF.Pow(to / from, progress);

    /// <summary>Returns the volume of crackling noise: it fades quickly, and jumps up at random. A high grain makes it jump often. Tuned by ear.</summary>
    private static float NextCrack(float volume, float grain, ref Noise cracks)
    {
        var isNew = cracks.Next() > 1 - 0.06f * grain;
        return MathF.Max(volume * 0.93f, isNew ? 2.5f : 0);
    }

    /// <summary>Adds a layer whose samples are computed one by one.</summary>
    /// <param name="length">Length in seconds.</param>
    /// <param name="level">Loudness among the layers.</param>
    /// <param name="at">Seconds from the start of the effect.</param>
    /// <param name="rise">Seconds until the layer is loudest. Then it fades.</param>
    /// <param name="side">Stereo position from left (-1) to right (1), halfway through the layer.</param>
    /// <param name="move">How far the layer moves to the right, as in <see cref="Noise"/>.</param>
    /// <param name="wave">Returns the sample on the left and on the right, for the seconds since the start and for the progress from 0 to 1.</param>
    private SoundBuilder Layer(
        float length, float level, float at, float rise, float side, float move, Func<float, float, (float Left, float Right)> wave)
    {
        var clip = StereoSound.Of(length);
        for (var i = 0; i < clip.Length; i++)
        {
            var time = (float)i / StereoSound.Rate;
            var progress = (float)i / clip.Length;
            var (left, right) = wave(time, progress);
            var volume = VolumeAt(time, progress, rise, length);
            var position = side + move * (2 * progress - 1);
            clip.Left[i] = left * volume * Math.Min(1, 1 - position);
            clip.Right[i] = right * volume * Math.Min(1, 1 + position);
        }
        // Every layer first gets the same loudness, as instruments do, so that level means the same for each.
        Put(clip, at, level * Decibels.ToGain(Instrument.CommonLoudness - Loudness.Peak(clip)), side: 0);
        return this;
    }

    /// <summary>Returns the volume of a layer. It rises in a straight line, then fades. The last twelfth ends at 0, because a cut would click.</summary>
    private static float VolumeAt(float time, float progress, float rise, float length)
    {
        var volume = time < rise ? time / rise : MathF.Exp(-4 * (time - rise) / Math.Max(0.001f, length - rise));
        return volume * Math.Min(1, (1 - progress) * 12);
    }

    private void Put(StereoSound clip, float at, float gain, float side)
    {
        var from = (int)(at * StereoSound.Rate);
        layers.Add(clip, from, gain, side);
        end = Math.Min(layers.Length, Math.Max(end, from + clip.Length));
    }
}
