namespace Client;

/// <summary>Presses a button for the player when he has not done so after some seconds.</summary>
public sealed class UIAutoClick : Component
{
    private const int Seconds = 10;

    public UIButton? ButtonAuto;
    public UIText TextAuto = null!;

    protected override void WhenEnabled()
    {
        Tweens.Kill(this);
        Tweens.Value(Seconds, 0, Seconds, Show).Id(this);
    }

    protected override void WhenDisabled() => Tweens.Kill(this);

    private void Show(int left)
    {
        TextAuto.Text = LanguageManager.Instance.LanguageFormat("ui.auto", left);
        if (left > 0) return;
        Tweens.Kill(this);
        ButtonAuto?.Press();
    }
}
