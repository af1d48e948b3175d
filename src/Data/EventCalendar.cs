using System.Globalization;
using Engine;

namespace Data;

/// <summary>The events take turns: at any time one season and one festival are open, each from Monday to Sunday.</summary>
public static class EventCalendar
{
    public const string TimeFormat = "yyyy-MM-dd HH:mm:ss";

    /// <summary>Weeks are counted from this Monday.</summary>
    public static readonly DateTime Start = new(2024, 1, 1);

    private static readonly ActivityType[] Seasons =
        [ActivityType.SummerJubilee, ActivityType.Halloween, ActivityType.Christmas, ActivityType.Anniversary, ActivityType.SpringFestival];

    private static readonly ActivityType[] Festivals =
        [ActivityType.MoonFestival, ActivityType.NewYear, ActivityType.ValentinesDay, ActivityType.SpringDay];

    /// <summary>A developer's settings: the events that are open all year, by the numbers of their activities.</summary>
    public const string SeasonSetting = "developer.season", FestivalSetting = "developer.festival";

    /// <summary>Moves the events on to their present weeks: when the program starts, and with every new day.</summary>
    public static void Update() => Write(
        ActivityConfigTable.Instance.GetAll(), TimeHelper.ServerDateTime,
        (ActivityType)LocalStore.Get(SeasonSetting, 0), (ActivityType)LocalStore.Get(FestivalSetting, 0));

    /// <summary>Gives every event its present or next week.</summary>
    /// <param name="activities">The rows to write to.</param>
    /// <param name="now">In server time.</param>
    /// <param name="season">Opens this one instead of the one whose turn it is.</param>
    /// <param name="festival">The same for the festivals.</param>
    public static void Write(IEnumerable<ActivityConfig> activities, DateTime now, ActivityType season = 0, ActivityType festival = 0)
    {
        var week = (int)Math.Floor((now - Start).TotalDays / 7);
        foreach (var activity in activities)
        {
            var id = (ActivityType)activity.Id;
            var ahead = WeeksAhead(id, Seasons, season, week) ?? WeeksAhead(id, Festivals, festival, week);
            if (ahead is null) continue;
            var monday = Start.AddDays(7 * (week + ahead.Value));
            activity.StartTime = Text(monday);
            activity.EndTime = Text(monday.AddDays(7).AddSeconds(-1));
        }
    }

    /// <summary>Until the event's next turn; null when it is none of the group.</summary>
    private static int? WeeksAhead(ActivityType activity, ActivityType[] group, ActivityType chosen, int week)
    {
        var turn = Array.IndexOf(group, activity);
        if (turn < 0) return null;
        var open = group.Contains(chosen) ? Array.IndexOf(group, chosen) : Wrap(week, group.Length);
        return Wrap(turn - open, group.Length);
    }

    private static int Wrap(int number, int length) => (number % length + length) % length;

    private static string Text(DateTime time) => time.ToString(TimeFormat, CultureInfo.InvariantCulture);
}
