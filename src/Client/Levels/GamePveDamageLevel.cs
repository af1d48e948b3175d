namespace Client;

/// <summary>Base of modes with nothing but bosses. The damage by the player's hero and his pet is counted, and each hit by the hero may bring a drop.</summary>
public abstract class GamePveDamageLevel : GamePveLevel
{
    private const float MinDropDistance = 1, DropSpread = 3;

    protected override PveRules Rules { get; } = new() { ResultAfterDeath = ELevelResult.Win, KillsAllAtEnd = false, PausesWhileHeroDead = true };

    protected override ECameraType UsualView => ECameraType.WorldBoss;

    protected override ECameraType BossView => ECameraType.WorldBoss;

    public override bool OnDamage(BattleEntity target, BattleEntity attacker, int damage)
    {
        if (!LocalPlayerManager.Instance.IsLocalPlayerUnit(attacker.CreditedUnit)) return true;
        TotalDamage += damage;
        if (!attacker.IsPlayerUnit || LevelContext.Mode is not { HitDrops: var groups } || !target.IsAlive) return true;
        for (var i = 0; i < groups.Count; i++) RollHitDrop(target.Transform.Position, groups[i]);
        return true;
    }

    protected override void OnStart()
    {
        base.OnStart();
        StartClock(Spawner.Timers);
        if (LevelContext.GenConfig is { } gen) ScheduleBosses(gen);
    }

    protected virtual void ScheduleBosses(LevelGenConfig gen) => Spawner.Schedule(gen.BossList);

    protected override void OnBossSpawned(BattleEntity boss)
    {
        base.OnBossSpawned(boss);
        ShowArrival(boss);
    }

    /// <summary>The death of the last boss settles the battle, even if time is left.</summary>
    protected override void OnBossDied(BattleEntity boss)
    {
        if (EntityManager.Instance.FindBoss() is null) OnResultCertain();
        ShowDeath(boss, DeathTime, AfterBossDeath);
    }

    protected override void OnBossesGone() => EndBattle(ELevelResult.Win);

    /// <summary>Drops an item with the chance of its group, which counts in ten thousandths.</summary>
    private static void RollHitDrop(Vector3 position, int group)
    {
        if (RandomDropGroupConfigTable.Instance.GetFirst(group) is not { Candidates: [var item, ..] } drop) return;
        if (RandomUtil.Range(0, 10_000) >= drop.Weight) return;
        CombatRules.SpawnDrop(item, drop.MinCount, NavMeshUtil.SamplePosition(RandomUtil.RingPoint(position, MinDropDistance, DropSpread)));
    }
}
