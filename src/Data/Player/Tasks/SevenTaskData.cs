namespace Data;

/// <summary>The tasks of a player's first week.</summary>
[ProtoContract]
public sealed class SevenTaskData
{
    /// <summary>Days after which the tasks end.</summary>
    public const int Lifetime = 30;

    [ProtoMember(1)] public int UserId { get; set; }
    /// <summary>In seconds since 1970, see <see cref="TimeHelper.LocalSecond"/>.</summary>
    [ProtoMember(2)] public long StartTime { get; set; }
    [ProtoMember(3)] public List<SevenTaskState> Tasks { get; set; } = [];
    /// <summary>Task points. They open chests.</summary>
    [ProtoMember(4)] public int Points { get; set; }
    /// <summary>One bit for each claimed chest.</summary>
    [ProtoMember(5)] public int ChestFlags { get; set; }
    /// <summary>Not read by the game, like the next one.</summary>
    [ProtoMember(6)] public bool Spare6 { get; set; }
    [ProtoMember(7)] public long ServerStamp { get; set; }
    /// <summary>Number of days whose tasks are open.</summary>
    [ProtoMember(8)] public int DayCount { get; set; }
}

[ProtoContract]
public sealed class SevenTaskState
{
    [ProtoMember(1)] public int Day { get; set; }
    [ProtoMember(2)] public int Index { get; set; }
    [ProtoMember(3)] public DailyTaskState State { get; set; }
    [ProtoMember(4)] public int Progress { get; set; }
}
