namespace Client;

/// <summary>
/// Calculates the stars that the player gets for several cards of the same element (Magic), or for several heroes of the same element (Formation), and writes
/// his progress.
/// </summary>
public static class MagicPointHelper
{
    public static int GetMagicStars(int points) => Stars(GameConstants.MagicElementThresholds, points);

    public static string GetMagicProgressText(int points) => Progress(GameConstants.MagicElementThresholds, points);

    public static int GetFormationStars(int points) => Stars(GameConstants.HeroElementThresholds, points);

    public static string GetFormationProgressText(int points) => Progress(GameConstants.HeroElementThresholds, points);

    /// <summary>Sums the levels of cards by their element.</summary>
    public static int[] Count(IEnumerable<MagicConfig> cards)
    {
        var points = new int[(int)EElementType.WIND + 1];
        foreach (var card in cards)
        {
            if (card.Element < points.Length) points[card.Element] += card.Level;
        }
        return points;
    }

    private static int Stars(List<int> thresholds, int points) => thresholds.Count(threshold => points >= threshold);

    /// <summary>Writes the points and what the next star needs, such as "2/3". The points are green when there is no further star.</summary>
    private static string Progress(List<int> thresholds, int points)
    {
        if (thresholds.Count == 0) return $"{points}";
        var next = thresholds[Math.Min(Stars(thresholds, points), thresholds.Count - 1)];
        return points < next ? $"{points}/{next}" : $"{UIHelper.InGreen($"{points}")}/{next}";
    }
}
