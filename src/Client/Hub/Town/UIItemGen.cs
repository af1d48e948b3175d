/*
 * Fills one tile with a recipe and lets the player choose how many pieces to order. Bind stores
 * the recipe before it sets Num, because that setter works out Price from the stored recipe. The
 * text from FindObstacle then decides between the open look, with prices and the order button, and
 * the grey one, which gives the reason. The arrows go through the same setter, so the number, its
 * text and the price change together.
 */
namespace Client;

/// <summary>A recipe of the workshop. A tap orders the number of pieces that it shows.</summary>
public sealed class UIItemGen : TapCell
{
    public UIElement Product = null!, ImageNew = null!, Prices = null!, Root_Progress = null!, Root_Num = null!, ButtonMake = null!;
    public UIImage ImageIcon = null!;
    public UIText TextName = null!, TextAlram = null!, TextLock = null!, Text_Progress = null!, Text_Num = null!;
    public UISlider Slider_Progress = null!;
    public RewardItem RewardItem_Progress = null!;
    public PriceItem PriceItem = null!;

    private int num = 1;

    public ShopGenConfig? ShopGenConfig { get; private set; }

    /// <summary>Materials for all pieces together.</summary>
    public List<GoodsEntry> Price =>
        [.. ShopGenConfig!.Materials.Select(part => new GoodsEntry { MainType = part.MainType, SubType = part.SubType, Number = part.Number * Num })];

    /// <summary>Number of pieces to order.</summary>
    public int Num
    {
        get => num;
        set
        {
            // The arrows can step past either end: at 1, a step down gives 0 and is set back to 1.
            num = Math.Clamp(value, 1, TownRules.MaxPieces);
            Text_Num.Text = $"{num}";
            PriceItem.Show(Price);
        }
    }

    /// <summary>Number of orders for this recipe that are in the workshop.</summary>
    public int AlramCount
    {
        set
        {
            TextAlram.SetActive(value > 0);
            TextAlram.Text = $"{value}";
        }
    }

    private static PlayerData Player => PlayerManager.Instance.PlayerData;

    public void Bind(ShopGenConfig recipe, ItemConfig product)
    {
        ShopGenConfig = recipe;
        TextName.Key = recipe.Name;
        ImageIcon.Load(product.Icon);
        Product.Tone = QualityColors.GetTone((EItemQuality)product.Quality);
        // Without this, a tile bound again would keep the number chosen for its last recipe.
        Num = 1;

        var obstacle = FindObstacle(recipe);
        var isOpen = obstacle == "";
        // If this holds and the recipe is still closed, the obstacle is the recipe before it, so
        // progress can be shown.
        var isTownReady = Player.TownData.GetMainBuildingLevel() >= recipe.NeedMainLevel;
        TextLock.Text = obstacle;
        ImageIcon.Material = isOpen ? null : UIMaterials.GreyMaterial;
        this.Style = isOpen ? "tile" : "slot";
        Prices.SetActive(isOpen);
        ButtonMake.SetActive(isOpen);
        Root_Num.SetActive(isOpen && Player.RechargeRecords.HasMonthOrVipCard);
        Root_Progress.SetActive(!isOpen && isTownReady);
        // A closed recipe within reach keeps the mark; an open one loses it once MadeCounts has an
        // entry for it.
        ImageNew.SetActive(isTownReady && (!isOpen || !Player.TownData.MakeTable.MadeCounts.ContainsKey(recipe.Id)));
        if (!isOpen && isTownReady) ShowProgress(recipe.RecipeBefore, recipe.NeededPieces);
    }

    /// <summary>Returns why the recipe cannot be used yet; empty if it can.</summary>
    public static string FindObstacle(ShopGenConfig recipe)
    {
        var texts = LanguageManager.Instance;
        // Tested first, so a player who lacks both the level and the pieces is told only about the
        // level.
        if (Player.TownData.GetMainBuildingLevel() < recipe.NeedMainLevel) return texts.LanguageFormat("build.main", recipe.NeedMainLevel);
        if (!Player.IsRecipeLocked(recipe)) return "";
        return texts.LanguageFormat("craft.before", recipe.NeededPieces, texts.GetValue(ShopGenConfigTable.Instance.Get(recipe.RecipeBefore)?.Name));
    }

    /// <summary>Shows how many of the needed pieces have been collected from the simpler recipe before this one.</summary>
    private void ShowProgress(int before, int needed)
    {
        var collected = Player.TownData.MakeTable.CollectedCounts.GetValueOrDefault(before);
        Text_Progress.Text = $"{collected}/{needed}";
        // The cast comes before the division, as whole numbers would give 0 until the goal: 3 of
        // 10 gives 0.3.
        Slider_Progress.Value = (float)collected / needed;
        RewardItem_Progress.ShowItem(ShopGenConfigTable.Instance.Get(before)!.ResultItemId);
    }

    private void OnClickButtonLeft() => Num--;

    private void OnClickButtonRight() => Num++;
}
