namespace Data;

/// <summary>Price and possible rewards of the next lucky card.</summary>
[ProtoContract]
public sealed class SpringFestivalLuckySpinConfig
{
    /// <summary>Number of cards that were flipped before.</summary>
    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public GoodsEntry? Cost { get; init; }
    [ProtoMember(3)] public List<SpringFestivalCardEntry> Candidates { get; init; } = [];
}

/// <summary>A reward that can be under a card.</summary>
[ProtoContract]
public sealed class SpringFestivalCardEntry
{
    [ProtoMember(1)] public int Weight { get; init; }
    [ProtoMember(2)] public int MainType { get; init; }
    [ProtoMember(3)] public int SubType { get; init; }
    [ProtoMember(4)] public int MinCount { get; init; }
    [ProtoMember(5)] public int MaxCount { get; init; }

    public override string ToString() => $"{Weight}, {MainType}, {SubType}, {MinCount}, {MaxCount}";
}

public sealed class SpringFestivalLuckySpinConfigTable()
    : ConfigTable<SpringFestivalLuckySpinConfig, SpringFestivalLuckySpinConfigTable>(row => row.Id);
