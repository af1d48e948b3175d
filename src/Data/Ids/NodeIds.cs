namespace Data;

/// <summary>Nodes of the talents and of the temple, each with numbers of their own.</summary>
public static class NodeIds
{
    /// <summary>The first of the artifacts: from this level on every fight begins with a card.</summary>
    public const int FirstHourglass = 6000, HeadStartLevel = 5;

    public static readonly int[] TreeOfLife = [100, 200, 300, 400, 500, 600];
    public static readonly int[] TimeArtifacts = [.. Enumerable.Range(0, 15).Select(i => FirstHourglass + 10 * i)];

    /// <summary>In the middle of the temple, and the halls around it. The four skills of a hall have the next numbers.</summary>
    public const int Statue = 6000, FireHall = 5000, LightningHall = 5010, IceHall = 5020, PoisonHall = 5030, WindHall = 5040;
}
