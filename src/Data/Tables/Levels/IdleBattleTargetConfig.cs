namespace Data;

/// <summary>Something that can happen on a day of the idle battle.</summary>
[ProtoContract]
public sealed class IdleBattleTargetConfig
{
    /// <summary>Values of <see cref="Kind"/>.</summary>
    public const int Battle = 1, Gift = 2, CardChoice = 5;

    [ProtoMember(1)] public int GroupId { get; init; }
    [ProtoMember(2)] public int TargetIndex { get; init; }
    [ProtoMember(3)] public int Weight { get; init; }
    /// <summary>Not used by the game, like the other three values.</summary>
    [ProtoMember(4)] public int TargetValue1 { get; init; }
    /// <summary><see cref="Battle"/>, <see cref="Gift"/> or <see cref="CardChoice"/>.</summary>
    [ProtoMember(5)] public int Kind { get; init; }
    [ProtoMember(6)] public string Name { get; init; } = "";
    [ProtoMember(7)] public string Desc { get; init; } = "";
    [ProtoMember(8)] public int TargetValue2 { get; init; }
    [ProtoMember(9)] public int TargetValue3 { get; init; }
    [ProtoMember(10)] public int TargetValue4 { get; init; }
    [ProtoMember(11)] public List<GoodsEntry> Rewards { get; init; } = [];
    /// <summary>Stage that is fought that day; 0: none.</summary>
    [ProtoMember(12)] public int StageId { get; init; }
}

public sealed class IdleBattleTargetConfigTable()
    : PairConfigTable<IdleBattleTargetConfig, IdleBattleTargetConfigTable>(row => (row.GroupId, row.TargetIndex));
