using static Data.EOpCode;
using static Server.GameEvents;

namespace Server;

/// <summary>What players ask of the year's events. Each event has codes of its own for the same things.</summary>
internal static class EventOperations
{
    private const int Cards = 32;

    public static void AddTo(OperationTable table)
    {
        table.Change<SummerJubileeDataRequest>((session, _) => Tell<SummerJubileeActivityData>(session, SummerJubilee));
        table.Change<RewardSummerJubileeSignRequest>((session, ask) => SummerJubilee.Sign(session, ask.Ident));
        table.Change<RewardSummerJubileeSignChestRequest>((session, ask) => SummerJubilee.OpenSignChest(session, ask.Ident));
        table.Change<RewardSummerJubileeTaskRequest>((session, ask) => SummerJubilee.ClaimTask(session, ask.Ident));
        table.Change<RewardSummerJubileeLuckySpinRequest>((session, ask) =>
            SummerJubilee.Draw<ReturnSummerJubileeLuckySpine>(session, ask.Type, ask.Count));
        table.Change<RewardSummerJubileeLuckySpinChestRequest>((session, ask) => SummerJubilee.OpenDrawChest(session, ask.Ident));

        table.Change<HalloweenDataRequest>((session, _) => Tell<HalloweenActivityData>(session, Halloween));
        table.Change<RewardHalloweenSignRequest>((session, ask) => Halloween.Sign(session, ask.Ident));
        table.Change<RewardHalloweenSignChestRequest>((session, ask) => Halloween.OpenSignChest(session, ask.Ident));
        table.Change<RewardHalloweenTaskRequest>((session, ask) => Halloween.ClaimTask(session, ask.Ident));
        table.Change<RewardHalloweenLuckySpinRequest>((session, ask) => Halloween.Draw<ReturnHalloweenLuckySpine>(session, ask.Type, ask.Count));
        table.Change<RewardHalloweenLuckySpinChestRequest>((session, ask) => Halloween.OpenDrawChest(session, ask.Ident));

        table.Change<ChristmasDataRequest>((session, _) => Tell<ChristmasActivityData>(session, Christmas));
        table.Change<RewardChristmasSignRequest>((session, ask) => Christmas.Sign(session, ask.Ident));
        table.Change<RewardChristmasSignChestRequest>((session, ask) => Christmas.OpenSignChest(session, ask.Ident));
        table.Change<RewardChristmasTaskRequest>((session, ask) => Christmas.ClaimTask(session, ask.Ident));
        table.Change<RewardChristmasLuckySpinRequest>((session, ask) => Christmas.Draw<ReturnChristmasLuckySpine>(session, ask.Type, ask.Count));
        table.Change<RewardChristmasLuckySpinChestRequest>((session, ask) => Christmas.OpenDrawChest(session, ask.Ident));

        table.Change<EventDataRequest>((session, _) => Tell<AnniversaryActivityData>(session, Anniversary), RequestAnniversaryDataCmd);
        table.Change<RewardAnniversaryTaskRequest>((session, ask) => Anniversary.ClaimTask(session, ask.Ident));
        table.Change<RewardAnniversaryLuckySpinRequest>((session, ask) =>
            Anniversary.Draw<ReturnAnniversaryLuckySpine>(session, ask.Type, ask.Count));
        table.Change<RewardAnniversaryLuckySpinChestRequest>((session, ask) => Anniversary.OpenDrawChest(session, ask.Ident));

        table.Change<SpringFestivalDataRequest>((session, _) => Tell<SpringFestivalActivityData>(session, SpringFestival));
        table.Change<RewardSpringFestivalSignRequest>((session, ask) => SpringFestival.Sign(session, ask.Ident));
        table.Change<RewardSpringFestivalSignChestRequest>((session, ask) => SpringFestival.OpenSignChest(session, ask.Ident));
        table.Change<RewardSpringFestivalTaskRequest>((session, ask) => SpringFestival.ClaimTask(session, ask.Ident));
        table.Change<RewardSpringFestivalLuckySpinRequest>(FlipCard);
        table.Change<RefreshSpringFestivalLuckySpinRequest>((session, _) =>
        {
            session.Account.Events.SpringFestival.FlippedCards.Clear();
            return Answer.Done;
        });

        table.Change<EventDataRequest>((session, _) => Tell<ValentinesDayActivityData>(session, ValentinesDay), RequestValentinesDayDataCmd);
        table.Change<RewardValentinesDayTaskRequest>((session, ask) => ValentinesDay.ClaimTask(session, ask.Ident));
        table.Change<RewardValentinesDayLuckySpinRequest>((session, ask) =>
            ValentinesDay.Draw<ReturnValentinesDayLuckySpine>(session, ask.Type, ask.Count));
        table.Change<RewardValentinesDayLuckySpinChestRequest>((session, ask) => ValentinesDay.OpenDrawChest(session, ask.Ident));
        table.Look<ValentinesDayLoveLetterDataRequest>((session, _) =>
            Answer.With(new ReturnValentinesDayLoveLetterData { ValentinesDayLoveLetter = LoveLetters.Count(session.Account) }));
        table.Change<ExpressLoveRequest>(SendLetter);

        table.Change<NewYearDataRequest>((session, _) => Tell<NewYearActivityData>(session, NewYear));
        table.Change<RewardNewYearSignRequest>((session, ask) => NewYear.Sign(session, ask.Ident));
        table.Change<RewardNewYearTaskRequest>((session, ask) => NewYear.ClaimTask(session, ask.Ident));

        table.Change<SpringDayDataRequest>((session, _) => Tell<SpringDayActivityData>(session, SpringDay));
        table.Change<RewardSpringDaySignRequest>((session, ask) => SpringDay.Sign(session, ask.Ident));
        table.Change<RewardSpringDayTaskRequest>((session, ask) => SpringDay.ClaimTask(session, ask.Ident));
    }

    private static Answer Tell<TRecord>(Session session, GameEvent one) where TRecord : EventActivityData =>
        Answer.With((TRecord)one.Update(session.Account));

    /// <summary>Each card that is turned makes the next one dearer.</summary>
    private static Answer FlipCard(Session session, RewardSpringFestivalLuckySpinRequest ask)
    {
        var flipped = session.Account.Events.SpringFestival.FlippedCards;
        if (!SpringFestival.IsOpen) return Refusal.Closed;
        if (ask.TargetIdent is < 0 or >= Cards) return Refusal.BadRequest;
        if (flipped.ContainsKey(ask.TargetIdent)) return Refusal.Claimed;
        if (SpringFestivalLuckySpinConfigTable.Instance.Get(flipped.Count) is not { Cost: { } cost } row) return Refusal.Limit;
        if (ResourceRules.CheckAfford(session.Player, [cost]) is not "" and var missing) return missing;
        if (RandomUtil.Pick(session.Chance, row.Candidates, card => card.Weight) is not { } card) return Refusal.Limit;
        var reward = new Reward(card.MainType, card.SubType, session.Chance.Range(card.MinCount, card.MaxCount + 1));
        ResourceRules.ApplyReward(session.Player, reward);
        ResourceRules.Consume(session.Player, [cost]);
        flipped[ask.TargetIdent] = reward;
        return Answer.With(new ReturnSpringFestivalLuckySpine { Reward = reward });
    }

    private static Answer SendLetter(Session session, ExpressLoveRequest ask)
    {
        var record = session.Account.Events.ValentinesDay;
        if (!ValentinesDay.IsOpen) return Refusal.Closed;
        if (!HeroAttributeCalc.HeroItemIds.Contains(ask.TargetIdent)) return Refusal.BadRequest;
        if (record.VotesLeft < 1) return Refusal.Limit;
        var thanks = new Reward((int)ERewardMainType.Money, (int)EMoneySubType.Gold, 1000);
        ResourceRules.ApplyReward(session.Player, thanks);
        record.VotesLeft--;
        record.MyVotes[ask.TargetIdent] = record.MyVotes.GetValueOrDefault(ask.TargetIdent) + 1;
        return Answer.With(thanks);
    }
}
