using System.Diagnostics;
using System.Globalization;
using Content;
using Data;
using Engine;

namespace Tests;

/// <summary>
/// Measures by hundreds of simulated fights what a card, hero, pet or attribute changes, and how hard stages are. Arguments: GROUP[/WORD] [FIGHTS] [grown].
/// WORD selects lines, as in cards/FIRE; "grown" takes a player of some weeks.
/// </summary>
internal static class Laboratory
{
    /// <summary>The first line gets this many times as many fights, because all others are compared with it.</summary>
    private const int FightsOfFirstLine = 4;

    private static readonly string[] Groups = ["cards", "collect", "heroes", "pets", "attributes", "stages", "teams", "duels", "modes", "needs"];

    /// <summary>Levels at which the other modes are tried.</summary>
    private static readonly int[] HeroLevels = [10, 20, 30, 40, 60];

    /// <summary>Headings of the columns in the results of each kind of experiment.</summary>
    private static readonly string[]
        OfChoices = ["dealt / s", "taken / s", "missing %", "killed"], OfStages = ["won %", "min health", "time", "boss time", "cards"],
        OfModes = ["won %", "min health %", "time", "level", "damage k", "power"],
        OfNeeds = ["power"],
        OfTeams = ["won %", "falls", "blue falls", "time", "decided %", "rank", "blue score", "red score"],
        OfDuels = ["won %", "health lead", "time"];

    /// <summary>Runs an experiment. Its helper processes get two more arguments: the number of helpers and their own number among them.</summary>
    public static int Run(string[] words)
    {
        string[] defaults = ["cards", "40", "new"];
        words = [.. words, .. defaults[Math.Min(words.Length, defaults.Length)..]];
        var group = words[0].Split('/');
        if (!Groups.Contains(group[0]))
        {
            Console.Error.WriteLine($"There is no group '{group[0]}'. There are: {string.Join(", ", Groups)}");
            return 1;
        }
        CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        Log.Sink = (_, _) => { };
        var fights = int.Parse(words[1]);
        var isGrown = words[2] == "grown";
        using var tables = TestTables.OfTheGame();
        Host.Reset();
        TestContent.Use();
        var trials = TrialsOf(group[0], isGrown).Where(trial => trial.Name.Length == 0 || trial.Name.Contains(group.ElementAtOrDefault(1) ?? "")).ToArray();
        if (words.Length > defaults.Length)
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
        "stages" => StageIds.Map.Concat(StageIds.DifficultMap).Select(stage => new Trial($"{stage}", seed => StageRun.Play(stage, seed, () => TypicalPlayer.Make(stage)).Figures)),
        "teams" => new[] { StageIds.Brawl, StageIds.Bounty, StageIds.CrystalRush, StageIds.PeakArena }.Select(stage =>
            new Trial($"{stage}", seed => TeamRun.Play(stage, seed, isGrown).Figures)),
        "duels" => Heroes.All.Where(hero => !DevelopmentRules.IsStoryOnly(hero)).Select(hero => new Trial($"{hero} {Heroes.StyleOf(hero)}", seed =>
        {
            var duel = TeamRun.Duel(hero, seed, isGrown);
            return [duel.IsWon ? 100 : 0, duel.Lead, duel.Level.GetElapsedTime()];
        })),
        "modes" => from stage in StageIds.Tower.Concat(StageIds.WorldBoss).Concat(StageIds.Endless)
                       .Concat([StageIds.BossRush, StageIds.SoloBoss, StageIds.HauntedEndless, StageIds.Guard])
                   from level in HeroLevels
                   select new Trial($"{stage} level {level}", seed => ModeRun.Play(stage, seed, level).Figures),
        "needs" => StageIds.Map.Concat(StageIds.DifficultMap).Concat(StageIds.Tower).Concat(StageIds.WorldBoss)
            .Select(stage => new Trial($"{stage}", seed => [ModeRun.FindRequiredPower(stage, seed)])),
        _ => new Choices(isGrown).Of(group),
    };

    /// <summary>Starts one helper process for each core, because only one fight can run in a process, and collects their results.</summary>
    private static void Gather(string[] words, Trial[] trials)
    {
        var count = Environment.ProcessorCount;
        Parallel.For(0, count, new ParallelOptions { MaxDegreeOfParallelism = count }, number =>
        {
            using var helper = Process.Start(
                new ProcessStartInfo(Environment.ProcessPath!, [.. OwnProgram(), "fights", .. words, $"{count}", $"{number}"]) { RedirectStandardOutput = true })!;
            while (helper.StandardOutput.ReadLine() is { } line)
            {
                if (line.Split(' ') is ["#", var trial, .. var figures]) trials[int.Parse(trial)].Add([.. figures.Select(float.Parse)]);
            }
        });
    }

    /// <summary>Path of this program, which has to be the first argument if "dotnet" runs it.</summary>
    private static string[] OwnProgram() =>
        Path.GetFileNameWithoutExtension(Environment.ProcessPath) == "dotnet" ? [typeof(Laboratory).Assembly.Location] : [];

    private static void Work(Trial[] trials, int fights, int helpers, int number)
    {
        var jobs = from seed in Enumerable.Range(1, FightsOfFirstLine * fights)
                   from trial in trials.Index()
                   where seed <= fights || trial.Item.Name.Length == 0
                   select (trial, seed);
        foreach (var ((trial, experiment), seed) in jobs.Where((_, job) => job % helpers == number))
            Console.WriteLine($"# {trial} {string.Join(' ', experiment.Fight(seed))}");
    }

    private static void Print(Trial[] trials, string[] columns)
    {
        Console.WriteLine($"{"",-26}{string.Concat(columns.Select(column => $"{column,13}"))}   (+- one standard error)");
        for (var i = 0; i < trials.Length; i++)
        {
            var first = Array.FindLastIndex(trials, i, trial => trial.Name.Length == 0);
            var cells = columns.Select((_, figure) => first < 0 || first == i
                ? $"{trials[i].Mean(figure),8:0.##} ±{trials[i].Error(figure),-3:0.#}"
                : Compare(trials[i], trials[first], figure));
            Console.WriteLine($"{trials[i].Name,-26}{string.Concat(cells)}");
        }
    }

    /// <summary>Difference from the usual mean in percent, with its standard error.</summary>
    private static string Compare(Trial trial, Trial baseline, int figure) =>
        $"{100 * trial.Mean(figure) / baseline.Mean(figure) - 100,8:+0;-0;0} ±{100 * trial.Error(figure) / baseline.Mean(figure),-3:0}";
}
