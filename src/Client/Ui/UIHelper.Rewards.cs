namespace Client;

// Rewards and purchases.
public static partial class UIHelper
{
    /// <summary>Shows rewards from the server, and adds them to the local copy of the player.</summary>
    /// <param name="reply">The answer that gives the rewards. If it is repeated, the player has them already, and they are only shown.</param>
    /// <param name="rewards">The rewards, if the answer does not contain them.</param>
    public static void TakeRewards(ResponseMessage reply, IReadOnlyList<Reward>? rewards = null)
    {
        rewards ??= reply.Get<List<Reward>>() ?? [];
        ShowRewards(rewards);
        if (!reply.IsRepeated) ResourceRules.ApplyRewards(PlayerManager.Instance.PlayerData, rewards);
    }

    /// <summary>Shows rewards from a table. Call it before the rule that grants them: a hero whom the player already has is shown as fragments.</summary>
    public static void ShowRewards(IEnumerable<GoodsEntry> goods) =>
        ShowRewards([.. goods.Select(part => ResourceRules.ConvertOwned(PlayerManager.Instance.PlayerData, new Reward(part)))]);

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
