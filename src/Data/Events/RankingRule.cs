namespace Data;

/// <summary>A ranking of an event.</summary>
/// <param name="Type">The ranking.</param>
/// <param name="ReferenceScore">The reference for the scores of the rivals, who have 10/8, 9/8 and so on down to 1/8 of it.</param>
/// <param name="ScoreOf">Returns the score of the player.</param>
/// <param name="Grows">Whether the score is a sum that grows during the event. Those of the rivals then grow too.</param>
public sealed record RankingRule(RankType Type, long ReferenceScore, Func<EventRecords, long> ScoreOf, bool Grows = false);
