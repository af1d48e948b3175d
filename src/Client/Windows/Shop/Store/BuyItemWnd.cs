namespace Client;

/// <summary>Buys one or more pieces of an offer that costs tokens and is limited in number.</summary>
public sealed class BuyItemWnd : WindowComponent
{
    public RewardItem RewardItem = null!;
    public UIText TextTitle = null!, TextName = null!;
    public PriceItem PriceItem = null!;
    public CountSlider CountSlider = null!;

    private ShopItemListData bought = null!;
    private ShopConfig row = null!;

    private GoodsEntry Price => new() { MainType = row.PropCost!.MainType, SubType = row.PropCost.SubType, Number = row.PropCost.Number * CountSlider.Count };

    /// <param name="bought">Purchases so far in the shop that opens this window. What is bought here is added to them.</param>
    /// <param name="row">The offer, which has a price in tokens.</param>
    public void Bind(ShopItemListData bought, ShopConfig row)
    {
        this.bought = bought;
        this.row = row;
        TextName.Text = UIHelper.GetRewardName(row.Goods!.MainType, row.Goods.SubType);
        var affordable = row.PropCost is { Number: > 0 } price ? PlayerManager.Instance.GetPackage().GetItemCount(price.SubType) / price.Number : 0;
        var max = Math.Min(row.Count - bought.CountOf(row.Id), affordable);
        // The slider appears only where there is an amount to choose.
        TextTitle.Key = max > 1 ? "market.buy" : "attempt.buy";
        CountSlider.SetActive(max > 1);
        CountSlider.Bind(count: 1, max);
        OnChangeCount();
    }

    /// <summary>Closes the window. The shop behind it fetches a new record of purchases, while this window still has the old one.</summary>
    public override void ReloadData() => OnClickButtonClose();

    private void OnChangeCount()
    {
        RewardItem.Reward = new Reward(row.Goods!, CountSlider.Count);
        PriceItem.Bind(Price);
    }

    private void OnClickButtonBuy()
    {
        if (!UIHelper.CanPay([Price])) return;
        UIHelper.Buy(row, ShopRules.WithItems, CountSlider.Count, bought, rewards =>
        {
            UIHelper.ShowRewards(rewards);
            OnClickButtonClose();
        });
    }
}
