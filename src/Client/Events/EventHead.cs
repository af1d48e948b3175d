namespace Client;

/// <summary>The head of an event's window: the picture and name of the event, and the time that is left.</summary>
public sealed class EventHead : UIView
{
    /// <summary>The picture with its frame.</summary>
    public UIElement Ground = null!;
    public UIImage ImageBackdrop = null!;
    public UIText TextTitle = null!, TextTime = null!;

    /// <summary>The subtitle.</summary>
    public UIText TextWords = null!;

    private GameEvent? shown;

    /// <param name="gameEvent">The event. It also sets the colour of the whole window.</param>
    /// <param name="hasPicture">Whether to show the event's picture. If not, a window below this one does.</param>
    public void Bind(GameEvent gameEvent, bool hasPicture = true)
    {
        shown = gameEvent;
        var window = (UIElement)Transform.Parent!;
        window.Tone = gameEvent.Tone;
        Ground.SetActive(hasPicture);
        if (hasPicture) ImageBackdrop.Load(gameEvent.Picture);
        TextTitle.Key = gameEvent.Title;
        TextWords.Key = gameEvent.Subtitle;
        ShowTime();
        Tweens.Kill(this);
        Tweens.Call(1, ShowTime).Loops(-1).On(TweenClock.Unscaled).Id(this);
    }

    protected override void WhenDestroyed() => Tweens.Kill(this);

    private void ShowTime()
    {
        if (shown?.Row?.End is not { } end) return;
        var left = shown.IsOpen ? end - TimeHelper.ServerDateTime : TimeSpan.Zero;
        TextTime.Text = TimeHelper.ConvertToShortDHMS((int)left.TotalSeconds);
    }
}
