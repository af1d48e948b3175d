namespace Data;

/// <summary>The season's pass.</summary>
[ProtoContract]
public sealed class PassData
{
    [ProtoMember(1)] public int UserId { get; set; }
    /// <summary>Seconds; it ends with the month.</summary>
    [ProtoMember(2)] public long StartTime { get; set; }
    /// <summary>Rows of the pass.</summary>
    [ProtoMember(3)] public List<int> ClaimedRewards { get; set; } = [];
    /// <summary>Not read by the game.</summary>
    [ProtoMember(4)] public bool Spare4 { get; set; }
    [ProtoMember(5)] public int Level { get; set; }
    [ProtoMember(6)] public int Exp { get; set; }
    /// <summary>Shown as one more.</summary>
    [ProtoMember(7)] public int SeasonId { get; set; }
}
