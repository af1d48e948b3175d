namespace Client;

/// <summary>The town: a valley that scrolls sideways, with buildings that the player upgrades, and others that only open a window.</summary>
public sealed partial class ShopBuildWnd : WindowComponent
{
    /// <summary>Seconds between two updates of the buildings, and seconds in which the town scrolls to a building.</summary>
    private const float UpdateInterval = 0.1f, GlideTime = 0.5f;

    /// <param name="Feature">Feature that has to be unlocked for the building.</param>
    /// <param name="Window">Name of the window that the building opens; null where that depends on the player.</param>
    private sealed record Door(int Feature, string? Window);

    private static readonly Dictionary<int, Door> Doors = new()
    {
        [BuildingIds.CampFire] = new(FeatureIds.CampFire, nameof(HookMenuWnd)),
        [BuildingIds.Adventure] = new(FeatureIds.Adventure, Window: null),
        [BuildingIds.Market] = new(FeatureIds.Market, nameof(ShopSellWnd)),
        [BuildingIds.HallOfFame] = new(FeatureIds.Achievements, nameof(AchievementWnd)),
        [BuildingIds.Vault] = new(FeatureIds.Vault, nameof(MoonlightVaultShopWnd)),
    };

    public UIScroll ScrollRect = null!;
    public UIItemBuild[] UIItemBuild = null!;

    /// <summary>Pointers to buildings out of sight: one for each building, in the same order.</summary>
    public TownPointer[] HUDNavigations = null!;

    /// <summary>Loads the main window, which lies over the town.</summary>
    private LoadTask overlay = null!;
    private float lastUpdate;

    public override EWindowOrder OrderLayer => EWindowOrder.UI1;

    private static ShopBuildTable Buildings => PlayerManager.Instance.GetShopBuildTable();

    public override void Init()
    {
        overlay = Window<MainWnd>.OpenAsync();
        base.Init();
        // Starts in the middle, where the town hall is.
        ScrollRect.NormalizedPosition = new Vector2(0.5f, 1);
    }

    public override void UnInit()
    {
        base.UnInit();
        if (overlay.IsDone) Window<MainWnd>.Close();
        else TaskManager.Instance.Start(CloseLate(overlay));
        Window<ShopMakeWnd>.Close();
    }

    public override void OnRefresh()
    {
        RefreshProducers();
        foreach (var (id, door) in Doors)
        {
            if (ShopBuildConfigTable.Instance.Get(id, 0) is not { } row || CellOf(id) is not { } cell) continue;
            cell.ShopBuildConfig = row;
            cell.Locked = !FeatureUnlock.IsOpen(door.Feature, Player);
            cell.Level = 0;
            cell.Show(cell.Info);
        }
        if (Player.TownData.GetMainBuildingLevel() > 0 && !Window<ShopMakeWnd>.Exist) Window<ShopMakeWnd>.OpenAsync(CloseWithoutTown);
        RefreshBadges();
    }

    /// <summary>Returns a building by its id; null for one that is not in the town.</summary>
    public UIItemBuild? CellOf(int buildingId) => Array.Find(UIItemBuild, cell => cell.Object.Name == $"{buildingId}");

    /// <summary>Scrolls to a building. Used when another window leads to it.</summary>
    public void BringChildIntoView(UIElement building) => UIHelper.ScrollToItem(ScrollRect, building, horizontal: true, vertical: false);

    protected override void WhenFrame(float delta)
    {
        if (Clock.Unscaled - lastUpdate <= UpdateInterval) return;
        lastUpdate = Clock.Unscaled;
        TownRules.UpdateProduction(Player);
        RefreshProducers();
    }

    protected override void WhenLate(float delta)
    {
        for (var i = 0; i < HUDNavigations.Length; i++)
        {
            HUDNavigations[i].Follow(UIItemBuild[i], NeedsAttention(UIItemBuild[i]));
            HUDNavigations[i].KeepClearOf(HUDNavigations.AsSpan(0, i));
        }
    }

    private static bool NeedsAttention(UIItemBuild cell) =>
        cell.ImageAlram.Object.Active || cell.ImageUpgrade.Object.Active || (cell.Upgrade.Object.Active && cell.SliderUpgrade.Value >= 1);

    private void RefreshProducers()
    {
        foreach (var id in TownRules.UpgradableBuildings)
        {
            var building = Buildings.Find(id);
            if (ShopBuildConfigTable.Instance.Get(id, building?.Level ?? 0) is { } row && CellOf(id) is { } cell) ShowProducer(cell, row, building);
        }
    }

    private static void ShowProducer(UIItemBuild cell, ShopBuildConfig row, ShopBuildData? building)
    {
        cell.ShopBuildConfig = row;
        cell.ItemBuild = building;
        var isBuilt = building is not null && FeatureUnlock.IsOpen(FeatureIds.Town, Player);
        cell.Locked = !isBuilt;
        cell.Level = building?.Level ?? 0;
        if (!isBuilt)
        {
            cell.Show(cell.Info);
        }
        else if (building!.StartTime > 0)
        {
            var elapsed = TimeHelper.ServerTime - building.StartTime;
            cell.UpgradeLevel = building.Level + 1;
            cell.CooldownPre = row.UpgradeTime > 0 ? (float)((double)elapsed / row.UpgradeTime) : 1;
            cell.CooldownSec = (float)((row.UpgradeTime - elapsed) * 0.001);
            cell.Show(cell.Upgrade);
        }
        else
        {
            cell.Count = building.Stored;
            cell.Show(building.Stored >= TownRules.MinToCollect ? cell.Reward : cell.Info);
        }
    }

    /// <summary>Closes the workshop again if the player has gone to another page while it was being loaded.</summary>
    private static void CloseWithoutTown()
    {
        if (!Window<ShopBuildWnd>.Exist) Window<ShopMakeWnd>.Close();
    }

    /// <summary>Closes the main window as soon as it is loaded, because the player has gone to another page meanwhile.</summary>
    private static IEnumerator<WaitFor?> CloseLate(LoadTask overlay)
    {
        yield return WaitFor.Until(() => overlay.IsDone || overlay.IsCancelled);
        if (!Window<ShopBuildWnd>.Exist) Window<MainWnd>.Close();
    }
}
