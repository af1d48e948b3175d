namespace Client;

/// <summary>An offer of a shop, with its price and the number of pieces left.</summary>
public sealed class UITeamModeShopItem : UIView
{
    public UIText TextName = null!, TextCount = null!, ImageOff = null!;
    public UIElement ImageClear = null!;
    public UIButton ButtonBuy = null!;
    public RewardItem RewardItem = null!;
    public PriceItem PriceItem = null!;

    /// <summary>Raised when the player presses the button.</summary>
    public UIEvent PointerClick = new();

    /// <summary>Id of the offer. The object is named after it.</summary>
    public int Id => int.Parse(Object.Name);

    /// <param name="id">Id of the offer.</param>
    /// <param name="goods">One piece of the goods.</param>
    /// <param name="price">Price of one piece; null if it is free.</param>
    /// <param name="badge">Text on the badge, such as a discount; empty for none.</param>
    public void Bind(int id, GoodsEntry goods, GoodsEntry? price, string badge)
    {
        Object.Name = $"{id}";
        TextName.Text = UIHelper.GetRewardName(goods.MainType, goods.SubType);
        RewardItem.Reward = new Reward(goods);
        PriceItem.SetActive(price is not null);
        if (price is not null) PriceItem.Bind(price);
        ImageOff.Text = badge;
        ImageOff.SetActive(badge != "");
    }

    public void ShowLeft(int left, int max)
    {
        TextCount.Text = $"{left}/{max}";
        ButtonBuy.SetActive(left > 0);
        ImageClear.SetActive(left < 1);
    }

    private void OnClickButtonBuy() => PointerClick.Raise(Object);
}
