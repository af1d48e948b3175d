namespace Server;

/// <summary>The idle battle: a march of several days on which heroes do not heal.</summary>
internal static class IdleBattleOperations
{
    public static void AddTo(OperationTable table)
    {
        table.Change<IdleBattleNextDayRequest>((session, _) =>
            IdleBattleRules.DoGoOn(session.Account.IdleBattle, session.Chance) is not "" and var refusal ? refusal : Answer.With(session.Account.IdleBattle));
        table.Change<IdleBattleUpdateIndexsRequest>((session, ask) => IdleBattleRules.DoSend(session.Player, session.Account.IdleBattle, ask.HeroIds));
        table.Change<IdleBattleFinishRequest>((session, ask) =>
            IdleBattleRules.DoFight(session.Player, session.Account.IdleBattle, ask.IsWin, ask.HealthDic));
        table.Change<IdleBattleRewardRequest>((session, _) => IdleBattleRules.DoTakePresent(session.Player, session.Account.IdleBattle));
        table.Change<IdleBattleMagicRequest>((session, ask) => IdleBattleRules.DoPickCard(session.Account.IdleBattle, ask.Ident));
    }
}
