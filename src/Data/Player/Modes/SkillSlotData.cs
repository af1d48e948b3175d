namespace Data;

/// <summary>A skill in one of a unit's slots.</summary>
[ProtoContract]
public sealed class SkillSlotData
{
    public SkillSlotData() { }

    public SkillSlotData(int configId, int level, int group) => (ConfigId, Level, Group) = (configId, level, group);

    [ProtoMember(1)] public int ConfigId { get; set; }
    [ProtoMember(2)] public int Level { get; set; }
    [ProtoMember(3)] public int Group { get; set; }

    public SkillConfig? Config { get; private set; }

    public void BindRow() => Config = SkillConfigTable.Instance.Get(ConfigId, Level);
}
