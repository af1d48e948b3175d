namespace Client;

/// <summary>A window of an event that shows a figure in front of its page's background. The background is another window, which closes with this one.</summary>
public abstract class EventFigureWnd(GameEvent gameEvent, EventPage page) : EventWnd(gameEvent)
{
    /// <summary>Size of the figure. Even a high hat ends below the title and the time.</summary>
    private const float ModelScale = 1.42f;

    public PreviewCtrl PreviewCtrl = null!;

    protected override bool HasPicture => false;

    public override void Init()
    {
        base.Init();
        PreviewCtrl.ModelScale = ModelScale;
        BackdropWnd.OpenBackdrop<EventBackdropWnd>(Event.Backdrop, background => background.ShowBackdropOf(page));
    }

    public override void UnInit()
    {
        NamedWindow.Close(Event.Backdrop);
        base.UnInit();
    }

    public override void OnShow() => PreviewCtrl.Show();

    public override void OnHide() => PreviewCtrl.Hide();
}
