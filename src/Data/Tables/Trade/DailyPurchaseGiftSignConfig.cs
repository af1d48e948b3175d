namespace Data;

/// <summary>Gift for a player who has bought something on this number of days.</summary>
[ProtoContract]
public sealed class DailyPurchaseGiftSignConfig
{
    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public int Day { get; init; }
    [ProtoMember(3)] public List<GoodsEntry> Rewards { get; init; } = [];
}

public sealed class DailyPurchaseGiftSignConfigTable() : ConfigTable<DailyPurchaseGiftSignConfig, DailyPurchaseGiftSignConfigTable>(row => row.Id);
