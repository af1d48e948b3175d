namespace Data;

/// <summary>
/// An entry of a drop group. Packs and chests draw one of them; fights read the first alone and take its weight as a chance in 10,000.
/// </summary>
[ProtoContract]
public sealed class RandomDropGroupConfig
{
    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public int EntryIndex { get; init; }
    [ProtoMember(3)] public string Name { get; init; } = "";
    [ProtoMember(4)] public int Weight { get; init; }
    /// <summary>1 gold, 2 gems, 3 experience, else an item id.</summary>
    [ProtoMember(5)] public List<int> Candidates { get; init; } = [];
    [ProtoMember(6)] public int MinCount { get; init; }
    /// <summary>Inclusive.</summary>
    [ProtoMember(7)] public int MaxCount { get; init; }
}

public sealed class RandomDropGroupConfigTable()
    : PairConfigTable<RandomDropGroupConfig, RandomDropGroupConfigTable>(row => (row.Id, row.EntryIndex));
