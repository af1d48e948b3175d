using System.Text;
using Engine;

namespace Data;

/// <summary>Rules for the names of players.</summary>
public static class NameRules
{
    /// <summary>Longest name of a player, in 16-bit characters.</summary>
    public const int MaxLength = 8;

    public const string WordsAddress = "data/blocked-words";

    /// <summary>
    /// The characters of the game's five languages, and the letters of others that are written in Latin or Cyrillic.
    /// All others are forbidden: they may be invisible, be missing in the fonts, or begin a text tag.
    /// </summary>
    private static readonly (int First, int Last)[] AllowedCharacters =
    [
        (' ', ';'), ('=', '='), ('?', '~'), ('·', '·'),
        ('À', 'Ö'), ('Ø', 'ö'), ('ø', 'ž'), ('Ơ', 'ơ'), ('Ư', 'ư'), ('Ș', 'ț'), ('Ạ', 'ỹ'), ('Ѐ', 'џ'), ('Ґ', 'ґ'),
        ('々', '〇'), ('ぁ', 'ゖ'), ('ァ', 'ヿ'), ('ㄱ', 'ㅣ'), ('가', '힣'), ('㐀', '䶿'), ('一', '鿿'), (0x20000, 0x323AF),
        ('！', '；'), ('＝', '＝'), ('？', '～'),
    ];

    private static IReadOnlyList<string>? words;

    /// <summary>Words that names must not contain. Read once from the content, where commas separate them.</summary>
    public static IReadOnlyList<string> BlockedWords
    {
        get => words ??= Load();
        set => words = value;
    }

    public static bool IsValid(string name) =>
        name.Length is > 0 and <= MaxLength && name == name.Trim() && name.EnumerateRunes().All(IsAllowed) && !HasBlockedWord(name);

    /// <summary>Whether two names are equal, apart from upper and lower case and the width of their letters.</summary>
    public static bool IsSame(string first, string second) => string.Equals(Narrow(first), Narrow(second), StringComparison.OrdinalIgnoreCase);

    /// <summary>Also finds words with spaces or signs between their letters, or in another case or width.</summary>
    public static bool HasBlockedWord(string text)
    {
        var letters = LettersOf(text);
        return BlockedWords.Any(word => LettersOf(word) is not "" and var blocked && letters.Contains(blocked, StringComparison.OrdinalIgnoreCase));
    }

    /// <summary>Cuts a name to the allowed length. Never leaves half of a character that takes two 16-bit units, nor a space at the end.</summary>
    public static string Shorten(string name)
    {
        if (name.Length <= MaxLength) return name;
        return name[..(char.IsHighSurrogate(name[MaxLength - 1]) ? MaxLength - 1 : MaxLength)].TrimEnd();
    }

    /// <summary>Changes the name of a player. The first change is free.</summary>
    public static string Rename(PlayerData player, string name)
    {
        var user = player.UserAttributes;
        if (user.RenameCount > 0 && GameConstants.RenameCost is { } cost && ResourceRules.Consume(player, [cost]) is not Refusal.None and var missing)
            return missing;
        user.Name = name;
        if (user.RenameCount < sbyte.MaxValue) user.RenameCount++;
        return Refusal.None;
    }

    private static bool IsAllowed(Rune character) => AllowedCharacters.Any(range => character.Value >= range.First && character.Value <= range.Last);

    private static string LettersOf(string text) => string.Concat(Narrow(text).Where(char.IsLetterOrDigit));

    /// <summary>Replaces full-width Latin letters, digits and signs, which East Asian keyboards can write, by normal ones.</summary>
    private static string Narrow(string text) =>
        string.Concat(text.Select(character => character is >= '！' and <= '～' ? (char)(character - '！' + '!') : character));

    private static string[] Load()
    {
        var asset = ContentStore.LoadNow<byte[]>(WordsAddress);
        var list = Encoding.UTF8.GetString(asset.Result ?? []);
        asset.Release();
        return list.Split(',', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
    }
}
