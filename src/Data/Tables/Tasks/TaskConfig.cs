/*
 * Keeps daily and weekly tasks as two row types of the same shape, each in its own table keyed by
 * id. Task 1 can therefore exist in both, and an id alone does not tell which one is meant.
 */
namespace Data;

/// <summary>A daily or weekly task.</summary>
[ProtoContract(IgnoreUnknownSubTypes = true)]
public abstract class TaskConfig
{
    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public string Name { get; init; } = "";
    /// <summary><see cref="TaskConditionType"/>.</summary>
    [ProtoMember(3)] public int TaskType { get; init; }
    [ProtoMember(4)] public int Goal { get; init; }
    [ProtoMember(5)] public int Points { get; init; }
}

[ProtoContract]
public sealed class DailyTaskConfig : TaskConfig;

public sealed class DailyTaskConfigTable() : ConfigTable<DailyTaskConfig, DailyTaskConfigTable>(row => row.Id);

[ProtoContract]
public sealed class WeekTaskConfig : TaskConfig;

public sealed class WeekTaskConfigTable() : ConfigTable<WeekTaskConfig, WeekTaskConfigTable>(row => row.Id);
