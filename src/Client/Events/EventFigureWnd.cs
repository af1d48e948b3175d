namespace Client;

/// <summary>A window of an event in which a figure stands in the place of its page. That lies below this window and closes with it.</summary>
public abstract class EventFigureWnd(GameEvent one, EventPage page) : EventWnd(one)
{
    /// <summary>High hats, too, end below the title and the time.</summary>
    private const float Metre = 1.42f;

    public PreviewCtrl PreviewCtrl = null!;

    protected override bool HasPicture => false;

    public override void Init()
    {
        base.Init();
        PreviewCtrl.Metre = Metre;
        BackdropWnd.Lay<EventBackdropWnd>(Event.Backdrop, ground => ground.ShowPlaceOf(page));
    }

    public override void UnInit()
    {
        NamedWindow.Close(Event.Backdrop);
        base.UnInit();
    }

    public override void OnShow() => PreviewCtrl.Show();

    public override void OnHide() => PreviewCtrl.Hide();
}
