namespace Client;

/// <summary>A thing of the bag and its state. It only shows; the window decides what a tap does.</summary>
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

    /// <summary>The one that the page is about.</summary>
    public bool Selected
    {
        set => ImageSelect.SetActive(value);
    }

    /// <summary>Worn, or in use.</summary>
    public bool Equiped
    {
        set => ImageEquip.SetActive(value);
    }

    public bool EquipLocked
    {
        set => ImageEquipLocked.SetActive(value);
    }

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

    /// <summary>Something can be taken out of it.</summary>
    public bool Nofify
    {
        set => ImageNofify.SetActive(value);
    }

    /// <summary>It can be made better, or would make the hero better.</summary>
    public bool CanRaise
    {
        get => ImageRaise.Object.Active;
        set => ImageRaise.SetActive(value);
    }

    /// <summary>Everything that the thing itself says.</summary>
    public void Bind(PackageItemData item)
    {
        Item = item;
        if (item.Config is not { } row) return;
        (Icon, Quality, SpecialQuality) = (row.Icon, (EItemQuality)row.Quality, row.SpecialQuality);
        if (row.StackLimit == 1) Lv = item.EquipExt.Level;
        else Count = item.Count;
        (Rune, Equiped) = (item.EquipExt.Runes.Count > 0, item.EquipExt.IsEquipped);
        this.SetActive(true);
    }

    public override void OnReset()
    {
        base.OnReset();
        (Item, quality) = (null, EItemQuality.MAX);
        (Selected, Equiped, Locked, EquipLocked, New, Rune, Nofify, CanRaise) = (false, false, false, false, false, false, false, false);
    }
}
