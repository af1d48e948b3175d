namespace Client;

/// <summary>A hero among others.</summary>
public sealed class HeroItem : TapCell
{
    public UIText TextName = null!, TextLv = null!;
    public UIImage ImageIcon = null!, ImageElement = null!;
    public UIElement ImageSelected = null!, ImageNofify = null!, ImageLock = null!, Frame = null!;
    public StarRow StarRow = null!;

    [NotCopied] public ItemConfig? ItemConfig { get; set; }

    /// <summary>The address of his face.</summary>
    public string Icon
    {
        set => ImageIcon.Load(value);
    }

    /// <summary>The key of his name.</summary>
    public string Name
    {
        set => TextName.Key = value;
    }

    public int Lv
    {
        set => TextLv.Text = LanguageManager.Instance.LanguageFormat("fight.level", value);
    }

    public EItemQuality Quality
    {
        set
        {
            if (value is >= EItemQuality.GREEN and <= EItemQuality.RED) Frame.Tone = QualityColors.GetTone(value);
        }
    }

    public int Star
    {
        set => StarRow.Star = value;
    }

    public int Element
    {
        set => ImageElement.Load(value > 0 ? $"icon/element/{value}" : "");
    }

    /// <summary>Something can be done for him.</summary>
    public bool Nofify
    {
        get => ImageNofify.Object.Active;
        set => ImageNofify.SetActive(value);
    }

    /// <summary>Not yet with the player: he has neither level nor stars.</summary>
    public bool Locked
    {
        set
        {
            ImageIcon.Material = value ? UIMaterials.GreyMaterial : null;
            ImageLock.SetActive(value);
            TextLv.SetActive(!value);
            StarRow.SetActive(!value);
        }
    }

    public bool Selected
    {
        set => ImageSelected.SetActive(value);
    }

    /// <summary>Who he is and what he wears; level and stars when he is owned, else how far he is won over.</summary>
    public void Bind(ItemConfig hero, PackageItemData? owned)
    {
        ItemConfig = hero;
        (Name, Quality) = (hero.Name, (EItemQuality)hero.Quality);
        Icon = (PlayerManager.Instance.PlayerData.GetWornSkin(hero) ?? hero).Portrait;
        Element = UnitConfigTable.Instance.Get(hero.Id)?.Element ?? 0;
        Locked = owned is null;
        if (owned is not null) (Lv, Star) = (owned.EquipExt.Level, owned.EquipExt.Star);
        else if (hero.Merge is { } price)
        {
            TextLv.SetActive(true);
            TextLv.Text = $"{PlayerManager.Instance.GetPackage().GetItemCount(price.ItemId)}/{price.Count}";
        }
    }

    public void OnReset() => (Icon, ItemConfig) = ("", null);
}
