namespace Data;

/// <summary>What a draw from a chest can give. After ten draws the rows of the chest begin again.</summary>
[ProtoContract]
public sealed class RandomDropConfig
{
    /// <summary>Number of draws after which the rows of a chest begin again.</summary>
    public const int DrawsPerRound = 10;

    [ProtoMember(1)] public int Id { get; init; }
    /// <summary>Number of draws made before in the same round.</summary>
    [ProtoMember(2)] public int Count { get; init; }
    /// <summary>Text that announces the next draw.</summary>
    [ProtoMember(3)] public string Tip { get; init; } = "";
    [ProtoMember(4)] public List<int> DropGroupIds { get; init; } = [];
    /// <summary>How often each group is rolled.</summary>
    [ProtoMember(5)] public List<int> RollCounts { get; init; } = [];
    /// <summary>Not used by the game.</summary>
    [ProtoMember(6)] public string DropText { get; init; } = "";
}

public sealed class RandomDropConfigTable() : PairConfigTable<RandomDropConfig, RandomDropConfigTable>(row => (row.Id, row.Count))
{
    /// <summary>Returns the row for the next draw, after a number of draws from the same chest.</summary>
    public RandomDropConfig? GetNext(int chest, int drawn) => Get(chest, drawn % RandomDropConfig.DrawsPerRound);
}
