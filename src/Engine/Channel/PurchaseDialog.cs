namespace Engine;

/// <summary>Dialog for a sample purchase: no money is involved.</summary>
public sealed class PurchaseDialog(string storeId, string orderId) : ChannelDialog
{
    /// <summary>Number of times that the payment is reported to a server that does not answer.</summary>
    private const int MaxReports = 3;

    private int reports;

    public string StoreId { get; } = storeId;

    public string OrderId { get; } = orderId;

    public void Confirm()
    {
        if (!IsOpen) return;
        Close();
        Report();
    }

    public override void Dismiss()
    {
        if (!IsOpen) return;
        Close();
        ChannelSdk.QueueCallback(listener => listener.OnPayFailed("channel.cancelled"));
    }

    /// <summary>Reports the payment. If the answer is lost, the server may have noted it already, so the report is repeated.</summary>
    private void Report() => ProfileCall.Send(ProfileCode.OrderPaid, new() { [ProfileKey.Order] = OrderId }, (error, _) =>
    {
        if (error == "") ChannelSdk.QueueCallback(listener => listener.OnPaySuccess(StoreId, OrderId));
        else if (error == ProfileCall.Unreachable && ++reports < MaxReports) Report();
        else ChannelSdk.QueueCallback(listener => listener.OnPayFailed(error));
    });
}
