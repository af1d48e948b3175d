namespace Client;

// What windows give.
public static partial class UIHelper
{
    /// <summary>Gives the player what the server has given him, and shows it.</summary>
    public static void TakeRewards(IReadOnlyList<Reward> rewards)
    {
        ShowRewards(rewards);
        ResourceRules.ApplyRewards(PlayerManager.Instance.PlayerData, rewards);
    }

    /// <summary>Shows what a table promises, before a rule gives it: afterwards every hero in it would be one whom the player has already.</summary>
    public static void ShowRewards(IEnumerable<GoodsEntry> goods) =>
        ShowRewards([.. goods.Select(one => ResourceRules.Expect(PlayerManager.Instance.PlayerData, new Reward(one)))]);

    public static void ShowRewards(IReadOnlyCollection<Reward> rewards)
    {
        if (rewards.Count == 0) return;
        StopTouches(Glance);
        Window<RewardWnd>.OpenAsync(window => window.BindReward(rewards));
    }

    /// <summary>Buys in the shop.</summary>
    /// <param name="row">Sells it.</param>
    /// <param name="buyType">How it is paid, see <see cref="ShopRules"/>.</param>
    /// <param name="count">How many pieces.</param>
    /// <param name="bought">Counts what is sold only so often.</param>
    /// <param name="done">Shows what the player has got.</param>
    public static void Buy(ShopConfig row, int buyType, int count, ShopItemListData? bought, Action<List<Reward>> done) =>
        Ask(EOpCode.RequestBuyItemCmd, new BuyItemRequest(row.Id, buyType, count), reply =>
        {
            var found = reply.Get<List<Reward>>() ?? [];
            Follow(ShopRules.DoBuy(PlayerManager.Instance.PlayerData, bought, row, buyType, count, found));
            done(found);
        });
}
