namespace Data;

/// <summary>What a level of an item is worth and what the next one costs: equipment, heroes, pets, runes.</summary>
[ProtoContract, AttributesFrom(6)]
public sealed class EquipAttribConfig : AttributeBlock
{
    /// <summary>Item id.</summary>
    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public int Level { get; init; }
    [ProtoMember(3)] public string Name { get; init; } = "";
    /// <summary>From this level to the next.</summary>
    [ProtoMember(4)] public List<GoodsEntry> UpgradeCost { get; init; } = [];
    [ProtoMember(5)] public List<GoodsEntry> DecomposeReturns { get; init; } = [];
}

public sealed class EquipAttribConfigTable() : PairConfigTable<EquipAttribConfig, EquipAttribConfigTable>(row => (row.Id, row.Level));
