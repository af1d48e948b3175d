namespace Data;

/// <summary>How the player stands with the events of the year.</summary>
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

    /// <summary>What the records belong to: every time an event comes round, it begins anew.</summary>
    [ProtoMember(9)] public OrderedDictionary<ActivityType, EventPeriod> Periods { get; set; } = [];

    public EventPeriod PeriodOf(ActivityType activity) => Periods.GetValueOrDefault(activity) ?? new EventPeriod();
}

/// <summary>One time that an event has come round, and what its records have no room for.</summary>
[ProtoContract]
public sealed class EventPeriod
{
    /// <summary>As the activity's table has it.</summary>
    [ProtoMember(1)] public string StartTime { get; set; } = "";

    [ProtoMember(4)] public string EndTime { get; set; } = "";

    /// <summary>In the event's own battles.</summary>
    [ProtoMember(2)] public long Kills { get; set; }

    /// <summary>Bought for money.</summary>
    [ProtoMember(3)] public int Packs { get; set; }

    /// <summary>Won in its small games today.</summary>
    [ProtoMember(5)] public int TokensOfDay { get; set; }

    public ActivityConfig Times => new() { StartTime = StartTime, EndTime = EndTime };

    public bool Contains(DateTime time) => Times.IsOpenAt(time);
}
