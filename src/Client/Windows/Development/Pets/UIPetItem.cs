namespace Client;

/// <summary>A pet in a list, with a bar that shows how much the player has of the price of the next level or of the pet itself.</summary>
public sealed class UIPetItem : TapCell
{
    private const int LevelsPerStar = 50;

    public UIImage ImageIcon = null!;
    public UIElement Frame = null!, ImageLocked = null!, ImageEquiped = null!, ImageSelected = null!, ImageNofify = null!;
    public UIElement[] ImagesStar = null!;
    public UISlider SliderCount = null!;
    public UIText TextLv = null!, TextCount = null!;

    [NotCopied] public ItemConfig? ItemConfig { get; private set; }

    public bool Nofify
    {
        set => ImageNofify.SetActive(value);
    }

    public bool Selected
    {
        set => ImageSelected.SetActive(value);
    }

    public int Star
    {
        set
        {
            for (var i = 0; i < ImagesStar.Length; i++) ImagesStar[i].SetActive(i < value);
        }
    }

    /// <summary>Returns the number of stars for a level, at most 3.</summary>
    public static int StarsOf(int level) => Math.Min(level / LevelsPerStar, 3);

    public void Bind(ItemConfig pet, PackageItemData? owned)
    {
        ItemConfig = pet;
        Frame.Tone = QualityColors.GetTone((EItemQuality)pet.Quality);
        ImageIcon.Load(pet.Portrait);
        ImageIcon.Material = owned is null ? UIMaterials.GreyMaterial : null;
        ImageLocked.SetActive(owned is null);
        ImageEquiped.SetActive(owned is { EquipExt.IsEquipped: true });
        TextLv.Text = owned is null ? "" : LanguageManager.Instance.LanguageFormat("fight.level", owned.EquipExt.Level);
        Star = owned is null ? 0 : StarsOf(owned.EquipExt.Level);
        SliderCount.SetActive(owned is not null || pet.Merge is not null);
        ShowProgress(owned is null ? pet.Merge?.ToGoods() : NextPrice(owned));
    }

    private static GoodsEntry? NextPrice(PackageItemData pet) => DevelopmentRules.GetMaxLevel(pet) > pet.EquipExt.Level
        ? EquipAttribConfigTable.Instance.Get(pet.ConfigId, pet.EquipExt.Level)?.UpgradeCost.FirstOrDefault()
        : null;

    /// <summary>Fills the bar. Without a price the pet has reached its highest level.</summary>
    private void ShowProgress(GoodsEntry? price)
    {
        var count = price is null ? 0 : ResourceRules.CountOf(PlayerManager.Instance.PlayerData, price.MainType, price.SubType) ?? 0;
        TextCount.Text = price is null ? LanguageManager.Instance.GetValue("pet.top") : $"{UIHelper.FormatShortNumber(count)}/{price.Number}";
        SliderCount.Value = price is null || count >= price.Number ? 1 : (float)count / price.Number;
    }
}
