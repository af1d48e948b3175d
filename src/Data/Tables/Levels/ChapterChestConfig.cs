namespace Data;

/// <summary>One of the three stars of a stage: its condition and its rewards.</summary>
[ProtoContract]
public sealed class ChapterChestConfig
{
    /// <summary>Values of <see cref="Kind"/>. They begin at 0, unlike those of <see cref="ChapterConfig.Kind"/>.</summary>
    public const int NormalMap = 0, DifficultMap = 1;

    [ProtoMember(1)] public int StageId { get; init; }
    /// <summary>Map of the stage.</summary>
    [ProtoMember(2)] public int Kind { get; init; }
    /// <summary>Number of the star, 1 to 3.</summary>
    [ProtoMember(3)] public int ChestIndex { get; init; }
    [ProtoMember(4)] public string Name { get; init; } = "";
    /// <summary>What the player has to do: one of the first two <see cref="TaskConditionType"/>s, to survive for a time or to win.</summary>
    [ProtoMember(5)] public int TaskType { get; init; }
    [ProtoMember(6)] public int Target { get; init; }
    /// <summary>Not used by the game.</summary>
    [ProtoMember(7)] public int TaskParam { get; init; }
    [ProtoMember(8)] public List<GoodsEntry> Rewards { get; init; } = [];
}

public sealed class ChapterChestConfigTable() : PairConfigTable<ChapterChestConfig, ChapterChestConfigTable>(row => (row.StageId, row.ChestIndex));
