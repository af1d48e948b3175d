using Data;
using static Data.UnitIds;

namespace Content;

/// <summary>A battle of the map: three waves, and then a swarm until the time is up.</summary>
/// <param name="Level">Level of the monsters. It is higher where the battle itself is easy, so that the difficulty of the map rises evenly.</param>
/// <param name="Waves">Monsters of each of the three waves, and how often each kind comes compared to the others.</param>
internal sealed record MapBattle(int Level, params (int Unit, int Weight)[][] Waves)
{
    /// <summary>Usual length of a battle, and length of the swarm at its end, in seconds.</summary>
    public const int DefaultSeconds = 110, SwarmSeconds = 20;

    /// <summary>Seconds before the swarm at which the boss usually comes.</summary>
    private const int BossBeforeSwarm = 6;

    public int Seconds { get; init; } = DefaultSeconds;

    /// <summary>Highest number of monsters at the same time, for each of the three waves.</summary>
    public int[] MaxMonsters { get; init; } = [24, 32, 38];

    /// <summary>Monsters that may appear per second at the beginning. Their number rises during the battle.</summary>
    public float SpawnRate { get; init; } = 2.3f;

    public (int Second, int Unit)[] Elites { get; init; } = [];

    public int[] Bosses { get; init; } = [];

    /// <summary>Whether one of the bosses has the grade of a boss. In some battles an elite takes this role, and drops what elites drop.</summary>
    public bool HasBoss => Bosses.Any(boss => Monsters.GradeOf(boss) == UnitConfig.Boss);

    /// <summary>Second at which each boss comes. Bosses without an entry come shortly before the end of the last wave.</summary>
    public int[] BossSeconds { get; init; } = [];

    /// <summary>Monsters of the swarm at the end: a common and a rare one.</summary>
    public int[] Swarm { get; init; } = [Sporeling, Flit];

    /// <summary>Seconds at which a random event happens.</summary>
    public int[] Surprises { get; init; } = [50];

    /// <summary>Groups of monsters. One of the random events brings one of them at once.</summary>
    public (int Count, int Unit)[] Groups { get; init; } = [(6, Sporeling)];

    /// <summary>Buffs that the hero has during the whole battle, and those that his enemies have.</summary>
    public int[] FriendBuffs { get; init; } = [];

    public int[] EnemyBuffs { get; init; } = [];

    /// <summary>Whether the battle is shown in blue light.</summary>
    public bool IsAtDusk { get; init; }

    /// <summary>Seconds at which the three waves end. The swarm follows the last one.</summary>
    public int[] WaveEnds => [(Seconds - SwarmSeconds) / 3, (Seconds - SwarmSeconds) * 2 / 3, Seconds - SwarmSeconds];

    public LevelGenConfig Write(int stage, float rewardScale, int room)
    {
        var ends = WaveEnds;
        return new LevelGenConfig
        {
            LevelGenId = stage,
            Layer = 1,
            MonsterLevel = Level,
            Growth = 1,
            SpawnRate = SpawnRate,
            LevelScale = rewardScale,
            WaveSeconds = [.. ends],
            EventDelays = [.. Surprises],
            MonsterGroups = [.. Groups.Select(group => new LevelGenLoop { Count = group.Count, UnitId = group.Unit })],
            FinalWaveMonsters = [.. Swarm],
            QuotaList = [.. MaxMonsters.Zip([0, ends[0], ends[1]], (max, second) => new LevelGenQuota { Time = second, Value = max })],
            MonsterList =
            [
                .. Waves.SelectMany((wave, number) =>
                    wave.Select(monster => new LevelGenWeighted { Wave = number + 1, Weight = monster.Weight, UnitId = monster.Unit })),
            ],
            EliteList = [.. Elites.Select(elite => new LevelGenSpawn { Time = elite.Second, UnitId = elite.Unit })],
            BossList =
            [
                .. Bosses.Select((boss, index) => new LevelGenSpawn { Time = SecondOfBoss(index), UnitId = boss }),
            ],
            RoomLevelIds = [room],
        };

        // Without seconds of their own, bosses come one second after another.
        int SecondOfBoss(int index) => index < BossSeconds.Length ? BossSeconds[index] : ends[2] - BossBeforeSwarm + index;
    }
}
