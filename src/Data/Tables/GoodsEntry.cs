namespace Data;

/// <summary>A number of goods of one kind, as a price or a reward in a table.</summary>
[ProtoContract]
public sealed class GoodsEntry
{
    /// <summary><see cref="ERewardMainType"/>.</summary>
    [ProtoMember(1)] public int MainType { get; init; }
    /// <summary>For money an <see cref="EMoneySubType"/>, for items the item's id, for packs the pack's id.</summary>
    [ProtoMember(2)] public int SubType { get; init; }
    [ProtoMember(3)] public int Number { get; init; }

    /// <summary>Returns a copy that can be changed, unlike the shared row.</summary>
    public Reward ToReward() => new(this);

    public override string ToString() => $"{MainType}, {SubType}, {Number}";
}
