using Client;
using Content;
using Data;
using Engine;
using Server;

namespace Tests;

/// <summary>One battle of the map, without a display. The hero is steered like a beginner's and is not revived.</summary>
internal sealed class StageRun
{
    private const float MaxBattleTime = 400;

    private readonly List<float> cards = [];

    private StageRun(int stage)
    {
        PromptFlags.Init();
        BattleUI.ShowWarning = Warnings.Add;
        BattleUI.ShowHint = hint =>
        {
            Hints.Add(hint);
            PromptFlags.MarkLocalGuideDone(hint);
        };
        Level = (GamePveSurvivalLevel)Open(stage);
    }

    public GamePveSurvivalLevel Level { get; }

    public List<EFightWarning> Warnings { get; } = [];

    /// <summary>Hints that the player was shown.</summary>
    public List<int> Hints { get; } = [];

    public bool IsWon { get; private set; }

    /// <summary>Length of the battle, including the fight against the boss, during which the stage's clock stands still.</summary>
    public float Seconds { get; private set; }

    /// <summary>Lowest and average share of the hero's health.</summary>
    public float MinHealth { get; private set; } = 1;

    public float AverageHealth { get; private set; }

    public int Cards => cards.Count;

    /// <summary>Seconds until the first card.</summary>
    public float FirstCardTime => cards is [var first, ..] ? first : Seconds;

    /// <summary>Average seconds between two cards. The first three come faster and are left out.</summary>
    public float CardInterval => cards.Count > 3 ? (cards[^1] - cards[2]) / (cards.Count - 3) : 0;

    /// <summary>Seconds until the first enemy is on the screen.</summary>
    public float FirstEnemyTime { get; private set; }

    /// <summary>Maximum number of enemies on the screen at a time.</summary>
    public int MaxCrowd { get; private set; }

    /// <summary>Average number of enemies on the screen.</summary>
    public float AverageCrowd { get; private set; }

    /// <summary>Share of the living enemies who are on the screen.</summary>
    public float VisibleShare { get; private set; }

    /// <summary>Maximum number of seconds without an enemy on the screen.</summary>
    public float LongestPause { get; private set; }

    public float BossSeconds { get; private set; }

    /// <summary>Distance from the hero at which the first boss appeared.</summary>
    public float BossDistance { get; private set; }

    /// <summary>Enemies alive shortly after the boss has come, including the boss.</summary>
    public int EnemiesWithBoss { get; private set; }

    /// <summary>Share of his full health that the hero has lost to each kind of enemy, by unit id. Adds up over the battle.</summary>
    public Dictionary<int, float> Wounds { get; } = [];

    public float[] Figures => [IsWon ? 100 : 0, MinHealth, Seconds, BossSeconds, Cards];

    /// <param name="stage">Stage of the map.</param>
    /// <param name="seed">Seed of all random numbers.</param>
    /// <param name="level">Level of the heroes and their equipment.</param>
    /// <param name="isIdle">Whether nobody steers the hero.</param>
    public static StageRun Play(int stage, int seed, int level = 1, bool isIdle = false) => Play(stage, seed, () => MakePlayer(level), isIdle);

    /// <param name="stage">Stage of the map.</param>
    /// <param name="seed">Seed of all random numbers.</param>
    /// <param name="make">Makes the player, after the tables have been loaded.</param>
    /// <param name="isIdle">Whether nobody steers the hero.</param>
    public static StageRun Play(int stage, int seed, Func<PlayerData> make, bool isIdle = false)
    {
        Prepare(seed, make);
        var run = new StageRun(stage);
        run.Fight(new Beginner(isIdle));
        return run;
    }

    /// <summary>Removes everything that a battle has left in static fields.</summary>
    public static void Clear()
    {
        TestTables.ResetBattleUI();
        BattleInputState.Instance.Reset();
        ScenePools.Clear();
        Host.Reset();
    }

    /// <summary>Resets the game, so that only the seed decides what happens, and returns the new player.</summary>
    public static PlayerData Prepare(int seed, Func<PlayerData> make)
    {
        Clear();
        TestContent.Use();
        TemplateReader.Register(typeof(SceneUnit).Assembly);
        if (BattleDataLoader.Instance.GetActionSet(HeroIds.Ember) is null) BattleDataLoader.Instance.Init();
        CameraManager.Instance.Init();
        // Effects use the same random numbers, so they must not depend on settings that an earlier test has made.
        GameSettings.SetCameraShake(false);
        GameSettings.SetEffects(false);
        GameSettings.SetDamagePopups(false);
        Rand.Seed(seed);
        var player = make();
        PlayerManager.Instance.SetPlayerData(player);
        return player;
    }

    /// <summary>Starts a stage on its real map and returns its level.</summary>
    /// <param name="stage">Stage of any mode.</param>
    public static GameLevel Open(int stage)
    {
        RealtimeClient.OfflineMode = true;
        var levelId = LevelGenConfigTable.Instance.Get(stage)!.RoomLevelIds[0];
        var properties = new Dictionary<string, object> { [RoomProps.StageId] = stage, [RoomProps.LevelId] = levelId };
        RealtimeClient.CreateRoom("battle", new RoomOptions { Properties = properties }, NetworkFacade.Lobby);
        Host.Step(0);
        LevelContext.Init();
        Build(LevelContext.SetupConfig!.SceneAddress);
        LevelKinds.Create((ELevelType)LevelContext.SetupConfig.LevelType);
        Host.Step(0);
        GameLevel.Instance!.StartGame();
        return GameLevel.Instance;
    }

    private static PlayerData MakePlayer(int level)
    {
        var player = PlayerFactory.Make(1, "", false, new Rand(1)).Player;
        var bag = player.DevelopmentData.PackageData;
        foreach (var item in bag.GetHeroes().Concat(bag.GetEquippedEquipment())) item.EquipExt.Level = level;
        return player;
    }

    /// <summary>Loads the map with its walls and obstacles, but without decoration.</summary>
    private static void Build(string scene)
    {
        var findCell = TemplateReader.FindCell;
        TemplateReader.FindCell = name => TemplateReader.Read(name, "<Object/>").Template;
        var arena = AllScenes.Arenas([], [], []).First(entry => $"scene/{entry.Name}" == scene).Arena;
        Scenes.Load(TemplateReader.Read(scene, arena.File.Root.ToString()).Template);
        TemplateReader.FindCell = findCell;
    }

    private void Fight(Beginner player)
    {
        // Sums over all steps.
        float health = 0, seen = 0, alive = 0;
        var steps = 0;
        var pause = 0f;
        var countedCards = 0;
        var lastShare = 1f;
        for (; Level.State != ELevelState.End && Seconds < MaxBattleTime; steps++)
        {
            Host.Step(BattleFixture.Step);
            Seconds = Level.GetElapsedTime();
            var hero = LocalPlayerManager.Instance.LocalPlayer;
            if (hero is not { IsAlive: true }) continue;
            var share = MathF.Max(0, hero.GetAttribute(EPA.CurrentHealth) / (float)hero.GetAttribute(EPA.Health));
            MinHealth = MathF.Min(MinHealth, share);
            health += share;
            if (share < lastShare && hero.GetLastAttacker() is { UnitConfig.Id: var attackerId })
                Wounds[attackerId] = Wounds.GetValueOrDefault(attackerId) + lastShare - share;
            lastShare = share;
            for (; countedCards < hero.Level - 1; countedCards++) cards.Add(Seconds);

            var crowd = EntityManager.Instance.Entities.Count(unit => unit is { IsMonster: true, IsDead: false, InView: true, Camp: EUnitCamp.ENEMY });
            if (crowd > 0 && FirstEnemyTime == 0) FirstEnemyTime = Seconds;
            MaxCrowd = Math.Max(MaxCrowd, crowd);
            seen += crowd;
            alive += Level.AliveMonsters;
            pause = crowd == 0 && !Level.IsGameOver ? pause + BattleFixture.Step : 0;
            LongestPause = MathF.Max(LongestPause, pause);
            if (BossSeconds == 0 && EntityManager.Instance.FindBoss() is { } boss)
                BossDistance = Vector3.Distance(boss.Transform.Position, hero.Transform.Position);
            if (Level.AliveBosses > 0 && BossSeconds < 0.5f) EnemiesWithBoss = Level.AliveMonsters;
            if (Level.AliveBosses > 0) BossSeconds += BattleFixture.Step;
            player.Play(Seconds);
        }
        (AverageHealth, AverageCrowd, VisibleShare) = (health / steps, seen / steps, seen / MathF.Max(1, alive));
        IsWon = LevelContext.Result == ELevelResult.Win;
    }
}
