namespace Client;

/// <summary>The world boss mode: five giants, and the ranking of the players who have done them the most damage.</summary>
public sealed class WorldBossModeWnd() : ModeStagesWnd(BattleMode.WorldBoss, "boss", "red")
{
    public override void Init()
    {
        base.Init();
        Extras.SetActive(true);
    }

    /// <summary>Whether an attempt is left. In this mode no further ones can be bought.</summary>
    protected override bool HasAttempt()
    {
        if (Attempts.Left > 0) return true;
        Tip(Refusal.NoBossAttempts);
        return false;
    }

    /// <summary>Uses up an attempt. The server's answer names the stage that is opened.</summary>
    protected override void OnClickButtonChallenge(UIGoldModeItem stage)
    {
        var attempts = Attempts;
        ChangePlayer<ReturnIntoWorldBoss>(
            EOpCode.RequestRewardActivityCmd, new RewardActivityRequest(ActivityType.WorldBossMode, stage.StageIdent, []),
            (_, _) => BattleRules.DoSpendAttempt(attempts),
            giant =>
            {
                if (!IsDestroyed) BattleEntry.Start(giant.StageIdent);
            });
    }

    protected override void OnClickButtonRank() => RankWnd.OpenFrom<RankWorldBossWnd>(this);

    protected override void OnClickButtonInfo() => Window<RuleWnd>.OpenAsync(static window => window.BindRule("boss.rules"));
}
