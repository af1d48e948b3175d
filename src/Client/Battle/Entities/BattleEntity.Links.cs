namespace Client;

/// <summary>The others that an entity has to do with. Who has left the scene counts as none.</summary>
public abstract partial class BattleEntity
{
    private EntityLink parent, killedUnit, lastAttacker, giveTarget, damageSource, previousAttacker, target;

    /// <summary>Who fired or summoned it.</summary>
    public BattleEntity? GetParent() => parent.Present;

    public void SetParent(BattleEntity? master) => parent = master;

    /// <summary>The unit that it killed last.</summary>
    public BattleEntity? GetKiller() => killedUnit.Present;

    public BattleEntity? GetLastAttacker() => lastAttacker.Present;

    /// <summary>The victim of its last hit.</summary>
    public BattleEntity? GetGiveTarget() => giveTarget.Present;

    /// <summary>Who is hitting it right now.</summary>
    public BattleEntity? GetDamageSource() => damageSource.Present;

    /// <summary>In team modes: the player who hit it before the last one, and earns an assist.</summary>
    public BattleEntity? GetPreviousAttacker() => previousAttacker.Present;

    public BattleEntity? GetTarget() => target.Present;

    public void SetTarget(BattleEntity? enemy) => target = enemy;

    private void ForgetOthers() =>
        parent = killedUnit = lastAttacker = giveTarget = damageSource = previousAttacker = target = default;
}
