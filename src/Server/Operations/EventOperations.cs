/*
 * Registers what players can do in the events and carries out the draws, the card game and the
 * love letters. For each entry of GameEvents.All, AddEvent binds shared request classes to that
 * event's own codes, and the captured event tells the handlers apart. The card game and the
 * letters belong to one event each and have request classes of their own. The handlers check first
 * and return a Refusal, and only then let a Do method of EventRules change the record and the
 * player.
 */
namespace Server;

/// <summary>The operations of the events. Each event has request codes of its own for the same operations.</summary>
internal static class EventOperations
{
    /// <summary>
    /// Positions on the table run from 0 to 31.
    /// </summary>
    private const int CardCount = 32;

    public static void AddTo(OperationTable table)
    {
        foreach (var gameEvent in GameEvents.All) AddEvent(table, gameEvent);
        table.AddChange<RewardSpringFestivalLuckySpinRequest>(FlipCard);
        // Both the price of the next card and the taken positions are read from FlippedCards, so
        // clearing it starts again at the first price with all cards face down.
        table.AddChange<RefreshSpringFestivalLuckySpinRequest>((session, _) =>
        {
            session.Account.Events.SpringFestival.FlippedCards.Clear();
            return Answer.Done;
        });
        table.AddQuery<ValentinesDayLoveLetterDataRequest>((session, _) =>
            Answer.With(new ReturnValentinesDayLoveLetterData { ValentinesDayLoveLetter = LoveLetters.Count(session.Account) }));
        table.AddChange<ExpressLoveRequest>(SendLetter);
    }

    private static void AddEvent(OperationTable table, GameEvent gameEvent)
    {
        // A code of 0 means that the event has no such operation, so nothing is registered. The
        // same holds for the draw code below.
        if (gameEvent.DataCode != 0)
            table.AddChange<RequestMessage>((session, _) => Answer.WithRecord(EventProgress.Update(session.Account, gameEvent)!), gameEvent.DataCode);
        // Progress is brought up to date before the claim is judged, so the rules see the current
        // record and not that of the last visit.
        foreach (var (claim, code) in gameEvent.Claims)
            table.AddChange<ClaimRequest>((session, request) =>
                EventRules.DoClaim(session.Player, gameEvent, EventProgress.Update(session.Account, gameEvent)!, claim, request.Ident), code);
        if (gameEvent.DrawCode != 0) table.AddChange<DrawRequest>((session, request) => Draw(session, gameEvent, request), gameEvent.DrawCode);
    }

    private static Answer Draw(Session session, GameEvent gameEvent, DrawRequest request)
    {
        if (!gameEvent.IsOpen) return Refusal.Closed;
        var record = gameEvent.RecordOf!(session.Account.Events);
        var player = session.Player;
        var isForVideo = request.Type == DrawRequest.WithVideo;
        if (EventRules.CheckDraw(player, gameEvent, record, isForVideo, request.Count) is not Refusal.None and var refusal) return refusal;
        // Each event has a reply class of its own.
        var reply = (LuckySpinReply)Activator.CreateInstance(Protocol.Operations[gameEvent.DrawCode].Reply!)!;
        // With reels, the number of picks is fixed and the requested count does not change it.
        // Otherwise a count of 10 gives 10 ids. The prize list is made again for each pick, so an
        // id can come up more than once.
        for (var draw = gameEvent.HasReels ? EventRules.Reels : request.Count; draw > 0; draw--)
            reply.IDs.Add(RandomUtil.Pick(session.Random, gameEvent.Prizes().ToList(), prize => prize.Weight)!.Id);
        // Gets the ids that are already in the reply, so what is booked and what the client shows
        // come from the same picks.
        EventRules.DoDraw(player, gameEvent, record, isForVideo, request.Count, reply.IDs);
        return Answer.WithRecord(reply);
    }

    /// <summary>Turns over a card. Each one costs more than the one before.</summary>
    private static Answer FlipCard(Session session, RewardSpringFestivalLuckySpinRequest request)
    {
        var record = session.Account.Events.SpringFestival;
        var flipped = record.FlippedCards;
        if (!GameEvents.SpringFestival.IsOpen) return Refusal.Closed;
        if (request.TargetIdent is < 0 or >= CardCount) return Refusal.BadRequest;
        if (flipped.ContainsKey(request.TargetIdent)) return Refusal.Claimed;
        // The number of cards turned over is the key of the price row: with 3 turned, row 3 prices
        // the fourth. A missing row, or one without a cost, ends the game.
        if (SpringFestivalLuckySpinConfigTable.Instance.Get(flipped.Count) is not { Cost: { } cost } row) return Refusal.Limit;
        if (ResourceRules.CheckAfford(session.Player, [cost]) is not Refusal.None and var refusal) return refusal;
        if (RandomUtil.Pick(session.Random, row.Candidates, card => card.Weight) is not { } card) return Refusal.Limit;
        // The upper bound of Range is exclusive, hence the 1: counts from 2 to 4 need Range(2, 5).
        var reward = new Reward(card.MainType, card.SubType, session.Random.Range(card.MinCount, card.MaxCount + 1));
        EventRules.DoFlip(session.Player, record, request.TargetIdent, reward);
        return Answer.With(new ReturnSpringFestivalLuckySpine { Reward = reward });
    }

    private static Answer SendLetter(Session session, ExpressLoveRequest request)
    {
        var record = session.Account.Events.ValentinesDay;
        if (!GameEvents.ValentinesDay.IsOpen) return Refusal.Closed;
        if (!HeroAttributeCalc.HeroItemIds.Contains(request.TargetIdent)) return Refusal.BadRequest;
        if (record.VotesLeft < 1) return Refusal.Limit;
        // The gift is the same whichever hero gets the letter.
        var thanks = new Reward((int)ERewardMainType.Money, (int)EMoneySubType.Gold, number: 1000);
        EventRules.DoSendLetter(session.Player, record, request.TargetIdent, thanks);
        return Answer.With(thanks);
    }
}
