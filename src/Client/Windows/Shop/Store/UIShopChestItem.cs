namespace Client;

/// <summary>A chest of the shop. It is opened for a price or with keys, and some chests are free once a day.</summary>
public sealed class UIShopChestItem : UIView
{
    public UIImage ImageIcon = null!;
    public UIText TextName = null!, TextTip = null!;
    public UIButton ButtonFree = null!, ButtonBuy = null!, ButtonBuyMore = null!, ButtonItem = null!;
    public PriceItem PriceItem = null!, PriceItemMore = null!, PropItem = null!;

    private ActivityStateData state = new();
    private ShopConfig? row;

    /// <summary>Whether this is a chest for gold, which is free once a day and bought without a question.</summary>
    private bool IsDaily => state.Id is ActivityType.DailyChestA or ActivityType.DailyChestB;

    /// <param name="shown">Record of what the chest has given.</param>
    public void Bind(ActivityStateData shown)
    {
        state = shown;
        row = ChestDraw.RowOf(state.Id);
        if (row is null) return;
        var texts = LanguageManager.Instance;
        ImageIcon.Load($"icon/chest/{row.Id}");
        TextName.Text = texts.GetValue(row.Name);
        // For chests, ClaimedMask is the number of draws.
        TextTip.Text = texts.GetValue(RandomDropConfigTable.Instance.GetNext(row.Goods!.SubType, state.ClaimedMask)?.Tip);
        ButtonFree.SetActive(IsDaily && GiftRules.HasFreeGift(state));
        var keys = ChestDraw.KeysFor(row);
        Offer(ButtonItem, PropItem, keys);
        Offer(ButtonBuy, PriceItem, keys is null ? row.Price : null);
        Offer(ButtonBuyMore, PriceItemMore, keys is null ? row.TenPrice : null);
    }

    private static void Offer(UIButton button, PriceItem cell, GoodsEntry? price)
    {
        button.SetActive(price is not null);
        if (price is not null) cell.Bind(price);
    }

    private void OnClickButtonFree()
    {
        if (row is not null && ChestDraw.HasRoom(row)) ChestDraw.TakeFree(state.Id, rewards => Open(rewards, next: null));
    }

    /// <param name="buyType">How the player pays, see <see cref="ShopRules"/>.</param>
    private void OnClickButtonBuy(int buyType)
    {
        if (row is null || !ChestDraw.HasRoom(row) || ChestDraw.Of(row, buyType) is not { } draw) return;
        if (IsDaily) Buy(draw);
        else Confirm(LanguageManager.Instance.LanguageFormat("shop.draw", draw.Count, TextName.Text), () => Buy(draw));
    }

    private void Buy(ChestDraw draw)
    {
        if (UIHelper.CanPay([draw.Price])) draw.Buy(rewards => Open(rewards, draw.Row));
    }

    /// <param name="rewards">Contents of the chest.</param>
    /// <param name="next">Row of the shop that sells the next chest; null after a free one.</param>
    private void Open(List<Reward> rewards, ShopConfig? next) => Window<ChestWnd>.OpenAsync(window =>
    {
        window.BindRewards(rewards, next);
        window.BindChest($"model/chest/{row!.Id}", row.Id);
    });
}
