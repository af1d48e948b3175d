namespace Client;

/// <summary>Heroes of one player who fight without him: each stands for himself.</summary>
public static class ArenaTeam
{
    public static List<PlayerData> Of(PlayerData player, IEnumerable<int> heroes) =>
    [
        .. heroes.Select(hero =>
        {
            var one = SerializeHelper.DeepCopy(player);
            // Nobody's unit is steered.
            (one.UserId, one.UserAttributes.HeroId) = (0, hero);
            return one;
        }),
    ];

    /// <summary>Any of those that he has.</summary>
    public static List<int> Draw(PlayerData player)
    {
        var heroes = player.DevelopmentData.PackageData.GetHeroes().Select(static hero => hero.ConfigId).ToList();
        while (heroes.Count > PeakArenaData.MostHeroes) heroes.RemoveAt(RandomUtil.Range(0, heroes.Count));
        return heroes;
    }
}
