namespace Data;

/// <summary>The player's progress in the events of the year. The Moon Festival has no record of its own.</summary>
[ProtoContract]
public sealed class EventRecords
{
    [ProtoMember(1)] public SummerJubileeActivityData SummerJubilee { get; set; } = new();

    [ProtoMember(2)] public HalloweenActivityData Halloween { get; set; } = new();

    [ProtoMember(3)] public ChristmasActivityData Christmas { get; set; } = new();

    [ProtoMember(4)] public AnniversaryActivityData Anniversary { get; set; } = new();

    [ProtoMember(5)] public SpringFestivalActivityData SpringFestival { get; set; } = new();

    [ProtoMember(6)] public ValentinesDayActivityData ValentinesDay { get; set; } = new();

    [ProtoMember(7)] public NewYearActivityData NewYear { get; set; } = new();

    [ProtoMember(8)] public SpringDayActivityData SpringDay { get; set; } = new();

    /// <summary>The period to which the record of each event belongs. When the event takes place again, its record starts anew.</summary>
    [ProtoMember(9)] public OrderedDictionary<ActivityType, EventPeriod> Periods { get; set; } = [];

    public EventPeriod PeriodOf(ActivityType activity) => Periods.GetValueOrDefault(activity) ?? new EventPeriod();
}

/// <summary>A period in which an event takes place, and what the event counts besides its record.</summary>
[ProtoContract]
public sealed class EventPeriod
{
    /// <summary>In the format of <see cref="ActivityConfig.StartTime"/>, like the end.</summary>
    [ProtoMember(1)] public string StartTime { get; set; } = "";

    [ProtoMember(4)] public string EndTime { get; set; } = "";

    /// <summary>Monsters killed in the endless battles of the event.</summary>
    [ProtoMember(2)] public long Kills { get; set; }

    /// <summary>Number of the event's packs that were bought with real money. Only counted for Valentine's Day.</summary>
    [ProtoMember(3)] public int Packs { get; set; }

    /// <summary>Tokens won today in the event's mini-games.</summary>
    [ProtoMember(5)] public int TokensOfDay { get; set; }

    /// <summary>The period in the form of a table's row, which knows how to read and compare these times.</summary>
    public ActivityConfig Times => new() { StartTime = StartTime, EndTime = EndTime };

    public bool Contains(DateTime time) => Times.IsOpenAt(time);
}
