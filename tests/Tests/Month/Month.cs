using System.Globalization;

namespace Tests;

/// <summary>
/// Simulates the first weeks of a player: what every day brings, and where the game has nothing left for him. Arguments: [casual|keen|card] [DAYS] [SEED]
/// [FIRST DAY].
/// </summary>
internal static class Month
{
    private const int Days = 30;

    public static int Run(string[] words)
    {
        CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        var habits = Array.Find(PlayHabits.All, habits => habits.Name == words.ElementAtOrDefault(0)) ?? PlayHabits.All[0];
        var days = int.Parse(words.ElementAtOrDefault(1) ?? $"{Days}");
        if (words.ElementAtOrDefault(3) is { } begin) habits = habits with { Begin = DateTime.Parse(begin) };
        var faults = Play(habits, days, int.Parse(words.ElementAtOrDefault(2) ?? "1"), Console.WriteLine);
        foreach (var fault in faults) Console.WriteLine(fault);
        return faults.Count > 0 ? 1 : 0;
    }

    /// <summary>Plays this number of days. Returns what a player would complain about.</summary>
    public static List<string> Play(PlayHabits habits, int days, int seed, Action<string> print)
    {
        using var time = new TestTime(habits.Begin);
        using var player = new SimulatedPlayer(habits, time, seed);
        var faults = new List<string>();
        print($"{habits.Name}\n{Day.Columns}");
        for (var number = 1; number <= days; number++)
        {
            var day = player.PlayDay(number);
            print($"{day}");
            if (day.Fights == 0 || day.Gifts == 0) faults.Add($"Day {number} brings nothing to do.");
            foreach (var fault in player.Faults) faults.Add($"Day {number}: {fault}");
            player.Faults.Clear();
        }
        foreach (var line in player.Ledger.Sum()) print(line);
        print($"Never had: {string.Join(", ", player.NeverHad())}");
        faults.AddRange(player.Unplayed().Select(mode => $"{mode} was open and could not be played."));
        if (days >= Days) faults.AddRange(SimulatedPlayer.LockedFeatures().Select(feature => $"Feature {feature} is never unlocked."));
        return faults;
    }
}
