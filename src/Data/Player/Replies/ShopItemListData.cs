namespace Data;

/// <summary>What the player has bought in the shops since their limits last started again, see <see cref="ShopConfig.Count"/>.</summary>
[ProtoContract]
public sealed class ShopItemListData
{
    [ProtoMember(1)] public int UserId { get; set; }
    [ProtoMember(2)] public List<ShopItemCountData> Items { get; set; } = [];

    public int CountOf(int row) => Items.Find(record => record.Id == row)?.BoughtCount ?? 0;

    public void Add(int row, int count)
    {
        var record = Items.Find(entry => entry.Id == row);
        if (record is null) Items.Add(record = new ShopItemCountData { Id = row });
        record.BoughtCount += count;
        record.BoughtCountAlt += count;
    }
}

[ProtoContract]
public sealed class ShopItemCountData
{
    /// <summary>Row of the article in <see cref="ShopConfig"/>.</summary>
    [ProtoMember(1)] public int Id { get; set; }
    [ProtoMember(2)] public int BoughtCount { get; set; }
    /// <summary>Always equal to <see cref="BoughtCount"/>, and not read by the game.</summary>
    [ProtoMember(3)] public int BoughtCountAlt { get; set; }
}
