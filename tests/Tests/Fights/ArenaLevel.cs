using Client;
using Core;
using Data;
using Engine;

namespace Tests;

/// <summary>
/// An arena in which two lists of units fight each other. It needs neither a display nor a player. All random numbers come from one seed, so a fight can be
/// repeated. The report says what each side did.
/// </summary>
public sealed class ArenaLevel : GamePveLevel
{
    /// <summary>Distance from the centre to each wall.</summary>
    private const float Size = 20;

    /// <summary>Minimum distance from the other side at which enemies appear, and how much further away they may be.</summary>
    private const float Distance = 7, Spread = 4;

    private readonly List<Contender> friends = [], enemies = [];

    public ArenaReport Report { get; } = new();

    /// <summary>All units count as seen, because there may be no camera. Many act only while they are seen.</summary>
    public override bool SeesEverything => true;

    /// <summary>Maximum number of enemies alive at a time. Further ones wait until others have fallen.</summary>
    public int MaxEnemies { get; set; } = int.MaxValue;

    private bool IsBossAlone => AliveBosses > 0 && Rules.BossesToPauseSpawning is not null;

    /// <summary>Whether one side has nobody left.</summary>
    public bool IsDecided => (friends.Count == 0 && CountLiving(ETeam.Blue) == 0) || (enemies.Count == 0 && CountLiving(ETeam.Red) == 0);

    /// <summary>In survival stages a boss drives the other enemies out of the arena, and further ones wait until it has fallen.</summary>
    protected override PveRules Rules { get; } = new() { BossesToPauseSpawning = LevelContext.SetupConfig?.LevelType == (int)ELevelType.PveSurvival ? 1 : null };

    /// <summary>Starts a fight.</summary>
    /// <param name="stageId">Stage whose rules apply: how strong enemies are, what they drop, how heroes decide.</param>
    /// <param name="seed">Seed of all random numbers.</param>
    /// <param name="friends">Units of the blue side, which appear in the middle.</param>
    /// <param name="enemies">Units of the red side, which appear around them.</param>
    public static ArenaLevel Open(int stageId, int seed, IEnumerable<Contender> friends, IEnumerable<Contender> enemies)
    {
        Rand.Seed(seed);
        AudioPoolManager.Instance.IsSoundMuted = true;
        LevelContext.Open(stageId, LevelGenConfigTable.Instance.Get(stageId)?.RoomLevelIds[0] ?? 0);
        Build();
        var level = SceneObject.CreateWith<ArenaLevel>("Arena");
        level.friends.AddRange(friends.OrderBy(contender => contender.Second));
        level.enemies.AddRange(enemies.OrderBy(contender => contender.Second));
        level.StartGame();

        // Each frame then runs exactly one physics step.
        Clock.TimeScale = 1;
        return level;
    }

    /// <summary>Runs the fight until it is decided, or for this number of seconds.</summary>
    public ArenaReport Run(float seconds)
    {
        for (var end = GetElapsedTime() + seconds; GetElapsedTime() < end && !IsDecided;) Host.Step(Clock.FixedStep);
        return Report;
    }

    public override bool OnDamage(BattleEntity target, BattleEntity attacker, int damage)
    {
        Report.RecordDamage(target, attacker, damage);
        return true;
    }

    public override void OnUnitSpawned(BattleEntity unit)
    {
        base.OnUnitSpawned(unit);
        Report.RecordSpawn(unit);
    }

    public override void OnUnitDead(BattleEntity unit)
    {
        base.OnUnitDead(unit);
        Report.RecordDeath(unit);
    }

    protected override void OnUpdate(float delta)
    {
        ElapsedSeconds = (int)GetElapsedTime();
        while (friends is [var friend, ..] && friend.Second <= GetElapsedTime())
        {
            friends.RemoveAt(0);
            Spawn(friend, ETeam.Blue, RandomUtil.RingPoint(default, 1, 1));
        }
        while (enemies is [var enemy, ..] && enemy.Second <= GetElapsedTime() && CountLiving(ETeam.Red) < MaxEnemies && !IsBossAlone)
        {
            enemies.RemoveAt(0);
            Spawn(enemy, ETeam.Red, RandomUtil.RingPoint(MiddleOfFriends(), Distance, Spread));
        }
        base.OnUpdate(delta);
    }

    /// <summary>Heroes are among the contenders, so the level adds none.</summary>
    protected override void SpawnHeroes() { }

    /// <summary>Skips the slow motion in which players see a boss fall.</summary>
    protected override void OnBossDied(BattleEntity boss) { }

    private void Spawn(Contender contender, ETeam team, Vector3 position) =>
        CombatRules.SpawnUnit(contender.Unit, 0, NavMeshUtil.SamplePosition(position), RandomUtil.Range(-180f, 180f), team, GetSpawnLevel(), contender.Player);

    private static int CountLiving(ETeam team)
    {
        var count = 0;
        foreach (var unit in EntityManager.Instance.Entities)
        {
            if (!unit.IsDead && !unit.IsPet && unit.GetTeam() == team) count++;
        }
        return count;
    }

    private static Vector3 MiddleOfFriends()
    {
        foreach (var unit in EntityManager.Instance.PlayerSideEntities)
        {
            if (!unit.IsDead) return unit.Transform.Position;
        }
        return default;
    }

    private static void Build()
    {
        AddBox(Layers.Ground, new Vector3(0, -1, 0), new Vector3(Size * 2, 2, Size * 2)).Walkable = true;
        foreach (var side in new[] { -1, 1 })
        {
            AddBox(Layers.Wall, new Vector3(side * (Size + 1), 2, 0), new Vector3(2, 4, Size * 2 + 4));
            AddBox(Layers.Wall, new Vector3(0, 2, side * (Size + 1)), new Vector3(Size * 2 + 4, 4, 2));
        }
        NavigationMap.Build();
    }

    private static Collider AddBox(int layer, Vector3 position, Vector3 size)
    {
        var box = new SceneObject("Wall") { Layer = layer };
        box.Transform.Position = position;
        return (Collider)box.Add(new Collider { Size = size });
    }
}
