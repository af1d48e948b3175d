namespace Client;

/// <summary>A window of an event of the year, with its picture and colours, the time that is left and the tokens that the player owns.</summary>
public abstract class EventWnd(GameEvent gameEvent) : EventBaseWnd(gameEvent)
{
    public EventHead EventHead = null!;
    public PriceItem PropItem = null!;

    /// <summary>Whether this window shows the event's picture itself. If not, a window below it does.</summary>
    protected virtual bool HasPicture => true;

    public override void Init()
    {
        EventHead.Bind(Event, HasPicture);
        base.Init();
    }

    public override void OnRefresh() => PropItem.ShowOwned(Event.Token);
}
