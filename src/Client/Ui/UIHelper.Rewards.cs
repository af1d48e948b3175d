namespace Client;

// Rewards and purchases.
public static partial class UIHelper
{
    public static void ShowRewards(IReadOnlyCollection<Reward> rewards)
    {
        if (rewards.Count == 0) return;
        BlockTouches(TouchBlockTime);
        Window<RewardWnd>.OpenAsync(window => window.BindReward(rewards));
    }

    /// <summary>Buys something in the shop.</summary>
    /// <param name="row">Row of the offer.</param>
    /// <param name="buyType">How the player pays, see <see cref="ShopRules"/>.</param>
    /// <param name="count">Number of pieces.</param>
    /// <param name="bought">Purchases so far, for offers with a limit.</param>
    /// <param name="show">Called with the rewards, to show them.</param>
    public static void Buy(ShopConfig row, int buyType, int count, ShopItemListData? bought, Action<List<Reward>> show) => ChangePlayer(
        EOpCode.RequestBuyItemCmd, new BuyItemRequest(row.Id, buyType, count),
        (player, rewards) => ShopRules.DoBuy(player, bought, row, buyType, count, rewards), show);
}
