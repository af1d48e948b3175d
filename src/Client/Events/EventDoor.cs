namespace Client;

/// <summary>A button that leads to a page of an event.</summary>
public class EventDoor : UIView
{
    public UIImage ImageIcon = null!;
    public UIText TextName = null!;
    public UIElement Notify = null!;

    public UIEvent PointerClick = new();

    [NotCopied] public EventPage Page { get; private set; } = null!;

    public void Bind(EventPage page, GameEvent gameEvent)
    {
        Page = page;
        ImageIcon.Picture = page.Symbol;
        TextName.Key = page.Caption;
        Notify.SetActive(page.HasBadgeIn(gameEvent));
    }

    private void OnClickButtonOpen() => PointerClick.Raise(Object);
}

/// <summary>The larger button of events that have only a few pages.</summary>
public sealed class EventGate : EventDoor;
