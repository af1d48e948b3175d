using Data;
using static Data.UnitIds;

namespace Content;

/// <summary>Which monsters come in a stage, when, and how many.</summary>
internal static class Waves
{
    /// <summary>Monsters and elites that take turns on the floors of the tower. The idle battle uses the same monsters.</summary>
    private static readonly int[] TowerMonsters = [Tusker, Waxwell, Fizzle], TowerElites = [Brute, Blubbard, Bellow];

    /// <summary>Levels of the world bosses, made for heroes with just the power that each stage requires.</summary>
    private static readonly int[] WorldBossLevels = [35, 72, 120, 200, 315];

    /// <summary>Levels of the monsters in the endless mode. They are hard for heroes with just the power that each stage requires.</summary>
    private static readonly int[] EndlessLevels = [6, 20, 38, 55, 110];

    /// <summary>Number of floors of the tower that are played in the same place. The last of them has a boss.</summary>
    private const int FloorsPerPlace = 5;

    public static void AddTo(TableBook book)
    {
        var table = LevelGenConfigTable.Instance;
        book.Add(table, MapWaves.Rows);
        book.Add(table, DifficultWaves.Rows);
        book.Add(table, StageIds.Tower.Select(OfTower));
        book.Add(table, StageIds.Endless.Select((id, i) =>
            id < StageIds.FirstEndless ? Hunt(id, EndlessLevels[i], [Places.OfHunt]) : Endless(id, EndlessLevels[i], [Places.OfEndless])));

        // New players play these two modes, too, so the monsters begin at level 1. Their level then rises fast, so that no battle goes on for ever.
        book.Add(table,
            EndlessWaves(StageIds.Guard, monsterLevel: 1, [StageIds.Guard], monsters: 24, [Spawn(14, Brute)], [Spawn(35, Drake)], growth: 14, rate: 3));
        book.Add(table,
            EndlessWaves(
                StageIds.HauntedEndless, monsterLevel: 1, [StageIds.HauntedEndless], monsters: 22, [Spawn(25, Brute)], [Spawn(50, Drake)], growth: 50));
        book.Add(table, StageIds.GoldMode.Select((id, i) => new LevelGenConfig
        {
            LevelGenId = id,
            Layer = 1,
            MonsterLevel = 1 + 5 * i,
            Growth = 1,
            SpawnRate = 2,
            LevelScale = 1 + i,
            QuotaList = [Quota(second: 0, monsters: 30)],
            MonsterList = [Mix(wave: 1, weight: 80, GoldThief), Mix(wave: 1, weight: 20, GemThief)],
            RoomLevelIds = [Places.OfGoldMode],
        }));

        // These battles end as soon as no boss is alive, so each has only one.
        book.Add(table, StageIds.WorldBoss.Select((id, i) => i % 2 == 0
            ? BossOnly(id, WorldBossLevels[i], Places.OfDrake, Spawn(1, Drake))
            : BossOnly(id, WorldBossLevels[i], Places.OfTempest, Spawn(1, Tempest))));
        book.Add(table, BossOnly(StageIds.SoloBoss, monsterLevel: 20, StageIds.SoloBoss, Spawn(1, Drake)));
        book.Add(table, new LevelGenConfig
        {
            LevelGenId = StageIds.BossRush,
            Layer = 1,
            MonsterLevel = 10,
            Growth = 1,
            LevelScale = 1,

            // Each time in the list of bosses brings a random boss from the list of elites.
            EliteList = [Spawn(1, Drake), Spawn(20, Silka)],
            BossList = [Spawn(1, Drake), Spawn(20, Silka)],
            RoomLevelIds = [StageIds.BossRush],
        });

        book.Add(table, new LevelGenConfig
        {
            LevelGenId = StageIds.Brawl,
            Layer = 1,
            MonsterLevel = 5,
            Growth = 1,
            SpawnRate = 2,
            LevelScale = 1,
            MonsterList = [Mix(wave: 1, weight: 70, Sporeling), Mix(wave: 1, weight: 30, Twang)],
            EliteList = [Spawn(20, Brute), Spawn(50, Blubbard)],
            BossList = [Spawn(40, Drake)],
            RoomLevelIds = [StageIds.Brawl],
        });
        book.Add(table,
            WithoutWaves(StageIds.Bounty, StageIds.Bounty, monsterLevel: 5, eventAfter: 20),
            WithoutWaves(StageIds.CrystalRush, StageIds.CrystalRush, monsterLevel: 5, eventAfter: 20),
            WithoutWaves(StageIds.PeakArena, StageIds.PeakArena, monsterLevel: 1),
            WithoutWaves(StageIds.IdleCamp, StageIds.IdleBattle, monsterLevel: 1));
        book.Add(table, StageIds.MiniGames.Select(id => WithoutWaves(id, id, monsterLevel: 1)));
        book.Add(table, StageIds.IdleStages.Select((id, i) => new LevelGenConfig
        {
            LevelGenId = id,
            Layer = 1,
            MonsterLevel = 2 * (i + 1),
            Growth = 1,
            SpawnRate = 0.7f,
            LevelScale = 1,
            QuotaList = [Quota(second: 0, monsters: 24)],
            MonsterList = [Mix(wave: 1, weight: 60, Sporeling), Mix(wave: 1, weight: 40, TowerMonsters[i])],
            EliteList = [Spawn(4, Brute), Spawn(10, Blubbard)],
            BossList = i == 2 ? [Spawn(12, Drake)] : [],
            RoomLevelIds = [StageIds.IdleBattle],
        }));
    }

    /// <summary>
    /// Level of the monsters on a floor, counted from 0. Each floor requires about an eighth more power than the one below. On floors with a boss, the level is
    /// only half as high.
    /// </summary>
    private static int LevelOnFloor(int floor) => (int)(60 * MathF.Pow(1.115f, floor) / (HasBoss(floor) ? 2 : 1));

    private static bool HasBoss(int floor) => floor % FloorsPerPlace == FloorsPerPlace - 1;

    /// <summary>Makes a floor of the tower. No more monsters come once the whole quota has appeared, so the elite and the boss come early.</summary>
    private static LevelGenConfig OfTower(int id, int i) => new()
    {
        LevelGenId = id,
        Layer = i + 1,
        MonsterLevel = LevelOnFloor(i),
        Growth = 1,
        SpawnRate = 1,
        LevelScale = 1,
        QuotaList = [Quota(second: 0, 24 + 2 * i)],
        MonsterList = [Mix(wave: 1, weight: 60, Sporeling), Mix(wave: 1, weight: 40, TowerMonsters[i % 3])],
        EliteList = [Spawn(3, TowerElites[i % 3])],
        BossList = HasBoss(i) ? [Spawn(5, Drake)] : [],
        RoomLevelIds = [Places.OfTower[i / FloorsPerPlace]],
    };

    private static LevelGenConfig Hunt(int id, int monsterLevel, List<int> rooms) =>
        EndlessWaves(id, monsterLevel, rooms, monsters: 25, [Spawn(15, Brute), Spawn(15, Blubbard)], [Spawn(40, Drake), Spawn(40, Geode)]);

    private static LevelGenConfig Endless(int id, int monsterLevel, List<int> rooms) =>
        EndlessWaves(id, monsterLevel, rooms, monsters: 25, [Spawn(15, Brute)], [Spawn(40, Drake)]);

    /// <summary>Waves that go on until the battle ends. Elites and bosses come again and again, each time a random one of their list.</summary>
    private static LevelGenConfig EndlessWaves(
        int id, int monsterLevel, List<int> rooms, int monsters, List<LevelGenSpawn> elites, List<LevelGenSpawn> bosses, float growth = 1,
        float rate = 1) => new()
        {
            LevelGenId = id,
            Layer = 1,
            MonsterLevel = monsterLevel,
            Growth = growth,
            SpawnRate = rate,
            LevelScale = 1,
            WaveSeconds = [20],
            QuotaList = [Quota(second: 0, monsters)],
            MonsterList = [Mix(wave: 1, weight: 1, Sporeling), Mix(wave: 1, weight: 1, Twang), Mix(wave: 1, weight: 1, Tusker),
                Mix(wave: 1, weight: 1, Waxwell)],
            EliteList = elites,
            BossList = bosses,
            RoomLevelIds = rooms,
        };

    private static LevelGenConfig BossOnly(int id, int monsterLevel, int room, LevelGenSpawn boss) => new()
    {
        LevelGenId = id,
        Layer = 1,
        MonsterLevel = monsterLevel,
        Growth = 1,
        LevelScale = 1,
        BossList = [boss],
        RoomLevelIds = [room],
    };

    /// <summary>A stage without waves of monsters, such as a fight between heroes, the camp or a mini-game.</summary>
    private static LevelGenConfig WithoutWaves(int id, int room, int monsterLevel, int eventAfter = 0) => new()
    {
        LevelGenId = id,
        Layer = 1,
        MonsterLevel = monsterLevel,
        Growth = 1,
        LevelScale = 1,
        EventDelays = eventAfter > 0 ? [eventAfter] : [],
        RoomLevelIds = [room],
    };

    /// <summary>Number of monsters that may be alive at once, from this second on.</summary>
    public static LevelGenQuota Quota(int second, int monsters) => new() { Time = second, Value = monsters };

    /// <summary>A kind of monster that appears in a wave, the more often the higher its weight is.</summary>
    public static LevelGenWeighted Mix(int wave, int weight, int unit) => new() { Wave = wave, Weight = weight, UnitId = unit };

    /// <summary>An elite or a boss. In endless waves the second of the first one is the time between any two.</summary>
    public static LevelGenSpawn Spawn(int second, int unit) => new() { Time = second, UnitId = unit };
}
