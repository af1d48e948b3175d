/*
 * Handles entering and finishing the two modes with rivals, each as a pair of requests linked by
 * an entry in the account's PaidAttempts. For the brawl, a claim of TeamMode in ActivityOperations
 * writes the entry; for the arena, EnterArena does. The finishing methods use the entry up and
 * then change score and rewards. A repeated or unpaid report is still answered, with the current
 * score and no rewards.
 */
using static Data.ActivityType;

namespace Server;

/// <summary>Battles against rivals, whom the computer controls: the brawl and the peak arena.</summary>
internal static class ArenaOperations
{
    /// <summary>Score in the peak arena before a player's first battle.</summary>
    public const int InitialScore = 1000;

    private const int ScorePerBattle = 25;

    /// <summary>Key of the arena's paid attempt: the arena has no activity type of its own.</summary>
    private const ActivityType ArenaAttempt = None;

    public static void AddTo(OperationTable table)
    {
        // Only looks for the paid attempt and leaves it in place, because FinishBrawl has to find
        // it when the battle is reported.
        table.AddQuery<IntoTeamLevelRequest>((session, request) =>
            request.StageIdent == StageIds.Brawl && session.Account.PaidAttempts.ContainsKey(TeamMode) ? Answer.Done : Refusal.Limit);
        table.AddChange<FinishTeamLevelRequest>(FinishBrawl);
        table.AddQuery<PeakArenaDataRequest>((session, _) => Answer.With(session.Account.Arena));
        table.AddChange<IntoTeamPeakArenaLevelRequest>(EnterArena);
        table.AddChange<FinishTeamPeakArenaLevelRequest>(FinishArena);
    }

    private static Answer FinishBrawl(Session session, FinishTeamLevelRequest request)
    {
        if (BattleReports.Check(request.StageIdent, request.ClientStamp, StageIds.Only(StageIds.Brawl)) is not Refusal.None and var refusal) return refusal;
        // Fetched before the report is judged, because the reply contains the total even if this
        // battle does not count.
        var total = Rankings.ScoreRecord(session.Account, RankType.Fraction);
        var reply = new ReturnFinishTeamLevel();
        // The order matters: a repeated report stops at the first condition and so cannot use up
        // an attempt that was paid for another battle.
        if (session.TryBeginReport() && BattleReports.TryUsePaidAttempt(session.Account, TeamMode, StageIds.Brawl))
        {
            var score = BattleReports.Clamp(request.Fraction, BattleReports.MaxScore);
            reply.Rewards = BattleReports.RewardsOf(StageIds.Brawl, request.Drops, session.Random);
            ResourceRules.ApplyRewards(session.Player, reply.Rewards);
            total.Score += score;
            session.Account.Count(TaskConditionType.TCT_Total_TeamMode);
            session.Account.Count(TaskConditionType.TCT_Total_Fraction, score);
            // The report does not contain the number of defeated foes, but the score does: nobody defeats as many monsters as a hero gives points.
            session.Account.Count(TaskConditionType.TCT_Total_KillerMonster, score / BattleMode.PointsForHero + score % BattleMode.PointsForHero);
        }
        // The record keeps the full total; only the number in the reply is capped to fit an int.
        reply.Fraction = (int)Math.Min(total.Score, int.MaxValue);
        return Answer.With(reply);
    }

    private static Answer EnterArena(Session session, IntoTeamPeakArenaLevelRequest request)
    {
        var arena = session.Account.Arena;
        var bag = session.Player.DevelopmentData.PackageData;
        var hasTwice = request.HeroIds.Distinct().Count() < request.HeroIds.Count;
        // A hero may appear once in a team: [7, 7, 9] has 2 distinct ids out of 3 and is refused.
        if (request.StageIdent != StageIds.PeakArena || request.HeroIds.Count is < 1 or > PeakArenaData.MaxHeroes || hasTwice) return Refusal.BadRequest;
        // An id without an item in the bag gives null here and is refused like an item that is not
        // a hero.
        if (!request.HeroIds.TrueForAll(hero => bag.GetItemByConfigId(hero)?.Config?.MainType == (int)EItemMain.HERO)) return Refusal.NotOwned;
        // The attempt is spent after the other checks, so that a bad team costs nothing.
        if (BattleRules.DoSpendAttempt(arena) is not Refusal.None and var refusal) return refusal;
        arena.HeroIds = request.HeroIds;
        session.Account.PaidAttempts[ArenaAttempt] = StageIds.PeakArena;

        var (rival, heroes) = Rivals.DrawTeam(session.Player, request.HeroIds, session.Random);
        return Answer.With(new IntoTeamPeakArenaLevelReply { HeroIds = heroes, PlayerData = rival });
    }

    private static Answer FinishArena(Session session, FinishTeamPeakArenaLevelRequest request)
    {
        if (BattleReports.Check(request.StageIdent, request.ClientStamp, StageIds.Only(StageIds.PeakArena)) is not Refusal.None and var refusal) return refusal;
        var record = Rankings.ScoreRecord(session.Account, RankType.PeakArena);
        // A first battle starts from 1000, so a win leads to 1025 and a defeat to 975.
        var before = record.Score == 0 ? InitialScore : (int)record.Score;
        var reply = new ReturnFinishTeamPeakArenaLevel { Fraction = before };
        if (!session.TryBeginReport() || !BattleReports.TryUsePaidAttempt(session.Account, ArenaAttempt, StageIds.PeakArena)) return Answer.With(reply);

        // A score of 0 stands for players who have never fought, so no score falls below 1.
        record.Score = Math.Max(1, before + (request.IsWin ? ScorePerBattle : -ScorePerBattle));
        reply.Fraction = (int)record.Score;
        // The real difference, which the lower limit can make smaller than 25: a defeat at a score
        // of 10 leads to 1, so Add is -9.
        reply.Add = (int)record.Score - before;
        var stage = LevelStageConfigTable.Instance.Get(StageIds.PeakArena)!;
        // A defeat has drops of its own, so the loser can get rewards too.
        reply.Rewards = BattleReports.Roll(request.IsWin ? stage.WinDrops : stage.LoseDrops, session.Random);
        ResourceRules.ApplyRewards(session.Player, reply.Rewards);
        return Answer.With(reply);
    }
}
