namespace Client;

/// <summary>A hero in a list.</summary>
public sealed class HeroItem : TapCell
{
    public UIText TextName = null!, TextLv = null!;
    public UIImage ImageIcon = null!, ImageElement = null!;
    public UIElement ImageSelected = null!, ImageNofify = null!, ImageLock = null!, Frame = null!;
    public StarRow StarRow = null!;

    [NotCopied] public ItemConfig? ItemConfig { get; set; }

    /// <summary>Address of the portrait.</summary>
    public string Icon
    {
        set => ImageIcon.Load(value);
    }

    /// <summary>Language key of the hero's name.</summary>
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

    /// <summary>Whether the hero has a red badge, because there is something to do for him.</summary>
    public bool Nofify
    {
        get => ImageNofify.Object.Active;
        set => ImageNofify.SetActive(value);
    }

    /// <summary>Whether the player does not own the hero yet. Level and stars are hidden then.</summary>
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

    /// <summary>Shows the hero in his outfit, with level and stars or, if the player does not own him, how many of the needed fragments he has.</summary>
    public void Bind(ItemConfig hero, PackageItemData? owned)
    {
        ItemConfig = hero;
        Name = hero.Name;
        Quality = (EItemQuality)hero.Quality;
        Icon = (PlayerManager.Instance.PlayerData.GetWornSkin(hero) ?? hero).Portrait;
        Element = UnitConfigTable.Instance.Get(hero.Id)?.Element ?? 0;
        Locked = owned is null;
        if (owned is not null)
        {
            Lv = owned.EquipExt.Level;
            Star = owned.EquipExt.Star;
        }
        else if (hero.Merge is { } price)
        {
            TextLv.SetActive(true);
            TextLv.Text = $"{PlayerManager.Instance.GetPackage().GetItemCount(price.ItemId)}/{price.Count}";
        }
    }

    public void OnReset()
    {
        Icon = "";
        ItemConfig = null;
    }
}
