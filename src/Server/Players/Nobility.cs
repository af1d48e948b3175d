namespace Server;

/// <summary>The player's rank among the nobles.</summary>
internal static class Nobility
{
    public static void StartDay(NobilityData nobility)
    {
        nobility.AdSignsLeft = NobilityRules.VideosPerDay;
        nobility.SignDay++;
        if (NobilitySignConfigTable.Instance.Get(nobility.SignDay) is null)
        {
            nobility.SignDay = 1;
            nobility.SignMask = 0;
        }
    }

    /// <summary>Whether the window should have a red badge. Sign-ins and videos only help towards the next rank, so they do not count on the highest.</summary>
    public static bool HasBadge(NobilityData nobility)
    {
        var canGetExp = NobilityRules.CheckWatch(nobility) == Refusal.None || NobilityRules.CheckSign(nobility) == Refusal.None;
        return (canGetExp && !NobilityRules.IsHighest(nobility))
            || NobilityConfigTable.Instance.GetAll().Exists(row => NobilityRules.CheckOpen(nobility, row.Level) == Refusal.None);
    }
}
