namespace Benchmarks;

/// <summary>A measurement of the game's speed. Its result must not exceed a limit on any machine.</summary>
/// <param name="Name">What is measured.</param>
/// <param name="Unit">"x" for a ratio, "B" for allocated bytes, or what is counted.</param>
/// <param name="Max">The limit: the largest result that is allowed.</param>
/// <param name="Run">Measures once and returns the result, see <see cref="Measure"/>.</param>
public sealed record Benchmark(string Name, string Unit, double Max, Func<double> Run);
