namespace Client;

// Shortcuts that lead from any window to the page where the player finds an item or a feature.
public static partial class UIHelper
{
    /// <summary>Stands for the feature of destinations that need none.</summary>
    private const int AlwaysOpen = 0;

    private static readonly Destination
        ShopGold = Shop(shop => shop.FocusGold()),
        ShopGem = Shop(shop => shop.FocusGem()),
        ShopRune = Shop(shop => shop.FocusRune()),
        Chests = Shop(shop => shop.FocusEquip()),
        Bag = new(AlwaysOpen, () => OpenPage(MenuWnd.Bag)),
        Adventure = new(FeatureIds.Adventure, () => OpenOver(MenuWnd.Town, nameof(StageWnd))),
        Workshop = new(AlwaysOpen, () => OpenOver(MenuWnd.Town, nameof(ShopGenWnd))),
        Camp = new(FeatureIds.CampFire, () => OpenOver(MenuWnd.Town, nameof(HookMenuWnd)));

    /// <summary>Destinations by the <see cref="AccessTypes"/> of items and features.</summary>
    private static readonly Dictionary<int, Destination> Destinations = new()
    {
        [AccessTypes.GoldShop] = ShopGold,
        [AccessTypes.GemShop] = ShopGem,
        [AccessTypes.Energy] = new(AlwaysOpen, () => Window<StrengthWnd>.OpenAsync()),
        [AccessTypes.HeroShop] = Shop(shop => shop.FocusHero()),
        [AccessTypes.PetShop] = Shop(shop => shop.FocusPet()),
        [AccessTypes.RuneShop] = ShopRune,
        [AccessTypes.Stages] = Adventure,
        [AccessTypes.CampFire] = Building(BuildingIds.CampFire),
        [AccessTypes.Mill] = Building(BuildingIds.Mill),
        [AccessTypes.Tannery] = Building(BuildingIds.Tannery),
        [AccessTypes.Mine] = Building(BuildingIds.Mine),
        [AccessTypes.Modes] = new(FeatureIds.Modes, () => OpenPage(MenuWnd.Modes)),
        [AccessTypes.TeamModes] = new(FeatureIds.Modes, () => OpenPage(MenuWnd.Modes)),
        [AccessTypes.BossModes] = new(FeatureIds.Modes, () => OpenPage(MenuWnd.Modes)),
        [AccessTypes.Gifts] = new(FeatureIds.Gifts, () => OpenOver(MenuWnd.Town, nameof(DailyPurchaseGiftWnd))),
        [AccessTypes.MysticBox] = new(AlwaysOpen, () => Window<MysticBoxWnd>.OpenAsync()),
        [AccessTypes.MysticPack] = new(AlwaysOpen, () => Window<MysticPackIWnd>.OpenAsync()),
        [AccessTypes.DifficultyMap] = new(FeatureIds.DifficultMap, () => OpenOver(MenuWnd.Town, nameof(StageDifficultyWnd))),
        [AccessTypes.Bag] = Bag,
        [AccessTypes.AlsoBag] = Bag,
        [AccessTypes.Growth] = new(AlwaysOpen, () => OpenPage(MenuWnd.Talents)),
    };

    /// <summary>Opens the page for an access type, or says why it is still locked. An unknown type does nothing.</summary>
    public static void GoTo(int accessType)
    {
        if (Destinations.TryGetValue(accessType, out var destination)) Open(destination);
    }

    public static void GoToShopGold() => Open(ShopGold);

    public static void GoToShopGem() => Open(ShopGem);

    public static void GoToShopRune() => Open(ShopRune);

    public static void GoToChests() => Open(Chests);

    public static void GoToBag() => Open(Bag);

    public static void GoToAdventure() => Open(Adventure);

    public static void GoToWorkshop() => Open(Workshop);

    public static void GoToCamp() => Open(Camp);

    private static void Open(Destination destination)
    {
        if (FeatureUnlock.IsOpen(destination.Feature, PlayerManager.Instance.PlayerData)) destination.Go();
        else ShowMessageTip(FeatureUnlock.LockedText(destination.Feature));
    }

    /// <summary>Closes all windows over the hub and opens one of its pages. Outside the hub there is no menu, and no page opens.</summary>
    private static void OpenPage(int page, Action? whenOpen = null)
    {
        WindowManager.CloseAll(WindowManager.StayInHub);
        Window<MenuWnd>.Instance?.OpenPage(page, whenOpen);
    }

    private static void OpenOver(int page, string window)
    {
        OpenPage(page);
        if (Window<MenuWnd>.Exist) NamedWindow.Open(window);
    }

    /// <param name="focus">Scrolls to a section of the shop.</param>
    private static Destination Shop(Action<ShopWnd> focus) => new(FeatureIds.Shop, () => ShowOn(MenuWnd.Shop, focus));

    /// <param name="id">One of the <see cref="BuildingIds"/>.</param>
    private static Destination Building(int id) =>
        new(FeatureIds.Town, () => ShowOn<ShopBuildWnd>(MenuWnd.Town, town => town.BringChildIntoView(town.CellOf(id)!.Target)));

    /// <summary>Opens a page of the hub and shows something on it. If the page is open already, only the windows over it are closed.</summary>
    private static void ShowOn<T>(int page, Action<T> show) where T : WindowComponent, new()
    {
        if (!Window<T>.Exist)
        {
            OpenPage(page, () => show(Window<T>.Instance!));
            return;
        }
        WindowManager.CloseAll(WindowManager.StayOnPage);
        // This has also cancelled a page that the player had chosen and that was still loading, so the tab of this one is marked again.
        Window<MenuWnd>.Instance?.OpenPage(page, whenOpen: null);
        show(Window<T>.Instance!);
    }

    /// <param name="Feature">Feature that unlocks the destination, or <see cref="AlwaysOpen"/>.</param>
    /// <param name="Go">Opens the page or window.</param>
    private sealed record Destination(int Feature, Action Go);
}
