namespace Data;

/// <summary>The rewards of a battle, and the player's total score after it.</summary>
public abstract class FinishReply
{
    [ProtoMember(1)] public List<Reward> Rewards { get; set; } = [];
    /// <summary>The total score.</summary>
    [ProtoMember(2)] public int Fraction { get; set; }
}

[ProtoContract]
public sealed class ReturnFinishTeamLevel : FinishReply;

[ProtoContract]
public sealed class ReturnFinishTeamPeakArenaLevel : FinishReply
{
    /// <summary>By how much the battle has changed the score.</summary>
    [ProtoMember(3)] public int Add { get; set; }
}

[ProtoContract]
public sealed class ReturnFinishChristmasChallengeLevel : FinishReply;

[ProtoContract]
public sealed class ReturnFinishChristmasEndlessLevel : FinishReply;
