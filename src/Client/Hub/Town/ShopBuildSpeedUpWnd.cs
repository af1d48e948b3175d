namespace Client;

/// <summary>A building that is being raised: how long it still takes, and the way to have it now.</summary>
public sealed class ShopBuildSpeedUpWnd : WindowComponent
{
    private const float UpdateInterval = 0.1f;

    public UIText TextTime = null!;
    public UISlider SliderTime = null!;

    private ShopBuildData? building;
    private float lastUpdate;

    public override EWindowOrder OrderLayer => EWindowOrder.UI2;

    public void Bind(ShopBuildData record)
    {
        building = record;
        UpdateInfo();
    }

    protected override void WhenFrame(float delta)
    {
        if (Clock.Unscaled - lastUpdate > UpdateInterval) UpdateInfo();
    }

    /// <summary>Closes by itself as soon as there is nothing left to wait for.</summary>
    private void UpdateInfo()
    {
        lastUpdate = Clock.Unscaled;
        if (building is null) return;
        var (duration, elapsed) = (building.ShopBuildConfig?.UpgradeTime ?? 0, TimeHelper.ServerTime - building.StartTime);
        if (building.StartTime < 1 || elapsed >= duration)
        {
            OnClickButtonClose();
            return;
        }
        SliderTime.Value = (float)((double)elapsed / duration);
        TextTime.Text = TimeHelper.ConvertSecondsToDHMS((int)MathF.Ceiling((duration - elapsed) * 0.001f));
    }

    private void OnClickButtonConfirm()
    {
        if (building is { ConfigId: var id }) AdManager.Instance.ShowRewardedAd(() => UIHelper.AskServer(EOpCode.RequestRestoreBuildCmd, new RestoreBuildRequest(id), _ =>
        {
            TownRules.SpeedUpUpgrade(PlayerManager.Instance.PlayerData, id);
            if (!IsDestroyed) OnClickButtonClose();
        }));
    }

    private void OnClickButtonClose() => Window<ShopBuildSpeedUpWnd>.Close(true);
}
