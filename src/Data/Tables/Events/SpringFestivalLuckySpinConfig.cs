namespace Data;

/// <summary>The next card to flip, by the cards already flipped.</summary>
[ProtoContract]
public sealed class SpringFestivalLuckySpinConfig
{
    /// <summary>Cards already flipped.</summary>
    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public GoodsEntry? Cost { get; init; }
    [ProtoMember(3)] public List<SpringFestivalCardEntry> Candidates { get; init; } = [];
}

/// <summary>What may lie under a card.</summary>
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
