namespace Data;

/// <summary>What a hero gets with a number of stars, and the price of the next star. It has nothing to do with the refinement of equipment.</summary>
[ProtoContract, AttributesFrom(6)]
public sealed class RefineAttribConfig : AttributeBlock
{
    /// <summary>Hero item id.</summary>
    [ProtoMember(1)] public int Id { get; init; }
    /// <summary>Number of stars.</summary>
    [ProtoMember(2)] public int Level { get; init; }
    [ProtoMember(3)] public string Name { get; init; } = "";
    [ProtoMember(4)] public List<GoodsEntry> UpgradeCost { get; init; } = [];
    /// <summary>Card that the star unlocks.</summary>
    [ProtoMember(5)] public int MagicId { get; init; }
}

public sealed class RefineAttribConfigTable() : PairConfigTable<RefineAttribConfig, RefineAttribConfigTable>(row => (row.Id, row.Level));
