/*
 * Turns JSON text into nested values that each know their line, so that a fault found later can be
 * reported where it stands. Parse moves one reader through the text, while Read, ReadFields and
 * ReadList call each other for nested values. Each starts on the first token of its value and
 * leaves the reader on the last.
 */
using System.Text;
using System.Text.Json;

namespace Engine;

/// <summary>A value of a JSON file with its line number: a string, a double, a bool, null, a list, or fields by name.</summary>
internal sealed record TreeJson(int Line, object? Value)
{
    public Dictionary<string, TreeJson>? Fields => Value as Dictionary<string, TreeJson>;

    public TreeJson[]? List => Value as TreeJson[];

    public static TreeJson Parse(string text)
    {
        var bytes = Encoding.UTF8.GetBytes(text);
        var reader = new Utf8JsonReader(bytes, new JsonReaderOptions { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true });
        reader.Read();
        var json = Read(ref reader, bytes);
        // Makes the reader throw a JsonException if more than comments and white space follows the
        // root value.
        reader.Read();
        return json;
    }

    private static TreeJson Read(ref Utf8JsonReader reader, byte[] bytes)
    {
        // Counted before the value is read, because nested values move the reader on. After two
        // line breaks, the line is 3.
        var line = 1 + bytes.AsSpan(0, (int)reader.TokenStartIndex).Count((byte)'\n');
        return new TreeJson(line, reader.TokenType switch
        {
            JsonTokenType.StartObject => ReadFields(ref reader, bytes),
            JsonTokenType.StartArray => ReadList(ref reader, bytes),
            JsonTokenType.String => reader.GetString(),
            JsonTokenType.Number => reader.GetDouble(),
            JsonTokenType.True => true,
            JsonTokenType.False => false,
            _ => null,
        });
    }

    private static Dictionary<string, TreeJson> ReadFields(ref Utf8JsonReader reader, byte[] bytes)
    {
        var fields = new Dictionary<string, TreeJson>();
        while (reader.Read() && reader.TokenType != JsonTokenType.EndObject)
        {
            var name = reader.GetString()!;
            reader.Read();
            // If a name occurs twice, the later value replaces the earlier one.
            fields[name] = Read(ref reader, bytes);
        }
        return fields;
    }

    private static TreeJson[] ReadList(ref Utf8JsonReader reader, byte[] bytes)
    {
        var list = new List<TreeJson>();
        while (reader.Read() && reader.TokenType != JsonTokenType.EndArray) list.Add(Read(ref reader, bytes));
        return [.. list];
    }
}
