namespace Client;

/// <summary>A window of an event of the year, with its picture and colours, the time that is left and what the player has of its token.</summary>
public abstract class EventWnd(GameEvent one) : EventFrameWnd(one)
{
    public EventHead EventHead = null!;
    public PriceItem PropItem = null!;

    /// <summary>Whether a figure stands before the event's picture, which then lies below this window and closes with it.</summary>
    protected virtual bool HasBackdrop => false;

    /// <summary>What lies below would cover the figure.</summary>
    public override bool HasHalfScreen => HasBackdrop;

    private string Backdrop => $"{Event.Id}BackgroundWnd";

    public override void Init()
    {
        EventHead.Bind(Event, hasPicture: !HasBackdrop);
        base.Init();
        if (!HasBackdrop) return;
        NamedWindow.Open(Backdrop, _ =>
        {
            if (IsDestroyed) NamedWindow.Close(Backdrop);
        });
    }

    public override void UnInit()
    {
        if (HasBackdrop) NamedWindow.Close(Backdrop);
        base.UnInit();
    }

    public override void OnRefresh() => PropItem.ShowOwned(Event.Token);
}
