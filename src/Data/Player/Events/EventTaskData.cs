namespace Data;

/// <summary>The player's progress in a task of an event.</summary>
[ProtoContract]
public sealed class EventTaskData
{
    [ProtoMember(1)] public int Id { get; set; }
    [ProtoMember(2)] public AchievementState State { get; set; }
    [ProtoMember(3)] public long Progress { get; set; }
}
