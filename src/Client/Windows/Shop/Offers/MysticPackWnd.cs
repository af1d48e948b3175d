namespace Client;

/// <summary>A package that is bought once and gives something on three days.</summary>
public abstract class MysticPackWnd(ActivityType activity, string other) : ActivityPageWnd
{
    public MysticDayItem[] Days = null!;
    public UIButton ButtonBuy = null!;
    public UIText TextName = null!, TextPrice = null!;

    private static RechargeRecords Bought => Player.RechargeRecords;

    private RechargeConfig Row => RechargeConfigTable.Instance.Get(ActivityConfigTable.Instance.Get((int)activity)!.RechargeId)!;

    public override void Init()
    {
        base.Init();
        TextName.Text = LanguageManager.Instance.GetValue(Row.ProductName);
        TextPrice.Text = PurchaseManager.Instance.GetPriceText(Row.ProductId);
    }

    protected override void ShowStates()
    {
        var (today, claimed) = (Bought.DayOf(Row), StateOf(activity).ClaimedMask);
        ButtonBuy.SetActive(!Bought.HasBought(Row.Id));
        for (var day = 1; day <= Days.Length; day++) Days[day - 1].Bind(day, RewardsOf(day), today >= day, RandomUtil.HasBit(claimed, day));
    }

    private List<GoodsEntry> RewardsOf(int day) => day switch { 1 => Row.Day1Rewards, 2 => Row.Day2Rewards, _ => Row.Day3Rewards };

    private void OnClickButtonReward(MysticDayItem day)
    {
        var state = StateOf(activity);
        Claim(activity, day.Day, RewardsOf(day.Day), () =>
        {
            state.ClaimedMask = RandomUtil.SetBit(state.ClaimedMask, day.Day);
            if (!IsDestroyed) ShowStates();
        });
    }

    private void OnClickButtonBuy() => PurchaseManager.Instance.Buy(Row.ProductId);

    private void OnClickButtonArrow()
    {
        NamedWindow.Open(other);
        OnClickButtonClose();
    }
}
