namespace Client;

/// <summary>The background of an event's pages, with a stand for the figure that the page above it shows. The page that opens it also closes it.</summary>
public abstract class EventBackdropWnd(GameEvent gameEvent) : BackdropWnd
{
    public UIImage ImageBackdrop = null!;
    public UIElement Stand = null!;

    public override void Init()
    {
        base.Init();
        Stand.Tone = gameEvent.Tone;
    }

    public void ShowBackdropOf(EventPage page) => ImageBackdrop.Picture = page.BackdropOf(gameEvent);
}
