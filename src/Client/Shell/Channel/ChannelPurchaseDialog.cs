namespace Client;

/// <summary>A sample purchase: says what it would cost.</summary>
public sealed class ChannelPurchaseDialog : UIView
{
    public UIText TextPrice = null!;

    private static PurchaseDialog? Dialog => ChannelSdk.Dialog as PurchaseDialog;

    protected override void WhenCreated() => TextPrice.Text = PurchaseManager.Instance.GetPriceText(Dialog?.StoreId ?? "");

    private void OnClickButtonPay() => Dialog?.Confirm();

    private void OnClickButtonClose() => Dialog?.Dismiss();
}
