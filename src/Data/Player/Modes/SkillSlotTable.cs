namespace Data;

/// <summary>What a kind of unit can cast. All units of the kind share it.</summary>
public sealed class SkillSlotTable
{
    /// <param name="skills">Of a skill with several rows the last one counts.</param>
    public SkillSlotTable(IEnumerable<SkillConfig> skills)
    {
        Slots = [.. skills.GroupBy(skill => skill.Id, (id, levels) => new SkillSlotData(id, levels.Last().Level, levels.Last().SlotGroup))];
        foreach (var slot in Slots) slot.BindRow();
    }

    public SkillSlotData[] Slots { get; }

    /// <summary>The first one of the group; usually there is one.</summary>
    public SkillSlotData? FindByGroup(int group)
    {
        foreach (var slot in Slots)
        {
            if (slot.Group == group) return slot;
        }
        return null;
    }

    public SkillSlotData? FindBySkillId(int skillId)
    {
        foreach (var slot in Slots)
        {
            if (slot.ConfigId == skillId) return slot;
        }
        return null;
    }
}
