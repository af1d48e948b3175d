using System.Text;
using Engine;

namespace Data;

/// <summary>What players may call themselves.</summary>
public static class NameRules
{
    /// <summary>Of a player, in 16-bit characters.</summary>
    public const int LongestName = 8;

    public const string WordsAddress = "data/blocked-words";

    /// <summary>What the game's five languages are written with. Everything else hides, or looks like one of these.</summary>
    private static readonly (int First, int Last)[] Signs =
    [
        (' ', ';'), ('=', '='), ('?', '~'), ('À', 'Ö'), ('Ø', 'ö'), ('ø', 'ÿ'), ('Œ', 'œ'), ('·', '·'),
        ('々', '〇'), ('ぁ', 'ゖ'), ('ァ', 'ヿ'), ('ㄱ', 'ㅣ'), ('가', '힣'), ('㐀', '䶿'), ('一', '鿿'), (0x20000, 0x323AF),
        ('！', '；'), ('＝', '＝'), ('？', '～'),
    ];

    private static IReadOnlyList<string>? words;

    /// <summary>Read once from the content, where commas stand between them.</summary>
    public static IReadOnlyList<string> BlockedWords
    {
        get => words ??= Load();
        set => words = value;
    }

    public static bool IsGood(string name) =>
        name.Length is > 0 and <= LongestName && name == name.Trim() && name.EnumerateRunes().All(IsKnown) && !HasBlockedWord(name);

    /// <summary>Names that differ by the size of their letters alone are one.</summary>
    public static bool IsSame(string one, string other) => string.Equals(Narrow(one), Narrow(other), StringComparison.OrdinalIgnoreCase);

    /// <summary>Signs between the letters hide nothing, and neither does their size.</summary>
    public static bool HasBlockedWord(string text)
    {
        var letters = LettersOf(text);
        return BlockedWords.Any(word => LettersOf(word) is not "" and var blocked && letters.Contains(blocked, StringComparison.OrdinalIgnoreCase));
    }

    /// <summary>As much of it as a name can have; half a character is left out, and so is a blank at the end.</summary>
    public static string Shorten(string name)
    {
        if (name.Length <= LongestName) return name;
        return name[..(char.IsHighSurrogate(name[LongestName - 1]) ? LongestName - 1 : LongestName)].TrimEnd();
    }

    /// <summary>The first name is free.</summary>
    public static string Rename(PlayerData player, string name)
    {
        var own = player.UserAttributes;
        if (own.RenameCount > 0 && GameConstants.RenameCost is { } cost && ResourceRules.Consume(player, [cost]) is not "" and var missing)
            return missing;
        own.Name = name;
        if (own.RenameCount < sbyte.MaxValue) own.RenameCount++;
        return "";
    }

    private static bool IsKnown(Rune sign) => Signs.Any(range => sign.Value >= range.First && sign.Value <= range.Last);

    private static string LettersOf(string text) => string.Concat(Narrow(text).Where(char.IsLetterOrDigit));

    /// <summary>East Asian keyboards write Latin letters in two widths.</summary>
    private static string Narrow(string text) => string.Concat(text.Select(sign => sign is >= '！' and <= '～' ? (char)(sign - '！' + '!') : sign));

    private static string[] Load()
    {
        var asset = ContentStore.LoadNow<byte[]>(WordsAddress);
        var list = Encoding.UTF8.GetString(asset.Result ?? []);
        asset.Release();
        return list.Split(',', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
    }
}
