namespace Data;

/// <summary>Something for sale.</summary>
[ProtoContract]
public sealed class ShopConfig
{
    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public string Name { get; init; } = "";
    [ProtoMember(3)] public int ShopType { get; init; }
    /// <summary>Of one, in money.</summary>
    [ProtoMember(4)] public GoodsEntry? Price { get; init; }
    /// <summary>Of ten draws together.</summary>
    [ProtoMember(5)] public GoodsEntry? TenPrice { get; init; }
    /// <summary>Of one, in tickets, keys or tokens.</summary>
    [ProtoMember(6)] public GoodsEntry? PropCost { get; init; }
    [ProtoMember(7)] public GoodsEntry? Goods { get; init; }
    /// <summary>How often it can be bought.</summary>
    [ProtoMember(8)] public int Count { get; init; }
    /// <summary>Not used by the game.</summary>
    [ProtoMember(9)] public int ShopValue { get; init; }
    [ProtoMember(10)] public int SortValue { get; init; }

    /// <summary>Skins, portraits and frames stay with their owner: nobody needs one twice.</summary>
    public bool IsTreasure => Goods is { MainType: (int)ERewardMainType.Item } goods
        && (EItemMain?)ItemConfigTable.Instance.Get(goods.SubType)?.MainType is EItemMain.SKIN or EItemMain.AVATAR_FRAME;
}

public sealed class ShopConfigTable() : ConfigTable<ShopConfig, ShopConfigTable>(row => row.Id);
