namespace Client;

/// <summary>Stops all touches while an answer is awaited, which is seen only when it takes long, and while nothing must be missed.</summary>
public sealed class RequestWnd : WindowComponent
{
    public UIElement Animation = null!;

    private bool isWaiting;

    /// <summary>In real time.</summary>
    private float pauseEnd;

    /// <summary>Seconds after which waiting gives up by itself.</summary>
    public float DelayTime { get; set; }

    /// <summary>Nothing can be touched now.</summary>
    public bool IsShown => isWaiting || Clock.Unscaled < pauseEnd;

    public override EWindowOrder OrderLayer => EWindowOrder.Indicator;

    public override void OnShow()
    {
        isWaiting = true;
        Tweens.Call(DelayTime, Window<RequestWnd>.Hide).On(TweenClock.Unscaled).Id(this);
        Animation.SetActive(true);
    }

    /// <summary>Nobody waits any more; a pause goes on.</summary>
    public override void OnHide()
    {
        isWaiting = false;
        Tweens.Kill(this);
        Animation.SetActive(false);
        if (IsShown) this.ShowCanvasGroup();
    }

    /// <summary>Stops touches for so long, whatever else begins or ends meanwhile.</summary>
    public void Pause(float seconds)
    {
        pauseEnd = MathF.Max(pauseEnd, Clock.Unscaled + seconds);
        this.ShowCanvasGroup();
    }

    protected override void WhenFrame(float delta)
    {
        if (!IsShown) this.HideCanvasGroup();
    }
}
