namespace Client;

/// <summary>Leads to a page of an event.</summary>
public class EventDoor : UIView
{
    public UIImage ImageIcon = null!;
    public UIText TextName = null!;
    public UIElement Notify = null!, Locked = null!;

    public UIEvent PointerClick = new();

    [NotCopied] public EventPage Page { get; private set; } = null!;

    public bool IsOpen { get; private set; }

    public void Bind(EventPage page, GameEvent one)
    {
        (Page, IsOpen) = (page, page.ExistsIn(one));
        ImageIcon.Picture = page.Symbol;
        TextName.Key = page.Caption;
        Notify.SetActive(page.IsNewsIn(one));
        Locked.SetActive(!IsOpen);
    }

    private void OnClickButtonOpen() => PointerClick.Raise(Object);
}

/// <summary>A larger one, for events that have only a few.</summary>
public sealed class EventGate : EventDoor;
