/*
 * Mixes short clips into one stereo buffer and renders it as a finished effect. Tone and Noise
 * each hand a per-sample function to Layer, which shapes volume and place, while Notes takes its
 * clips from an instrument. Both ways end in Put, which also moves the end mark. Room only stores
 * values, so it may come before or after the layers; Render reads them all and comes last.
 */
namespace Content.Sounds;

/// <summary>A sound effect, built in layers: gliding tones, bands of noise, and notes of the band.</summary>
public sealed class Sketch(double loudness)
{
    private readonly Clip layers = Clip.Of(8);
    private float hall = 0.05f, echo;
    /// <summary>
    /// Seed of the last noise or note, raised before each use so that equal layers still differ.
    /// </summary>
    private uint count;
    private int end;

    /// <summary>A tone that glides from one pitch to another (hertz). Bend makes it rougher, wobble shakes it by half-tones.</summary>
    public Sketch Tone(float from, float to, float length, float level = 1, float at = 0, Wave? wave = null, float rise = 0.002f,
        float bend = 0, float ratio = 1.41f, float wobble = 0, float rate = 8, float side = 0)
    {
        wave ??= Wave.Sine;
        var (phase, bender, sine) = (0u, 0u, Wave.Sine.For(50));
        var table = wave.For(Math.Max(from, to) * 1.1f);
        return Layer(length, level, at, rise, side, 0, (time, part) =>
        {
            // Equal times give equal ratios: 400 to 1600 hertz passes 800 halfway. Neither pitch
            // may be 0.
            var hertz = from * MathF.Pow(to / from, part) * (wobble == 0 ? 1 : MathF.Pow(2, wobble / 12 * MathF.Sin(2 * MathF.PI * rate * time)));
            // Dividing by 2π turns radians into turns. The push fades with part and only shifts
            // where the table is read, so phase keeps the plain pitch.
            var push = bend == 0 ? 0 : Wave.Turn(Wave.At(sine, bender) * bend * (1 - part) / (2 * MathF.PI));
            bender += Wave.Step(hertz * ratio);
            phase += Wave.Step(hertz);
            var value = Wave.At(table, phase + push);
            return (value, value);
        });
    }

    /// <summary>Noise around a pitch that glides; focus runs from 0.5 (wind) to 15 (whistle), grain makes it crackle.</summary>
    public Sketch Noise(float from, float to, float length, float level = 1, float at = 0, float rise = 0.002f, float focus = 0.8f,
        float grain = 0, float side = 0, float move = 0)
    {
        Noise left = new(++count), right = new(++count + 50), chance = new(count + 90);
        Filter bandLeft = new(from), bandRight = new(from);
        var (tick, crack, even) = (0, 1f, 1f);
        return Layer(length, level, at, rise, side, move, (time, part) =>
        {
            if (tick++ % 16 == 0)
            {
                var hertz = from * MathF.Pow(to / from, part);
                bandLeft.Tune(hertz, focus);
                bandRight.Tune(hertz, focus);
                // A narrow band lets less noise through and needs more gain: focus 0.8 at 1800
                // hertz gives about 3.2.
                even = 150 * MathF.Sqrt(focus / hertz);
                // The crackle fades by 7% every 16 samples until chance lifts it to 2.5. Grain 3
                // puts the threshold at 0.82; grain 0 leaves the volume at 1.
                if (grain > 0) crack = MathF.Max(crack * 0.93f, chance.Next() > 1 - 0.06f * grain ? 2.5f : 0);
            }
            var (white, other) = (left.Next(), right.Next());
            bandLeft.Next(white);
            bandRight.Next(white * 0.6f + other * 0.8f);
            return (bandLeft.Band * even * crack, bandRight.Band * even * crack);
        });
    }

    /// <summary>Notes of an instrument, such as "c5 e5 g5" or "c4+e4+g4"; x strikes a drum.</summary>
    public Sketch Notes(string instrument, string notes, float step = 0.08f, float level = 1, float at = 0,
        float length = 0.25f, float loud = 0.75f, float side = 0)
    {
        var player = Orchestra.Get(instrument);
        foreach (var chord in notes.Split(' '))
        {
            var names = chord.Split('+');
            // A chord shares its loudness: each of four notes gets half the gain.
            var gain = player.Gain * level / MathF.Sqrt(names.Length);
            foreach (var name in names.Where(name => name != "."))
                Put(player.Play(new Note(Pitch(name, player), length, loud, ++count)), at, gain, side);
            at += step;
        }
        return this;
    }

    /// <summary>How much of the hall and of the echo is added.</summary>
    public Sketch Room(float hall, float echo = 0)
    {
        (this.hall, this.echo) = (hall, echo);
        return this;
    }

    public Clip Render()
    {
        // Leaves time for the hall to fade: an end at 0.5 seconds with hall 0.35 gives 2.5
        // seconds, but never more than the buffer holds.
        var sound = layers.First(Math.Min(layers.Length, end + (hall + echo > 0.2f ? 2 : 1) * Clip.Rate));
        var stage = new Stage(sound.Length, 0.16, false, 0.5f + hall * 2);
        stage.Add(sound, new Drum { Hall = hall, Echo = echo });
        return stage.Finish(loudness, Loudness.Peak).Trimmed();
    }

    /// <summary>
    /// The last character is the octave, a single digit: c4 is 60 plus the place of c.
    /// </summary>
    private static float Pitch(string name, Instrument player) =>
        name == "x" ? 12 * player.Octave + 12 : 12 * (name[^1] - '0') + 12 + Key.Place(name[..^1]);

    private Sketch Layer(float length, float level, float at, float rise, float side, float move, Func<float, float, (float, float)> wave)
    {
        var clip = Clip.Of(length);
        for (var i = 0; i < clip.Length; i++)
        {
            var (time, part) = ((float)i / Clip.Rate, (float)i / clip.Length);
            // After the rise, the volume falls to e^-4, about 2%, at the end of the layer.
            var fall = time < rise ? time / rise : MathF.Exp(-4 * (time - rise) / Math.Max(0.001f, length - rise));
            var (left, right) = wave(time, part);
            // Move 0.4 runs from 0.4 left of side to 0.4 right of it. Beyond -1 or 1, one
            // channel's gain would turn negative.
            var place = side + move * (2 * part - 1);
            var now = fall * Math.Min(1, (1 - part) * 12);
            clip.Left[i] = left * now * Math.Min(1, 1 - place);
            clip.Right[i] = right * now * Math.Min(1, 1 + place);
        }
        // Like the instruments, every layer is brought to the same loudness first: level 1 leads, 0.25 is a trace.
        Put(clip, at, level * Decibels.ToGain(-20 - Loudness.Peak(clip)), 0);
        return this;
    }

    private void Put(Clip clip, float at, float gain, float side)
    {
        var from = (int)(at * Clip.Rate);
        layers.Add(clip, from, gain, side);
        // Layers may be added in any order, so a short early one must not pull the end back.
        end = Math.Min(layers.Length, Math.Max(end, from + clip.Length));
    }
}
