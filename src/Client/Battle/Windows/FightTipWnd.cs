namespace Client;

/// <summary>A line that floats up over the battle.</summary>
public sealed class FightTipWnd : WindowComponent
{
    private const float Rise = 30, RiseTime = 3, FadeTime = 0.5f, Stay = 2.5f, CloseAfter = 5;

    public UIGroup Root = null!;
    public UIText TextTip = null!;

    public override EWindowOrder OrderLayer => EWindowOrder.UI2;

    public override void Init()
    {
        base.Init();
        Tweens.Fade(Root, 1, FadeTime).From(0).Ease(Ease.InOutQuad).Id(this);
        Tweens.Scale(Root.Transform, 1, 0.3f).From(0).Ease(Ease.InOutQuad).Id(this);
        Tweens.MoveLocalY(Root.Transform, Rise, RiseTime).From(0).Ease(Ease.OutQuad).Id(this);
        Tweens.Fade(Root, 0, FadeTime).Delay(Stay).Ease(Ease.InOutQuad).Id(this);
        Tweens.Call(CloseAfter, () => Window<FightTipWnd>.Close(true)).Id(this);
    }

    public override void UnInit()
    {
        Tweens.Kill(this);
        base.UnInit();
    }

    public void SetMessage(string message) => TextTip.Text = message;
}
