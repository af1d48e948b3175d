namespace Core;

/// <summary>Hashes of texts, and numbers that do not repeat.</summary>
public static class ZMisc
{
    private static long uuidSerial = 1;

    public static uint Hash33(string value) => Hash33(value.AsSpan());

    /// <summary>The same up to the first zero, for text buffers.</summary>
    public static uint Hash33Unsafe(string value) => Hash33(StringUtility.TextOf(value));

    /// <summary>A serial number above, the clock below.</summary>
    public static long CreateUuid() => (Interlocked.Increment(ref uuidSerial) << 32) | (uint)DateTime.Now.Ticks;

    private static uint Hash33(ReadOnlySpan<char> text)
    {
        var hash = 5381u;
        foreach (var unit in text) hash = hash * 33 + unit;
        return hash;
    }
}
