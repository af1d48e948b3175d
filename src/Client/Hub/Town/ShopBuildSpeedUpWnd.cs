/*
 * Supplies the speed-up window with the start and duration of one building's upgrade, looked up by
 * id at each read of Work.
 */
namespace Client;

/// <summary>Shows how long the upgrade of a building still takes.</summary>
public sealed class ShopBuildSpeedUpWnd() : SpeedUpWnd("build.busy")
{
    private int building;

    /// <summary>
    /// Null if the building has no record; a record without a config row gives duration 0.
    /// </summary>
    protected override (long Start, long Duration)? Work =>
        PlayerManager.Instance.GetShopBuildTable().Find(building) is { } record ? (record.StartTime, record.ShopBuildConfig?.UpgradeTime ?? 0) : null;

    public void Bind(ShopBuildData record)
    {
        building = record.ConfigId;
        UpdateInfo();
    }

    protected override void OnClickButtonConfirm() =>
        Finish(EOpCode.RequestRestoreBuildCmd, new RestoreBuildRequest(building), player => TownRules.SpeedUpUpgrade(player, building));
}
