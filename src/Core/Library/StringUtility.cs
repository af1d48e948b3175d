using System.Diagnostics.CodeAnalysis;
using System.Runtime.InteropServices;

namespace Core;

/// <summary>
/// Changes strings in place, so that texts that change often allocate no memory. Only strings from
/// <see cref="NewString(int)"/> may be changed; their text ends at the first zero character.
/// </summary>
public static class StringUtility
{
    private static string? shared;

    public static string NewString(int capacity) => new('\0', capacity);

    /// <summary>Returns the text of such a buffer as an ordinary string.</summary>
    public static string NewString(string? str) => str is null ? "" : new string(TextOf(str));

    /// <summary>Returns a buffer that all callers share. Its text has to be used before anybody else writes to it.</summary>
    public static string RentShareConstant256String() => shared ??= NewString(256);

    public static void CopyContentFromSpan(string str, ReadOnlySpan<char> span)
    {
        if (span.Length > str.Length) throw new ArgumentException("The text is longer than the buffer.", nameof(span));
        span.CopyTo(Units(str));
        Units(str)[span.Length] = '\0';
    }

    public static void ToUpperUnsafe(string str)
    {
        foreach (ref var unit in Units(str)[..GetLength(str)]) unit = char.ToUpper(unit);
    }

    public static void ToLowerUnsafe(string str)
    {
        foreach (ref var unit in Units(str)[..GetLength(str)]) unit = char.ToLower(unit);
    }

    public static int GetLength(string str) => TextOf(str).Length;

    public static void SetLength(string str, int length)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan((uint)length, (uint)str.Length, nameof(length));
        Units(str)[length] = '\0';
    }

    public static void SetChar(string s, int index, char ch)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual((uint)index, (uint)s.Length, nameof(index));
        Units(s)[index] = ch;
    }

    public static void SetChars(string s, int index, ReadOnlySpan<char> chars) => SetChars(s, index, chars, chars.Length);

    /// <summary>Writes the first <paramref name="count"/> characters. Ends the text behind them, unless <paramref name="withoutSetLength"/> is set.</summary>
    public static void SetChars(string s, int index, ReadOnlySpan<char> chars, int count, bool withoutSetLength = false)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(index);
        ArgumentOutOfRangeException.ThrowIfGreaterThan((uint)count, (uint)chars.Length, nameof(count));
        ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual((long)index + count, s.Length, nameof(count));
        if (!withoutSetLength) Units(s)[index + count] = '\0';
        chars[..count].CopyTo(Units(s)[index..]);
    }

    public static void SetString(string s, int index, string str) => SetChars(s, index, str);

    public static void SetString(string s, int index, string str, int count, bool withoutSetLength = false) =>
        SetChars(s, index, str, count, withoutSetLength);

    public static bool IsNullOrEmpty([NotNullWhen(false)] string? s) => s is null || GetLength(s) == 0;

    public static bool EqualsUnsafely(string strA, string? strB)
    {
        var text = TextOf(strA);
        return strB is not null && text.SequenceEqual(TextOf(strB));
    }

    /// <summary>Compares by character codes; null comes first.</summary>
    /// <returns>The difference of the first codes that differ, or else of the lengths.</returns>
    public static int CompareUnsafely(string? strA, string? strB)
    {
        if (strA is null) return -1;
        if (strB is null) return 1;
        ReadOnlySpan<char> textA = TextOf(strA), textB = TextOf(strB);
        var same = textA.CommonPrefixLength(textB);
        // Codes are compared in pairs. Where a text ends inside a pair, its end counts as the code 0.
        var endsBetweenPairs = same > 0 && same % 2 == 0 && same == Math.Min(textA.Length, textB.Length);
        return endsBetweenPairs ? textA.Length - textB.Length : CodeAt(textA, same) - CodeAt(textB, same);
    }

    public static int GetHashCodeUnsafe(string str)
    {
        var text = TextOf(str);
        int hash1 = 352654597, hash2 = hash1;
        for (var i = 0; i < text.Length; i += 4)
        {
            hash1 = (hash1 * 33 + (hash1 >> 27)) ^ PairAt(text, i);
            if (text.Length - i > 2) hash2 = (hash2 * 33 + (hash2 >> 27)) ^ PairAt(text, i + 2);
        }
        return hash1 + hash2 * 1566083941;
    }

    internal static ReadOnlySpan<char> TextOf(string str)
    {
        var end = str.IndexOf('\0');
        return end < 0 ? str : str.AsSpan(0, end);
    }

    private static int PairAt(ReadOnlySpan<char> text, int index) => CodeAt(text, index) | (CodeAt(text, index + 1) << 16);

    /// <summary>Returns the code at the index, or 0 behind the end of the text.</summary>
    private static int CodeAt(ReadOnlySpan<char> text, int index) => index < text.Length ? text[index] : 0;

    /// <summary>The string's own memory, including the zero character behind its end.</summary>
    private static Span<char> Units(string str) => MemoryMarshal.CreateSpan(ref MemoryMarshal.GetReference(str.AsSpan()), str.Length + 1);

    /// <summary>Compares buffers by their text, so that they can be keys of a dictionary.</summary>
    public sealed class InternalStringCompare : IEqualityComparer<string>
    {
        public bool Equals(string? x, string? y) => x is null ? y is null : EqualsUnsafely(x, y);

        public int GetHashCode(string str) => GetHashCodeUnsafe(str);
    }
}
