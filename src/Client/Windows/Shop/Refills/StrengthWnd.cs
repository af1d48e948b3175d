namespace Client;

/// <summary>New energy: a little for a video, a little for gems, and only so often a day.</summary>
public sealed class StrengthWnd : WindowComponent
{
    private const int ForVideo = 3020, ForGems = 3010;

    public UIElement Root = null!;
    public UIText TextRewardAd = null!, TextRewardItem = null!, TextCountAd = null!, TextCountItem = null!;
    public PriceItem PriceItem = null!;
    public UIButton ButtonAd = null!, ButtonItem = null!;

    private ShopItemListData bought = new();

    public override EWindowOrder OrderLayer => EWindowOrder.Message;

    public override void Init()
    {
        base.Init();
        AskFirst<ShopItemListData>(Root, EOpCode.RequestShopItemListDataCmd, new ShopItemListDataRequest(), answer =>
        {
            bought = answer;
            if (ShopConfigTable.Instance.Get(ForGems)?.Price is { } price) PriceItem.Bind(price);
            UpdateState();
        });
    }

    private void UpdateState()
    {
        Show(ForVideo, TextRewardAd, TextCountAd, ButtonAd);
        Show(ForGems, TextRewardItem, TextCountItem, ButtonItem);
    }

    private void Show(int id, UIText reward, UIText count, UIButton button)
    {
        if (ShopConfigTable.Instance.Get(id) is not { Goods: { } goods } row) return;
        var left = row.Count - bought.CountOf(id);
        reward.Text = $"+{UIHelper.FormatNumber(goods.Number)}";
        count.Text = LanguageManager.Instance.LanguageFormat("energy.left", left, row.Count);
        button.Interactable = left > 0;
    }

    private void OnClickButtonAd() => AdManager.Instance.ShowRewardedAd(() => Buy(ForVideo));

    private void OnClickButtonItem() => Buy(ForGems);

    private void Buy(int id)
    {
        if (ShopConfigTable.Instance.Get(id) is not { Goods: { } goods } row) return;
        Spend(row.Price is { } price ? [price] : [], EOpCode.RequestBuyItemCmd, new BuyItemRequest(id, 0, 1), player =>
        {
            bought.Add(id, 1);
            if (row.Price is { } paid) ResourceRules.Consume(player, [paid]);
            UIHelper.TakeRewards([new Reward(goods)]);
            if (!IsDestroyed) UpdateState();
        });
    }
}
