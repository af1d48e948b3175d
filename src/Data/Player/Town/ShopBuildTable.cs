namespace Data;

/// <summary>The buildings of the town, without those that the player has not begun to build.</summary>
[ProtoContract]
public sealed class ShopBuildTable
{
    [ProtoMember(1)] public OrderedDictionary<int, ShopBuildData> Items { get; set; } = [];
    /// <summary>The id that was given to the newest building.</summary>
    [ProtoMember(2)] public int NextId { get; set; }

    public void BindRows()
    {
        foreach (var building in Items.Values) building.BindRow();
    }

    public ShopBuildData? Find(int configId) => Items.Values.FirstOrDefault(building => building.ConfigId == configId);

    public int GetLevel(int configId) => Find(configId)?.Level ?? 0;
}

/// <summary>A building. Times are in milliseconds.</summary>
[ProtoContract]
public sealed class ShopBuildData
{
    [ProtoMember(1)] public int Id { get; set; }
    [ProtoMember(2)] public int ConfigId { get; set; }
    /// <summary>Pieces that the building has made and the player has not collected.</summary>
    [ProtoMember(3)] public int Stored { get; set; }
    /// <summary>0 while it is being built.</summary>
    [ProtoMember(4)] public int Level { get; set; }
    /// <summary>When the current upgrade started; 0 when there is none, <see cref="TownRules.SpedUp"/> when it is complete at once.</summary>
    [ProtoMember(5)] public long StartTime { get; set; }
    /// <summary>When the player last collected what the building had made.</summary>
    [ProtoMember(6)] public long CollectTime { get; set; }

    public ShopBuildConfig? ShopBuildConfig { get; private set; }

    public void BindRow() => ShopBuildConfig = ShopBuildConfigTable.Instance.Get(ConfigId, Level);
}
