namespace Data;

/// <summary>The player's name, level, money and counters.</summary>
[ProtoContract]
public sealed class UserAttributes
{
    /// <summary>Not read by the game.</summary>
    [ProtoMember(1)] public string UserKey { get; set; } = "";
    [ProtoMember(2)] public string Name { get; set; } = "";
    /// <summary>Item id of the selected hero.</summary>
    [ProtoMember(3)] public int HeroId { get; set; }
    [ProtoMember(4)] public int Level { get; set; }
    /// <summary>Experience since the last level.</summary>
    [ProtoMember(5)] public int Exp { get; set; }
    [ProtoMember(6)] public int Gold { get; set; }
    [ProtoMember(7)] public int Gem { get; set; }
    [ProtoMember(8)] public int Energy { get; set; }
    /// <summary>Not read by the game.</summary>
    [ProtoMember(9)] public long ServerStamp { get; set; }
    /// <summary>When energy last recovered by itself, in milliseconds.</summary>
    [ProtoMember(10)] public long EnergyTime { get; set; }
    /// <summary>When idle rewards were last claimed, in milliseconds.</summary>
    [ProtoMember(11)] public long HookTime { get; set; }
    /// <summary>All gold and all gems that the player has ever received. Spending does not lower these numbers.</summary>
    [ProtoMember(12)] public int GoldTotal { get; set; }
    [ProtoMember(13)] public int GemTotal { get; set; }
    /// <summary>Real money spent so far. It can unlock features, see <see cref="FunctionOpenConfig.UnlockValue"/>.</summary>
    [ProtoMember(14)] public double AccumulatedAmount { get; set; }
    [ProtoMember(15)] public sbyte RenameCount { get; set; }
    /// <summary>Random seed for the content of reward packs, and for equipment that has broken through.</summary>
    [ProtoMember(16)] public int RollSeed { get; set; }
    /// <summary>Not read by the game.</summary>
    [ProtoMember(17)] public int Fraction { get; set; }
    [ProtoMember(18)] public int AvatarId { get; set; }
    [ProtoMember(19)] public int AvatarFrameId { get; set; }
    /// <summary>Not read by the game, like the next two.</summary>
    [ProtoMember(20)] public int Spare20 { get; set; }
    [ProtoMember(21)] public int DayCount { get; set; }
    [ProtoMember(22)] public long Spare22 { get; set; }
    /// <summary>Row of the fox in its table. The level that the player sees is in that row.</summary>
    [ProtoMember(23)] public int FoxId { get; set; }
    [ProtoMember(24)] public int FoxExp { get; set; }
    /// <summary>Not read by the game.</summary>
    [ProtoMember(25)] public int Spare25 { get; set; }
    /// <summary>Row of the cat in its table.</summary>
    [ProtoMember(26)] public int CatId { get; set; }
    [ProtoMember(27)] public int CatExp { get; set; }
    [ProtoMember(28)] public int RankSeasonId { get; set; }
}
