/*
 * Defines the task rows of four events that do not split their tasks, with one sealed row type and
 * one table, keyed by Id, for each event. Code that takes an EventTaskConfig can read these rows
 * and the grouped ones alike. Group is not overridden or serialized here, so it stays 0 for rows
 * read from data.
 */
namespace Data;

/// <summary>A task of an event that has only one part, and so no <see cref="EventTaskConfig.Group"/>.</summary>
[ProtoContract(IgnoreUnknownSubTypes = true)]
public abstract class PlainTaskConfig : EventTaskConfig
{
    [ProtoMember(1)] public override int Id { get; init; }
    /// <summary>
    /// Field 2 is Text here but Group in GroupedTaskConfig, so data written for one base does not
    /// fit the other.
    /// </summary>
    [ProtoMember(2)] public override string Text { get; init; } = "";
    [ProtoMember(3)] public override int Condition { get; init; }
    [ProtoMember(4)] public override long Target { get; init; }
    [ProtoMember(5)] public override List<GoodsEntry> Rewards { get; init; } = [];
}

[ProtoContract]
public sealed class SpringFestivalTaskConfig : PlainTaskConfig;

public sealed class SpringFestivalTaskConfigTable() : ConfigTable<SpringFestivalTaskConfig, SpringFestivalTaskConfigTable>(row => row.Id);

[ProtoContract]
public sealed class SummerJubileeTaskConfig : PlainTaskConfig;

public sealed class SummerJubileeTaskConfigTable() : ConfigTable<SummerJubileeTaskConfig, SummerJubileeTaskConfigTable>(row => row.Id);

[ProtoContract]
public sealed class NewYearTaskConfig : PlainTaskConfig;

public sealed class NewYearTaskConfigTable() : ConfigTable<NewYearTaskConfig, NewYearTaskConfigTable>(row => row.Id);

[ProtoContract]
public sealed class SpringDayTaskConfig : PlainTaskConfig;

public sealed class SpringDayTaskConfigTable() : ConfigTable<SpringDayTaskConfig, SpringDayTaskConfigTable>(row => row.Id);
