namespace Data;

/// <summary>The march on which the heroes do not heal.</summary>
[ProtoContract]
public sealed class IdleBattleData
{
    [ProtoMember(1)] public int UserId { get; set; }
    /// <summary>Seconds.</summary>
    [ProtoMember(2)] public long StartTime { get; set; }
    [ProtoMember(3)] public List<int> HeroIds { get; set; } = [];
    /// <summary>Per mille of full health by unit; 0: fallen.</summary>
    [ProtoMember(4)] public OrderedDictionary<int, int> Health { get; set; } = [];
    [ProtoMember(5)] public List<IdleBattleDayRecord> Days { get; set; } = [];
    /// <summary>In the order of the picks.</summary>
    [ProtoMember(6)] public List<int> MagicIds { get; set; } = [];

    public List<MagicConfig> GetMagicRows() => HeroAttributeCalc.RaiseCards(MagicIds);
}

[ProtoContract]
public sealed class IdleBattleDayRecord
{
    [ProtoMember(1)] public int Day { get; set; }
    /// <summary>The opponent's row.</summary>
    [ProtoMember(2)] public int TargetGroup { get; set; }
    [ProtoMember(3)] public int TargetIndex { get; set; }
    /// <summary>Finished: fought; received: the reward waits.</summary>
    [ProtoMember(4)] public ActivityState State { get; set; }
}
