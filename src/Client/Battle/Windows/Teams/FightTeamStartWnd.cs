namespace Client;

/// <summary>Three, two, one: heroes who fight each other begin together.</summary>
public sealed class FightTeamStartWnd : DecisionWnd
{
    private const float Step = 0.65f;

    public UIText TextCount = null!, TextGoal = null!;

    private int left = 4;

    public override EWindowOrder OrderLayer => EWindowOrder.Message;

    public override void Init()
    {
        base.Init();
        TextGoal.Key = $"team.goal.{LevelContext.StageId}";
        Tweens.Call(Step, Count).Loops(-1).On(TweenClock.Unscaled).Id(this);
    }

    private void Count()
    {
        // Whoever looks away, or chooses a card, or whether he wants to leave, is not ready.
        if (Device.IsMinimised || Window<MessageWnd>.Exist || Window<MagicSelectWnd>.Instance is { HasChoice: true }) return;
        if (left == 0)
        {
            Window<FightTeamStartWnd>.Close(true);
            return;
        }
        left--;
        TextGoal.SetActive(LevelTraits.Now.IsSteered);
        TextCount.Text = left > 0 ? $"{left}" : LanguageManager.Instance.GetValue("team.start");
        TextCount.Tone = left > 0 ? "blue" : "gold";
        TextCount.RestartTweens();
        AudioPoolManager.Instance.PlaySound(left > 0 ? "snd/countdown" : "snd/start");
    }
}
