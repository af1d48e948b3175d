/*
 * Shows the offers kept in the player's town data and sells them piece by piece. Fetch replaces
 * them, on opening and reloading or, with isRefresh set, after a rewarded ad. It stores the reply
 * in PlayerManager first, because ShowGoods reads it back through Market. Purchases go through
 * Spend, which takes ShowGoods as a callback to redraw the stock.
 */
namespace Client;

/// <summary>The market of the town: a few offers that change every day, and when the player watches a video.</summary>
public sealed class ShopSellWnd : WindowComponent
{
    private const int PiecesPerOffer = 1;

    public UIElement Root = null!;
    public UIText TextDayTime = null!, ButtonRefesh = null!;
    public UITeamModeShopItem UITeamModeShopItem = null!;

    public override bool HasHalfScreen => true;

    /// <summary>The offers of the day, which the table calls NPCs.</summary>
    private static TownNpcTable Market => PlayerManager.Instance.GetTownData().NpcTable;

    public override void Init()
    {
        base.Init();
        // The content stays hidden until ShowGoods has filled it.
        Root.HideCanvasGroup();
        UpdateDayTime();
        // Repeats every second without end, on the unscaled clock so that the game speed does not
        // affect the countdown.
        Tweens.Call(1, UpdateDayTime).Loops(-1).On(TweenClock.Unscaled).Id(this);
        ReloadData();
    }

    /// <summary>Fetches the offers of the day.</summary>
    public override void ReloadData() => Fetch(isRefresh: false);

    private void UpdateDayTime() =>
        TextDayTime.Text = LanguageManager.Instance.LanguageFormat("market.next", TimeHelper.ConvertToShortDHMS((int)TimeHelper.UntilTomorrow.TotalSeconds));

    /// <param name="isRefresh">Whether to replace the offers by new ones, for which the player has watched a video.</param>
    private void Fetch(bool isRefresh) => ChangePlayer<TownNpcTable>(
        EOpCode.RequestShopSellDataCmd, new ShopSellDataRequest(isRefresh), static (_, _) => Refusal.None,
        market =>
        {
            PlayerManager.Instance.SetTownNpcTable(market);
            if (isRefresh) UIHelper.BlockTouches(UIHelper.TouchBlockTime);
            ShowGoods();
            // The rest runs only while the offers still count as new. The flag is changed before
            // RefreshAll, or the windows would redraw from its old value.
            if (!PromptFlags.IsSellShopNewToday) return;
            PromptFlags.MarkSellShopSeen(isSeen: true);
            WindowManager.RefreshAll();
        });

    private void ShowGoods()
    {
        if (IsDestroyed) return;
        ButtonRefesh.Text = LanguageManager.Instance.LanguageFormat("market.again", Market.RefreshesLeft);
        // Dropping entries without a row or goods is what justifies the null-forgiving operators
        // in the callback.
        UITeamModeShopItem.Fill(Market.Npcs.Where(stock => stock.Value.Config?.Goods is not null), static (cell, stock) =>
        {
            var offer = stock.Value.Config!;
            cell.Bind(stock.Key, offer.Goods!, offer.Price, offer.Discount);
            cell.ShowLeft(stock.Value.Count, PiecesPerOffer);
        });
        Root.ShowCanvasGroup();
    }

    private void OnClickButtonItem(UITeamModeShopItem cell)
    {
        var id = cell.Id;
        // Ignores a tap on an offer that is sold out or no longer in the market.
        if (!Market.Npcs.TryGetValue(id, out var offer) || offer is not { Count: > 0, Config.Goods: { } goods }) return;
        // The rule looks the offer up by id in the player it is given, so it works on that
        // player's data and not on the captured offer.
        Spend(
            ShopRules.PriceOf(offer), EOpCode.RequestShopSellBuyCmd, new ShopSellBuyRequest(id),
            player => ShopRules.DoBuy(player, player.TownData.NpcTable.Npcs.GetValueOrDefault(id)), ShowGoods, rewards: [goods]);
    }

    private void OnClickButtonRefesh()
    {
        // Checked before the ad, so that nobody watches a video without getting new offers.
        if (Market.RefreshesLeft < 1) Tip("market.none");
        else AdManager.Instance.ShowRewardedAd(() => Fetch(isRefresh: true));
    }
}
