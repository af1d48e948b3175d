using System.Security.Cryptography;

namespace Engine;

/// <summary>One line of the manifest: something the game can ask for by its address, and the file it lies in.</summary>
public sealed record ContentEntry
{
    public required string Address { get; init; }

    public required string Kind { get; init; }

    /// <summary>Names of the sets it belongs to.</summary>
    public string[]? Labels { get; init; }

    /// <summary>Below the content folder, with forward slashes.</summary>
    public required string File { get; init; }

    public long Size { get; init; }

    public required string Sha256 { get; init; }

    /// <summary>Addresses of what is loaded with it.</summary>
    public string[]? Uses { get; init; }

    /// <summary>Of a picture, in pixels.</summary>
    public int Width { get; init; }

    public int Height { get; init; }

    /// <summary>How long a sound is.</summary>
    public float Seconds { get; init; }

    public bool Loops { get; init; }

    public SoundChannel Channel { get; init; }

    /// <summary>The symbols of an icon and their tones.</summary>
    public string? Icon { get; init; }

    /// <summary>The file there is as it was packed.</summary>
    public bool IsWholeAt(string path)
    {
        var file = new FileInfo(path);
        if (!file.Exists || file.Length != Size) return false;
        using var stream = file.OpenRead();
        return Convert.ToHexStringLower(SHA256.HashData(stream)) == Sha256;
    }

    /// <summary>Nothing about it is new.</summary>
    public bool IsSameAs(ContentEntry? other) => other is not null && ContentManifest.LineOf(this) == ContentManifest.LineOf(other);
}
