namespace Data;

/// <summary>Stages, named after what is played in them.</summary>
public static class StageIds
{
    public const int Guard = 12000, BossRush = 12100, HauntedEndless = 12200;
    public const int Bounty = 12300, CrystalRush = 12400, Brawl = 11000, PeakArena = 16000, SoloBoss = 22000, IdleCamp = 23000, IdleBattle = 24000;
    public const int Runner = 14000, BlossomBounce = 15000, CakeTower = 17000, BladeToss = 18000, FireworkLines = 21000;

    /// <summary>The first stages of the maps and modes. The endless mode begins with hunts.</summary>
    public const int FirstStage = 7000, SecondStage = 7010, FirstDifficult = 13000;
    public const int FirstFloor = 8000, FirstHunt = 9000, FirstEndless = 9030, FirstGold = 10000, FirstWorldBoss = 19000;

    /// <summary>Number of stages in each chapter, on both maps.</summary>
    public const int StagesPerChapter = 10;

    /// <summary>The ranges of ids that belong to the maps and modes.</summary>
    public static readonly (int First, int Last) OfMap = (FirstStage, 7998), OfTower = (FirstFloor, 8999), OfEndless = (FirstHunt, 9998),
        OfGoldMode = (FirstGold, 10998), OfDifficultMap = (FirstDifficult, 13998), OfWorldBoss = (FirstWorldBoss, 19998);

    public static readonly int[] Map = Range(FirstStage, 2 * StagesPerChapter), DifficultMap = Range(FirstDifficult, 2 * StagesPerChapter);
    public static readonly int[] Tower = [.. Enumerable.Range(FirstFloor, 30)];
    public static readonly int[] Endless = Range(FirstHunt, 5), GoldMode = Range(FirstGold, 5), WorldBoss = Range(FirstWorldBoss, 5);
    public static readonly int[] MiniGames = [Runner, BlossomBounce, CakeTower, BladeToss, FireworkLines];
    public static readonly int[] IdleStages = [23100, 23110, 23120];

    /// <summary>The stage that players know as "Stage 1-2": the second one of the first chapter.</summary>
    public static int OnMap(int chapter, int stage) => Map[StagesPerChapter * (chapter - 1) + stage - 1];

    /// <summary>The same for "Hard 1-2".</summary>
    public static int OnDifficultMap(int chapter, int stage) => DifficultMap[StagesPerChapter * (chapter - 1) + stage - 1];

    public static bool IsIn(int stage, (int First, int Last) range) => stage >= range.First && stage <= range.Last;

    public static (int First, int Last) Only(int stage) => (stage, stage);

    private static int[] Range(int first, int count) => [.. Enumerable.Range(0, count).Select(i => first + 10 * i)];
}
