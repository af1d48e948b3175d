using System.Text;
using Engine;

namespace Data;

/// <summary>What players may call themselves.</summary>
public static class NameRules
{
    /// <summary>Of a player, in 16-bit characters.</summary>
    public const int LongestName = 8;

    public const string WordsAddress = "data/blocked-words";

    private static IReadOnlyList<string>? words;

    /// <summary>Read once from the content, where commas stand between them.</summary>
    public static IReadOnlyList<string> BlockedWords
    {
        get => words ??= Load();
        set => words = value;
    }

    public static bool IsGood(string name, int longest = LongestName) =>
        name.Length <= longest && !string.IsNullOrWhiteSpace(name) && !name.Any(IsStrange) && !HasBlockedWord(name);

    /// <summary>Signs between the letters hide nothing, and neither does their size.</summary>
    public static bool HasBlockedWord(string text)
    {
        var letters = LettersOf(text);
        return BlockedWords.Any(word => LettersOf(word) is not "" and var blocked && letters.Contains(blocked, StringComparison.OrdinalIgnoreCase));
    }

    /// <summary>As much of it as a name can have; half a character is left out.</summary>
    public static string Shorten(string name)
    {
        if (name.Length <= LongestName) return name;
        return name[..(char.IsHighSurrogate(name[LongestName - 1]) ? LongestName - 1 : LongestName)];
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

    /// <summary>Control characters, markup, and what is left of half a character.</summary>
    private static bool IsStrange(char sign) => char.IsControl(sign) || sign is '<' or '>' or '\uFFFD';

    private static string LettersOf(string text) => string.Concat(text.Where(char.IsLetterOrDigit));

    private static string[] Load()
    {
        var asset = ContentStore.LoadNow<byte[]>(WordsAddress);
        var list = Encoding.UTF8.GetString(asset.Result ?? []);
        asset.Release();
        return list.Split(',', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
    }
}
