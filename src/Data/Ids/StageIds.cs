namespace Data;

/// <summary>Stages, by what is played in them.</summary>
public static class StageIds
{
    public const int FirstStage = 7000, FirstDifficult = 13000, Guard = 12000, BossRush = 12100, HauntedEndless = 12200;
    public const int Bounty = 12300, CrystalRush = 12400, Brawl = 11000, PeakArena = 16000, SoloBoss = 22000, IdleCamp = 23000, IdleBattle = 24000;
    public const int Runner = 14000, BlossomBounce = 15000, CakeTower = 17000, BladeToss = 18000, FireworkLines = 21000;

    /// <summary>All numbers that belong to a way of playing.</summary>
    public static readonly (int First, int Last) OfMap = (7000, 7998), OfTower = (8000, 8998), OfEndless = (9000, 9998), OfGoldMode = (10000, 10998),
        OfDifficultMap = (13000, 13998), OfWorldBoss = (19000, 19998);

    public static readonly int[] Map = Range(FirstStage, 20), DifficultMap = Range(FirstDifficult, 20);
    public static readonly int[] Tower = [.. Enumerable.Range(OfTower.First, 30)];
    public static readonly int[] Endless = Range(OfEndless.First, 5), GoldMode = Range(OfGoldMode.First, 5), WorldBoss = Range(OfWorldBoss.First, 5);
    public static readonly int[] MiniGames = [Runner, BlossomBounce, CakeTower, BladeToss, FireworkLines];
    public static readonly int[] IdleStages = [23100, 23110, 23120];

    public static bool IsIn(int stage, (int First, int Last) range) => stage >= range.First && stage <= range.Last;

    public static (int First, int Last) Only(int stage) => (stage, stage);

    private static int[] Range(int first, int count) => [.. Enumerable.Range(0, count).Select(i => first + 10 * i)];
}
