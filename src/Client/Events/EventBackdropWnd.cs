namespace Client;

/// <summary>A place of an event with a stand for a figure, which the page over it shows. Whoever opens it closes it.</summary>
public abstract class EventBackdropWnd(GameEvent one) : BackdropWnd
{
    public UIImage ImageBackdrop = null!;
    public UIElement Stand = null!;

    public override void Init()
    {
        base.Init();
        Stand.Tone = one.Tone;
    }

    public void ShowPlaceOf(EventPage page) => ImageBackdrop.Picture = page.PlaceOf(one);
}
