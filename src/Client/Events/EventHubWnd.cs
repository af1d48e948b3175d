namespace Client;

/// <summary>Doors to all that an event has. It gives way to what lies behind them, and comes back afterwards.</summary>
public abstract class EventHubWnd(GameEvent one, params EventPage[] pages) : EventWnd(one)
{
    private const int Few = 4;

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
        // No door stands alone in its row: the first one then takes a whole row.
        var hasMainDoor = int.IsOddInteger(pages.Length);
        MainDoor.SetActive(hasMainDoor);
        if (hasMainDoor) MainDoor.Bind(pages[0], Event);
        (pages.Length > Few ? EventDoor : EventGate).Fill(pages.Skip(hasMainDoor ? 1 : 0), (door, page) => door.Bind(page, Event));
    }

    public override void Enter(EventPage page) => NamedWindow.OpenInPlaceOf(this, page.WindowOf(Event));

    private void OnClickDoor(EventDoor door) => Enter(door.Page);
}
