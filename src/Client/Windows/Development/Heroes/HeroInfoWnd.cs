/*
 * Fills the dialog once from a hero's item row, and keeps no state of its own. Bind takes the
 * texts from language keys built on the row's name, the element from the unit table, and two
 * skills from the skill table. The private Show writes one skill into the widgets it is given.
 */
namespace Client;

/// <summary>Introduces a hero: his story and his skills.</summary>
public sealed class HeroInfoWnd : WindowComponent
{
    public UIText TextName = null!, TextTitle = null!, TextInfo = null!, TextDesc = null!;
    public UIText TextSkillAName = null!, TextSkillADesc = null!, TextSkillBName = null!, TextSkillBDesc = null!;
    public UIImage ImageIcon = null!, ImageElement = null!, ImageSkillA = null!, ImageSkillB = null!;
    public UIElement Root = null!;

    public override EWindowOrder OrderLayer => EWindowOrder.Message;

    public void Bind(ItemConfig itemConfig)
    {
        var texts = LanguageManager.Instance;
        TextName.Text = texts.GetValue(itemConfig.Name);
        TextTitle.Text = texts.GetValue($"{itemConfig.Name}.t");
        TextInfo.Text = UI.Unescape(texts.GetValue($"{itemConfig.Name}.says"));
        TextDesc.Text = UI.Unescape(texts.GetValue(itemConfig.Desc));
        ImageIcon.Load($"icon/show/{itemConfig.Id}");
        if (UnitConfigTable.Instance.Get(itemConfig.Id) is { } unit)
        {
            Root.Tone = QualityColors.GetElementTone(unit.Element);
            ImageElement.Load($"icon/element/{unit.Element}");
        }
        foreach (var skill in SkillConfigTable.Instance.GetAll())
        {
            // The table has a row for each level of a skill; only the first level is described
            // here.
            if (skill.OwnerId != itemConfig.Id || skill.Level != 1) continue;
            // If several rows match the slot, each overwrites the one before, so the last in table
            // order stays visible.
            if (skill.SlotGroup == SkillConfig.NormalAttack) Show(skill, ImageSkillA, TextSkillAName, TextSkillADesc);
            if (skill.SlotGroup == SkillConfig.MainSkill) Show(skill, ImageSkillB, TextSkillBName, TextSkillBDesc);
        }
    }

    private static void Show(SkillConfig skill, UIImage icon, UIText name, UIText desc)
    {
        icon.Load(skill.Icon);
        name.Text = LanguageManager.Instance.GetValue(skill.Name);
        desc.Text = LanguageManager.Instance.GetValue(skill.Desc);
    }
}
