namespace Data;

/// <summary>One level of the temple's statue, of a hall or of a skill.</summary>
[ProtoContract, AttributesFrom(11)]
public sealed class TampleConfig : AttributeBlock
{
    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public int Level { get; init; }
    /// <summary>Number that the skills of a hall share. The points spent on them are counted together. 0 for the statue and the halls.</summary>
    [ProtoMember(3)] public int Group { get; init; }
    /// <summary>What a skill needs for its next level: [hall, level of the hall, points spent in the group].</summary>
    [ProtoMember(4)] public List<int> Prerequisite { get; init; } = [];
    [ProtoMember(5)] public List<GoodsEntry> UpgradeCost { get; init; } = [];
    [ProtoMember(6)] public int PointCost { get; init; }
    [ProtoMember(7)] public string Name { get; init; } = "";
    [ProtoMember(8)] public string Desc { get; init; } = "";
    [ProtoMember(9)] public List<int> MagicIds { get; init; } = [];
    [ProtoMember(10)] public string Icon { get; init; } = "";

    /// <summary>Whether this is a skill. Its attributes are a bonus per mille; those of the statue and the halls are added.</summary>
    public bool IsSkill => Group > 0;

    /// <summary>The parts of <see cref="Prerequisite"/>. 0 for the statue and the halls.</summary>
    public int NeededHall => Prerequisite.ElementAtOrDefault(0);
    public int NeededHallLevel => Prerequisite.ElementAtOrDefault(1);
    public int NeededPoints => Prerequisite.ElementAtOrDefault(2);
}

public sealed class TampleConfigTable() : PairConfigTable<TampleConfig, TampleConfigTable>(row => (row.Id, row.Level))
{
    /// <summary>Returns the skills that a hall unlocks when it reaches a level.</summary>
    public IEnumerable<TampleConfig> GetSkills(int hall, int level) =>
        GetAll().Where(row => row is { Level: 0, IsSkill: true } && row.NeededHall == hall && row.NeededHallLevel == level);
}
