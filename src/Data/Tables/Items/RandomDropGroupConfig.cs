namespace Data;

/// <summary>
/// An entry of a drop group. Packs and chests pick one entry of the group by weight. Battles use only the first entry,
/// with its weight as the chance of a drop, in 10,000.
/// </summary>
[ProtoContract]
public sealed class RandomDropGroupConfig
{
    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public int EntryIndex { get; init; }
    [ProtoMember(3)] public string Name { get; init; } = "";
    [ProtoMember(4)] public int Weight { get; init; }
    /// <summary>1 is gold, 2 gems, 3 experience. Other numbers are item ids.</summary>
    [ProtoMember(5)] public List<int> Candidates { get; init; } = [];
    [ProtoMember(6)] public int MinCount { get; init; }
    /// <summary>Inclusive.</summary>
    [ProtoMember(7)] public int MaxCount { get; init; }
}

public sealed class RandomDropGroupConfigTable()
    : PairConfigTable<RandomDropGroupConfig, RandomDropGroupConfigTable>(row => (row.Id, row.EntryIndex));
