/*
 * Hosts three page windows in one PageSet, whose tabs are selected by class name. Each refresh
 * sets the badges, and the two tabs that can be hidden, from the red-point flags and the player's
 * unlocked features.
 */
namespace Client;

/// <summary>Tabs for the pages of the cards, the pass and the level investment.</summary>
public sealed class PrivilegeWnd : WindowComponent
{
    public UIToggle TogglePass = null!, ToggleLevelInvest = null!;
    public UIElement NofifyMonthCard = null!, NofifyPass = null!, NofifyLevelInvest = null!;

    private readonly PageSet pages;

    /// <summary>
    /// Built in the constructor because a field initializer cannot refer to this instance.
    /// </summary>
    public PrivilegeWnd() => pages = new PageSet(this, nameof(MonthCardWnd), nameof(PassWnd), nameof(LevelInvestWnd));

    public override bool HasHalfScreen => true;

    public override void UnInit()
    {
        pages.CloseAll();
        base.UnInit();
    }

    public override void OnRefresh()
    {
        var flags = RedPointManager.Instance.Flags;
        TogglePass.SetActive(flags.PassOpen);
        // The tab of the cards has no toggle here, so only these two depend on a condition.
        ToggleLevelInvest.SetActive(FeatureUnlock.IsOpen(FeatureIds.LevelInvest, Player));
        NofifyMonthCard.SetActive(flags.MonthCardNotify);
        NofifyPass.SetActive(flags.PassNotify);
        NofifyLevelInvest.SetActive(flags.LevelInvestNotify);
    }

    public void OnClickButtonMonthCard() => pages.SelectTab(nameof(MonthCardWnd));

    private void OnClickButtonPass() => pages.SelectTab(nameof(PassWnd));

    private void OnClickButtonLevelInvest() => pages.SelectTab(nameof(LevelInvestWnd));
}
