namespace Client;

/// <summary>A band across the battle that tells of what comes.</summary>
public sealed class FightWarningWnd : WindowComponent
{
    private const float Stay = 5;
    private const int Boss = 1, Last = 9;

    public UIText TextWarning = null!;

    public override void Init()
    {
        base.Init();
        // In the time of the battle: while that is paused, nobody sees it.
        if (BattlePause.IsHeld) this.HideCanvasGroup();
        Tweens.Call(Stay, () => Window<FightWarningWnd>.Close(true)).On(TweenClock.Manual).Id(this);
    }

    /// <param name="type">1 to 9.</param>
    public void Bind(int type)
    {
        if (type is >= Boss and <= Last) TextWarning.Key = $"warning.{type}";
        AudioPoolManager.Instance.PlaySound(type == Boss ? "snd/warning" : "snd/danger");
    }
}
