namespace Data;

/// <summary>What a chest draw is rolled from, by the last digit of the draws made.</summary>
[ProtoContract]
public sealed class RandomDropConfig
{
    [ProtoMember(1)] public int Id { get; init; }
    /// <summary>0 to 9.</summary>
    [ProtoMember(2)] public int Count { get; init; }
    /// <summary>Text that announces the next draw.</summary>
    [ProtoMember(3)] public string Tip { get; init; } = "";
    [ProtoMember(4)] public List<int> DropGroupIds { get; init; } = [];
    /// <summary>One number for each group.</summary>
    [ProtoMember(5)] public List<int> RollCounts { get; init; } = [];
    /// <summary>Not used by the game.</summary>
    [ProtoMember(6)] public string DropText { get; init; } = "";
}

public sealed class RandomDropConfigTable() : PairConfigTable<RandomDropConfig, RandomDropConfigTable>(row => (row.Id, row.Count))
{
    /// <summary>What the next draw of a chest is rolled from, after so many.</summary>
    public RandomDropConfig? GetNext(int chest, int drawn) => Get(chest, drawn % 10);
}
