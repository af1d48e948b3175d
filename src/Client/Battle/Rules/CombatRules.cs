namespace Client;

/// <summary>
/// The rules change the values of a fight through this class: hits, healing, shields, buffs, experience and drops. Calls for units that have left
/// the scene do nothing.
/// </summary>
public static partial class CombatRules
{
    /// <summary>Minimum damage of a hit that was neither dodged nor prevented.</summary>
    private const int MinDamage = 10;

    /// <summary>Share of ordinary damage that an element shield lets through.</summary>
    private const float ShieldLeak = 0.1f;

    /// <summary>Share that remains of element damage where its element is weak.</summary>
    private const float WeakElement = 0.4f;

    /// <summary>
    /// Most by which a lack of accuracy adds to the chance to dodge, per mille. Blinded attackers would otherwise never hit a target that dodges now and then.
    /// </summary>
    private const int MaxBlindness = 400;

    /// <summary>Chance per mille that a hit heals an attacker with life steal.</summary>
    private const int LifeStealChance = 50;

    /// <summary>Resolves a hit from the dodge roll to the death of the target. Damage below 0 heals.</summary>
    /// <param name="targetIdent">Unit that is hit.</param>
    /// <param name="attackerIdent">Unit that hits.</param>
    /// <param name="damage">Damage before all bonuses and reductions.</param>
    /// <param name="result">Kind of number to show, unless the hit is critical.</param>
    /// <param name="attackType">Kind of attack, to which some buffs react.</param>
    /// <param name="element">Element of the additional element damage.</param>
    /// <param name="ratio">Share of the damage that the attack does, per mille.</param>
    /// <param name="elementRatio">Share of the attacker's element damage that the attack does, per mille.</param>
    /// <param name="bulletIdent">Id of the bullet's definition; 0 for none.</param>
    /// <returns>False when the target has dodged or cannot be hurt.</returns>
    public static bool ResolveHit(
        int targetIdent, int attackerIdent, int damage, ECombatResult result, EAttackType attackType,
        EElementType element, int ratio, int elementRatio, int bulletIdent)
    {
        if (damage == 0 || Find(targetIdent) is not { IsDead: false } target || Find(attackerIdent) is not { } attacker) return true;
        if (damage < 0)
        {
            ChangeHealth(target, -damage);
            FinishHit(target, attacker, damage, result, attackType, bulletIdent);
            return true;
        }
        if (TryRepel(target, attacker)) return false;

        attacker.RaiseBeforeGiveDamage(ref damage, ref result, attackType, bulletIdent, target);
        target.RaiseBeforeTakeDamage(ref damage, ref result, attackType, bulletIdent, attacker);
        var dodge = target.GetAttribute(EPA.Dodge);
        var dodgeChance = (1000 - attacker.GetAttribute(EPA.Hit)) * dodge / 1000;
        if (Roll(Math.Min(dodgeChance, dodge + MaxBlindness)))
        {
            target.OnStruck(attacker, value: 0, ECombatResult.DODGE);
            target.RaiseDodge();
            return false;
        }
        var criticalChance = (1000 - target.GetAttribute(EPA.CriticalResistanceProbability)) * attacker.GetAttribute(EPA.CriticalProbability) / 1000;
        if (Roll(criticalChance))
        {
            damage = ApplyRatio(damage, attacker.GetAttribute(EPA.CriticalDamage) - target.GetAttribute(EPA.Tenacity));
            result = ECombatResult.CRITICAL;
        }
        // DamageReductionCoefficient weakens the attacker's own hits, ReductionCoefficient those that the target takes.
        damage = ApplyRatio(damage - target.GetAttribute(EPA.Defense), -attacker.GetAttribute(EPA.DamageReductionCoefficient));
        var reduction = (1000 - attacker.GetAttribute(EPA.ReductionBreakCoefficient)) * target.GetAttribute(EPA.ReductionCoefficient) / 1000;
        damage = ApplyRatio(damage, -reduction);

        ApplyElementDamage(target, attacker, Num.Round(elementRatio * attacker.GetAttribute(DamageOf(element)) * 0.001f), element);
        // The element damage may just have set off a card that makes the target invulnerable: then the rest of the hit does nothing.
        if (BattleLogic.HasEffect(target, EBuffEffectType.God)) return false;
        damage = Num.Round(ratio * 0.001f * damage);
        if (target.GetAttribute(EPA.CurrentElementShield) > 0) damage = Num.Round(damage * ShieldLeak);
        damage = Math.Max(damage, MinDamage);
        AbsorbDamage(target, attacker, ref damage);

        StealLife(attacker, target, damage);
        attacker.RaiseAfterGiveDamage(ref damage, ref result, attackType, bulletIdent, target);
        target.RaiseAfterTakeDamage(ref damage, ref result, attackType, bulletIdent, attacker);
        FinishHit(target, attacker, damage, result, attackType, bulletIdent);
        // If this hit has set off a card that makes the target invulnerable, the target must not be thrown back any more.
        return !BattleLogic.HasEffect(target, EBuffEffectType.God);
    }

    /// <summary>Does element damage. An element shield takes all of it.</summary>
    public static void ApplyElementDamage(int targetIdent, int attackerIdent, int amount, EElementType element)
    {
        if (Find(targetIdent) is not { IsDead: false } target || Find(attackerIdent) is not { } attacker) return;
        ApplyElementDamage(target, attacker, amount, element);
        FinishHit(target, attacker, value: 0, ECombatResult.NONE, EAttackType.NONE, bulletIdent: 0);
    }

    /// <summary>Does fixed damage, without dodging, defence or critical hits. An amount below 0 heals the target, or adds to its shield.</summary>
    public static void ApplyDamage(int targetIdent, int attackerIdent, int amount, ECombatResult result)
    {
        if (amount == 0 || Find(targetIdent) is not { IsDead: false } target || Find(attackerIdent) is not { } attacker) return;
        if (amount > 0)
        {
            if (TryRepel(target, attacker)) return;
            AbsorbDamage(target, attacker, ref amount);
        }
        else if (result == ECombatResult.SHIELD) AddShield(target, -amount);
        else ChangeHealth(target, -amount);
        FinishHit(target, attacker, amount, result, EAttackType.NONE, bulletIdent: 0);
    }

    /// <summary>Takes damage from the shield first, then from the health.</summary>
    public static void AbsorbDamage(BattleEntity target, BattleEntity attacker, ref int damage)
    {
        if (target.IsDead) return;
        var shield = target.GetAttribute(EPA.CurrentShield);
        if (shield > 0)
        {
            AddShield(target, -damage);
            damage = Math.Max(damage - shield, 0);
            if (damage == 0) return;
        }
        // The card saves its unit from a deadly blow, which is known only here.
        if (damage >= target.GetAttribute(EPA.CurrentHealth) && target.Buffs?.FindBuff(CardIds.SavedByTheWind) is { } wind)
        {
            wind.Spend();
            target.OnStruck(attacker, value: 0, ECombatResult.GOD);
            damage = 0;
            return;
        }
        var isSpared = GameLevel.Instance?.OnDamage(target, attacker, damage) == false;
        if (!isSpared) ChangeHealth(target, -damage);
    }

    private static void ApplyElementDamage(BattleEntity target, BattleEntity attacker, int amount, EElementType element)
    {
        if (amount == 0 || target.IsDead || TryRepel(target, attacker) || element is < EElementType.NONE or > EElementType.WIND) return;
        var shield = target.GetAttribute(EPA.CurrentElementShield);
        if (element == EElementType.NONE)
        {
            // Hits without an element only wear down element shields.
            if (shield > 0) AddElementShield(target, -Num.Round(amount * WeakElement));
            return;
        }

        var kind = element - EElementType.FIRE;
        var damage = ApplyRatio(amount, attacker.GetAttribute(EPA.FireProficient + kind) - target.GetAttribute(EPA.FireResistance + kind));
        if (damage < 1) return;
        if (shield > 0)
        {
            // Only the target's own element wears the shield down quickly.
            if (target.UnitConfig?.Element != (int)element) damage = Num.Round(damage * WeakElement);
            AddElementShield(target, -damage);
        }
        else
        {
            // Fire does less damage to health than the other elements.
            if (element == EElementType.FIRE) damage = Num.Round(damage * WeakElement);
            AbsorbDamage(target, attacker, ref damage);
        }
        if (damage > 0) target.OnStruck(attacker, damage, ECombatResult.ELEMENT_FIRE + kind);
    }

    private static void StealLife(BattleEntity attacker, BattleEntity target, int damage)
    {
        var share = attacker.GetAttribute(EPA.AbsorbCoefficient);
        if (share <= 0 || !Roll(LifeStealChance)) return;
        var health = Num.Round(damage * share * 0.001f);
        if (health <= 0) return;
        ApplyDamage(attacker.ServerIdent, attacker.ServerIdent, -health, ECombatResult.VAMPIRE);
        attacker.RaiseVampire(target);
    }

    /// <summary>Notifies the target of the hit. If it has no health left, it dies, and the attacker gets the kill.</summary>
    private static void FinishHit(BattleEntity target, BattleEntity attacker, int value, ECombatResult result, EAttackType attackType, int bulletIdent)
    {
        if (value != 0 && result != ECombatResult.NONE) target.OnStruck(attacker, value, result);
        if (!target.IsDead && target.GetAttribute(EPA.CurrentHealth) < 1)
        {
            // Burning and poison do damage without a hit, and may come from another unit than the last hit.
            target.SetLastAttacker(attacker);
            target.Die();
        }
        if (!target.IsDead) return;
        // An effect of this hit may have killed the target already, and have been counted as the kill.
        if (target is CombatUnit unit && unit.ClaimKill())
        {
            // Despite their names, both methods take the victim.
            var winner = attacker.CreditedUnit;
            winner.SetKiller(target, attackType, bulletIdent);
            winner.AddKiller(target.ServerIdent);
            target.GetPreviousAttacker()?.AddAssist(target.ServerIdent);
        }
        GrantDeathRewards(target);
    }

    /// <summary>If the target cannot be hurt now, shows the player that it is immune, and returns true.</summary>
    private static bool TryRepel(BattleEntity target, BattleEntity attacker)
    {
        if (target.ActionControl is not { CanHurt: false } && !BattleLogic.HasEffect(target, EBuffEffectType.God)) return false;
        target.OnStruck(attacker, value: 0, ECombatResult.GOD);
        return true;
    }

    private static BattleEntity? Find(int ident) => EntityManager.Instance.GetEntity(ident);

    /// <summary>Rolls a computed chance per mille: 0 never succeeds. For chances in battle data use <see cref="BattleLogic.Roll"/>.</summary>
    private static bool Roll(int chance) => RandomUtil.Range(0, 1000) < chance;

    /// <summary>Returns a value raised by a ratio per mille, or lowered when the ratio is below 0.</summary>
    private static int ApplyRatio(int value, int ratio) => Num.Round((1 + ratio * 0.001f) * value);

    /// <summary>Attribute with the damage of an element. Hits without an element use that of fire, which then only wears down element shields.</summary>
    private static EPA DamageOf(EElementType element) => EPA.FireDamage + Math.Max(0, element - EElementType.FIRE);
}
