namespace Data;

/// <summary>Idle rewards. The seed comes first into the player's record, then the rewards are granted.</summary>
[ProtoContract]
public sealed class HookRewardReply
{
    [ProtoMember(1)] public List<Reward> Rewards { get; set; } = [];
    [ProtoMember(2)] public int RollSeed { get; set; }
}
