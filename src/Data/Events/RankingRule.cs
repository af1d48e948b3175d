namespace Data;

/// <summary>A ranking of an event.</summary>
/// <param name="Type">Which one.</param>
/// <param name="Best">The rivals have ten eighths of it, nine, and so on down to one.</param>
/// <param name="ScoreOf">What counts for the player.</param>
/// <param name="Grows">A sum that grows while the event lasts, that of the rivals as well.</param>
public sealed record RankingRule(RankType Type, long Best, Func<EventRecords, long> ScoreOf, bool Grows = false);
