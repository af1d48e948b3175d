namespace Data;

/// <summary>What a draw from a chest can give. After ten draws the rows of the chest begin again.</summary>
[ProtoContract]
public sealed class RandomDropConfig
{
    [ProtoMember(1)] public int Id { get; init; }
    /// <summary>Last digit of the number of draws made before, 0 to 9.</summary>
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
    public RandomDropConfig? GetNext(int chest, int drawn) => Get(chest, drawn % 10);
}
