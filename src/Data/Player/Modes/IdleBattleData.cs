namespace Data;

/// <summary>The player's progress in the idle battle. Heroes do not heal after a fight, only at midnight, server time.</summary>
[ProtoContract]
public sealed class IdleBattleData
{
    [ProtoMember(1)] public int UserId { get; set; }
    /// <summary>Not read by the game. In seconds since 1970, see <see cref="TimeHelper.LocalSecond"/>.</summary>
    [ProtoMember(2)] public long StartTime { get; set; }
    [ProtoMember(3)] public List<int> HeroIds { get; set; } = [];
    /// <summary>Health that each hero has left, per mille; 0: defeated.</summary>
    [ProtoMember(4)] public OrderedDictionary<int, int> Health { get; set; } = [];
    [ProtoMember(5)] public List<IdleBattleDayRecord> Days { get; set; } = [];
    /// <summary>Cards in the order in which the player has chosen them.</summary>
    [ProtoMember(6)] public List<int> MagicIds { get; set; } = [];

    public List<MagicConfig> GetMagicRows() => HeroAttributeCalc.CombinePicks(MagicIds);
}

[ProtoContract]
public sealed class IdleBattleDayRecord
{
    [ProtoMember(1)] public int Day { get; set; }
    /// <summary>With <see cref="TargetIndex"/> the key of what happens on this day, see <see cref="IdleBattleTargetConfig"/>.</summary>
    [ProtoMember(2)] public int TargetGroup { get; set; }
    [ProtoMember(3)] public int TargetIndex { get; set; }
    /// <summary>Init: there is still a fight or a choice. Received: a reward can be taken. Finished: the day is over.</summary>
    [ProtoMember(4)] public ActivityState State { get; set; }
}
