namespace Data;

/// <summary>One level of a skill.</summary>
[ProtoContract]
public sealed class SkillConfig
{
    /// <summary>Values of <see cref="SlotGroup"/>.</summary>
    public const int NormalAttack = 1, MainSkill = 2, PetSkill = 10;

    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public int Level { get; init; }
    /// <summary>Action set of the units that have the skill. For heroes it is the same as their id.</summary>
    [ProtoMember(3)] public int OwnerId { get; init; }
    /// <summary>Hero level at which the skill reaches this level.</summary>
    [ProtoMember(4)] public int UnlockLevel { get; init; }
    [ProtoMember(5)] public string Name { get; init; } = "";
    [ProtoMember(6)] public string Desc { get; init; } = "";
    [ProtoMember(7)] public string Icon { get; init; } = "";
    [ProtoMember(8)] public int SlotGroup { get; init; }
    /// <summary>Milliseconds.</summary>
    [ProtoMember(9)] public int Cooldown { get; init; }
    /// <summary>Skill that follows in the combo; 0: none.</summary>
    [ProtoMember(10)] public int NextSkillId { get; init; }
    /// <summary>[card, lowest level] that the hero needs to continue the combo; empty: nothing.</summary>
    [ProtoMember(11)] public List<int> ChainCondition { get; init; } = [];
    /// <summary>Card that the hero gets with the skill.</summary>
    [ProtoMember(12)] public int MagicId { get; init; }
    /// <summary>Name of the action that the unit plays, from its action set.</summary>
    [ProtoMember(13)] public string ActionName { get; init; } = "";
    [ProtoMember(14)] public int ShowInDetail { get; init; }
}

public sealed class SkillConfigTable() : PairConfigTable<SkillConfig, SkillConfigTable>(row => (row.Id, row.Level))
{
    private readonly Dictionary<int, SkillSlotTable> slots = [];

    /// <summary>Returns the skills of all units with this action set.</summary>
    public SkillSlotTable GetSlots(int actionSetId)
    {
        if (slots.TryGetValue(actionSetId, out var existing)) return existing;
        return slots[actionSetId] = new SkillSlotTable(GetAll().Where(row => row.OwnerId == actionSetId));
    }
}
