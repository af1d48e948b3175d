/*
 * Shows the level, element values and price of the temple statue, taken from the row that
 * OnRefresh looks up and keeps for the upgrade button.
 */
namespace Client;

/// <summary>Upgrades the statue of the temple, which makes all five elements stronger.</summary>
public sealed class TampleStatueWnd : UpgradeWnd
{
    public TempleHallItem Statue = null!;
    public UIText TextName = null!;
    public LevelStep LevelStep = null!;
    public UIItemUpgradeResources UIItemUpgradeResources = null!;
    public UIButton ButtonUnlock = null!;

    private TampleConfig row = null!;

    public override void OnRefresh()
    {
        var level = Player.DevelopmentData.TampleData.GetLevel(NodeIds.Statue);
        row = TampleConfigTable.Instance.Get(NodeIds.Statue, level)!;
        var next = TampleConfigTable.Instance.Get(NodeIds.Statue, level + 1);
        Statue.Node = NodeIds.Statue;
        TextName.Key = row.Name;
        LevelStep.Show(level, next is not null);
        ShowValues(UIItemUpgradeResources, Elements, row, next);
        // The highest level, where next is null, is the only obstacle named here; the player's
        // level is not checked as it is for talents.
        ShowOffer(ButtonUnlock, level, next is null ? LanguageManager.Instance.GetValue("build.highest") : "", row.UpgradeCost);
    }

    private void OnClickButtonUpgrade() => Upgrade(row);
}
