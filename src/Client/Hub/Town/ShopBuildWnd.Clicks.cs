/*
 * Sends a tap on a building to one of four outcomes: entering a door, collecting or explaining,
 * finishing an upgrade, or offering to speed it up. Collecting and finishing change the player
 * through ChangePlayer with a TownRules method, and show their result in its callback. Taps on
 * pointers only scroll the town.
 */
namespace Client;

// What happens when a building is tapped.
public sealed partial class ShopBuildWnd
{
    /// <summary>
    /// Doors are tested first, since they have no production or upgrade to handle. An upgrade
    /// counts as finished once the elapsed time equals UpgradeTime: with 60,000 ms, 59,999 still
    /// opens the speed-up window.
    /// </summary>
    private void OnClickButtonBuild(UIItemBuild cell)
    {
        if (cell.ShopBuildConfig is not { } row) return;
        // A building with a start time is being upgraded.
        if (Doors.TryGetValue(row.Id, out var door)) Enter(door);
        else if (cell.ItemBuild is not { StartTime: > 0 } building) CollectOrExplain(cell);
        else if (TimeHelper.ServerTime - building.StartTime >= row.UpgradeTime) FinishUpgrade(row.Id);
        else Window<ShopBuildSpeedUpWnd>.OpenAsync(window => window.Bind(building));
    }

    /// <summary>Scrolls to the building to which the pointer leads.</summary>
    private void OnClickPointer(TownPointer pointer)
    {
        var left = UIHelper.GetLocalRect(UIItemBuild[Array.IndexOf(HUDNavigations, pointer)].Target, ScrollRect.Content!).Left;
        // Divides by the distance that can be scrolled. With content 3000 wide and a viewport of
        // 1000, a building at 500 gives 0.25; one at 2400 gives 1.2, clamped to 1.
        var position = Num.Clamp01(left / (ScrollRect.Content!.Size.X - ScrollRect.Viewport.Size.X));
        ScrollRect.StopMovement();
        Tweens.Value(ScrollRect.NormalizedPosition.X, position, GlideTime, x => ScrollRect.NormalizedPosition = new Vector2(x, 1))
            .Ease(Ease.InOutQuad).On(TweenClock.Unscaled).Id(ScrollRect);
    }

    private static void Enter(Door door)
    {
        // The lock comes before the window. A door without a window name opens the map of the
        // player's current mode.
        if (!FeatureUnlock.IsOpen(door.Feature, Player)) Tip(FeatureUnlock.LockedText(door.Feature));
        else if (door.Window is { } window) NamedWindow.Open(window);
        else if (PromptFlags.GetStageMapMode() == StageMapWnd.Normal) Window<StageWnd>.OpenAsync();
        else if (PromptFlags.GetStageMapMode() == StageMapWnd.Difficult) Window<StageDifficultyWnd>.OpenAsync();
    }

    private void CollectOrExplain(UIItemBuild cell)
    {
        // A missing record fails this pattern too, so an unbuilt building opens the info window,
        // just as one with too little stored does.
        if (cell.ItemBuild is not { Stored: >= TownRules.MinToCollect } building)
        {
            Window<ShopBuildInfoWnd>.OpenAsync(window => window.Bind(cell.ShopBuildConfig!));
            return;
        }
        var id = building.ConfigId;
        var position = cell.Transform.Position;
        ChangePlayer<Reward>(
            EOpCode.RequestGetBuildResourcesCmd, new GetBuildResourcesRequest(id), (player, stored) => TownRules.TakeProduction(player, id, stored),
            stored =>
            {
                var name = UIHelper.GetRewardName(stored.MainType, stored.SubType);
                Tip("town.collected", name, stored.Number);
                // Without an open menu there is no bag to fly to; the tip and the sound still
                // come.
                if (Window<MenuWnd>.Instance is { } menu)
                {
                    var bag = menu.MenuItems[MenuWnd.Bag].Root.Position;
                    CoinsPoolManager.Instance.SpawnItem(position, bag, stored.SubType, stored.Number);
                }
                AudioPoolManager.Instance.PlaySound("snd/claim");
            });
    }

    private void FinishUpgrade(int buildingId) =>
        ChangePlayer(EOpCode.RequestUpgradeBuildCmd, new UpgradeBuildRequest(buildingId), player => TownRules.FinishUpgrade(player, buildingId), () =>
        {
            // Looked up again after the change, because the level-up window needs the row of the
            // new level.
            if (Buildings.Find(buildingId)?.ShopBuildConfig is { } row) Window<ShopBuildLevelUpWnd>.OpenAsync(window => window.Bind(row));
        });
}
