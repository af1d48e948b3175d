namespace Data;

/// <summary>A step of a level investment, which pays rewards for player levels.</summary>
[ProtoContract]
public sealed class LevelInvestConfig
{
    /// <summary>The fund to which the reward belongs: 1 is free, 2 and 3 are sold.</summary>
    [ProtoMember(1)] public int Kind { get; init; }
    [ProtoMember(2)] public int Id { get; init; }
    /// <summary>Player level.</summary>
    [ProtoMember(3)] public int RequiredLevel { get; init; }
    [ProtoMember(4)] public GoodsEntry? StepReward { get; init; }
}

public sealed class LevelInvestConfigTable() : PairConfigTable<LevelInvestConfig, LevelInvestConfigTable>(row => (row.Kind, row.Id));
