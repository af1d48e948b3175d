/*
 * Defines the prize rows of five events, with one sealed row type and one table, keyed by Id, for
 * each event. The row types add nothing to the base; they exist so that each event has a table
 * type of its own. A property added to the base therefore reaches all five events and needs an
 * unused field number.
 */
namespace Data;

/// <summary>A prize that players can draw in an event.</summary>
[ProtoContract(IgnoreUnknownSubTypes = true)]
public abstract class PrizeConfig
{
    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public int Weight { get; init; }
    /// <summary>
    /// Stays null if the row's data has no reward, so check it before calling ToReward.
    /// </summary>
    [ProtoMember(3)] public GoodsEntry? Reward { get; init; }
}

[ProtoContract]
public sealed class ChristmasLuckySpinConfig : PrizeConfig;

public sealed class ChristmasLuckySpinConfigTable() : ConfigTable<ChristmasLuckySpinConfig, ChristmasLuckySpinConfigTable>(row => row.Id);

[ProtoContract]
public sealed class HalloweenLuckySpinConfig : PrizeConfig;

public sealed class HalloweenLuckySpinConfigTable() : ConfigTable<HalloweenLuckySpinConfig, HalloweenLuckySpinConfigTable>(row => row.Id);

[ProtoContract]
public sealed class SummerJubileeLuckySpinConfig : PrizeConfig;

public sealed class SummerJubileeLuckySpinConfigTable() : ConfigTable<SummerJubileeLuckySpinConfig, SummerJubileeLuckySpinConfigTable>(row => row.Id);

[ProtoContract]
public sealed class AnniversaryLuckySpinConfig : PrizeConfig;

public sealed class AnniversaryLuckySpinConfigTable() : ConfigTable<AnniversaryLuckySpinConfig, AnniversaryLuckySpinConfigTable>(row => row.Id);

[ProtoContract]
public sealed class ValentinesDayLuckySpinConfig : PrizeConfig;

public sealed class ValentinesDayLuckySpinConfigTable() : ConfigTable<ValentinesDayLuckySpinConfig, ValentinesDayLuckySpinConfigTable>(row => row.Id);
