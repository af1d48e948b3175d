namespace Client;

/// <summary>Shows how long the upgrade of a building still takes.</summary>
public sealed class ShopBuildSpeedUpWnd() : SpeedUpWnd("build.busy")
{
    private ShopBuildData? building;

    protected override (long, long)? Work => building is null ? null : (building.StartTime, building.ShopBuildConfig?.UpgradeTime ?? 0);

    public void Bind(ShopBuildData record)
    {
        building = record;
        UpdateInfo();
    }

    protected override void OnClickButtonConfirm()
    {
        if (building is { ConfigId: var id })
            Finish(EOpCode.RequestRestoreBuildCmd, new RestoreBuildRequest(id), player => TownRules.SpeedUpUpgrade(player, id));
    }
}
