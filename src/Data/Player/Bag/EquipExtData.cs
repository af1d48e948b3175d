namespace Data;

/// <summary>How far an item has been developed.</summary>
[ProtoContract]
public sealed class EquipExtData
{
    /// <summary>Above 0 it is worn or in use.</summary>
    [ProtoMember(1)] public int EquipState { get; set; }
    [ProtoMember(2)] public int Level { get; set; }
    /// <summary>Marked until the player has looked at it.</summary>
    [ProtoMember(3)] public bool IsNew { get; set; }
    /// <summary>Below 1: none.</summary>
    [ProtoMember(4)] public int RefinementId { get; set; }
    [ProtoMember(5)] public List<int> Affixes { get; set; } = [];
    [ProtoMember(6)] public int Star { get; set; }
    /// <summary>Per mille, gathered by failed attempts to break through.</summary>
    [ProtoMember(7)] public int Luck { get; set; }
    [ProtoMember(8)] public int RefineCount { get; set; }
    /// <summary>Kept out of what is dissolved.</summary>
    [ProtoMember(9)] public bool Locked { get; set; }
    /// <summary>The items of its runes.</summary>
    [ProtoMember(10)] public List<int> Runes { get; set; } = [];

    public bool IsEquipped => EquipState > 0;
}
