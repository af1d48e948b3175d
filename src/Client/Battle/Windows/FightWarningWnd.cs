namespace Client;

/// <summary>A band across the screen that warns of a boss or another danger.</summary>
public sealed class FightWarningWnd : WindowComponent
{
    private const float DisplayTime = 5;

    public UIText TextWarning = null!;

    private bool isAboutBoss, wasBossThere;

    public override void Init()
    {
        base.Init();
        // While the battle is paused the warning is hidden, and its time stands still too.
        if (BattlePause.IsHeld) this.HideCanvasGroup();
        Tweens.Call(DisplayTime, () => Window<FightWarningWnd>.Close()).On(TweenClock.Manual).Id(this);
    }

    /// <param name="type">A value of <see cref="EFightWarning"/>.</param>
    public void Bind(int type)
    {
        var warning = (EFightWarning)type;
        if (Enum.IsDefined(warning)) TextWarning.Key = $"warning.{type}";
        isAboutBoss = warning is EFightWarning.Boss or EFightWarning.Fury;
        // A furious boss was there when the warning was sent, even if he has fallen while this window was loading.
        wasBossThere = warning == EFightWarning.Fury;
        AudioPoolManager.Instance.PlaySound(warning == EFightWarning.Boss ? "snd/warning" : "snd/danger");
    }

    /// <summary>Closes the warning of a boss when he has fallen. While he has not appeared yet, the warning stays.</summary>
    protected override void WhenFrame(float delta)
    {
        if (!isAboutBoss) return;
        var isBossThere = EntityManager.Instance.FindBoss() is not null;
        if (wasBossThere && !isBossThere) Window<FightWarningWnd>.Close();
        wasBossThere = isBossThere;
    }
}
