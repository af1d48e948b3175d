namespace Data;

/// <summary>The buildings that stand.</summary>
[ProtoContract]
public sealed class ShopBuildTable
{
    [ProtoMember(1)] public OrderedDictionary<int, ShopBuildData> Items { get; set; } = [];
    /// <summary>The last number given to a building.</summary>
    [ProtoMember(2)] public int NextId { get; set; }

    public void BindRows()
    {
        foreach (var building in Items.Values) building.BindRow();
    }

    public ShopBuildData? Find(int configId) => Items.Values.FirstOrDefault(building => building.ConfigId == configId);

    public int GetLevel(int configId) => Find(configId)?.Level ?? 0;
}

/// <summary>Times are in milliseconds.</summary>
[ProtoContract]
public sealed class ShopBuildData
{
    [ProtoMember(1)] public int Id { get; set; }
    [ProtoMember(2)] public int ConfigId { get; set; }
    /// <summary>Made, and not yet collected.</summary>
    [ProtoMember(3)] public int Stored { get; set; }
    /// <summary>0 until it is built.</summary>
    [ProtoMember(4)] public int Level { get; set; }
    /// <summary>Since when it is raised; 0: it is not, 1: that was bought to be over.</summary>
    [ProtoMember(5)] public long StartTime { get; set; }
    /// <summary>What it stores was made since then.</summary>
    [ProtoMember(6)] public long CollectTime { get; set; }

    public ShopBuildConfig? ShopBuildConfig { get; private set; }

    public void BindRow() => ShopBuildConfig = ShopBuildConfigTable.Instance.Get(ConfigId, Level);
}
