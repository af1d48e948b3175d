namespace Engine;

/// <summary>Dialog for a sample purchase: no money is involved.</summary>
public sealed class PurchaseDialog(string storeId, string orderId) : ChannelDialog
{
    public string StoreId { get; } = storeId;

    public string OrderId { get; } = orderId;

    public void Confirm()
    {
        if (!IsOpen) return;
        Close();
        ProfileCall.Send(ProfileCode.OrderPaid, new() { [ProfileKey.Order] = OrderId }, (error, _) =>
        {
            if (error.Length == 0) ChannelSdk.QueueCallback(listener => listener.OnPaySuccess(StoreId, OrderId));
            else ChannelSdk.QueueCallback(listener => listener.OnPayFailed(error));
        });
    }

    public override void Dismiss()
    {
        if (!IsOpen) return;
        Close();
        ChannelSdk.QueueCallback(listener => listener.OnPayFailed("channel.cancelled"));
    }
}
