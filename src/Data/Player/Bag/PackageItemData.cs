namespace Data;

/// <summary>An entry of the bag: a stack, or a single piece with a development of its own.</summary>
[ProtoContract]
public sealed class PackageItemData
{
    /// <summary>Its number in the bag.</summary>
    [ProtoMember(1)] public int Id { get; set; }
    [ProtoMember(2)] public int ConfigId { get; set; }
    [ProtoMember(3)] public int Count { get; set; }
    [ProtoMember(4)] public EquipExtData EquipExt { get; set; } = new();

    /// <summary>None when the tables no longer know the item.</summary>
    public ItemConfig? Config { get; private set; }

    /// <summary>Lists show larger keys first: by quality, kind and level.</summary>
    public int SortKey => Config is null
        ? 0
        : Config.SpecialQuality * 10_000_000 + Config.Quality * 1_000_000 + Config.SubType * 10_000 + EquipExt.Level * 100 + Config.Id;

    /// <summary>The same thing, as somebody else knows it.</summary>
    public void Become(PackageItemData other) => (ConfigId, Count, EquipExt, Config) = (other.ConfigId, other.Count, other.EquipExt, other.Config);

    public void BindRow() => Config = ItemConfigTable.Instance.Get(ConfigId);
}
