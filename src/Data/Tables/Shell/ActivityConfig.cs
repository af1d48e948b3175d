using System.Globalization;

namespace Data;

/// <summary>An activity: a daily offer, a card that gives something every day, an event and so on.</summary>
[ProtoContract]
public sealed class ActivityConfig
{
    /// <summary><see cref="ActivityType"/>.</summary>
    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public string Name { get; init; } = "";
    [ProtoMember(3)] public int ShopId { get; init; }
    [ProtoMember(4)] public int RechargeId { get; init; }
    /// <summary>How often it can be used in a day. Only the first play with a companion is free, later ones cost a video.</summary>
    [ProtoMember(5)] public int MaxCount { get; init; }
    /// <summary>Events only, as yyyy-MM-dd HH:mm:ss. <see cref="EventCalendar"/> sets both times.</summary>
    [ProtoMember(6)] public string StartTime { get; set; } = "";
    [ProtoMember(7)] public string EndTime { get; set; } = "";

    /// <summary>Null if <see cref="StartTime"/> is no valid time.</summary>
    public DateTime? Start => DateTime.TryParse(StartTime, CultureInfo.InvariantCulture, out var start) ? start : null;

    /// <summary>Null if <see cref="EndTime"/> is no valid time.</summary>
    public DateTime? End => DateTime.TryParse(EndTime, CultureInfo.InvariantCulture, out var end) ? end : null;

    /// <summary>Whether the time lies between start and end, both included. Without valid times the activity is closed.</summary>
    public bool IsOpenAt(DateTime now) => Start <= now && now <= End;
}

public sealed class ActivityConfigTable() : ConfigTable<ActivityConfig, ActivityConfigTable>(row => row.Id);
