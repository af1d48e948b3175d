/*
 * Fills the window from one building row and starts the building or its upgrade. Bind compares the
 * row with that of the next level, and FindObstacle decides whether a button or a reason is shown.
 * Both buttons go through Begin, which hands the price, the request and the matching TownRules
 * method to Spend. Bind must run before a button is used, because the handlers read the row it
 * stores.
 */
namespace Client;

/// <summary>Shows what a building does, what its next level brings, and what that costs.</summary>
public sealed class ShopBuildInfoWnd : WindowComponent
{
    public UIImage Background = null!;
    public UIElement NextLevel = null!;
    public UIText TextCurLevel = null!, TextNextLevel = null!, TextName = null!, TextDesc = null!, TextTime = null!, TextLock = null!;
    public UIButton ButtonUnLock = null!, ButtonUpgrade = null!;
    public UIItemUpgradeResources UIItemUpgradeResourcesPrevious = null!, UIItemUpgradeResourcesNext = null!;
    public PriceItem RewardItemStrengthen = null!;

    private ShopBuildConfig row = null!;

    /// <param name="config">Row of the building at its current level, which is 0 before it is built.</param>
    public void Bind(ShopBuildConfig config)
    {
        row = config;
        var texts = LanguageManager.Instance;
        // Null at the highest level, which hides the next level, leaves its gains empty and makes
        // "build.highest" the obstacle.
        var next = ShopBuildConfigTable.Instance.Get(row.Id, row.Level + 1);
        Background.Load($"bg/build/{row.Id}");
        TextName.Text = texts.GetValue(row.Name);
        TextDesc.Text = texts.GetValue(row.Desc);
        TextCurLevel.Text = texts.LanguageFormat("build.level", row.Level);
        NextLevel.SetActive(next is not null);
        TextNextLevel.Text = texts.LanguageFormat("build.level", row.Level + 1);
        // UpgradeTime is in milliseconds: 90,000 is passed on as 90 seconds.
        TextTime.Text = TimeHelper.ConvertToShortDHMS(row.UpgradeTime / 1000);
        BuildingGains.Show(UIItemUpgradeResourcesPrevious, UIItemUpgradeResourcesNext, row, next);
        RewardItemStrengthen.Show(row.UpgradeCost);

        var obstacle = next is null ? texts.GetValue("build.highest") : FindObstacle();
        TextLock.Text = obstacle;
        TextLock.SetActive(obstacle != "");
        // With no obstacle exactly one button shows: unlock at level 0, upgrade above it. With an
        // obstacle both are hidden.
        ButtonUnLock.SetActive(obstacle == "" && row.Level == 0);
        ButtonUpgrade.SetActive(obstacle == "" && row.Level > 0);
    }

    /// <summary>Returns why the building cannot be upgraded now. Empty if it can, provided that the player can pay for it.</summary>
    private string FindObstacle()
    {
        var texts = LanguageManager.Instance;
        // The first obstacle found is the one shown, so a running upgrade hides a missing town
        // hall level or stage.
        if (Player.TownData.BuildTable.Find(row.Id) is { StartTime: > 0 }) return texts.GetValue("build.busy");
        if (Player.TownData.GetMainBuildingLevel() < row.NeedMainLevel) return texts.LanguageFormat("build.main", row.NeedMainLevel);
        // An UnlockStage of 0 means that no stage is needed.
        if (row.UnlockStage > 0 && !Player.PveRecords.Stages.ContainsKey(row.UnlockStage))
            return texts.LanguageFormat("unlock.stage", texts.GetValue(LevelStageConfigTable.Instance.Get(row.UnlockStage)?.Name));
        return "";
    }

    private void OnClickButtonUnLock() =>
        Begin(EOpCode.RequestUnLockBuildCmd, new UnLockBuildRequest(row.Id), "snd/unlock", static (player, building) => TownRules.Unlock(player, building));

    private void OnClickButtonUpgrade() =>
        Begin(
            EOpCode.RequestInvestBuildCmd, new InvestBuildRequest(row.Id), "snd/build",
            static (player, building) => TownRules.StartUpgrade(player, building));

    private void Begin(EOpCode code, RequestMessage request, string sound, Func<PlayerData, int, string> rule)
    {
        // Copied so that the rule keeps this building's id even if Bind later replaces the row.
        var building = row.Id;
        Spend(row.UpgradeCost, code, request, player => rule(player, building), () =>
        {
            AudioPoolManager.Instance.PlaySound(sound);
            OnClickButtonClose();
        });
    }
}
