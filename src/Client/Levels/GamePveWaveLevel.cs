namespace Client;

/// <summary>Waves that only the clock ends, each of one kind. Elites and bosses join them again and again.</summary>
public abstract class GamePveWaveLevel : GamePveLevel
{
    /// <summary>Whether the first wave comes with the battle; else the level begins when it is ready.</summary>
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
        Spawner.EarnCredit();
        Spawner.DrawKind(gen);
        if (gen.WaveSeconds is [var length, ..]) Spawner.Timers.Every(length, BeginNextWave);
        Spawner.Start();
        Spawner.ScheduleAgain(gen.EliteList);
        Spawner.ScheduleAgain(gen.BossList, BringBoss);
    }

    protected virtual void BeginNextWave()
    {
        Wave++;
        Spawner.DrawKind(LevelContext.GenConfig!);
    }

    /// <summary>Whoever has got far before begins as if the waves until then had been fought.</summary>
    protected void SkipWaves()
    {
        Wave = LevelContext.StartWave;
        if (LevelContext.GenConfig?.WaveSeconds is [var length, ..]) ElapsedSeconds = SkippedSeconds = length * Wave;
    }

    private void BringBoss(int unitId)
    {
        // Bosses that have the arena to themselves are announced when they are there.
        if (Course.BossesAlone is null) BattleScreens.Warn?.Invoke(EFightWarning.Boss);
        Bring(unitId);
    }
}
