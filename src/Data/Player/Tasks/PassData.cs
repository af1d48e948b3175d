namespace Data;

/// <summary>The player's battle pass in the current season.</summary>
[ProtoContract]
public sealed class PassData
{
    [ProtoMember(1)] public int UserId { get; set; }
    /// <summary>In seconds since 1970, see <see cref="TimeHelper.LocalSecond"/>. The pass ends with the month.</summary>
    [ProtoMember(2)] public long StartTime { get; set; }
    /// <summary>Ids of the claimed rows in <see cref="PassConfig"/>.</summary>
    [ProtoMember(3)] public List<int> ClaimedRewards { get; set; } = [];
    /// <summary>Not read by the game.</summary>
    [ProtoMember(4)] public bool Spare4 { get; set; }
    [ProtoMember(5)] public int Level { get; set; }
    [ProtoMember(6)] public int Exp { get; set; }
    /// <summary>Number of the season from 0. Players see it from 1.</summary>
    [ProtoMember(7)] public int SeasonId { get; set; }
}
