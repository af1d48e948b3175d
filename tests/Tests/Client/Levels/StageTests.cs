/*
 * Fights the first stage from start to end without windows and checks the result, the clock, the
 * warnings, the hints and what is left on the ground. The constructor prepares tables, content and
 * a new player; Open then creates an offline room, the ground and the level. After that, Host.Step
 * and Play alternate, so each decision of Play takes effect in the following step. Questions of
 * the game are answered by handlers set on BattleScreens, which are static and therefore cleared
 * before and after the test.
 */
using Client;
using Data;
using Engine;
using Server;
using Xunit;

namespace Tests;

/// <summary>Whole battles of the map, fought by somebody who plays like a beginner.</summary>
public sealed class StageTests : IDisposable
{
    private const int FirstStage = 7000;

    /// <summary>Seconds, with the fight against the boss, during which the clock stands still.</summary>
    private const float LongestBattle = 300;

    private readonly TestTables tables;

    public StageTests()
    {
        Host.Reset();
        PlayWithoutWindows();
        TestContent.Use();
        TemplateReader.Know(typeof(SceneUnit).Assembly);
        tables = TestTables.OfTheGame();
        GameConstants.Load();
        BattleDataLoader.Instance.Init();
        CameraManager.Instance.Init();
        PlayerManager.Instance.SetPlayerData(StartingPlayer.Make(1, "", false, new Rand(1)).Player);
    }

    public void Dispose()
    {
        PlayWithoutWindows();
        ScenePools.Clear();
        Host.Reset();
        tables.Dispose();
    }

    [Fact]
    public void A_new_player_wins_the_first_stage()
    {
        var warnings = new List<EFightWarning>();
        BattleScreens.Warn = warnings.Add;
        // Every offer is accepted, so a fall delays the battle but does not make the hero give up.
        BattleScreens.OfferRevive = (goOn, _) => GetUp(goOn);
        PromptFlags.Init();
        var hints = new List<int>();
        // Nobody closes a hint here, so the handler marks it as done itself. The check at the end
        // expects each of the five once, in this order.
        BattleScreens.Tell = hint =>
        {
            hints.Add(hint);
            PromptFlags.MarkLocalGuideDone(hint);
        };
        var level = Open(FirstStage);
        // Counts simulated time rather than the level's clock, which could stand still and keep
        // the loop going. If the limit is reached, the check of the result fails.
        for (var seconds = 0f; level.State != ELevelState.End && seconds < LongestBattle; seconds += BattleFixture.Step)
        {
            Host.Step(BattleFixture.Step);
            Play();
        }
        Assert.Equal(ELevelResult.Win, LevelContext.Result);
        Assert.Equal(LevelContext.StageConfig!.TimeLimit, level.ElapsedSeconds);
        Assert.Equal(1, level.BossKillCount);
        Assert.Contains(EFightWarning.Boss, warnings);
        Assert.Contains(EFightWarning.Swarm, warnings);
        Assert.Equal([100, 101, 102, 103, 104], hints);
        Assert.DoesNotContain(EntityManager.Instance.Entities, unit => unit is { IsMonster: true, IsDead: false, Camp: EUnitCamp.ENEMY });
        Assert.Empty(DropItemPoolManager.Instance.Items);
    }

    private static GamePveSurvivalLevel Open(int stage)
    {
        Rand.Seed(1);
        RealtimeClient.OfflineMode = true;
        // These properties are the only way the stage number gets from here into the battle, so
        // the room must exist before LevelContext.Init.
        var properties = new Dictionary<string, object> { [RoomProps.StageId] = stage, [RoomProps.LevelId] = LevelGenConfigTable.Instance.Get(stage)!.RoomLevelIds[0] };
        RealtimeClient.CreateRoom("battle", new RoomOptions { Properties = properties }, NetworkFacade.Lobby);
        Host.Step(0);
        LevelContext.Init();
        // Only this ground is marked as walkable, and it has to be in place before
        // NavigationMap.Build.
        BattleFixture.Place(Layers.Ground, new Vector3(0, -1, 0), new Vector3(48, 2, 48)).Walkable = true;
        // What is dropped beyond the edge must not fall for ever: there are no walls.
        BattleFixture.Place(Layers.Ground, new Vector3(0, -1, 0), new Vector3(200, 2, 200));
        NavigationMap.Build();
        new SceneObject("HeroSpawn").Tag = "HeroSpawn";
        LevelKinds.Create((ELevelType)LevelContext.SetupConfig!.LevelType);
        Host.Step(0);
        var level = GamePveSurvivalLevel.Instance!;
        level.StartGame();
        return level;
    }

    /// <summary>Another test may have connected them: a battle would wait for their player.</summary>
    private static void PlayWithoutWindows()
    {
        // Reflection also covers properties added later. Each public one must be static and have a
        // setter, or SetValue throws.
        foreach (var question in typeof(BattleScreens).GetProperties()) question.SetValue(null, null);
    }

    private static void GetUp(Action goOn)
    {
        LevelContext.ReviveCount++;
        CombatRules.ReviveUnit(LocalPlayerManager.Instance.LocalPlayer!.ServerIdent);
        goOn();
    }

    /// <summary>Takes the first card, calls the others whenever they can come, steps back from the crowd and picks up what lies about.</summary>
    private static void Play()
    {
        if (LocalPlayerManager.Instance.LocalPlayer is not { IsAlive: true, IsDead: false } hero) return;
        var cards = hero.BattleCards!;
        // Takes one card per call; further picks wait for the next steps.
        if (cards.PendingPicks > 0)
        {
            cards.ApplyCard(cards.PickCardOffers(3)[0].Id, fromPick: true);
            cards.ConsumePick();
        }
        if (hero.HeroSwitch!.ActiveHeroes is [var next, ..]) hero.HeroSwitch.TrySwitchHero(next.ConfigId);

        var here = hero.Transform.Position;
        // A weak pull to the centre, 0.4 at a distance of 20, keeps him from backing away to the
        // edge.
        var way = here * -0.02f;
        foreach (var foe in EntityManager.Instance.Entities)
        {
            // Each foe within 5 units pushes with a strength of 1 / distance: 0.5 at 2 units, 1 at
            // 1 unit. The lower bound avoids a division by zero when both stand on the same spot.
            if (foe is { IsMonster: true, IsDead: false } && Vector3.Distance(foe.Transform.Position, here) is < 5 and var distance)
                way += (here - foe.Transform.Position) / MathF.Max(0.1f, distance * distance);
        }
        // The pull of 0.7 outweighs a single foe at 2 units, but not one at 1 unit.
        if (DropItemPoolManager.Instance.Items.MinBy(drop => Vector3.Distance(drop.Transform.Position, here)) is { } nearest)
            way += Num.Direction(nearest.Transform.Position - here) * 0.7f;
        var eye = SceneCamera.Main!.Transform;
        // The stick is relative to the camera, so the way is split along its axes. Without its Y,
        // the view direction lies flat, and the camera's tilt does not weaken the forward part.
        BattleInputState.Instance.SetMove(new Vector2(Vector3.Dot(way, eye.Right), Vector3.Dot(way, Num.Direction(eye.Forward with { Y = 0 }))));
        if (hero.GetLastAttacker() is { IsBoss: true }) BattleInputState.Instance.RaiseDashReleased();
    }
}
