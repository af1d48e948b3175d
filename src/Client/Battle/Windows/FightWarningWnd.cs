namespace Client;

/// <summary>A band across the screen that warns of a boss or another danger.</summary>
public sealed class FightWarningWnd : WindowComponent
{
    private const float DisplayTime = 5;
    private const int Boss = 1, Fury = 9, Last = 9;

    public UIText TextWarning = null!;

    private bool isAboutBoss, wasBossThere;

    public override void Init()
    {
        base.Init();
        // While the battle is paused the warning is hidden, and its time stands still too.
        if (BattlePause.IsHeld) this.HideCanvasGroup();
        Tweens.Call(DisplayTime, () => Window<FightWarningWnd>.Close()).On(TweenClock.Manual).Id(this);
    }

    /// <param name="type">Kind of warning, from 1 (a boss) to 9.</param>
    public void Bind(int type)
    {
        if (type is >= Boss and <= Last) TextWarning.Key = $"warning.{type}";
        isAboutBoss = type is Boss or Fury;
        // A furious boss may have fallen while this window was loading.
        wasBossThere = type == Fury;
        AudioPoolManager.Instance.PlaySound(type == Boss ? "snd/warning" : "snd/danger");
    }

    /// <summary>Nobody is warned of a boss who has fallen. The first warning comes before the boss does.</summary>
    protected override void WhenFrame(float delta)
    {
        if (!isAboutBoss) return;
        var isBossThere = EntityManager.Instance.FindBoss() is not null;
        if (wasBossThere && !isBossThere) Window<FightWarningWnd>.Close();
        wasBossThere = isBossThere;
    }
}
