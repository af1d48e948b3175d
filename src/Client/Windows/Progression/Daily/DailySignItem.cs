namespace Client;

/// <summary>A day that gives its rewards once more for a video.</summary>
public sealed class DailySignItem : SignItem
{
    /// <summary>On the mark of a signed day, as long as the video waits.</summary>
    public UIElement ImageAgain = null!;

    public override void Bind(SignConfig row, ActivityStateData state)
    {
        base.Bind(row, state);
        ImageAgain.SetActive(!IsUsedUp(row, state));
    }

    /// <summary>Signed, and the video was watched.</summary>
    public static bool IsUsedUp(SignConfig row, ActivityStateData state) =>
        RandomUtil.HasBit(state.ClaimedMask, row.Day) && RandomUtil.HasBit(state.ExtraClaimedMask, row.Day);

    protected override bool CanClaim(ActivityStateData state) => IsReached(state) && !IsUsedUp(Config, state);
}
