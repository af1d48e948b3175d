namespace Content.Sounds;

/// <summary>A key such as C, Am or Bb. It decides which letters are sharp or flat, like the signs at the start of a staff.</summary>
public sealed class Key
{
    private const string Letters = "cdefgab";

    /// <summary>The letters that become sharp, in the order in which keys with more signs add them. They become flat in the reverse order.</summary>
    private const string Sharps = "fcgdaeb";

    private static readonly int[] Naturals = [0, 2, 4, 5, 7, 9, 11];

    private readonly int[] scale = [.. Naturals];

    public string Name { get; }

    public Key(string name)
    {
        Name = name;
        var minor = name.EndsWith('m');
        var major = Semitones(name.TrimEnd('m')) + (minor ? 3 : 0);
        // Seven semitones higher, a key has one sharp more. Keys with more than six are written with flats instead.
        var sharps = major * 7 % 12;
        if (sharps > 6) sharps -= 12;
        for (var i = 0; i < Math.Abs(sharps); i++)
            scale[Letters.IndexOf(sharps > 0 ? Sharps[i] : Sharps[6 - i])] += Math.Sign(sharps);
    }

    /// <summary>Returns the semitones from c to a letter in this key. A sign after the letter (#, b, or n for natural) overrides the key.</summary>
    public int SemitonesInKey(string note)
    {
        var letter = Letters.IndexOf(note[0]);
        return note.Length == 1 ? scale[letter] : Naturals[letter] + note[1] switch { '#' => 1, 'b' => -1, _ => 0 };
    }

    /// <summary>Returns the semitones from c to the note of the key that is this number of steps above a letter.</summary>
    public int Above(char letter, int steps) => scale[(Letters.IndexOf(letter) + steps) % 7];

    public bool Has(int pitch) => scale.Any(tone => (pitch - tone) % 12 == 0);

    /// <summary>Returns the semitones from c to a note such as C, F# or Bb, which does not depend on the key.</summary>
    public static int Semitones(string name) =>
        Naturals[Letters.IndexOf(char.ToLowerInvariant(name[0]))] + name.Count(c => c == '#') - name.Skip(1).Count(c => c == 'b');
}
