namespace Data;

/// <summary>An entry of the bag: a stack of equal items, or a single item with its own upgrades.</summary>
[ProtoContract]
public sealed class PackageItemData
{
    /// <summary>The item's id in the bag.</summary>
    [ProtoMember(1)] public int Id { get; set; }
    [ProtoMember(2)] public int ConfigId { get; set; }
    [ProtoMember(3)] public int Count { get; set; }
    [ProtoMember(4)] public EquipExtData EquipExt { get; set; } = new();

    /// <summary>The item's row, or null if the table does not contain it any more.</summary>
    public ItemConfig? Config { get; private set; }

    /// <summary>Lists show items with larger keys first: by quality, then roughly by kind and level.</summary>
    public int SortKey => Config is null
        ? 0
        : Config.SpecialQuality * 10_000_000 + Config.Quality * 1_000_000 + Config.SubType * 10_000 + EquipExt.Level * 100 + Config.Id;

    /// <summary>Takes over the values of the same item from newer data.</summary>
    public void CopyFrom(PackageItemData other)
    {
        ConfigId = other.ConfigId;
        Count = other.Count;
        EquipExt = other.EquipExt;
        Config = other.Config;
    }

    public void BindRow() => Config = ItemConfigTable.Instance.Get(ConfigId);
}
