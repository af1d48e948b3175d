namespace Client;

/// <summary>The others that an entity has to do with. Who has left the scene counts as none.</summary>
public abstract partial class BattleEntity
{
    private BattleEntity? parent, killedUnit, lastAttacker, giveTarget, damageSource, previousAttacker, target;

    /// <summary>Who fired or summoned it.</summary>
    public BattleEntity? GetParent() => Present(parent);

    public void SetParent(BattleEntity? master) => parent = master;

    /// <summary>The unit that it killed last.</summary>
    public BattleEntity? GetKiller() => Present(killedUnit);

    public BattleEntity? GetLastAttacker() => Present(lastAttacker);

    /// <summary>The victim of its last hit.</summary>
    public BattleEntity? GetGiveTarget() => Present(giveTarget);

    /// <summary>Who is hitting it right now.</summary>
    public BattleEntity? GetDamageSource() => Present(damageSource);

    /// <summary>In team modes: the player who hit it before the last one, and earns an assist.</summary>
    public BattleEntity? GetPreviousAttacker() => Present(previousAttacker);

    public BattleEntity? GetTarget() => Present(target);

    public void SetTarget(BattleEntity? enemy) => target = enemy;

    private static BattleEntity? Present(BattleEntity? other) => other is { IsAlive: true } ? other : null;

    private void ForgetOthers() =>
        (parent, killedUnit, lastAttacker, giveTarget, damageSource, previousAttacker, target) = (null, null, null, null, null, null, null);
}
