namespace Data;

/// <summary>The rewards for a range of ranks in a ranking.</summary>
[ProtoContract]
public sealed class RankRewardConfig
{
    /// <summary><see cref="Data.RankType"/>.</summary>
    [ProtoMember(1)] public int RankType { get; init; }
    [ProtoMember(2)] public int RewardIndex { get; init; }
    /// <summary><see cref="Data.RankLevelType"/>.</summary>
    [ProtoMember(3)] public int RankLevelType { get; init; }
    /// <summary>[first rank, last rank], both included.</summary>
    [ProtoMember(4)] public List<int> RankRange { get; init; } = [];
    [ProtoMember(5)] public List<GoodsEntry> Rewards { get; init; } = [];
}

public sealed class RankRewardConfigTable() : PairConfigTable<RankRewardConfig, RankRewardConfigTable>(row => (row.RankType, row.RewardIndex))
{
    /// <summary>Returns the row for a rank, or null if the rank has no reward.</summary>
    public RankRewardConfig? Find(RankType ranking, RankLevelType league, int rank) => GetAll().Find(row =>
        row.RankType == (int)ranking && row.RankLevelType == (int)league && row.RankRange is [var first, var last, ..] && first <= rank && rank <= last);
}
