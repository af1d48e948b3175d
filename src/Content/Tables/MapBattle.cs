using Data;
using static Data.UnitIds;

namespace Content;

/// <summary>A battle of the map: three waves, and then a swarm until the time is up.</summary>
/// <param name="Level">How far the foes have grown: further where the battle itself is easy, so that the maps climb evenly.</param>
/// <param name="Waves">Who comes in each of the three, and in what proportion.</param>
internal sealed record MapBattle(int Level, params (int Unit, int Weight)[][] Waves)
{
    /// <summary>The usual length, and how long the end of a battle belongs to the swarm.</summary>
    public const int UsualSeconds = 110, SwarmSeconds = 20;

    /// <summary>Usually the boss comes so long before the swarm.</summary>
    private const int BossBeforeSwarm = 6;

    public int Seconds { get; init; } = UsualSeconds;

    /// <summary>Foes at a time: at first, from the second wave on, from the third on.</summary>
    public int[] Crowd { get; init; } = [24, 32, 38];

    public float Rate { get; init; } = 2.3f;

    public (int Second, int Unit)[] Elites { get; init; } = [];

    public int[] Bosses { get; init; } = [];

    /// <summary>In some battles an elite stands in his place: it leaves what elites leave.</summary>
    public bool HasBoss => Bosses.Any(boss => Monsters.GradeOf(boss) == UnitConfig.Boss);

    /// <summary>When each boss comes, if that is not when the waves are over.</summary>
    public int[] BossSeconds { get; init; } = [];

    /// <summary>Who floods the end, usually and once in a while.</summary>
    public int[] Flood { get; init; } = [Sporeling, Flit];

    /// <summary>When something unforeseen happens.</summary>
    public int[] Surprises { get; init; } = [50];

    public (int Count, int Unit)[] Groups { get; init; } = [(6, Sporeling)];

    /// <summary>What the hero, and what his foes have from beginning to end.</summary>
    public int[] FriendBuffs { get; init; } = [];

    public int[] EnemyBuffs { get; init; } = [];

    /// <summary>Fought in blue light.</summary>
    public bool IsAtDusk { get; init; }

    /// <summary>When the waves end: the swarm follows the last one.</summary>
    public int[] WaveEnds => [(Seconds - SwarmSeconds) / 3, (Seconds - SwarmSeconds) * 2 / 3, Seconds - SwarmSeconds];

    public LevelGenConfig Write(int stage, float scale, int place)
    {
        var ends = WaveEnds;
        return new LevelGenConfig
        {
            LevelGenId = stage,
            Layer = 1,
            MonsterLevel = Level,
            Growth = 1,
            SpawnRate = Rate,
            LevelScale = scale,
            WaveSeconds = [.. ends],
            EventDelays = [.. Surprises],
            MonsterGroups = [.. Groups.Select(group => new LevelGenLoop { Count = group.Count, UnitId = group.Unit })],
            FinalWaveMonsters = [.. Flood],
            QuotaList = [.. Crowd.Zip([0, ends[0], ends[1]], (most, second) => new LevelGenQuota { Time = second, Value = most })],
            MonsterList = [.. Waves.SelectMany((wave, number) => wave.Select(one => new LevelGenWeighted { Wave = number + 1, Weight = one.Weight, UnitId = one.Unit }))],
            EliteList = [.. Elites.Select(elite => new LevelGenSpawn { Time = elite.Second, UnitId = elite.Unit })],
            BossList =
            [
                .. Bosses.Select((boss, turn) =>
                    new LevelGenSpawn { Time = BossSeconds.Length > turn ? BossSeconds[turn] : ends[2] - BossBeforeSwarm + turn, UnitId = boss }),
            ],
            RoomLevelIds = [place],
        };
    }
}
