namespace Tests;

/// <summary>Something that the laboratory measures, by as many fights as it takes. One without a name is what the next ones are compared with.</summary>
/// <param name="Name">What is different in these fights.</param>
/// <param name="Fight">Returns the figures of the fight with that seed.</param>
internal sealed record Trial(string Name, Func<int, float[]> Fight)
{
    private readonly List<float[]> fights = [];

    /// <summary>Several processes measure at the same time.</summary>
    public void Note(float[] figures)
    {
        lock (fights) fights.Add(figures);
    }

    public float Mean(int figure) => fights.Average(one => one[figure]);

    /// <summary>One standard error.</summary>
    public float Error(int figure)
    {
        var mean = Mean(figure);
        return MathF.Sqrt(fights.Sum(one => (one[figure] - mean) * (one[figure] - mean)) / fights.Count / Math.Max(1, fights.Count - 1));
    }
}
