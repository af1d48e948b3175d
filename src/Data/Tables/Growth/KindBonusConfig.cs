namespace Data;

/// <summary>What heroes of one element give when they fight together.</summary>
[ProtoContract, AttributesFrom(4)]
public sealed class KindBonusConfig : AttributeBlock
{
    /// <summary><see cref="EElementType"/>.</summary>
    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public int MemberCount { get; init; }
    [ProtoMember(3)] public string Name { get; init; } = "";
}

public sealed class KindBonusConfigTable() : PairConfigTable<KindBonusConfig, KindBonusConfigTable>(row => (row.Id, row.MemberCount));
