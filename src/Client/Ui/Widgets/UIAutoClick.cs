namespace Client;

/// <summary>Presses a button for the player when he has not done so within some seconds. Waits while another window covers the button.</summary>
public sealed class UIAutoClick : Component
{
    public UIButton? ButtonAuto;

    /// <summary>Shows the remaining seconds.</summary>
    public UIText TextAuto = null!;

    public int Seconds = 10;

    private int secondsLeft;

    protected override void WhenEnabled()
    {
        Show(Seconds);
        Tweens.Call(1, Count).Loops(-1).On(TweenClock.Unscaled).Id(this);
    }

    protected override void WhenDisabled() => Tweens.Kill(this);

    private void Count()
    {
        if (ButtonAuto is null || WindowManager.IsFree(ButtonAuto)) Show(secondsLeft - 1);
    }

    private void Show(int seconds)
    {
        secondsLeft = seconds;
        TextAuto.Text = LanguageManager.Instance.LanguageFormat("ui.auto", secondsLeft);
        if (secondsLeft > 0) return;
        Tweens.Kill(this);
        ButtonAuto?.Press();
    }
}
