/*
 * Stores each text as one row with a column per language, matched to the data by protobuf field
 * number, so a column absent from the data stays an empty string, not null.
 */
namespace Data;

/// <summary>A text in the five languages.</summary>
[ProtoContract]
public sealed class LanguageConfig
{
    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public string Key { get; init; } = "";
    /// <summary>Simplified Chinese.</summary>
    [ProtoMember(3)] public string Text { get; init; } = "";
    /// <summary>Traditional Chinese.</summary>
    [ProtoMember(4)] public string Text2 { get; init; } = "";
    /// <summary>English.</summary>
    [ProtoMember(5)] public string Text3 { get; init; } = "";
    /// <summary>Korean.</summary>
    [ProtoMember(6)] public string Text4 { get; init; } = "";
    /// <summary>Japanese.</summary>
    [ProtoMember(7)] public string Text5 { get; init; } = "";
}

/// <summary>
/// The table's key is the numeric Id; the string Key plays no part in it.
/// </summary>
public sealed class LanguageConfigTable() : ConfigTable<LanguageConfig, LanguageConfigTable>(row => row.Id);
