using Client;
using Data;
using Engine;

namespace Desktop;

/// <summary>Screenshots of the runner game: near the beginning, when there are many obstacles, and when the hero falls.</summary>
public static class RunnerGallery
{
    private const int Stage = StageIds.Runner, Hero = HeroIds.Ember;

    public static IEnumerable<Screenshot> Pages =>
    [
        new("runner", () => Play(seconds: 12)),
        new("film-runner", () => Play(seconds: 44)) { Pictures = 10 },
        new("film-runner-fall", Fall) { Pictures = 20 },
    ];

    private static IEnumerator<WaitFor?> Play(float seconds)
    {
        WindowGallery.Prepare();
        CameraManager.Instance.Init();
        Rand.Seed(3);
        var player = new PlayerData { UserId = 1, UserAttributes = new UserAttributes { HeroId = Hero, Name = "Ember" } };
        ResourceRules.AddItem(player, Hero, 1);
        PlayerManager.Instance.SetPlayerData(player);
        LevelContext.Open(Stage, Stage);
        yield return ContentStore.LoadScene("scene/mini_runner");
        LevelKinds.Create(ELevelType.MiniGameValentinesDay);
        yield return WaitFor.Seconds(1);
        var level = BaseLevel.Instance!;
        level.StartGame();
        var runner = Scenes.First<Runner>()!;
        while (level.GetElapsedTime() < seconds)
        {
            BattleInputState.Instance.SetMove(new Vector2(MathF.Sin(level.GetElapsedTime() * 2) * 0.5f, 0));
            RemoveObstacles(runner);
            yield return null;
        }
    }

    /// <summary>Removes the obstacles that the hero would run into.</summary>
    private static void RemoveObstacles(Runner runner)
    {
        foreach (var obstacle in Scenes.First<ObstacleSpawnSystem>()!.Pool)
        {
            if (!obstacle.IsPassed && obstacle.DistanceTo(runner.Position, radius: 4) < 0
                && obstacle.DistanceTo(runner.Position with { Z = obstacle.Transform.Position.Z }, runner.Radius) < 0.8f)
            {
                obstacle.Object.Active = false;
                obstacle.IsPassed = true;
            }
        }
    }

    /// <summary>Runs until an obstacle is close ahead, which is not removed.</summary>
    private static IEnumerator<WaitFor?> Fall()
    {
        for (var steps = Play(seconds: 25); steps.MoveNext();) yield return steps.Current;
        BattleInputState.Instance.SetMove(default);
        var runner = Scenes.First<Runner>()!;
        while (!Scenes.First<ObstacleSpawnSystem>()!.Pool.Any(IsNext)) yield return null;

        // Within 5 units of the runner, and so far to his side of the track that he will hit it.
        bool IsNext(Obstacle obstacle) =>
            !obstacle.IsPassed
            && obstacle.DistanceTo(runner.Position, radius: 5) < 0
            && obstacle.DistanceTo(runner.Position with { Z = obstacle.Transform.Position.Z }, runner.Radius) < 0;
    }
}
