using Data;
using static Data.UnitIds;

namespace Content;

/// <summary>Which monsters come in a stage, when, and how many.</summary>
internal static class Waves
{
    private static readonly int[] OfGarden = [Tusker, Waxwell, Fizzle], Guardians = [Brute, Blubbard, Bellow];

    /// <summary>Levels of the world bosses, made for heroes with just the power that each stage requires.</summary>
    private static readonly int[] GiantLevel = [35, 72, 120, 200, 315];

    /// <summary>Levels of the monsters in the endless mode. They are hard for heroes with just the power that each stage requires.</summary>
    private static readonly int[] StormLevel = [6, 20, 38, 55, 110];

    /// <summary>Number of floors of the tower that share a place. The last of them has a boss.</summary>
    private const int FloorsOfPlace = 5;

    public static void AddTo(TableBook book)
    {
        var table = LevelGenConfigTable.Instance;
        book.Add(table, MapWaves.Rows);
        book.Add(table, DifficultWaves.Rows);
        book.Add(table, StageIds.Tower.Select(OfTower));
        book.Add(table, StageIds.Endless.Select((id, i) =>
            id < StageIds.FirstEndless ? Hunt(id, StormLevel[i], [Places.OfHunt]) : Endless(id, StormLevel[i], [Places.OfEndless])));

        // New players come here, too, so the monsters begin at level 1. They then grow fast, so that no battle goes on for ever.
        book.Add(table, Returning(StageIds.Guard, 1, [StageIds.Guard], 24, [Spawn(14, Brute)], [Spawn(35, Drake)], growth: 14, rate: 3));
        book.Add(table, Returning(StageIds.HauntedEndless, 1, [StageIds.HauntedEndless], 22, [Spawn(25, Brute)], [Spawn(50, Drake)], growth: 50));
        book.Add(table, StageIds.GoldMode.Select((id, i) => new LevelGenConfig
        {
            LevelGenId = id,
            Layer = 1,
            MonsterLevel = 1 + 5 * i,
            Growth = 1,
            SpawnRate = 2,
            LevelScale = 1 + i,
            QuotaList = [Quota(0, 30)],
            MonsterList = [Mix(1, 80, GoldThief), Mix(1, 20, GemThief)],
            RoomLevelIds = [Places.OfGoldMode],
        }));

        // These battles end with the first boss that dies, so there is only one.
        book.Add(table, StageIds.WorldBoss.Select((id, i) => i % 2 == 0
            ? Bosses(id, GiantLevel[i], Places.OfDrake, Spawn(1, Drake))
            : Bosses(id, GiantLevel[i], Places.OfTempest, Spawn(1, Tempest))));
        book.Add(table, Bosses(StageIds.SoloBoss, 20, StageIds.SoloBoss, Spawn(1, Drake)));
        book.Add(table, new LevelGenConfig
        {
            LevelGenId = StageIds.BossRush,
            Layer = 1,
            MonsterLevel = 10,
            Growth = 1,
            LevelScale = 1,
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
            MonsterList = [Mix(1, 70, Sporeling), Mix(1, 30, Twang)],
            EliteList = [Spawn(20, Brute), Spawn(50, Blubbard)],
            BossList = [Spawn(40, Drake)],
            RoomLevelIds = [StageIds.Brawl],
        });
        book.Add(table,
            WithoutWaves(StageIds.Bounty, StageIds.Bounty, 5, eventAfter: 20), WithoutWaves(StageIds.CrystalRush, StageIds.CrystalRush, 5, eventAfter: 20));
        book.Add(table, WithoutWaves(StageIds.PeakArena, StageIds.PeakArena, 1), WithoutWaves(StageIds.IdleCamp, StageIds.IdleBattle, 1));
        book.Add(table, StageIds.MiniGames.Select(id => WithoutWaves(id, id, 1)));
        book.Add(table, StageIds.IdleStages.Select((id, i) => new LevelGenConfig
        {
            LevelGenId = id,
            Layer = 1,
            MonsterLevel = 2 * (i + 1),
            Growth = 1,
            SpawnRate = 0.7f,
            LevelScale = 1,
            QuotaList = [Quota(0, 24)],
            MonsterList = [Mix(1, 60, Sporeling), Mix(1, 40, OfGarden[i])],
            EliteList = [Spawn(4, Brute), Spawn(10, Blubbard)],
            BossList = i == 2 ? [Spawn(12, Drake)] : [],
            RoomLevelIds = [StageIds.IdleBattle],
        }));
    }

    /// <summary>Level of the monsters on a floor. Each floor requires about an eighth more power than the one below.</summary>
    private static int LevelOnFloor(int i) => (int)(60 * MathF.Pow(1.115f, i) / (HasGiant(i) ? 2 : 1));

    private static bool HasGiant(int floor) => floor % FloorsOfPlace == FloorsOfPlace - 1;

    /// <summary>Makes a floor of the tower. No more monsters come once the whole quota has appeared, so the elite and the boss come early.</summary>
    private static LevelGenConfig OfTower(int id, int i) => new()
    {
        LevelGenId = id,
        Layer = i + 1,
        MonsterLevel = LevelOnFloor(i),
        Growth = 1,
        SpawnRate = 1,
        LevelScale = 1,
        QuotaList = [Quota(0, 24 + 2 * i)],
        MonsterList = [Mix(1, 60, Sporeling), Mix(1, 40, OfGarden[i % 3])],
        EliteList = [Spawn(3, Guardians[i % 3])],
        BossList = HasGiant(i) ? [Spawn(5, Drake)] : [],
        RoomLevelIds = [Places.OfTower[i / FloorsOfPlace]],
    };

    /// <summary>A hunt. Elites and bosses come again and again, each time a random one of the list.</summary>
    private static LevelGenConfig Hunt(int id, int monsterLevel, List<int> rooms) =>
        Returning(id, monsterLevel, rooms, 25, [Spawn(15, Brute), Spawn(15, Blubbard)], [Spawn(40, Drake), Spawn(40, Geode)]);

    private static LevelGenConfig Endless(int id, int monsterLevel, List<int> rooms) =>
        Returning(id, monsterLevel, rooms, 25, [Spawn(15, Brute)], [Spawn(40, Drake)]);

    private static LevelGenConfig Returning(
        int id, int monsterLevel, List<int> rooms, int monsters, List<LevelGenSpawn> elites, List<LevelGenSpawn> bosses, float growth = 1, float rate = 1) => new()
        {
            LevelGenId = id,
            Layer = 1,
            MonsterLevel = monsterLevel,
            Growth = growth,
            SpawnRate = rate,
            LevelScale = 1,
            WaveSeconds = [20],
            QuotaList = [Quota(0, monsters)],
            MonsterList = [Mix(1, 1, Sporeling), Mix(1, 1, Twang), Mix(1, 1, Tusker), Mix(1, 1, Waxwell)],
            EliteList = elites,
            BossList = bosses,
            RoomLevelIds = rooms,
        };

    private static LevelGenConfig Bosses(int id, int monsterLevel, int room, LevelGenSpawn boss) => new()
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

    public static LevelGenQuota Quota(int second, int monsters) => new() { Time = second, Value = monsters };

    public static LevelGenWeighted Mix(int wave, int weight, int unit) => new() { Wave = wave, Weight = weight, UnitId = unit };

    public static LevelGenSpawn Spawn(int second, int unit) => new() { Time = second, UnitId = unit };
}
