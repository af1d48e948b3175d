/*
 * Connects the requests of the pass, the nobility and the companions to PassRules, NobilityRules
 * and CompanionRules, which check and make the changes. Starting a season and sending presents
 * need the whole account, so these steps are done here. Fox and cat share Feed and BreakThrough,
 * and the ActivityType tells them apart.
 */
namespace Server;

/// <summary>The battle pass, the nobility, and the companions at the campfire.</summary>
internal static class ProgressionOperations
{
    public static void AddTo(OperationTable table)
    {
        table.AddQuery<PassDataRequest>((session, _) => Answer.With(session.Account.Pass));
        table.AddChange<RewardPassDataRequest>(ClaimPass);
        table.AddChange<PassLevelUpDataRequest>(StartNextSeason);

        table.AddQuery<NobilityDataRequest>((session, _) => Answer.With(session.Account.Nobility));
        // The client names the day it wants to sign. If that is no longer the current one, as with
        // a screen left open, nothing is signed.
        table.AddChange<RewardNobilitySignRequest>((session, request) =>
            request.Ident == session.Account.Nobility.SignDay ? NobilityRules.DoSign(session.Account.Nobility) : Refusal.BadRequest);
        table.AddChange<RewardNobilityAdRequest>((session, _) => NobilityRules.DoWatch(session.Account.Nobility));
        table.AddChange<RewardNobilityChestRequest>((session, request) => NobilityRules.DoOpen(session.Player, session.Account.Nobility, request.Ident));

        table.AddChange<FoxFeedRequest>((session, request) => Feed(session, ActivityType.AnimalFox, request.FeedType));
        table.AddChange<CatFeedRequest>((session, request) => Feed(session, ActivityType.AnimalCat, request.FeedType));
        table.AddChange<FoxBreakRequest>((session, _) => BreakThrough(session, ActivityType.AnimalFox));
        table.AddChange<CatBreakRequest>((session, _) => BreakThrough(session, ActivityType.AnimalCat));
    }

    /// <summary>
    /// The ids are meant for the season that the client shows. If the account is in another one,
    /// they are refused before any is looked at.
    /// </summary>
    private static Answer ClaimPass(Session session, RewardPassDataRequest request) => request.Season == session.Account.Pass.SeasonId
        ? PassRules.DoClaim(session.Player, session.Account.Pass, request.Ids, out _)
        : Refusal.Closed;

    private static Answer StartNextSeason(Session session, PassLevelUpDataRequest request)
    {
        var account = session.Account;
        if (!PassRules.CanStartNext(session.Player, account.Pass)) return Refusal.Locked;
        BattlePass.Start(account, account.Pass.SeasonId + 1);
        // Reads the pass from the account again, so the answer is the one that Start has left
        // there.
        return Answer.With(account.Pass);
    }

    private static Answer Feed(Session session, ActivityType companion, int feedType) => feedType switch
    {
        CompanionRules.Play => CompanionRules.DoPlay(session.Player, session.Account[companion]),
        CompanionRules.Feed => CompanionRules.DoFeed(session.Player, session.Account[companion]),
        _ => Refusal.BadRequest,
    };

    /// <summary>Raises a companion to the next level. Some levels also give a present, which is sent by mail.</summary>
    private static Answer BreakThrough(Session session, ActivityType companion)
    {
        // Has to be read before the step up: the row follows the player's current level, and
        // afterwards it would be that of the next one.
        var presents = CompanionRules.RowOf(session.Player, companion)?.BreakRewards;
        if (CompanionRules.DoBreakThrough(session.Player, companion) is not Refusal.None and var refusal) return refusal;
        // Covers both a missing row and a level without presents. Otherwise one present is picked
        // from the list.
        if (presents is { Count: > 0 })
            PostOffice.Send(session.Account, "mail.companion", "mail.companion.d", [session.Random.PickAny(presents)]);
        return Answer.Done;
    }
}
