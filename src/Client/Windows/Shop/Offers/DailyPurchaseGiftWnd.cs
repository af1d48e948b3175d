namespace Client;

/// <summary>Gifts for each day, week and month: one is free, one costs a video, one costs money. Players who buy on several days also get chests.</summary>
public sealed class DailyPurchaseGiftWnd : ActivityPageWnd
{
    private const int DayTab = 0, WeekTab = 1, ShownChests = 3;

    public UIToggle[] Tabs = null!;
    public UIElement[] Nofify = null!;
    public UIText TextTime = null!, TextExp = null!;
    public UISlider SliderExp = null!;
    public UIDailyChestItem UIDailyChestItem = null!;
    public UIDailyPurchaseGiftItem UIDailyPurchaseGiftItem = null!;

    private int tab;

    public override bool HasHalfScreen => true;

    private static RechargeRecords Purchases => Player.RechargeRecords;

    /// <summary>The chests. Their value is the number of days on which the player has bought something.</summary>
    private static ActivityStateData State => StateOf(ActivityType.DailyPurchaseGift);

    public override void Init()
    {
        base.Init();
        ShowTime();
        Tweens.Call(1, ShowTime).Loops(-1).On(TweenClock.Unscaled).Id(this);
    }

    public override void OnRefresh()
    {
        for (var i = 0; i < Tabs.Length; i++)
        {
            Tabs[i].IsOn = i == tab;
            Nofify[i].SetActive(RechargeConfigTable.Instance.Get(OfferIds.Gifts[i].Free) is { } free && !Purchases.IsTaken(free));
        }
        UIDailyPurchaseGiftItem.Fill(OfferIds.Gifts[tab].All.Select(id => RechargeConfigTable.Instance.Get(id)).OfType<RechargeConfig>(), (cell, row) =>
            cell.Bind(row, forVideo: row.Id == OfferIds.Gifts[tab].ForVideo, Purchases.IsTaken(row)));
    }

    /// <summary>Shows three chests, beginning with the first that is not claimed yet.</summary>
    protected override void ShowStates()
    {
        var rows = DailyPurchaseGiftSignConfigTable.Instance.GetAll();
        var next = rows.FindIndex(row => !RandomUtil.HasBit(State.ClaimedMask, row.Day));
        var first = Math.Max(0, Math.Min(next < 0 ? rows.Count : next, rows.Count - ShownChests));
        var shown = rows.Skip(first).Take(ShownChests).ToList();
        TextExp.Text = LanguageManager.Instance.LanguageFormat("gifts.days", State.Value);
        // The bar counts chests, not days, so that they are evenly spaced.
        SliderExp.Value = shown.Count(row => State.Value >= row.Day || RandomUtil.HasBit(State.ClaimedMask, row.Day));
        UIDailyChestItem.Fill(shown.Index(), (chest, gift) =>
        {
            chest.Bind(id: gift.Item.Day, gift.Item.Rewards, need: gift.Item.Day, have: State.Value, State.ClaimedMask);
            chest.StandOver(SliderExp, gift.Index + 1);
        });
    }

    private void ShowTime()
    {
        var now = TimeHelper.ServerDateTime;
        // Weeks and months are meant to end one second before midnight, unlike days.
        var end = tab switch
        {
            DayTab => now.Date.AddDays(1),
            WeekTab => TimeHelper.GetNextWeek(now).AddSeconds(-1),
            _ => TimeHelper.NextMonth.AddSeconds(-1),
        };
        TextTime.Text = TimeHelper.ConvertToShortDHMS((int)(end - now).TotalSeconds);
    }

    private void OnClickTab(int chosen)
    {
        tab = chosen;
        OnRefresh();
        ShowTime();
    }

    private void OnClickButtonChest(UIDailyChestItem chest)
    {
        if (chest.IsReady) Claim(ActivityType.DailyPurchaseGift, chest.Id);
        else if (!chest.IsClaimed) chest.Explain();
    }
}
