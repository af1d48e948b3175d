namespace Client;

/// <summary>Shows "loading" while windows load, but only if that takes long enough to be noticed.</summary>
public sealed class LoadWnd : WindowComponent
{
    public UIElement Root = null!;
    public UIText TextLoad = null!;

    public override EWindowOrder OrderLayer => EWindowOrder.Loading;

    public override void OnShow()
    {
        Tweens.Kill(this);
        Tweens.Fade(TextLoad, 1, 0.2f).From(0.5f).Ease(Ease.InOutQuad).Loops(-1, turnBack: true).On(TweenClock.Unscaled).Id(this);
        Root.SetActive(true);
    }

    public override void OnHide()
    {
        Tweens.Kill(this);
        Root.SetActive(false);
    }
}
