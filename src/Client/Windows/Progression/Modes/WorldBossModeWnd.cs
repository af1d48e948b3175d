namespace Client;

/// <summary>Five giants who threaten the world, and the ranking of those who have hurt them most.</summary>
public sealed class WorldBossModeWnd() : ModeStagesWnd(BattleMode.WorldBoss, "boss", "red")
{
    public override void Init()
    {
        base.Init();
        Extras.SetActive(true);
    }

    /// <summary>Here nobody can buy another attempt.</summary>
    protected override bool HasAttempt()
    {
        if (Attempts.Value > 0) return true;
        Tip(Refusal.GiantsRest);
        return false;
    }

    /// <summary>The server says which of them it is.</summary>
    protected override void OnClickButtonChallenge(UIGoldModeItem stage) =>
        AskOnce(EOpCode.RequestRewardActivityCmd, new RewardActivityRequest(ActivityType.WorldBossMode, stage.StageIdent, []), reply =>
        {
            if (!IsDestroyed && reply.Get<ReturnIntoWorldBoss>() is { } giant) BattleEntry.Start(giant.StageIdent);
        });

    protected override void OnClickButtonRank() => RankWnd.OpenFrom<RankWorldBossWnd>(this);

    protected override void OnClickButtonInfo() => Window<RuleWnd>.OpenAsync(static window => window.BindRule("boss.rules"));
}
