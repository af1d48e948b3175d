namespace Data;

/// <summary>An offer that is paid with real money or by watching a video.</summary>
[ProtoContract]
public sealed class RechargeConfig
{
    /// <summary>Values of <see cref="LimitPeriod"/>: the offer can be bought once a day, a week or a month.</summary>
    public const int Daily = 2, Weekly = 3, Monthly = 4;

    [ProtoMember(1)] public int Id { get; init; }
    /// <summary>Id of the product in the store.</summary>
    [ProtoMember(2)] public string ProductId { get; init; } = "";
    [ProtoMember(3)] public string ProductName { get; init; } = "";
    [ProtoMember(4)] public int LimitPeriod { get; init; }
    /// <summary>In dollars; 0: free, or for a video.</summary>
    [ProtoMember(5)] public double Price { get; init; }
    /// <summary>Not used by the game.</summary>
    [ProtoMember(6)] public double Price2 { get; init; }
    /// <summary>1: the first purchase gives the rewards twice.</summary>
    [ProtoMember(7)] public int DoubleFirst { get; init; }
    /// <summary>1: each player can buy the offer only once.</summary>
    [ProtoMember(8)] public int OnceOnly { get; init; }
    /// <summary>Monthly and VIP cards: given at once.</summary>
    [ProtoMember(9)] public List<GoodsEntry> FirstRewards { get; init; } = [];
    /// <summary>Monthly and VIP cards: given every day.</summary>
    [ProtoMember(10)] public List<GoodsEntry> DailyRewards { get; init; } = [];
    /// <summary>Mystic packs: given on the day of the purchase. The next two are for the two days after it.</summary>
    [ProtoMember(11)] public List<GoodsEntry> Day1Rewards { get; init; } = [];
    [ProtoMember(12)] public List<GoodsEntry> Day2Rewards { get; init; } = [];
    [ProtoMember(13)] public List<GoodsEntry> Day3Rewards { get; init; } = [];
    [ProtoMember(14)] public List<GoodsEntry> Rewards { get; init; } = [];
    /// <summary>Title and text of the letter that brings the goods if the client did not collect them after the payment.</summary>
    [ProtoMember(15)] public string MailTitle { get; init; } = "";
    [ProtoMember(16)] public string MailText { get; init; } = "";
    /// <summary>Stage that must be cleared; 0: none.</summary>
    [ProtoMember(17)] public int UnlockStage { get; init; }
}

public sealed class RechargeConfigTable() : ConfigTable<RechargeConfig, RechargeConfigTable>(row => row.Id);
