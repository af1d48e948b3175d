namespace Tests;

/// <summary>One line of an experiment, measured by many fights. Trials after one without a name are compared with it.</summary>
/// <param name="Name">What is different in these fights; empty for the usual case.</param>
/// <param name="Fight">Runs the fight with the given seed and returns its figures.</param>
internal sealed record Trial(string Name, Func<int, float[]> Fight)
{
    private readonly List<float[]> fights = [];

    /// <summary>Adds the figures of a fight. Thread-safe, because several helper processes report at once.</summary>
    public void Add(float[] figures)
    {
        lock (fights) fights.Add(figures);
    }

    public float Mean(int figure) => fights.Average(fight => fight[figure]);

    /// <summary>Standard error of the mean.</summary>
    public float Error(int figure)
    {
        var mean = Mean(figure);
        return MathF.Sqrt(fights.Sum(fight => (fight[figure] - mean) * (fight[figure] - mean)) / fights.Count / Math.Max(1, fights.Count - 1));
    }
}
