namespace Client;

/// <summary>Base class of short messages that float up and disappear by themselves.</summary>
public abstract class TipWnd : WindowComponent
{
    /// <summary>Units by which the text rises.</summary>
    private const float RiseHeight = 30;

    /// <summary>Seconds in which the text rises, seconds until it fades out, and seconds until the tip has ended.</summary>
    private const float RiseTime = 3, FadeDelay = 2.5f, Duration = 5;

    public UIGroup Root = null!;
    public UIText TextTip = null!;

    public override EWindowOrder OrderLayer => EWindowOrder.UI1;

    /// <summary>Shows a text, which replaces one that is still floating.</summary>
    protected void ShowText(string text, Action whenOver)
    {
        TextTip.Text = text;
        Tweens.Kill(this);
        Run(Tweens.Fade(Root, 1, 0.5f).From(0));
        Run(Tweens.Scale(Root.Transform, 1, 0.3f).From(0));
        Run(Tweens.MoveLocalY(Root.Transform, RiseHeight, RiseTime).From(0)).Ease(Ease.OutQuad);
        Run(Tweens.Fade(Root, 0, 0.5f).Delay(FadeDelay));
        Tweens.Call(Duration, whenOver).On(TweenClock.Unscaled).Id(this);
    }

    private Tween Run(Tween tween) => tween.Ease(Ease.InOutQuad).On(TweenClock.Unscaled).Id(this);
}
