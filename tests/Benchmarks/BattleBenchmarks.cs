using System.Diagnostics;
using Client;
using Content;
using Data;
using Engine;
using Tests;

namespace Benchmarks;

/// <summary>Measures how long a fixed step of a crowded battle takes. It must leave most of the time for drawing.</summary>
public static class BattleBenchmarks
{
    /// <summary>Numbers of monsters, and of bullets in the air.</summary>
    private const int Crowd = 150, LargeCrowd = 400, Bullets = 300;

    private static readonly int[]
        Heroes = [HeroIds.Ember, HeroIds.Thistle, HeroIds.Rime, HeroIds.Coil, HeroIds.Basil],
        Pets = [PetIds.Kindle, PetIds.Chick, PetIds.Grumble],
        Foes = [UnitIds.Sporeling, UnitIds.Twang, UnitIds.Sporeling, UnitIds.Tusker];

    /// <summary>Folder with the content that battles need. It is packed when it is first used.</summary>
    private static readonly Lazy<string> ContentFolder = new(() =>
    {
        var folder = Project.FullPath("artifacts/bench-content");
        string[] folders = ["Fonts", "Icons", "Models", "Effects", "Tables", "Battle", "Trees", "Materials", "Scenes", "Layouts", "Words", "Pools", "Rigs"];
        _ = new Packer(Project.FullPath("src"), folder, [.. Content.Program.Folders.Where(packed => folders.Contains(packed.Name))]).Run();
        return folder;
    });

    public static Benchmark[] All =>
    [
        new("Fighting-150-monsters", "ms", 4, () => Measure.Milliseconds(Fight(Bullets))),
        new("Fighting-150-monsters-allocation", "B", 0, () => Measure.Bytes(Fight(Bullets))),
        new("Fighting-400-monsters", "ms", 4, () => Measure.Milliseconds(Fight(Bullets, LargeCrowd))),
        new("Fighting-400-monsters-slow-steps", "ms", 8, () => Measure.SlowMilliseconds(Fight(Bullets, LargeCrowd))),
        new("Fighting-with-twice-the-bullets", "x", 2.2, BulletRatio),
        new("Hitting-with-the-grid/trying-all-300", "x", 0.2, GridRatio),
        new("Surviving-90-seconds", "s", 6, Survive),
    ];

    /// <summary>Opens a fight in which this number of bullets is always in the air. Returns an action that runs one step of the fight.</summary>
    private static Action Fight(int bullets, int crowd = Crowd)
    {
        var foes = Enumerable.Range(0, crowd).Select(i => new Contender(Foes[i % Foes.Length]));
        OpenEndless(Heroes.Concat(Pets).Select(unit => new Contender(unit)), foes);
        // The first bullet of each unit.
        var crescent = BattleDataLoader.Instance.GetBulletConfig(100 * HeroIds.Ember + 1)!;
        var spit = BattleDataLoader.Instance.GetBulletConfig(100 * UnitIds.Twang + 1)!;
        var next = 0;

        // Two minutes of warm-up: after that, hardly anything happens in the fight for the first time.
        for (var i = 0; i < 3000; i++) Step();
        return Step;

        void Step()
        {
            for (var live = CountBullets(); live < bullets; live++)
            {
                var unit = EntityManager.Instance.Entities[next++ % crowd];
                var shot = unit.IsMonster ? spit : crescent;
                SceneUnitPoolManager.Instance.SpawnBulletEnt(
                    shot.Ident, unit.ServerIdent, shot, unit.Transform.Position, BattleLogic.RandomYaw(), default);
            }
            Host.Step(Clock.FixedStep);
        }
    }

    private static double BulletRatio()
    {
        var baseTime = Measure.Milliseconds(Fight(Bullets));
        return Measure.Milliseconds(Fight(2 * Bullets)) / baseTime;
    }

    private static int CountBullets()
    {
        var units = SceneUnitPoolManager.Instance.Units;
        var count = 0;
        for (var i = 0; i < units.Count; i++)
        {
            if (units[i].Entity is Bullet) count++;
        }
        return count;
    }

    /// <summary>Lets every unit hit all others near it. Returns the time that this takes with the grid, as a share of the time without it.</summary>
    private static double GridRatio()
    {
        const float radius = 0.3f;
        OpenEndless(Heroes.Select(unit => new Contender(unit)), Contender.Many(2 * Crowd, UnitIds.Sporeling)).Run(3);
        var units = EntityManager.Instance.Entities;
        var near = new List<BattleEntity>();
        if (HitWithGrid() != HitWithoutGrid()) throw new InvalidDataException("The grid finds other victims than there are");
        return Measure.Ratio(ours: () => HitWithGrid(), theirs: () => HitWithoutGrid());

        (int Hits, long Order) HitWithGrid()
        {
            var sum = (Hits: 0, Order: 0L);
            foreach (var attacker in units)
            {
                EntityManager.Instance.FindNear(attacker.Transform.Position, radius, near);
                foreach (var target in near) TryHit(attacker, target, ref sum);
            }
            return sum;
        }

        (int Hits, long Order) HitWithoutGrid()
        {
            var sum = (Hits: 0, Order: 0L);
            foreach (var attacker in units)
            {
                foreach (var target in units) TryHit(attacker, target, ref sum);
            }
            return sum;
        }

        static void TryHit(BattleEntity attacker, BattleEntity target, ref (int Hits, long Order) sum)
        {
            if (!EntityManager.Instance.MatchesCamp(attacker, target, EUnitCamp.BOTH)) return;
            var body = target.Transform;
            var size = target.ActionControl!.BodySize;
            if (!FastTrig.SphereOverlapsBox(attacker.Transform.Position, radius, body.Position, body.Rotation, size / 2)) return;

            // Also compares the order of the hits, because it decides which unit is hit first.
            sum = (sum.Hits + 1, sum.Order * 31 + target.ServerIdent);
        }
    }

    /// <summary>Returns the seconds that it takes to simulate the first 90 seconds of the first stage, without a display.</summary>
    private static double Survive()
    {
        var watch = Stopwatch.StartNew();
        var level = Open(Heroes.Select(unit => new Contender(unit)), Contender.OfStage(LevelGenConfigTable.Instance.Get(StageIds.FirstStage)!, 90));
        level.MaxEnemies = 30;
        level.Run(90);
        return watch.Elapsed.TotalSeconds;
    }

    /// <summary>Opens a fight in which all units have so much health that none dies.</summary>
    internal static ArenaLevel OpenEndless(IEnumerable<Contender> friends, IEnumerable<Contender> foes, string? scene = null)
    {
        var level = Open(friends, foes, scene);
        Host.Step(Clock.FixedStep);
        foreach (var unit in EntityManager.Instance.Entities) MakeEndless(unit);
        return level;
    }

    internal static void MakeEndless(BattleEntity unit) =>
        unit.Buffs!.ApplyAttributeEffect(EPA.Health, 0, 1_000_000_000, ECombatResult.NONE, unit.ServerIdent, false);

    private static ArenaLevel Open(IEnumerable<Contender> friends, IEnumerable<Contender> foes, string? scene = null)
    {
        Prepare(scene);
        return ArenaLevel.Open(StageIds.FirstStage, 1, friends, foes);
    }

    /// <summary>Removes everything that the last fight has left and loads the scene of the next one. Without a scene the game runs without a display.</summary>
    internal static void Prepare(string? scene)
    {
        Host.Headless = scene is null;
        SceneUnitPoolManager.Instance.Clear();
        BehaviorTreePoolManager.Instance.Clear();
        Host.Reset();
        // Has to come before ContentFolder packs the content: the packer must know all components that layouts can contain.
        TemplateReader.Register(typeof(SceneUnit).Assembly);
        ContentStore.Folder = ContentFolder.Value;
        GameConstants.Load();
        if (BattleDataLoader.Instance.GetActionSet(HeroIds.Ember) is null) BattleDataLoader.Instance.Init();
        if (scene is null) return;
        ContentStore.LoadScene(scene).WaitNow();
        // Units that appear without it have no health bars.
        if (WindowManager.RootHUD is null) WindowManager.Init();
    }
}
