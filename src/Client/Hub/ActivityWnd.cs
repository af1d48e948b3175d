namespace Client;

/// <summary>What comes every day: the tabs over nobility and the two calendars.</summary>
public sealed class ActivityWnd : WindowComponent
{
    private const int Nobility = 0, DailySign = 1, SevenSign = 2;

    public UIToggle ToggleNobility = null!, ToggleDailySign = null!, ToggleSevenSign = null!;
    public UIElement NofifyNobility = null!, NofifyDailySign = null!, NofifySevenSign = null!;

    private readonly PageSet pages;

    public ActivityWnd() => pages = new PageSet(this, nameof(NobilityWnd), nameof(DailySignWnd), nameof(SevenSignWnd));

    public override bool HasHalfScreen => true;

    public override void Init()
    {
        base.Init();
        OnClickButtonNobility();
    }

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

    private void OnClickButtonNobility() => Select(Nobility);

    private void OnClickButtonDailySign() => Select(DailySign);

    private void OnClickButtonSevenSign() => Select(SevenSign);

    /// <summary>The tabs lie over the page.</summary>
    private void Select(int page)
    {
        (ToggleNobility.IsOn, ToggleDailySign.IsOn, ToggleSevenSign.IsOn) = (page == Nobility, page == DailySign, page == SevenSign);
        pages.Select(page, Transform.SetAsLastSibling);
    }
}
