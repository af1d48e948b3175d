namespace Server;

/// <summary>The tower with its cards, and its daily reset.</summary>
internal static class TowerOperations
{
    /// <summary>The first floor stands on it.</summary>
    private static readonly int Ground = StageIds.OfTower.First - 1;

    private const int MostCards = 10;

    public static void AddTo(OperationTable table)
    {
        table.Look<TowerDataRequest>((session, _) => Answer.With(session.Account.Tower));
        table.Change<FinishPveTowerLevelRequest>(Finish);
        table.Change<MagicTowerDataRequest>(ChooseCards);
        table.Change<ResetTowerDataRequest>(Reset);
        table.Change<SweepTowerDataRequest>(Sweep);
    }

    private static Answer Finish(Session session, FinishPveTowerLevelRequest ask)
    {
        if (Battles.Check(ask.StageIdent, ask.ClientStamp, StageIds.OfTower) is not "" and var refusal) return refusal;
        if (!session.BeginReport()) return Answer.With(new List<Reward>());
        var (account, tower, stage) = (session.Account, session.Account.Tower, LevelStageConfigTable.Instance.Get(ask.StageIdent)!);
        var isReached = stage.PreStageId == 0 || tower.ClearedStages.Contains(stage.PreStageId);
        var isFirst = !tower.ClearedStages.Contains(stage.Id);
        List<int> groups = ask.IsWin ? [.. stage.WinDrops, .. isFirst ? stage.DropIds : []] : stage.LoseDrops;
        var rewards = isReached ? Battles.Roll(groups, session.Chance) : [];
        ResourceRules.ApplyRewards(session.Player, rewards);
        Battles.Pay(session.Player, stage.Id, ask.ReviveCount);
        if (!isReached) return Answer.With(rewards);

        Battles.CountKills(account, ask.KillerCount, ask.EliteKillerCount, ask.BossKillerCount);
        account.Count(BattleMode.Tower.Task);
        if (!ask.IsWin) return Answer.With(rewards);
        if (isFirst) tower.ClearedStages.Add(stage.Id);
        var layer = stage.Id - Ground;
        tower.Layer = Math.Max(tower.Layer, layer);
        if (layer > tower.MaxLayer)
        {
            tower.MaxLayer = layer;
            Rankings.ScoreRecord(account, RankType.Tower).Time = Battles.Clamp(ask.BattleSeconds, Battles.MostSeconds);
        }
        return Answer.With(rewards);
    }

    /// <summary>The first choice is free, the second costs a video.</summary>
    private static Answer ChooseCards(Session session, MagicTowerDataRequest ask)
    {
        if (ask.MagicIdents.Count is < 1 or > MostCards || ask.MagicIdents.Exists(card => MagicConfigTable.Instance.Get(card, 1) is null))
            return Refusal.BadRequest;
        var tower = session.Account.Tower;
        if (tower.MagicCount >= 2 && GameConstants.MagicReselectCost is { } cost
            && ResourceRules.Consume(session.Player, [cost]) is not "" and var missing)
            return missing;
        tower.MagicIds = ask.MagicIdents;
        tower.MagicCount++;
        return Answer.Done;
    }

    private static Answer Reset(Session session, ResetTowerDataRequest ask)
    {
        var tower = session.Account.Tower;
        if (tower.ResetCount >= 1 || tower.Layer < 1) return Refusal.Limit;
        tower.ResetCount = 1;
        tower.ClearedStages.Clear();
        tower.SweepFromLayer = 1;
        (tower.Pool1Seed, tower.Pool2Seed) = (StartingPlayer.NewSeed(session.Chance), StartingPlayer.NewSeed(session.Chance));
        return Answer.With(tower);
    }

    private static Answer Sweep(Session session, SweepTowerDataRequest ask)
    {
        var tower = session.Account.Tower;
        if (!session.Player.RechargeRecords.CanSweep) return Refusal.Locked;
        if (tower.ResetCount != 1 || tower.SweepCount != 0 || tower.Layer < 1) return Refusal.Limit;
        var groups = new List<int>();
        for (var layer = Math.Max(1, tower.SweepFromLayer); layer <= tower.Layer; layer++)
        {
            if (tower.ClearedStages.Contains(Ground + layer) || LevelStageConfigTable.Instance.Get(Ground + layer) is not { } stage) continue;
            groups.AddRange([.. stage.DropIds, .. stage.WinDrops]);
            tower.ClearedStages.Add(stage.Id);
        }
        tower.SweepCount = 1;
        var rewards = Battles.Roll(groups, session.Chance);
        ResourceRules.ApplyRewards(session.Player, rewards);
        return Answer.With(rewards);
    }
}
