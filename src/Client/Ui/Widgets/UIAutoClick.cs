namespace Client;

/// <summary>Presses a button for the player when he has not done so within some seconds.</summary>
public sealed class UIAutoClick : Component
{
    public UIButton? ButtonAuto;

    /// <summary>Shows the remaining seconds.</summary>
    public UIText TextAuto = null!;

    public int Seconds = 10;

    private int left;

    protected override void WhenEnabled()
    {
        Show(Seconds);
        Tweens.Call(1, () => Show(left - 1)).Loops(-1).On(TweenClock.Unscaled).Id(this);
    }

    protected override void WhenDisabled() => Tweens.Kill(this);

    private void Show(int seconds)
    {
        left = seconds;
        TextAuto.Text = LanguageManager.Instance.LanguageFormat("ui.auto", left);
        if (left > 0) return;
        Tweens.Kill(this);
        ButtonAuto?.Press();
    }
}
