namespace Client;

/// <summary>A skill on the page of its hero, with name and description.</summary>
public sealed class HeroSkillItem : UISkillItem
{
    public UIText TextName = null!, TextDesc = null!;

    public override SkillConfig? SkillConfig
    {
        get => base.SkillConfig;
        set
        {
            base.SkillConfig = value;
            // The description of level 1 explains the skill. Those of later levels only say what is new.
            var first = value is null ? null : SkillConfigTable.Instance.GetFirst(value.Id);
            TextName.Key = first?.Name;
            TextDesc.Key = first?.Desc;
        }
    }
}
