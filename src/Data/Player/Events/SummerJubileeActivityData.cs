namespace Data;

[ProtoContract]
public sealed class SummerJubileeActivityData : EventActivityData
{
    [ProtoMember(3)] public override List<EventTaskData> Tasks { get; set; } = [];
    [ProtoMember(4)] public override int SignDay { get; set; }
    [ProtoMember(5)] public override int SignMask { get; set; }
    [ProtoMember(6)] public override int SignChestMask { get; set; }
    [ProtoMember(7)] public override int AdDrawsLeft { get; set; }
    [ProtoMember(8)] public override int DrawCount { get; set; }
    [ProtoMember(9)] public override int DrawChestMask { get; set; }
    [ProtoMember(10)] public override int EndlessWave { get; set; }
}
