namespace Client;

/// <summary>Buys products for real money: the server makes the order, and the channel takes the payment.</summary>
public sealed class PurchaseManager : Singleton<PurchaseManager>
{
    /// <summary>Returns the price as it is shown on buttons, or a dash if there is no such product.</summary>
    public string GetPriceText(string productId)
    {
        var product = RechargeConfigTable.Instance.GetAll().FirstOrDefault(row => row.ProductId == productId);
        return product is null ? "-" : $"${product.Price:0.00}";
    }

    /// <summary>Orders a free product, which needs no payment.</summary>
    public void TakeFree(string productId) =>
        PaymentWnd.Deliver(new OrderRequest(productId, SDKManager.Instance.GetUid(), SDKManager.Instance.GetChannelCode(), OrderId: "", Extra: ""));

    public void Buy(string productId) => QueryServer(
        EOpCode.RequestCheckOrderCmd, new CheckOrderRequest(productId, SDKManager.Instance.GetUid(), SDKManager.Instance.GetChannelCode()), reply =>
        {
            if (reply.Get<string>() is { } orderId) SDKManager.Instance.Pay(productId, orderId);
        });
}
