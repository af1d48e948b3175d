/*
 * Turns the reports of event battles and mini-games into event records, task progress and rewards.
 * Each handler first checks the stage and the client's time stamp, then asks whether this is the
 * connection's first report and whether the event still counts. If not, guard, Halloween and solo
 * boss battles still cost their price, while Christmas battles and mini-games just get an answer
 * without rewards. Counted battles go through GiveRewards, which also takes the price, and
 * mini-games earn tokens in FinishGame. Numbers from the client are clamped before they reach a
 * record or a task.
 */
using static Data.TaskConditionType;
using static Data.GameEvents;

namespace Server;

/// <summary>Battles and mini-games of the events. They count while the event runs and for a day after it, because they may have begun before its end.</summary>
internal static class EventBattleOperations
{
    /// <summary>Maximum number of tokens for a game, and of love letters for a game and for a day. Letters are rarer: each is worth a lucky draw.</summary>
    private const int MaxTokens = 20, MaxLetters = 3, MaxLettersPerDay = 10;

    public static void AddTo(OperationTable table)
    {
        table.AddChange<FinishPveGuardLevelRequest>(FinishGuard);
        table.AddChange<FinishPveBossLevelRequest>(FinishHalloween);
        table.AddChange<FinishSpringFestivalLevelRequest>(FinishSoloBoss);
        // The two Christmas battles share a handler and differ in the expected stage and in the
        // type of the reply.
        table.AddChange<FinishChristmasChallengeLevelRequest>((session, request) => FinishChristmas(
            session, StageIds.Bounty, request.StageIdent, request.ClientStamp, request.Drops, request.Fraction, new ReturnFinishChristmasChallengeLevel()));
        table.AddChange<FinishChristmasEndlessLevelRequest>((session, request) => FinishChristmas(
            session, StageIds.CrystalRush, request.StageIdent, request.ClientStamp, request.Drops, request.Fraction, new ReturnFinishChristmasEndlessLevel()));

        // The games pass the expected stage next to the reported one, so that FinishGame can
        // refuse a request that names the stage of another game.
        table.AddChange<FinishValentinesDayLevelRequest>((session, request) =>
            FinishGame(session, ValentinesDay, StageIds.Runner, request.StageIdent, request.ClientStamp, request.SurvivalScore));
        table.AddChange<FinishSpringDayLevelRequest>((session, request) =>
            FinishGame(session, SpringDay, StageIds.BlossomBounce, request.StageIdent, request.ClientStamp, request.Score));
        table.AddChange<FinishNewYearLevelRequest>((session, request) =>
            FinishGame(session, NewYear, StageIds.FireworkLines, request.StageIdent, request.ClientStamp, request.Score));
        // One request serves two games, each with its own score field. A stage other than these
        // two takes the second branch and is refused there, as it is not the cake tower.
        table.AddChange<FinishAnniversaryLevelRequest>((session, request) => request.StageIdent == StageIds.BladeToss
            ? FinishGame(session, Anniversary, StageIds.BladeToss, request.StageIdent, request.ClientStamp, request.BladeTossScore)
            : FinishGame(session, Anniversary, StageIds.CakeTower, request.StageIdent, request.ClientStamp, request.StackTumbleScore));
    }

    private static Answer FinishGuard(Session session, FinishPveGuardLevelRequest request)
    {
        if (BattleReports.Check(request.StageIdent, request.ClientStamp, StageIds.Only(StageIds.Guard)) is not Refusal.None and var refusal) return refusal;
        var account = session.Account;
        var kills = BattleReports.Clamp(request.KillerCount, BattleReports.MaxKills);
        // TryBeginReport comes first so that the report is marked as received even when the event
        // no longer counts.
        if (!session.TryBeginReport() || !EventProgress.Counts(account, SummerJubilee))
            return PayWithoutRewards(session, request.StageIdent, request.ReviveCount);
        var record = account.Events.SummerJubilee;
        // The wave is a record and the kills are a sum: after a best wave of 12, reaching wave 9
        // changes nothing here, but its kills are still added below.
        record.EndlessWave = Math.Max(record.EndlessWave, BattleReports.Clamp(request.BattleLevel, BattleReports.MaxWaves));
        account.Events.PeriodOf(SummerJubilee.Id).Kills += kills;
        account.Count(TCT_Total_KillerMonster, kills);
        return GiveRewards(session, request.StageIdent, request.Drops, request.ReviveCount, TokensFor(SummerJubilee, request.StageIdent, kills));
    }

    private static Answer FinishHalloween(Session session, FinishPveBossLevelRequest request)
    {
        // One request reports both Halloween battles, so either stage is accepted here and the
        // branch below tells them apart.
        if (BattleReports.Check(request.StageIdent, request.ClientStamp, StageIds.Only(StageIds.BossRush), StageIds.Only(StageIds.HauntedEndless))
            is not Refusal.None and var refusal)
            return refusal;
        var account = session.Account;
        var record = session.Account.Events.Halloween;
        if (!session.TryBeginReport() || !EventProgress.Counts(account, Halloween)) return PayWithoutRewards(session, request.StageIdent, request.ReviveCount);
        var kills = BattleReports.Clamp(request.KillerCount, BattleReports.MaxKills);
        account.Count(TCT_Total_KillerMonster, kills);
        // The boss rush adds up damage and earns no tokens. The endless battle keeps its best
        // results and earns tokens for kills.
        if (request.StageIdent == StageIds.BossRush)
        {
            var damage = Math.Clamp(request.TotalDamage, 0, BattleReports.MaxDamage);
            record.TotalDamage += damage;
            account.Count(TCT_Total_Damage, damage);
            return GiveRewards(session, request.StageIdent, request.Drops, request.ReviveCount);
        }
        record.EndlessBest = Math.Max(record.EndlessBest, kills);
        record.EndlessWave = Math.Max(record.EndlessWave, BattleReports.Clamp(request.BattleLevel, BattleReports.MaxWaves));
        account.Events.PeriodOf(Halloween.Id).Kills += kills;
        return GiveRewards(session, request.StageIdent, request.Drops, request.ReviveCount, TokensFor(Halloween, request.StageIdent, kills));
    }

    /// <summary>Uses up one of the day's attempts. Entering the battle does not.</summary>
    private static Answer FinishSoloBoss(Session session, FinishSpringFestivalLevelRequest request)
    {
        if (BattleReports.Check(request.StageIdent, request.ClientStamp, StageIds.Only(StageIds.SoloBoss)) is not Refusal.None and var refusal) return refusal;
        var account = session.Account;
        var record = session.Account.Events.SpringFestival;
        // Without an attempt left, the battle is treated like one that does not count: it costs
        // its price and gives neither damage nor rewards.
        if (!session.TryBeginReport() || !EventProgress.Counts(account, SpringFestival) || record.ChallengeTimesLeft < 1)
            return PayWithoutRewards(session, request.StageIdent, request.ReviveCount);
        var damage = Math.Clamp(request.TotalDamage, 0, BattleReports.MaxDamage);
        // Reached only by a counted report, so a repeated one cannot use up a second attempt.
        record.ChallengeTimesLeft--;
        record.TotalDamage += damage;
        account.Count(TCT_Total_Damage, damage);
        return GiveRewards(session, request.StageIdent, request.Drops, request.ReviveCount);
    }

    private static Answer FinishChristmas(
        Session session, int stage, int reportedStage, int stamp, OrderedDictionary<int, int> drops, int score, FinishReply reply)
    {
        // Compares the reported stage with the one that belongs to the request type, so the
        // branches below can rely on the expected stage.
        if (BattleReports.Check(reportedStage, stamp, StageIds.Only(stage)) is not Refusal.None and var refusal) return refusal;
        var record = session.Account.Events.Christmas;
        if (session.TryBeginReport() && EventProgress.Counts(session.Account, Christmas))
        {
            score = BattleReports.Clamp(score, BattleReports.MaxScore);
            // Bounty only keeps a total. Crystal Rush keeps a best score and a total: results of
            // 50 and 30 give a best of 50 and a total of 80.
            if (stage == StageIds.Bounty) record.TotalScore = EventRules.Sum(record.TotalScore, score);
            else
            {
                record.EndlessBest = Math.Max(record.EndlessBest, score);
                record.EndlessWave = EventRules.Sum(record.EndlessWave, score);
            }
            session.Account.Count(TCT_Total_Fraction, score);
            reply.Rewards = BattleReports.PickedUp(stage, drops);
            ResourceRules.ApplyRewards(session.Player, reply.Rewards);
        }
        // Crystal Rush has no waves: its EndlessWave is the total score.
        reply.Fraction = stage == StageIds.Bounty ? record.TotalScore : record.EndlessWave;
        // Reports that do not count also end here, so the client gets its current total without
        // rewards.
        return Answer.WithRecord(reply);
    }

    /// <summary>Gives what the hero has picked up, one roll of the stage's rewards and the earned rewards. Then takes the price of the battle.</summary>
    private static Answer GiveRewards(Session session, int stage, OrderedDictionary<int, int> drops, int revives, params List<Reward> earned)
    {
        // The earned rewards are the tokens for kills; the boss rush and the solo boss pass none.
        List<Reward> rewards = [.. BattleReports.RewardsOf(stage, drops, session.Random), .. earned];
        ResourceRules.ApplyRewards(session.Player, rewards);
        BattleRules.DoPay(session.Player, stage, revives);
        return Answer.With(rewards);
    }

    /// <summary>Takes the price without giving rewards. The client also takes it from its copy whenever a request succeeds.</summary>
    private static Answer PayWithoutRewards(Session session, int stage, int revives)
    {
        BattleRules.DoPay(session.Player, stage, revives);
        return Answer.With(new List<Reward>());
    }

    private static Answer FinishGame(Session session, GameEvent gameEvent, int stage, int reportedStage, int stamp, int score)
    {
        if (BattleReports.Check(reportedStage, stamp, StageIds.Only(stage)) is not Refusal.None and var refusal) return refusal;
        if (!session.TryBeginReport() || !EventProgress.Counts(session.Account, gameEvent)) return Answer.With(new List<Reward>());
        score = BattleReports.Clamp(score, BattleReports.MaxScore);
        // RecordOf must be set for an event whose games are handled here, as it is called without
        // a test for null.
        EventRules.CountScore(gameEvent.RecordOf!(session.Account.Events), stage, score);
        session.Account.Count(TCT_Total_Fraction, score);

        var period = session.Account.Events.PeriodOf(gameEvent.Id);
        // Letters have a limit for the day as well: after 9 letters, a game can give 1 instead of
        // 3, and after 10 it gives none. The other games are limited only per game.
        var max = gameEvent == ValentinesDay ? Math.Min(MaxLetters, MaxLettersPerDay - period.TokensOfDay) : MaxTokens;
        var rewards = TokensFor(gameEvent, stage, score, max);
        // Added after the tokens are worked out, because the limit above depends on the number
        // from earlier games.
        period.TokensOfDay += rewards.Sum(reward => reward.Number);
        ResourceRules.ApplyRewards(session.Player, rewards);
        return Answer.With(rewards);
    }

    /// <summary>
    /// Returns 11 tokens for reaching the target of the game's first task, and other numbers in proportion, but at most <paramref name="max"/>. A result of 0
    /// gives none.
    /// </summary>
    private static List<Reward> TokensFor(GameEvent gameEvent, int stage, int result, int max = MaxTokens)
    {
        // The goal is the target of the first task in the event part to which the stage belongs.
        // Without such a task it is 0, which gives no tokens and avoids a division by zero below.
        var goal = gameEvent.TasksOf(gameEvent.PartOf(stage)).FirstOrDefault()?.Target ?? 0;
        // With a goal of 500, a result of 120 gives 1 + 1200 / 500 = 3 tokens, 500 gives 11, and
        // 1000 would give 21 but is cut to 20. The long factor keeps the product from overflowing
        // for large results.
        return result > 0 && goal > 0 && max > 0 ? [new Reward((int)ERewardMainType.Item, gameEvent.Token, (int)Math.Min(1 + 10L * result / goal, max))] : [];
    }
}
