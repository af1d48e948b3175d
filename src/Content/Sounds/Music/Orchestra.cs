namespace Content.Sounds;

/// <summary>Turns scores into sound: plays each part on its instrument and mixes all parts.</summary>
public static class Orchestra
{
    /// <summary>Loudness in LUFS. Music that loops leaves room for the effects; jingles stand out.</summary>
    private const double SongLevel = -22, JingleLevel = -16;

    /// <summary>Returns the instrument of a part. A digit at the end is for further parts of the same instrument: strings2 is played by the strings.</summary>
    public static Instrument Get(string part) => Instruments.All.TryGetValue(part.TrimEnd('2', '3', '4'), out var instrument)
        ? instrument
        : throw new FormatException($"There is no instrument {part}.");

    public static StereoSound Play(Tune tune) => Play(new Score(tune));

    public static StereoSound Play(Score score)
    {
        var beat = 60.0 * StereoSound.Rate / score.Tune.Tempo;
        var length = (int)Math.Round(score.Beats * beat) + (score.Tune.Once ? 3 * StereoSound.Rate : 0);
        var loop = !score.Tune.Once;
        var mixer = new Mixer(length, 0.75 * 60 / score.Tune.Tempo, loop);
        foreach (var (name, notes) in score.Parts) mixer.Add(Track(name, notes, score.Tune, length), Get(name));
        var clip = mixer.Finish(loop ? SongLevel : JingleLevel, Loudness.Whole);
        return loop ? clip : clip.Trimmed();
    }

    /// <summary>Plays a single part, without reverb and echo.</summary>
    public static StereoSound Track(string name, List<Score.TimedNote> notes, Tune tune, int length)
    {
        var instrument = Get(name);
        var track = new StereoSound(length);
        var clip = StereoSound.Of(40);
        var noise = new Noise((uint)name.Sum(c => c));
        var beat = 60.0 * StereoSound.Rate / tune.Tempo;
        var lastStart = -1.0;
        var strummedNotes = 0;
        for (var i = 0; i < notes.Count; i++)
        {
            var note = notes[i];
            strummedNotes = note.Start == lastStart ? strummedNotes + 1 : 0;
            lastStart = note.Start;

            // Small random differences, and a stronger first beat, make it sound as if people played.
            var start = Swing(note.Start, tune.Swing);
            var delay = instrument.Strum * strummedNotes + 0.003 * (1 + noise.Next());
            var strength = note.Strength * (note.Start % tune.Meter == 0 ? 1.05f : note.Start % 1 == 0 ? 1 : 0.95f) * (1 + 0.05f * noise.Next());
            var seconds = (Swing(note.Start + note.Beats, tune.Swing) - start) * 60 / tune.Tempo;
            var count = instrument.Play(new Note(note.Pitch, (float)(seconds * 0.97), strength, (uint)i + 1), clip);
            track.Add(clip, (int)(start * beat + delay * StereoSound.Rate), instrument.Gain * MathF.Pow(strength, 0.8f), count: count);
        }
        return track;
    }

    /// <summary>Returns the time of a beat with swing. Percent is where the second half of each beat starts.</summary>
    private static double Swing(double beat, double percent)
    {
        var wholeBeats = Math.Floor(beat);
        var restOfBeat = beat - Math.Floor(beat);
        var firstHalf = percent / 100;
        return wholeBeats + (restOfBeat < 0.5 ? restOfBeat * 2 * firstHalf : firstHalf + (restOfBeat - 0.5) * 2 * (1 - firstHalf));
    }
}
