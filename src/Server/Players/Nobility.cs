namespace Server;

/// <summary>The player's rank among the nobles.</summary>
internal static class Nobility
{
    public static void StartDay(NobilityData nobility)
    {
        nobility.AdSignsLeft = NobilityRules.VideosPerDay;
        nobility.SignDay++;
        if (NobilitySignConfigTable.Instance.Get(nobility.SignDay) is null) (nobility.SignDay, nobility.SignMask) = (1, 0);
    }

    public static bool HasSomething(NobilityData nobility) =>
        NobilityRules.CanWatch(nobility) == "" || NobilityRules.CanSign(nobility) == ""
        || NobilityConfigTable.Instance.GetAll().Exists(row => NobilityRules.CanOpen(nobility, row.Level) == "");
}
