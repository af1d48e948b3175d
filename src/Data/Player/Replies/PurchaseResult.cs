namespace Data;

/// <summary>The answer to a purchase, with what the player gets for it.</summary>
[ProtoContract]
public sealed class PurchaseResult
{
    [ProtoMember(1)] public string Status { get; set; } = "";
    [ProtoMember(2)] public List<Reward> Rewards { get; set; } = [];
    /// <summary>If it is not null, it replaces the client's copy of the player.</summary>
    [ProtoMember(3)] public PlayerData? PlayerData { get; set; }
}
