namespace Data;

/// <summary>What a place of a ranking gives.</summary>
[ProtoContract]
public sealed class RankRewardConfig
{
    /// <summary><see cref="Data.RankType"/>.</summary>
    [ProtoMember(1)] public int RankType { get; init; }
    [ProtoMember(2)] public int RewardIndex { get; init; }
    /// <summary><see cref="Data.RankLevelType"/>.</summary>
    [ProtoMember(3)] public int RankLevelType { get; init; }
    /// <summary>[first, last] place, inclusive.</summary>
    [ProtoMember(4)] public List<int> RankRange { get; init; } = [];
    [ProtoMember(5)] public List<GoodsEntry> Rewards { get; init; } = [];
}

public sealed class RankRewardConfigTable() : PairConfigTable<RankRewardConfig, RankRewardConfigTable>(row => (row.RankType, row.RewardIndex))
{
    /// <summary>The first row that holds for a place; none where a place gives nothing.</summary>
    public RankRewardConfig? Find(RankType ranking, RankLevelType league, int place) => GetAll().Find(row =>
        row.RankType == (int)ranking && row.RankLevelType == (int)league && row.RankRange is [var first, var last, ..] && first <= place && place <= last);
}
