namespace Data;

/// <summary>The player's nobility: its level and the rewards claimed for it.</summary>
[ProtoContract]
public sealed class NobilityData
{
    [ProtoMember(1)] public int UserId { get; set; }
    [ProtoMember(2)] public int Level { get; set; }
    /// <summary>Experience since the last level.</summary>
    [ProtoMember(3)] public int Exp { get; set; }
    /// <summary>Not read by the game.</summary>
    [ProtoMember(4)] public long ServerStamp { get; set; }
    [ProtoMember(5)] public int SignDay { get; set; }
    /// <summary>One bit for each day whose reward was claimed.</summary>
    [ProtoMember(6)] public int SignMask { get; set; }
    [ProtoMember(7)] public int AdSignsLeft { get; set; }
    /// <summary>One bit for each level whose reward was claimed.</summary>
    [ProtoMember(8)] public int LevelRewardMask { get; set; }
}
