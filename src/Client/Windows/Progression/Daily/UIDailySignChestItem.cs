/*
 * Shows a chest in one of three states, which Bind derives from the day's row and the activity
 * state. A click is passed on through PointerClick in any state, without a check here.
 */
namespace Client;

/// <summary>A chest over the bar of a calendar: shut, ready, or open and empty.</summary>
public sealed class UIDailySignChestItem : UIView
{
    public UIElement ChestClose = null!, ChestReceived = null!, ChestOpen = null!;
    public UIText TextExp = null!;

    public UIEvent PointerClick = new();

    [NotCopied] public SignConfig Config { get; private set; } = null!;

    public void Bind(SignConfig row, ActivityStateData state)
    {
        Config = row;
        TextExp.Text = $"{row.Day}";
        var (isReached, isClaimed) = (state.Value >= row.Day, RandomUtil.HasBit(state.ClaimedMask, row.Day));
        ChestClose.SetActive(!isReached);
        // ChestReceived stands for a chest that is ready but unclaimed; ChestOpen follows after
        // the claim.
        ChestReceived.SetActive(isReached && !isClaimed);
        ChestOpen.SetActive(isReached && isClaimed);
    }

    protected override void WhenClicked(PointerEvent press) => PointerClick.Raise(Object);
}
