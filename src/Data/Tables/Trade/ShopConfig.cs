namespace Data;

/// <summary>An article in one of the shops.</summary>
[ProtoContract]
public sealed class ShopConfig
{
    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public string Name { get; init; } = "";
    [ProtoMember(3)] public int ShopType { get; init; }
    /// <summary>Price of one piece in gold or gems.</summary>
    [ProtoMember(4)] public GoodsEntry? Price { get; init; }
    /// <summary>Price of ten draws together.</summary>
    [ProtoMember(5)] public GoodsEntry? TenPrice { get; init; }
    /// <summary>Price of one piece in items, such as tickets, keys or tokens.</summary>
    [ProtoMember(6)] public GoodsEntry? PropCost { get; init; }
    [ProtoMember(7)] public GoodsEntry? Goods { get; init; }
    /// <summary>Number that a player can buy before the limit starts again, after a day, a week or with the next event; 0: without limit.</summary>
    [ProtoMember(8)] public int Count { get; init; }
    /// <summary>Not used by the game.</summary>
    [ProtoMember(9)] public int ShopValue { get; init; }
    [ProtoMember(10)] public int SortValue { get; init; }

    /// <summary>Whether a player can own it only once: skins, portraits and frames.</summary>
    public bool IsTreasure => Goods is { MainType: (int)ERewardMainType.Item } goods
        && (EItemMain?)ItemConfigTable.Instance.Get(goods.SubType)?.MainType is EItemMain.SKIN or EItemMain.AVATAR_FRAME;
}

public sealed class ShopConfigTable() : ConfigTable<ShopConfig, ShopConfigTable>(row => row.Id);
