namespace Data;

/// <summary>How the player stands with every daily offer, card and event.</summary>
[ProtoContract]
public sealed class ActivityStateList
{
    [ProtoMember(1)] public int UserId { get; set; }
    [ProtoMember(2)] public OrderedDictionary<ActivityType, ActivityStateData> States { get; set; } = [];
}

[ProtoContract]
public sealed class ActivityStateData
{
    [ProtoMember(1)] public ActivityType Id { get; set; }
    [ProtoMember(2)] public ActivityState State { get; set; }
    /// <summary>Days signed, uses left or progress: each activity counts its own.</summary>
    [ProtoMember(3)] public int Value { get; set; }
    /// <summary>Bit = number of the claimed reward.</summary>
    [ProtoMember(4)] public int ClaimedMask { get; set; }
    /// <summary>The same for a second row of rewards.</summary>
    [ProtoMember(5)] public int ExtraClaimedMask { get; set; }
    /// <summary>Not read by the game.</summary>
    [ProtoMember(6)] public long Time { get; set; }
    /// <summary>Attempts, paid feeds or spins bought.</summary>
    [ProtoMember(7)] public int BuyCount { get; set; }
}
