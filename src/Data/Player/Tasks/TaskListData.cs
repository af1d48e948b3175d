namespace Data;

/// <summary>The player's tasks of a day or a week.</summary>
[ProtoContract]
public sealed class TaskListData
{
    [ProtoMember(1)] public int UserId { get; set; }
    /// <summary>Not read by the game. In seconds since 1970, see <see cref="TimeHelper.LocalSecond"/>.</summary>
    [ProtoMember(2)] public long StartTime { get; set; }
    [ProtoMember(3)] public List<TaskState> Tasks { get; set; } = [];
    /// <summary>Task points. They open chests.</summary>
    [ProtoMember(4)] public int Points { get; set; }
    /// <summary>One bit for each claimed chest.</summary>
    [ProtoMember(5)] public int ChestFlags { get; set; }
}

[ProtoContract]
public sealed class TaskState
{
    [ProtoMember(1)] public int Id { get; set; }
    [ProtoMember(2)] public DailyTaskState State { get; set; }
    [ProtoMember(3)] public int Progress { get; set; }
}
