namespace Data;

/// <summary>A recipe of the workshop.</summary>
[ProtoContract]
public sealed class ShopGenConfig
{
    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public string Name { get; init; } = "";
    /// <summary>Materials for one piece.</summary>
    [ProtoMember(3)] public List<GoodsEntry> Materials { get; init; } = [];
    /// <summary>[other recipe, number of its pieces that the player must have collected], or empty.</summary>
    [ProtoMember(4)] public List<int> Prerequisite { get; init; } = [];
    [ProtoMember(5)] public int ResultItemId { get; init; }
    /// <summary>Milliseconds for one piece.</summary>
    [ProtoMember(6)] public int MakeTime { get; init; }
    /// <summary>Level that the main building must have.</summary>
    [ProtoMember(7)] public int NeedMainLevel { get; init; }

    /// <summary>The parts of <see cref="Prerequisite"/>. 0 for a recipe without one.</summary>
    public int RecipeBefore => Prerequisite.ElementAtOrDefault(0);
    public int NeededPieces => Prerequisite.ElementAtOrDefault(1);
}

public sealed class ShopGenConfigTable() : ConfigTable<ShopGenConfig, ShopGenConfigTable>(row => row.Id);
