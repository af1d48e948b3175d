namespace Client;

/// <summary>Bosses who lose no health. The damage that the hero would have done until the time is up is his score.</summary>
[LevelKind(ELevelType.PveBoss)]
public sealed class GamePveBossLevel : GamePveDamageLevel
{
    /// <summary>Seconds after which a boss gets furious. Elsewhere lost health does that, but here he cannot be hurt.</summary>
    private const float ProvokedAfter = 12;

    public override bool OnDamage(BattleEntity target, BattleEntity attacker, int damage) =>
        base.OnDamage(target, attacker, damage) && !target.IsBoss;

    /// <summary>The list of bosses only gives the times. Who appears is drawn from the list of elites.</summary>
    protected override void ScheduleBosses(LevelGenConfig gen) =>
        Spawner.Schedule(gen.BossList, _ => SpawnEnemyInView(RandomUtil.PickAny(gen.EliteList).UnitId));

    protected override void OnBossSpawned(BattleEntity boss)
    {
        base.OnBossSpawned(boss);
        Spawner.Timers.After(ProvokedAfter, () => boss.BehaviorTree?.SetVariable("IsProvoked", 1));
    }
}
