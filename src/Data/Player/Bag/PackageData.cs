namespace Data;

/// <summary>The bag: all items of the player by their id in the bag, in the order in which he got them.</summary>
[ProtoContract]
public sealed class PackageData
{
    [ProtoMember(1)] public OrderedDictionary<int, PackageItemData> Items { get; set; } = [];
    /// <summary>The id that was given to the newest item.</summary>
    [ProtoMember(2)] public int NextId { get; set; }

    public void BindRows()
    {
        foreach (var item in Items.Values) item.BindRow();
    }

    /// <summary>Goes on using the objects of items that were already in the earlier bag, with their new values: open windows hold references to them.</summary>
    public void ReuseItemsOf(PackageData earlier)
    {
        for (var i = 0; i < Items.Count; i++)
        {
            var item = Items.GetAt(i).Value;
            if (earlier.GetItem(item.Id) is not { } existing) continue;
            existing.CopyFrom(item);
            Items.SetAt(i, existing);
        }
    }

    public PackageItemData? GetItem(int id) => Items.GetValueOrDefault(id);

    public PackageItemData? GetItemByConfigId(int configId)
    {
        foreach (var item in Items.Values)
        {
            if (item.ConfigId == configId) return item;
        }
        return null;
    }

    public int GetItemCount(int configId)
    {
        var count = 0;
        foreach (var item in Items.Values)
        {
            if (item.ConfigId == configId && item.Config is not null) count += item.Count;
        }
        return count;
    }

    public PackageItemData? GetEquippedInSlot(EItemEquipSub slot) =>
        Find(EItemMain.EQUIP).Find(item => item.EquipExt.IsEquipped && item.Config!.SubType == (int)slot);

    /// <summary>Returns the equipment that is worn, in the order of the slots.</summary>
    public List<PackageItemData> GetEquippedEquipment() =>
        [.. Find(EItemMain.EQUIP).Where(item => item.EquipExt.IsEquipped).OrderBy(item => item.Config!.SubType)];

    /// <summary>Returns the quality of the best piece that is worn.</summary>
    public EItemQuality GetWornQuality() => (EItemQuality)GetEquippedEquipment().Select(piece => piece.Config!.Quality).DefaultIfEmpty().Max();

    public List<PackageItemData> GetEquipment() => Find(EItemMain.EQUIP);

    public List<PackageItemData> GetHeroes() => Find(EItemMain.HERO);

    public List<PackageItemData> GetPets() => Find(EItemMain.PET);

    public List<PackageItemData> GetEquippedPets() => Find(EItemMain.PET).FindAll(item => item.EquipExt.IsEquipped);

    /// <summary>Returns the id whose model and pictures a hero has: his own, or that of the skin that he wears.</summary>
    public int GetLook(int heroId) => GetWornSkin(heroId)?.SkinItemId ?? heroId;

    /// <summary>Returns the skin that a hero wears, or null.</summary>
    public PlayerSkinConfig? GetWornSkin(int heroId)
    {
        PlayerSkinConfig? worn = null;
        foreach (var skin in PlayerSkinConfigTable.Instance.GetGroup(heroId))
        {
            if (GetItemByConfigId(skin.SkinItemId) is { EquipExt.IsEquipped: true }) worn = skin;
        }
        return worn;
    }

    /// <summary>Returns the runes that are not in any equipment, the best first.</summary>
    public List<PackageItemData> GetFreeRunes() =>
        [.. Find(EItemMain.RUNE).Where(item => !item.EquipExt.IsEquipped).OrderByDescending(item => item.SortKey)];

    private List<PackageItemData> Find(EItemMain type) => [.. Items.Values.Where(item => item.Config?.MainType == (int)type)];
}
