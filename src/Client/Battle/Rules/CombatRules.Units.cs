/*
 * Changes the health, shields, buffs, level and life state of units, which callers mostly name by
 * id. The public methods look the unit up with Find and do nothing if it is gone; the private
 * overloads of ChangeHealth and AddShield take the unit itself and also serve the hit rules.
 * Health and both shields pass through AddClamped, so they stay between 0 and their maximum.
 * AddBuff checks everything that can refuse a buff before it touches the unit, and a static depth
 * counter limits buffs that set off others.
 */
namespace Client;

// Health, shields, life and death of a unit, its buffs and its experience.
public static partial class CombatRules
{
    /// <summary>Deepest nesting of buffs that give further buffs. Ends endless recursion.</summary>
    private const int MaxNestedBuffs = 16;

    /// <summary>
    /// Number of AddBuff calls now in progress, shared by all units.
    /// </summary>
    private static int nestedBuffs;

    public static void ChangeHealth(int ident, int change)
    {
        if (Find(ident) is { } unit) ChangeHealth(unit, change);
    }

    public static void AddShield(int ident, int change)
    {
        if (Find(ident) is { } unit) AddShield(unit, change);
    }

    public static void AddElementShield(BattleEntity unit, int change) =>
        unit.SetCurrentElementShield(AddClamped(unit.GetAttribute(EPA.CurrentElementShield), change, unit.GetAttribute(EPA.ElementShield)));

    public static void KillUnit(int ident)
    {
        if (Find(ident) is { IsDead: false } unit) unit.Die();
    }

    /// <summary>
    /// Revive has to come first, because ChangeHealth ignores dead units. The refill counts as
    /// healing: with a RevertHealthCoefficient of -300 it adds only 70% of the maximum health.
    /// </summary>
    public static void ReviveUnit(int ident)
    {
        if (Find(ident) is not { } unit) return;
        unit.Revive();
        ChangeHealth(unit, unit.GetAttribute(EPA.Health));
        AddElementShield(unit, unit.GetAttribute(EPA.ElementShield));
    }

    /// <summary>Gives a unit a buff, unless it is immune or the chance of the buff fails. A running buff starts again, at the sum of both levels if that level exists.</summary>
    public static void AddBuff(int targetIdent, int buffId, int level, int sourceIdent, bool skipDead)
    {
        if (Find(targetIdent) is not { Buffs: { } buffs } target || (skipDead && target.IsDead) || Find(sourceIdent) is not { } source) return;
        if (nestedBuffs >= MaxNestedBuffs || IsImmune(target.UnitConfig, buffId)) return;
        if (BuffConfigTable.Instance.Get(buffId, level) is not { } row) return;
        if (BattleDataLoader.Instance.GetLogicDefinition(buffId, level) is not { } logic) return;
        foreach (var condition in logic.TriggerConditions)
        {
            if (condition is ProbabilityTriggerCondition chance && !BattleLogic.Roll(chance.Value)) return;
        }

        // With level 2 running and level 1 added, level 3 is used if it has a row; otherwise level
        // 2 restarts, even if the added level was higher.
        if (row.StackMode == BuffConfig.Restart && buffs.FindBuff(buffId)?.Config.Level is { } runningLevel)
            level = BuffConfigTable.Instance.Get(buffId, level + runningLevel) is null ? runningLevel : level + runningLevel;
        nestedBuffs++;
        try
        {
            buffs.AddBuff(buffId, level, sourceIdent);
            // Runs while the counter is still raised, so buffs that listeners add in response
            // count as nested too.
            NotifySource(source, target, (EBuffEffectType)row.EffectType);
        }
        finally
        {
            nestedBuffs--;
        }
    }

    public static void RemoveBuff(int ident, int buffId) => Find(ident)?.Buffs?.EndBuff(buffId);

    /// <summary>Adds experience. A call raises the unit by one level at most; the rest counts for the next level.</summary>
    public static void AddExp(int ident, int amount, bool skipDead)
    {
        if (Find(ident) is not { UnitConfig: { } hero } unit || (skipDead && unit.IsDead)) return;
        var levels = HeroLevelAttribTable.Instance;
        var exp = unit.GetAttribute(EPA.CurrentExp) + ApplyRatio(amount, unit.GetAttribute(EPA.RevertExpCoefficient));
        if (levels.Get(hero.Id, unit.Level) is { } level && exp >= level.ExpToNextLevel && levels.Get(hero.Id, unit.Level + 1) is not null)
        {
            unit.SetLevel(unit.Level + 1);
            exp -= level.ExpToNextLevel;
        }
        // Reads the level again after a possible raise. At the top level, which has no next row,
        // experience is kept at 0.
        unit.SetExp(levels.Get(hero.Id, unit.Level + 1) is null ? 0 : exp);
    }

    private static void ChangeHealth(BattleEntity unit, int change)
    {
        if (unit.IsDead) return;
        // Only healing is scaled; damage arrives here with its reductions already applied.
        if (change > 0) change = ApplyRatio(change, unit.GetAttribute(EPA.RevertHealthCoefficient));
        unit.SetCurrentHealth(AddClamped(unit.GetAttribute(EPA.CurrentHealth), change, unit.GetAttribute(EPA.Health)));
    }

    private static void AddShield(BattleEntity unit, int change)
    {
        // The limit is the maximum health, as this shield has no maximum of its own.
        unit.SetCurrentShield(AddClamped(unit.GetAttribute(EPA.CurrentShield), change, unit.GetAttribute(EPA.Health)));
        if (change > 0) unit.RaiseShield(unit);
    }

    /// <summary>
    /// Adds as long, so that a huge change cannot overflow: 80 + 50 with a maximum of 100 gives
    /// 100, and 80 - 200 gives 0.
    /// </summary>
    private static int AddClamped(int value, int change, int max) => (int)Math.Max(0, Math.Min((long)value + change, max));

    private static bool IsImmune(UnitConfig? unit, int buffId) => unit?.BuffImmunity switch
    {
        UnitConfig.ImmuneToAll => true,
        UnitConfig.ImmuneToOthers => !unit.BuffWhitelist.Contains(buffId),
        _ => false,
    };

    private static void NotifySource(BattleEntity source, BattleEntity target, EBuffEffectType effect)
    {
        switch (effect)
        {
            case EBuffEffectType.SlowDown:
                source.RaiseSlowDown(target);
                break;
            case EBuffEffectType.Burn:
                source.RaiseBurn(target);
                break;
            case EBuffEffectType.Blind:
                source.RaiseBlind(target);
                break;
            case EBuffEffectType.Weak:
                source.RaiseWeak(target);
                break;
            case EBuffEffectType.Freeze:
                source.RaiseFreeze(target);
                break;
        }
    }
}
