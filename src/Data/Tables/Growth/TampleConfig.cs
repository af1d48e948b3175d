namespace Data;

/// <summary>One level of a statue, a building or a skill in the temple.</summary>
[ProtoContract, AttributesFrom(11)]
public sealed class TampleConfig : AttributeBlock
{
    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public int Level { get; init; }
    /// <summary>Group of the skill, whose points are counted together; 0 for the statue and the buildings.</summary>
    [ProtoMember(3)] public int Group { get; init; }
    /// <summary>[building, level that it must have, points that must be spent in the group].</summary>
    [ProtoMember(4)] public List<int> Prerequisite { get; init; } = [];
    [ProtoMember(5)] public List<GoodsEntry> UpgradeCost { get; init; } = [];
    [ProtoMember(6)] public int PointCost { get; init; }
    [ProtoMember(7)] public string Name { get; init; } = "";
    [ProtoMember(8)] public string Desc { get; init; } = "";
    [ProtoMember(9)] public List<int> MagicIds { get; init; } = [];
    [ProtoMember(10)] public string Icon { get; init; } = "";
}

public sealed class TampleConfigTable() : PairConfigTable<TampleConfig, TampleConfigTable>(row => (row.Id, row.Level))
{
    /// <summary>Returns the skills that a building unlocks with one of its levels.</summary>
    public IEnumerable<TampleConfig> GetSkills(int hall, int level) =>
        GetAll().Where(row => row is { Level: 0, Group: > 0 } && row.Prerequisite[0] == hall && row.Prerequisite[1] == level);
}
