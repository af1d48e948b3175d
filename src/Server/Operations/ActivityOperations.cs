using static Data.ActivityType;

namespace Server;

/// <summary>Daily offers, signing in, cards, investments and paid attempts.</summary>
internal static class ActivityOperations
{
    /// <summary>What the sectors of the lucky wheel give, and how likely.</summary>
    private static readonly (int Gems, int Weight)[] Wheel =
        [(10, 30), (20, 25), (30, 15), (50, 12), (80, 8), (100, 5), (150, 3), (300, 2)];

    public static void AddTo(OperationTable table)
    {
        table.Look<ActivityDataRequest>((session, _) => Answer.With(session.Account.Activities));
        table.Change<RewardActivityRequest>(Claim);
    }

    private static Answer Claim(Session session, RewardActivityRequest ask)
    {
        var account = session.Account;
        var state = account[ask.Ident];
        return ask.Ident switch
        {
            FirstPay => ClaimOnce(account, state, GameConstants.FirstPayRewards),
            DailySign => SignIn(account, state, ask.Param),
            DailySignChest => ClaimDay(account, state, ask.Param, DailySignChestConfigTable.Instance.Get(ask.Param)?.Rewards),
            SevenSign => ClaimDay(account, state, ask.Param, SevenSignConfigTable.Instance.Get(ask.Param)?.Rewards),
            MoonFestival => ClaimDay(account, state, ask.Param, MoonFestivalSignConfigTable.Instance.Get(ask.Param)?.Rewards),
            DailyPurchaseGift => ClaimDay(
                account, state, ask.Param, DailyPurchaseGiftSignConfigTable.Instance.GetAll().Find(row => row.Day == ask.Param)?.Rewards),
            DailyGold or DailyGem => TakeFreeGoods(account, state),
            DailyChestA or DailyChestB => DrawFreeChest(session, state),
            Challenge or GoldMode or TeamMode => PayAttempt(account, state, 0),
            WorldBossMode => EnterWorldBoss(account, state, ask.Param),
            MonthCard or HighMonthCard or PermanentMonthCard => ClaimOnce(account, state, OfferOf(ask.Ident)?.DailyRewards),
            DailyQuickHookReward or DailyQuickHookRewardAd => PayQuickIdle(account, state),
            LevelInvestI or LevelInvestII or LevelInvestIII => ClaimLevels(account, state, ask.Params),
            ChapterInvest => ClaimChapters(account, state, ask.Params),
            VIPCard => ClaimGuide(account, state, ask.Param),
            LuckySpin => TurnWheel(session, state),
            MysticPackI or MysticPackII => ClaimMysticDay(account, state, ask.Param),
            _ => Refusal.BadRequest,
        };
    }

    private static RechargeConfig? OfferOf(ActivityType activity) => ActivityConfigTable.Instance.Get((int)activity) is { } row
        ? RechargeConfigTable.Instance.Get(row.RechargeId)
        : null;

    private static Answer ClaimOnce(Account account, ActivityStateData state, List<GoodsEntry>? rewards)
    {
        if (state.State == ActivityState.Received) return Refusal.Claimed;
        if (state.State != ActivityState.Finished || rewards is null) return Refusal.Locked;
        state.State = ActivityState.Received;
        ResourceRules.ApplyRewards(account.Player, rewards);
        return Answer.Done;
    }

    /// <summary>A day that was signed can be claimed once more, for a video.</summary>
    private static Answer SignIn(Account account, ActivityStateData state, int day)
    {
        if (DailySignConfigTable.Instance.Get(day)?.Rewards is not { } rewards) return Refusal.BadRequest;
        if (!RandomUtil.HasBit(state.ClaimedMask, day)) return ClaimDay(account, state, day, rewards);
        if (RandomUtil.HasBit(state.ExtraClaimedMask, day)) return Refusal.Claimed;
        state.ExtraClaimedMask = RandomUtil.SetBit(state.ExtraClaimedMask, day);
        ResourceRules.ApplyRewards(account.Player, rewards);
        return Answer.Done;
    }

    private static Answer ClaimDay(Account account, ActivityStateData state, int day, List<GoodsEntry>? rewards)
    {
        if (rewards is null) return Refusal.BadRequest;
        if (day > state.Value) return Refusal.Locked;
        if (RandomUtil.HasBit(state.ClaimedMask, day)) return Refusal.Claimed;
        state.ClaimedMask = RandomUtil.SetBit(state.ClaimedMask, day);
        ResourceRules.ApplyRewards(account.Player, rewards);
        return Answer.Done;
    }

    private static Answer TakeFreeGoods(Account account, ActivityStateData state)
    {
        if (state.Value < 2) return Refusal.Limit;
        if (ShopOf(state.Id)?.Goods is not { } goods) return Refusal.BadRequest;
        state.Value--;
        ResourceRules.ApplyRewards(account.Player, [goods]);
        return Answer.Done;
    }

    private static ShopConfig? ShopOf(ActivityType activity) =>
        ShopConfigTable.Instance.Get(ActivityConfigTable.Instance.Get((int)activity)?.ShopId ?? 0);

    private static Answer DrawFreeChest(Session session, ActivityStateData state)
    {
        if (state.Value < 1) return Refusal.Limit;
        if (Chests.IsBagFull(session.Player)) return Refusal.BagFull;
        if (ShopOf(state.Id)?.Goods is not { } chest) return Refusal.BadRequest;
        var rewards = Chests.Draw(chest.SubType, state, 1, session.Chance);
        state.Value--;
        ResourceRules.ApplyRewards(session.Player, rewards);
        return Answer.With(rewards);
    }

    /// <param name="account">Who pays.</param>
    /// <param name="state">The attempts of a mode.</param>
    /// <param name="stage">The only stage that the attempt is good for, or 0.</param>
    private static Answer PayAttempt(Account account, ActivityStateData state, int stage)
    {
        if (state.Value < 1) return Refusal.Limit;
        state.Value--;
        account.BattleCredits[state.Id] = stage;
        return Answer.Done;
    }

    private static Answer EnterWorldBoss(Account account, ActivityStateData state, int stage)
    {
        if (stage is < 19000 or > 19998 || LevelStageConfigTable.Instance.Get(stage) is not { } row) return Refusal.BadRequest;
        if (HeroPower.Of(account.Player) <= row.RequiredPower) return Refusal.Locked;
        if (PayAttempt(account, state, stage) is { IsRefused: true } refusal) return refusal;
        return Answer.With(new ReturnIntoWorldBoss { StageIdent = stage });
    }

    private static Answer PayQuickIdle(Account account, ActivityStateData state)
    {
        if (state.Value < 1) return Refusal.Limit;
        if (state.Id == DailyQuickHookReward && GameConstants.QuickIdleRewardCost is { } cost
            && ResourceRules.Consume(account.Player, [cost]) is not "" and var missing) return missing;
        state.Value--;
        account.HasQuickIdleCredit = true;
        return Answer.Done;
    }

    private static Answer ClaimLevels(Account account, ActivityStateData state, List<int> steps)
    {
        var kind = state.Id - LevelInvestI + 1;
        if (kind > 1 && (OfferOf(state.Id) is not { } offer || !account.Player.RechargeRecords.HasBought(offer.Id))) return Refusal.Locked;
        foreach (var step in steps)
        {
            if (LevelInvestConfigTable.Instance.Get(kind, step) is not { StepReward: { } reward } row) return Refusal.BadRequest;
            if (account.Player.UserAttributes.Level < row.RequiredLevel) return Refusal.Locked;
            if (RandomUtil.HasBit(state.ClaimedMask, step)) return Refusal.Claimed;
            state.ClaimedMask = RandomUtil.SetBit(state.ClaimedMask, step);
            ResourceRules.ApplyRewards(account.Player, [reward]);
        }
        return Answer.Done;
    }

    /// <summary>Each step has a part for all and one for those who invested.</summary>
    private static Answer ClaimChapters(Account account, ActivityStateData state, List<int> steps)
    {
        var isPaid = account.Player.RechargeRecords.HasChapterInvest;
        foreach (var step in steps)
        {
            if (ChapterInvestConfigTable.Instance.Get(step) is not { } row) return Refusal.BadRequest;
            if (!account.Player.PveRecords.Stages.ContainsKey(row.UnlockStage)) return Refusal.Locked;
            if (isPaid && !RandomUtil.HasBit(state.ClaimedMask, step))
            {
                state.ClaimedMask = RandomUtil.SetBit(state.ClaimedMask, step);
                ResourceRules.ApplyRewards(account.Player, row.PaidRewards);
            }
            if (RandomUtil.HasBit(state.ExtraClaimedMask, step)) continue;
            state.ExtraClaimedMask = RandomUtil.SetBit(state.ExtraClaimedMask, step);
            ResourceRules.ApplyRewards(account.Player, row.FreeRewards);
        }
        return Answer.Done;
    }

    private static Answer ClaimGuide(Account account, ActivityStateData state, int feature)
    {
        if (FunctionOpenConfigTable.Instance.Get(feature) is not { GuideIndex: > 0, Reward: { } reward } row) return Refusal.BadRequest;
        if (!FeatureUnlock.IsOpen(feature, account.Player)) return Refusal.Locked;
        if (RandomUtil.HasBit(state.ClaimedMask, row.GuideIndex)) return Refusal.Claimed;
        state.ClaimedMask = RandomUtil.SetBit(state.ClaimedMask, row.GuideIndex);
        ResourceRules.ApplyRewards(account.Player, [reward]);
        return Answer.Done;
    }

    private static Answer TurnWheel(Session session, ActivityStateData state)
    {
        if (state.BuyCount < 1) return Refusal.Limit;
        state.BuyCount--;
        var place = session.Chance.Range(0, Wheel.Sum(sector => sector.Weight));
        var index = 0;
        while ((place -= Wheel[index].Weight) >= 0) index++;
        ResourceRules.AddMoney(session.Player, (int)EMoneySubType.Gem, Wheel[index].Gems);
        return Answer.With(new ReturnLuckySpine { Index = index, Number = Wheel[index].Gems });
    }

    private static Answer ClaimMysticDay(Account account, ActivityStateData state, int day)
    {
        if (OfferOf(state.Id) is not { } offer || day is < 1 or > 3) return Refusal.BadRequest;
        if (account.Player.RechargeRecords.DayOf(offer) < day) return Refusal.Locked;
        if (RandomUtil.HasBit(state.ClaimedMask, day)) return Refusal.Claimed;
        state.ClaimedMask = RandomUtil.SetBit(state.ClaimedMask, day);
        ResourceRules.ApplyRewards(account.Player, day switch { 1 => offer.Day1Rewards, 2 => offer.Day2Rewards, _ => offer.Day3Rewards });
        return Answer.Done;
    }
}
