namespace Client;

/// <summary>A gift that comes back with every new day, week or month.</summary>
public sealed class UIDailyPurchaseGiftItem : UIView
{
    public UIText TextName = null!, ButtonBuy = null!;
    public UIElement ButtonReceived = null!;
    public RewardItem RewardItem = null!;

    public UIEvent PointerClick = new();

    [NotCopied] public RechargeConfig RechargeConfig { get; private set; } = null!;

    public bool IsForVideo { get; private set; }

    public void Bind(RechargeConfig row, bool forVideo, bool isTaken)
    {
        (RechargeConfig, IsForVideo) = (row, forVideo);
        TextName.Text = LanguageManager.Instance.GetValue(row.ProductName);
        ButtonBuy.Text = row.Price > 0 ? PurchaseManager.Instance.GetPriceText(row.ProductId) : LanguageManager.Instance.GetValue("gifts.free");
        ButtonBuy.Picture = forVideo ? "film-projector:snow" : null;
        ButtonBuy.Tone = row.Price > 0 ? "gold" : "green";
        ButtonBuy.SetActive(!isTaken);
        ButtonReceived.SetActive(isTaken);
        RewardItem.Fill(row.Rewards, static (cell, goods) => cell.Reward = new Reward(goods));
    }

    private void OnClickButtonBuy() => PointerClick.Raise(Object);
}
