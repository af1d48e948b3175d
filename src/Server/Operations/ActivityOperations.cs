/*
 * Answers a claim on an activity by its type. Claim looks up the activity's state in the account
 * and passes it to the handler for a free chest, a battle attempt, idle rewards or the lucky
 * wheel; GiftRules takes the rest. An attempt gives no rewards yet: it leaves an entry in
 * PaidAttempts, which the report of the battle later uses up.
 */
using static Data.ActivityType;

namespace Server;

/// <summary>Gifts of calendars, cards and funds, free chests, the lucky wheel, and attempts in battle modes.</summary>
internal static class ActivityOperations
{
    public static void AddTo(OperationTable table)
    {
        table.AddQuery<ActivityDataRequest>((session, _) => Answer.With(session.Account.Activities));
        table.AddChange<RewardActivityRequest>(Claim);
    }

    private static Answer Claim(Session session, RewardActivityRequest request)
    {
        var account = session.Account;
        var state = account[request.Ident];
        // Only the world boss binds its attempt to a stage, which it takes from Param. In the last
        // case an empty Params falls back to the single Param, so [] with a Param of 3 claims [3].
        return request.Ident switch
        {
            DailyChestA or DailyChestB => DrawFreeChest(session, state),
            Challenge or GoldMode or TeamMode => PayAttempt(account, state, stage: 0),
            WorldBossMode => EnterWorldBoss(account, state, request.Param),
            DailyQuickHookReward or DailyQuickHookRewardAd => IdleRules.DoBuyQuickRewards(account.Player, state, account[DailyQuickHookReward]),
            LuckySpin => TurnWheel(session, state),
            _ => GiftRules.DoClaim(account.Player, state, request.Params is [] ? [request.Param] : request.Params, out _),
        };
    }

    private static ShopConfig? ShopOf(ActivityType activity) =>
        ShopConfigTable.Instance.Get(ActivityConfigTable.Instance.Get((int)activity)?.ShopId ?? 0);

    private static Answer DrawFreeChest(Session session, ActivityStateData state)
    {
        if (!GiftRules.HasFreeGift(state)) return Refusal.Limit;
        if (ResourceRules.IsBagFull(session.Player)) return Refusal.BagFull;
        if (ShopOf(state.Id) is not { Goods: { } chest } row) return Refusal.BadRequest;
        var rewards = Chests.Draw(session.Player, chest.SubType, state, times: 1, session.Random);
        // Reached only after the checks above, so a refusal costs no free draw.
        state.Value--;
        // The tasks that ask for chests lead the player here, and he opens the free one first.
        ShopOperations.CountPurchase(session.Account, row.Id, number: 1);
        ResourceRules.ApplyRewards(session.Player, rewards);
        return Answer.With(rewards);
    }

    /// <param name="account">The player who uses up an attempt.</param>
    /// <param name="state">The attempts that are left in the mode.</param>
    /// <param name="stage">The only stage for which the attempt can be used, or 0 for any.</param>
    private static Answer PayAttempt(Account account, ActivityStateData state, int stage)
    {
        // Spends the attempt before the entry is written, so a refusal leaves PaidAttempts as it
        // was.
        if (BattleRules.DoSpendAttempt(state) is not Refusal.None and var refusal) return refusal;
        account.PaidAttempts[state.Id] = stage;
        return Answer.Done;
    }

    private static Answer EnterWorldBoss(Account account, ActivityStateData state, int stage)
    {
        if (!StageIds.IsIn(stage, StageIds.OfWorldBoss) || LevelStageConfigTable.Instance.Get(stage) is not { } row) return Refusal.BadRequest;
        // The power must exceed the requirement: with 5000 required, 5000 is refused and 5001
        // passes.
        if (HeroPower.Of(account.Player) <= row.RequiredPower) return Refusal.Locked;
        // Paid last, so that a wrong stage or too little power costs no attempt.
        if (PayAttempt(account, state, stage).IsRefused) return Refusal.NoBossAttempts;
        return Answer.With(new ReturnIntoWorldBoss { StageIdent = stage });
    }

    private static Answer TurnWheel(Session session, ActivityStateData state)
    {
        var roll = session.Random.Range(0, LuckyWheel.Sectors.Sum(sector => sector.Weight));
        // Walks the sectors until the roll falls below 0. With weights of 50, 30 and 20, a roll of
        // 60 leaves 10, then -20, and stops at index 1. The roll must be less than the sum of the
        // weights, or the loop would run past the last sector.
        var index = 0;
        while ((roll -= LuckyWheel.Sectors[index].Weight) >= 0) index++;
        var gems = LuckyWheel.Sectors[index].Gems;
        if (LuckyWheel.DoTurn(session.Player, state, gems) is not Refusal.None and var refusal) return refusal;
        return Answer.With(new ReturnLuckySpine { Index = index, Number = gems });
    }
}
