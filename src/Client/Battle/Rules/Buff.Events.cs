using static Data.CardIds;

namespace Client;

/// <summary>The events to which a buff reacts, and the cards whose effects are written in code. The values of the buff are their parameters.</summary>
public sealed partial class Buff
{
    /// <summary>Percentage of health from which on a victim counts as not wounded yet.</summary>
    private const int FreshHealth = 90;

    /// <summary>Critical chance that the buff has added for the current attack only, per mille.</summary>
    private int addedCritical;

    /// <summary>Whether the buff reacts to events. Stopped buffs do not, except those that take effect once, which count as stopped from the start.</summary>
    private bool IsListening => !IsStopped || !IsKept;

    /// <summary>Uses up a buff that saves its unit from death: the unit gets another buff, and this one ends.</summary>
    public void Spend()
    {
        GiveNextBuff(owner);
        component.EndBuff(Config.Id);
    }

    private bool HasCodedEffect(EntityEvent id) => id switch
    {
        EntityEvent.ActionOnBeforeGiveDamage =>
            Config.Id is Heat or Venom or SaltInTheWound or Brittle or KeenEye or QuickWit or GiantHunter or FirstBite or Thunderstroke
            || Config.DamageBonusRule.Count > 0,
        EntityEvent.ActionOnAfterGiveDamage => Config.Id is KeenEye or QuickWit,
        EntityEvent.ActionOnSlowDown => Config.Id is Tailwind,
        EntityEvent.ActionOnFreeze => Config.Id is ColdBones,
        EntityEvent.ActionOnBurn => Config.Id is CausticSmoke or WarmHands,
        _ => false,
    };

    /// <summary>Creates a handler for each event to which buffs react, with a mask of the rule events that it raises; 0 if only coded effects need it.</summary>
    private (EntityEvent, IEventHandler, int)[] CreateListeners()
    {
        return
        [
            (EntityEvent.ActionOnBeforeGiveDamage, new EventHandlerRef(BeforeGiveDamage), MaskOf(ELogicBuffEventType.BeforeGiveDamage)),
            (EntityEvent.ActionOnAfterGiveDamage, new EventHandlerRef(AfterGiveDamage),
                MaskOf(ELogicBuffEventType.AfterGiveDamage, ELogicBuffEventType.AfterGiveDamageCritical)),
            (EntityEvent.ActionOnBeforeTakeDamage,
                new EventHandlerRef((ref _, ref _, type, bullet, _) => RaiseIfListening(ELogicBuffEventType.BeforeTakeDamage, type, bullet)),
                MaskOf(ELogicBuffEventType.BeforeTakeDamage)),
            (EntityEvent.ActionOnAfterTakeDamage, new EventHandlerRef(AfterTakeDamage),
                MaskOf(ELogicBuffEventType.AfterTakeDamage, ELogicBuffEventType.AfterTakeDamageCritical)),
            (EntityEvent.ActionOnKiller, new EventHandler3((_, type, bullet) => RaiseIfListening(ELogicBuffEventType.Killer, type, bullet)),
                MaskOf(ELogicBuffEventType.Killer)),
            (EntityEvent.ActionOnShield, new EventHandler1<BattleEntity>(_ => RaiseIfListening(ELogicBuffEventType.AddShield)),
                MaskOf(ELogicBuffEventType.AddShield)),
            (EntityEvent.ActionOnSlowDown, new EventHandler1<BattleEntity>(_ => GiveNextBuff(owner)), 0),
            (EntityEvent.ActionOnFreeze, new EventHandler1<BattleEntity>(GiveNextBuff), 0),
            (EntityEvent.ActionOnBurn, new EventHandler1<BattleEntity>(burned => GiveNextBuff(Config.Id == CausticSmoke ? burned : owner)), 0),
            Plain(EntityEvent.ActionOnDead, ELogicBuffEventType.Dead),
            Plain(EntityEvent.ActionOnRevive, ELogicBuffEventType.Revive),
            Plain(EntityEvent.ActionChangeLevel, ELogicBuffEventType.ChangeLevel),
            Plain(EntityEvent.ActionOnChangeActionState, ELogicBuffEventType.ChangeActionState),
            Plain(EntityEvent.ActionOnPickup, ELogicBuffEventType.Pickup),
            Plain(EntityEvent.ActionOnSprint, ELogicBuffEventType.Sprint),
            Plain(EntityEvent.ActionOnDodge, ELogicBuffEventType.Dodge),
            (EntityEvent.ActionOnSkill, new EventHandler(OnSkillUsed), MaskOf(ELogicBuffEventType.UseSkill)),
        ];

        (EntityEvent, IEventHandler, int) Plain(EntityEvent id, ELogicBuffEventType type) => (id, new EventHandler(() => RaiseIfListening(type)), MaskOf(type));

        static int MaskOf(params ReadOnlySpan<ELogicBuffEventType> types)
        {
            var mask = 0;
            foreach (var type in types) mask = RandomUtil.SetBit(mask, (int)type);
            return mask;
        }
    }

    private void RaiseIfListening(ELogicBuffEventType type, EAttackType attackType = EAttackType.NONE, int bulletIdent = 0)
    {
        if (IsListening) Raise(type, attackType, bulletIdent);
    }

    /// <summary>Reacts to skills, to which the normal attack does not belong.</summary>
    private void OnSkillUsed()
    {
        if (owner.SkillSlots?.CurrentSkill?.SlotGroup > SkillConfig.NormalAttack) RaiseIfListening(ELogicBuffEventType.UseSkill);
    }

    private void BeforeGiveDamage(ref int value, ref ECombatResult result, EAttackType type, int bulletIdent, BattleEntity victim)
    {
        if (!IsListening) return;
        StrengthenHit(ref value, ref result, type, victim);
        (int Ratio, int Extra) bonus = Config.DamageBonusRule switch
        {
            [BuffConfig.OfBullet, var bullet, var ratio, var extra, ..] when bulletIdent == bullet => (ratio, extra),
            [BuffConfig.OfAttacks, var ratio, var extra, ..] when type == EAttackType.Attack => (ratio, extra),
            [BuffConfig.OfSkills, var ratio, var extra, ..] when type == EAttackType.Skill => (ratio, extra),
            _ => default,
        };
        value += (int)((long)value * bonus.Ratio / 1000) + bonus.Extra;
        Raise(ELogicBuffEventType.BeforeGiveDamage, type, bulletIdent);
    }

    private void StrengthenHit(ref int value, ref ECombatResult result, EAttackType type, BattleEntity victim)
    {
        var (ratio, flat) = Config.ChangeAt(0);
        var isNormal = type == EAttackType.Attack;
        switch (Config.Id)
        {
            case Heat or Venom when isNormal:
            case SaltInTheWound when isNormal && (Suffers(EBuffEffectType.Poison) || Suffers(EBuffEffectType.Burn) || Suffers(EBuffEffectType.Freeze)):
            case Brittle when Suffers(EBuffEffectType.Freeze):
                value = Num.Round((1 + ratio * 0.001f) * value);
                break;
            case GiantHunter when victim.IsElite || victim.IsBoss:
            case FirstBite when !victim.IsDead && PercentageOfHealth(victim) >= FreshHealth:
                // The tables give these buffs the same ratio on every level, so it is multiplied by the level here.
                value = Num.Round((1 + ratio * 0.001f * Config.Level) * value);
                break;
            case KeenEye or QuickWit:
                RemoveCritical();
                if (isNormal) AddCritical(flat);
                break;
            // The values of this buff are a chance per mille and a factor.
            case Thunderstroke when RandomUtil.Range(0, 1000) < flat:
                value *= Config.ChangeAt(1).Value;
                result = ECombatResult.CRITICAL;
                break;
        }

        bool Suffers(EBuffEffectType effect) => BattleLogic.HasEffect(victim, effect);
    }

    private void AfterGiveDamage(ref int value, ref ECombatResult result, EAttackType type, int bulletIdent, BattleEntity victim)
    {
        if (!IsListening) return;
        RemoveCritical();
        Raise(ELogicBuffEventType.AfterGiveDamage, type, bulletIdent);
        if (result == ECombatResult.CRITICAL) Raise(ELogicBuffEventType.AfterGiveDamageCritical, type, bulletIdent);
    }

    private void AfterTakeDamage(ref int value, ref ECombatResult result, EAttackType type, int bulletIdent, BattleEntity attacker)
    {
        if (!IsListening) return;
        Raise(ELogicBuffEventType.AfterTakeDamage, type, bulletIdent);
        if (result == ECombatResult.CRITICAL) Raise(ELogicBuffEventType.AfterTakeDamageCritical, type, bulletIdent);
    }

    /// <summary>Gives a unit another buff, whose id and level are the first two values of this one.</summary>
    private void GiveNextBuff(BattleEntity unit)
    {
        if (!IsListening) return;
        int buffIdent = Config.ChangeAt(0).Value, level = Config.ChangeAt(1).Value;
        CombatRules.AddBuff(unit.ServerIdent, buffIdent, level, owner.ServerIdent, skipDead: true);
    }

    private void AddCritical(int chance)
    {
        addedCritical = chance;
        component.ApplyAttributeEffect(EPA.CriticalProbability, ratio: 0, chance, ECombatResult.NONE, SourceIdent, removing: false);
    }

    /// <summary>Removes the critical chance that was added for an attack. If the attack was dodged, this only happens with the next one.</summary>
    private void RemoveCritical()
    {
        if (addedCritical == 0) return;
        component.ApplyAttributeEffect(EPA.CriticalProbability, ratio: 0, -addedCritical, ECombatResult.NONE, SourceIdent, removing: true);
        addedCritical = 0;
    }
}
