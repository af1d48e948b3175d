namespace Server;

/// <summary>Letters to the heroes on Valentine's Day. Every hero has friends elsewhere, always as many.</summary>
internal static class LoveLetters
{
    /// <summary>The most loved first.</summary>
    public static OrderedDictionary<long, long> Count(Account account)
    {
        var own = account.Events.ValentinesDay.MyVotes;
        var letters = HeroAttributeCalc.HeroItemIds.Select(hero =>
            (Hero: (long)hero, Count: new Rand(hero).Range(100, 1000) + (long)own.GetValueOrDefault(hero)));
        var sorted = new OrderedDictionary<long, long>();
        foreach (var (hero, count) in letters.OrderByDescending(letter => letter.Count)) sorted[hero] = count;
        return sorted;
    }
}
