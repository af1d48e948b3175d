namespace Client;

/// <summary>A line that floats up over everything and needs no answer.</summary>
public abstract class TipWnd : WindowComponent
{
    private const float Rise = 30, RiseTime = 3, Stay = 2.5f, Over = 5;

    public UIGroup Root = null!;
    public UIText TextTip = null!;

    public override EWindowOrder OrderLayer => EWindowOrder.UI1;

    /// <summary>Shows a text; one that still floats gives way to it.</summary>
    protected void Float(string text, Action whenOver)
    {
        TextTip.Text = text;
        Tweens.Kill(this);
        Run(Tweens.Fade(Root, 1, 0.5f).From(0));
        Run(Tweens.Scale(Root.Transform, 1, 0.3f).From(0));
        Run(Tweens.MoveLocalY(Root.Transform, Rise, RiseTime).From(0)).Ease(Ease.OutQuad);
        Run(Tweens.Fade(Root, 0, 0.5f).Delay(Stay));
        Tweens.Call(Over, whenOver).On(TweenClock.Unscaled).Id(this);
    }

    private Tween Run(Tween tween) => tween.Ease(Ease.InOutQuad).On(TweenClock.Unscaled).Id(this);
}
