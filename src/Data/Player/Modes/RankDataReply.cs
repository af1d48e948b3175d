namespace Data;

/// <summary>A ranking. The player is part of it as soon as he has a score.</summary>
[ProtoContract]
public sealed class RankDataReply
{
    [ProtoMember(1)] public RankEntry? Self { get; set; }
    [ProtoMember(2)] public int Position { get; set; }
    /// <summary>The best first.</summary>
    [ProtoMember(3)] public List<RankEntry> Entries { get; set; } = [];
}

/// <summary>A line of a ranking.</summary>
[ProtoContract]
public sealed class RankEntry
{
    [ProtoMember(1)] public int UserId { get; set; }
    [ProtoMember(2)] public int AvatarId { get; set; }
    [ProtoMember(3)] public int AvatarFrameId { get; set; }
    [ProtoMember(4)] public string Name { get; set; } = "";
    [ProtoMember(5)] public long Score { get; set; }
    [ProtoMember(6)] public RankType RankType { get; set; }
    [ProtoMember(7)] public RankLevelType RankLevelType { get; set; }
    /// <summary>Seconds of the battle, for the rankings of the tower and the world boss.</summary>
    [ProtoMember(8)] public int Time { get; set; }
    /// <summary>Not read by the game.</summary>
    [ProtoMember(9)] public int Spare9 { get; set; }
}
