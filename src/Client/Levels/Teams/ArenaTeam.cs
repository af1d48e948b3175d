namespace Client;

/// <summary>Makes a team of several heroes of one player. Each gets a copy of the player's data, as if he were a player of his own.</summary>
public static class ArenaTeam
{
    public static List<PlayerData> Of(PlayerData player, IEnumerable<int> heroes) =>
    [
        .. heroes.Select(hero =>
        {
            var copy = SerializeHelper.DeepCopy(player);
            // The player steers only units with his own user id.
            copy.UserId = 0;
            copy.UserAttributes.HeroId = hero;
            return copy;
        }),
    ];

    /// <summary>Draws a random team from the player's heroes.</summary>
    public static List<int> Draw(PlayerData player)
    {
        var heroes = player.DevelopmentData.PackageData.GetHeroes().Select(static hero => hero.ConfigId).ToList();
        while (heroes.Count > PeakArenaData.MaxHeroes) heroes.RemoveAt(RandomUtil.Range(0, heroes.Count));
        return heroes;
    }
}
