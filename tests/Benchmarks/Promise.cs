namespace Benchmarks;

/// <summary>What the game promises about its speed: a figure that may not grow beyond its limit, on any machine.</summary>
/// <param name="Name">What is measured.</param>
/// <param name="Unit">"x" for a ratio, "B" for allocated bytes, or what is counted.</param>
/// <param name="Most">The largest figure that keeps the promise.</param>
/// <param name="Figure">Takes the measure, see <see cref="Measure"/>.</param>
public sealed record Promise(string Name, string Unit, double Most, Func<double> Figure);
