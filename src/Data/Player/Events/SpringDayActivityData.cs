namespace Data;

[ProtoContract]
public sealed class SpringDayActivityData : EventActivityData
{
    [ProtoMember(3)] public override int TotalScore { get; set; }
    [ProtoMember(4)] public override List<EventTaskData> Tasks { get; set; } = [];
    [ProtoMember(5)] public override int SignDay { get; set; }
    [ProtoMember(6)] public override int SignMask { get; set; }
    [ProtoMember(7)] public override int BestScore { get; set; }
}
