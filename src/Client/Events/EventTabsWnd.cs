namespace Client;

/// <summary>The entrance of an event with a few pages, of which one is always open. The tabs lie over the page.</summary>
public abstract class EventTabsWnd : EventBaseWnd
{
    public UIToggle[] Tabs = null!;
    public UIElement[] Notify = null!;

    /// <summary>Leads straight to the packs for real money. Hidden while the shop is open, and in events without packs.</summary>
    public UIElement ButtonPacks = null!;

    private readonly EventPage[] pages;
    private readonly PageSet windows;
    private EventPage firstPage;

    /// <summary>Index of the shop that also sells packs; -1 if the event has none.</summary>
    private int PackShopIndex => Array.IndexOf(pages, EventPage.PackShop);

    /// <param name="gameEvent">The event.</param>
    /// <param name="firstPage">The page that is opened first, as soon as the player's record has arrived.</param>
    /// <param name="pages">Pages in the order of their tabs.</param>
    protected EventTabsWnd(GameEvent gameEvent, EventPage firstPage, params EventPage[] pages) : base(gameEvent)
    {
        this.firstPage = firstPage;
        this.pages = pages;
        windows = new PageSet(this, [.. pages.Select(page => page.WindowOf(gameEvent))]);
    }

    public override bool HasHalfScreen => true;

    public override void Init()
    {
        base.Init();
        for (var i = 0; i < Tabs.Length; i++)
        {
            Tabs[i].SetActive(i < pages.Length);
            if (i < pages.Length) Tabs[i].Get<UIText>()!.Key = pages[i].Caption;
        }
        if (Event.RecordOf is null) WhenRecordArrived(); // this event has no record to wait for
        else ActivityDataManager.Instance.Request(Event);
    }

    public override void UnInit()
    {
        windows.CloseAll();
        base.UnInit();
    }

    public override void OnRefresh()
    {
        for (var i = 0; i < pages.Length; i++) Notify[i].SetActive(pages[i].HasBadgeIn(Event));
    }

    /// <summary>Chooses the page that opens when the player's record arrives, which is after this call.</summary>
    public override void Enter(EventPage page) => firstPage = page;

    protected override void WhenRecordArrived()
    {
        base.WhenRecordArrived();
        if (windows.Current < 0) OnClickTab(Array.IndexOf(pages, firstPage));
    }

    private void OnClickTab(int chosen) => Show(chosen);

    private void OnClickButtonPacks() =>
        Show(PackShopIndex, () => NamedWindow.Call(EventPage.PackShop.WindowOf(Event), nameof(EventPackShopWnd.OnClickToggleGift)));

    private void Show(int chosen, Action? whenOpen = null)
    {
        windows.SelectTab(chosen, whenOpen);
        ButtonPacks.SetActive(PackShopIndex >= 0 && chosen != PackShopIndex);
    }
}
