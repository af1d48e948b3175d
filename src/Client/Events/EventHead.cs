namespace Client;

/// <summary>The head of an event's window: the picture and name of the event, and the time that is left.</summary>
public sealed class EventHead : UIView
{
    public UIElement Ground = null!;
    public UIImage ImageBackdrop = null!;
    public UIText TextTitle = null!, TextTime = null!, TextWords = null!;

    private GameEvent? shown;

    /// <param name="one">The event. It also sets the colour of the whole window.</param>
    /// <param name="hasPicture">Whether to show the event's picture. If not, a window below this one does.</param>
    public void Bind(GameEvent one, bool hasPicture = true)
    {
        shown = one;
        ((UIElement)Transform.Parent!).Tone = one.Tone;
        Ground.SetActive(hasPicture);
        if (hasPicture) ImageBackdrop.Load(one.Picture);
        TextTitle.Key = one.Title;
        TextWords.Key = one.Subtitle;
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
