namespace Client;

/// <summary>Rules of the run. Each tenth of a second is worth a point, and touching an obstacle ends the run.</summary>
public sealed class RunnerGame : MiniGame
{
    private const float PointTime = 0.1f;

    /// <summary>Seconds from the crash to the end of the run; speed of the slow motion at its start, and how long that lasts in real time.</summary>
    private const float FallTime = 1.8f, SlowMotion = 0.25f, SlowTime = 0.3f;

    /// <summary>Obstacles that the hero passes with a smaller gap than this, in units, count as near misses.</summary>
    private const float NearMiss = 0.4f;

    /// <summary>Seconds within which the next near miss continues a streak, whose notes climb a scale.</summary>
    private const float StreakTime = 1.6f;

    /// <summary>Added speed of the music where obstacles are densest, and its speed after a fall; 1 is normal.</summary>
    private const float MusicSpeedup = 0.14f, GameOverMusicSpeed = 0.55f;

    private Runner runner = null!;
    private Spawner spawner = null!;
    private EnvironmentController avenue = null!;
    private RunnerCameraTarget cameraTarget = null!;
    private float pointTime, lastNearMiss;
    private int streak;

    private bool IsRunning => runner.Health > 0;

    protected override void OnEnter()
    {
        runner = Scenes.First<Runner>()!;
        spawner = Scenes.First<Spawner>()!;
        avenue = Scenes.First<EnvironmentController>()!;
        cameraTarget = new RunnerCameraTarget();
        runner.LoadModel(PlayerManager.Instance.PlayerData);
        avenue.OnUpdate(runner.Position, density: 0);
    }

    public override void OnStart()
    {
        spawner.Begin();
        runner.Run();
    }

    public override void OnFixedUpdate(float step)
    {
        if (!IsRunning) return;
        BattleInputState.Instance.ReadKeys();
        runner.OnFixedUpdate(step);
        spawner.OnFixedUpdate(runner.Position, step);
        CountTime(step);
        var obstacles = spawner.SpawnSystem.Pool;
        for (var i = 0; i < obstacles.Count; i++) CheckObstacle(obstacles[i]);
    }

    public override void OnUpdate(float delta)
    {
        if (IsRunning) runner.OnUpdate(delta);
        avenue.OnUpdate(runner.Position, spawner.Density);
        cameraTarget.OnUpdate(runner.Position, spawner.Density, delta);
        SoundMixer.Main[SoundMixer.Speed] = IsRunning ? 1 + MusicSpeedup * spawner.Density : GameOverMusicSpeed;
    }

    public override void OnLeave()
    {
        Tweens.Kill(this);
        SoundMixer.Main[SoundMixer.Speed] = 1;
    }

    private void CountTime(float step)
    {
        pointTime += step;
        // Half a step of tolerance, since sums of floats are never exact.
        if (pointTime < PointTime - step / 2) return;
        pointTime -= PointTime;
        Level.AddScore(1);
    }

    private void CheckObstacle(Obstacle obstacle)
    {
        if (obstacle.IsPassed) return;
        var gap = obstacle.DistanceTo(runner.Position, runner.Radius);
        if (gap >= 0 && obstacle.Transform.Position.Z < runner.Position.Z) return;
        obstacle.IsPassed = true;
        if (gap < 0) Touch(obstacle);
        else if (gap < NearMiss) RewardNearMiss(obstacle);
    }

    private void RewardNearMiss(Obstacle obstacle)
    {
        var now = Level.GetElapsedTime();
        streak = now - lastNearMiss < StreakTime ? Math.Min(streak + 1, Notes.Length - 1) : 0;
        lastNearMiss = now;
        AudioPoolManager.Instance.PlaySound("snd/near-miss");
        AudioPoolManager.Instance.PlaySound(Notes[streak]);
        Show("fx/hearts", obstacle, seconds: 1);
    }

    private void Touch(Obstacle obstacle)
    {
        // Two obstacles may be touched in the same step, but the run ends once.
        if (!IsRunning) return;
        runner.Health += obstacle.Amount;
        if (IsRunning) return;
        runner.Fall();
        obstacle.Topple();
        cameraTarget.Shake();
        AudioPoolManager.Instance.PlaySound("snd/crash");
        Show("fx/heartbreak", obstacle, seconds: 2);
        Clock.TimeScale = SlowMotion;
        Tweens.Call(SlowTime, Level.ApplySpeed).On(TweenClock.Unscaled).Id(this);
        Tweens.Call(FallTime, End).On(TweenClock.Manual).Id(this);
    }

    private void End()
    {
        SoundMixer.Main[SoundMixer.Speed] = 1;
        Level.Lose();
    }

    /// <summary>Shows an effect half way between the hero and the obstacle.</summary>
    private void Show(string effect, Obstacle obstacle, float seconds)
    {
        var position = Vector3.Lerp(runner.Position, obstacle.Transform.Position, 0.5f) with { Y = 0.8f };
        var pool = FxPoolManager.Instance;
        pool.Despawn(pool.Spawn(effect, position, Quaternion.Identity), seconds);
    }
}
