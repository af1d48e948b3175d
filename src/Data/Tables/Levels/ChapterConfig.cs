namespace Data;

/// <summary>A map of stages.</summary>
[ProtoContract]
public sealed class ChapterConfig
{
    [ProtoMember(1)] public int Id { get; init; }
    /// <summary>As shown.</summary>
    [ProtoMember(2)] public int Index { get; init; }
    /// <summary>1 normal, 2 difficulty map.</summary>
    [ProtoMember(3)] public int Kind { get; init; }
    [ProtoMember(4)] public string Name { get; init; } = "";
    [ProtoMember(5)] public string Icon { get; init; } = "";
}

public sealed class ChapterConfigTable() : ConfigTable<ChapterConfig, ChapterConfigTable>(row => row.Id);
