using System.Security.Cryptography;

namespace Engine;

/// <summary>A file of the content and its entry in the manifest.</summary>
public sealed class ContentFile(ContentEntry entry, string path)
{
    public ContentEntry Entry => entry;

    public string Path => path;

    /// <exception cref="InvalidDataException">The file is not the one that was packed.</exception>
    public byte[] Read()
    {
        var bytes = File.ReadAllBytes(path);
        return Convert.ToHexStringLower(SHA256.HashData(bytes)) == entry.Sha256
            ? bytes
            : throw new InvalidDataException($"The file is damaged: {bytes.Length} bytes, {entry.Size} were packed.");
    }
}
