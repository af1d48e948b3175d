namespace Data;

[ProtoContract]
public sealed class ValentinesDayActivityData : EventActivityData
{
    [ProtoMember(3)] public override List<EventTaskData> Tasks { get; set; } = [];
    /// <summary>Number of love letters that the player has sent, by hero.</summary>
    [ProtoMember(4)] public OrderedDictionary<int, int> MyVotes { get; set; } = [];
    [ProtoMember(5)] public int VotesLeft { get; set; }
    [ProtoMember(6)] public override int AdDrawsLeft { get; set; }
    [ProtoMember(7)] public override int DrawCount { get; set; }
    [ProtoMember(8)] public override int DrawChestMask { get; set; }
    [ProtoMember(9)] public override int TotalScore { get; set; }
    [ProtoMember(10)] public override int BestScore { get; set; }
}
