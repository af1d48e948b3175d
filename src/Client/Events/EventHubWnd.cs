namespace Client;

/// <summary>Doors to all that an event has. It gives way to what lies behind them, and comes back afterwards.</summary>
public abstract class EventHubWnd(GameEvent one, params EventPage[] pages) : EventWnd(one)
{
    public EventDoor EventDoor = null!;

    public override bool HasHalfScreen => true;

    public override void Init()
    {
        base.Init();
        ActivityDataManager.Instance.Request(Event);
    }

    public override void OnRefresh()
    {
        base.OnRefresh();
        EventDoor.Fill(pages, (door, page) => door.Bind(page, Event));
    }

    private void OnClickDoor(EventDoor door)
    {
        if (door.IsOpen) NamedWindow.OpenInPlaceOf(this, door.Page.WindowOf(Event));
        else UIHelper.ShowMessageTip(LanguageManager.Instance.GetValue(Refusal.NotOpen));
    }
}
