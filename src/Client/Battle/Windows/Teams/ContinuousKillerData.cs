namespace Client;

/// <summary>One hero has defeated another one.</summary>
/// <param name="AttackerName">The player whose hero stands.</param>
/// <param name="DeadName">The other one.</param>
/// <param name="Count">How many in a row the winner has defeated by now; or, where a streak is over, how long it was.</param>
/// <param name="IsOver">The loser's streak ends here.</param>
/// <param name="IsOwn">The winner is the hero whom the player steers.</param>
public readonly record struct ContinuousKillerData(string AttackerName, string DeadName, int Count, bool IsOver, bool IsOwn);
