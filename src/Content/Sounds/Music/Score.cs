namespace Content.Sounds;

/// <summary>The notes of a tune, with all repetitions written out. Times are in beats from the start.</summary>
public sealed class Score
{
    public sealed record TimedNote(double At, int Bar, int Pitch, float Strength)
    {
        public double Beats { get; set; }
    }

    private static readonly Dictionary<string, float> Marks = new()
    {
        ["pp"] = 0.28f, ["p"] = 0.38f, ["mp"] = 0.5f, ["mf"] = 0.62f, ["f"] = 0.76f, ["ff"] = 0.92f,
    };

    private readonly SortedDictionary<string, List<TimedNote>> parts = new(StringComparer.Ordinal);

    /// <summary>The last chord of each part. The next one stays close to it.</summary>
    private readonly Dictionary<string, int[]> lastChords = [];

    /// <summary>Notes that still sound in the part that is being written, and whether they are a whole chord (x).</summary>
    private readonly List<TimedNote> held = [];
    private bool chordal;

    public Tune Tune { get; }
    public double Beats { get; }
    public List<(double At, Chord Chord)> Chords { get; } = [];
    public IReadOnlyDictionary<string, List<TimedNote>> Parts => parts;

    public Score(Tune tune)
    {
        Tune = tune;
        foreach (var section in tune.Sections)
        {
            var bars = section.Chords.Count;
            for (var bar = 0; bar < bars; bar++)
                Share(section.Chords[bar], Beats + bar * tune.Meter, (word, at, _) =>
                {
                    if (word != "-") Chords.Add((at, new Chord(word, tune.Key)));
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

    public Chord ChordAt(double beat) => Chords.Last(c => c.At <= beat + 0.001).Chord;

    /// <summary>Writes the notes of a line, which is repeated until the section is full.</summary>
    private void Write(string name, Tune.Line line, int bars, double start)
    {
        parts.TryAdd(name, []);
        held.Clear();
        var marks = line.Dynamics.Split('<', '>');
        var first = Marks[marks[0]];
        var last = Marks[marks[^1]];
        for (var bar = 0; bar < bars; bar++)
            Share(line.Bars[bar % line.Bars.Count], start + bar * Tune.Meter, (word, at, beats) =>
            {
                var strength = first + (last - first) * (float)((at - start) / (bars * Tune.Meter));
                strength *= word.EndsWith('!') ? 1.25f : word.EndsWith('?') ? 0.65f : 1;
                word = word.TrimEnd('!', '?');

                // A long note is split where the chord changes, so that held chords can follow the harmony.
                var end = at + beats;
                foreach (var change in Chords.Select(c => c.At).Where(c => c > at + 0.001 && c < end - 0.001).Append(end))
                {
                    Step(name, word, at, change - at, strength);
                    word = word == "." ? "." : "-";
                    at = change;
                }
            });
    }

    /// <summary>Calls act for each word of a bar, with its start and length in beats. Words are equally long; those joined by _ share one length.</summary>
    private void Share(string bar, double at, Action<string, double, double> act)
    {
        var words = bar.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        foreach (var word in words)
        {
            var joined = word.Split('_');
            var beats = (double)Tune.Meter / words.Length / joined.Length;
            foreach (var part in joined)
            {
                act(part, at, beats);
                at += beats;
            }
        }
    }

    private void Step(string name, string word, double at, double beats, float strength)
    {
        if (word != "-")
        {
            held.Clear();
            if (word == ".") return;
            chordal = word == "x" && Orchestra.Get(name) is not Drum;
            Strike(name, Pitches(name, word, at), at, strength);
        }
        else if (chordal && Chords.Any(c => Math.Abs(c.At - at) < 0.001))
        {
            // A held chord follows the harmony: notes of both chords go on, the others change.
            var next = Pitches(name, "x", at);
            held.RemoveAll(note => !next.Contains(note.Pitch));
            Strike(name, next, at, strength);
        }
        foreach (var note in held) note.Beats += beats;
    }

    private void Strike(string name, int[] pitches, double at, float strength)
    {
        // Makes a whole chord about as loud as a single note.
        strength *= MathF.Pow(pitches.Length, -0.25f);
        var bar = (int)(at / Tune.Meter + 0.001);
        TimedNote[] notes = [.. pitches.Where(pitch => held.All(note => note.Pitch != pitch)).Select(pitch => new TimedNote(at, bar, pitch, strength))];
        held.AddRange(notes);
        parts[name].AddRange(notes);
    }

    private int[] Pitches(string name, string word, double at)
    {
        var instrument = Orchestra.Get(name);
        var plain = 12 * instrument.Octave + 12;
        if (word != "x") return Array.ConvertAll(word.Split('+'), note => Pitch(note, plain, at));
        if (instrument is Drum) return [plain];
        return lastChords[name] = ChordAt(at).Near(plain + instrument.Middle, lastChords.GetValueOrDefault(name));
    }

    private int Pitch(string note, int plain, double at)
    {
        plain += 12 * (note.Count(c => c == '\'') - note.Count(c => c == ','));
        note = note.Trim('\'', ',');
        if (!char.IsDigit(note[0])) return plain + Tune.Key.Of(note);

        // 1 is the bass of the chord, in the octave from a to g# around the instrument's c. Other steps count from the root at or below the bass.
        var chord = ChordAt(at);
        var bass = plain + (chord.Bass > 8 ? chord.Bass - 12 : chord.Bass);
        return note == "1" ? bass : bass - (chord.Bass - chord.Root + 12) % 12 + chord.Step(int.Parse(note));
    }
}
