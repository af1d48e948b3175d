using Benchmarks;

if (args is [StartupBenchmarks.Play]) return StartupBenchmarks.StartAndLogIn();
if (args is [SoftwareBenchmarks.Draw]) return SoftwareBenchmarks.DrawBattle();
if (args is [SoftwareBenchmarks.Surprise]) return SoftwareBenchmarks.DrawSurprise();

// All measurements. A new class with benchmarks has to be added here.
Benchmark[] benchmarks =
[
    .. CoreBenchmarks.All, .. FrameBenchmarks.All, .. DataBenchmarks.All, .. FigureBenchmarks.All, .. DrawingBenchmarks.All, .. EffectBenchmarks.All,
    .. PhysicsBenchmarks.All, .. InterfaceBenchmarks.All, .. ServerBenchmarks.All, .. BattleBenchmarks.All, .. BrawlBenchmarks.All, .. ViewBenchmarks.All,
    .. SoftwareBenchmarks.All, .. MiniGameBenchmarks.All, .. StartupBenchmarks.All,
];

var chosen = Array.FindAll(benchmarks, benchmark => args.Length == 0 || args.Any(word => benchmark.Name.Contains(word, StringComparison.OrdinalIgnoreCase)));
if (chosen is [])
{
    Console.Error.WriteLine($"No benchmark has such a name. There are: {string.Join(", ", benchmarks.Select(benchmark => benchmark.Name))}");
    return 1;
}
var isWithinLimits = true;
foreach (var benchmark in chosen)
{
    var result = benchmark.Run();
    // Too high a result may be due to a busy machine, so it is measured up to two more times.
    for (var retry = 0; retry < 2 && result > benchmark.Max; retry++) result = Math.Min(result, benchmark.Run());
    isWithinLimits &= result <= benchmark.Max;
    var limit = double.IsFinite(benchmark.Max) ? $"{benchmark.Max:0.###}" : "-";
    Console.WriteLine($"{benchmark.Name} {result:0.###} {benchmark.Unit} {limit}{(result <= benchmark.Max ? "" : "  BROKEN")}");
}
return isWithinLimits ? 0 : 1;
