namespace Client;

/// <summary>Waves that only the clock ends, each of one kind. Elites and bosses join them again and again. The hero cannot lose: what he has done counts.</summary>
public abstract class GamePveWaveLevel : GamePveLevel
{
    protected override void OnStart()
    {
        base.OnStart();
        if (LevelContext.GenConfig is not { MonsterList.Count: > 0 } gen) return;
        StartClock(Spawner.Timers);
        Spawner.EarnCredit();
        Spawner.DrawKind(gen);
        if (gen.WaveSeconds is [var length, ..]) Spawner.Timers.Every(length, () => BeginNextWave(gen));
        Spawner.Start();
        Spawner.ScheduleAgain(gen.EliteList);
        Spawner.ScheduleAgain(gen.BossList, BringBoss);
    }

    private void BeginNextWave(LevelGenConfig gen)
    {
        Wave++;
        Spawner.DrawKind(gen);
    }

    private void BringBoss(int unitId)
    {
        if (Mode.BossesAlone is not null)
        {
            SpawnBoss(unitId);
            return;
        }
        BattleScreens.Warn?.Invoke(EFightWarning.Boss);
        Bring(unitId);
    }
}
