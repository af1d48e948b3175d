namespace Content;

/// <summary>Stages, by what is played in them. The first number of each range is known to the code.</summary>
internal static class StageIds
{
    public const int FirstStage = 7000, FirstDifficult = 13000, Guard = 12000, BossRush = 12100, HauntedEndless = 12200;
    public const int Bounty = 12300, CrystalRush = 12400, Brawl = 11000, PeakArena = 16000, SoloBoss = 22000, IdleCamp = 23000, IdleBattle = 24000;

    public static readonly int[] Map = Range(FirstStage, 20), DifficultMap = Range(FirstDifficult, 20);
    public static readonly int[] Tower = [.. Enumerable.Range(8000, 10)];
    public static readonly int[] Endless = Range(9000, 5), GoldMode = Range(10000, 5), WorldBoss = Range(19000, 5);
    public static readonly int[] MiniGames = [14000, 15000, 17000, 18000, 21000];
    public static readonly int[] IdleStages = [23100, 23110, 23120];

    private static int[] Range(int first, int count) => [.. Enumerable.Range(0, count).Select(i => first + 10 * i)];
}
