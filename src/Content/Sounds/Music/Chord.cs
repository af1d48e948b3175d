namespace Content.Sounds;

/// <summary>A chord, given by its usual name: C, Am7, G/B, Fmaj7.</summary>
public sealed class Chord
{
    /// <summary>Intervals in semitones. Some have two sizes: a minor third is smaller than a major one.</summary>
    private const int Second = 2, MinorThird = 3, MajorThird = 4, Fourth = 5, DiminishedFifth = 6, AugmentedFifth = 8, Sixth = 9, MinorSeventh = 10,
        MajorSeventh = 11;

    /// <summary>The tones of each kind of chord, in semitones above its root. The keys are what follows the root in its name.</summary>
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

    public bool Has(int pitch) => (pitch - Bass) % 12 == 0 || IsTone(pitch);

    /// <summary>Returns the semitones from the root to a step. 1, 3, 5 and 7 are notes of the chord, 2, 4 and 6 notes of the key; 8 is the octave.</summary>
    public int Step(int number)
    {
        var step = (number - 1) % 7;
        var tone = step switch
        {
            0 => 0,
            2 => Find(MinorThird, MajorThird) ?? Find(Fourth, Fourth) ?? Find(Second, Second), // "sus" chords have a fourth or a second instead
            4 => Find(DiminishedFifth, AugmentedFifth),
            6 => Find(MinorSeventh, MajorSeventh) ?? Find(Sixth, Sixth),
            _ => null,
        };
        return (tone ?? (key.Above(letter, step) - Root + 12) % 12) + (number - 1) / 7 * 12;
    }

    /// <summary>Returns the first tone of the chord that is at least min and at most max semitones above the root, or null.</summary>
    private int? Find(int min, int max) => tones.Any(t => t >= min && t <= max) ? tones.First(t => t >= min && t <= max) : null;

    /// <summary>Returns the notes of the chord around a pitch, arranged so that they move as little as possible from those of the last chord.</summary>
    public int[] Near(int middle, int[]? lastNotes)
    {
        // The notes fill an octave. Whichever tone is the lowest, it lies at most 14 semitones below the middle.
        var arrangements = Enumerable.Range(middle - 14, 15).Where(IsTone).Select(lowest => Enumerable.Range(lowest, 12).Where(IsTone).ToArray());
        return arrangements.MinBy(Cost)!;

        double Cost(int[] notes)
        {
            // Above 0, so that chords come back to the middle in the end; below 1, so that they first of all move little.
            const double distanceWeight = 0.7;
            var distance = Math.Abs(notes.Average() - middle);
            var movement = lastNotes is null ? 0 : notes.Sum(note => lastNotes.Min(old => Math.Abs(old - note)));
            return distance * distanceWeight + movement;
        }
    }

    /// <summary>Whether a pitch is one of the chord's tones, in any octave.</summary>
    private bool IsTone(int pitch) => tones.Any(tone => (pitch - Root - tone) % 12 == 0);
}
