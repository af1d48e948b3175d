namespace Client;

/// <summary>Raises the events of an entity. Overrides store the new value first and then call the base, which raises the event.</summary>
public abstract partial class BattleEntity
{
    public void Subscribe(EntityEvent id, IEventHandler handler) => hub?.Subscribe(id, handler);

    public void Unsubscribe(EntityEvent id, IEventHandler handler) => hub?.Unsubscribe(id, handler);

    public virtual void OnModelChanged()
    {
        foreach (var component in components) component.OnModelChanged();
    }

    public virtual void RefreshAttributes() => Raise(EntityEvent.ActionOnChangeAttributes);

    public virtual void SetLevel(int level) => Raise(EntityEvent.ActionChangeLevel);

    public virtual void SetCamp(EUnitCamp camp) => Raise(EntityEvent.ActionChangeCamp);

    public virtual void SetExp(int exp) => Raise(EntityEvent.ActionChangeExp);

    public virtual void SetCurrentHealth(int health) => Raise(EntityEvent.ActionChangeHealth);

    public virtual void SetCurrentShield(int shield) => Raise(EntityEvent.ActionChangeShield);

    public virtual void SetCurrentElementShield(int shield) => Raise(EntityEvent.ActionChangeElementShield);

    public virtual void OnBuffsChanged() => Raise(EntityEvent.ActionOnChangeBuff);

    /// <summary>Called for every hit on this unit, also when it was dodged or heals. The event is only raised for hits that did harm.</summary>
    public virtual void OnStruck(BattleEntity attacker, int value, ECombatResult result)
    {
        if (value >= 1) Raise(EntityEvent.ActionOnStruck);
    }

    /// <summary>Called when the level is paused or goes on, so that the unit's components follow.</summary>
    public void SetPaused(bool paused) => hub?.Raise(EntityEvent.ActionOnChangePause, paused);

    /// <summary>Called when a hit interrupts the unit's action.</summary>
    public void RaiseHit() => Raise(EntityEvent.ActionOnHit);

    /// <summary>Called when a hit is to make the unit's model flash.</summary>
    public void RaiseHurt() => Raise(EntityEvent.ActionOnHurt);

    public void RaiseTeleport() => Raise(EntityEvent.ActionOnTeleport);

    public void RaiseAddMagic() => Raise(EntityEvent.ActionAddMagic);

    public void RaiseBuffEffectTypeChanged() => Raise(EntityEvent.ActionOnChangeBuffEffectType);

    public void RaiseActionStateChanged() => Raise(EntityEvent.ActionOnChangeActionState);

    public void RaiseHeroChanged() => Raise(EntityEvent.ActionOnChangeHero);

    public void RaiseSkill() => Raise(EntityEvent.ActionOnSkill);

    public void RaiseSprint() => Raise(EntityEvent.ActionOnSprint);

    /// <summary>Not used by the game: units do not jump.</summary>
    public void RaiseJump() => Raise(EntityEvent.ActionOnJump);

    public void RaiseLand() => Raise(EntityEvent.ActionOnLand);

    public void RaisePickup() => Raise(EntityEvent.ActionOnPickup);

    public void RaiseDodge() => Raise(EntityEvent.ActionOnDodge);

    /// <summary>Counts a kill for this unit. The event does not say who the victim was; that of <see cref="SetKiller"/> does.</summary>
    public void AddKiller(int victimIdent) => Raise(EntityEvent.ActionAddKiller);

    /// <summary>Counts an assist for this unit, which had hit a victim before the killer did.</summary>
    public void AddAssist(int victimIdent) => Raise(EntityEvent.ActionAddAssists);

    // Raised for the unit that caused an effect, with the unit that suffers from it. A shield raises the event of the unit that got it.
    public void RaiseVampire(BattleEntity victim) => hub?.Raise(EntityEvent.ActionOnVampire, victim);

    public void RaiseShield(BattleEntity shielded) => hub?.Raise(EntityEvent.ActionOnShield, shielded);

    public void RaiseFreeze(BattleEntity victim) => hub?.Raise(EntityEvent.ActionOnFreeze, victim);

    public void RaiseBurn(BattleEntity victim) => hub?.Raise(EntityEvent.ActionOnBurn, victim);

    public void RaiseBlind(BattleEntity victim) => hub?.Raise(EntityEvent.ActionOnBlind, victim);

    public void RaiseWeak(BattleEntity victim) => hub?.Raise(EntityEvent.ActionOnWeak, victim);

    public void RaiseSlowDown(BattleEntity victim) => hub?.Raise(EntityEvent.ActionOnSlowDown, victim);

    /// <summary>Stores the unit that this one has killed and raises the event. The bullet is 0 when none was involved.</summary>
    public void SetKiller(BattleEntity victim, EAttackType type, int bulletIdent)
    {
        killedUnit = victim;
        hub?.Raise(EntityEvent.ActionOnKiller, victim, type, bulletIdent);
    }

    // The stages of a hit. Listeners may change value and result, see ActionRef.
    public void RaiseBeforeGiveDamage(ref int value, ref ECombatResult result, EAttackType type, int bulletIdent, BattleEntity victim)
    {
        giveTarget = victim;
        hub?.Raise(EntityEvent.ActionOnBeforeGiveDamage, ref value, ref result, type, bulletIdent, victim);
    }

    public void RaiseBeforeTakeDamage(ref int value, ref ECombatResult result, EAttackType type, int bulletIdent, BattleEntity attacker)
    {
        damageSource = attacker;
        hub?.Raise(EntityEvent.ActionOnBeforeTakeDamage, ref value, ref result, type, bulletIdent, attacker);
    }

    public void RaiseAfterGiveDamage(ref int value, ref ECombatResult result, EAttackType type, int bulletIdent, BattleEntity victim)
    {
        giveTarget = victim;
        hub?.Raise(EntityEvent.ActionOnAfterGiveDamage, ref value, ref result, type, bulletIdent, victim);
    }

    public void RaiseAfterTakeDamage(ref int value, ref ECombatResult result, EAttackType type, int bulletIdent, BattleEntity attacker)
    {
        damageSource = attacker;
        SetLastAttacker(attacker);
        hub?.Raise(EntityEvent.ActionOnAfterTakeDamage, ref value, ref result, type, bulletIdent, attacker);
    }

    private void Raise(EntityEvent id) => hub?.Raise(id);
}
