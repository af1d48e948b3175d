using Client;
using Data;
using Engine;

namespace Benchmarks;

/// <summary>Measures the steps of a brawl: six heroes against each other, and against as many monsters as there can be.</summary>
public static class BrawlBenchmarks
{
    private const int Monsters = 100;

    /// <summary>All measurements use the same brawl, which goes on between them.</summary>
    private static readonly Lazy<Action> Brawl = new(Fight);

    public static Benchmark[] All =>
    [
        new("Brawl-of-six", "ms", 4, () => Measure.Milliseconds(Brawl.Value)),
        new("Brawl-of-six-allocation", "B", 0, () => Measure.Bytes(Brawl.Value)),
    ];

    /// <summary>Opens a brawl that never ends, and in which no unit dies. The returned action runs a step of it.</summary>
    private static Action Fight()
    {
        BattleBenchmarks.Prepare(null);
        Rand.Seed(1);
        AudioPoolManager.Instance.IsSoundMuted = true;
        PlayerManager.Instance.SetPlayerData(MakePlayer());
        LevelContext.ClearPlayerLists();
        LevelContext.Open(StageIds.Brawl, StageIds.Brawl);
        LevelContext.StageConfig = new LevelStageConfig { Id = StageIds.Brawl, TimeLimit = int.MaxValue };
        ContentStore.LoadScene(LevelContext.SetupConfig!.SceneAddress).WaitNow();
        LevelKinds.Create(ELevelType.TeamBrawl);
        Step();
        GameLevel.Instance!.StartGame();

        var endless = new HashSet<int>();
        while (EntityManager.Instance.Entities.Count(static unit => unit.IsMonster) < Monsters)
        {
            Step();
            foreach (var unit in EntityManager.Instance.Entities.Where(unit => endless.Add(unit.ServerIdent))) BattleBenchmarks.MakeEndless(unit);
        }
        for (var i = 0; i < 3000; i++) Step();
        return Step;

        static void Step() => Host.Step(Clock.FixedStep);
    }

    private static PlayerData MakePlayer()
    {
        var player = new PlayerData { UserId = 1, UserAttributes = new UserAttributes { HeroId = HeroIds.Ember, Level = 20 } };
        foreach (var hero in new[] { HeroIds.Ember, HeroIds.Thistle, HeroIds.Rime, HeroIds.Coil, HeroIds.Basil, HeroIds.Kite }) ResourceRules.AddItem(player, hero, 1);
        return player;
    }
}
