using static Data.TaskConditionType;

namespace Server;

/// <summary>Battles of one player on the maps, and of the endless and the gold mode.</summary>
internal static class BattleOperations
{
    private static readonly (int First, int Last) Map = (7000, 7998), DifficultMap = (13000, 13998), Endless = (9000, 9998), Gold = (10000, 10998);

    public static void AddTo(OperationTable table)
    {
        table.Look<IntoPveLevelRequest>(Enter);
        table.Change<FinishPveLevelRequest>(Finish);
    }

    /// <summary>Nothing is paid yet: who leaves a battle pays nothing.</summary>
    private static Answer Enter(Session session, IntoPveLevelRequest ask)
    {
        if (Battles.Check(ask.StageIdent, Protocol.ClientStamp, Map, DifficultMap) is not "" and var refusal) return refusal;
        var stage = LevelStageConfigTable.Instance.Get(ask.StageIdent)!;
        if (stage.PreStageId > 0 && !session.Player.PveRecords.Stages.ContainsKey(stage.PreStageId)) return Refusal.Locked;
        return stage.Cost is { } cost ? ResourceRules.CheckAfford(session.Player, [cost]) : Answer.Done;
    }

    private static Answer Finish(Session session, FinishPveLevelRequest ask)
    {
        if (Battles.Check(ask.StageIdent, ask.ClientStamp, Map, DifficultMap, Endless, Gold) is not "" and var refusal) return refusal;
        if (session.HasFinishedBattle) return Answer.With(new List<Reward>());
        session.HasFinishedBattle = true;

        var (account, player) = (session.Account, session.Player);
        var mode = ask.StageIdent >= Gold.First && ask.StageIdent <= Gold.Last ? ActivityType.GoldMode
            : ask.StageIdent >= Endless.First && ask.StageIdent <= Endless.Last ? ActivityType.Challenge
            : ActivityType.None;
        var counts = mode == ActivityType.None || Battles.TakeCredit(account, mode, ask.StageIdent);
        var seconds = Battles.Clamp(ask.BattleSeconds, Battles.MostSeconds);
        var rewards = counts ? Battles.RewardsOf(ask.StageIdent, ask.Drops, seconds) : [];
        if (counts)
        {
            Battles.CountKills(account, ask.KillerCount, ask.EliteKillerCount, ask.BossKillerCount);
            account.Count(mode == ActivityType.None ? TCT_Total_ChallengeLevel : TCT_Total_EndlessMode);
            if (mode == ActivityType.None && player.DevelopmentData.PackageData.GetEquippedPets().Count > 0) account.Count(TCT_Total_ChallengeLevelByPet);
            if (mode == ActivityType.Challenge) Rankings.Improve(account, RankType.KillerCount, Battles.Clamp(ask.KillerCount, Battles.MostKills));
        }

        // In the order in which the client follows.
        ResourceRules.ApplyRewards(player, rewards);
        Battles.Pay(player, ask.StageIdent, ask.ReviveCount);
        if (ask.IsWin) player.PveRecords.Stages.TryAdd(ask.StageIdent, new StageRecord { StageId = ask.StageIdent });
        HeroAttributeCalc.UpdateChapterChestProgress(player, TCT_Total_LevelTime, ask.StageIdent, seconds);
        HeroAttributeCalc.UpdateChapterChestProgress(player, TCT_Total_LevelClear, ask.StageIdent, ask.IsWin ? 1 : 0);
        return Answer.With(rewards);
    }
}
