namespace Client;

/// <summary>Lies over the town: shows what the workshop is making, and opens the list of recipes.</summary>
public sealed class ShopMakeWnd : WindowComponent
{
    /// <summary>Seconds between two updates of the orders.</summary>
    private const float UpdateInterval = 0.1f;

    public UIText TextCount = null!;
    public UIElement ImageNew = null!;
    public UIItemGenCooldown UIItemGenCooldown = null!;

    private readonly List<UIItemGenCooldown> cells = [];
    private float lastUpdate;

    public override EWindowOrder OrderLayer => EWindowOrder.UI1;

    private static ShopMakeTable Jobs => PlayerManager.Instance.GetShopMakeTable();

    public override void OnRefresh()
    {
        ImageNew.SetActive(Player.GetFreeMakeSlots() > 0 && ShopGenConfigTable.Instance.GetAll().Exists(IsNew));
        var free = Math.Max(0, Player.GetFreeMakeSlots());
        TextCount.Text = $"{free}";
        TextCount.SetActive(free > 0);
    }

    protected override void WhenFrame(float delta)
    {
        if (cells.Find(cell => Jobs.Get(cell.ItemShop!.Id) is null) is { } gone)
        {
            cells.Remove(gone);
            gone.Object.Destroy();
        }
        if (Clock.Unscaled - lastUpdate <= UpdateInterval) return;
        lastUpdate = Clock.Unscaled;
        // Orders whose item is not in the tables any more cannot be shown.
        foreach (var job in Jobs.Items.Values.Where(job => job.Config is not null)) CellOf(job).Show(job);
    }

    /// <summary>Whether the player has never used the recipe, and has everything that it takes.</summary>
    private static bool IsNew(ShopGenConfig recipe) =>
        !Jobs.MadeCounts.ContainsKey(recipe.Id) && !Player.IsRecipeLocked(recipe) && ResourceRules.CheckAfford(Player, recipe.Materials) == Refusal.None;

    private UIItemGenCooldown CellOf(ShopMakeData job)
    {
        if (cells.Find(cell => cell.ItemShop!.Id == job.Id) is { } existing) return existing;
        var cell = UIExtensions.InstantiateLocal(UIItemGenCooldown, UIItemGenCooldown.Transform.Parent!).Get<UIItemGenCooldown>()!;
        cell.SetActive(true);
        cells.Add(cell);
        return cell;
    }

    private void OnClickButtonItemGen()
    {
        if (Player.GetFreeMakeSlots() > 0)
        {
            Window<ShopGenWnd>.OpenAsync();
            return;
        }
        Tip("craft.full");
        if (FeatureUnlock.IsOpen(FeatureIds.Privileges, Player) && !Player.RechargeRecords.HasMonthOrVipCard) Window<VIPCardWnd>.OpenAsync();
    }

    /// <summary>Called when the player taps an order: collects it, or shows how long it still takes.</summary>
    private void OnClickButtonMegerItem(UIItemGenCooldown cell)
    {
        var job = cell.ItemShop!;
        if (!job.IsReady) Window<ShopMakeSpeedUpWnd>.OpenAsync(window => window.Bind(job));
        else if (ResourceRules.IsBagFull(Player)) Tip(Refusal.BagFull);
        else Collect(job, cell.Transform.Position);
    }

    private static void Collect(ShopMakeData job, Vector3 position) =>
        ChangePlayer(EOpCode.RequestGetMakeItemCmd, new GetMakeItemRequest(job.Id), player => TownRules.Collect(player, job.Id), () =>
        {
            var name = UIHelper.GetRewardName((int)ERewardMainType.Item, job.ItemId);
            Tip("town.collected", name, job.Count);
            AudioPoolManager.Instance.PlaySound("snd/claim");
            if (ShopGenConfigTable.Instance.GetAll().Find(recipe => IsLearnedFrom(job, recipe)) is { } learned)
                Window<ShopGetBlueprintWnd>.OpenAsync(window => window.Bind(learned));
            if (Window<MenuWnd>.Instance is not { } menu) return;
            CoinsPoolManager.Instance.SpawnItem(position, menu.MenuItems[MenuWnd.Bag].Root.Position, job.ItemId, job.Count);
            GuideManager.Instance.TryStartGuide(menu.Transform);
        });

    /// <summary>Whether this order has brought the number of collected pieces up to the number that the recipe requires.</summary>
    private static bool IsLearnedFrom(ShopMakeData job, ShopGenConfig recipe)
    {
        if (recipe.RecipeBefore != job.RecipeId) return false;
        var collected = Jobs.CollectedCounts.GetValueOrDefault(job.RecipeId);
        return collected >= recipe.NeededPieces && collected - job.Count < recipe.NeededPieces;
    }
}
