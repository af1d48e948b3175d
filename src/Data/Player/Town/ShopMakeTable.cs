namespace Data;

/// <summary>The workshop: its current orders, and how much it has made so far.</summary>
[ProtoContract]
public sealed class ShopMakeTable
{
    [ProtoMember(1)] public OrderedDictionary<int, ShopMakeData> Items { get; set; } = [];
    /// <summary>The id that was given to the newest order.</summary>
    [ProtoMember(2)] public int NextId { get; set; }
    /// <summary>Collected pieces of each recipe, as far as they help to unlock the next recipe.</summary>
    [ProtoMember(3)] public OrderedDictionary<int, int> CollectedCounts { get; set; } = [];
    /// <summary>Pieces of each recipe that were ever ordered.</summary>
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
    /// <summary>In milliseconds, see <see cref="TimeHelper.ServerTime"/>; <see cref="TownRules.SpedUp"/> when it is complete at once.</summary>
    [ProtoMember(4)] public long StartTime { get; set; }
    [ProtoMember(5)] public int Count { get; set; }

    public ShopGenConfig? ShopGenConfig { get; private set; }

    /// <summary>The item that is being made.</summary>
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
