namespace Data;

/// <summary>A season of the battle pass.</summary>
[ProtoContract]
public sealed class PassSeasonConfig
{
    [ProtoMember(1)] public int Season { get; init; }
    /// <summary>Id of the product in the store.</summary>
    [ProtoMember(2)] public string ProductId { get; init; } = "";

    /// <summary>The offer that unlocks the premium rewards.</summary>
    public RechargeConfig? Offer => RechargeConfigTable.Instance.GetAll().Find(offer => offer.ProductId == ProductId);
}

public sealed class PassSeasonConfigTable() : ConfigTable<PassSeasonConfig, PassSeasonConfigTable>(row => row.Season);
