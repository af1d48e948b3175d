namespace Data;

/// <summary>The player's arena.</summary>
[ProtoContract]
public sealed class PeakArenaData
{
    public const int PerDay = 10, MostHeroes = 3;

    [ProtoMember(1)] public int UserId { get; set; }
    /// <summary>Seconds.</summary>
    [ProtoMember(2)] public long StartTime { get; set; }
    [ProtoMember(3)] public List<int> HeroIds { get; set; } = [];
    [ProtoMember(4)] public int ChallengesLeft { get; set; }
    /// <summary>Challenges bought; the next one costs more.</summary>
    [ProtoMember(5)] public int BuyCount { get; set; }
}

/// <summary>Who fights, and with which opponent's heroes.</summary>
[ProtoContract]
public sealed class IntoTeamPeakArenaLevelReply
{
    [ProtoMember(1)] public List<int> HeroIds { get; set; } = [];
    [ProtoMember(2)] public PlayerData? PlayerData { get; set; }
}
