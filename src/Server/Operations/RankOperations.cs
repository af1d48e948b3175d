/*
 * Answers requests about rankings, the league and other players. Nearly all of it is calculated on
 * request by Rankings and Rivals from the account, so these handlers are queries. The exception is
 * the click on the season, which clears a flag of the league that GetSeason reports. A ranking
 * type sent by the client is checked with Rankings.Exists before anything is calculated from it.
 */
using static Data.RankType;

namespace Server;

/// <summary>Rankings, the league, and the data of other players. Some requests have misleading names, see <see cref="EOpCode"/>.</summary>
internal static class RankOperations
{
    /// <summary>
    /// Together with the player, the list for a battle has six entries.
    /// </summary>
    private const int OpponentCount = 5;

    public static void AddTo(OperationTable table)
    {
        table.AddQuery<RankDataRequest>((session, request) =>
            Rankings.Exists(request.RankType) ? Answer.With(Rankings.Compute(session.Account, request.RankType)) : Refusal.BadRequest);
        table.AddQuery<CancelShopNPCRequest>(GetOwnScore);
        table.AddQuery<RankSeasonDataRequest>((session, _) => Answer.With(new RankLevelInfo
        {
            UserId = session.PlayerId,
            RankLevel = session.Account.League.RankLevel,
        }));
        table.AddQuery<NPCSpeedUpItemRequest>((session, _) => Answer.With(GetSeason(session.Account)));
        // The season data carries this flag to the client. Once clicked, it is reported as false
        // until something sets it again.
        table.AddChange<ClickRankSeasonRequest>((session, _) =>
        {
            session.Account.League.ChangePoint = false;
            return Answer.Done;
        });
        // There are three cases: the player himself, a rival, and an id that is neither, which is
        // refused. A rival's data is made on request with the power that Rankings gives for him,
        // so that it agrees with the ranking.
        table.AddQuery<PlayerDataRequest>((session, request) =>
            request.UserId == session.PlayerId ? Answer.With(session.Player)
            : Rivals.IsRival(request.UserId) ? Answer.With(Rivals.Make(session.Player, request.UserId, Rankings.PowerOf(session.Account, request.UserId)))
            : Refusal.BadRequest);

        // The player has to be in the list, because only those in it are put into the battle.
        table.AddQuery<RankSeasonPlayerDataRequest>((session, _) =>
            Answer.With<List<PlayerData>>([session.Player, .. Rivals.Draw(session.Player, OpponentCount, session.Random)]));
    }

    private static Answer GetOwnScore(Session session, CancelShopNPCRequest request)
    {
        if (!Rankings.Exists(request.RankType)) return Refusal.BadRequest;
        var entry = Rankings.MakeOwnEntry(session.Account, request.RankType);
        // Only the arena does this: a score of 0 is replaced by the initial score, while other
        // rankings report 0 as it is.
        if (request.RankType == PeakArena && entry.Score == 0) entry.Score = ArenaOperations.InitialScore;
        return Answer.With(entry);
    }

    /// <summary>
    /// Puts the first three entries of six rankings into one reply, along with the state of the
    /// league. I, II and III stand for the indexes 0, 1 and 2.
    /// </summary>
    private static ReturnNPCSpeedUpItem GetSeason(Account account)
    {
        // Each ranking is calculated once and kept, since three fields read from it. It must have
        // at least three entries, or the indexing below throws.
        var power = Best(Power);
        var boss = Best(WorldBossTotalDamage);
        var brawl = Best(Fraction);
        var kills = Best(KillerCount);
        var tower = Best(Tower);
        var arena = Best(PeakArena);
        return new ReturnNPCSpeedUpItem
        {
            RankLevel = account.League.RankLevel,
            LastRankLevel = account.League.LastRankLevel,
            ChangePoint = account.League.ChangePoint,
            PowerI = power[0],
            PowerII = power[1],
            PowerIII = power[2],
            WorldBossTotalDamageI = boss[0],
            WorldBossTotalDamageII = boss[1],
            WorldBossTotalDamageIII = boss[2],
            FractionI = brawl[0],
            FractionII = brawl[1],
            FractionIII = brawl[2],
            KillerCountI = kills[0],
            KillerCountII = kills[1],
            KillerCountIII = kills[2],
            TowerI = tower[0],
            TowerII = tower[1],
            TowerIII = tower[2],
            TeamPeakArenaI = arena[0],
            TeamPeakArenaII = arena[1],
            TeamPeakArenaIII = arena[2],
        };

        List<RankEntry> Best(RankType ranking) => Rankings.Compute(account, ranking).Entries;
    }
}
