/*
 * Loads the player's purchase record, then shows what each of two offers gives and how often it
 * can still be bought. Both buttons end in Buy, the video one only through the callback of the
 * rewarded ad. UIHelper.Buy receives the same record that UpdateState reads afterwards, so the
 * counts on display depend on that shared object.
 */
namespace Client;

/// <summary>Sells energy for a video or for gems, each a limited number of times per day.</summary>
public sealed class StrengthWnd : WindowComponent
{
    public UIElement Root = null!;

    /// <summary>Names with "Ad" belong to the energy for a video, those with "Item" to the energy for gems.</summary>
    public UIText TextRewardAd = null!, TextRewardItem = null!, TextCountAd = null!, TextCountItem = null!;

    public PriceItem PriceItem = null!;
    public UIButton ButtonAd = null!, ButtonItem = null!;

    private ShopItemListData bought = new();

    public override EWindowOrder OrderLayer => EWindowOrder.Message;

    public override void Init()
    {
        base.Init();
        LoadData<ShopItemListData>(Root, EOpCode.RequestShopItemListDataCmd, new ShopItemListDataRequest(), answer =>
        {
            bought = answer;
            if (ShopConfigTable.Instance.Get(ShopIds.EnergyForGems)?.Price is { } price) PriceItem.Bind(price);
            UpdateState();
        });
    }

    private void UpdateState()
    {
        Show(ShopIds.EnergyForVideo, TextRewardAd, TextCountAd, ButtonAd);
        Show(ShopIds.EnergyForGems, TextRewardItem, TextCountItem, ButtonItem);
    }

    private void Show(int id, UIText reward, UIText count, UIButton button)
    {
        if (ShopConfigTable.Instance.Get(id) is not { Goods: { } goods } row) return;
        // With a Count of 5 and 2 bought, 3 are left and the button works; with 5 bought, 0 are
        // left and it is disabled.
        var left = row.Count - bought.CountOf(id);
        reward.Text = $"+{UIHelper.FormatNumber(goods.Number)}";
        count.Text = LanguageManager.Instance.LanguageFormat("energy.left", left, row.Count);
        button.Interactable = left > 0;
    }

    private void OnClickButtonAd() => AdManager.Instance.ShowRewardedAd(() => Buy(ShopIds.EnergyForVideo));

    private void OnClickButtonItem() => Buy(ShopIds.EnergyForGems);

    private void Buy(int id)
    {
        // A row without a price gives an empty list, so there is nothing to pay for it.
        if (ShopConfigTable.Instance.Get(id) is not { } row || !UIHelper.CanPay(row.Price is { } price ? [price] : [])) return;
        UIHelper.Buy(row, ShopRules.InMoney, count: 1, bought, rewards =>
        {
            UIHelper.ShowRewards(rewards);
            // The window may be gone when the purchase completes: the rewards are still shown, but
            // its texts are left alone.
            if (!IsDestroyed) UpdateState();
        });
    }
}
