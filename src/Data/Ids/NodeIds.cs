namespace Data;

/// <summary>Nodes of the talents and of the temple. The two use the same numbers for different nodes.</summary>
public static class NodeIds
{
    /// <summary>The first of the time artifacts, and the level that it needs for battles to begin with a choice of cards.</summary>
    public const int FirstHourglass = 6000, HeadStartLevel = 5;

    public static readonly int[] TreeOfLife = [100, 200, 300, 400, 500, 600];
    public static readonly int[] TimeArtifacts = [.. Enumerable.Range(0, 15).Select(i => FirstHourglass + 10 * i)];

    /// <summary>The statue in the middle of the temple, and the halls around it.</summary>
    public const int Statue = 6000, FireHall = 5000, LightningHall = 5010, IceHall = 5020, PoisonHall = 5030, WindHall = 5040;

    public static readonly int[] Halls = [FireHall, LightningHall, IceHall, PoisonHall, WindHall];

    /// <summary>Returns the id of a hall's first, second, third or fourth skill. They follow the id of the hall.</summary>
    public static int SkillOf(int hall, int number) => hall + number;
}
