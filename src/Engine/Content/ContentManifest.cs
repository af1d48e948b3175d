using System.Text.Json;
using System.Text.Json.Serialization;

namespace Engine;

/// <summary>Reads and writes the manifest, which lists everything in a content folder.</summary>
public static partial class ContentManifest
{
    public const string FileName = "manifest.json";

    /// <summary>Name of the manifest of an update whose files have all arrived. It exists until they are all in their place.</summary>
    public const string UpdateFileName = FileName + ".update";

    /// <exception cref="InvalidDataException">The list is damaged; the message names file and line.</exception>
    public static ContentEntry[] Read(string path) => Parse(path, File.ReadAllBytes(path));

    /// <param name="location">File or address from which the manifest was read, for error messages.</param>
    /// <param name="bytes">Text of the manifest.</param>
    public static ContentEntry[] Parse(string location, byte[] bytes)
    {
        try
        {
            var entries = JsonSerializer.Deserialize(bytes, ManifestJson.Default.ContentEntryArray) ?? [];
            return Array.IndexOf(entries, null) < 0 ? entries : throw new JsonException("An entry is empty.");
        }
        catch (JsonException exception)
        {
            throw new InvalidDataException($"{location}({exception.LineNumber + 1}): {exception.Message}", exception);
        }
    }

    public static void Write(string path, IEnumerable<ContentEntry> entries) => SafeFile.Write(path, TextOf(entries));

    /// <summary>Returns the text of a manifest, with one line for each entry, sorted by address.</summary>
    public static string TextOf(IEnumerable<ContentEntry> entries) =>
        $"[\n{string.Join(",\n", entries.OrderBy(entry => entry.Address, StringComparer.Ordinal).Select(LineOf))}\n]\n";

    internal static string LineOf(ContentEntry entry) => JsonSerializer.Serialize(entry, ManifestJson.Default.ContentEntry);

    [JsonSourceGenerationOptions(
        PropertyNamingPolicy = JsonKnownNamingPolicy.CamelCase, DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingDefault, UseStringEnumConverter = true)]
    [JsonSerializable(typeof(ContentEntry[]))]
    private sealed partial class ManifestJson : JsonSerializerContext;
}
