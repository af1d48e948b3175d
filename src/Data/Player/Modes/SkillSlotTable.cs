namespace Data;

/// <summary>The skills of a kind of unit. All units of that kind share the table.</summary>
public sealed class SkillSlotTable
{
    /// <param name="skills">Rows of the skills, one for each level. Of each skill the last row is used.</param>
    public SkillSlotTable(IEnumerable<SkillConfig> skills)
    {
        Slots = [.. skills.GroupBy(skill => skill.Id, (id, levels) => new SkillSlotData(id, levels.Last().Level, levels.Last().SlotGroup))];
        foreach (var slot in Slots) slot.BindRow();
    }

    public SkillSlotData[] Slots { get; }

    /// <summary>Returns the first skill of a group, which usually has only one.</summary>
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
