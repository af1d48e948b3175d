namespace Data;

/// <summary>Which monsters appear in a stage, and when.</summary>
[ProtoContract]
public sealed class LevelGenConfig
{
    /// <summary>Stage id.</summary>
    [ProtoMember(1)] public int LevelGenId { get; init; }
    /// <summary>Not used by the game. Floor of the tower.</summary>
    [ProtoMember(2)] public int Layer { get; init; }
    [ProtoMember(3)] public int MonsterLevel { get; init; }
    /// <summary>How fast the monsters' level and their number rise during the battle.</summary>
    [ProtoMember(4)] public float Growth { get; init; }
    /// <summary>Base of the number of monsters that may appear per second. It rises with <see cref="Growth"/>.</summary>
    [ProtoMember(5)] public float SpawnRate { get; init; }
    /// <summary>Factor on the reward of a kill.</summary>
    [ProtoMember(6)] public float LevelScale { get; init; }
    /// <summary>Seconds at which the waves end. In challenge, endless and guard levels the first value is the length of every wave.</summary>
    [ProtoMember(7)] public List<int> WaveSeconds { get; init; } = [];
    /// <summary>Seconds at which random events happen.</summary>
    [ProtoMember(8)] public List<int> EventDelays { get; init; } = [];
    /// <summary>Groups of monsters. One of the random events brings one of them.</summary>
    [ProtoMember(9)] public List<LevelGenLoop> MonsterGroups { get; init; } = [];
    /// <summary>[usual unit, rare unit]: the final wave consists of one of them.</summary>
    [ProtoMember(10)] public List<int> FinalWaveMonsters { get; init; } = [];
    [ProtoMember(11)] public List<LevelGenQuota> QuotaList { get; init; } = [];
    [ProtoMember(12)] public List<LevelGenWeighted> MonsterList { get; init; } = [];
    [ProtoMember(13)] public List<LevelGenSpawn> EliteList { get; init; } = [];
    [ProtoMember(14)] public List<LevelGenSpawn> BossList { get; init; } = [];
    /// <summary>Ids of <see cref="LevelSetupConfig"/>. One of them is chosen at random.</summary>
    [ProtoMember(15)] public List<int> RoomLevelIds { get; init; } = [];

    /// <summary>Ids of all units that the lists above name. Some are in it more than once.</summary>
    public IEnumerable<int> Units =>
    [
        .. MonsterList.Select(entry => entry.UnitId), .. MonsterGroups.Select(group => group.UnitId), .. FinalWaveMonsters,
        .. EliteList.Concat(BossList).Select(spawn => spawn.UnitId),
    ];
}

/// <summary>A number of monsters of the same kind.</summary>
[ProtoContract]
public sealed class LevelGenLoop
{
    [ProtoMember(1)] public int Count { get; init; }
    [ProtoMember(2)] public int UnitId { get; init; }

    public override string ToString() => $"{Count}, {UnitId}";
}

/// <summary>
/// An elite or a boss, and the second at which it appears. In levels with endless waves the first entry's time is
/// an interval: after each one, any unit of the list appears.
/// </summary>
[ProtoContract]
public sealed class LevelGenSpawn
{
    [ProtoMember(1)] public int Time { get; init; }
    [ProtoMember(2)] public int UnitId { get; init; }

    public override string ToString() => $"{Time}, {UnitId}";
}

/// <summary>
/// Number of monsters that may be alive at the same time, from a certain second on. In the tower and the idle battle it is also the total number of enemies.
/// </summary>
[ProtoContract]
public sealed class LevelGenQuota
{
    [ProtoMember(1)] public int Time { get; init; }
    [ProtoMember(2)] public int Value { get; init; }

    public override string ToString() => $"{Time}, {Value}";
}

/// <summary>A kind of monster that can appear in a wave.</summary>
[ProtoContract]
public sealed class LevelGenWeighted
{
    [ProtoMember(1)] public int Wave { get; init; }
    [ProtoMember(2)] public int Weight { get; init; }
    [ProtoMember(3)] public int UnitId { get; init; }

    public override string ToString() => $"{Wave}, {Weight}, {UnitId}";
}

public sealed class LevelGenConfigTable() : ConfigTable<LevelGenConfig, LevelGenConfigTable>(row => row.LevelGenId);
