namespace Client;

/// <summary>Base of windows that block all touches and say what the game is waiting for, followed by moving dots.</summary>
public abstract class WaitingWnd : WindowComponent
{
    private const string Dots = "...";

    public UIText TextDesc = null!;

    public override EWindowOrder OrderLayer => EWindowOrder.Indicator;

    public override void Init()
    {
        base.Init();
        Tweens.Value(Dots.Length, 0, 1.5f, hidden => TextDesc.VisibleCharacters = TextDesc.CharacterCount - hidden)
            .Loops(-1).On(TweenClock.Unscaled).Id(this);
    }

    protected void Say(string key) => TextDesc.Text = LanguageManager.Instance.GetValue(key) + Dots;
}
