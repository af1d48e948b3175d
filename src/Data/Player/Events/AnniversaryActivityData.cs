namespace Data;

/// <summary>The player's progress in the Anniversary, which has two games. TotalScore and BestScore belong to Cake Tower.</summary>
[ProtoContract]
public sealed class AnniversaryActivityData : EventActivityData
{
    [ProtoMember(3)] public override List<EventTaskData> Tasks { get; set; } = [];
    [ProtoMember(4)] public override int AdDrawsLeft { get; set; }
    [ProtoMember(5)] public override int DrawCount { get; set; }
    [ProtoMember(6)] public override int DrawChestMask { get; set; }
    [ProtoMember(7)] public override int TotalScore { get; set; }
    [ProtoMember(8)] public override int BestScore { get; set; }
    [ProtoMember(9)] public int BladeTossTotalScore { get; set; }
    [ProtoMember(10)] public int BladeTossBestScore { get; set; }
}
