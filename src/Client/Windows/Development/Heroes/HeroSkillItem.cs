namespace Client;

/// <summary>A skill on the page of its hero, with what it does.</summary>
public sealed class HeroSkillItem : UISkillItem
{
    public UIText TextName = null!, TextDesc = null!;

    public override SkillConfig? SkillConfig
    {
        get => base.SkillConfig;
        set
        {
            base.SkillConfig = value;
            // Later levels only say what is added.
            var first = value is null ? null : SkillConfigTable.Instance.Get(value.Id, 1);
            TextName.Key = first?.Name;
            TextDesc.Key = first?.Desc;
        }
    }
}
