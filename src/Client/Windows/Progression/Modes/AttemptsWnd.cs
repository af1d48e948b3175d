namespace Client;

/// <summary>The start page of a mode that can be played a few times a day. The player can get further attempts, or skip a battle.</summary>
public abstract class AttemptsWnd(BattleMode mode) : ActivityPageWnd
{
    private static readonly Vector4 UsedUpColour = new(1, 0.56f, 0.46f, 1);

    public UIText TextCount = null!;

    protected BattleMode Mode => mode;

    protected ActivityStateData Attempts => StateOf(mode.AttemptActivity);

    public override void OnRefresh() => ShowStates();

    protected override void ShowStates() =>
        ShowAttempts(TextCount, Attempts.Left, BattleRules.AttemptsPerDay(mode.AttemptActivity, Player.RechargeRecords));

    public static void ShowAttempts(UIText text, int left, int perDay)
    {
        text.Text = LanguageManager.Instance.LanguageFormat("mode.attempts", left, perDay);
        text.Colour = left < 1 ? UsedUpColour : QualityColors.DefaultWhite;
    }

    /// <summary>Uses up an attempt, and then starts the battle with the given action.</summary>
    protected void SpendAttempt(Action then)
    {
        if (!HasAttempt()) return;
        var attempts = Attempts;
        ChangePlayer(
            EOpCode.RequestRewardActivityCmd, new RewardActivityRequest(mode.AttemptActivity, Param: 1, []),
            _ => BattleRules.DoSpendAttempt(attempts),
            () =>
            {
                if (!IsDestroyed) then();
            });
    }

    protected void Sweep(int stage)
    {
        // Where attempts are for sale, the card comes first: nobody should pay for a sweep that he cannot make.
        if (mode.PurchaseType > 0 && !BattleEntry.CheckCard()) return;
        if (HasAttempt()) BattleEntry.Sweep(stage, Attempts);
    }

    /// <summary>Whether the player has an attempt left. If not, opens the window in which he can get another one.</summary>
    protected virtual bool HasAttempt()
    {
        if (Attempts.Left > 0) return true;
        Window<TimeCostWnd>.OpenAsync(window => window.BindTimeCostType(mode.PurchaseType, Attempts));
        return false;
    }
}
