namespace Data;

[ProtoContract]
public sealed class SpringFestivalActivityData : EventActivityData
{
    [ProtoMember(3)] public override List<EventTaskData> Tasks { get; set; } = [];
    [ProtoMember(4)] public override int SignDay { get; set; }
    [ProtoMember(5)] public override int SignMask { get; set; }
    [ProtoMember(6)] public override int SignChestMask { get; set; }
    /// <summary>Rewards of the lucky cards that were flipped so far, by the position of the card.</summary>
    [ProtoMember(7)] public OrderedDictionary<int, Reward> FlippedCards { get; set; } = [];
    [ProtoMember(8)] public int ChallengeTimesLeft { get; set; }
    [ProtoMember(9)] public override long TotalDamage { get; set; }
}
