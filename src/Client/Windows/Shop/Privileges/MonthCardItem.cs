namespace Client;

/// <summary>A card that gives something at once and something every day.</summary>
public sealed class MonthCardItem : UIView
{
    public UIText TextName = null!, State = null!, TextReceived = null!, ButtonBuy = null!;
    public UIElement ButtonReward = null!;
    public RewardItem First = null!, Daily = null!;

    /// <summary>The player buys it, or claims what it gives today.</summary>
    public UIEvent PointerClick = new();

    [NotCopied] public ActivityType Activity { get; private set; }

    public RechargeConfig Row => RechargeConfigTable.Instance.Get(ActivityConfigTable.Instance.Get((int)Activity)!.RechargeId)!;

    public bool IsBought => ButtonBuy.Object is { Active: false };

    /// <param name="activity">Counts its days.</param>
    /// <param name="isBought">Whether it works now.</param>
    /// <param name="state">Of today.</param>
    /// <param name="left">How long it still works; none for ever.</param>
    public void Bind(ActivityType activity, bool isBought, ActivityState state, TimeSpan? left)
    {
        Activity = activity;
        var texts = LanguageManager.Instance;
        TextName.Text = texts.GetValue(Row.ProductName);
        State.Text = !isBought ? texts.GetValue("card.idle") : left is { } time ? TimeHelper.ConvertToShortDHMS((int)time.TotalSeconds) : texts.GetValue("card.active");
        ButtonBuy.Text = PurchaseManager.Instance.GetPriceText(Row.ProductId);
        ButtonBuy.SetActive(!isBought);
        ButtonReward.SetActive(isBought && state == ActivityState.Finished);
        TextReceived.SetActive(isBought && state == ActivityState.Received);
        TextReceived.Text = texts.LanguageFormat("offer.next", TimeHelper.ConvertToShortDHMS((int)TimeHelper.UntilTomorrow.TotalSeconds));
        First.Fill(Row.FirstRewards, static (cell, goods) => cell.Reward = new Reward(goods));
        Daily.Fill(Row.DailyRewards, static (cell, goods) => cell.Reward = new Reward(goods));
    }

    private void OnClickButton() => PointerClick.Raise(Object);
}
