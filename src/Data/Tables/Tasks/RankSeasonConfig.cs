namespace Data;

/// <summary>A season of the league.</summary>
[ProtoContract]
public sealed class RankSeasonConfig
{
    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public string Desc { get; init; } = "";
    [ProtoMember(3)] public int Group { get; init; }
    /// <summary>[lowest, highest] player level, shown next to the group.</summary>
    [ProtoMember(4)] public List<int> Require { get; init; } = [];
    /// <summary>Not used by the game, like the end: leagues change every week.</summary>
    [ProtoMember(5)] public string StartTime { get; init; } = "";
    [ProtoMember(6)] public string EndTime { get; init; } = "";
}

public sealed class RankSeasonConfigTable() : ConfigTable<RankSeasonConfig, RankSeasonConfigTable>(row => row.Id);
