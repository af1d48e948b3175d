namespace Client;

/// <summary>The entrance of an event, with a button for each of its pages. It is hidden while a page is open, and comes back afterwards.</summary>
public abstract class EventHubWnd(GameEvent gameEvent, params EventPage[] pages) : EventWnd(gameEvent)
{
    /// <summary>Number of buttons up to which the larger ones have room.</summary>
    private const int MaxGates = 4;

    public EventDoor MainDoor = null!, EventDoor = null!;
    public EventGate EventGate = null!;

    public override bool HasHalfScreen => true;

    public override void Init()
    {
        base.Init();
        ActivityDataManager.Instance.Request(Event);
    }

    public override void OnRefresh()
    {
        base.OnRefresh();
        // If the number of pages is odd, the first button takes a whole row, so that none stands alone in the last one.
        var hasMainDoor = int.IsOddInteger(pages.Length);
        MainDoor.SetActive(hasMainDoor);
        if (hasMainDoor) MainDoor.Bind(pages[0], Event);
        (pages.Length > MaxGates ? EventDoor : EventGate).Fill(pages.Skip(hasMainDoor ? 1 : 0), (door, page) => door.Bind(page, Event));
    }

    public override void Enter(EventPage page) => NamedWindow.OpenInPlaceOf(this, page.WindowOf(Event));

    private void OnClickDoor(EventDoor door) => Enter(door.Page);
}
