namespace Client;

/// <summary>Counts down to the start of a battle between heroes.</summary>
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
        // Waits until the player is ready: the game may be minimised, or he may be choosing a card or deciding whether to leave.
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
