namespace Client;

/// <summary>So many enemies come and no more. Once all of them have appeared, the last to fall ends the fight.</summary>
public abstract class GamePveQuotaLevel : GamePveLevel
{
    private int spawned;

    /// <summary>Helpers of a foe are neither counted nor waited for before they come.</summary>
    private static int CountEnemies()
    {
        var count = 0;
        foreach (var unit in EntityManager.Instance.Entities)
        {
            if (IsEnemy(unit)) count++;
        }
        return count;
    }

    public override void OnUnitSpawned(BattleEntity unit)
    {
        base.OnUnitSpawned(unit);
        if (IsEnemy(unit)) spawned++;
    }

    protected override int CountRivals() => CountEnemies();

    protected override bool CountsAsKill(BattleEntity monster) => monster.GetParent() is not { IsAlive: true };

    protected override void OnBossSpawned(BattleEntity boss)
    {
        base.OnBossSpawned(boss);
        CameraManager.Instance.SetCameraType(ECameraType.NormalBoss);
    }

    /// <summary>Once a second.</summary>
    protected void CheckCleared()
    {
        if (spawned < Spawner.Quota) return;
        IsGameOver = true;
        Spawner.Timers.Stop();
        if (CountEnemies() == 0) Decide(ELevelResult.Win);
    }

    private static bool IsEnemy(BattleEntity unit) => unit is { IsMonster: true, Camp: EUnitCamp.ENEMY };
}
