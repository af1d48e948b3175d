namespace Data;

/// <summary>A recipe of the workshop.</summary>
[ProtoContract]
public sealed class ShopGenConfig
{
    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public string Name { get; init; } = "";
    /// <summary>For one piece.</summary>
    [ProtoMember(3)] public List<GoodsEntry> Materials { get; init; } = [];
    /// <summary>[recipe, pieces of it collected first], or nothing.</summary>
    [ProtoMember(4)] public List<int> Prerequisite { get; init; } = [];
    [ProtoMember(5)] public int ResultItemId { get; init; }
    /// <summary>Milliseconds for one piece.</summary>
    [ProtoMember(6)] public int MakeTime { get; init; }
    /// <summary>Level of the main building.</summary>
    [ProtoMember(7)] public int NeedMainLevel { get; init; }
}

public sealed class ShopGenConfigTable() : ConfigTable<ShopGenConfig, ShopGenConfigTable>(row => row.Id);
