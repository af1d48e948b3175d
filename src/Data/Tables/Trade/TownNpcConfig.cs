namespace Data;

/// <summary>A possible offer of the town's market.</summary>
[ProtoContract]
public sealed class TownNpcConfig
{
    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public int Weight { get; init; }
    [ProtoMember(3)] public GoodsEntry? Price { get; init; }
    [ProtoMember(4)] public GoodsEntry? Goods { get; init; }
    /// <summary>Text of the badge on the offer.</summary>
    [ProtoMember(5)] public string Discount { get; init; } = "";
}

public sealed class TownNpcConfigTable() : ConfigTable<TownNpcConfig, TownNpcConfigTable>(row => row.Id);
