namespace Tests;

/// <summary>How much of somebody's day belongs to the game.</summary>
/// <param name="Name">By which the command knows it.</param>
/// <param name="Begin">The first day. Each life meets other events of the year.</param>
/// <param name="Hours">At which he sits down.</param>
/// <param name="Minutes">Each time.</param>
/// <param name="HasCard">Battles that he has won are swept instead of fought.</param>
internal sealed record Life(string Name, DateTime Begin, int[] Hours, int Minutes, bool HasCard = false)
{
    public static readonly Life[] All =
    [
        new("casual", new(2024, 5, 6), [20], 20),
        new("keen", new(2024, 12, 9), [9, 20], 60),
        new("card", new(2025, 1, 20), [20], 20, HasCard: true),
    ];

    public bool IsKeen => Hours.Length > 1;
}
