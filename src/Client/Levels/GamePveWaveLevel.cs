namespace Client;

/// <summary>Waves that only the clock ends, each of one kind. Elites and bosses join them again and again. The hero cannot lose: what he has done counts.</summary>
public abstract class GamePveWaveLevel : GamePveLevel
{
    private int monster;

    protected override void OnStart()
    {
        base.OnStart();
        if (LevelContext.GenConfig is not { MonsterList.Count: > 0 } gen) return;
        StartClock();
        monster = Any(gen.MonsterList).UnitId;
        if (gen.WaveSeconds is [var length, ..]) Every(length, () => BeginNextWave(gen));
        StartSpawning();
        ScheduleAgain(gen.EliteList, Bring);
        ScheduleAgain(gen.BossList, BringBoss);
    }

    protected override int DrawMonster() => monster;

    private void BeginNextWave(LevelGenConfig gen)
    {
        Wave++;
        monster = Any(gen.MonsterList).UnitId;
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
