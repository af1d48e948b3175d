namespace Content.Sounds;

/// <summary>
/// The notes of a tune, with all repetitions written out. Times are in beats from the start. The README of the sounds explains the words of a tune, such as "-"
/// for a note that goes on and "." for silence.
/// </summary>
public sealed class Score
{
    /// <summary>Times that differ by less are the same: they are sums of fractions, which are rounded.</summary>
    private const double Tolerance = 0.001;

    public sealed record TimedNote(double Start, int Bar, int Pitch, float Strength)
    {
        public double Beats { get; set; }
    }

    /// <summary>Factors for the strength of notes that are marked as louder (!) or softer (?).</summary>
    private const float Louder = 1.25f, Softer = 0.65f;

    /// <summary>How strongly notes are played, from very soft to very loud.</summary>
    private static readonly Dictionary<string, float> StrengthByMark = new()
    {
        ["pp"] = 0.28f, ["p"] = 0.38f, ["mp"] = 0.5f, ["mf"] = 0.62f, ["f"] = 0.76f, ["ff"] = 0.92f,
    };

    private readonly SortedDictionary<string, List<TimedNote>> parts = new(StringComparer.Ordinal);

    /// <summary>The last chord of each part. The next chord stays close to it.</summary>
    private readonly Dictionary<string, int[]> lastChords = [];

    /// <summary>Notes that still sound in the part that is being written.</summary>
    private readonly List<TimedNote> held = [];

    /// <summary>Whether <see cref="held"/> is a whole chord, which tunes write as x.</summary>
    private bool isHeldChord;

    public Tune Tune { get; }
    public double Beats { get; }
    public List<(double Start, Chord Chord)> Chords { get; } = [];
    public IReadOnlyDictionary<string, List<TimedNote>> Parts => parts;

    public Score(Tune tune)
    {
        Tune = tune;
        foreach (var section in tune.Sections)
        {
            var bars = section.Chords.Count;
            for (var bar = 0; bar < bars; bar++)
                ForEachWord(section.Chords[bar], Beats + bar * tune.Meter, (word, start, _) =>
                {
                    if (word != "-") Chords.Add((start, new Chord(word, tune.Key)));
                });
            foreach (var (name, line) in section.Lines.Where(line => line.Key != "chords"))
            {
                if (bars % line.Bars.Count != 0)
                    throw new FormatException($"{tune.Name} [{section.Name}]: {line.Bars.Count} bars of {name} do not fill {bars}.");
                Write(name, line, bars, Beats);
            }
            Beats += bars * tune.Meter;
        }
    }

    public Chord ChordAt(double beat) => Chords.Last(c => c.Start <= beat + Tolerance).Chord;

    /// <summary>Writes the notes of a line, which is repeated until the section is full.</summary>
    private void Write(string name, Tune.Line line, int bars, double start)
    {
        parts.TryAdd(name, []);
        held.Clear();
        var marks = line.Dynamics.Split('<', '>');
        var firstStrength = StrengthByMark[marks[0]];
        var lastStrength = StrengthByMark[marks[^1]];
        for (var bar = 0; bar < bars; bar++)
            ForEachWord(line.Bars[bar % line.Bars.Count], start + bar * Tune.Meter, (word, wordStart, wordBeats) =>
            {
                var progress = (float)((wordStart - start) / (bars * Tune.Meter));
                var strength = firstStrength + (lastStrength - firstStrength) * progress;
                strength *= word.EndsWith('!') ? Louder : word.EndsWith('?') ? Softer : 1;
                var noteOrRest = word.TrimEnd('!', '?');

                // A long note is split where the chord changes, so that held chords can follow the harmony.
                double partStart = wordStart, end = wordStart + wordBeats;
                foreach (var change in Chords.Select(c => c.Start).Where(c => c > wordStart + Tolerance && c < end - Tolerance).Append(end))
                {
                    WriteWord(name, noteOrRest, partStart, change - partStart, strength);
                    if (noteOrRest != ".") noteOrRest = "-";
                    partStart = change;
                }
            });
    }

    /// <summary>Calls act for each word of a bar, with its start and length in beats. Words are equally long; those joined by _ share one length.</summary>
    private void ForEachWord(string bar, double start, Action<string, double, double> act)
    {
        var words = bar.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        foreach (var word in words)
        {
            var joined = word.Split('_');
            var beats = (double)Tune.Meter / words.Length / joined.Length;
            foreach (var part in joined)
            {
                act(part, start, beats);
                start += beats;
            }
        }
    }

    private void WriteWord(string name, string word, double start, double beats, float strength)
    {
        if (word != "-")
        {
            held.Clear();
            if (word == ".") return;
            isHeldChord = word == "x" && Orchestra.Get(name) is not Drum;
            StartNotes(name, Pitches(name, word, start), start, strength);
        }
        else if (isHeldChord && Chords.Any(c => Math.Abs(c.Start - start) < Tolerance))
        {
            // A held chord follows the harmony: notes of both chords go on, the others change.
            var next = Pitches(name, "x", start);
            held.RemoveAll(note => !next.Contains(note.Pitch));
            StartNotes(name, next, start, strength);
        }
        foreach (var note in held) note.Beats += beats;
    }

    private void StartNotes(string name, int[] pitches, double start, float strength)
    {
        // Makes a whole chord about as loud as a single note.
        strength *= MathF.Pow(pitches.Length, -0.25f);
        var bar = (int)(start / Tune.Meter + Tolerance);
        TimedNote[] notes = [.. pitches.Where(pitch => held.All(note => note.Pitch != pitch)).Select(pitch => new TimedNote(start, bar, pitch, strength))];
        held.AddRange(notes);
        parts[name].AddRange(notes);
    }

    private int[] Pitches(string name, string word, double start)
    {
        var instrument = Orchestra.Get(name);
        var octaveStart = instrument.FirstPitch;
        if (word != "x") return Array.ConvertAll(word.Split('+'), note => Pitch(note, octaveStart, start));
        if (instrument is Drum) return [octaveStart];
        return lastChords[name] = ChordAt(start).Near(octaveStart + instrument.Middle, lastChords.GetValueOrDefault(name));
    }

    private int Pitch(string note, int octaveStart, double start)
    {
        octaveStart += 12 * (note.Count(c => c == '\'') - note.Count(c => c == ','));
        note = note.Trim('\'', ',');
        if (!char.IsDigit(note[0])) return octaveStart + Tune.Key.SemitonesInKey(note);

        // 1 is the bass of the chord, in the octave from a to g# around the instrument's c. Other steps count from the root at or below the bass.
        var chord = ChordAt(start);
        var bass = octaveStart + (chord.Bass > 8 ? chord.Bass - 12 : chord.Bass);
        return note == "1" ? bass : bass - (chord.Bass - chord.Root + 12) % 12 + chord.Step(int.Parse(note));
    }
}
