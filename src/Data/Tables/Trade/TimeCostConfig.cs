namespace Data;

/// <summary>Prices that rise with every purchase.</summary>
[ProtoContract]
public sealed class TimeCostConfig
{
    /// <summary>Number of purchases made before.</summary>
    [ProtoMember(1)] public int Times { get; init; }
    /// <summary>Price of one more attempt. If it is null, the first one costs a video, and any further one is not for sale.</summary>
    [ProtoMember(2)] public GoodsEntry? EndlessModeCost { get; init; }
    [ProtoMember(3)] public GoodsEntry? GoldModeCost { get; init; }
    [ProtoMember(4)] public GoodsEntry? TeamModeCost { get; init; }
    [ProtoMember(5)] public GoodsEntry? PeakArenaCost { get; init; }
    [ProtoMember(6)] public GoodsEntry? FoxFeedCost { get; init; }
    [ProtoMember(7)] public GoodsEntry? CatFeedCost { get; init; }
    /// <summary>Price of replacing the affixes of a piece of equipment.</summary>
    [ProtoMember(8)] public List<GoodsEntry> RefineCost { get; init; } = [];

    /// <param name="mode">One of the <see cref="AttemptTypes"/>.</param>
    public GoodsEntry? GetCost(int mode) => mode switch
    {
        AttemptTypes.Endless => EndlessModeCost,
        AttemptTypes.Gold => GoldModeCost,
        AttemptTypes.Brawl => TeamModeCost,
        AttemptTypes.Arena => PeakArenaCost,
        _ => null,
    };
}

public sealed class TimeCostConfigTable() : ConfigTable<TimeCostConfig, TimeCostConfigTable>(row => row.Times);
