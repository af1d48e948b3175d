namespace Data;

/// <summary>What a table file holds.</summary>
[ProtoContract]
public sealed class ConfigTableFile<TRow>
{
    [ProtoMember(1)] public List<TRow> Rows { get; init; } = [];
}
