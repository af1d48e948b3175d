/*
 * Handles the tower's battle reports, card choices, daily restart and sweeps, all on the tower
 * record of the account. TowerRules decides what is reached, new or allowed, and BattleReports
 * checks reports and rolls drops. Finish and Sweep both work out the drops before they change the
 * tower, because the drops are looked up from its present state.
 */
namespace Server;

/// <summary>The battles and cards of the tower. Once a day the player can start it again from the bottom.</summary>
internal static class TowerOperations
{
    public static void AddTo(OperationTable table)
    {
        table.AddQuery<TowerDataRequest>((session, _) => Answer.With(session.Account.Tower));
        table.AddChange<FinishPveTowerLevelRequest>(Finish);
        table.AddChange<MagicTowerDataRequest>(ChooseCards);
        table.AddChange<ResetTowerDataRequest>(Reset);
        table.AddChange<SweepTowerDataRequest>(Sweep);
    }

    private static Answer Finish(Session session, FinishPveTowerLevelRequest request)
    {
        // A refused report returns before TryBeginReport is called.
        if (BattleReports.Check(request.StageIdent, request.ClientStamp, StageIds.OfTower) is not Refusal.None and var refusal) return refusal;
        // If no report can begin, the client gets an empty list of rewards instead of a refusal,
        // and nothing is paid or counted.
        if (!session.TryBeginReport()) return Answer.With(new List<Reward>());
        var account = session.Account;
        var tower = session.Account.Tower;
        var stage = LevelStageConfigTable.Instance.Get(request.StageIdent)!;
        var isReached = TowerRules.IsReached(tower, stage);
        // A win rolls the drops for the tower's present state, a defeat those for losing. A stage
        // that is not reached yet gives an empty list.
        var rewards = isReached ? BattleReports.Roll(request.IsWin ? TowerRules.DropsOf(tower, stage) : stage.LoseDrops, session.Random) : [];
        ResourceRules.ApplyRewards(session.Player, rewards);
        BattleRules.DoPay(session.Player, stage.Id, request.ReviveCount);
        // For a stage that is not reached, revivals are still paid for above, but kills, tasks and
        // progress stay as they are.
        if (!isReached) return Answer.With(rewards);

        BattleReports.CountKills(account, request.KillerCount, request.EliteKillerCount, request.BossKillerCount);
        // Counts defeats as well as wins, since the result is looked at only afterwards.
        account.Count(BattleMode.Tower.Task);
        if (!request.IsWin) return Answer.With(rewards);
        // Must come before Clear, which records the stage as cleared. Winning an old stage again
        // leaves the time alone.
        if (TowerRules.IsNew(tower, stage))
            Rankings.ScoreRecord(account, RankType.Tower).Time = BattleReports.Clamp(request.BattleSeconds, BattleReports.MaxSeconds);
        TowerRules.Clear(tower, stage.Id);
        return Answer.With(rewards);
    }

    /// <summary>
    /// A choice has from 1 to CardsPerChoice cards, and a single card without a row in the table
    /// makes the whole choice invalid.
    /// </summary>
    private static Answer ChooseCards(Session session, MagicTowerDataRequest request) =>
        request.MagicIdents.Count is < 1 or > TowerRules.CardsPerChoice || request.MagicIdents.Exists(card => MagicConfigTable.Instance.GetFirst(card) is null)
            ? Refusal.BadRequest
            : TowerRules.ChooseCards(session.Player, session.Account.Tower, request.MagicIdents);

    private static Answer Reset(Session session, ResetTowerDataRequest request)
    {
        var tower = session.Account.Tower;
        if (!TowerRules.CanReset(tower)) return Refusal.Limit;
        // Set only after CanReset has agreed, so a refused restart leaves cleared stages and seeds
        // untouched.
        tower.ResetCount = 1;
        tower.ClearedStages.Clear();
        tower.SweepFromLayer = 1;
        // Both pools get a seed of their own, so the new run does not go on with the seeds of the
        // last one.
        tower.Pool1Seed = PlayerFactory.NewSeed(session.Random);
        tower.Pool2Seed = PlayerFactory.NewSeed(session.Random);
        return Answer.With(tower);
    }

    private static Answer Sweep(Session session, SweepTowerDataRequest request)
    {
        var tower = session.Account.Tower;
        if (!session.Player.RechargeRecords.CanSweep) return Refusal.Locked;
        if (!TowerRules.CanSweep(tower)) return Refusal.Limit;
        // ToList is needed here: the query is lazy and would otherwise read the tower only after
        // Sweep has changed it.
        var groups = TowerRules.FloorsToSweep(tower).SelectMany(stage => TowerRules.DropsOf(tower, stage)).ToList();
        TowerRules.Sweep(tower);
        var rewards = BattleReports.Roll(groups, session.Random);
        ResourceRules.ApplyRewards(session.Player, rewards);
        return Answer.With(rewards);
    }
}
