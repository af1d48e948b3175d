namespace Data;

/// <summary>The player's progress in the tower.</summary>
[ProtoContract]
public sealed class ChallengeMagicData
{
    [ProtoMember(1)] public int UserId { get; set; }
    /// <summary>Not read by the game.</summary>
    [ProtoMember(2)] public long Timestamp { get; set; }
    /// <summary>Lowest floor of a sweep, which gives the rewards of cleared floors without a fight. Always 1.</summary>
    [ProtoMember(3)] public int SweepFromLayer { get; set; }
    /// <summary>Highest floor that the player has ever cleared; 0: none. <see cref="MaxLayer"/> is always the same.</summary>
    [ProtoMember(4)] public int Layer { get; set; }
    [ProtoMember(5)] public int MaxLayer { get; set; }
    /// <summary>Number of times that the player has started again from the bottom today: 0 or 1.</summary>
    [ProtoMember(6)] public int ResetCount { get; set; }
    /// <summary>Number of sweeps today: 0 or 1.</summary>
    [ProtoMember(7)] public int SweepCount { get; set; }
    /// <summary>Number of times that the player has chosen his cards.</summary>
    [ProtoMember(8)] public int MagicCount { get; set; }
    /// <summary>Cards in the order in which the player has chosen them.</summary>
    [ProtoMember(9)] public List<int> MagicIds { get; set; } = [];
    /// <summary>Random seeds for the conditions of the floors, one for each pool. The id of the floor's stage is added to them.</summary>
    [ProtoMember(10)] public int Pool1Seed { get; set; }
    [ProtoMember(11)] public int Pool2Seed { get; set; }
    /// <summary>Ids of the stages that are cleared since the last start from the bottom.</summary>
    [ProtoMember(12)] public List<int> ClearedStages { get; set; } = [];

    public List<MagicConfig> GetMagicRows() => HeroAttributeCalc.CombinePicks(MagicIds);
}
