namespace Client;

/// <summary>The skills of a unit with their cooldowns and combos. All skills of a group share one cooldown.</summary>
public sealed class SkillSlotComponent : EntityComponent
{
    private readonly Dictionary<int, int> lastCastTimes = [];

    /// <summary>The skill that was cast last in each group with a running combo.</summary>
    private readonly Dictionary<int, int> comboSkills = [];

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
        comboSkills.Clear();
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

    /// <summary>Casts the skill, or the next one of the combo that is running in its group. Returns false when that is not ready.</summary>
    public bool CastSkill(int skillId)
    {
        if (FirstLevelOf(skillId) is not { } skill) return false;
        var group = skill.SlotGroup;
        if (comboSkills.TryGetValue(group, out var last))
        {
            if (FirstLevelOf(last) is { NextSkillId: > 0 } link && HasCardFor(link))
            {
                if (FirstLevelOf(link.NextSkillId) is not { } next) return false;
                skill = next;
            }
            else
            {
                comboSkills.Remove(group);
            }
        }
        if (!IsSkillReady(skill.Id)) return false;
        comboSkills[group] = skill.Id;
        lastCastTimes[skill.SlotGroup] = NetworkFacade.NowMs;
        CurrentSkill = skill;
        Owner!.RaiseSkill();
        return true;
    }

    private static SkillConfig? FirstLevelOf(int skillId) => SkillConfigTable.Instance.Get(skillId, 1);

    /// <summary>Whether the combo may go on. Some need a card, at a certain level or higher.</summary>
    private bool HasCardFor(SkillConfig link) =>
        link.ChainCondition is not [var card, var level, ..] || Owner?.BattleCards is not { } cards || cards.GetCardLevel(card) >= level;
}
