namespace Data;

/// <summary>The player's progress in the tower.</summary>
[ProtoContract]
public sealed class ChallengeMagicData
{
    [ProtoMember(1)] public int UserId { get; set; }
    /// <summary>Not read by the game.</summary>
    [ProtoMember(2)] public long Timestamp { get; set; }
    [ProtoMember(3)] public int SweepFromLayer { get; set; }
    [ProtoMember(4)] public int Layer { get; set; }
    [ProtoMember(5)] public int MaxLayer { get; set; }
    [ProtoMember(6)] public int ResetCount { get; set; }
    [ProtoMember(7)] public int SweepCount { get; set; }
    [ProtoMember(8)] public int MagicCount { get; set; }
    /// <summary>Cards in the order in which the player has chosen them.</summary>
    [ProtoMember(9)] public List<int> MagicIds { get; set; } = [];
    /// <summary>Random seeds for the conditions of the floors, one for each pool. The id of the floor's stage is added to them.</summary>
    [ProtoMember(10)] public int Pool1Seed { get; set; }
    [ProtoMember(11)] public int Pool2Seed { get; set; }
    /// <summary>Stages cleared in the current climb.</summary>
    [ProtoMember(12)] public List<int> ClearedStages { get; set; } = [];

    public List<MagicConfig> GetMagicRows() => HeroAttributeCalc.CombinePicks(MagicIds);
}
