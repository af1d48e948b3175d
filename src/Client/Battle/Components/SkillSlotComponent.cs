namespace Client;

/// <summary>The skills of a unit with their cooldowns and combos. All skills of a group share one cooldown.</summary>
public sealed class SkillSlotComponent : EntityComponent
{
    /// <summary>Time at which a skill of each group was last cast, in milliseconds since the level started.</summary>
    private readonly Dictionary<int, int> lastCastTimes = [];

    /// <summary>Id of the skill that was last cast in each group. A combo continues from there.</summary>
    private readonly Dictionary<int, int> lastSkills = [];

    /// <summary>Null while the unit waits in its pool.</summary>
    public SkillSlotTable? Slots { get; private set; }

    /// <summary>The skill that was cast last.</summary>
    public SkillConfig? CurrentSkill { get; private set; }

    public override void Attach(BattleEntity owner)
    {
        base.Attach(owner);
        Slots = SkillConfigTable.Instance.GetSlots(owner.UnitConfig?.ActionSetId ?? 0);
        // A unit that appears during the fight has to wait for its first attack.
        foreach (var slot in Slots.Slots) lastCastTimes[slot.Group] = NetworkFacade.NowMs;
    }

    public override void Detach()
    {
        Slots = null;
        CurrentSkill = null;
        lastCastTimes.Clear();
        lastSkills.Clear();
        base.Detach();
    }

    public bool IsSkillReady(int skillId)
    {
        if (Owner is not { IsDead: false } owner || Slots?.FindBySkillId(skillId) is not { Config: { } skill }) return false;
        if (skill.SlotGroup == SkillConfig.NormalAttack && owner.ActionControl is not { CanAttack: true }) return false;
        var cooldown = Num.Round(1 / (owner.GetAttribute(EPA.AttackSpeed) * 0.001f) * skill.Cooldown);
        return RandomUtil.IsIntervalElapsed(NetworkFacade.NowMs, lastCastTimes.GetValueOrDefault(skill.SlotGroup), cooldown);
    }

    public bool CanCastSlot(int group) => Slots?.FindByGroup(group) is { } slot && IsSkillReady(slot.ConfigId);

    public bool CastSlot(int group) => Slots?.FindByGroup(group) is { } slot && CastSkill(slot.ConfigId);

    public bool TryCastNormalAttack() => CastSlot(SkillConfig.NormalAttack);

    public bool TryCastGroupTwoSkill() => CastSlot(SkillConfig.MainSkill);

    /// <summary>Casts the skill, or the next one of the combo that is running in its group. Returns false if that skill is not ready.</summary>
    public bool CastSkill(int skillId)
    {
        if (FirstLevelOf(skillId) is not { } skill) return false;
        var group = skill.SlotGroup;
        if (lastSkills.TryGetValue(group, out var lastId))
        {
            if (FirstLevelOf(lastId) is { NextSkillId: > 0 } last && CanContinueCombo(last))
            {
                if (FirstLevelOf(last.NextSkillId) is not { } next) return false;
                skill = next;
            }
            else
            {
                lastSkills.Remove(group);
            }
        }
        if (!IsSkillReady(skill.Id)) return false;
        lastSkills[group] = skill.Id;
        lastCastTimes[skill.SlotGroup] = NetworkFacade.NowMs;
        CurrentSkill = skill;
        Owner!.RaiseSkill();
        return true;
    }

    private static SkillConfig? FirstLevelOf(int skillId) => SkillConfigTable.Instance.GetFirst(skillId);

    /// <summary>Whether the combo can continue after this skill. For some combos, a hero needs a card of at least a certain level.</summary>
    private bool CanContinueCombo(SkillConfig last) =>
        last.ChainCondition is not [var card, var level, ..] || Owner?.BattleCards is not { } cards || cards.GetCardLevel(card) >= level;
}
