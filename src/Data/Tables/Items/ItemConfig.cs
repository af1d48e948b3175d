namespace Data;

/// <summary>Whatever can lie in the bag or drop in a fight: equipment, materials, heroes, pets, skins, runes, chests.</summary>
[ProtoContract]
public sealed class ItemConfig
{
    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public string Name { get; init; } = "";
    [ProtoMember(3)] public string Desc { get; init; } = "";
    [ProtoMember(4)] public string Icon { get; init; } = "";
    /// <summary>Picture of heroes, skins and pets.</summary>
    [ProtoMember(5)] public string Portrait { get; init; } = "";
    /// <summary><see cref="EItemMain"/>.</summary>
    [ProtoMember(6)] public int MainType { get; init; }
    /// <summary>Equipment: <see cref="EItemEquipSub"/>; materials: 1 for fragments.</summary>
    [ProtoMember(7)] public int SubType { get; init; }
    /// <summary><see cref="EItemQuality"/>.</summary>
    [ProtoMember(8)] public int Quality { get; init; }
    /// <summary>0 to 2, within the highest quality.</summary>
    [ProtoMember(9)] public int SpecialQuality { get; init; }
    /// <summary>Player level.</summary>
    [ProtoMember(10)] public int UseLevel { get; init; }
    /// <summary>For runes.</summary>
    [ProtoMember(11)] public int SocketCount { get; init; }
    /// <summary>0: no limit. 1: single pieces, shown with their level.</summary>
    [ProtoMember(12)] public int StackLimit { get; init; }
    /// <summary>Not used by the game.</summary>
    [ProtoMember(13)] public string ItemText { get; init; } = "";
    /// <summary>[buff, its level].</summary>
    [ProtoMember(14)] public List<int> PickupBuff { get; init; } = [];
    /// <summary>Where to get it.</summary>
    [ProtoMember(15)] public List<int> AccessTypes { get; init; } = [];
    /// <summary>Above 0 a drop flies and bounces.</summary>
    [ProtoMember(16)] public int DropScatter { get; init; }
    [ProtoMember(17)] public float DropSpeedMin { get; init; }
    [ProtoMember(18)] public float DropSpeedMax { get; init; }
    [ProtoMember(19)] public float DropUpSpeedMin { get; init; }
    [ProtoMember(20)] public float DropUpSpeedMax { get; init; }
    [ProtoMember(21)] public string PickupSound { get; init; } = "";
    [ProtoMember(22)] public ItemMergeEntry? Merge { get; init; }
    [ProtoMember(23)] public ItemBreakEntry? Break { get; init; }
    [ProtoMember(24)] public List<GoodsEntry> Contents { get; init; } = [];
    [ProtoMember(25)] public List<GoodsEntry> DecomposeReturns { get; init; } = [];
}

/// <summary>Materials: what so many become. Equipment: what an attempt to break through costs. Heroes and pets: the price that unlocks them.</summary>
[ProtoContract]
public sealed class ItemMergeEntry
{
    [ProtoMember(1)] public int Count { get; init; }
    [ProtoMember(2)] public int ItemId { get; init; }

    public GoodsEntry ToGoods() => new() { MainType = (int)ERewardMainType.Item, SubType = ItemId, Number = Count };

    public override string ToString() => $"{Count}, {ItemId}";
}

/// <summary>What equipment and runes may break through to.</summary>
[ProtoContract]
public sealed class ItemBreakEntry
{
    /// <summary>Not used by the game.</summary>
    [ProtoMember(1)] public int Count { get; init; }
    [ProtoMember(2)] public int ResultItemId { get; init; }
    /// <summary>Per mille.</summary>
    [ProtoMember(3)] public int SuccessRate { get; init; }
    /// <summary>Per mille, gained by every failed attempt.</summary>
    [ProtoMember(4)] public int LuckGain { get; init; }

    public override string ToString() => $"{Count}, {ResultItemId}, {SuccessRate}, {LuckGain}";
}

public sealed class ItemConfigTable() : ConfigTable<ItemConfig, ItemConfigTable>(row => row.Id);
