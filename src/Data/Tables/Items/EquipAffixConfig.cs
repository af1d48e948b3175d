namespace Data;

/// <summary>An affix: a random bonus on equipment. The affix at index i of an item is active from item level 10 × (i + 1) on.</summary>
[ProtoContract, AttributesFrom(10, ShieldBeforeDefense = true)]
public sealed class EquipAffixConfig : AttributeBlock
{
    [ProtoMember(1)] public int Id { get; init; }
    /// <summary>Quality of the items that can have it; below 0: no item.</summary>
    [ProtoMember(2)] public int AffixQuality { get; init; }
    [ProtoMember(3)] public int Weight { get; init; }
    /// <summary>Quality that the player sees.</summary>
    [ProtoMember(4)] public int Quality { get; init; }
    /// <summary>Above 0 the affix gives this card instead of attributes.</summary>
    [ProtoMember(5)] public int MagicId { get; init; }
    [ProtoMember(6)] public string Desc { get; init; } = "";
    /// <summary>Bonus on the attributes that the item's level gives, per mille.</summary>
    [ProtoMember(7)] public int BasicBonus { get; init; }
    /// <summary>Bonus on the attributes that the item's refinement gives, per mille.</summary>
    [ProtoMember(8)] public int RefineBonus { get; init; }
    /// <summary>Bonus on both, per mille: the attributes of level and refinement.</summary>
    [ProtoMember(9)] public int AllBonus { get; init; }
}

public sealed class EquipAffixConfigTable() : ConfigTable<EquipAffixConfig, EquipAffixConfigTable>(row => row.Id);
