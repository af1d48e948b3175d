namespace Content.Sounds;

/// <summary>Turns scores into sound: plays each part on its instrument and mixes all parts.</summary>
public static class Orchestra
{
    /// <summary>Loudness in LUFS. Music that loops leaves room for the effects; jingles stand out.</summary>
    private const double SongLevel = -22, JingleLevel = -16;

    /// <summary>Seconds after the last beat of a jingle in which its notes and the reverb fade.</summary>
    private const int JingleEnding = 3;

    /// <summary>Beats from one repeat of the echo to the next. Three quarters of a beat put the repeats between the notes.</summary>
    private const double EchoBeats = 0.75;

    /// <summary>Seconds of the longest note that an instrument can play.</summary>
    private const int LongestNote = 40;

    /// <summary>Returns the instrument of a part. A digit at the end is for further parts of the same instrument: strings2 is played by the strings.</summary>
    public static Instrument Get(string part) => Instruments.All.TryGetValue(part.TrimEnd('2', '3', '4'), out var instrument)
        ? instrument
        : throw new FormatException($"There is no instrument {part}.");

    public static StereoSound Play(Tune tune) => Play(new Score(tune));

    public static StereoSound Play(Score score)
    {
        var tune = score.Tune;
        var loop = !tune.Once;
        var length = (int)Math.Round(score.Beats * SamplesPerBeat(tune)) + (loop ? 0 : JingleEnding * StereoSound.Rate);
        var mixer = new Mixer(length, EchoBeats * 60 / tune.Tempo, loop);
        foreach (var (name, notes) in score.Parts) mixer.Add(Track(name, notes, tune, length), Get(name));
        var clip = mixer.Finish(loop ? SongLevel : JingleLevel, Loudness.Whole);
        return loop ? clip : clip.Trimmed();
    }

    /// <summary>Plays a single part, without reverb and echo.</summary>
    public static StereoSound Track(string name, List<Score.TimedNote> notes, Tune tune, int length)
    {
        var instrument = Get(name);
        var track = new StereoSound(length);
        var clip = StereoSound.Of(LongestNote);
        var noise = new Noise((uint)name.Sum(c => c)); // another one for each part, so that the players do not make the same small mistakes
        var lastStart = -1.0;
        var strummedNotes = 0;
        for (var i = 0; i < notes.Count; i++)
        {
            var note = notes[i];
            strummedNotes = note.Start == lastStart ? strummedNotes + 1 : 0;
            lastStart = note.Start;

            var start = Swing(note.Start, tune.Swing);
            var seconds = (Swing(note.Start + note.Beats, tune.Swing) - start) * 60 / tune.Tempo;
            var delay = instrument.Strum * strummedNotes + Lateness(ref noise);
            var strength = note.Strength * Accent(note, tune) * Unevenness(ref noise);
            var count = instrument.Play(new Note(note.Pitch, Articulated(seconds), strength, Seed: (uint)i + 1), clip);
            track.Add(clip, (int)(start * SamplesPerBeat(tune) + delay * StereoSound.Rate), instrument.Gain * Volume(strength), count: count);
        }
        return track;
    }

    private static double SamplesPerBeat(Tune tune) => 60.0 * StereoSound.Rate / tune.Tempo;

    /// <summary>Returns the time of a beat with swing. Percent is where the second half of each beat starts.</summary>
    private static double Swing(double beat, double percent)
    {
        var wholeBeats = Math.Floor(beat);
        var restOfBeat = beat - Math.Floor(beat);
        var firstHalf = percent / 100;
        return wholeBeats + (restOfBeat < 0.5 ? restOfBeat * 2 * firstHalf : firstHalf + (restOfBeat - 0.5) * 2 * (1 - firstHalf));
    }

    /// <summary>Returns the seconds by which a note comes late, up to 0.006: people never play exactly together.</summary>
    private static double Lateness(ref Noise noise) => 0.003 * (1 + noise.Next());

    /// <summary>Returns a factor for the strength of a note: people never play two notes equally.</summary>
    private static float Unevenness(ref Noise noise) => 1 + 0.05f * noise.Next();

    /// <summary>Returns the factor by which the first beat of a bar is stressed, and notes between two beats are softer.</summary>
    private static float Accent(Score.TimedNote note, Tune tune) => note.Start % tune.Meter == 0 ? 1.05f : note.Start % 1 == 0 ? 1 : 0.95f;

    /// <summary>Returns the seconds for which a note is held. It ends a little early, so that the next one can be heard to start.</summary>
    private static float Articulated(double seconds) => (float)(seconds * 0.97);

    /// <summary>Returns a further factor for the volume. Instruments already play weak notes more softly, but not enough for music. Tuned by ear.</summary>
    private static float Volume(float strength) => MathF.Pow(strength, 0.8f);
}
