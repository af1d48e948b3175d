namespace Data;

/// <summary>The player's team and challenges in the peak arena.</summary>
[ProtoContract]
public sealed class PeakArenaData
{
    /// <summary>Number of free challenges a day.</summary>
    public const int ChallengesPerDay = 10;

    /// <summary>Maximum number of heroes in a team. The arena and its window have no room for more.</summary>
    public const int MaxHeroes = 3;

    [ProtoMember(1)] public int UserId { get; set; }
    /// <summary>Not read by the game. In seconds since 1970, see <see cref="TimeHelper.LocalSecond"/>.</summary>
    [ProtoMember(2)] public long StartTime { get; set; }
    [ProtoMember(3)] public List<int> HeroIds { get; set; } = [];
    [ProtoMember(4)] public int ChallengesLeft { get; set; }
    /// <summary>Number of challenges bought today. Each one makes the next one more expensive.</summary>
    [ProtoMember(5)] public int BuyCount { get; set; }
}

/// <summary>The opponent in the arena, and those of his heroes who fight.</summary>
[ProtoContract]
public sealed class IntoTeamPeakArenaLevelReply
{
    [ProtoMember(1)] public List<int> HeroIds { get; set; } = [];
    [ProtoMember(2)] public PlayerData? PlayerData { get; set; }
}
