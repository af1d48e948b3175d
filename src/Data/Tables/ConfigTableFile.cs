namespace Data;

/// <summary>The content of a table file after it was unpacked.</summary>
[ProtoContract]
public sealed class ConfigTableFile<TRow>
{
    [ProtoMember(1)] public List<TRow> Rows { get; init; } = [];
}
