namespace Data;

/// <summary>How far an item is upgraded, what is rolled or put into it, and whether it is in use.</summary>
[ProtoContract]
public sealed class EquipExtData
{
    /// <summary>Stores <see cref="IsEquipped"/>: above 0 when the item is worn or in use.</summary>
    [ProtoMember(1)] public int EquipState { get; set; }
    [ProtoMember(2)] public int Level { get; set; }
    /// <summary>Whether the item is marked as new. The mark disappears when the player has looked at it.</summary>
    [ProtoMember(3)] public bool IsNew { get; set; }
    /// <summary>Id of the item's row of <see cref="EquipRefinementConfig"/>; below 1 for none.</summary>
    [ProtoMember(4)] public int RefinementId { get; set; }
    [ProtoMember(5)] public List<int> Affixes { get; set; } = [];
    /// <summary>Number of stars. Only heroes have them.</summary>
    [ProtoMember(6)] public int Star { get; set; }
    /// <summary>What failed breakthroughs have added to the chance of the next one, per mille.</summary>
    [ProtoMember(7)] public int Luck { get; set; }
    /// <summary>Number of times that the player has replaced the affixes, not the refinement. It raises the price.</summary>
    [ProtoMember(8)] public int RefineCount { get; set; }
    /// <summary>Whether the player has locked the item, so that it cannot be decomposed.</summary>
    [ProtoMember(9)] public bool Locked { get; set; }
    /// <summary>Item ids of the runes in its sockets.</summary>
    [ProtoMember(10)] public List<int> Runes { get; set; } = [];

    public bool IsEquipped
    {
        get => EquipState > 0;
        set => EquipState = value ? 1 : 0;
    }
}
