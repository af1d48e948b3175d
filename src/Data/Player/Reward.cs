namespace Data;

/// <summary>A number of goods of one kind that a player gets or pays.</summary>
[ProtoContract]
public sealed class Reward
{
    public Reward() { }

    public Reward(int mainType, int subType, int number) => (MainType, SubType, Number) = (mainType, subType, number);

    /// <summary>Copies goods from a table, and multiplies their number.</summary>
    public Reward(GoodsEntry goods, int times = 1) : this(goods.MainType, goods.SubType, (int)Math.Min((long)goods.Number * times, int.MaxValue)) { }

    /// <summary><see cref="ERewardMainType"/>.</summary>
    [ProtoMember(1)] public int MainType { get; set; }
    /// <summary>For money an <see cref="EMoneySubType"/>, for items the item's id, for packs the pack's id.</summary>
    [ProtoMember(2)] public int SubType { get; set; }
    [ProtoMember(3)] public int Number { get; set; }

    public GoodsEntry ToGoods() => new() { MainType = MainType, SubType = SubType, Number = Number };

    public override string ToString() => $"{MainType}, {SubType}, {Number}";
}
