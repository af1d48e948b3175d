namespace Data;

/// <summary>The attributes of an item at a level, and the price of the next level: for equipment, heroes, pets and runes.</summary>
[ProtoContract, AttributesFrom(6)]
public sealed class EquipAttribConfig : AttributeBlock
{
    /// <summary>Item id.</summary>
    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public int Level { get; init; }
    [ProtoMember(3)] public string Name { get; init; } = "";
    /// <summary>Price of the upgrade from this level to the next one.</summary>
    [ProtoMember(4)] public List<GoodsEntry> UpgradeCost { get; init; } = [];
    [ProtoMember(5)] public List<GoodsEntry> DecomposeReturns { get; init; } = [];
}

public sealed class EquipAttribConfigTable() : PairConfigTable<EquipAttribConfig, EquipAttribConfigTable>(row => (row.Id, row.Level));
