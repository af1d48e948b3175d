namespace Data;

/// <summary>A stage: its conditions, its rules and its rewards.</summary>
[ProtoContract]
public sealed class LevelStageConfig
{
    [ProtoMember(1)] public int Id { get; init; }
    /// <summary>0: the stage is not on a map.</summary>
    [ProtoMember(2)] public int ChapterId { get; init; }
    /// <summary>Row of <see cref="HookRewardConfig"/>: the idle rewards that the player earns once the stage is cleared.</summary>
    [ProtoMember(3)] public int HookRewardId { get; init; }
    /// <summary>Colour grading of the battle: 0 by day, 1 at dusk.</summary>
    [ProtoMember(4)] public int PostProcessVariant { get; init; }
    [ProtoMember(5)] public string Name { get; init; } = "";
    /// <summary>Stage to clear first; 0: none.</summary>
    [ProtoMember(6)] public int PreStageId { get; init; }
    /// <summary>The hero's power must be higher than this.</summary>
    [ProtoMember(7)] public int RequiredPower { get; init; }
    /// <summary>Null: playing the stage is free.</summary>
    [ProtoMember(8)] public GoodsEntry? Cost { get; init; }
    /// <summary>Seconds.</summary>
    [ProtoMember(9)] public int TimeLimit { get; init; }
    /// <summary>Heroes on the player's side, the player's own included.</summary>
    [ProtoMember(10)] public int PartySize { get; init; }
    [ProtoMember(11)] public List<int> FriendBuffs { get; init; } = [];
    [ProtoMember(12)] public List<int> EnemyBuffs { get; init; } = [];
    /// <summary>Numbers of conditions that a floor of the tower draws from the first and the second pool.</summary>
    [ProtoMember(13)] public int Pool1Count { get; init; }
    [ProtoMember(14)] public int Pool2Count { get; init; }
    /// <summary>Drop groups of killed monsters: of normal ones, elites and bosses.</summary>
    [ProtoMember(15)] public List<int> NormalDrops { get; init; } = [];
    [ProtoMember(16)] public List<int> EliteDrops { get; init; } = [];
    [ProtoMember(17)] public List<int> BossDrops { get; init; } = [];
    /// <summary>Drop groups of the first win, in addition to <see cref="WinDrops"/>.</summary>
    [ProtoMember(18)] public List<int> DropIds { get; init; } = [];
    /// <summary>Drop groups of every win.</summary>
    [ProtoMember(19)] public List<int> WinDrops { get; init; } = [];
    /// <summary>Drop groups of a loss.</summary>
    [ProtoMember(20)] public List<int> LoseDrops { get; init; } = [];
    /// <summary>Not used by the game, like all fields after it. They are only part of the file.</summary>
    [ProtoMember(21)] public List<StageEntry> StageEntries { get; init; } = [];
    [ProtoMember(22)] public StageEntry? StageEntry1 { get; init; }
    [ProtoMember(23)] public StageEntry? StageEntry2 { get; init; }
    [ProtoMember(24)] public StageEntry? StageEntry3 { get; init; }
    [ProtoMember(25)] public StageEntry? StageEntry4 { get; init; }
    [ProtoMember(26)] public StageEntry? StageEntry5 { get; init; }
    [ProtoMember(27)] public StageEntry? StageEntry6 { get; init; }
    [ProtoMember(28)] public StageEntry? StageEntry7 { get; init; }
    [ProtoMember(29)] public StageEntry? StageEntry8 { get; init; }
}

/// <summary>Not used by the game, only part of the file.</summary>
[ProtoContract]
public sealed class StageEntry
{
    [ProtoMember(1)] public int Weight { get; init; }
    [ProtoMember(2)] public int MainType { get; init; }
    [ProtoMember(3)] public int SubType { get; init; }
    [ProtoMember(4)] public int EntryValue1 { get; init; }
    [ProtoMember(5)] public int EntryValue2 { get; init; }

    public override string ToString() => $"{Weight}, {MainType}, {SubType}, {EntryValue1}, {EntryValue2}";
}

public sealed class LevelStageConfigTable() : ConfigTable<LevelStageConfig, LevelStageConfigTable>(row => row.Id);
