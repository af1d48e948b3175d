using System.Security.Cryptography;

namespace Engine;

/// <summary>One line of the manifest: an address that the game can load, and the file with its content.</summary>
public sealed record ContentEntry
{
    public required string Address { get; init; }

    public required string Kind { get; init; }

    /// <summary>Names of the groups that the content belongs to. A whole group can be loaded at once.</summary>
    public string[]? Labels { get; init; }

    /// <summary>Path below the content folder, with forward slashes.</summary>
    public required string File { get; init; }

    public long Size { get; init; }

    public required string Sha256 { get; init; }

    /// <summary>Addresses of other content from which this content is built, and which is loaded with it.</summary>
    public string[]? Uses { get; init; }

    /// <summary>Width and height of a picture in pixels.</summary>
    public int Width { get; init; }

    public int Height { get; init; }

    /// <summary>Length of a sound in seconds.</summary>
    public float Seconds { get; init; }

    public bool Loops { get; init; }

    public SoundChannel Channel { get; init; }

    /// <summary>Symbols and colours of an icon, as <see cref="Sprite.Icon"/> reads them.</summary>
    public string? Icon { get; init; }

    /// <summary>Whether the file at this path is exactly the one that was packed.</summary>
    public bool IsWholeAt(string path)
    {
        var file = new FileInfo(path);
        if (!file.Exists || file.Length != Size) return false;
        using var stream = file.OpenRead();
        return Convert.ToHexStringLower(SHA256.HashData(stream)) == Sha256;
    }

    /// <summary>Whether both entries are the same in everything.</summary>
    public bool IsSameAs(ContentEntry? other) => other is not null && ContentManifest.LineOf(this) == ContentManifest.LineOf(other);
}
