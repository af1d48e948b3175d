namespace Data;

/// <summary>Rules for the buildings of the town and the workshop. Times are in milliseconds.</summary>
public static partial class TownRules
{
    /// <summary>Buildings that the player can upgrade: the town hall, and three that produce something. All others only open other parts of the game.</summary>
    public static readonly int[] UpgradableBuildings = [BuildingIds.TownHall, BuildingIds.Mine, BuildingIds.Mill, BuildingIds.Tannery];

    /// <summary>Smallest number of items that a building must have produced before the town shows that they can be collected.</summary>
    public const int MinToCollect = 11;

    /// <summary>
    /// The start time of an upgrade or an order that the player has sped up by watching a video. It lies in 1970, so that the work is over at once.
    /// It is not 0, because that means that nothing was started.
    /// </summary>
    public const int SpedUp = 1;

    /// <summary>Milliseconds by which the clocks of client and server may differ.</summary>
    private const int Tolerance = 1000;

    /// <summary>Counts what the buildings have made since they were last emptied.</summary>
    public static void UpdateProduction(PlayerData player)
    {
        var now = TimeHelper.ServerTime;
        foreach (var building in player.TownData.BuildTable.Items.Values)
        {
            if (building.ShopBuildConfig is not { ProduceItemId: > 0, ProduceInterval: > 0 } row || building.Stored >= row.StoreLimit) continue;
            var elapsed = now - building.CollectTime;
            if (elapsed > row.ProduceInterval) building.Stored = (int)Math.Min(elapsed / row.ProduceInterval, row.StoreLimit);
        }
    }

    /// <summary>Starts to build a new building.</summary>
    public static string Unlock(PlayerData player, int buildingId)
    {
        var buildings = player.TownData.BuildTable;
        if (!UpgradableBuildings.Contains(buildingId) || buildings.Find(buildingId) is not null) return Refusal.Locked;
        var price = ShopBuildConfigTable.Instance.Get(buildingId, 0); // the upgrade from level 0 to level 1
        if (PayUpgrade(player, price) is not Refusal.None and var refusal) return refusal;
        var now = TimeHelper.ServerTime;
        var building = new ShopBuildData { Id = ++buildings.NextId, ConfigId = buildingId, StartTime = now, CollectTime = now };
        building.BindRow();
        buildings.Items[building.Id] = building;
        return Refusal.None;
    }

    public static string StartUpgrade(PlayerData player, int buildingId)
    {
        if (player.TownData.BuildTable.Find(buildingId) is not { StartTime: 0, Level: >= 1 } building) return Refusal.Locked;
        if (ShopBuildConfigTable.Instance.Get(buildingId, building.Level + 1) is null) return Refusal.Limit;
        if (PayUpgrade(player, building.ShopBuildConfig) is not Refusal.None and var refusal) return refusal;
        building.StartTime = TimeHelper.ServerTime;
        return Refusal.None;
    }

    public static string SpeedUpUpgrade(PlayerData player, int buildingId)
    {
        if (player.TownData.BuildTable.Find(buildingId) is not { StartTime: > 0 } building) return Refusal.Locked;
        building.StartTime = SpedUp;
        return Refusal.None;
    }

    public static string FinishUpgrade(PlayerData player, int buildingId)
    {
        if (player.TownData.BuildTable.Find(buildingId) is not { StartTime: > 0, ShopBuildConfig: { } row } building) return Refusal.Locked;
        if (!IsOver(building.StartTime, row.UpgradeTime)) return Refusal.Locked;
        building.StartTime = 0;
        building.Level++;
        building.BindRow();
        return Refusal.None;
    }

    /// <summary>Empties a building, and gives what the server has found in it.</summary>
    public static string TakeProduction(PlayerData player, int buildingId, Reward stored)
    {
        if (player.TownData.BuildTable.Find(buildingId) is not { } building) return Refusal.Locked;
        building.Stored = 0;
        building.CollectTime = TimeHelper.ServerTime;
        return ResourceRules.ApplyReward(player, stored);
    }

    private static bool IsOver(long start, long duration) => TimeHelper.ServerTime - start >= duration - Tolerance;

    private static string PayUpgrade(PlayerData player, ShopBuildConfig? row)
    {
        if (row is null || player.TownData.GetMainBuildingLevel() < row.NeedMainLevel) return Refusal.Locked;
        if (row.UnlockStage > 0 && !player.PveRecords.Stages.ContainsKey(row.UnlockStage)) return Refusal.Locked;
        return ResourceRules.Consume(player, row.UpgradeCost);
    }
}
