using static Data.ActivityType;

namespace Server;

/// <summary>What gold, gems, keys and tokens buy, and further attempts.</summary>
internal static class ShopOperations
{
    /// <summary>How something is paid: in money, with keys or tokens, or ten draws together.</summary>
    private const int InMoney = 0, WithItems = 1, TenAtOnce = 2;

    private const int MostDraws = 30, MostBought = 1000, FreeEnergy = 3020;

    private static readonly ActivityType[] ChestActivities = [DailyChestA, DailyChestB, DailyChestC, ChestHero, ChestPet, ChestRune];

    public static void AddTo(OperationTable table)
    {
        table.Look<ShopItemListDataRequest>((session, _) => Answer.With(session.Account.Bought));
        table.Change<BuyItemRequest>(Buy);
        table.Change<TimeCostRequest>(BuyAttempt);
    }

    private static Answer Buy(Session session, BuyItemRequest ask)
    {
        if (ShopConfigTable.Instance.Get(ask.ShopIdent) is not { Goods: { } goods } row || ask.BuyCount is < 1 or > MostBought)
            return Refusal.BadRequest;
        if (!IsOpen(row)) return Refusal.Closed;
        var bag = session.Player.DevelopmentData.PackageData;
        if (row.IsTreasure && bag.GetItemByConfigId(goods.SubType) is not null) return Refusal.SoldOut;
        var bought = session.Account.Bought;
        if (row.Count > 0 && bought.CountOf(row.Id) + ask.BuyCount > row.Count) return Refusal.SoldOut;

        var chest = Array.Find(ChestActivities, activity => ActivityConfigTable.Instance.Get((int)activity)?.ShopId == row.Id);
        if (chest != None && ask.BuyCount > MostDraws) return Refusal.BadRequest;
        if (chest is DailyChestA or DailyChestB or DailyChestC && Chests.IsBagFull(session.Player)) return Refusal.BagFull;
        if (Pay(session.Player, row, ask) is not "" and var refusal) return refusal;

        bought.Add(row.Id, ask.BuyCount);
        CountPurchase(session.Account, row.Id, ask.BuyCount);
        var rewards = chest == None
            ? [new Reward(goods, ask.BuyCount)]
            : Chests.Draw(goods.SubType, session.Account[chest], ask.BuyCount, session.Chance);
        ResourceRules.ApplyRewards(session.Player, rewards);
        return Answer.With(rewards);
    }

    private static string Pay(PlayerData player, ShopConfig row, BuyItemRequest ask) => ask.BuyType switch
    {
        InMoney when row.Price is { } price => ResourceRules.Consume(player, [price], ask.BuyCount),
        InMoney when row.Id == FreeEnergy => "",
        WithItems when row.PropCost is { } price => ResourceRules.Consume(player, [price], ask.BuyCount),
        TenAtOnce when row.TenPrice is { } price && ask.BuyCount == 10 => ResourceRules.Consume(player, [price]),
        _ => Refusal.BadRequest,
    };

    /// <summary>The shops of events close with them.</summary>
    private static bool IsOpen(ShopConfig row) =>
        row.ShopType == 0 || Array.Find(GameEvents.All, one => one.ShopType == row.ShopType)?.IsOpen != false;

    private static void CountPurchase(Account account, int row, int number)
    {
        account.Count(TaskConditionType.TCT_Total_Shop, number);
        foreach (var counts in new[] { account.Today, account.ThisWeek, account.Ever })
            counts.ShopRows[row] = counts.ShopRows.GetValueOrDefault(row) + number;
    }

    /// <summary>The first further attempt costs a video, the next ones rise, and then there are no more.</summary>
    private static Answer BuyAttempt(Session session, TimeCostRequest ask)
    {
        var (account, arena) = (session.Account, session.Account.Arena);
        var mode = ask.TimeCostType switch { 1 => Challenge, 2 => GoldMode, 3 => TeamMode, _ => None };
        if (mode == None && ask.TimeCostType != 4) return Refusal.BadRequest;
        var purchases = mode == None ? arena.BuyCount : account[mode].BuyCount;
        if (TimeCostConfigTable.Instance.Get(purchases) is not { } row) return Refusal.Limit;
        var cost = row.GetCost(ask.TimeCostType);
        if (cost is null && purchases > 0) return Refusal.Limit;
        if (cost is not null && ResourceRules.Consume(session.Player, [cost]) is not "" and var missing) return missing;
        if (mode == None) (arena.ChallengesLeft, arena.BuyCount) = (arena.ChallengesLeft + 1, arena.BuyCount + 1);
        else (account[mode].Value, account[mode].BuyCount) = (account[mode].Value + 1, account[mode].BuyCount + 1);
        return Answer.Done;
    }
}
