/*
 * Init fills in the price and both reward lists, which come from the card's offer. ShowStates then
 * combines two sources: the purchase records tell whether the card is held, and the activity's
 * state whether the reward can be claimed or was received.
 */
namespace Client;

/// <summary>Sells the month card, which gives rewards at once and every day, and lets the player sweep stages that he has won.</summary>
public sealed class VIPCardWnd : ActivityPageWnd
{
    public RewardItem First = null!, Daily = null!;
    public UIText Text_Price = null!, TextReceived = null!;
    public UIElement ButtonBuy = null!, ButtonReward = null!;

    private static ActivityStateData State => StateOf(ActivityType.MonthCard);

    /// <summary>
    /// Found through the activity's RechargeId; both rows must exist, since Init reads the result
    /// without a null check.
    /// </summary>
    private static RechargeConfig Row => RechargeConfigTable.Instance.Get(ActivityConfigTable.Instance.Get((int)ActivityType.MonthCard)!.RechargeId)!;

    public override void Init()
    {
        base.Init();
        Text_Price.Text = PurchaseManager.Instance.GetPriceText(Row.ProductId);
        First.Fill(Row.FirstRewards);
        Daily.Fill(Row.DailyRewards);
    }

    protected override void ShowStates()
    {
        var isBought = Player.RechargeRecords.HasMonthOrVipCard;
        ButtonBuy.SetActive(!isBought);
        // The state alone is not enough: without a card, neither this button nor the text is
        // shown.
        ButtonReward.SetActive(isBought && State.State == ActivityState.Finished);
        TextReceived.SetActive(isBought && State.State == ActivityState.Received);
        // The time left is worked out only when ShowStates runs.
        TextReceived.Text = LanguageManager.Instance.LanguageFormat("offer.next", TimeHelper.ConvertToShortDHMS((int)TimeHelper.UntilTomorrow.TotalSeconds));
    }

    private void OnClickButtonBuy() => PurchaseManager.Instance.Buy(Row.ProductId);

    private void OnClickButtonReward() => Claim(ActivityType.MonthCard, gift: 0);
}
