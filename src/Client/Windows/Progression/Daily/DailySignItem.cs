namespace Client;

/// <summary>A day of a calendar that gives its rewards once more for a video.</summary>
public sealed class DailySignItem : SignItem
{
    /// <summary>Shown on the mark of a claimed day, as long as the video can still be watched.</summary>
    public UIElement TextAgain = null!;

    public override void Bind(SignConfig row, ActivityStateData state)
    {
        base.Bind(row, state);
        TextAgain.SetActive(!IsUsedUp(row, state));
    }

    /// <summary>Whether the rewards were claimed, and claimed again for the video.</summary>
    public static bool IsUsedUp(SignConfig row, ActivityStateData state) =>
        RandomUtil.HasBit(state.ClaimedMask, row.Day) && RandomUtil.HasBit(state.ExtraClaimedMask, row.Day);

    protected override bool CanClaim(ActivityStateData state) => IsReached(state) && !IsUsedUp(Config, state);
}
