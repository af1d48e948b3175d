namespace Data;

/// <summary>The attributes of a hero at a level, or a sum that a calculation adds up.</summary>
[ProtoContract, AttributesFrom(4)]
public sealed class AttributeSet : AttributeBlock
{
    /// <summary>Hero item id; 0 in sums.</summary>
    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public int Level { get; init; }
    [ProtoMember(3)] public int ExpToNextLevel { get; set; }
}

public sealed class HeroLevelAttribTable() : PairConfigTable<AttributeSet, HeroLevelAttribTable>(row => (row.Id, row.Level));
