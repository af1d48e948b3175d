namespace Data;

/// <summary>The player's league.</summary>
[ProtoContract]
public sealed class RankLevelInfo
{
    [ProtoMember(1)] public int UserId { get; set; }
    [ProtoMember(2)] public RankLevelType RankLevel { get; set; }
    /// <summary>Not read by the game, like the next two.</summary>
    [ProtoMember(3)] public RankLevelType Spare3 { get; set; }
    [ProtoMember(4)] public long StartTime { get; set; }
    [ProtoMember(5)] public bool Spare5 { get; set; }
}
