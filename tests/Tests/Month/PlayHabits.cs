namespace Tests;

/// <summary>When and for how long a simulated player plays.</summary>
/// <param name="Name">Name in the command line.</param>
/// <param name="Begin">First day. It differs, so that each player meets other events of the year.</param>
/// <param name="Hours">Hours of the day at which he starts to play.</param>
/// <param name="Minutes">Minutes that he plays each time.</param>
/// <param name="HasCard">Whether he has the monthly card, and so sweeps battles that he has won instead of fighting them again.</param>
internal sealed record PlayHabits(string Name, DateTime Begin, int[] Hours, int Minutes, bool HasCard = false)
{
    public static readonly PlayHabits[] All =
    [
        new("casual", new(2024, 5, 6), [20], 20),
        new("keen", new(2024, 12, 9), [9, 20], 60),
        new("card", new(2025, 1, 20), [20], 20, HasCard: true),
    ];

    public bool IsKeen => Hours.Length > 1;
}
