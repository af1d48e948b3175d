namespace Data;

/// <summary>The bonus of a team in which several heroes have the same element.</summary>
[ProtoContract, AttributesFrom(4)]
public sealed class KindBonusConfig : AttributeBlock
{
    /// <summary><see cref="EElementType"/>.</summary>
    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public int MemberCount { get; init; }
    [ProtoMember(3)] public string Name { get; init; } = "";
}

public sealed class KindBonusConfigTable() : PairConfigTable<KindBonusConfig, KindBonusConfigTable>(row => (row.Id, row.MemberCount));
