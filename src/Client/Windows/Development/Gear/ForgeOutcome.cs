namespace Client;

/// <summary>The result of a piece of work at the forge.</summary>
/// <param name="Sound">Name of the sound that is played during the work.</param>
/// <param name="Won">Rewards for the player.</param>
/// <param name="FailureText">Language key of the tip that is shown after a failure; empty after a success.</param>
public sealed record ForgeOutcome(string Sound, IReadOnlyList<Reward> Won, string FailureText = "");
