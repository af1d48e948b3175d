namespace Client;

/// <summary>The shop of an event that also sells packs for real money on a second page. The first pack can be bought only once.</summary>
/// <param name="gameEvent">The event.</param>
/// <param name="isNewDaily">Whether the tab of the packs gets a red badge once a day. The shop is then listed as <see cref="EventPage.PackShop"/>.</param>
public abstract class EventPackShopWnd(GameEvent gameEvent, bool isNewDaily = true) : EventShopWnd(gameEvent)
{
    /// <summary>Tabs of the offers for tokens, and of the packs for real money.</summary>
    public UIToggle ToggleInventory = null!, ToggleGift = null!;

    public UIScroll RootInventory = null!;
    public UIElement RootGift = null!, Notify = null!;
    public UIChapterBoxItem UIChapterBoxItem = null!;
    public EventPackItem EventPackItem = null!;

    public override void Init()
    {
        base.Init();
        OnClickToggleInventory();
    }

    public override void OnRefresh()
    {
        base.OnRefresh();
        Notify.SetActive(isNewDaily && PromptFlags.IsShopNewToday(Event));
        UIChapterBoxItem.Bind([Event.FirstOffer]);
        EventPackItem.Fill(Event.Packs.Skip(1), static (cell, row) => cell.Bind(row));
    }

    public void OnClickToggleInventory() => Show(isPackTab: false);

    public void OnClickToggleGift()
    {
        Show(isPackTab: true);
        if (!Notify.Object.Active) return;
        PromptFlags.MarkShopSeen(Event, isSeen: true);
        WindowManager.RefreshAll();
    }

    private void Show(bool isPackTab)
    {
        ToggleInventory.IsOn = !isPackTab;
        ToggleGift.IsOn = isPackTab;
        RootInventory.SetActive(!isPackTab);
        RootInventory.NormalizedPosition = new Vector2(0, 1);
        RootGift.SetActive(isPackTab);
    }
}
