/*
 * Binds three cells to the player's purchase records and the states of their activities. A tap
 * then claims or buys, depending on the IsBought that the last Bind left in the cell.
 */
namespace Client;

/// <summary>Sells three cards with daily rewards: one spares the player all videos for 30 days, the other two never expire.</summary>
public sealed class MonthCardWnd : ActivityPageWnd
{
    public MonthCardItem MonthCard = null!, HighMonthCard = null!, PermanentMonthCard = null!;

    public override bool HasHalfScreen => true;

    protected override void ShowStates()
    {
        var bought = Player.RechargeRecords;
        // A null time makes an active card show its fixed text instead of a countdown.
        MonthCard.Bind(ActivityType.MonthCard, bought.HasMonthOrVipCard, StateOf(ActivityType.MonthCard).State, left: null);
        PermanentMonthCard.Bind(ActivityType.PermanentMonthCard, bought.HasPermanentMonthCard, StateOf(ActivityType.PermanentMonthCard).State, left: null);
        HighMonthCard.Bind(ActivityType.HighMonthCard, bought.IsHighMonthCardActive, StateOf(ActivityType.HighMonthCard).State, bought.HighMonthCardLeft);
    }

    private void OnClickCard(MonthCardItem card)
    {
        if (card.IsBought) Claim(card.Activity, gift: 0);
        else PurchaseManager.Instance.Buy(card.Row.ProductId);
    }
}
