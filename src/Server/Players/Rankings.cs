using static Data.RankType;

namespace Server;

/// <summary>Calculates the rankings of the player among the rivals, and gives the rewards for places.</summary>
internal static class Rankings
{
    /// <summary>Smallest share of a week for which rivals have scores. So they have some from the first minute on.</summary>
    public const double MinShare = 0.05;

    /// <summary>Minimum reference score of each ranking, see <see cref="ReferenceAfter"/>.</summary>
    private static readonly Dictionary<RankType, long> MinReferenceScores = new()
    {
        [KillerCount] = 200, [Fraction] = 4000, [Power] = 4000, [WorldBossTotalDamage] = 100_000, [Tower] = 8, [PeakArena] = 1000,
    };

    /// <summary>Rankings that end every week and decide about the league.</summary>
    private static readonly RankType[] Weekly = [KillerCount, Fraction, WorldBossTotalDamage, PeakArena, Power, Tower];

    private static readonly RankingRule[] OfEvents = [.. GameEvents.All.SelectMany(gameEvent => gameEvent.Rankings)];

    private static readonly RankType[] All = [.. MinReferenceScores.Keys, .. OfEvents.Select(rule => rule.Type)];

    public static bool Exists(RankType ranking) => All.Contains(ranking);

    private static RankingRule? OfEvent(RankType ranking) => Array.Find(OfEvents, rule => rule.Type == ranking);

    public static RankDataReply Compute(Account account, RankType ranking) => Compute(account, ranking, ShareOf(account, ranking));

    private static RankDataReply Compute(Account account, RankType ranking, double share)
    {
        var entries = new List<RankEntry>();
        var ownScore = account.Scores.GetValueOrDefault(ranking);
        var reference = ReferenceAfter(ranking, ownScore?.LastWeekScore ?? 0);
        var earlierReference = ReferenceAfter(ranking, ownScore?.EarlierScore ?? 0);
        var bestRival = BestRival(ranking);
        for (var i = 0; i < Rivals.Count; i++)
        {
            var strength = (Rivals.Count - i) / 8d; // from 10/8 down to 1/8, see ReferenceAfter
            var end = strength * reference;
            var start = ranking switch
            {
                Power or Tower => strength * earlierReference, // nobody loses these scores when a new week begins
                PeakArena => ArenaOperations.InitialScore,
                _ => OfEvent(ranking) is { Grows: false } ? end : 0,
            };
            var score = (long)(start + (end - start) * share);
            if (ranking == Tower) score = Math.Min(score, StageIds.Tower.Length);
            entries.Add(Rivals.MakeEntry(account.Player, Rivals.First + (bestRival + i) % Rivals.Count, score, ranking, account.League.RankLevel));
        }
        var ownEntry = MakeOwnEntry(account, ranking);
        if (ownEntry.Score > 0) entries.Add(ownEntry);
        entries = [.. entries.OrderByDescending(entry => entry.Score).ThenBy(entry => entry.UserId)];
        return new RankDataReply { Self = ownEntry.Score > 0 ? ownEntry : null, Position = entries.IndexOf(ownEntry) + 1, Entries = entries };
    }

    /// <summary>
    /// Returns the reference score that follows from the player's score at the end of a week. By the end of the next one, the rivals have 10/8, 9/8 and so on
    /// down to 1/8 of it. It is higher than the player's score, so that nobody rises in the league who has only kept his score.
    /// </summary>
    private static long ReferenceAfter(RankType ranking, long score) =>
        Math.Max(OfEvent(ranking)?.ReferenceScore ?? MinReferenceScores[ranking], score + 1);

    /// <summary>Returns the power that the ranking shows for a rival.</summary>
    public static long PowerOf(Account account, int rival) => Compute(account, Power).Entries.First(entry => entry.UserId == rival).Score;

    /// <summary>Index of the rival who leads the ranking. Different rankings have different leaders.</summary>
    private static int BestRival(RankType ranking) => 3 * Array.IndexOf(All, ranking) % Rivals.Count;

    public static RankEntry MakeOwnEntry(Account account, RankType ranking)
    {
        var attributes = account.Player.UserAttributes;
        return new RankEntry
        {
            UserId = account.Id,
            Name = attributes.Name,
            AvatarId = attributes.AvatarId,
            AvatarFrameId = attributes.AvatarFrameId,
            Score = ScoreOf(account, ranking),
            RankType = ranking,
            RankLevelType = account.League.RankLevel,
            Time = account.Scores.GetValueOrDefault(ranking)?.Time ?? 0,
        };
    }

    /// <summary>Stores a score if it is better than the one before.</summary>
    public static void SubmitScore(Account account, RankType ranking, long score, int time = 0)
    {
        var record = ScoreRecord(account, ranking);
        if (score <= record.Score) return;
        record.Score = score;
        record.Time = time;
    }

    public static OwnScore ScoreRecord(Account account, RankType ranking)
    {
        if (!account.Scores.TryGetValue(ranking, out var record)) account.Scores[ranking] = record = new OwnScore();
        return record;
    }

    /// <summary>Ends the week of the rankings, on Sunday at 23:00: gives the rewards, changes the league and resets the scores of the week.</summary>
    public static void SettleWeek(Account account)
    {
        var bestRank = int.MaxValue;
        foreach (var ranking in Weekly)
        {
            var rank = Reward(account, ranking, share: 1);
            if (rank > 0) bestRank = Math.Min(bestRank, rank);
        }
        var league = account.League;
        // A place among the first three of any ranking raises the league. Without a place among the first seven, the league falls.
        var change = bestRank <= 3 ? 1 : bestRank >= 8 ? -1 : 0;
        if (!league.ChangePoint) league.LastRankLevel = league.RankLevel;
        league.RankLevel = (RankLevelType)Math.Clamp((int)league.RankLevel + change, 0, (int)RankLevelType.LevelV);
        league.ChangePoint = league.RankLevel != league.LastRankLevel;

        foreach (var ranking in Weekly)
        {
            var record = ScoreRecord(account, ranking);
            record.EarlierScore = record.LastWeekScore;
            record.LastWeekScore = ScoreOf(account, ranking);
            if (ranking is not (Power or Tower))
            {
                record.Score = 0;
                record.Time = 0;
            }
        }
    }

    /// <summary>Sends the reward for the player's place by mail.</summary>
    /// <param name="account">The player who is rewarded.</param>
    /// <param name="ranking">The ranking that ends.</param>
    /// <param name="share">Share of the ranking's time that has passed, from 0 to 1.</param>
    /// <returns>The player's place, or 0 without a score.</returns>
    public static int Reward(Account account, RankType ranking, double share)
    {
        var rank = Compute(account, ranking, share).Position;
        var league = Weekly.Contains(ranking) ? account.League.RankLevel : RankLevelType.None;
        if (RankRewardConfigTable.Instance.Find(ranking, league, rank) is { } row)
            PostOffice.Send(account, RankNames.Of(ranking), "mail.rank.d", row.Rewards, $"{rank}");
        return rank;
    }

    private static long ScoreOf(Account account, RankType ranking) => ranking switch
    {
        Power => HeroPower.Of(account.Player),
        Tower => account.Tower.MaxLayer,
        _ when OfEvent(ranking) is { } rule => rule.ScoreOf(account.Events),
        _ => account.Scores.GetValueOrDefault(ranking)?.Score ?? 0,
    };

    /// <summary>Share of their scores that the rivals have reached by now.</summary>
    private static double ShareOf(Account account, RankType ranking)
    {
        var owner = Array.Find(GameEvents.All, gameEvent => gameEvent.Rankings.Any(rule => rule.Type == ranking));
        if (owner is not null) return EventProgress.ShareOf(account, owner, TimeHelper.ServerDateTime);
        // The rivals rest on the last of the seven days. So nobody is overtaken after his last look at the ranking.
        return Math.Clamp((7 - (TimeHelper.NextRankingsEnd - TimeHelper.ServerDateTime).TotalDays) / 6, MinShare, 1);
    }
}
