using static Data.ActivityType;

namespace Server;

/// <summary>Updates daily offers, cards, sign-in rewards and attempts at the beginning of a day.</summary>
internal static class Activities
{
    /// <summary>Activities whose states the client gets even if the player has not used them yet.</summary>
    private static readonly ActivityType[] AlwaysSent =
    [
        FirstPay, DailySign, DailySignChest, SevenSign, DailyGold, DailyGem, DailyChestA, DailyChestB, DailyChestC, ChestHero, ChestPet, ChestRune,
        Challenge, GoldMode, TeamMode, WorldBossMode, MonthCard, HighMonthCard, PermanentMonthCard, DailyQuickHookReward, DailyQuickHookRewardAd,
        LevelInvestI, LevelInvestII, LevelInvestIII, VIPCard, LuckySpin, AnimalFox, AnimalCat, MysticPackI, MysticPackII, MoonFestival,
        ChapterInvest, DailyPurchaseGift,
    ];

    public static void StartDay(Account account)
    {
        account.Activities.UserId = account.Id;
        foreach (var activity in AlwaysSent) StartDay(account, account[activity]);
    }

    /// <summary>Whether the player currently gets the daily reward of a card.</summary>
    public static bool IsCardRunning(RechargeRecords bought, ActivityType card) => card switch
    {
        MonthCard => bought.HasMonthOrVipCard,
        HighMonthCard => bought.IsHighMonthCardActive,
        PermanentMonthCard => bought.HasPermanentMonthCard,
        _ => false,
    };

    private static void StartDay(Account account, ActivityStateData state)
    {
        var bought = account.Player.RechargeRecords;
        switch (state.Id)
        {
            case DailySign or DailySignChest:
                NextSignDay(account, state);
                break;
            case SevenSign:
                state.Value = Math.Min(state.Value + 1, 7);
                break;
            case DailyGold or DailyGem or DailyChestA or DailyChestB:
                state.Value = GiftRules.OneFreeGift;
                break;
            case Challenge or GoldMode or TeamMode or WorldBossMode:
                state.Left = BattleRules.AttemptsPerDay(state.Id, bought);
                state.BuyCount = 0;
                break;
            case AnimalFox or AnimalCat:
                state.Left = PerDay(state.Id, fallback: 0);
                state.BuyCount = 0;
                break;
            case MonthCard or HighMonthCard or PermanentMonthCard:
                state.State = IsCardRunning(bought, state.Id) ? ActivityState.Finished : ActivityState.Init;
                break;
            case DailyQuickHookReward:
                state.Left = PerDay(state.Id, fallback: 3);
                break;
            case DailyQuickHookRewardAd:
                state.Left = PerDay(state.Id, fallback: 1);
                break;
            case LuckySpin:
                // Value is the number of spins that the player can still buy today, BuyCount the number of spins that the player has.
                state.Value = PerDay(state.Id, fallback: 3);
                state.BuyCount = Math.Max(state.BuyCount, 1);
                break;
        }
    }

    /// <summary>Moves a sign-in calendar on by a day. After its last day it starts again, and sends the gifts that the player has left in it by mail.</summary>
    private static void NextSignDay(Account account, ActivityStateData state)
    {
        var gifts = GiftRules.GiftsOf(state.Id).ToList();
        state.Value++;
        if (state.Value <= gifts[^1].Id) return;
        var left = new List<Reward>();
        foreach (var goods in gifts.Where(gift => !GiftRules.IsClaimed(state, gift.Id)).SelectMany(gift => gift.Rewards))
            ResourceRules.MergeInto(left, goods.MainType, goods.SubType, goods.Number);
        if (left.Count > 0) PostOffice.Send(account, "sign.title", "mail.sign.d", left.ConvertAll(reward => reward.ToGoods()));
        state.Value = 1;
        state.ClaimedMask = 0;
        state.ExtraClaimedMask = 0;
    }

    /// <summary>Number of times a day that the table allows, or the fallback if it sets no number.</summary>
    public static int PerDay(ActivityType activity, int fallback) =>
        ActivityConfigTable.Instance.Get((int)activity) is { MaxCount: > 0 and var count } ? count : fallback;
}
