namespace Client;

/// <summary>Reports that one hero has defeated another.</summary>
/// <param name="AttackerName">Name of the player whose hero has won.</param>
/// <param name="DeadName">Name of the player whose hero was defeated.</param>
/// <param name="Count">Number of heroes that the winner has defeated in a row; or, if a streak is over, its length.</param>
/// <param name="IsOver">Whether this ends a streak of the loser.</param>
/// <param name="IsOwn">Whether the winner is the hero whom the player steers.</param>
public readonly record struct ContinuousKillerData(string AttackerName, string DeadName, int Count, bool IsOver, bool IsOwn);
