namespace Data;

/// <summary>Idle rewards. The client has to store the seed in the player's data before it grants the rewards: packs are rolled with it.</summary>
[ProtoContract]
public sealed class HookRewardReply
{
    [ProtoMember(1)] public List<Reward> Rewards { get; set; } = [];
    [ProtoMember(2)] public int RollSeed { get; set; }
}
