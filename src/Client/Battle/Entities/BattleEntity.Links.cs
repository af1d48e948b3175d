namespace Client;

/// <summary>References to other entities. They are null as soon as the other entity has left the scene.</summary>
public abstract partial class BattleEntity
{
    private EntityLink parent, killedUnit, lastAttacker, lastHero, giveTarget, damageSource, previousAttacker, target;

    /// <summary>The unit that fired or summoned this entity.</summary>
    public BattleEntity? GetParent() => parent.Entity;

    public void SetParent(BattleEntity? master) => parent = master;

    /// <summary>
    /// The unit for which damage and kills by this one count: the master of a pet or a summoned helper, or else the unit itself. Heroes who follow the player's
    /// hero have a master, too, but count for themselves.
    /// </summary>
    public BattleEntity CreditedUnit => IsPlayerUnit ? this : GetParent() ?? this;

    /// <summary>The unit that this one has killed last, not the unit that killed it.</summary>
    public BattleEntity? GetKiller() => killedUnit.Entity;

    public BattleEntity? GetLastAttacker() => lastAttacker.Entity;

    /// <summary>Stores who has hurt this unit. When it dies, the last attacker gets the kill, and the hero before him an assist.</summary>
    public void SetLastAttacker(BattleEntity attacker)
    {
        lastAttacker = attacker;
        if (!LevelTraits.Now.IsTeam || attacker.CreditedUnit is not { IsPlayerUnit: true } hero || hero == lastHero.Entity) return;
        previousAttacker = lastHero;
        lastHero = hero;
    }

    /// <summary>The unit that this one has hit last.</summary>
    public BattleEntity? GetGiveTarget() => giveTarget.Entity;

    /// <summary>The unit whose hit is being resolved. Known before the damage is dealt, unlike <see cref="GetLastAttacker"/>.</summary>
    public BattleEntity? GetDamageSource() => damageSource.Entity;

    /// <summary>In team modes, the hero who had hit this unit before the last one did. He earns an assist when it dies.</summary>
    public BattleEntity? GetPreviousAttacker() => previousAttacker.Entity;

    public BattleEntity? GetTarget() => target.Entity;

    public void SetTarget(BattleEntity? enemy) => target = enemy;

    /// <summary>Called when the unit is revived: who has hurt it before has no part in its next death.</summary>
    private void ForgetAttackers() => lastAttacker = lastHero = previousAttacker = default;

    private void ForgetOthers()
    {
        ForgetAttackers();
        parent = killedUnit = giveTarget = damageSource = target = default;
    }
}
