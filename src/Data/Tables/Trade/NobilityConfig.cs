/*
 * Describes the levels of nobility, with one row for each level in a table keyed by that level.
 */
namespace Data;

/// <summary>A level of nobility.</summary>
[ProtoContract]
public sealed class NobilityConfig
{
    /// <summary>
    /// The level that the row starts from: row 3 holds the experience that leads from level 3 to
    /// level 4.
    /// </summary>
    [ProtoMember(1)] public int Level { get; init; }
    /// <summary>Experience that leads to the next level.</summary>
    [ProtoMember(2)] public int NeedExp { get; init; }
    /// <summary>Not used by the game, like the numbered values below.</summary>
    [ProtoMember(3)] public string Name { get; init; } = "";
    [ProtoMember(4)] public List<GoodsEntry> LevelRewards { get; init; } = [];
    [ProtoMember(5)] public int RechargeId { get; init; }
    /// <summary>
    /// From here to the end, the number in the name equals the protobuf field number, 6 to 15. The
    /// field number decides which stored value lands in the property, so renaming is harmless to
    /// the data but renumbering is not.
    /// </summary>
    [ProtoMember(6)] public int NobilityValue6 { get; init; }
    [ProtoMember(7)] public int NobilityValue7 { get; init; }
    [ProtoMember(8)] public int NobilityValue8 { get; init; }
    [ProtoMember(9)] public int NobilityValue9 { get; init; }
    [ProtoMember(10)] public int NobilityValue10 { get; init; }
    [ProtoMember(11)] public int NobilityValue11 { get; init; }
    [ProtoMember(12)] public int NobilityValue12 { get; init; }
    [ProtoMember(13)] public int NobilityValue13 { get; init; }
    [ProtoMember(14)] public int NobilityValue14 { get; init; }
    [ProtoMember(15)] public int NobilityValue15 { get; init; }
}

public sealed class NobilityConfigTable() : ConfigTable<NobilityConfig, NobilityConfigTable>(row => row.Level);
