namespace Data;

/// <summary>How fast idle rewards gather.</summary>
[ProtoContract]
public sealed class HookRewardConfig
{
    [ProtoMember(1)] public int Id { get; init; }
    /// <summary>Seconds for one unit; 0: none.</summary>
    [ProtoMember(2)] public float GoldSeconds { get; init; }
    [ProtoMember(3)] public float ExpSeconds { get; init; }
    /// <summary>Seconds for one idle pack.</summary>
    [ProtoMember(4)] public int PackSeconds { get; init; }
    /// <summary>Seconds for one idle chest.</summary>
    [ProtoMember(5)] public int ChestSeconds { get; init; }
    /// <summary>Nothing gathers beyond.</summary>
    [ProtoMember(6)] public int MaxSeconds { get; init; }
    /// <summary>Nothing can be collected before.</summary>
    [ProtoMember(7)] public int MinSeconds { get; init; }
    /// <summary>What a quick reward gives at once.</summary>
    [ProtoMember(8)] public int QuickSeconds { get; init; }
}

public sealed class HookRewardConfigTable() : ConfigTable<HookRewardConfig, HookRewardConfigTable>(row => row.Id);
