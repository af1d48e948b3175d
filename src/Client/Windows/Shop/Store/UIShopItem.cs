namespace Client;

/// <summary>An amount of gold or gems in the shop. It costs money or the other currency, or is free once a day.</summary>
public sealed class UIShopItem : UIView
{
    public UIText TextReward = null!, TextFirstDouble = null!, ButtonBuy = null!;
    public UIElement Root_Lock = null!, Nofify = null!;
    public PriceItem PriceItem = null!;

    /// <summary>Raised when the player presses the button.</summary>
    public UIEvent PointerClick = new();

    /// <summary>Id of the row in the shop or, if it costs money, of the offer. The object has the id as its name.</summary>
    public int Id => int.Parse(Object.Name);

    /// <param name="offer">The offer, which costs money.</param>
    /// <param name="isFirst">Whether this would be the first purchase, which gives twice the amount.</param>
    public void Bind(RechargeConfig offer, bool isFirst)
    {
        var amount = UIHelper.FormatNumber(offer.Rewards[0].Number);
        Show(amount, PurchaseManager.Instance.GetPriceText(offer.ProductId), "gold");
        TextFirstDouble.Text = $"+{amount}";
        TextFirstDouble.SetActive(isFirst);
    }

    public void Bind(GoodsEntry goods, GoodsEntry price)
    {
        Show(UIHelper.FormatNumber(goods.Number), price: "", "blue");
        PriceItem.Bind(price);
        PriceItem.SetActive(true);
    }

    /// <param name="gift">The free amount of the day.</param>
    /// <param name="isAvailable">Whether the gift can still be taken today.</param>
    public void Bind(GoodsEntry gift, bool isAvailable)
    {
        Show(UIHelper.FormatNumber(gift.Number), LanguageManager.Instance.GetValue("gifts.free"), "green");
        ButtonBuy.SetActive(isAvailable);
        Nofify.SetActive(isAvailable);
        Root_Lock.SetActive(!isAvailable);
    }

    private void Show(string amount, string price, string tone)
    {
        TextReward.Text = amount;
        ButtonBuy.Text = price;
        ButtonBuy.Tone = tone;
    }

    private void OnClickButtonBuy() => PointerClick.Raise(Object);
}
