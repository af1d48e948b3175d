namespace Client;

// The ways from any window to the place where something is found.
public static partial class UIHelper
{
    private static readonly Way
        ShopGold = Shop(shop => shop.FocusGold()),
        ShopGem = Shop(shop => shop.FocusGem()),
        ShopRune = Shop(shop => shop.FocusRune()),
        Chests = Shop(shop => shop.FocusChests()),
        Bag = new(0, () => OpenPage(MenuWnd.Bag)),
        Adventure = new(FeatureIds.Adventure, () => OpenOver(MenuWnd.Town, nameof(StageWnd))),
        Workshop = new(0, () => OpenOver(MenuWnd.Town, nameof(ShopGenWnd))),
        Camp = new(FeatureIds.Hook, () => OpenOver(MenuWnd.Town, nameof(HookMenuWnd)));

    /// <summary>By the numbers that items and features give for where they lead.</summary>
    private static readonly Dictionary<int, Way> Ways = new()
    {
        [1] = ShopGold,
        [2] = ShopGem,
        [3] = new(0, () => Window<StrengthWnd>.OpenAsync()),
        [4] = Shop(shop => shop.FocusHero()),
        [5] = Shop(shop => shop.FocusPet()),
        [6] = ShopRune,
        [7] = Adventure,
        [8] = Building(4),
        [9] = Building(2),
        [10] = Building(3),
        [11] = Building(1),
        [13] = new(FeatureIds.Modes, () => OpenPage(MenuWnd.Modes)),
        [14] = new(FeatureIds.Modes, () => OpenPage(MenuWnd.Modes)),
        [16] = new(FeatureIds.Modes, () => OpenPage(MenuWnd.Modes)),
        [18] = new(FeatureIds.Gifts, () => OpenOver(MenuWnd.Town, nameof(DailyPurchaseGiftWnd))),
        [19] = new(0, () => Window<MysticBoxWnd>.OpenAsync()),
        [20] = new(0, () => Window<MysticPackIWnd>.OpenAsync()),
        [21] = new(FeatureIds.DifficultMap, () => OpenOver(MenuWnd.Town, nameof(StageDifficultyWnd))),
        [22] = Bag,
        [23] = Bag,
        [24] = new(0, () => OpenPage(MenuWnd.Talents)),
    };

    /// <summary>Leads to a place in the game, or says why it is closed. Numbers without a place lead nowhere.</summary>
    public static void GoTo(int accessType)
    {
        if (Ways.TryGetValue(accessType, out var way)) Follow(way);
    }

    public static void GoToShopGold() => Follow(ShopGold);

    public static void GoToShopGem() => Follow(ShopGem);

    public static void GoToShopRune() => Follow(ShopRune);

    public static void GoToChests() => Follow(Chests);

    public static void GoToBag() => Follow(Bag);

    public static void GoToAdventure() => Follow(Adventure);

    public static void GoToWorkshop() => Follow(Workshop);

    public static void GoToCamp() => Follow(Camp);

    private static void Follow(Way way)
    {
        if (FeatureUnlock.IsOpen(way.Feature, PlayerManager.Instance.PlayerData)) way.Go();
        else ShowMessageTip(FeatureUnlock.LockedText(way.Feature));
    }

    /// <summary>Closes everything on the way. Outside the hub there is no menu, and nothing more happens.</summary>
    private static void OpenPage(int page, Action? whenOpen = null)
    {
        WindowManager.CloseAll(0);
        Window<MenuWnd>.Instance?.OpenPage(page, whenOpen);
    }

    private static void OpenOver(int page, string window)
    {
        OpenPage(page);
        if (Window<MenuWnd>.Exist) NamedWindow.Open(window);
    }

    /// <param name="focus">Brings its part of the shop into view.</param>
    private static Way Shop(Action<ShopWnd> focus) => new(FeatureIds.Shop, () =>
    {
        if (Window<ShopWnd>.Instance is { } shop) focus(shop);
        else OpenPage(MenuWnd.Shop, () => focus(Window<ShopWnd>.Instance!));
    });

    /// <param name="index">In the order of the town's buildings.</param>
    private static Way Building(int index) => new(FeatureIds.Town, () =>
    {
        if (Window<ShopBuildWnd>.Exist) Window<ShopGenWnd>.Close(true);
        else OpenPage(MenuWnd.Town, Show);
        Show();

        void Show() => Window<ShopBuildWnd>.Instance?.BringChildIntoView(Window<ShopBuildWnd>.Instance.UIItemBuild[index].Target);
    });

    /// <param name="Feature">Opens the way; 0 for one that is always open.</param>
    /// <param name="Go">Leads there.</param>
    private sealed record Way(int Feature, Action Go);
}
