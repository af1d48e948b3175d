namespace Client;

/// <summary>Gold or gems in the shop: for money, for the other ones, or for nothing once a day.</summary>
public sealed class UIShopItem : UIView
{
    public UIText TextReward = null!, TextFirstDouble = null!, ButtonBuy = null!;
    public UIElement Root_Lock = null!, Nofify = null!;
    public PriceItem PriceItem = null!;

    /// <summary>The player takes it.</summary>
    public UIEvent PointerClick = new();

    /// <summary>Its row in the shop, or among the offers for money: it is named after that.</summary>
    public int Id => int.Parse(Object.Name);

    /// <param name="offer">Costs money.</param>
    /// <param name="isFirst">The first purchase gives as much again.</param>
    public void Bind(RechargeConfig offer, bool isFirst)
    {
        var amount = UIHelper.FormatNumber(offer.Rewards[0].Number);
        Show(amount, PurchaseManager.Instance.GetPriceText(offer.ProductId), "gold");
        TextFirstDouble.Text = $"+{amount}";
        TextFirstDouble.SetActive(isFirst);
    }

    public void Bind(GoodsEntry goods, GoodsEntry price)
    {
        Show(UIHelper.FormatNumber(goods.Number), "", "blue");
        PriceItem.Bind(price);
        PriceItem.SetActive(true);
    }

    /// <param name="gift">Of the day.</param>
    /// <param name="isLeft">Whether it can still be taken.</param>
    public void Bind(GoodsEntry gift, bool isLeft)
    {
        Show(UIHelper.FormatNumber(gift.Number), LanguageManager.Instance.GetValue("gifts.free"), "green");
        ButtonBuy.SetActive(isLeft);
        Nofify.SetActive(isLeft);
        Root_Lock.SetActive(!isLeft);
    }

    private void Show(string amount, string price, string tone)
    {
        (TextReward.Text, ButtonBuy.Text) = (amount, price);
        ButtonBuy.Tone = tone;
    }

    private void OnClickButtonBuy() => PointerClick.Raise(Object);
}
