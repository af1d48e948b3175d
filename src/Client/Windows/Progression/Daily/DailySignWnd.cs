namespace Client;

/// <summary>The daily calendar, which starts again after its last day: gifts, and chests on the way. A video gives a day's gift once more.</summary>
public sealed class DailySignWnd : ActivityPageWnd
{
    public UISlider SliderExp = null!;
    public UIText TextExp = null!;
    public UIDailyChestItem UIDailyChestItem = null!;
    public DailySignItem[] DailySignItems = null!;

    private static ActivityStateData Days => StateOf(ActivityType.DailySign);

    /// <summary>The chests. Their value is the number of days on which the player has signed in.</summary>
    private static ActivityStateData Chests => StateOf(ActivityType.DailySignChest);

    protected override void ShowStates()
    {
        TextExp.Text = LanguageManager.Instance.LanguageFormat("sign.count", Chests.Value);
        var chests = DailySignChestConfigTable.Instance.GetAll();
        SliderExp.Max = chests[^1].Day;
        SliderExp.Value = Chests.Value;
        UIDailyChestItem.Fill(chests, (chest, row) =>
        {
            chest.Bind(id: row.Day, row.Rewards, need: row.Day, have: Chests.Value, Chests.ClaimedMask);
            chest.StandOver(SliderExp, row.Day);
        });
        foreach (var (cell, row) in DailySignItems.Zip(DailySignConfigTable.Instance.GetAll())) cell.Bind(row, Days);
    }

    private void OnClickButtonReward(DailySignItem day)
    {
        var gift = day.Config.Day;
        if (GiftRules.CheckClaim(Player, Days, gift) != Refusal.None) return;
        if (GiftRules.NeedsVideo(Days, gift)) AdManager.Instance.ShowRewardedAd(() => Claim(ActivityType.DailySign, gift));
        else Claim(ActivityType.DailySign, gift);
    }

    private void OnClickButtonChest(UIDailyChestItem chest)
    {
        if (chest.IsReady) Claim(ActivityType.DailySignChest, chest.Id);
        else if (!chest.IsClaimed) chest.Explain();
    }
}
