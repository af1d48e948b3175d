namespace Client;

/// <summary>A chest for the tasks of the first days, which shows its best reward.</summary>
public sealed class UISevenTaskChestItem : UIView
{
    /// <summary>The first is shown while the chest can be opened, the second afterwards. The badge appears with the first.</summary>
    public UIElement ImageAlram = null!, ImageReceived = null!, Nofify = null!;
    public RewardItem RewardItem = null!;
    public UIText TextExp = null!;

    public UIEvent PointerClick = new();

    public bool IsReady => ImageAlram.Object.Active;

    public void Bind(SevenTaskChestConfig row, int points, int claimed)
    {
        var isClaimed = RandomUtil.HasBit(claimed, row.Id);
        if (row.Rewards is [var first, ..]) RewardItem.ShowGift(first, isClaimed);
        TextExp.Text = $"{row.PointsNeeded}";
        ImageReceived.SetActive(isClaimed);
        ImageAlram.SetActive(!isClaimed && points >= row.PointsNeeded);
        Nofify.SetActive(IsReady);
        RewardItem.ShowToolTip = !IsReady;
    }

    private void OnClickReward() => PointerClick.Raise(Object);
}
