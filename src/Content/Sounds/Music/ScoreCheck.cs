namespace Content.Sounds;

/// <summary>Checks a score for notes that sound wrong, and reports them with their bar.</summary>
public sealed class ScoreCheck(Score score)
{
    private static readonly string[] Names = ["c", "c#", "d", "eb", "e", "f", "f#", "g", "ab", "a", "bb", "b"];

    /// <summary>Beats from which wrong notes and clashes are noticed. Shorter ones pass by.</summary>
    private const double LongNote = 0.5, LongClash = 0.75;

    private readonly Tune tune = score.Tune;

    public IEnumerable<string> Faults() => ForeignNotes().Concat(Clashes()).Concat(tune.Sections.Distinct().SelectMany(MelodyFaults)).Distinct();

    private IEnumerable<(string Part, Score.TimedNote Note)> Notes => score.Parts.Where(part => Orchestra.Get(part.Key) is not Drum)
        .SelectMany(part => part.Value.Select(note => (part.Key, note))).OrderBy(pair => pair.note.Start);

    /// <summary>Finds long notes that belong neither to the key nor to the chord.</summary>
    private IEnumerable<string> ForeignNotes() =>
        from pair in Notes
        let note = pair.Note
        where note.Beats > LongNote && !tune.Key.Has(note.Pitch) && !score.ChordAt(note.Start).Has(note.Pitch)
        select $"bar {note.Bar + 1}: {pair.Part} holds {Name(note.Pitch)}, in neither key nor chord";

    /// <summary>Finds notes a semitone apart that sound together for long, unless both belong to the chord.</summary>
    private IEnumerable<string> Clashes()
    {
        const int semitone = 1, semitoneAndOctave = 13; // 11, a major seventh, sounds soft enough
        var all = Notes.ToArray();
        for (var i = 0; i < all.Length; i++)
        {
            var (part, first) = all[i];
            var end = first.Start + first.Beats;
            foreach (var (otherPart, second) in all.Skip(i + 1).TakeWhile(pair => pair.Note.Start < end))
            {
                var chord = score.ChordAt(second.Start);
                var beatsTogether = Math.Min(end, second.Start + second.Beats) - second.Start;
                if (Math.Abs(first.Pitch - second.Pitch) is semitone or semitoneAndOctave && beatsTogether >= LongClash
                    && !(chord.Has(first.Pitch) && chord.Has(second.Pitch)))
                    yield return $"bar {second.Bar + 1}: {part} {Name(first.Pitch)} rubs against {otherPart} {Name(second.Pitch)} in {chord.Name}";
            }
        }
    }

    /// <summary>Checks the melody of a section: it leaps no further than an octave, resolves dissonant notes, and does not run parallel to the bass.</summary>
    private IEnumerable<string> MelodyFaults(Tune.Section section)
    {
        var start = tune.Sections.TakeWhile(other => other != section).Sum(other => other.Chords.Count);
        var melody = score.Parts[MelodyPart(section)].Where(note => note.Bar >= start && note.Bar < start + section.Chords.Count).ToArray();
        for (var i = 1; i < melody.Length; i++)
        {
            var previous = melody[i - 1];
            var current = melody[i];
            var location = $"bar {current.Bar + 1} ({section.Name})";
            var leap = Math.Abs(current.Pitch - previous.Pitch);
            if (leap > 12) yield return $"{location}: the song leaps from {Name(previous.Pitch)} to {Name(current.Pitch)}";
            if (PressesOnChord(previous) && leap is 0 or > 2)
                yield return $"{location}: {Name(previous.Pitch)} presses on {score.ChordAt(previous.Start).Name} and does not resolve by step";
        }

        const int octave = 0, fifth = 7; // semitones, without whole octaves
        var firsts = melody.Where(note => note.Start % tune.Meter == 0).ToArray();
        foreach (var (previous, current) in firsts.Zip(firsts.Skip(1)))
        {
            if (current.Bar != previous.Bar + 1 || current.Pitch == previous.Pitch) continue;
            var previousInterval = IntervalToBass(previous);
            var interval = IntervalToBass(current);
            if (previousInterval == interval && interval is octave or fifth)
                yield return $"bar {current.Bar + 1} ({section.Name}): song and bass move in parallel";
        }
    }

    /// <summary>Whether a note on a strong beat is foreign to its chord and lies a semitone above one of its notes.</summary>
    private bool PressesOnChord(Score.TimedNote note)
    {
        var chord = score.ChordAt(note.Start);
        return note.Start % 2 == 0 && !chord.Has(note.Pitch) && chord.Has(note.Pitch - 1);
    }

    /// <summary>Returns the semitones from the bass to a note, without whole octaves.</summary>
    private int IntervalToBass(Score.TimedNote note) => (note.Pitch - score.ChordAt(note.Start).Bass) % 12;

    private static string Name(int pitch) => Names[pitch % 12] + (pitch / 12 - 1);

    /// <summary>Returns the name of the melody's part, which is the first line of the section that plays.</summary>
    private static string MelodyPart(Tune.Section section) =>
        section.Lines.First(line => line.Key != "chords" && line.Value.Bars.Any(bar => bar != ".")).Key;
}
