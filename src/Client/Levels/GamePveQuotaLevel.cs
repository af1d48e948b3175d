namespace Client;

/// <summary>Base of modes with a fixed number of enemies, which is the spawner's quota. The battle is won when all of them have appeared and died.</summary>
public abstract class GamePveQuotaLevel : GamePveLevel
{
    private int spawned;

    /// <summary>
    /// Number of enemies that have to die, including those that rise from dead ones. Enemies that another one summons do not count, but take the places of some
    /// that were still to come.
    /// </summary>
    public int Quota => KillCount + CountEnemies(CountsAsKill) + Math.Max(0, Spawner.Quota - spawned);

    protected override bool AreAllDown => spawned >= Spawner.Quota && CountEnemies(static enemy => enemy.IsLiving) == 0;

    public override void OnUnitSpawned(BattleEntity unit)
    {
        base.OnUnitSpawned(unit);
        if (!IsEnemy(unit)) return;
        spawned++;
        // The spawner itself only counts living enemies, so it would replace each one that falls.
        if (spawned >= Spawner.Quota) Spawner.Timers.Stop();
    }

    /// <summary>Leaves out monsters that fight for the hero, because they are no enemies.</summary>
    protected override int CountRivals() => CountEnemies(static _ => true);

    /// <summary>Leaves out monsters that another one has summoned, also when it is gone. One that rises from a dead monster has no summoner.</summary>
    protected override bool CountsAsKill(BattleEntity monster) => base.CountsAsKill(monster) && monster.SceneUnit is { ParanIdent: 0 };

    protected override void OnBossSpawned(BattleEntity boss)
    {
        base.OnBossSpawned(boss);
        CameraManager.Instance.ShowBeside(boss.Transform);
        CameraManager.Instance.SetCameraType(BossView);
    }

    protected override void OnBossDied(BattleEntity boss) => CameraManager.Instance.ShowBeside(EntityManager.Instance.FindBoss()?.Transform);

    /// <summary>Ends the view of the boss. If the camera already shows something else, such as a dead hero or the camp, it stays there.</summary>
    protected override void OnBossesGone()
    {
        base.OnBossesGone();
        if (CameraManager.Instance.CameraType == BossView) CameraManager.Instance.SetCameraType(UsualView);
    }

    /// <summary>Starts a new fight with all counters at 0.</summary>
    protected void StartSpawning(LevelGenConfig gen)
    {
        spawned = 0;
        KillCount = 0;
        Spawner.Credit = 0;
        IsGameOver = false;
        Spawner.StartEarningCredit();
        if (gen.MonsterList.Count > 0)
        {
            Spawner.ChooseKind(gen);
            Spawner.Start();
        }
        Spawner.Schedule(gen.EliteList);
        Spawner.Schedule(gen.BossList);
    }

    /// <summary>Called once a second: the battle is won when all enemies have appeared and died.</summary>
    protected void CheckCleared()
    {
        if (spawned < Spawner.Quota || CountRivals() > 0) return;
        IsGameOver = true;
        EndBattle(ELevelResult.Win);
    }

    private static int CountEnemies(Func<BattleEntity, bool> isCounted)
    {
        var count = 0;
        var units = EntityManager.Instance.Entities;
        for (var i = 0; i < units.Count; i++)
        {
            if (IsEnemy(units[i]) && isCounted(units[i])) count++;
        }
        return count;
    }

    private static bool IsEnemy(BattleEntity unit) => unit is { IsMonster: true, Camp: EUnitCamp.ENEMY };
}
