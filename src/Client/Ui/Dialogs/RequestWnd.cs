namespace Client;

/// <summary>Blocks touches while the client waits for the server, or for a short pause. A long wait shows an animation.</summary>
public sealed class RequestWnd : WindowComponent
{
    public UIElement Animation = null!;

    private bool isWaiting;

    /// <summary>Time at which a pause ends, on the clock that does not stop with the game.</summary>
    private float pauseEnd;

    /// <summary>Seconds after which the window stops waiting for the answer.</summary>
    public float DelayTime { get; set; }

    /// <summary>Whether touches are blocked now.</summary>
    public bool IsShown => Get<UIGroup>() is not { BlocksHits: false };

    private bool MustBlock => isWaiting || Clock.Unscaled < pauseEnd;

    public override EWindowOrder OrderLayer => EWindowOrder.Indicator;

    public override void OnShow()
    {
        isWaiting = true;
        Tweens.Call(DelayTime, Window<RequestWnd>.Hide).On(TweenClock.Unscaled).Id(this);
        Animation.SetActive(true);
    }

    /// <summary>Ends the waiting. A pause that is not over yet continues.</summary>
    public override void OnHide()
    {
        isWaiting = false;
        Tweens.Kill(this);
        Animation.SetActive(false);
        if (MustBlock) this.ShowCanvasGroup();
    }

    /// <summary>Blocks touches for some seconds, independently of requests.</summary>
    public void Pause(float seconds)
    {
        pauseEnd = MathF.Max(pauseEnd, Clock.Unscaled + seconds);
        this.ShowCanvasGroup();
    }

    protected override void WhenFrame(float delta)
    {
        if (!MustBlock) this.HideCanvasGroup();
    }
}
