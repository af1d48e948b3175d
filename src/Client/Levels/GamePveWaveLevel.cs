namespace Client;

/// <summary>
/// Base of modes in which a new wave begins after a fixed time, however many monsters are left. Each wave has one kind of monster; elites and bosses join in at
/// regular intervals.
/// </summary>
public abstract class GamePveWaveLevel : GamePveLevel
{
    /// <summary>Whether the first wave starts together with the level. Otherwise the mode calls <see cref="Begin"/> when it is ready.</summary>
    protected virtual bool BeginsAtOnce => true;

    protected override void OnStart()
    {
        base.OnStart();
        if (BeginsAtOnce) Begin();
    }

    protected void Begin()
    {
        if (LevelContext.GenConfig is not { MonsterList.Count: > 0 } gen) return;
        StartClock(Spawner.Timers);
        Spawner.StartEarningCredit();
        Spawner.ChooseKind(gen);
        // In these modes, the first value is the length of every wave.
        if (gen.WaveSeconds is [var seconds, ..]) Spawner.Timers.Every(seconds, BeginNextWave);
        Spawner.Start();
        Spawner.ScheduleAgain(gen.EliteList);
        Spawner.ScheduleAgain(gen.BossList, SpawnBoss);
    }

    protected virtual void BeginNextWave()
    {
        Wave++;
        Spawner.ChooseKind(LevelContext.GenConfig!);
    }

    /// <summary>Starts at the wave in <see cref="LevelContext.StartWave"/>, as if all waves before it had been fought.</summary>
    protected void SkipWaves()
    {
        Wave = LevelContext.StartWave;
        if (LevelContext.GenConfig?.WaveSeconds is [var seconds, ..]) ElapsedSeconds = SkippedSeconds = seconds * Wave;
    }

    private void SpawnBoss(int unitId)
    {
        // In modes where bosses pause all other spawning, the warning comes when they appear.
        if (Rules.BossesToPauseSpawning is null) BattleUI.ShowWarning?.Invoke(EFightWarning.Boss);
        SpawnEnemy(unitId);
    }
}
