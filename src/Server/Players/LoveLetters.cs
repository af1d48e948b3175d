namespace Server;

/// <summary>Counts the letters to the heroes on Valentine's Day: the player's own, and for each hero a fixed number from made-up players.</summary>
internal static class LoveLetters
{
    /// <summary>Returns the number of letters by hero, the highest number first.</summary>
    public static OrderedDictionary<long, long> Count(Account account)
    {
        var ownLetters = account.Events.ValentinesDay.MyVotes;
        var letters = HeroAttributeCalc.HeroItemIds.Select(hero =>
            (Hero: (long)hero, Count: new Rand(hero).Range(100, 1000) + (long)ownLetters.GetValueOrDefault(hero)));
        var sorted = new OrderedDictionary<long, long>();
        foreach (var (hero, count) in letters.OrderByDescending(letter => letter.Count)) sorted[hero] = count;
        return sorted;
    }
}
