namespace Data;

/// <summary>Which monsters come in a stage, and when.</summary>
[ProtoContract]
public sealed class LevelGenConfig
{
    /// <summary>Stage id.</summary>
    [ProtoMember(1)] public int LevelGenId { get; init; }
    /// <summary>Floor of the tower.</summary>
    [ProtoMember(2)] public int Layer { get; init; }
    [ProtoMember(3)] public int MonsterLevel { get; init; }
    /// <summary>Of the monsters' level, per minute.</summary>
    [ProtoMember(4)] public float Growth { get; init; }
    /// <summary>Monsters earned per second.</summary>
    [ProtoMember(5)] public float SpawnRate { get; init; }
    /// <summary>Factor on the reward of a kill.</summary>
    [ProtoMember(6)] public float LevelScale { get; init; }
    /// <summary>When each wave ends. Challenge, endless and guard levels take the first as the length of every wave.</summary>
    [ProtoMember(7)] public List<int> WaveSeconds { get; init; } = [];
    /// <summary>Seconds of the random events.</summary>
    [ProtoMember(8)] public List<int> EventDelays { get; init; } = [];
    /// <summary>Of the event that brings a group.</summary>
    [ProtoMember(9)] public List<LevelGenLoop> MonsterGroups { get; init; } = [];
    /// <summary>[usual unit, rare unit].</summary>
    [ProtoMember(10)] public List<int> FinalWaveMonsters { get; init; } = [];
    [ProtoMember(11)] public List<LevelGenQuota> QuotaList { get; init; } = [];
    [ProtoMember(12)] public List<LevelGenWeighted> MonsterList { get; init; } = [];
    [ProtoMember(13)] public List<LevelGenSpawn> EliteList { get; init; } = [];
    [ProtoMember(14)] public List<LevelGenSpawn> BossList { get; init; } = [];
    /// <summary>Level set-ups, one of which is drawn.</summary>
    [ProtoMember(15)] public List<int> RoomLevelIds { get; init; } = [];
}

/// <summary>So many monsters of a kind.</summary>
[ProtoContract]
public sealed class LevelGenLoop
{
    [ProtoMember(1)] public int Count { get; init; }
    [ProtoMember(2)] public int UnitId { get; init; }

    public override string ToString() => $"{Count}, {UnitId}";
}

/// <summary>An elite or a boss and the second in which it comes.</summary>
[ProtoContract]
public sealed class LevelGenSpawn
{
    [ProtoMember(1)] public int Time { get; init; }
    [ProtoMember(2)] public int UnitId { get; init; }

    public override string ToString() => $"{Time}, {UnitId}";
}

/// <summary>How many monsters may be alive from a second on.</summary>
[ProtoContract]
public sealed class LevelGenQuota
{
    [ProtoMember(1)] public int Time { get; init; }
    [ProtoMember(2)] public int Value { get; init; }

    public override string ToString() => $"{Time}, {Value}";
}

/// <summary>A kind of monster in the mix of a wave.</summary>
[ProtoContract]
public sealed class LevelGenWeighted
{
    [ProtoMember(1)] public int Wave { get; init; }
    [ProtoMember(2)] public int Weight { get; init; }
    [ProtoMember(3)] public int UnitId { get; init; }

    public override string ToString() => $"{Wave}, {Weight}, {UnitId}";
}

public sealed class LevelGenConfigTable() : ConfigTable<LevelGenConfig, LevelGenConfigTable>(row => row.LevelGenId);
