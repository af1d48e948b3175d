namespace Client;

/// <summary>What tells at a glance which event a window belongs to: its picture, its name and the time that is left.</summary>
public sealed class EventHead : UIView
{
    public UIElement Ground = null!;
    public UIImage ImageBackdrop = null!;
    public UIText TextTitle = null!, TextTime = null!, TextWords = null!;

    private GameEvent? shown;

    /// <param name="one">Also colours the window.</param>
    /// <param name="hasPicture">Otherwise a window below this one shows it.</param>
    public void Bind(GameEvent one, bool hasPicture = true)
    {
        shown = one;
        ((UIElement)Transform.Parent!).Tone = one.Tone;
        Ground.SetActive(hasPicture);
        if (hasPicture) ImageBackdrop.Load(one.Picture);
        (TextTitle.Key, TextWords.Key) = (one.Title, one.Words);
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
