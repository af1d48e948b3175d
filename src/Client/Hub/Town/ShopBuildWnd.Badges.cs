namespace Client;

// Badges and arrows over the buildings. They are updated when the player's data changes, and not in every frame.
public sealed partial class ShopBuildWnd
{
    private static RedPointFlags Flags => RedPointManager.Instance.Flags;

    private void RefreshBadges()
    {
        foreach (var cell in UIItemBuild)
        {
            if (cell.ShopBuildConfig is not { } row) continue;
            cell.ImageAlram.SetActive(!cell.Locked && HasBadge(row.Id));
            // New goods in the market cannot be claimed, so their badge is green instead of red.
            cell.ImageAlram.Tone = row.Id == BuildingIds.Market ? "green" : null;
            // Buildings that only open a window have no levels.
            cell.ImageUpgrade.SetActive(!Doors.ContainsKey(row.Id) && CanUpgrade(row));
            if (row.Id == BuildingIds.CampFire && !cell.Locked) ShowFoundChests(cell);
        }
    }

    private static bool HasBadge(int buildingId) => buildingId switch
    {
        // HookNotify stands for the companions, who wait at the campfire.
        BuildingIds.CampFire => Flags.HookNotify || IdleRules.HasGathered(Player),
        BuildingIds.Adventure => TaskRules.StarsToOpen(Player).Any(),
        BuildingIds.Market => PromptFlags.IsSellShopNewToday,
        BuildingIds.HallOfFame => Flags.AchievementNotify,
        _ => false,
    };

    private static bool CanUpgrade(ShopBuildConfig row) =>
        Player.TownData.GetMainBuildingLevel() >= row.NeedMainLevel
        && (row.UnlockStage == 0 || Player.PveRecords.Stages.ContainsKey(row.UnlockStage))
        && ShopBuildConfigTable.Instance.Get(row.Id, row.Level + 1) is not null
        && ResourceRules.CheckAfford(Player, row.UpgradeCost) == Refusal.None;

    /// <summary>Shows how many chests the companions have found. They lie beside the campfire.</summary>
    private static void ShowFoundChests(UIItemBuild cell)
    {
        if (IdleRules.TierOf(Player) is not { ChestSeconds: > 0 } tier || !IdleRules.HasCompanion(Player)) return;
        var seconds = Math.Min(IdleRules.SecondsOf(Player), tier.MaxSeconds);
        // Nothing can be claimed yet, or no chest was found.
        if (seconds < tier.MinSeconds || seconds <= tier.ChestSeconds) return;
        cell.ImageIcon.Picture = "locked-chest:gold";
        cell.Count = seconds / tier.ChestSeconds;
        cell.Reward.SetActive(true);
    }
}
