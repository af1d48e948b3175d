/*
 * Defines the calendars of sign-in rewards: one abstract row with a day and its goods, then for
 * each calendar an empty row type and a table keyed by that day. The row types declare no fields
 * of their own, so what a row holds is decided in SignConfig alone. Each table passes its own row
 * type and itself as type arguments, which makes its generic base a distinct closed type, so
 * calendars share no static members of that base. The base names no subtypes through ProtoInclude,
 * and IgnoreUnknownSubTypes keeps protobuf-net from failing over that.
 */
namespace Data;

/// <summary>The rewards for signing in on a day. The day is also the bit that marks them as claimed.</summary>
[ProtoContract(IgnoreUnknownSubTypes = true)]
public abstract class SignConfig
{
    /// <summary>
    /// Key of the row in every table below. Within one calendar a day must not repeat, because both
    /// rows would also share one claimed bit.
    /// </summary>
    [ProtoMember(1)] public int Day { get; init; }
    /// <summary>
    /// Starts as an empty list, so a row without goods yields no entries rather than null.
    /// </summary>
    [ProtoMember(2)] public List<GoodsEntry> Rewards { get; init; } = [];
}

[ProtoContract]
public sealed class SevenSignConfig : SignConfig;

public sealed class SevenSignConfigTable() : ConfigTable<SevenSignConfig, SevenSignConfigTable>(row => row.Day);

[ProtoContract]
public sealed class DailySignConfig : SignConfig;

public sealed class DailySignConfigTable() : ConfigTable<DailySignConfig, DailySignConfigTable>(row => row.Day);

/// <summary>
/// Chests use the day as key too, but in a table apart from the ordinary rewards: day 7 can have
/// one row here and another in DailySignConfigTable.
/// </summary>
[ProtoContract]
public sealed class DailySignChestConfig : SignConfig;

public sealed class DailySignChestConfigTable() : ConfigTable<DailySignChestConfig, DailySignChestConfigTable>(row => row.Day);

[ProtoContract]
public sealed class ChristmasSignConfig : SignConfig;

public sealed class ChristmasSignConfigTable() : ConfigTable<ChristmasSignConfig, ChristmasSignConfigTable>(row => row.Day);

[ProtoContract]
public sealed class HalloweenSignConfig : SignConfig;

public sealed class HalloweenSignConfigTable() : ConfigTable<HalloweenSignConfig, HalloweenSignConfigTable>(row => row.Day);

[ProtoContract]
public sealed class SpringFestivalSignConfig : SignConfig;

public sealed class SpringFestivalSignConfigTable() : ConfigTable<SpringFestivalSignConfig, SpringFestivalSignConfigTable>(row => row.Day);

[ProtoContract]
public sealed class SummerJubileeSignConfig : SignConfig;

public sealed class SummerJubileeSignConfigTable() : ConfigTable<SummerJubileeSignConfig, SummerJubileeSignConfigTable>(row => row.Day);

[ProtoContract]
public sealed class NewYearSignConfig : SignConfig;

public sealed class NewYearSignConfigTable() : ConfigTable<NewYearSignConfig, NewYearSignConfigTable>(row => row.Day);

[ProtoContract]
public sealed class SpringDaySignConfig : SignConfig;

public sealed class SpringDaySignConfigTable() : ConfigTable<SpringDaySignConfig, SpringDaySignConfigTable>(row => row.Day);

[ProtoContract]
public sealed class MoonFestivalSignConfig : SignConfig;

public sealed class MoonFestivalSignConfigTable() : ConfigTable<MoonFestivalSignConfig, MoonFestivalSignConfigTable>(row => row.Day);

[ProtoContract]
public sealed class ChristmasSignChestConfig : SignConfig;

public sealed class ChristmasSignChestConfigTable() : ConfigTable<ChristmasSignChestConfig, ChristmasSignChestConfigTable>(row => row.Day);

[ProtoContract]
public sealed class HalloweenSignChestConfig : SignConfig;

public sealed class HalloweenSignChestConfigTable() : ConfigTable<HalloweenSignChestConfig, HalloweenSignChestConfigTable>(row => row.Day);

[ProtoContract]
public sealed class SpringFestivalSignChestConfig : SignConfig;

public sealed class SpringFestivalSignChestConfigTable()
    : ConfigTable<SpringFestivalSignChestConfig, SpringFestivalSignChestConfigTable>(row => row.Day);

[ProtoContract]
public sealed class SummerJubileeSignChestConfig : SignConfig;

public sealed class SummerJubileeSignChestConfigTable()
    : ConfigTable<SummerJubileeSignChestConfig, SummerJubileeSignChestConfigTable>(row => row.Day);
