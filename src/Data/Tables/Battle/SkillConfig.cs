namespace Data;

/// <summary>A skill at a level.</summary>
[ProtoContract]
public sealed class SkillConfig
{
    /// <summary>Slots.</summary>
    public const int NormalAttack = 1, MainSkill = 2, PetSkill = 10;

    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public int Level { get; init; }
    /// <summary>Action set of the units that have it; for heroes the hero's id.</summary>
    [ProtoMember(3)] public int OwnerId { get; init; }
    /// <summary>Hero level.</summary>
    [ProtoMember(4)] public int UnlockLevel { get; init; }
    [ProtoMember(5)] public string Name { get; init; } = "";
    [ProtoMember(6)] public string Desc { get; init; } = "";
    [ProtoMember(7)] public string Icon { get; init; } = "";
    [ProtoMember(8)] public int SlotGroup { get; init; }
    /// <summary>Milliseconds.</summary>
    [ProtoMember(9)] public int Cooldown { get; init; }
    /// <summary>Next step of the chain.</summary>
    [ProtoMember(10)] public int NextSkillId { get; init; }
    /// <summary>[card, its lowest level] without which the chain ends here.</summary>
    [ProtoMember(11)] public List<int> ChainCondition { get; init; } = [];
    /// <summary>Card that the skill gives.</summary>
    [ProtoMember(12)] public int MagicId { get; init; }
    /// <summary>State of the action set.</summary>
    [ProtoMember(13)] public string ActionName { get; init; } = "";
    [ProtoMember(14)] public int ShowInDetail { get; init; }
}

public sealed class SkillConfigTable() : PairConfigTable<SkillConfig, SkillConfigTable>(row => (row.Id, row.Level))
{
    private readonly Dictionary<int, SkillSlotTable> slots = [];

    /// <summary>The skills of all units with that action set.</summary>
    public SkillSlotTable GetSlots(int actionSetId)
    {
        if (slots.TryGetValue(actionSetId, out var known)) return known;
        return slots[actionSetId] = new SkillSlotTable(GetAll().Where(row => row.OwnerId == actionSetId));
    }
}
