namespace Client;

/// <summary>A gift for every day, again and again, with chests on the way. A video gives the gift of a signed day once more.</summary>
public sealed class DailySignWnd : ActivityPageWnd
{
    public UISlider SliderExp = null!;
    public UIText TextExp = null!;
    public UIDailySignChestItem UIDailySignChestItem = null!;
    public DailySignItem[] DailySignItems = null!;

    private static ActivityStateData Days => StateOf(ActivityType.DailySign);

    private static ActivityStateData Chests => StateOf(ActivityType.DailySignChest);

    protected override void ShowStates()
    {
        TextExp.Text = LanguageManager.Instance.LanguageFormat("sign.count", Chests.Value);
        SliderExp.Value = Chests.Value;
        var bar = ((UIElement)SliderExp.Transform).Size.X;
        UIDailySignChestItem.Fill(DailySignChestConfigTable.Instance.GetAll(), (chest, row) =>
        {
            chest.Bind(row, Chests);
            var place = (UIElement)chest.Transform;
            place.At = place.At with { X = bar * (row.Day / SliderExp.Max - 0.5f) };
        });
        foreach (var (cell, row) in DailySignItems.Zip(DailySignConfigTable.Instance.GetAll())) cell.Bind(row, Days);
    }

    private void OnClickButtonReward(DailySignItem day)
    {
        var state = Days;
        if (state.Value < day.Config.Day || DailySignItem.IsUsedUp(day.Config, state)) return;
        if (RandomUtil.HasBit(state.ClaimedMask, day.Config.Day)) AdManager.Instance.ShowRewardedAd(Take);
        else Take();

        void Take() => Claim(ActivityType.DailySign, day.Config.Day, day.Config.Rewards, ActivityDataManager.Instance.RequestActivityData);
    }

    private void OnClickButtonChest(UIDailySignChestItem chest)
    {
        if (RandomUtil.HasBit(Chests.ClaimedMask, chest.Config.Day)) return;
        if (Chests.Value >= chest.Config.Day) Claim(ActivityType.DailySignChest, chest.Config.Day, chest.Config.Rewards, ActivityDataManager.Instance.RequestActivityData);
        else if (chest.Config.Rewards.Count > 0)
            Window<ItemToolTipWnd>.OpenAsync(tip => tip.BindReward([.. chest.Config.Rewards.Select(goods => new Reward(goods))], chest.Object, 0));
    }
}
