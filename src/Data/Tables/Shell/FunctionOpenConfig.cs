namespace Data;

/// <summary>What opens a feature. A feature without a row is open.</summary>
[ProtoContract]
public sealed class FunctionOpenConfig
{
    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public string Name { get; init; } = "";
    [ProtoMember(3)] public string Desc { get; init; } = "";
    /// <summary>Player level.</summary>
    [ProtoMember(4)] public int RequiredLevel { get; init; }
    /// <summary>Stage that must be cleared.</summary>
    [ProtoMember(5)] public int UnlockStage { get; init; }
    /// <summary>Money spent so far.</summary>
    [ProtoMember(6)] public double UnlockValue { get; init; }
    /// <summary>Place in the strategy guide and bit of its claim; 0: not in the guide.</summary>
    [ProtoMember(7)] public int GuideIndex { get; init; }
    [ProtoMember(8)] public GoodsEntry? Reward { get; init; }
    /// <summary>Where the guide leads.</summary>
    [ProtoMember(9)] public int AccessType { get; init; }
}

public sealed class FunctionOpenConfigTable() : ConfigTable<FunctionOpenConfig, FunctionOpenConfigTable>(row => row.Id);
