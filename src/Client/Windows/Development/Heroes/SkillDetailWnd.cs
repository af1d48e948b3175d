namespace Client;

/// <summary>Lists what a skill gains at each level, and which hero level that takes.</summary>
public sealed class SkillDetailWnd : WindowComponent
{
    public UISkillItem SkillItem = null!;
    public UIText TextName = null!, TextDesc = null!, AttribItem = null!;

    /// <param name="item">The cell that was tapped.</param>
    public void Bind(UISkillItem item)
    {
        if (item.SkillConfig is not { } skill) return;
        var texts = LanguageManager.Instance;
        TextName.Text = texts.GetValue(skill.Name);
        // The description of level 1 explains the skill. Those of later levels only say what is new.
        TextDesc.Text = texts.GetValue(SkillConfigTable.Instance.GetFirst(skill.Id)?.Desc);
        SkillItem.Tone = item.Tone;
        SkillItem.Icon = skill.Icon;
        SkillItem.LockLv = item.LockLv;
        SkillItem.StarLv = item.StarLv;
        var heroLevel = item.Item?.EquipExt.Level ?? 0;
        var steps = SkillConfigTable.Instance.GetAll().Where(row => row.ShowInDetail != 0 && (row.OwnerId, row.SlotGroup) == (skill.OwnerId, skill.SlotGroup));
        AttribItem.Fill(steps, (line, step) =>
        {
            var isOpen = heroLevel >= step.UnlockLevel;
            var desc = texts.GetValue(step.Desc);
            line.Picture = isOpen ? "check:green" : "plain-padlock:steel";
            line.Text = isOpen ? desc : texts.LanguageFormat("skill.locked", desc, step.UnlockLevel);
        });
    }
}
