namespace Data;

/// <summary>The gift for a number of days with a purchase.</summary>
[ProtoContract]
public sealed class DailyPurchaseGiftSignConfig
{
    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public int Day { get; init; }
    [ProtoMember(3)] public List<GoodsEntry> Rewards { get; init; } = [];
}

public sealed class DailyPurchaseGiftSignConfigTable() : ConfigTable<DailyPurchaseGiftSignConfig, DailyPurchaseGiftSignConfigTable>(row => row.Id);
