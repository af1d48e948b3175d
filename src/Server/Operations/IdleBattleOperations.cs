/*
 * Connects the requests of the idle battle to IdleBattleRules, which decides and makes the
 * changes. The handlers only pick out the player, the account's march and the fields of the
 * request.
 */
namespace Server;

/// <summary>The idle battle: a march on which heroes do not heal after a battle, but only at midnight.</summary>
internal static class IdleBattleOperations
{
    public static void AddTo(OperationTable table)
    {
        table.AddChange<IdleBattleNextDayRequest>(StartDay);
        table.AddChange<IdleBattleUpdateIndexsRequest>((session, request) =>
            IdleBattleRules.DoChooseHeroes(session.Player, session.Account.IdleBattle, request.HeroIds));
        table.AddChange<IdleBattleFinishRequest>((session, request) =>
            IdleBattleRules.DoFight(session.Player, session.Account.IdleBattle, request.IsWin, request.HealthDic));
        table.AddChange<IdleBattleRewardRequest>((session, _) => IdleBattleRules.DoTakePresent(session.Player, session.Account.IdleBattle));
        table.AddChange<IdleBattleMagicRequest>((session, request) => IdleBattleRules.DoPickCard(session.Account.IdleBattle, request.Ident));
    }

    private static Answer StartDay(Session session, IdleBattleNextDayRequest request)
    {
        var march = session.Account.IdleBattle;
        // Changes the march in place, so after success the same object is the answer. After a
        // refusal the client gets only the reason.
        if (IdleBattleRules.DoStartDay(march, session.Random) is not Refusal.None and var refusal) return refusal;
        return Answer.With(march);
    }
}
