namespace Data;

/// <summary>One level of a building in the town.</summary>
[ProtoContract]
public sealed class ShopBuildConfig
{
    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public int Level { get; init; }
    [ProtoMember(3)] public string Name { get; init; } = "";
    [ProtoMember(4)] public string Desc { get; init; } = "";
    [ProtoMember(5)] public List<GoodsEntry> UpgradeCost { get; init; } = [];
    /// <summary>Milliseconds that the upgrade from this level to the next one takes.</summary>
    [ProtoMember(6)] public int UpgradeTime { get; init; }
    /// <summary>Milliseconds in which the building makes one piece.</summary>
    [ProtoMember(7)] public int ProduceInterval { get; init; }
    [ProtoMember(8)] public int ProduceItemId { get; init; }
    [ProtoMember(9)] public int StoreLimit { get; init; }
    /// <summary>Bonus for all heroes, per mille. Only the main building gives it.</summary>
    [ProtoMember(10)] public int DamageBonus { get; init; }
    /// <summary>Bonus for all heroes, per mille. Only the main building gives it.</summary>
    [ProtoMember(11)] public int HealthBonus { get; init; }
    /// <summary>Level that the main building must have for the upgrade.</summary>
    [ProtoMember(12)] public int NeedMainLevel { get; init; }
    [ProtoMember(13)] public int UnlockStage { get; init; }
}

public sealed class ShopBuildConfigTable() : PairConfigTable<ShopBuildConfig, ShopBuildConfigTable>(row => (row.Id, row.Level));
