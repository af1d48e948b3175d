using System.Runtime.InteropServices;

namespace Data;

/// <summary>Table files: packed with zlib, then scrambled with their last byte.</summary>
public static class TableFiles
{
    /// <summary>The bytes of a table by its name, or null. Every program says at its start where they come from.</summary>
    public static Func<string, byte[]?> Read { get; set; } = _ => null;

    public static byte[] Pack(ReadOnlySpan<byte> message, byte key)
    {
        var packed = Zlib.Compress(message);
        Scramble(packed, key);
        return [.. packed, key];
    }

    public static byte[] Unpack(byte[] file)
    {
        var plain = file.ToArray();
        Scramble(plain.AsSpan(..^1), plain[^1]);
        return Zlib.DeCompress(plain);
    }

    private static void Scramble(Span<byte> bytes, byte key)
    {
        var keys = new Vector<byte>(key);
        var blocks = MemoryMarshal.Cast<byte, Vector<byte>>(bytes);
        foreach (ref var block in blocks) block ^= keys;
        foreach (ref var rest in bytes[(blocks.Length * Vector<byte>.Count)..]) rest ^= key;
    }
}
