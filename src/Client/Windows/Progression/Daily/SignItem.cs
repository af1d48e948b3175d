namespace Client;

/// <summary>A day of a calendar: still to come, ready to be signed, or signed.</summary>
public abstract class SignItem : TapCell
{
    public RewardItem[] RewardItem = null!;
    public UIElement ImageSelect = null!, Nofify = null!;
    public UIText TextDay = null!;

    [NotCopied] public SignConfig Config { get; private set; } = null!;

    /// <summary>The day has come, and nobody has signed it yet.</summary>
    public bool IsReady => Nofify.Object.Active;

    protected virtual bool CanClaim(ActivityStateData state) => IsReached(state) && !IsClaimed(state);

    /// <param name="row">The day.</param>
    /// <param name="state">How far the player has come.</param>
    public virtual void Bind(SignConfig row, ActivityStateData state)
    {
        Config = row;
        TextDay.Text = LanguageManager.Instance.LanguageFormat("sign.day", row.Day);
        var isReady = IsReached(state) && !IsClaimed(state);
        this.Style = isReady ? "today" : "card";
        Nofify.SetActive(isReady);
        ImageSelect.SetActive(IsReached(state) && IsClaimed(state));
        for (var i = 0; i < RewardItem.Length; i++)
        {
            RewardItem[i].SetActive(i < row.Rewards.Count);
            if (i < row.Rewards.Count) RewardItem[i].Reward = new Reward(row.Rewards[i]);
            // What cannot be taken can at least be looked at.
            RewardItem[i].ShowToolTip = !CanClaim(state);
        }
    }

    protected bool IsReached(ActivityStateData state) => state.Value >= Config.Day;

    protected bool IsClaimed(ActivityStateData state) => RandomUtil.HasBit(state.ClaimedMask, Config.Day);

    private void OnClickReward() => PointerClick.Raise(Object);
}
