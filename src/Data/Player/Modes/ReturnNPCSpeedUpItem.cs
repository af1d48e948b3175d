namespace Data;

/// <summary>The player's league before and now, and the best three of each of the six weekly rankings.</summary>
[ProtoContract]
public sealed class ReturnNPCSpeedUpItem
{
    [ProtoMember(1)] public RankLevelType RankLevel { get; set; }
    [ProtoMember(2)] public RankLevelType LastRankLevel { get; set; }
    /// <summary>Whether the league has changed, and the player has not been told yet.</summary>
    [ProtoMember(3)] public bool ChangePoint { get; set; }
    [ProtoMember(4)] public RankEntry? PowerI { get; set; }
    [ProtoMember(5)] public RankEntry? PowerII { get; set; }
    [ProtoMember(6)] public RankEntry? PowerIII { get; set; }
    [ProtoMember(7)] public RankEntry? WorldBossTotalDamageI { get; set; }
    [ProtoMember(8)] public RankEntry? WorldBossTotalDamageII { get; set; }
    [ProtoMember(9)] public RankEntry? WorldBossTotalDamageIII { get; set; }
    [ProtoMember(10)] public RankEntry? FractionI { get; set; }
    [ProtoMember(11)] public RankEntry? FractionII { get; set; }
    [ProtoMember(12)] public RankEntry? FractionIII { get; set; }
    [ProtoMember(13)] public RankEntry? KillerCountI { get; set; }
    [ProtoMember(14)] public RankEntry? KillerCountII { get; set; }
    [ProtoMember(15)] public RankEntry? KillerCountIII { get; set; }
    [ProtoMember(16)] public RankEntry? TowerI { get; set; }
    [ProtoMember(17)] public RankEntry? TowerII { get; set; }
    [ProtoMember(18)] public RankEntry? TowerIII { get; set; }
    [ProtoMember(19)] public RankEntry? TeamPeakArenaI { get; set; }
    [ProtoMember(20)] public RankEntry? TeamPeakArenaII { get; set; }
    [ProtoMember(21)] public RankEntry? TeamPeakArenaIII { get; set; }
}
