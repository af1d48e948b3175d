namespace Data;

/// <summary>The conditions that unlock a feature. A feature without a row is always open.</summary>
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
    /// <summary>Real money that the player must have spent so far.</summary>
    [ProtoMember(6)] public double UnlockValue { get; init; }
    /// <summary>Position in the strategy guide, and the bit that marks its reward as claimed; 0: not in the guide.</summary>
    [ProtoMember(7)] public int GuideIndex { get; init; }
    [ProtoMember(8)] public GoodsEntry? Reward { get; init; }
    /// <summary>Where the button in the strategy guide leads, see <see cref="AccessTypes"/>.</summary>
    [ProtoMember(9)] public int AccessType { get; init; }
}

public sealed class FunctionOpenConfigTable() : ConfigTable<FunctionOpenConfig, FunctionOpenConfigTable>(row => row.Id);
