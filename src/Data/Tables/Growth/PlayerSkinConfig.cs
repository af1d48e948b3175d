namespace Data;

/// <summary>A skin of a hero, and what it gives all heroes while it is worn.</summary>
[ProtoContract, AttributesFrom(6)]
public sealed class PlayerSkinConfig : AttributeBlock
{
    [ProtoMember(1)] public int HeroId { get; init; }
    [ProtoMember(2)] public int SkinIndex { get; init; }
    [ProtoMember(3)] public string Name { get; init; } = "";
    [ProtoMember(4)] public string Desc { get; init; } = "";
    /// <summary>Also the unit that wears it.</summary>
    [ProtoMember(5)] public int SkinItemId { get; init; }
}

public sealed class PlayerSkinConfigTable() : PairConfigTable<PlayerSkinConfig, PlayerSkinConfigTable>(row => (row.HeroId, row.SkinIndex));
