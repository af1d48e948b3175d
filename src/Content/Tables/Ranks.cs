using Data;
using static Content.Goods;

namespace Content;

/// <summary>The rewards for the ranks that players reach in the rankings.</summary>
internal static class Ranks
{
    /// <summary>Rankings that run all year, in six leagues.</summary>
    private static readonly RankType[] LeagueRankings =
        [RankType.KillerCount, RankType.Fraction, RankType.Power, RankType.WorldBossTotalDamage, RankType.Tower, RankType.PeakArena];

    /// <summary>Adds the rewards, and fills the numbers of rankings and of the arena into the texts that mention them.</summary>
    public static void AddTo(TableBook book)
    {
        book.Texts.Fill("rank.rules", Limits.MailDays);
        book.Texts.Fill("mail.none.d", Limits.MailDays);
        book.Texts.Fill("rules.peak", PeakArenaData.MaxHeroes, PeakArenaData.ChallengesPerDay);
        book.Texts.Fill("team.choose", PeakArenaData.MaxHeroes);
        foreach (var ranking in Enum.GetValues<RankType>().Where(ranking => ranking != RankType.None))
        {
            var leagues = LeagueRankings.Contains(ranking) ? Enum.GetValues<RankLevelType>() : [RankLevelType.None];
            foreach (var league in leagues)
                book.Add(RankRewardConfigTable.Instance, RewardFor(ranking, league, index: 1, first: 1, last: 1),
                    RewardFor(ranking, league, index: 2, first: 2, last: 10),
                    RewardFor(ranking, league, index: 3, first: 11, last: 100));
        }
        // One group for players of levels 1 to 60.
        book.Add(RankSeasonConfigTable.Instance, new RankSeasonConfig { Id = 1, Desc = "rank.season", Group = 1, Require = [1, 60] });
    }

    private static RankRewardConfig RewardFor(RankType ranking, RankLevelType league, int index, int first, int last) => new()
    {
        RankType = (int)ranking,
        RewardIndex = 10 * (int)league + index,
        RankLevelType = (int)league,
        RankRange = [first, last],
        Rewards = [Gems((400 - 100 * index) * ((int)league + 1)), Item(ItemIds.DragonKey, 4 - index)],
    };
}
