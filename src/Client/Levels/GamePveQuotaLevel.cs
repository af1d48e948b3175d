namespace Client;

/// <summary>So many enemies come and no more. Once all of them have appeared, the last to fall ends the fight.</summary>
public abstract class GamePveQuotaLevel : GamePveLevel
{
    private int spawned;

    /// <summary>How many have to fall, with those who rise from the fallen.</summary>
    public int Quota => Math.Max(Spawner.Quota, KillCount + Count(CountsAsKill));

    public override void OnUnitSpawned(BattleEntity unit)
    {
        base.OnUnitSpawned(unit);
        if (IsEnemy(unit)) spawned++;
    }

    /// <summary>Helpers of the hero leave room for others.</summary>
    protected override int CountRivals() => Count(static _ => true);

    protected override bool CountsAsKill(BattleEntity monster) => monster.GetParent() is not { IsAlive: true };

    protected override void OnBossSpawned(BattleEntity boss)
    {
        base.OnBossSpawned(boss);
        CameraManager.Instance.ShowBeside(boss.Transform);
        CameraManager.Instance.SetCameraType(BossView);
    }

    protected override void OnBossFallen(BattleEntity boss) => CameraManager.Instance.ShowBeside(EntityManager.Instance.FindBoss()?.Transform);

    /// <summary>Others may still fight. Whoever looks at a fallen hero or at the camp goes on looking there.</summary>
    protected override void OnBossesGone()
    {
        base.OnBossesGone();
        if (CameraManager.Instance.CameraType == BossView) CameraManager.Instance.SetCameraType(UsualView);
    }

    /// <summary>A new fight: nobody has come or fallen yet.</summary>
    protected void StartSpawning(LevelGenConfig gen)
    {
        (spawned, KillCount, Spawner.Credit, IsGameOver) = (0, 0, 0, false);
        Spawner.EarnCredit();
        if (gen.MonsterList.Count > 0)
        {
            Spawner.DrawKind(gen);
            Spawner.Start();
        }
        Spawner.Schedule(gen.EliteList);
        Spawner.Schedule(gen.BossList);
    }

    /// <summary>Once a second.</summary>
    protected void CheckCleared()
    {
        if (spawned < Spawner.Quota) return;
        Spawner.Timers.Stop();
        if (CountRivals() > 0) return;
        IsGameOver = true;
        Decide(ELevelResult.Win);
    }

    private static int Count(Func<BattleEntity, bool> isMeant)
    {
        var (count, units) = (0, EntityManager.Instance.Entities);
        for (var i = 0; i < units.Count; i++)
        {
            if (IsEnemy(units[i]) && isMeant(units[i])) count++;
        }
        return count;
    }

    private static bool IsEnemy(BattleEntity unit) => unit is { IsMonster: true, Camp: EUnitCamp.ENEMY };
}
