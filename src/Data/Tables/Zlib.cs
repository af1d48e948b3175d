using System.IO.Compression;

namespace Data;

public static class Zlib
{
    public static byte[] Compress(ReadOnlySpan<byte> bytes)
    {
        // The library writes nothing at all for no bytes; a stream has a head and an end even then.
        if (bytes.IsEmpty) return [0x78, 0xDA, 3, 0, 0, 0, 0, 1];
        using var packed = new MemoryStream();
        using (var zlib = new ZLibStream(packed, CompressionLevel.SmallestSize)) zlib.Write(bytes);
        return packed.ToArray();
    }

    /// <summary>Reads one stream; what follows its end is not looked at.</summary>
    public static byte[] DeCompress(byte[] bytes)
    {
        using var zlib = new ZLibStream(new WholeStream(bytes), CompressionMode.Decompress);
        var plain = new MemoryStream();
        Span<byte> part = stackalloc byte[8192];
        while (zlib.Read(part) is > 0 and var count) plain.Write(part[..count]);
        return plain.ToArray();
    }

    /// <summary>The inflater takes the end of cut-off bytes for the end of the data. Here it may not ask beyond the end.</summary>
    private sealed class WholeStream(byte[] bytes) : MemoryStream(bytes)
    {
        public override int Read(byte[] buffer, int offset, int count) =>
            base.Read(buffer, offset, count) is > 0 and var read ? read : throw new InvalidDataException("The data ends too early.");
    }
}
