namespace Data;

/// <summary>Game-wide settings: a table with one row. The game reads them through <see cref="GameConstants"/>.</summary>
[ProtoContract]
public sealed class GlobalConfig
{
    [ProtoMember(1)] public int Id { get; init; }
    /// <summary>Seconds between two searches for objects in pools that are no longer needed.</summary>
    [ProtoMember(2)] public int PoolCheckInterval { get; init; }
    /// <summary>Seconds without use after which an object is removed from its pool.</summary>
    [ProtoMember(3)] public int PoolIdleTime { get; init; }
    /// <summary>Sums of the levels of one element's cards that give a hero one, two and three stars.</summary>
    [ProtoMember(4)] public List<int> MagicElementThresholds { get; init; } = [];
    /// <summary>Numbers of heroes of one element that give a team one, two and three stars.</summary>
    [ProtoMember(5)] public List<int> HeroElementThresholds { get; init; } = [];
    [ProtoMember(6)] public int AdNobilityExp { get; init; }
    /// <summary>Milliseconds between two dashes.</summary>
    [ProtoMember(7)] public int SprintInterval { get; init; }
    /// <summary>Milliseconds.</summary>
    [ProtoMember(8)] public int HeroSwitchCooldown { get; init; }
    [ProtoMember(9)] public int BaseMaxEnergy { get; init; }
    /// <summary>Milliseconds in which one energy recovers.</summary>
    [ProtoMember(10)] public int EnergyRecoverInterval { get; init; }
    [ProtoMember(11)] public int BaseMakeSlots { get; init; }
    [ProtoMember(12)] public List<GoodsEntry> FirstPayRewards { get; init; } = [];
    [ProtoMember(13)] public GoodsEntry? RenameCost { get; init; }
    [ProtoMember(14)] public GoodsEntry? MagicReselectCost { get; init; }
    [ProtoMember(15)] public GoodsEntry? QuickIdleRewardCost { get; init; }
    [ProtoMember(16)] public GoodsEntry? LuckySpinCost { get; init; }
    [ProtoMember(17)] public GoodsEntry? ValentinesSpinCost { get; init; }
    /// <summary>Seconds after which a fallen hero revives in team battles.</summary>
    [ProtoMember(18)] public int ReviveTime { get; init; }
    /// <summary>Fields 19 to 23, 28 and 29 are not used by the game. They are only part of the file.</summary>
    [ProtoMember(19)] public List<GlobalTriple> GlobalTriple1 { get; init; } = [];
    [ProtoMember(20)] public List<GlobalTriple> GlobalTriple2 { get; init; } = [];
    [ProtoMember(21)] public string GlobalText1 { get; init; } = "";
    [ProtoMember(22)] public string GlobalText2 { get; init; } = "";
    [ProtoMember(23)] public string GlobalText3 { get; init; } = "";
    [ProtoMember(24)] public string ServerHost { get; init; } = "";
    [ProtoMember(25)] public int MaxReconnectCount { get; init; }
    [ProtoMember(26)] public int ServerPort { get; init; }
    [ProtoMember(27)] public string CommunityUrl { get; init; } = "";
    [ProtoMember(28)] public List<string> GlobalTexts { get; init; } = [];
    [ProtoMember(29)] public int Reserved29 { get; init; }
    /// <summary>Above 0 another character presents guides, and the window of the first purchase shows another picture.</summary>
    [ProtoMember(30)] public int AltCharacterArt { get; init; }
}

/// <summary>Not used by the game, only part of the file.</summary>
[ProtoContract]
public sealed class GlobalTriple
{
    [ProtoMember(1)] public int Value1 { get; init; }
    [ProtoMember(2)] public int Value2 { get; init; }
    [ProtoMember(3)] public int Value3 { get; init; }

    public override string ToString() => $"{Value1}, {Value2}, {Value3}";
}

public sealed class GlobalConfigTable() : ConfigTable<GlobalConfig, GlobalConfigTable>(row => row.Id);
