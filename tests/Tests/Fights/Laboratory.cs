using System.Diagnostics;
using System.Globalization;
using Content;
using Data;
using Engine;

namespace Tests;

/// <summary>
/// Tells whoever changes a card, hero, pet, foe or stage what it does, by hundreds of fights: GROUP[/WORD] [FIGHTS] [grown]. A word picks lines,
/// as in cards/FIRE; "grown" takes a player of some weeks.
/// </summary>
internal static class Laboratory
{
    /// <summary>What everything else is compared with has to be known best.</summary>
    private const int FightsOfTheFirst = 4;

    /// <summary>How far players have got who try the other modes.</summary>
    private static readonly int[] Growths = [10, 20, 30, 40, 60];

    private static readonly string[]
        OfChoices = ["deals", "takes", "lacks", "fells"], OfStages = ["won %", "least", "time", "boss", "cards"],
        OfModes = ["won %", "least %", "time", "level", "damage k", "power"],
        OfNeeds = ["power"],
        OfTeams = ["won %", "falls", "of blue", "time", "decided %", "place", "blue", "red"],
        OfDuels = ["won %", "lead", "time"];

    /// <summary>The words: what is measured, fights for each line, the player, and for the helpers their number of so many.</summary>
    public static int Run(string[] words)
    {
        CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        Log.Sink = (_, _) => { };
        string[] usual = ["cards", "40", "new"];
        words = [.. words, .. usual[Math.Min(words.Length, usual.Length)..]];
        var (group, fights, isGrown) = (words[0].Split('/'), int.Parse(words[1]), words[2] == "grown");
        using var tables = TestTables.OfTheGame();
        Host.Reset();
        TestContent.Use();
        var trials = TrialsOf(group[0], isGrown).Where(one => one.Name.Length == 0 || one.Name.Contains(group.ElementAtOrDefault(1) ?? "")).ToArray();
        if (words.Length > usual.Length)
        {
            Work(trials, fights, int.Parse(words[3]), int.Parse(words[4]));
            return 0;
        }
        Gather(words, trials);
        Print(trials, group[0] switch { "stages" => OfStages, "teams" => OfTeams, "duels" => OfDuels, "modes" => OfModes, "needs" => OfNeeds, _ => OfChoices });
        return 0;
    }

    private static IEnumerable<Trial> TrialsOf(string group, bool isGrown) => group switch
    {
        "stages" => StageIds.Map.Concat(StageIds.DifficultMap).Select(stage => new Trial($"{stage}", seed => StageRun.Play(stage, seed, () => Traveller.Make(stage)).Figures)),
        "teams" => new[] { StageIds.Brawl, StageIds.Bounty, StageIds.CrystalRush, StageIds.PeakArena }.Select(stage =>
            new Trial($"{stage}", seed => TeamRun.Play(stage, seed, isGrown).Figures)),
        "duels" => Heroes.All.Where(hero => !DevelopmentRules.IsCompanion(hero)).Select(hero => new Trial($"{hero} {Heroes.WayOf(hero)}", seed =>
        {
            var duel = TeamRun.Duel(hero, seed, isGrown);
            return [duel.IsWon ? 100 : 0, duel.Lead, duel.Level.GetElapsedTime()];
        })),
        "modes" => from stage in StageIds.Tower.Concat(StageIds.WorldBoss).Concat(StageIds.Endless)
                       .Concat([StageIds.BossRush, StageIds.SoloBoss, StageIds.HauntedEndless, StageIds.Guard])
                   from growth in Growths
                   select new Trial($"{stage} level {growth}", seed => ModeRun.Play(stage, seed, growth).Figures),
        "needs" => StageIds.Map.Concat(StageIds.DifficultMap).Concat(StageIds.Tower).Concat(StageIds.WorldBoss)
            .Select(stage => new Trial($"{stage}", seed => [ModeRun.FindNeed(stage, seed)])),
        _ => new Choices(isGrown).Of(group),
    };

    /// <summary>A fight has its process to itself, so there are as many as cores.</summary>
    private static void Gather(string[] words, Trial[] trials)
    {
        var count = Environment.ProcessorCount;
        Parallel.For(0, count, new ParallelOptions { MaxDegreeOfParallelism = count }, number =>
        {
            using var helper = Process.Start(
                new ProcessStartInfo(Environment.ProcessPath!, [.. OwnProgram(), "fights", .. words, $"{count}", $"{number}"]) { RedirectStandardOutput = true })!;
            while (helper.StandardOutput.ReadLine() is { } line)
            {
                if (line.Split(' ') is ["#", var trial, .. var figures]) trials[int.Parse(trial)].Note([.. figures.Select(float.Parse)]);
            }
        });
    }

    /// <summary>Needed where the game was started by dotnet, not by itself.</summary>
    private static string[] OwnProgram() =>
        Path.GetFileNameWithoutExtension(Environment.ProcessPath) == "dotnet" ? [typeof(Laboratory).Assembly.Location] : [];

    private static void Work(Trial[] trials, int fights, int helpers, int number)
    {
        var jobs = from seed in Enumerable.Range(1, FightsOfTheFirst * fights)
                   from trial in trials.Index()
                   where seed <= fights || trial.Item.Name.Length == 0
                   select (trial, seed);
        foreach (var ((trial, one), seed) in jobs.Where((_, job) => job % helpers == number))
            Console.WriteLine($"# {trial} {string.Join(' ', one.Fight(seed))}");
    }

    private static void Print(Trial[] trials, string[] columns)
    {
        Console.WriteLine($"{"",-26}{string.Concat(columns.Select(column => $"{column,13}"))}   (+- one standard error)");
        for (var i = 0; i < trials.Length; i++)
        {
            var first = Array.FindLastIndex(trials, i, one => one.Name.Length == 0);
            var cells = columns.Select((_, figure) => first < 0 || first == i
                ? $"{trials[i].Mean(figure),8:0.##} ±{trials[i].Error(figure),-3:0.#}"
                : Compare(trials[i], trials[first], figure));
            Console.WriteLine($"{trials[i].Name,-26}{string.Concat(cells)}");
        }
    }

    /// <summary>How much more or less it is, in percent.</summary>
    private static string Compare(Trial one, Trial usual, int figure) =>
        $"{100 * one.Mean(figure) / usual.Mean(figure) - 100,8:+0;-0;0} ±{100 * one.Error(figure) / usual.Mean(figure),-3:0}";
}
