namespace Data;

/// <summary>A building of the town at a level.</summary>
[ProtoContract]
public sealed class ShopBuildConfig
{
    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public int Level { get; init; }
    [ProtoMember(3)] public string Name { get; init; } = "";
    [ProtoMember(4)] public string Desc { get; init; } = "";
    [ProtoMember(5)] public List<GoodsEntry> UpgradeCost { get; init; } = [];
    /// <summary>Milliseconds of the upgrade that starts at this level.</summary>
    [ProtoMember(6)] public int UpgradeTime { get; init; }
    /// <summary>Milliseconds for one unit.</summary>
    [ProtoMember(7)] public int ProduceInterval { get; init; }
    [ProtoMember(8)] public int ProduceItemId { get; init; }
    [ProtoMember(9)] public int StoreLimit { get; init; }
    /// <summary>Per mille for all heroes; read from the main building.</summary>
    [ProtoMember(10)] public int DamageBonus { get; init; }
    /// <summary>Per mille for all heroes; read from the main building.</summary>
    [ProtoMember(11)] public int HealthBonus { get; init; }
    /// <summary>Level of the main building.</summary>
    [ProtoMember(12)] public int NeedMainLevel { get; init; }
    [ProtoMember(13)] public int UnlockStage { get; init; }
}

public sealed class ShopBuildConfigTable() : PairConfigTable<ShopBuildConfig, ShopBuildConfigTable>(row => (row.Id, row.Level));
