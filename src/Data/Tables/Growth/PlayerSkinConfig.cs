namespace Data;

/// <summary>A skin of a hero, and the bonus that all heroes get while he wears it.</summary>
[ProtoContract, AttributesFrom(6)]
public sealed class PlayerSkinConfig : AttributeBlock
{
    [ProtoMember(1)] public int HeroId { get; init; }
    [ProtoMember(2)] public int SkinIndex { get; init; }
    [ProtoMember(3)] public string Name { get; init; } = "";
    [ProtoMember(4)] public string Desc { get; init; } = "";
    /// <summary>The skin's item. The unit with the same id is the hero in this skin.</summary>
    [ProtoMember(5)] public int SkinItemId { get; init; }
}

public sealed class PlayerSkinConfigTable() : PairConfigTable<PlayerSkinConfig, PlayerSkinConfigTable>(row => (row.HeroId, row.SkinIndex));
