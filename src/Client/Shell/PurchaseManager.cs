namespace Client;

/// <summary>Buys what is sold for money: an order from the server, paid for through the channel.</summary>
public sealed class PurchaseManager : Singleton<PurchaseManager>
{
    /// <summary>What the windows put on their buttons. Nothing without such a product.</summary>
    public string GetPriceText(string productId)
    {
        var product = RechargeConfigTable.Instance.GetAll().FirstOrDefault(row => row.ProductId == productId);
        return product is null ? "-" : $"${product.Price:0.00}";
    }

    /// <summary>A gift that costs no money needs no payment either.</summary>
    public void TakeFree(string productId) => Ask(
        EOpCode.RequestOrderCmd, new OrderRequest(productId, SDKManager.Instance.GetUid(), SDKManager.Instance.GetChannelCode(), "", ""),
        static reply => PaymentWnd.Deliver(reply.Get<PurchaseResult>()));

    public void Buy(string productId)
    {
        UIHelper.ShowRequestIndicator();
        var order = new CheckOrderRequest(productId, SDKManager.Instance.GetUid(), SDKManager.Instance.GetChannelCode());
        ClientNetworkManager.Instance.SendRequest(EOpCode.RequestCheckOrderCmd, order, (error, reply) =>
        {
            UIHelper.HideRequestIndicator();
            if (error != "") UIHelper.ShowError(error);
            else if (reply.Get<string>() is { } orderId) SDKManager.Instance.Pay(productId, orderId);
        });
    }
}
