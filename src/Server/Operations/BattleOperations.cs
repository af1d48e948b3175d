using static Data.TaskConditionType;

namespace Server;

/// <summary>Battles without rivals: on the maps, in the endless and the gold mode, and against the world boss.</summary>
internal static class BattleOperations
{
    public static void AddTo(OperationTable table)
    {
        table.AddQuery<IntoPveLevelRequest>(Enter);
        table.AddChange<FinishPveLevelRequest>(Finish);
        table.AddChange<FinishPveWorldBossLevelRequest>(FinishWorldBoss);
        table.AddChange<SweepRequest>(Sweep);
    }

    /// <summary>Checks whether the player may enter. The price is only taken after the battle, so that leaving it costs nothing.</summary>
    private static Answer Enter(Session session, IntoPveLevelRequest request)
    {
        if (BattleReports.CheckStage(request.StageIdent, StageIds.OfMap, StageIds.OfDifficultMap) is not Refusal.None and var refusal)
            return refusal;
        var stage = LevelStageConfigTable.Instance.Get(request.StageIdent)!;
        if (stage.PreStageId > 0 && !session.Player.PveRecords.Stages.ContainsKey(stage.PreStageId)) return Refusal.Locked;
        return BattleRules.CheckPay(session.Player, stage.Id);
    }

    private static Answer Finish(Session session, FinishPveLevelRequest request)
    {
        if (BattleReports.Check(request.StageIdent, request.ClientStamp, StageIds.OfMap, StageIds.OfDifficultMap, StageIds.OfEndless, StageIds.OfGoldMode)
            is not Refusal.None and var refusal) return refusal;
        if (!session.TryBeginReport()) return Answer.With(new List<Reward>());

        var account = session.Account;
        var player = session.Player;
        var mode = BattleMode.Of(request.StageIdent)!;
        var isOnMap = mode.AttemptActivity == ActivityType.None; // the endless and the gold mode count attempts
        var isCounted = isOnMap || BattleReports.TryUsePaidAttempt(account, mode.AttemptActivity, request.StageIdent);
        var seconds = BattleReports.Clamp(request.BattleSeconds, BattleReports.MaxSeconds);
        var rewards = isCounted ? BattleReports.PickedUp(request.StageIdent, request.Drops, seconds) : [];
        if (isCounted)
        {
            BattleReports.CountKills(account, request.KillerCount, request.EliteKillerCount, request.BossKillerCount);
            account.Count(mode.Task);
            if (isOnMap && player.DevelopmentData.PackageData.GetEquippedPets().Count > 0)
                account.Count(TCT_Total_ChallengeLevelByPet);
            if (mode == BattleMode.Endless)
                Rankings.SubmitScore(account, RankType.KillerCount, BattleReports.Clamp(request.KillerCount, BattleReports.MaxKills));
        }

        // The client applies the same changes in the same order.
        ResourceRules.ApplyRewards(player, rewards);
        BattleRules.DoFinish(player, request.StageIdent, seconds, request.IsWin, request.ReviveCount);
        return Answer.With(rewards);
    }

    /// <summary>Without a victory there are no rewards and no price, but the damage counts.</summary>
    private static Answer FinishWorldBoss(Session session, FinishPveWorldBossLevelRequest request)
    {
        if (BattleReports.Check(request.StageIdent, request.ClientStamp, StageIds.OfWorldBoss) is not Refusal.None and var refusal) return refusal;
        var rewards = new List<Reward>();
        var account = session.Account;
        var isFirst = session.TryBeginReport();
        if (isFirst && BattleReports.TryUsePaidAttempt(account, ActivityType.WorldBossMode, request.StageIdent))
        {
            var damage = Math.Clamp(request.TotalDamage, 0, BattleReports.MaxDamage);
            Rankings.SubmitScore(account, RankType.WorldBossTotalDamage, damage, BattleReports.Clamp(request.BattleSeconds, BattleReports.MaxSeconds));
            account.Count(TCT_Total_WorldBoss);
            account.Count(TCT_Total_Damage, damage);
            if (request.IsWin)
            {
                BattleReports.CountKills(account, kills: 1, elites: 0, bosses: 1);
                rewards = BattleReports.Roll(LevelStageConfigTable.Instance.Get(request.StageIdent)!.WinDrops, session.Random);
            }
        }
        ResourceRules.ApplyRewards(session.Player, rewards);
        if (isFirst && request.IsWin) BattleRules.DoPay(session.Player, request.StageIdent, request.ReviveCount);
        return Answer.With(rewards);
    }

    /// <summary>Gives the rewards of a stage without a battle, to players with a card for it who are able to win there.</summary>
    private static Answer Sweep(Session session, SweepRequest request)
    {
        var account = session.Account;
        if (BattleMode.Of(request.StageIdent) is not { SweepType: > 0 } mode || mode.SweepType != request.SweepType) return Refusal.BadRequest;
        if (BattleReports.CheckStage(request.StageIdent, mode.Stages) is not Refusal.None and var refusal) return refusal;
        var attempts = mode.AttemptActivity == ActivityType.None ? null : account[mode.AttemptActivity];
        if (BattleRules.DoSweep(session.Player, request.StageIdent, attempts) is not Refusal.None and var sweepRefusal) return sweepRefusal;
        account.Count(mode.Task);
        var rewards = RollSweep(LevelStageConfigTable.Instance.Get(request.StageIdent)!, mode.SweptMonsters, session.Random);
        ResourceRules.ApplyRewards(session.Player, rewards);
        return Answer.With(rewards);
    }

    /// <summary>Rolls the drops of this number of monsters, of 3 elites and of the boss, and the stage's final rewards.</summary>
    private static List<Reward> RollSweep(LevelStageConfig stage, int monsters, Rand random)
    {
        var drops = new Dictionary<int, int>();
        var kills = Enumerable.Repeat(stage.NormalDrops, monsters).Concat(Enumerable.Repeat(stage.EliteDrops, 3)).SelectMany(groups => groups);
        DropRoller.RollDrops(drops, [.. kills, .. stage.BossDrops], random);
        DropRoller.LeaveOutExperience(drops);
        DropRoller.RollDrops(drops, stage.WinDrops, random);
        return DropRoller.BuildRewardList(drops);
    }
}
