namespace Data;

/// <summary>Rules for buying with gold, gems, keys and tokens: in the shop, in the town's market, and attempts in a mode.</summary>
public static class ShopRules
{
    /// <summary>Ways to pay: with money, with keys or tokens, or the lower price for ten draws together.</summary>
    public const int InMoney = 0, WithItems = 1, TenAtOnce = 2;

    /// <summary>Number of draws that are cheaper when they are bought together.</summary>
    public const int Ten = 10;

    private const int MaxPieces = 1000;

    /// <summary>Why the player cannot buy something, or <see cref="Refusal.None"/>.</summary>
    /// <param name="player">The player who pays.</param>
    /// <param name="bought">What the player has bought already; null where nothing is limited.</param>
    /// <param name="row">The row of what is for sale.</param>
    /// <param name="buyType"><see cref="InMoney"/>, <see cref="WithItems"/> or <see cref="TenAtOnce"/>.</param>
    /// <param name="count">Number of pieces.</param>
    public static string CheckBuy(PlayerData player, ShopItemListData? bought, ShopConfig row, int buyType, int count)
    {
        if (row.Goods is not { } goods || count is < 1 or > MaxPieces) return Refusal.BadRequest;
        if (row.IsTreasure && player.DevelopmentData.PackageData.GetItemByConfigId(goods.SubType) is not null) return Refusal.SoldOut;
        if (row.Count > 0 && bought?.CountOf(row.Id) + count > row.Count) return Refusal.SoldOut;
        if (PriceOf(row, buyType, count) is ({ } price, var times)) return ResourceRules.CheckAfford(player, [price], times);
        // Without a price, the player only gets the energy for watching a video.
        return row.Id == ShopIds.EnergyForVideo && buyType == InMoney ? Refusal.None : Refusal.BadRequest;
    }

    /// <summary>Takes the price and gives the goods that the server has sent: those of a chest are drawn there.</summary>
    public static string DoBuy(PlayerData player, ShopItemListData? bought, ShopConfig row, int buyType, int count, IEnumerable<Reward> rewards)
    {
        if (CheckBuy(player, bought, row, buyType, count) is not Refusal.None and var refusal) return refusal;
        bought?.Add(row.Id, count);
        if (PriceOf(row, buyType, count) is ({ } price, var times)) ResourceRules.Consume(player, [price], times);
        ResourceRules.ApplyRewards(player, rewards);
        return Refusal.None;
    }

    /// <summary>Why the player cannot buy an offer of the town's market, or <see cref="Refusal.None"/>.</summary>
    public static string CheckBuy(PlayerData player, TownNpcData? offer) =>
        offer is not { Count: > 0, Config.Goods: not null } ? Refusal.SoldOut : ResourceRules.CheckAfford(player, PriceOf(offer));

    public static string DoBuy(PlayerData player, TownNpcData? offer)
    {
        if (CheckBuy(player, offer) is not Refusal.None and var refusal) return refusal;
        ResourceRules.Consume(player, PriceOf(offer!));
        offer!.Count--;
        ResourceRules.ApplyRewards(player, [offer.Config!.Goods!]);
        return Refusal.None;
    }

    public static GoodsEntry[] PriceOf(TownNpcData offer) => offer.Config?.Price is { } price ? [price] : [];

    /// <summary>Why the player cannot buy another attempt in a mode. The first of a day costs a video, and the next ones rise in price.</summary>
    /// <param name="player">The player who pays.</param>
    /// <param name="mode">One of the <see cref="AttemptTypes"/>.</param>
    /// <param name="bought">Number of attempts that the player has bought today.</param>
    public static string CheckAddAttempt(PlayerData player, int mode, int bought)
    {
        if (TimeCostConfigTable.Instance.Get(bought) is not { } row) return Refusal.Limit;
        if (row.GetCost(mode) is { } cost) return ResourceRules.CheckAfford(player, [cost]);
        var isForVideo = bought == 0;
        return isForVideo ? Refusal.None : Refusal.Limit;
    }

    public static string DoAddAttempt(PlayerData player, int mode, ActivityStateData attempts)
    {
        if (PayAttempt(player, mode, attempts.BuyCount) is not Refusal.None and var refusal) return refusal;
        attempts.Left++;
        attempts.BuyCount++;
        return Refusal.None;
    }

    public static string DoAddAttempt(PlayerData player, int mode, PeakArenaData arena)
    {
        if (PayAttempt(player, mode, arena.BuyCount) is not Refusal.None and var refusal) return refusal;
        arena.ChallengesLeft++;
        arena.BuyCount++;
        return Refusal.None;
    }

    private static string PayAttempt(PlayerData player, int mode, int bought)
    {
        if (CheckAddAttempt(player, mode, bought) is not Refusal.None and var refusal) return refusal;
        return TimeCostConfigTable.Instance.Get(bought)!.GetCost(mode) is { } cost ? ResourceRules.Consume(player, [cost]) : Refusal.None;
    }

    private static (GoodsEntry? Price, int Times) PriceOf(ShopConfig row, int buyType, int count) => buyType switch
    {
        InMoney => (row.Price, count),
        WithItems => (row.PropCost, count),
        TenAtOnce when count == Ten => (row.TenPrice, 1),
        _ => (null, 0),
    };
}
