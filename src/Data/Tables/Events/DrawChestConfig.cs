namespace Data;

/// <summary>A chest that the player can open after a number of draws in an event. Its id is also the bit that marks it as claimed.</summary>
[ProtoContract(IgnoreUnknownSubTypes = true)]
public abstract class DrawChestConfig
{
    [ProtoMember(1)] public int Id { get; init; }
    /// <summary>Number of draws that it takes.</summary>
    [ProtoMember(2)] public int Draws { get; init; }
    [ProtoMember(3)] public List<GoodsEntry> Rewards { get; init; } = [];
}

[ProtoContract]
public sealed class ChristmasLuckySpinChestConfig : DrawChestConfig;

public sealed class ChristmasLuckySpinChestConfigTable()
    : ConfigTable<ChristmasLuckySpinChestConfig, ChristmasLuckySpinChestConfigTable>(row => row.Id);

[ProtoContract]
public sealed class HalloweenLuckySpinChestConfig : DrawChestConfig;

public sealed class HalloweenLuckySpinChestConfigTable()
    : ConfigTable<HalloweenLuckySpinChestConfig, HalloweenLuckySpinChestConfigTable>(row => row.Id);

[ProtoContract]
public sealed class SummerJubileeLuckySpinChestConfig : DrawChestConfig;

public sealed class SummerJubileeLuckySpinChestConfigTable()
    : ConfigTable<SummerJubileeLuckySpinChestConfig, SummerJubileeLuckySpinChestConfigTable>(row => row.Id);

[ProtoContract]
public sealed class AnniversaryLuckySpinChestConfig : DrawChestConfig;

public sealed class AnniversaryLuckySpinChestConfigTable()
    : ConfigTable<AnniversaryLuckySpinChestConfig, AnniversaryLuckySpinChestConfigTable>(row => row.Id);

[ProtoContract]
public sealed class ValentinesDayLuckySpinChestConfig : DrawChestConfig;

public sealed class ValentinesDayLuckySpinChestConfigTable()
    : ConfigTable<ValentinesDayLuckySpinChestConfig, ValentinesDayLuckySpinChestConfigTable>(row => row.Id);
