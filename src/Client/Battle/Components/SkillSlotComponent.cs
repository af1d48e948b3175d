namespace Client;

/// <summary>The skills of a unit and their cooldowns.</summary>
public sealed class SkillSlotComponent : EntityComponent
{
    public SkillConfig? CurrentSkill { get; private set; }
}
