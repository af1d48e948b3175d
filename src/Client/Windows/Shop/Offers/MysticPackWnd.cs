namespace Client;

/// <summary>Base class of windows for packages that are bought once and give rewards on three days.</summary>
/// <param name="activity">Activity that records which days of the package were claimed.</param>
/// <param name="otherWindow">Name of the window that the arrows open.</param>
public abstract class MysticPackWnd(ActivityType activity, string otherWindow) : ActivityPageWnd
{
    public MysticDayItem[] Days = null!;
    public UIButton ButtonBuy = null!;
    public UIText TextName = null!, TextPrice = null!;

    private static RechargeRecords Purchases => Player.RechargeRecords;

    private RechargeConfig Row => RechargeConfigTable.Instance.Get(ActivityConfigTable.Instance.Get((int)activity)!.RechargeId)!;

    public override void Init()
    {
        base.Init();
        TextName.Key = Row.ProductName;
        TextPrice.Text = PurchaseManager.Instance.GetPriceText(Row.ProductId);
    }

    protected override void ShowStates()
    {
        var today = Purchases.DayOf(Row);
        var claimed = StateOf(activity).ClaimedMask;
        ButtonBuy.SetActive(!Purchases.HasBought(Row.Id));
        foreach (var (cell, gift) in Days.Zip(GiftRules.GiftsOf(activity)))
            cell.Bind(gift.Id, gift.Rewards, today >= gift.Id, RandomUtil.HasBit(claimed, gift.Id));
    }

    private void OnClickButtonReward(MysticDayItem day) => Claim(activity, day.Day);

    private void OnClickButtonBuy() => PurchaseManager.Instance.Buy(Row.ProductId);

    private void OnClickButtonArrow()
    {
        NamedWindow.Open(otherWindow);
        OnClickButtonClose();
    }
}
