namespace Content.Sounds;

/// <summary>A chord, given by its usual name: C, Am7, G/B, Fmaj7.</summary>
public sealed class Chord
{
    private static readonly Dictionary<string, int[]> TonesByName = new()
    {
        [""] = [0, 4, 7], ["m"] = [0, 3, 7], ["5"] = [0, 7], ["6"] = [0, 4, 7, 9], ["m6"] = [0, 3, 7, 9],
        ["7"] = [0, 4, 7, 10], ["m7"] = [0, 3, 7, 10], ["maj7"] = [0, 4, 7, 11], ["m7b5"] = [0, 3, 6, 10], ["7b9"] = [0, 1, 4, 7, 10],
        ["add9"] = [0, 2, 4, 7], ["9"] = [0, 2, 4, 7, 10], ["m9"] = [0, 2, 3, 7, 10], ["maj9"] = [0, 2, 4, 7, 11],
        ["sus2"] = [0, 2, 7], ["sus4"] = [0, 5, 7], ["7sus"] = [0, 5, 7, 10], ["dim"] = [0, 3, 6], ["dim7"] = [0, 3, 6, 9], ["aug"] = [0, 4, 8],
    };

    private readonly Key key;
    private readonly char letter;
    private readonly int[] tones;

    public string Name { get; }
    public int Root { get; }
    public int Bass { get; }

    public Chord(string name, Key key)
    {
        Name = name;
        this.key = key;
        var parts = name.Split('/');
        var rootLength = parts[0].Length > 1 && parts[0][1] is '#' or 'b' ? 2 : 1;
        letter = char.ToLowerInvariant(name[0]);
        Root = (Key.Semitones(parts[0][..rootLength]) + 12) % 12;
        Bass = parts.Length > 1 ? (Key.Semitones(parts[1]) + 12) % 12 : Root;
        if (!TonesByName.TryGetValue(parts[0][rootLength..], out tones!)) throw new FormatException($"Unknown chord {name}.");
    }

    public bool Has(int pitch) => (pitch - Bass) % 12 == 0 || tones.Any(tone => (pitch - Root - tone) % 12 == 0);

    /// <summary>Returns the semitones from the root to a step. 1, 3, 5 and 7 are notes of the chord, 2, 4 and 6 notes of the key; 8 is the octave.</summary>
    public int Step(int number)
    {
        var step = (number - 1) % 7;
        var tone = step switch
        {
            0 => 0,
            2 => Find(3, 4) ?? Find(5, 5) ?? Find(2, 2), // the third, or the fourth or second that replaces it in "sus" chords
            4 => Find(6, 8), // the fifth, which may be diminished or augmented
            6 => Find(10, 11) ?? Find(9, 9), // the seventh, or else the sixth
            _ => null,
        };
        return (tone ?? (key.Above(letter, step) - Root + 12) % 12) + (number - 1) / 7 * 12;
    }

    /// <summary>Returns the first tone of the chord that is this number of semitones above the root, or null.</summary>
    private int? Find(int min, int max) => tones.Any(t => t >= min && t <= max) ? tones.First(t => t >= min && t <= max) : null;

    /// <summary>Returns the notes of the chord around a pitch, arranged so that they move as little as possible from those of the last chord.</summary>
    public int[] Near(int middle, int[]? lastNotes)
    {
        // Above 0, so that chords come back to the middle in the end; below 1, so that they first of all move little.
        const double distanceWeight = 0.7;
        var best = Array.Empty<int>();
        var lowestCost = double.MaxValue;

        // The notes fill an octave, so the best chord begins about half an octave below the middle.
        for (var lowest = middle - 14; lowest <= middle; lowest++)
        {
            if (!tones.Any(tone => (lowest - Root - tone) % 12 == 0)) continue;
            int[] notes = [.. Enumerable.Range(lowest, 12).Where(pitch => tones.Any(tone => (pitch - Root - tone) % 12 == 0))];
            var distance = Math.Abs(notes.Average() - middle);
            var movement = lastNotes is null ? 0 : notes.Sum(note => lastNotes.Min(old => Math.Abs(old - note)));
            var cost = distance * distanceWeight + movement;
            if (cost >= lowestCost) continue;
            lowestCost = cost;
            best = notes;
        }
        return best;
    }
}
