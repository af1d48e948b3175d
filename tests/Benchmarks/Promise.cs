namespace Benchmarks;

/// <summary>What the game promises about its speed: a measured figure that must not exceed its limit, on any machine.</summary>
/// <param name="Name">What is measured.</param>
/// <param name="Unit">"x" for a ratio, "B" for allocated bytes, or what is counted.</param>
/// <param name="Most">The limit: the largest figure that is allowed.</param>
/// <param name="Figure">Measures the figure, see <see cref="Measure"/>.</param>
public sealed record Promise(string Name, string Unit, double Most, Func<double> Figure);
