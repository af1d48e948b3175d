using System.IO.Compression;

namespace Data;

public static class Zlib
{
    public static byte[] Compress(ReadOnlySpan<byte> bytes)
    {
        // For empty input ZLibStream writes nothing at all, but a valid stream has a header and a checksum even then.
        if (bytes.IsEmpty) return [0x78, 0xDA, 3, 0, 0, 0, 0, 1];
        using var packed = new MemoryStream();
        using (var zlib = new ZLibStream(packed, CompressionLevel.SmallestSize)) zlib.Write(bytes);
        return packed.ToArray();
    }

    /// <summary>Decompresses one zlib stream. Bytes after its end are ignored.</summary>
    public static byte[] DeCompress(byte[] bytes)
    {
        using var zlib = new ZLibStream(new StrictStream(bytes), CompressionMode.Decompress);
        var plain = new MemoryStream();
        Span<byte> part = stackalloc byte[8192];
        while (zlib.Read(part) is > 0 and var count) plain.Write(part[..count]);
        return plain.ToArray();
    }

    /// <summary>Throws when the decompressor reads beyond the last byte: it would take truncated data for complete.</summary>
    private sealed class StrictStream(byte[] bytes) : MemoryStream(bytes)
    {
        public override int Read(byte[] buffer, int offset, int count) =>
            base.Read(buffer, offset, count) is > 0 and var read ? read : throw new InvalidDataException("The data ends too early.");
    }
}
