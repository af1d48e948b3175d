namespace Benchmarks;

/// <summary>A measured figure of the game's speed, which must not exceed its limit on any machine.</summary>
/// <param name="Name">What is measured.</param>
/// <param name="Unit">"x" for a ratio, "B" for allocated bytes, or what is counted.</param>
/// <param name="Max">The limit: the largest figure that is allowed.</param>
/// <param name="Figure">Measures the figure, see <see cref="Measure"/>.</param>
public sealed record Benchmark(string Name, string Unit, double Max, Func<double> Figure);
