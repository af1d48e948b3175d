namespace Data;

/// <summary>A bonus for all of the player's heroes, once one hero has reached a level.</summary>
[ProtoContract, AttributesFrom(5)]
public sealed class PlayerBreakConfig : AttributeBlock
{
    [ProtoMember(1)] public int HeroId { get; init; }
    [ProtoMember(2)] public int RequiredLevel { get; init; }
    [ProtoMember(3)] public string Name { get; init; } = "";
    [ProtoMember(4)] public string Desc { get; init; } = "";
}

public sealed class PlayerBreakConfigTable() : PairConfigTable<PlayerBreakConfig, PlayerBreakConfigTable>(row => (row.HeroId, row.RequiredLevel));
