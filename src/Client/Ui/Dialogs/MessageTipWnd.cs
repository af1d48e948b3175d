namespace Client;

/// <summary>A line that floats up over everything and needs no answer. The next one takes its place.</summary>
public sealed class MessageTipWnd : WindowComponent
{
    private const float Rise = 30, RiseTime = 3, Stay = 2.5f, HideAfter = 5;

    public UIGroup Root = null!;
    public UIText TextTip = null!;

    public override EWindowOrder OrderLayer => EWindowOrder.Error;

    public void BindMessage(string message)
    {
        TextTip.Text = message;
        AudioPoolManager.Instance.PlaySound("snd/tip");
        Tweens.Kill(this);
        Run(Tweens.Fade(Root, 1, 0.5f).From(0));
        Run(Tweens.Scale(Root.Transform, 1, 0.3f).From(0));
        Run(Tweens.MoveLocalY(Root.Transform, Rise, RiseTime).From(0)).Ease(Ease.OutQuad);
        Run(Tweens.Fade(Root, 0, 0.5f).Delay(Stay));
        Window<MessageTipWnd>.Show();
        Tweens.Call(HideAfter, Window<MessageTipWnd>.Hide).On(TweenClock.Unscaled).Id(this);
    }

    public override void UnInit()
    {
        Tweens.Kill(this);
        base.UnInit();
    }

    private Tween Run(Tween tween) => tween.Ease(Ease.InOutQuad).On(TweenClock.Unscaled).Id(this);
}
