namespace Client;

/// <summary>A day of a calendar: still to come, ready to be claimed, or claimed.</summary>
public abstract class SignItem : TapCell
{
    public RewardItem[] RewardItem = null!;

    /// <summary>The mark of a day that was claimed, and of one that can be.</summary>
    public UIElement ImageSelect = null!, Nofify = null!;
    public UIText TextDay = null!;

    [NotCopied] public SignConfig Config { get; private set; } = null!;

    /// <summary>Whether the day has come and was not claimed yet.</summary>
    public bool IsReady => Nofify.Object.Active;

    protected virtual bool CanClaim(ActivityStateData state) => IsReached(state) && !IsClaimed(state);

    /// <param name="row">The day and its rewards.</param>
    /// <param name="state">The days that have come, and those that were claimed.</param>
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
            if (i < row.Rewards.Count) RewardItem[i].ShowGift(row.Rewards[i], IsClaimed(state));
            // A tap claims the day. Where that is not possible, it explains the reward instead.
            RewardItem[i].ShowToolTip = !CanClaim(state);
        }
    }

    protected bool IsReached(ActivityStateData state) => state.Value >= Config.Day;

    protected bool IsClaimed(ActivityStateData state) => RandomUtil.HasBit(state.ClaimedMask, Config.Day);

    private void OnClickReward() => PointerClick.Raise(Object);
}
