namespace Server;

/// <summary>The march on which heroes do not heal: a battle, then a present or a card, and so on.</summary>
internal static class IdleBattleOperations
{
    private const int Team = 3, CardDay = 5, FullHealth = 1000;

    public static void AddTo(OperationTable table)
    {
        table.Change<IdleBattleNextDayRequest>(StartNextDay);
        table.Change<IdleBattleUpdateIndexsRequest>(ChooseTeam);
        table.Change<IdleBattleFinishRequest>(Finish);
        table.Change<IdleBattleRewardRequest>(TakePresent);
        table.Change<IdleBattleMagicRequest>(PickCard);
    }

    private static Answer StartNextDay(Session session, IdleBattleNextDayRequest ask)
    {
        var march = session.Account.IdleBattle;
        var last = march.Days.LastOrDefault();
        if (last is not null && last.State != ActivityState.Finished) return Refusal.Closed;

        // Two presents never come one after the other.
        var mustFight = last is null || RowOf(last) is { StageId: 0 };
        var rows = IdleBattleTargetConfigTable.Instance.GetAll().FindAll(row => !mustFight || row.StageId > 0);
        if (RandomUtil.Pick(session.Chance, rows, row => row.Weight) is not { } next) return Refusal.Closed;
        march.Days.Add(new IdleBattleDayRecord
        {
            Day = (last?.Day ?? 0) + 1,
            TargetGroup = next.GroupId,
            TargetIndex = next.TargetIndex,
            State = next.StageId > 0 || next.Kind == CardDay ? ActivityState.Init : ActivityState.Received,
        });
        return Answer.With(march);
    }

    private static Answer ChooseTeam(Session session, IdleBattleUpdateIndexsRequest ask)
    {
        var (march, bag) = (session.Account.IdleBattle, session.Player.DevelopmentData.PackageData);
        if (ask.HeroIds.Count > Team || ask.HeroIds.Distinct().Count() < ask.HeroIds.Count) return Refusal.BadRequest;
        if (!ask.HeroIds.TrueForAll(hero => bag.GetItemByConfigId(hero)?.Config?.MainType == (int)EItemMain.HERO)) return Refusal.NotOwned;
        if (ask.HeroIds.Exists(hero => march.Health.GetValueOrDefault(hero, FullHealth) <= 0)) return Refusal.NotOwned;
        march.HeroIds = ask.HeroIds;
        return Answer.Done;
    }

    private static Answer Finish(Session session, IdleBattleFinishRequest ask)
    {
        var march = session.Account.IdleBattle;
        if (march.Days.LastOrDefault() is not { State: ActivityState.Init } day || RowOf(day) is not { StageId: > 0 } row) return Refusal.Closed;
        foreach (var (hero, health) in ask.HealthDic)
        {
            if (march.HeroIds.Contains(hero)) march.Health[hero] = Math.Clamp(health, 0, FullHealth);
        }
        if (!ask.IsWin) return Answer.Done;
        ResourceRules.ApplyRewards(session.Player, row.Rewards);
        day.State = ActivityState.Finished;
        return Answer.Done;
    }

    private static Answer TakePresent(Session session, IdleBattleRewardRequest ask)
    {
        if (session.Account.IdleBattle.Days.LastOrDefault() is not { State: ActivityState.Received } day || RowOf(day) is not { } row)
            return Refusal.Closed;
        ResourceRules.ApplyRewards(session.Player, row.Rewards);
        day.State = ActivityState.Finished;
        return Answer.Done;
    }

    private static Answer PickCard(Session session, IdleBattleMagicRequest ask)
    {
        var march = session.Account.IdleBattle;
        if (march.Days.LastOrDefault() is not { State: not ActivityState.Finished } day || RowOf(day) is not { Kind: CardDay }) return Refusal.Closed;
        if (MagicConfigTable.Instance.Get(ask.Ident, 1) is null) return Refusal.BadRequest;
        march.MagicIds.Add(ask.Ident);
        day.State = ActivityState.Finished;
        return Answer.Done;
    }

    private static IdleBattleTargetConfig? RowOf(IdleBattleDayRecord day) =>
        IdleBattleTargetConfigTable.Instance.Get(day.TargetGroup, day.TargetIndex);
}
