namespace Client;

/// <summary>A pack of an event that is sold for real money, as often as the player likes.</summary>
public sealed class EventPackItem : UIView
{
    public UIText TextPrice = null!;
    public RewardItem RewardItem = null!;

    private string product = "";

    public void Bind(RechargeConfig row)
    {
        product = row.ProductId;
        TextPrice.Text = PurchaseManager.Instance.GetPriceText(product);
        RewardItem.Fill(row.Rewards);
    }

    private void OnClickButtonBuy() => PurchaseManager.Instance.Buy(product);
}
