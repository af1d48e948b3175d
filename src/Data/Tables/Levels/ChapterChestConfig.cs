namespace Data;

/// <summary>A star of a stage.</summary>
[ProtoContract]
public sealed class ChapterChestConfig
{
    [ProtoMember(1)] public int StageId { get; init; }
    /// <summary>0 normal, 1 difficulty map.</summary>
    [ProtoMember(2)] public int Kind { get; init; }
    /// <summary>Star 1 to 3.</summary>
    [ProtoMember(3)] public int ChestIndex { get; init; }
    [ProtoMember(4)] public string Name { get; init; } = "";
    /// <summary><see cref="TaskConditionType"/>, 1 or 2.</summary>
    [ProtoMember(5)] public int TaskType { get; init; }
    [ProtoMember(6)] public int Target { get; init; }
    [ProtoMember(7)] public int TaskParam { get; init; }
    [ProtoMember(8)] public List<GoodsEntry> Rewards { get; init; } = [];
}

public sealed class ChapterChestConfigTable() : PairConfigTable<ChapterChestConfig, ChapterChestConfigTable>(row => (row.StageId, row.ChestIndex));
