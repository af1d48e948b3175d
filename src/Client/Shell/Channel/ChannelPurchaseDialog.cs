namespace Client;

/// <summary>Stands in for a real purchase: shows the price, and lets the player agree or refuse.</summary>
public sealed class ChannelPurchaseDialog : UIView
{
    public UIText TextPrice = null!;

    private static PurchaseDialog? Dialog => ChannelSdk.Dialog as PurchaseDialog;

    protected override void WhenCreated() => TextPrice.Text = PurchaseManager.Instance.GetPriceText(Dialog?.StoreId ?? "");

    private void OnClickButtonPay() => Dialog?.Confirm();

    private void OnClickButtonClose() => Dialog?.Dismiss();
}
