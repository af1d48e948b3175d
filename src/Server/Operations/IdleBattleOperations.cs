namespace Server;

/// <summary>The idle battle: a march of several days on which heroes do not heal.</summary>
internal static class IdleBattleOperations
{
    public static void AddTo(OperationTable table)
    {
        table.AddChange<IdleBattleNextDayRequest>((session, _) =>
            IdleBattleRules.DoStartDay(session.Account.IdleBattle, session.Chance) is not "" and var refusal ? refusal : Answer.With(session.Account.IdleBattle));
        table.AddChange<IdleBattleUpdateIndexsRequest>((session, ask) => IdleBattleRules.DoChooseHeroes(session.Player, session.Account.IdleBattle, ask.HeroIds));
        table.AddChange<IdleBattleFinishRequest>((session, ask) =>
            IdleBattleRules.DoFight(session.Player, session.Account.IdleBattle, ask.IsWin, ask.HealthDic));
        table.AddChange<IdleBattleRewardRequest>((session, _) => IdleBattleRules.DoTakePresent(session.Player, session.Account.IdleBattle));
        table.AddChange<IdleBattleMagicRequest>((session, ask) => IdleBattleRules.DoPickCard(session.Account.IdleBattle, ask.Ident));
    }
}
