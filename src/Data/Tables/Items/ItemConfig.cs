namespace Data;

/// <summary>Anything that can be in the bag or drop in a battle: equipment, materials, heroes, pets, skins, runes, chests.</summary>
[ProtoContract]
public sealed class ItemConfig
{
    /// <summary>The <see cref="SubType"/> of materials that unlock a hero or a pet.</summary>
    public const int Fragment = 1;

    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public string Name { get; init; } = "";
    [ProtoMember(3)] public string Desc { get; init; } = "";
    [ProtoMember(4)] public string Icon { get; init; } = "";
    /// <summary>Picture of heroes, skins and pets.</summary>
    [ProtoMember(5)] public string Portrait { get; init; } = "";
    /// <summary><see cref="EItemMain"/>.</summary>
    [ProtoMember(6)] public int MainType { get; init; }
    /// <summary>Equipment: <see cref="EItemEquipSub"/>; materials: <see cref="Fragment"/> or 0.</summary>
    [ProtoMember(7)] public int SubType { get; init; }
    /// <summary><see cref="EItemQuality"/>.</summary>
    [ProtoMember(8)] public int Quality { get; init; }
    /// <summary>Rank among the items of the highest quality, 0 to 2.</summary>
    [ProtoMember(9)] public int SpecialQuality { get; init; }
    /// <summary>Player level that is needed to use the item.</summary>
    [ProtoMember(10)] public int UseLevel { get; init; }
    /// <summary>Number of runes that fit into the item.</summary>
    [ProtoMember(11)] public int SocketCount { get; init; }
    /// <summary>Largest number in one stack; 0: no limit. Items with a limit of 1 show their level.</summary>
    [ProtoMember(12)] public int StackLimit { get; init; }
    /// <summary>Not used by the game.</summary>
    [ProtoMember(13)] public string ItemText { get; init; } = "";
    /// <summary>[buff, level] that a hero gets when he picks the item up in a battle, or empty.</summary>
    [ProtoMember(14)] public List<int> PickupBuff { get; init; } = [];
    /// <summary>Where the player can get the item, see <see cref="Data.AccessTypes"/>.</summary>
    [ProtoMember(15)] public List<int> AccessTypes { get; init; } = [];
    /// <summary>Above 0 the item flies and bounces when it drops.</summary>
    [ProtoMember(16)] public int DropScatter { get; init; }
    [ProtoMember(17)] public float DropSpeedMin { get; init; }
    [ProtoMember(18)] public float DropSpeedMax { get; init; }
    [ProtoMember(19)] public float DropUpSpeedMin { get; init; }
    [ProtoMember(20)] public float DropUpSpeedMax { get; init; }
    [ProtoMember(21)] public string PickupSound { get; init; } = "";
    /// <summary>A number of other items, or of this one. What they are for depends on the kind of item, see <see cref="ItemMergeEntry"/>.</summary>
    [ProtoMember(22)] public ItemMergeEntry? Merge { get; init; }
    /// <summary>What an attempt to break through can turn equipment or a rune into.</summary>
    [ProtoMember(23)] public ItemBreakEntry? Break { get; init; }
    /// <summary>What the player gets when he opens the item.</summary>
    [ProtoMember(24)] public List<GoodsEntry> Contents { get; init; } = [];
    [ProtoMember(25)] public List<GoodsEntry> DecomposeReturns { get; init; } = [];
}

/// <summary>
/// For materials: what this number of them becomes. For equipment: the price of an attempt to break through.
/// For heroes and pets: the price that unlocks them.
/// </summary>
[ProtoContract]
public sealed class ItemMergeEntry
{
    [ProtoMember(1)] public int Count { get; init; }
    [ProtoMember(2)] public int ItemId { get; init; }

    public GoodsEntry ToGoods() => new() { MainType = (int)ERewardMainType.Item, SubType = ItemId, Number = Count };

    public override string ToString() => $"{Count}, {ItemId}";
}

/// <summary>The better item that a piece of equipment or a rune can become, and the chance that it does.</summary>
[ProtoContract]
public sealed class ItemBreakEntry
{
    /// <summary>Not used by the game.</summary>
    [ProtoMember(1)] public int Count { get; init; }
    [ProtoMember(2)] public int ResultItemId { get; init; }
    /// <summary>Chance of success, per mille.</summary>
    [ProtoMember(3)] public int SuccessRate { get; init; }
    /// <summary>What every failed attempt adds to the chance, per mille.</summary>
    [ProtoMember(4)] public int LuckGain { get; init; }

    public override string ToString() => $"{Count}, {ResultItemId}, {SuccessRate}, {LuckGain}";
}

public sealed class ItemConfigTable() : ConfigTable<ItemConfig, ItemConfigTable>(row => row.Id);
