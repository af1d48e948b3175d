namespace Client;

/// <summary>Stops all touches while an answer is awaited. Only what takes long is seen.</summary>
public sealed class RequestWnd : WindowComponent
{
    public UIElement Animation = null!;

    /// <summary>Seconds after which it gives up by itself.</summary>
    public float DelayTime { get; set; }

    /// <summary>Nothing can be touched now.</summary>
    public bool IsShown { get; private set; }

    public override EWindowOrder OrderLayer => EWindowOrder.Indicator;

    public override void OnShow()
    {
        IsShown = true;
        Tweens.Call(DelayTime, Window<RequestWnd>.Hide).On(TweenClock.Unscaled).Id(this);
        Animation.SetActive(true);
    }

    public override void OnHide()
    {
        IsShown = false;
        Tweens.Kill(this);
        Animation.SetActive(false);
    }
}
