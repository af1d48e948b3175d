namespace Core;

/// <summary>Hashes of texts, and unique numbers.</summary>
public static class ZMisc
{
    private static long uuidSerial = 1;

    public static uint Hash33(string value) => Hash33(value.AsSpan());

    /// <summary>Hashes the text up to the first zero character, for the buffers of <see cref="StringUtility"/>.</summary>
    public static uint Hash33Unsafe(string value) => Hash33(StringUtility.TextOf(value));

    /// <summary>Returns a unique number: a serial number in the upper 32 bits, the clock in the lower ones.</summary>
    public static long CreateUuid() => (Interlocked.Increment(ref uuidSerial) << 32) | (uint)DateTime.Now.Ticks;

    private static uint Hash33(ReadOnlySpan<char> text)
    {
        var hash = 5381u;
        foreach (var unit in text) hash = hash * 33 + unit;
        return hash;
    }
}
