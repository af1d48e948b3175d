/*
 * Carries out the requests of the pass, the nobility and the companions directly on the account,
 * with the checks written into each handler. Claims are remembered in a list of ids for the pass
 * and in bit masks for the nobility. Fox and cat share Feed and BreakThrough, where isFox chooses
 * the fields and the table. Their cycle is to feed until the experience reaches NeedExp, then
 * break through, which raises the level and sets the experience back to 0.
 */
namespace Server;

/// <summary>The pass, the nobility and the companions at the campfire.</summary>
internal static class RiseOperations
{
    /// <summary>
    /// Experience for playing and for feeding, and the limit that Feed compares with BuyCount.
    /// </summary>
    private const int PlayExp = 50, FeedExp = 100, MostFeeds = 5;

    public static void AddTo(OperationTable table)
    {
        table.Look<PassDataRequest>((session, _) => Answer.With(session.Account.Pass));
        table.Change<RewardPassDataRequest>(ClaimPass);
        table.Change<PassLevelUpDataRequest>(StartNextSeason);

        table.Look<NobilityDataRequest>((session, _) => Answer.With(session.Account.Nobility));
        table.Change<RewardNobilitySignRequest>(SignAsNoble);
        table.Change<RewardNobilityAdRequest>(WatchAsNoble);
        table.Change<RewardNobilityChestRequest>(ClaimNobleLevel);

        table.Change<FoxFeedRequest>((session, ask) => Feed(session, ActivityType.AnimalFox, ask.FeedType));
        table.Change<CatFeedRequest>((session, ask) => Feed(session, ActivityType.AnimalCat, ask.FeedType));
        table.Change<FoxBreakRequest>((session, _) => BreakThrough(session, ActivityType.AnimalFox));
        table.Change<CatBreakRequest>((session, _) => BreakThrough(session, ActivityType.AnimalCat));
    }

    private static Answer ClaimPass(Session session, RewardPassDataRequest ask)
    {
        var account = session.Account;
        if (ask.Season != account.Pass.SeasonId) return Refusal.Closed;
        foreach (var id in ask.Ids)
        {
            // The row is looked up by id and season together, so an id that the season does not
            // have is a bad request.
            if (PassConfigTable.Instance.Get(id, ask.Season) is not { } row) return Refusal.BadRequest;
            if (BattlePass.RefusalOf(account, row) is not "" and var refusal) return refusal;
            account.Pass.ClaimedRewards.Add(id);
            ResourceRules.ApplyRewards(session.Player, [row.Reward!]);
        }
        return Answer.Done;
    }

    /// <summary>Who has claimed everything need not wait for the next month.</summary>
    private static Answer StartNextSeason(Session session, PassLevelUpDataRequest ask)
    {
        var (account, season) = (session.Account, session.Account.Pass.SeasonId);
        // Rows without a reward are left out: there is nothing to claim in them, and they would
        // keep the season from ever being complete.
        var rows = PassConfigTable.Instance.GetAll().Where(row => row.Season == season && row.Reward is not null);
        if (!session.Player.RechargeRecords.HasBoughtPass(season) || !rows.All(row => account.Pass.ClaimedRewards.Contains(row.Id)))
            return Refusal.Locked;
        // Without a row for the next season the player stays in this one, as Start would lead to a
        // season that the table does not know.
        if (PassSeasonConfigTable.Instance.Get(season + 1) is null) return Refusal.Locked;
        BattlePass.Start(account, season + 1);
        return Answer.With(account.Pass);
    }

    private static Answer SignAsNoble(Session session, RewardNobilitySignRequest ask)
    {
        var nobility = session.Account.Nobility;
        // The day has to be the current one and also have a row, which tells how much experience
        // it gives.
        if (ask.Ident != nobility.SignDay || NobilitySignConfigTable.Instance.Get(ask.Ident) is not { } row) return Refusal.BadRequest;
        if (RandomUtil.HasBit(nobility.SignMask, ask.Ident)) return Refusal.Claimed;
        // The mask has a bit for each day. It is set before the experience is added, so a second
        // request for the day ends at the check above.
        nobility.SignMask = RandomUtil.SetBit(nobility.SignMask, ask.Ident);
        return ResourceRules.AddNobilityExp(nobility, row.Exp);
    }

    private static Answer WatchAsNoble(Session session, RewardNobilityAdRequest ask)
    {
        var nobility = session.Account.Nobility;
        if (nobility.AdSignsLeft < 1) return Refusal.Limit;
        // Reached only with at least one left, so the count does not fall below 0 here.
        nobility.AdSignsLeft--;
        return ResourceRules.AddNobilityExp(nobility, GameConstants.AdNobilityExp);
    }

    private static Answer ClaimNobleLevel(Session session, RewardNobilityChestRequest ask)
    {
        var nobility = session.Account.Nobility;
        if (NobilityConfigTable.Instance.Get(ask.Ident) is not { } row) return Refusal.BadRequest;
        // Every level up to the current one can be claimed, in any order: at level 5 these are the
        // levels to 5, each once because of its bit in the mask.
        if (nobility.Level < ask.Ident) return Refusal.Locked;
        if (RandomUtil.HasBit(nobility.LevelRewardMask, ask.Ident)) return Refusal.Claimed;
        nobility.LevelRewardMask = RandomUtil.SetBit(nobility.LevelRewardMask, ask.Ident);
        ResourceRules.ApplyRewards(session.Player, row.LevelRewards);
        return Answer.Done;
    }

    private static Answer Feed(Session session, ActivityType companion, int feedType)
    {
        var (own, state, isFox) = (session.Player.UserAttributes, session.Account[companion], companion == ActivityType.AnimalFox);
        if (RowOf(own, isFox) is not { } row || !FeatureUnlock.IsOpen(isFox ? FeatureIds.Fox : FeatureIds.Cat, session.Player)) return Refusal.Locked;
        // A full bar takes no more food until the breakthrough. With a NeedExp of 200, two feeds
        // of 100 fill it and a third is refused.
        if ((isFox ? own.FoxExp : own.CatExp) >= row.NeedExp) return Refusal.Locked;
        switch (feedType)
        {
            // Playing costs nothing but one of the counted turns in Value.
            case 1:
                if (state.Value < 1) return Refusal.Limit;
                state.Value--;
                break;
            case 2:
                // The price row is chosen by the feeds bought so far, so the first one uses row 0.
                // A missing row gives a null price, which the pattern below turns into a refusal.
                var price = TimeCostConfigTable.Instance.Get(state.BuyCount);
                if (state.BuyCount > MostFeeds || (isFox ? price?.FoxFeedCost : price?.CatFeedCost) is not { } cost) return Refusal.Limit;
                // Paid before the count goes up, so a player who cannot pay keeps his place in the
                // price list.
                if (ResourceRules.Consume(session.Player, [cost]) is not "" and var missing) return missing;
                state.BuyCount++;
                break;
            default:
                return Refusal.BadRequest;
        }
        // Only types 1 and 2 get here, since the switch returns for others. They give 50 and 100.
        var exp = feedType == 1 ? PlayExp : FeedExp;
        if (isFox) own.FoxExp += exp;
        else own.CatExp += exp;
        return Answer.Done;
    }

    /// <summary>A present may follow by mail.</summary>
    private static Answer BreakThrough(Session session, ActivityType companion)
    {
        var (own, isFox) = (session.Player.UserAttributes, companion == ActivityType.AnimalFox);
        if (RowOf(own, isFox) is not { } row || !FeatureUnlock.IsOpen(isFox ? FeatureIds.Fox : FeatureIds.Cat, session.Player)) return Refusal.Locked;
        // The bar has to be full and a next level has to exist. At the last level the bar
        // therefore stays full, and feeding is refused as well.
        if ((isFox ? own.FoxExp : own.CatExp) < row.NeedExp || NextOf(row, isFox) is null) return Refusal.Locked;
        // Comes after the other checks, so nothing is paid for a step that is then refused.
        if (ResourceRules.Consume(session.Player, row.UpgradeCost) is not "" and var missing) return missing;
        // Surplus experience is not carried over: with 290 of 200, the next level still begins at
        // 0.
        if (isFox) (own.FoxId, own.FoxExp) = (row.Id + 1, 0);
        else (own.CatId, own.CatExp) = (row.Id + 1, 0);
        if (row.BreakRewards.Count == 0) return Answer.Done;
        // The row is still that of the level just left, so the present belongs to it. The upper
        // bound is exclusive: three presents give an index from 0 to 2.
        var present = row.BreakRewards[session.Chance.Range(0, row.BreakRewards.Count)];
        PostOffice.Send(session.Account, "mail.companion", "mail.companion.d", [present]);
        return Answer.Done;
    }

    /// <summary>
    /// The id in the player's attributes is both the companion's level and the key of its row. Null
    /// means that there is no such row, and the callers answer Locked.
    /// </summary>
    private static AnimalConfig? RowOf(UserAttributes own, bool isFox) =>
        isFox ? AnimalFoxConfigTable.Instance.Get(own.FoxId) : AnimalCatConfigTable.Instance.Get(own.CatId);

    /// <summary>
    /// Relies on the rows of a companion being numbered without gaps. A gap would look like the
    /// last level.
    /// </summary>
    private static AnimalConfig? NextOf(AnimalConfig row, bool isFox) =>
        isFox ? AnimalFoxConfigTable.Instance.Get(row.Id + 1) : AnimalCatConfigTable.Instance.Get(row.Id + 1);
}
