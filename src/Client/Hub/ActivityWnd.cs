/*
 * Hosts three gift pages under one row of tabs and leaves the switching to a PageSet, which knows
 * the pages by the names of their window classes. Init starts with the nobility page, the buttons
 * select by the same names, and each refresh copies the red point flags to the badges of the tabs.
 */
namespace Client;

/// <summary>The tabs over the pages with daily gifts: nobility and the two calendars.</summary>
public sealed class ActivityWnd : WindowComponent
{
    public UIElement NofifyNobility = null!, NofifyDailySign = null!, NofifySevenSign = null!;

    private readonly PageSet pages;

    public ActivityWnd() => pages = new PageSet(this, nameof(NobilityWnd), nameof(DailySignWnd), nameof(SevenSignWnd));

    public override bool HasHalfScreen => true;

    public override void Init()
    {
        base.Init();
        pages.SelectTab(nameof(NobilityWnd));
    }

    /// <summary>
    /// Closes the pages along with their tabs, before the base class ends this window.
    /// </summary>
    public override void UnInit()
    {
        pages.CloseAll();
        base.UnInit();
    }

    public override void OnRefresh()
    {
        var flags = RedPointManager.Instance.Flags;
        NofifyNobility.SetActive(flags.NobilityNotify);
        NofifyDailySign.SetActive(flags.DailySignNotify);
        NofifySevenSign.SetActive(flags.SevenSignNotify);
    }

    private void OnClickButtonNobility() => pages.SelectTab(nameof(NobilityWnd));

    private void OnClickButtonDailySign() => pages.SelectTab(nameof(DailySignWnd));

    private void OnClickButtonSevenSign() => pages.SelectTab(nameof(SevenSignWnd));
}
