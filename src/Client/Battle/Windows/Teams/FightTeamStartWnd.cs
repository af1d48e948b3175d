namespace Client;

/// <summary>Counts down to the start of a battle between heroes.</summary>
public sealed class FightTeamStartWnd : DecisionWnd
{
    private const float StepTime = 0.65f;

    public UIText TextCount = null!, TextGoal = null!;

    /// <summary>Steps until the battle begins: three numbers, and the signal to start.</summary>
    private int stepsLeft = 4;

    public override EWindowOrder OrderLayer => EWindowOrder.Message;

    public override void Init()
    {
        base.Init();
        TextGoal.Key = $"team.goal.{LevelContext.StageId}";
        Tweens.Call(StepTime, Count).Loops(-1).On(TweenClock.Unscaled).Id(this);
    }

    /// <summary>Hides the countdown while the pause window is open, whose buttons it would cover.</summary>
    protected override void WhenFrame(float delta)
    {
        if (Window<FightPauseWnd>.Exist) this.HideCanvasGroup();
        else this.ShowCanvasGroup();
    }

    private void Count()
    {
        // Waits until the player is ready: the game may be minimised or paused, or he may be answering a question or choosing a card.
        if (Device.IsMinimised || Window<FightPauseWnd>.Exist || Window<MessageWnd>.Exist || Window<MagicSelectWnd>.Instance is { HasChoice: true }) return;
        if (stepsLeft == 0)
        {
            Window<FightTeamStartWnd>.Close();
            return;
        }
        stepsLeft--;
        TextGoal.SetActive(LevelTraits.Now.IsSteered);
        TextCount.Text = stepsLeft > 0 ? $"{stepsLeft}" : LanguageManager.Instance.GetValue("team.start");
        TextCount.Tone = stepsLeft > 0 ? "blue" : "gold";
        TextCount.RestartTweens();
        AudioPoolManager.Instance.PlaySound(stepsLeft > 0 ? "snd/countdown" : "snd/start");
    }
}
