namespace Client;

/// <summary>Shows an item of the bag and its state. What a tap does is up to the window.</summary>
public class PackageItem : ItemCell
{
    public UIElement ImageSelect = null!, ImageEquip = null!, ImageLock = null!, ImageEquipLocked = null!, ImageNew = null!, ImageRune = null!,
        ImageNofify = null!, ImageRaise = null!;

    private EItemQuality quality = EItemQuality.MAX;

    public PackageItemData? Item { get; set; }

    public EItemQuality Quality
    {
        get => quality;
        set
        {
            quality = value;
            ShowQuality(value);
        }
    }

    public int Lv
    {
        set => TextCount.Text = LanguageManager.Instance.LanguageFormat("fight.level", value);
    }

    public int Count
    {
        set => TextCount.Text = $"{value}";
    }

    /// <summary>Whether the item is selected.</summary>
    public bool Selected
    {
        set => ImageSelect.SetActive(value);
    }

    /// <summary>Whether the item is worn or in use.</summary>
    public bool Equiped
    {
        set => ImageEquip.SetActive(value);
    }

    /// <summary>Whether the player has locked the item, so that it cannot be decomposed.</summary>
    public bool EquipLocked
    {
        set => ImageEquipLocked.SetActive(value);
    }

    /// <summary>Whether the item cannot be chosen in this window.</summary>
    public bool Locked
    {
        get => ImageLock.Object.Active;
        set => ImageLock.SetActive(value);
    }

    public bool New
    {
        set => ImageNew.SetActive(value);
    }

    public bool Rune
    {
        set => ImageRune.SetActive(value);
    }

    /// <summary>Whether the cell has a red badge: the item can be opened now.</summary>
    public bool Nofify
    {
        set => ImageNofify.SetActive(value);
    }

    /// <summary>Whether the cell has an arrow: the item can be upgraded, or is better than what the hero wears.</summary>
    public bool CanUpgrade
    {
        get => ImageRaise.Object.Active;
        set => ImageRaise.SetActive(value);
    }

    /// <summary>Shows what the item's own data says. Selection, locks and badges are set by the window.</summary>
    public void Bind(PackageItemData item)
    {
        Item = item;
        if (item.Config is not { } row) return;
        (Icon, Quality, SpecialQuality) = (row.Icon, (EItemQuality)row.Quality, row.SpecialQuality);
        if (row.StackLimit == 1) Lv = item.EquipExt.Level;
        else Count = item.Count;
        Rune = item.EquipExt.Runes.Count > 0;
        Equiped = item.EquipExt.IsEquipped;
        this.SetActive(true);
    }

    public override void OnReset()
    {
        base.OnReset();
        (Item, quality) = (null, EItemQuality.MAX);
        Selected = false;
        Equiped = false;
        Locked = false;
        EquipLocked = false;
        New = false;
        Rune = false;
        Nofify = false;
        CanUpgrade = false;
    }
}
