namespace Data;

/// <summary>The player's rank among the nobles.</summary>
[ProtoContract]
public sealed class NobilityData
{
    [ProtoMember(1)] public int UserId { get; set; }
    [ProtoMember(2)] public int Level { get; set; }
    /// <summary>Within the level.</summary>
    [ProtoMember(3)] public int Exp { get; set; }
    /// <summary>Not read by the game.</summary>
    [ProtoMember(4)] public long ServerStamp { get; set; }
    [ProtoMember(5)] public int SignDay { get; set; }
    /// <summary>Bit = day.</summary>
    [ProtoMember(6)] public int SignMask { get; set; }
    [ProtoMember(7)] public int AdSignsLeft { get; set; }
    /// <summary>Bit = level.</summary>
    [ProtoMember(8)] public int LevelRewardMask { get; set; }
}
