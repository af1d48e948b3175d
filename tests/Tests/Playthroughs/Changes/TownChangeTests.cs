/*
 * Checks the town: unlocking, upgrading and speeding up buildings, collecting from them, making
 * items, and buying further attempts in a mode. The helpers put the player straight into the state
 * that a case needs, so nothing has to be built or waited for. Build writes a building, Order adds
 * a running job on top of it, and Explain and Tap lead to the window or the building that the
 * player presses. The town hall is built first wherever another building or an order follows.
 */
using Client;
using Data;
using Xunit;
using static Data.EOpCode;

namespace Tests;

/// <summary>The buildings of the town, the orders of the workshop, and further attempts in a mode.</summary>
public sealed class TownChangeTests : ChangeTests
{
    private static readonly ChangeCase[] Cases =
    [
        new(RequestUnLockBuildCmd, static _ => Explain(level: 0), static game => game.Click("ButtonUnLock")),
        new(RequestInvestBuildCmd, static _ =>
        {
            // An upgrade needs a building that stands at level 1, while the unlocking case above
            // starts without one.
            Build(BuildingIds.TownHall);
            Explain(level: 1);
        }, static game => game.Click("ButtonUpgrade")),
        new(RequestRestoreBuildCmd, static _ =>
        {
            // The upgrade starts at the current server time, so it is still running and there is
            // something left to speed up.
            Build(BuildingIds.TownHall, upgradeStart: TimeHelper.ServerTime);
            Window<ShopBuildSpeedUpWnd>.OpenAsync(static window => window.Bind(PlayerManager.Instance.GetShopBuildTable().Find(BuildingIds.TownHall)!));
        }, static game => game.Click("ButtonConfirm")),
        new(RequestUpgradeBuildCmd, static _ => Build(BuildingIds.TownHall, upgradeStart: TownRules.SpedUp), static game => Tap(game, BuildingIds.TownHall)),
        new(RequestGetBuildResourcesCmd, static _ =>
        {
            Build(BuildingIds.TownHall);
            Build(BuildingIds.Mine);
        }, static game => Tap(game, BuildingIds.Mine)),
        new(RequestMakeItemCmd, static _ =>
        {
            Build(BuildingIds.TownHall);
            // The materials must be there before the window opens and the recipe is tapped.
            AddMaterials();
            Window<ShopGenWnd>.OpenAsync();
        }, static _ => GameScreen.Tap(WindowManager.UIRoot.GetAll<UIItemGen>().Find(static cell => cell.ShopGenConfig?.Id == Hat)!.Object)),
        new(RequestMakeSpeedUpItemCmd, static _ =>
        {
            // Order leaves exactly one job, which Single relies on here and in the next case. A
            // second job would make it throw.
            Order();
            Window<ShopMakeSpeedUpWnd>.OpenAsync(static window => window.Bind(PlayerManager.Instance.GetShopMakeTable().Items.Values.Single()));
        }, static game => game.Click("ButtonConfirm")),
        new(RequestGetMakeItemCmd, static _ =>
        {
            Order();
            // Finishes the job at once, so that the item can be collected without waiting for its
            // time to pass.
            GameRun.ChangeBoth(static player => TownRules.SpeedUpJob(player, player.TownData.MakeTable.Items.Keys.Single()));
            Window<ShopMakeWnd>.OpenAsync();
        }, static game => game.Press(WindowManager.UIRoot.GetAll<UIItemGenCooldown>().Find(static cell => cell.ItemShop is not null)!)),
        new(RequestTimeCostCmd, static _ => Window<TimeCostWnd>.OpenAsync(static window =>
            window.BindTimeCostType(BattleMode.Gold.PurchaseType, ActivityPageWnd.StateOf(BattleMode.Gold.AttemptActivity))), static game => game.Click("ButtonAd")),
    ];

    public static TheoryData<string> Names => NamesOf(Cases);

    /// <summary>
    /// The recipe that the orders use. AddMaterials, Order and the tapped cell all refer to it, so
    /// they stay in step.
    /// </summary>
    private static int Hat => RecipeIds.Of(EItemEquipSub.Hat, EItemQuality.WHITE);

    [Theory]
    [MemberData(nameof(Names))]
    public void A_change_counts_once_and_is_shown(string change) => Check(Cases, change);

    /// <param name="building">The building, which then has level 1.</param>
    /// <param name="upgradeStart">Time at which its upgrade was started; 0 for none.</param>
    private static void Build(int building, long upgradeStart = 0) => GameRun.ChangeBoth(player =>
    {
        // Assigning by key replaces a building that is already there, so a repeated call resets it
        // to level 1 instead of failing.
        player.TownData.BuildTable.Items[building] = new ShopBuildData { Id = building, ConfigId = building, Level = 1, StartTime = upgradeStart, CollectTime = 1 };
        player.TownData.BindRows();
    });

    /// <summary>Opens the window with the next level of the town hall, for which the player can pay.</summary>
    private static void Explain(int level)
    {
        // The same row supplies the cost that is handed out and the content of the window, so the
        // payment matches what is shown.
        var hall = ShopBuildConfigTable.Instance.Get(BuildingIds.TownHall, level)!;
        GameRun.ChangeBoth(player => ResourceRules.ApplyRewards(player, hall.UpgradeCost));
        Window<ShopBuildInfoWnd>.OpenAsync(window => window.Bind(hall));
    }

    private static void AddMaterials() => GameRun.ChangeBoth(static player => ResourceRules.ApplyRewards(player, ShopGenConfigTable.Instance.Get(Hat)!.Materials));

    private static void Order()
    {
        Build(BuildingIds.TownHall);
        AddMaterials();
        GameRun.ChangeBoth(static player => TownRules.Order(player, Hat, 1));
    }

    private static void Tap(GameRun game, int building)
    {
        var town = Window<ShopBuildWnd>.Instance!;
        var cell = town.CellOf(building)!;
        // The building may lie outside the visible part of the town. The view is moved first and
        // gets half a second to settle, so that the press hits it.
        town.BringChildIntoView(cell.Target);
        game.Run(0.5f);
        game.Press(cell);
    }
}
