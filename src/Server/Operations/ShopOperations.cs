/*
 * Answers requests for the list of purchases, for buying goods and for buying further attempts.
 * Buy finds the row of the shop table and makes its checks before it draws or builds rewards,
 * counts the purchase for tasks and has ShopRules carry it out. BuyAttempt only picks the record
 * that holds the attempts and hands it to ShopRules.
 */
using static Data.ActivityType;

namespace Server;

/// <summary>Purchases for gold, gems, keys and tokens, and of further attempts.</summary>
internal static class ShopOperations
{
    /// <summary>
    /// A shop row is a chest when the activity table gives its id as the ShopId of one of these.
    /// </summary>
    private static readonly ActivityType[] ChestActivities = [DailyChestA, DailyChestB, DailyChestC, ChestHero, ChestPet, ChestRune];

    public static void AddTo(OperationTable table)
    {
        table.AddQuery<ShopItemListDataRequest>((session, _) => Answer.With(session.Account.Bought));
        table.AddChange<BuyItemRequest>(Buy);
        table.AddChange<TimeCostRequest>(BuyAttempt);
    }

    private static Answer Buy(Session session, BuyItemRequest request)
    {
        var account = session.Account;
        var player = session.Player;
        if (ShopConfigTable.Instance.Get(request.ShopIdent) is not { Goods: { } goods } row) return Refusal.BadRequest;
        // Rows of shop type 0 are open, and so are rows whose type belongs to no event.
        if (!IsOpen(row)) return Refusal.Closed;
        // Without a match Array.Find returns the zero value of the enum, which the code below
        // treats as None, meaning ordinary goods.
        var chest = Array.Find(ChestActivities, activity => ActivityConfigTable.Instance.Get((int)activity)?.ShopId == row.Id);
        if (chest != None && request.BuyCount > Limits.Keys) return Refusal.BadRequest;
        // The pattern binds more tightly than &&, so a full bag stops the three daily chests but
        // not the hero, pet and rune chests.
        if (chest is DailyChestA or DailyChestB or DailyChestC && ResourceRules.IsBagFull(player)) return Refusal.BagFull;
        if (ShopRules.CheckBuy(player, account.Bought, row, request.BuyType, request.BuyCount) is not Refusal.None and var refusal) return refusal;

        // Ordinary goods become a single reward: buying 5 gives one entry with the number 5. A
        // chest is drawn with the state of its activity.
        var rewards = chest == None
            ? [new Reward(goods, request.BuyCount)]
            : Chests.Draw(player, goods.SubType, account[chest], request.BuyCount, session.Random);
        CountPurchase(account, row.Id, request.BuyCount);
        ShopRules.DoBuy(player, account.Bought, row, request.BuyType, request.BuyCount, rewards);
        return Answer.With(rewards);
    }

    /// <summary>Whether the shop is open. The shop of an event closes together with the event.</summary>
    private static bool IsOpen(ShopConfig row) =>
        row.ShopType == 0 || Array.Find(GameEvents.All, gameEvent => gameEvent.ShopType == row.ShopType) is null or { IsOpen: true };

    /// <summary>Counts a purchase for the tasks that ask for it.</summary>
    public static void CountPurchase(Account account, int row, int number)
    {
        account.Count(TaskConditionType.TCT_Total_Shop, number);
        // A row that is missing counts as 0. With 2 today, 5 this week and 9 in all, buying 3
        // gives 5, 8 and 12.
        foreach (var counts in new[] { account.Today, account.ThisWeek, account.AllTime })
            counts.ShopRows[row] = counts.ShopRows.GetValueOrDefault(row) + number;
    }

    private static Answer BuyAttempt(Session session, TimeCostRequest request)
    {
        if (request.TimeCostType == AttemptTypes.Arena) return ShopRules.DoAddAttempt(session.Player, AttemptTypes.Arena, session.Account.Arena);
        // A type that no mode sells ends as None and is refused before the indexer of the account
        // could create a state for it.
        var activity = BattleMode.All.FirstOrDefault(mode => mode.PurchaseType == request.TimeCostType)?.AttemptActivity ?? None;
        return activity == None ? Refusal.BadRequest : ShopRules.DoAddAttempt(session.Player, request.TimeCostType, session.Account[activity]);
    }
}
