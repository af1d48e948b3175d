namespace Data;

/// <summary>So much of something, as a price or a reward in a table.</summary>
[ProtoContract]
public sealed class GoodsEntry
{
    /// <summary><see cref="ERewardMainType"/>.</summary>
    [ProtoMember(1)] public int MainType { get; init; }
    /// <summary>Money: <see cref="EMoneySubType"/>; items: their id; packs: theirs.</summary>
    [ProtoMember(2)] public int SubType { get; init; }
    [ProtoMember(3)] public int Number { get; init; }

    /// <summary>One to be changed: rows are shared.</summary>
    public Reward ToReward() => new(this);

    public override string ToString() => $"{MainType}, {SubType}, {Number}";
}
