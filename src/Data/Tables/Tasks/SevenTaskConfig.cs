namespace Data;

/// <summary>A task of the first seven days.</summary>
[ProtoContract]
public sealed class SevenTaskConfig
{
    [ProtoMember(1)] public int Day { get; init; }
    [ProtoMember(2)] public int TaskIndex { get; init; }
    [ProtoMember(3)] public string Name { get; init; } = "";
    /// <summary><see cref="TaskConditionType"/>.</summary>
    [ProtoMember(4)] public int TaskType { get; init; }
    [ProtoMember(5)] public int Target { get; init; }
    /// <summary>For a task to buy something, the id of what has to be bought in the shop; 0 for anything.</summary>
    [ProtoMember(6)] public int TaskParam { get; init; }
    [ProtoMember(7)] public int Points { get; init; }
    [ProtoMember(8)] public List<GoodsEntry> Rewards { get; init; } = [];
}

public sealed class SevenTaskConfigTable() : PairConfigTable<SevenTaskConfig, SevenTaskConfigTable>(row => (row.Day, row.TaskIndex));
