using static Data.ActivityType;

namespace Server;

/// <summary>Purchases for real money.</summary>
internal static class Purchases
{
    public static RechargeRecord? Find(RechargeRecords bought, RechargeConfig offer) =>
        bought.Records.Find(record => record.ProductId == offer.ProductId);

    /// <summary>Whether the offer belongs to an event that is closed.</summary>
    public static bool IsClosed(RechargeConfig offer) =>
        Array.Exists(GameEvents.All, gameEvent => !gameEvent.IsOpen && (gameEvent.Packs.Contains(offer) || gameEvent.Outfits.Contains(offer)));

    /// <summary>Whether the player cannot buy the offer several times in a row.</summary>
    public static bool IsLimited(RechargeConfig offer) => offer.OnceOnly == 1 || offer.LimitPeriod > 0 || IsOf(offer, HighMonthCard);

    /// <summary>Returns why an offer cannot be bought now, or <see cref="Refusal.None"/>.</summary>
    public static string RefusalOf(PlayerData player, RechargeConfig offer)
    {
        var bought = player.RechargeRecords;
        if (IsClosed(offer)) return Refusal.Closed;
        if (offer.UnlockStage > 0 && !player.PveRecords.Stages.ContainsKey(offer.UnlockStage)) return Refusal.Locked;
        if (offer.OnceOnly == 1 && Find(bought, offer) is not null) return Refusal.SoldOut;
        if (offer.LimitPeriod > 0 && bought.IsTaken(offer)) return Refusal.SoldOut;
        return IsOf(offer, HighMonthCard) && bought.IsHighMonthCardActive ? Refusal.SoldOut : Refusal.None;
    }

    /// <summary>Records a purchase.</summary>
    /// <returns>The goods of the offer, which the caller has to give or send to the player.</returns>
    public static List<GoodsEntry> RecordPurchase(Account account, RechargeConfig offer)
    {
        // A pass whose season has ended since it was ordered counts for the present season.
        if (OfferIds.Passes.Contains(offer.Id) && PassSeasonConfigTable.Instance.Get(account.Pass.SeasonId)?.Offer is { } pass) offer = pass;
        var bought = account.Player.RechargeRecords;
        var isFirst = Find(bought, offer) is null;
        List<GoodsEntry> goods = [.. offer.FirstRewards, .. offer.Rewards, .. offer.DoubleFirst == 1 && isFirst ? offer.Rewards : []];

        // Only the newest purchase of each product is kept, since the game looks at one record.
        bought.Records.RemoveAll(record => record.ProductId == offer.ProductId);
        bought.Records.Add(new RechargeRecord { ProductId = offer.ProductId, RechargeId = offer.Id, PurchaseTime = TimeHelper.LocalSecond });
        if (offer.Price > 0) CountMoney(account, offer);
        StartActivities(account, offer);
        return goods;
    }

    private static void CountMoney(Account account, RechargeConfig offer)
    {
        account.Player.UserAttributes.AccumulatedAmount += offer.Price;
        if (account[FirstPay].State == ActivityState.Init) account[FirstPay].State = ActivityState.Finished;
        if (GameEvents.ValentinesDay.Packs.Contains(offer) && account.Events.Periods.TryGetValue(ValentinesDay, out var valentines)) valentines.Packs++;
        if (account.LastPaidDay == Rollover.Today) return;
        account.LastPaidDay = Rollover.Today;
        account[DailyPurchaseGift].Value++;
    }

    private static void StartActivities(Account account, RechargeConfig offer)
    {
        if (offer.Id is OfferIds.MonthCard or OfferIds.VipCard) account[MonthCard].State = ActivityState.Finished;
        foreach (var activity in new[] { HighMonthCard, PermanentMonthCard, LevelInvestII, LevelInvestIII })
        {
            if (IsOf(offer, activity)) account[activity].State = ActivityState.Finished;
        }
        if (IsOf(offer, PermanentMonthCard))
        {
            // The card adds an attempt a day to both modes, including today.
            account[Challenge].Left++;
            account[GoldMode].Left++;
        }
        if (!IsOf(offer, LuckySpin)) return;
        account[LuckySpin].Value = Math.Max(0, account[LuckySpin].Value - 1);
        account[LuckySpin].BuyCount++;
    }

    private static bool IsOf(RechargeConfig offer, ActivityType activity) => ActivityConfigTable.Instance.Get((int)activity)?.RechargeId == offer.Id;
}
