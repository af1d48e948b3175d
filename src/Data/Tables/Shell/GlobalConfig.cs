namespace Data;

/// <summary>The one row of game-wide numbers. The game reads them from <see cref="GameConstants"/>.</summary>
[ProtoContract]
public sealed class GlobalConfig
{
    [ProtoMember(1)] public int Id { get; init; }
    /// <summary>Seconds.</summary>
    [ProtoMember(2)] public int PoolCheckInterval { get; init; }
    /// <summary>Seconds.</summary>
    [ProtoMember(3)] public int PoolIdleTime { get; init; }
    [ProtoMember(4)] public List<int> MagicElementThresholds { get; init; } = [];
    [ProtoMember(5)] public List<int> HeroElementThresholds { get; init; } = [];
    [ProtoMember(6)] public int AdNobilityExp { get; init; }
    /// <summary>Milliseconds.</summary>
    [ProtoMember(7)] public int SprintInterval { get; init; }
    /// <summary>Milliseconds.</summary>
    [ProtoMember(8)] public int HeroSwitchCooldown { get; init; }
    [ProtoMember(9)] public int BaseMaxEnergy { get; init; }
    /// <summary>Milliseconds.</summary>
    [ProtoMember(10)] public int EnergyRecoverInterval { get; init; }
    [ProtoMember(11)] public int BaseMakeSlots { get; init; }
    [ProtoMember(12)] public List<GoodsEntry> FirstPayRewards { get; init; } = [];
    [ProtoMember(13)] public GoodsEntry? RenameCost { get; init; }
    [ProtoMember(14)] public GoodsEntry? MagicReselectCost { get; init; }
    [ProtoMember(15)] public GoodsEntry? QuickIdleRewardCost { get; init; }
    [ProtoMember(16)] public GoodsEntry? LuckySpinCost { get; init; }
    [ProtoMember(17)] public GoodsEntry? ValentinesSpinCost { get; init; }
    /// <summary>Seconds.</summary>
    [ProtoMember(18)] public int ReviveTime { get; init; }
    /// <summary>From here to 23, and 28, 29: carried by the file, not used by the game.</summary>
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
    /// <summary>From 1 on the windows show the other picture of the guide.</summary>
    [ProtoMember(30)] public int AltCharacterArt { get; init; }
}

/// <summary>Three numbers that the file carries and the game does not use.</summary>
[ProtoContract]
public sealed class GlobalTriple
{
    [ProtoMember(1)] public int Value1 { get; init; }
    [ProtoMember(2)] public int Value2 { get; init; }
    [ProtoMember(3)] public int Value3 { get; init; }

    public override string ToString() => $"{Value1}, {Value2}, {Value3}";
}

public sealed class GlobalConfigTable() : ConfigTable<GlobalConfig, GlobalConfigTable>(row => row.Id);
