/*
 * Sells offers, gives free ones and redeems gift codes. A purchase takes two requests: Begin
 * checks the offer and opens an order, and Deliver hands over the goods once that order is paid.
 * FindForgotten and Send are a second way for paid orders that nobody collected, with the goods
 * going out by mail. Both ways book the purchase through Purchases.RecordPurchase and then mark
 * the order as delivered, which has to happen once per order.
 */
namespace Server;

/// <summary>Purchases for real money, free offers and gift codes.</summary>
internal static class OrderOperations
{
    /// <summary>Wrong gift codes that a player can enter within a minute.</summary>
    private const int MaxWrongCodes = 5;

    /// <summary>Rewards of the gift codes.</summary>
    private static readonly Dictionary<string, GoodsEntry[]> Codes = new(StringComparer.OrdinalIgnoreCase)
    {
        ["WELCOME"] = [Money(EMoneySubType.Gem, 200), Money(EMoneySubType.Gold, 5000)],
        ["FIVEFOLD"] = [Money(EMoneySubType.Gem, 100), new GoodsEntry { MainType = (int)ERewardMainType.Reward, SubType = IdleRules.Pack, Number = 5 }],
    };

    public static void AddTo(OperationTable table)
    {
        table.AddChange<CheckOrderRequest>(Begin);
        table.AddChange<OrderRequest>((session, request) => request.OrderId == "" ? TakeFree(session, request.StoreId) : Deliver(session, request.OrderId));
        table.AddChange<GiftCodeRequest>(Redeem);
    }

    /// <summary>Returns orders that were paid for but never collected. Orders whose offer is missing have to wait: an update may bring it back.</summary>
    public static List<(string Id, RechargeConfig Offer)> FindForgotten(GameServer server, Account account)
    {
        var forgotten = new List<(string, RechargeConfig)>();
        foreach (var (id, product) in server.Orders.FindForgotten(account.Id))
        {
            if (FindOffer(product) is { } offer) forgotten.Add((id, offer));
        }
        return forgotten;
    }

    /// <summary>Sends the goods of the orders by mail.</summary>
    public static void Send(GameServer server, Account account, List<(string Id, RechargeConfig Offer)> orders)
    {
        foreach (var (id, offer) in orders)
        {
            // RecordPurchase books the purchase and returns the goods. They are only attached
            // here: the player receives them on picking the mail.
            PostOffice.Send(account, offer.MailTitle, offer.MailText, Purchases.RecordPurchase(account, offer));
            server.Orders.MarkDelivered(id, new PurchaseResult { Status = Protocol.SentByMail });
        }
    }

    private static Answer Begin(Session session, CheckOrderRequest request)
    {
        // An unknown product and a free offer both fail this pattern, so no order is ever opened
        // for them.
        if (FindOffer(request.StoreId) is not { Price: > 0 } offer) return Refusal.BadRequest;
        if (Purchases.RefusalOf(session.Player, offer) is not Refusal.None and var refusal) return refusal;
        // A purchase is recorded only on delivery, so RefusalOf cannot see an order that is still
        // open. Without this check, two orders for a limited offer could both be paid.
        if (Purchases.IsLimited(offer) && session.Server.Orders.IsOnItsWay(session.PlayerId, offer.ProductId)) return Refusal.OnItsWay;
        return Answer.With(session.Server.Orders.Add(session.PlayerId, offer.ProductId));
    }

    private static Answer Deliver(Session session, string id)
    {
        var orders = session.Server.Orders;
        // A client may ask again for an order that was already delivered. It gets the earlier
        // answer, and Grant is not reached, so the goods are not given twice.
        if (orders.FindAnswer(session.PlayerId, id) is { } before)
        {
            before.PlayerData = session.Player;
            return Answer.With(before);
        }
        // An order whose offer is missing is refused too. It is not marked as delivered, so it can
        // still be collected when the offer is back.
        if (orders.FindPaid(session.PlayerId, id) is not { } product || FindOffer(product) is not { } offer) return Refusal.NotPaid;
        var answer = Grant(session, offer);
        orders.MarkDelivered(id, answer);
        // Set after the answer is filed, and set again whenever it is repeated, so the client gets
        // the player as he is now.
        answer.PlayerData = session.Player;
        return Answer.With(answer);
    }

    private static Answer TakeFree(Session session, string product)
    {
        // Only a price of exactly 0 passes. A product that costs money is refused here, because it
        // needs a paid order.
        if (FindOffer(product) is not { Price: 0 } gift) return Refusal.NotPaid;
        if (Purchases.IsClosed(gift)) return Refusal.Closed;
        if (session.Player.RechargeRecords.IsTaken(gift)) return Refusal.Claimed;
        var answer = Grant(session, gift);
        answer.PlayerData = session.Player;
        return Answer.With(answer);
    }

    /// <summary>Gives the goods of an offer. The client gets the whole player with the answer, so it need not roll the packs itself.</summary>
    private static PurchaseResult Grant(Session session, RechargeConfig offer)
    {
        var goods = Purchases.RecordPurchase(session.Account, offer);
        return new PurchaseResult { Rewards = ResourceRules.ApplyRewards(session.Player, goods) };
    }

    private static Answer Redeem(Session session, GiftCodeRequest request)
    {
        var now = TimeHelper.ServerTime;
        if (!session.Server.WrongCodes.TryGetValue(session.PlayerId, out var wrong)) session.Server.WrongCodes[session.PlayerId] = wrong = [];
        // The absolute difference also drops times more than a minute ahead, as after the clock
        // was set back. Otherwise they would count until the clock had caught up.
        wrong.RemoveAll(time => Math.Abs(now - time) > TimeSpan.MillisecondsPerMinute);
        // Comes before the lookup, so after five wrong codes within a minute even a right one has
        // to wait.
        if (wrong.Count >= MaxWrongCodes) return Refusal.Busy;
        // The lookup ignores case, but the list of used codes stores this text. One spelling makes
        // "welcome" and " Welcome" count as the same code.
        var code = request.Code.Trim().ToUpperInvariant();
        if (!Codes.TryGetValue(code, out var goods))
        {
            wrong.Add(now);
            return Refusal.GiftUnknown;
        }
        if (session.Account.GiftCodes.Contains(code)) return Refusal.GiftUsed;
        session.Account.GiftCodes.Add(code);
        var rewards = Chests.Open(goods, times: 1, session.Random);
        ResourceRules.ApplyRewards(session.Player, rewards);
        return Answer.With(rewards);
    }

    /// <summary>Finds an offer by its product id.</summary>
    private static RechargeConfig? FindOffer(string product) => RechargeConfigTable.Instance.GetAll().Find(offer => offer.ProductId == product);

    private static GoodsEntry Money(EMoneySubType type, int number) =>
        new() { MainType = (int)ERewardMainType.Money, SubType = (int)type, Number = number };
}
