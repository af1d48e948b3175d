/*
 * Defines the task rows of four events whose tasks are split by Group, with one sealed row type
 * and one table for each event. The shared base carries the serialized properties, so a change
 * there reaches all four. The tables take Id alone as the key, so Group does not tell apart two
 * rows with the same Id.
 */
namespace Data;

/// <summary>A task of an event that has two parts, such as two games.</summary>
[ProtoContract(IgnoreUnknownSubTypes = true)]
public abstract class GroupedTaskConfig : EventTaskConfig
{
    [ProtoMember(1)] public override int Id { get; init; }
    /// <summary>
    /// The override gives Group its field number, which moves Text and the later fields one higher
    /// than in PlainTaskConfig.
    /// </summary>
    [ProtoMember(2)] public override int Group { get; init; }
    [ProtoMember(3)] public override string Text { get; init; } = "";
    [ProtoMember(4)] public override int Condition { get; init; }
    [ProtoMember(5)] public override long Target { get; init; }
    [ProtoMember(6)] public override List<GoodsEntry> Rewards { get; init; } = [];
}

[ProtoContract]
public sealed class ChristmasTaskConfig : GroupedTaskConfig;

public sealed class ChristmasTaskConfigTable() : ConfigTable<ChristmasTaskConfig, ChristmasTaskConfigTable>(row => row.Id);

[ProtoContract]
public sealed class HalloweenTaskConfig : GroupedTaskConfig;

public sealed class HalloweenTaskConfigTable() : ConfigTable<HalloweenTaskConfig, HalloweenTaskConfigTable>(row => row.Id);

[ProtoContract]
public sealed class ValentinesDayTaskConfig : GroupedTaskConfig;

public sealed class ValentinesDayTaskConfigTable() : ConfigTable<ValentinesDayTaskConfig, ValentinesDayTaskConfigTable>(row => row.Id);

[ProtoContract]
public sealed class AnniversaryTaskConfig : GroupedTaskConfig;

public sealed class AnniversaryTaskConfigTable() : ConfigTable<AnniversaryTaskConfig, AnniversaryTaskConfigTable>(row => row.Id);
