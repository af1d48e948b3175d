namespace Data;

/// <summary>One level of a talent in the tree of life, or of a time artifact.</summary>
[ProtoContract, AttributesFrom(10)]
public sealed class TalentTreeLifeConfig : AttributeBlock
{
    /// <summary>Values of <see cref="Kind"/>: the attributes are added to those of the heroes, or are a bonus per mille on them.</summary>
    public const int Added = 1, Bonus = 2;

    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public int Level { get; init; }
    /// <summary>What the attributes mean: <see cref="Added"/> or <see cref="Bonus"/>. With any other value the talent gives only cards.</summary>
    [ProtoMember(3)] public int Kind { get; init; }
    [ProtoMember(4)] public int RequiredPlayerLevel { get; init; }
    [ProtoMember(5)] public List<GoodsEntry> UpgradeCost { get; init; } = [];
    [ProtoMember(6)] public string ModelAsset { get; init; } = "";
    [ProtoMember(7)] public string Name { get; init; } = "";
    [ProtoMember(8)] public string Desc { get; init; } = "";
    [ProtoMember(9)] public List<int> MagicIds { get; init; } = [];
}

public sealed class TalentTreeLifeConfigTable() : PairConfigTable<TalentTreeLifeConfig, TalentTreeLifeConfigTable>(row => (row.Id, row.Level));
