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
        var stage = new Stage(length, 0.75 * 60 / score.Tune.Tempo, loop);
        foreach (var (name, notes) in score.Parts) stage.Add(Track(name, notes, score.Tune, length), Get(name));
        var clip = stage.Finish(loop ? SongLevel : JingleLevel, Loudness.Whole);
        return loop ? clip : clip.Trimmed();
    }

    /// <summary>Plays a single part, without reverb and echo.</summary>
    public static StereoSound Track(string name, List<Score.TimedNote> notes, Tune tune, int length)
    {
        var instrument = Get(name);
        var track = new StereoSound(length);
        var page = StereoSound.Of(40);
        var noise = new Noise((uint)name.Sum(c => c));
        var beat = 60.0 * StereoSound.Rate / tune.Tempo;
        var last = -1.0;
        var strummed = 0;
        for (var i = 0; i < notes.Count; i++)
        {
            var note = notes[i];
            strummed = note.At == last ? strummed + 1 : 0;
            last = note.At;

            // Small random differences, and a stronger first beat, make it sound as if people played.
            var from = Swing(note.At, tune.Swing);
            var delay = instrument.Strum * strummed + 0.003 * (1 + noise.Next());
            var strength = note.Strength * (note.At % tune.Meter == 0 ? 1.05f : note.At % 1 == 0 ? 1 : 0.95f) * (1 + 0.05f * noise.Next());
            var seconds = (Swing(note.At + note.Beats, tune.Swing) - from) * 60 / tune.Tempo;
            var count = instrument.Play(new Note(note.Pitch, (float)(seconds * 0.97), strength, (uint)i + 1), page);
            track.Add(page, (int)(from * beat + delay * StereoSound.Rate), instrument.Gain * MathF.Pow(strength, 0.8f), count: count);
        }
        return track;
    }

    /// <summary>Returns the time of a beat with swing. Percent is where the second half of each beat starts.</summary>
    private static double Swing(double beat, double percent)
    {
        var whole = Math.Floor(beat);
        var part = beat - Math.Floor(beat);
        var firstHalf = percent / 100;
        return whole + (part < 0.5 ? part * 2 * firstHalf : firstHalf + (part - 0.5) * 2 * (1 - firstHalf));
    }
}
