namespace Data;

/// <summary>Nodes of the talents and of the temple, each with numbers of their own.</summary>
public static class NodeIds
{
    /// <summary>The first of the artifacts: from this level on every fight begins with a card.</summary>
    public const int FirstHourglass = 6000, HeadStartLevel = 5;

    /// <summary>In the middle of the temple.</summary>
    public const int Statue = 6000;
}
