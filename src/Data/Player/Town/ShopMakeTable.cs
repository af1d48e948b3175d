namespace Data;

/// <summary>The workshop: what is being made, and what has been.</summary>
[ProtoContract]
public sealed class ShopMakeTable
{
    [ProtoMember(1)] public OrderedDictionary<int, ShopMakeData> Items { get; set; } = [];
    /// <summary>The last number given to an order.</summary>
    [ProtoMember(2)] public int NextId { get; set; }
    /// <summary>Pieces by recipe that count for recipes behind it.</summary>
    [ProtoMember(3)] public OrderedDictionary<int, int> CollectedCounts { get; set; } = [];
    /// <summary>Pieces by recipe that were ever ordered.</summary>
    [ProtoMember(4)] public OrderedDictionary<int, int> MadeCounts { get; set; } = [];

    public void BindRows()
    {
        foreach (var order in Items.Values) order.BindRows();
    }

    public ShopMakeData? Get(int id) => Items.GetValueOrDefault(id);

    public int CountByRecipe(int recipeId) => Items.Values.Count(order => order.RecipeId == recipeId);
}

/// <summary>An order of the workshop.</summary>
[ProtoContract]
public sealed class ShopMakeData
{
    [ProtoMember(1)] public int Id { get; set; }
    [ProtoMember(2)] public int RecipeId { get; set; }
    [ProtoMember(3)] public int ItemId { get; set; }
    /// <summary>Milliseconds; 1: it was bought to be ready.</summary>
    [ProtoMember(4)] public long StartTime { get; set; }
    [ProtoMember(5)] public int Count { get; set; }

    public ShopGenConfig? ShopGenConfig { get; private set; }

    /// <summary>What is being made.</summary>
    public ItemConfig? Config { get; private set; }

    /// <summary>Milliseconds for all pieces.</summary>
    public long Duration => (long)(ShopGenConfig?.MakeTime ?? 0) * Count;

    public bool IsReady => TimeHelper.ServerTime - StartTime >= Duration;

    public void BindRows()
    {
        ShopGenConfig = ShopGenConfigTable.Instance.Get(RecipeId);
        Config = ShopGenConfig is null ? null : ItemConfigTable.Instance.Get(ItemId);
    }
}
