namespace Client;

/// <summary>Goods with their price, as long as there are some.</summary>
public sealed class UITeamModeShopItem : UIView
{
    public UIText TextName = null!, TextCount = null!, ImageOff = null!;
    public UIElement ImageClear = null!;
    public UIButton ButtonBuy = null!;
    public RewardItem RewardItem = null!;
    public PriceItem PriceItem = null!;

    /// <summary>The player buys it.</summary>
    public UIEvent PointerClick = new();

    /// <summary>Of the offer: its object is named after it.</summary>
    public int Id => int.Parse(Object.Name);

    /// <param name="id">Of the offer.</param>
    /// <param name="goods">One piece of them.</param>
    /// <param name="price">Of that piece; none for a gift.</param>
    /// <param name="badge">What is said about the price, or nothing.</param>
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

    public void ShowLeft(int left, int most)
    {
        TextCount.Text = $"{left}/{most}";
        ButtonBuy.SetActive(left > 0);
        ImageClear.SetActive(left < 1);
    }

    private void OnClickButtonBuy() => PointerClick.Raise(Object);
}
