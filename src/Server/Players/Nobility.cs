namespace Server;

/// <summary>The player's rank among the nobles.</summary>
internal static class Nobility
{
    private const int VideosPerDay = 5;

    public static void StartDay(NobilityData nobility)
    {
        nobility.AdSignsLeft = VideosPerDay;
        nobility.SignDay++;
        if (NobilitySignConfigTable.Instance.Get(nobility.SignDay) is null) (nobility.SignDay, nobility.SignMask) = (1, 0);
    }

    public static bool HasSomething(NobilityData nobility) =>
        nobility.AdSignsLeft > 0
        || !RandomUtil.HasBit(nobility.SignMask, nobility.SignDay)
        || NobilityConfigTable.Instance.GetAll().Exists(row =>
            row.Level <= nobility.Level && !RandomUtil.HasBit(nobility.LevelRewardMask, row.Level));
}
