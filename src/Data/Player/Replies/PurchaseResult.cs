namespace Data;

/// <summary>What an order has brought.</summary>
[ProtoContract]
public sealed class PurchaseResult
{
    [ProtoMember(1)] public string Status { get; set; } = "";
    [ProtoMember(2)] public List<Reward> Rewards { get; set; } = [];
    /// <summary>When there, it takes the place of the client's copy.</summary>
    [ProtoMember(3)] public PlayerData? PlayerData { get; set; }
}
