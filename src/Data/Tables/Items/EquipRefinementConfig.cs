namespace Data;

/// <summary>A refinement: extra attributes that a piece of equipment gets when it is created, and anew with every breakthrough.</summary>
[ProtoContract, AttributesFrom(5)]
public sealed class EquipRefinementConfig : AttributeBlock
{
    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public string Name { get; init; } = "";
    [ProtoMember(3)] public int Quality { get; init; }
    [ProtoMember(4)] public int Weight { get; init; }
}

public sealed class EquipRefinementConfigTable() : ConfigTable<EquipRefinementConfig, EquipRefinementConfigTable>(row => row.Id);
