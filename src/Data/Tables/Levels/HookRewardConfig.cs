namespace Data;

/// <summary>How fast idle rewards accumulate.</summary>
[ProtoContract]
public sealed class HookRewardConfig
{
    [ProtoMember(1)] public int Id { get; init; }
    /// <summary>Seconds for one gold; 0: there is none.</summary>
    [ProtoMember(2)] public float GoldSeconds { get; init; }
    /// <summary>Seconds for one point of experience; 0: there is none.</summary>
    [ProtoMember(3)] public float ExpSeconds { get; init; }
    /// <summary>Seconds for one idle pack.</summary>
    [ProtoMember(4)] public int PackSeconds { get; init; }
    /// <summary>Seconds for one idle chest.</summary>
    [ProtoMember(5)] public int ChestSeconds { get; init; }
    /// <summary>Seconds after which nothing more accumulates.</summary>
    [ProtoMember(6)] public int MaxSeconds { get; init; }
    /// <summary>Seconds after which the rewards can be collected.</summary>
    [ProtoMember(7)] public int MinSeconds { get; init; }
    /// <summary>A quick reward gives at once what accumulates in this number of seconds.</summary>
    [ProtoMember(8)] public int QuickSeconds { get; init; }
}

public sealed class HookRewardConfigTable() : ConfigTable<HookRewardConfig, HookRewardConfigTable>(row => row.Id);
