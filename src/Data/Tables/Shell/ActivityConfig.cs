using System.Globalization;

namespace Data;

/// <summary>A daily offer, a card or an event.</summary>
[ProtoContract]
public sealed class ActivityConfig
{
    /// <summary><see cref="ActivityType"/>.</summary>
    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public string Name { get; init; } = "";
    [ProtoMember(3)] public int ShopId { get; init; }
    [ProtoMember(4)] public int RechargeId { get; init; }
    /// <summary>A day's full count. Companions: the count from which an interaction is free.</summary>
    [ProtoMember(5)] public int MaxCount { get; init; }
    /// <summary>Events only, as yyyy-MM-dd HH:mm:ss. The calendar moves both on.</summary>
    [ProtoMember(6)] public string StartTime { get; set; } = "";
    [ProtoMember(7)] public string EndTime { get; set; } = "";

    /// <summary>None where it cannot be read.</summary>
    public DateTime? Start => DateTime.TryParse(StartTime, CultureInfo.InvariantCulture, out var start) ? start : null;

    /// <summary>None where it cannot be read.</summary>
    public DateTime? End => DateTime.TryParse(EndTime, CultureInfo.InvariantCulture, out var end) ? end : null;

    /// <summary>Both ends belong to it. Without readable times it is closed.</summary>
    public bool IsOpenAt(DateTime now) => Start <= now && now <= End;
}

public sealed class ActivityConfigTable() : ConfigTable<ActivityConfig, ActivityConfigTable>(row => row.Id);
