namespace Data;

/// <summary>An extra that equipment may be made with. Affix i counts from item level 10 × (i + 1).</summary>
[ProtoContract, AttributesFrom(10, ShieldBeforeDefense = true)]
public sealed class EquipAffixConfig : AttributeBlock
{
    [ProtoMember(1)] public int Id { get; init; }
    /// <summary>Quality of the items that may get it; below 0: none.</summary>
    [ProtoMember(2)] public int AffixQuality { get; init; }
    [ProtoMember(3)] public int Weight { get; init; }
    /// <summary>As shown.</summary>
    [ProtoMember(4)] public int Quality { get; init; }
    /// <summary>Above 0 the affix gives this card instead of attributes.</summary>
    [ProtoMember(5)] public int MagicId { get; init; }
    [ProtoMember(6)] public string Desc { get; init; } = "";
    /// <summary>Per mille on what the item's level gives.</summary>
    [ProtoMember(7)] public int BasicBonus { get; init; }
    /// <summary>Per mille on what its refinement gives.</summary>
    [ProtoMember(8)] public int RefineBonus { get; init; }
    /// <summary>Per mille on both.</summary>
    [ProtoMember(9)] public int AllBonus { get; init; }
}

public sealed class EquipAffixConfigTable() : ConfigTable<EquipAffixConfig, EquipAffixConfigTable>(row => row.Id);
