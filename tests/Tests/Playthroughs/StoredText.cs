using System.Text.Json;
using System.Text.Json.Serialization.Metadata;
using ProtoBuf;

namespace Tests;

/// <summary>Writes records as text, so that failed tests can show in which values they differ.</summary>
internal static class StoredText
{
    /// <summary>Writes only what is stored.</summary>
    private static readonly JsonSerializerOptions Options = new()
    {
        WriteIndented = true,
        TypeInfoResolver = new DefaultJsonTypeInfoResolver
        {
            Modifiers =
            {
                static type =>
                {
                    foreach (var property in type.Properties.ToArray())
                        if (property.AttributeProvider?.IsDefined(typeof(ProtoMemberAttribute), false) != true) type.Properties.Remove(property);
                },
            },
        },
    };

    public static string Write(object record) => JsonSerializer.Serialize(record, Options);

    /// <summary>Returns the lines around the first difference, the expected ones on the left.</summary>
    public static string FindDifference(string expected, string actual)
    {
        var lines = expected.Split('\n').Zip(actual.Split('\n')).ToList();
        var index = lines.FindIndex(pair => pair.First != pair.Second);
        return string.Join('\n', lines.Skip(Math.Max(0, index - 5)).Take(8).Select(pair => $"{pair.First.Trim()}  |  {pair.Second.Trim()}"));
    }
}
