namespace Data;

/// <summary>A ranking of an event.</summary>
/// <param name="Type">Which one.</param>
/// <param name="Best">What the best rival has at least.</param>
/// <param name="ScoreOf">What counts for the player.</param>
/// <param name="Grows">A sum that grows while the event lasts, that of the rivals as well.</param>
public sealed record RankingRule(RankType Type, long Best, Func<EventRecords, long> ScoreOf, bool Grows = false);
