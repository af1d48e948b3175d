namespace Client;

/// <summary>
/// The one place where a fight changes numbers: hits, healing, shields, buffs, experience and drops. Who is no longer there is left out silently.
/// </summary>
public static partial class CombatRules
{
    /// <summary>What gets through to a unit does at least so much.</summary>
    private const int LeastDamage = 10;

    /// <summary>Per mille of the hits of a unit with life steal that heal it.</summary>
    private const int LifeStealChance = 50;

    /// <summary>A hit with everything that belongs to it; damage below 0 heals.</summary>
    /// <param name="targetIdent">Who is hit.</param>
    /// <param name="attackerIdent">By whom.</param>
    /// <param name="damage">Before anything is added or subtracted.</param>
    /// <param name="result">What is shown when nothing special happens.</param>
    /// <param name="attackType">The kind of attack, for buffs that ask for it.</param>
    /// <param name="element">Of the element damage.</param>
    /// <param name="ratio">Per mille of the damage.</param>
    /// <param name="elementRatio">Per mille of the element damage.</param>
    /// <param name="bulletIdent">The bullet's definition; 0 for none.</param>
    /// <returns>False when it has spared the target, who dodged or cannot be hurt.</returns>
    public static bool ResolveHit(
        int targetIdent, int attackerIdent, int damage, ECombatResult result, EAttackType attackType,
        EElementType element, int ratio, int elementRatio, int bulletIdent)
    {
        if (damage == 0 || Find(targetIdent) is not { IsDead: false } target || Find(attackerIdent) is not { } attacker) return true;
        if (damage < 0)
        {
            ChangeHealth(target, -damage);
            Conclude(target, attacker, damage, result, attackType, bulletIdent);
            return true;
        }
        if (IsUntouchable(target, attacker)) return false;

        attacker.RaiseBeforeGiveDamage(ref damage, ref result, attackType, bulletIdent, target);
        target.RaiseBeforeTakeDamage(ref damage, ref result, attackType, bulletIdent, attacker);
        if (Roll((1000 - attacker.GetAttribute(EPA.Hit)) * target.GetAttribute(EPA.Dodge) / 1000))
        {
            target.OnStruck(attacker, 0, ECombatResult.DODGE);
            target.RaiseDodge();
            return false;
        }
        if (Roll((1000 - target.GetAttribute(EPA.CriticalResistanceProbability)) * attacker.GetAttribute(EPA.CriticalProbability) / 1000))
        {
            damage = Grown(damage, attacker.GetAttribute(EPA.CriticalDamage) - target.GetAttribute(EPA.Tenacity));
            result = ECombatResult.CRITICAL;
        }
        damage = Grown(damage - target.GetAttribute(EPA.Defense), -attacker.GetAttribute(EPA.DamageReductionCoefficient));
        var reduction = (1000 - attacker.GetAttribute(EPA.ReductionBreakCoefficient)) * target.GetAttribute(EPA.ReductionCoefficient) / 1000;
        damage = Grown(damage, -reduction);

        if (element is >= EElementType.NONE and <= EElementType.WIND)
            ApplyElementDamage(target, attacker, Num.Round(elementRatio * attacker.GetAttribute(DamageOf(element)) * 0.001f), element);
        // The element damage may just have set off a card that makes the target invulnerable: then the rest of the hit is spared too.
        if (BattleLogic.HasEffect(target, EBuffEffectType.God)) return false;
        damage = Num.Round(ratio * 0.001f * damage);
        if (target.GetAttribute(EPA.CurrentElementShield) > 0) damage = Num.Round(damage * 0.1f);
        damage = Math.Max(damage, LeastDamage);
        AbsorbDamage(target, attacker, ref damage);

        StealLife(attacker, target, damage);
        attacker.RaiseAfterGiveDamage(ref damage, ref result, attackType, bulletIdent, target);
        target.RaiseAfterTakeDamage(ref damage, ref result, attackType, bulletIdent, attacker);
        Conclude(target, attacker, damage, result, attackType, bulletIdent);
        return !BattleLogic.HasEffect(target, EBuffEffectType.God);
    }

    /// <summary>The part of a hit that belongs to an element. An element shield takes all of it.</summary>
    public static void ApplyElementDamage(int targetIdent, int attackerIdent, int amount, EElementType element)
    {
        if (Find(targetIdent) is not { IsDead: false } target || Find(attackerIdent) is not { } attacker) return;
        ApplyElementDamage(target, attacker, amount, element);
        Conclude(target, attacker, 0, ECombatResult.NONE, EAttackType.NONE, 0);
    }

    /// <summary>A fixed damage, without dodging, defence or luck; below 0 it heals, or shields.</summary>
    public static void ApplyDamage(int targetIdent, int attackerIdent, int amount, ECombatResult result)
    {
        if (amount == 0 || Find(targetIdent) is not { IsDead: false } target || Find(attackerIdent) is not { } attacker) return;
        if (amount > 0)
        {
            if (IsUntouchable(target, attacker)) return;
            AbsorbDamage(target, attacker, ref amount);
        }
        else if (result == ECombatResult.SHIELD) AddShield(target, -amount);
        else ChangeHealth(target, -amount);
        Conclude(target, attacker, amount, result, EAttackType.NONE, 0);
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
        // The card saves from a deadly blow, which is known only here. It does not help units without health, which are being killed on purpose.
        if (target.GetAttribute(EPA.CurrentHealth) is > 0 and var health && damage >= health && target.Buffs?.FindBuff(CardIds.SavedByTheWind) is { } wind)
        {
            wind.Spend();
            target.OnStruck(attacker, 0, ECombatResult.GOD);
            damage = 0;
            return;
        }
        if (GameLevel.Instance is not { } level || level.OnDamage(target, attacker, damage)) ChangeHealth(target, -damage);
    }

    private static void ApplyElementDamage(BattleEntity target, BattleEntity attacker, int amount, EElementType element)
    {
        if (amount == 0 || target.IsDead || IsUntouchable(target, attacker) || element is < EElementType.NONE or > EElementType.WIND) return;
        var shield = target.GetAttribute(EPA.CurrentElementShield);
        if (element == EElementType.NONE)
        {
            if (shield > 0) AddElementShield(target, -Num.Round(amount * 0.4f));
            return;
        }

        var kind = element - EElementType.FIRE;
        var damage = Grown(amount, attacker.GetAttribute(EPA.FireProficient + kind) - target.GetAttribute(EPA.FireResistance + kind));
        if (damage < 1) return;
        if (shield > 0)
        {
            // Only its own element wears a shield down quickly.
            if (target.UnitConfig?.Element != (int)element) damage = Num.Round(damage * 0.4f);
            AddElementShield(target, -damage);
        }
        else
        {
            if (element == EElementType.FIRE) damage = Num.Round(damage * 0.4f);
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

    /// <summary>Tells the target what happened to it, and sees to its death.</summary>
    private static void Conclude(BattleEntity target, BattleEntity attacker, int value, ECombatResult result, EAttackType attackType, int bulletIdent)
    {
        if (value != 0 && result != ECombatResult.NONE) target.OnStruck(attacker, value, result);
        if (!target.IsDead && target.GetAttribute(EPA.CurrentHealth) < 1) target.Die();
        if (!target.IsDead) return;
        // Something that this hit set off may have killed it already, and paid for it.
        if (target is CombatUnit unit && unit.ClaimKill())
        {
            attacker.SetKiller(target, attackType, bulletIdent);
            attacker.AddKiller(target.ServerIdent);
            target.GetPreviousAttacker()?.AddAssist(target.ServerIdent);
        }
        GrantDeathRewards(target);
    }

    private static bool IsUntouchable(BattleEntity target, BattleEntity attacker)
    {
        if (target.ActionControl is not { CanHurt: false } && !BattleLogic.HasEffect(target, EBuffEffectType.God)) return false;
        target.OnStruck(attacker, 0, ECombatResult.GOD);
        return true;
    }

    private static BattleEntity? Find(int ident) => EntityManager.Instance.GetEntity(ident);

    /// <summary>A computed chance per mille: 0 never comes true. For chances in battle data see <see cref="BattleLogic.Roll"/>.</summary>
    private static bool Roll(int chance) => RandomUtil.Range(0, 1000) < chance;

    /// <summary>So much per mille more, or less.</summary>
    private static int Grown(int value, int ratio) => Num.Round((1 + ratio * 0.001f) * value);

    /// <summary>Hits without an element wear element shields down with fire.</summary>
    private static EPA DamageOf(EElementType element) => EPA.FireDamage + Math.Max(0, element - EElementType.FIRE);
}
