using System.Globalization;

namespace Data;

/// <summary>Decides when events are open: always one season and one festival, each from Monday to Sunday.</summary>
public static class EventCalendar
{
    public const string TimeFormat = "yyyy-MM-dd HH:mm:ss";

    /// <summary>Number of weeks before an event's own week in which it does not fill free weeks.</summary>
    private const int QuietWeeks = 4;

    /// <summary>Sets the weeks of all events by today's date. Called when the program starts, when the hub opens and when a new day begins.</summary>
    public static void Update() => Write(ActivityConfigTable.Instance.GetAll(), TimeHelper.ServerDateTime);

    /// <summary>Writes the current or the next week of every event into its row.</summary>
    public static void Write(IReadOnlyList<ActivityConfig> activities, DateTime now)
    {
        var thisWeek = MondayOf(now);
        // A week belongs to the year of its Sunday, as in PlanOf.
        var year = thisWeek.AddDays(6).Year;
        foreach (var group in new[] { GameEvents.Seasons, GameEvents.Festivals })
        {
            var weeks = PlanOf(group, year).Concat(PlanOf(group, year + 1)).ToList();
            var opened = Array.FindAll(group, gameEvent => Opened.Has(gameEvent.Name));

            // While --open has opened some events, the one that is planned for this week stays closed until its next week.
            var firstPlannedWeek = opened.Length > 0 ? thisWeek.AddDays(7) : thisWeek;
            foreach (var gameEvent in group)
            {
                var monday = opened.Contains(gameEvent)
                    ? thisWeek
                    : weeks.Find(week => week.Event == gameEvent && week.Monday >= firstPlannedWeek).Monday;
                if (activities.FirstOrDefault(activity => activity.Id == (int)gameEvent.Id) is not { } row) continue;
                row.StartTime = Text(monday);
                row.EndTime = Text(monday.AddDays(7).AddSeconds(-1));
            }
        }
    }

    /// <summary>
    /// Plans the weeks of a year. An event is open in the weeks of its own days. Each free week goes to the event that has been closed longest,
    /// but never to one without a game, so that there is always a game to play.
    /// </summary>
    private static List<(DateTime Monday, GameEvent Event)> PlanOf(GameEvent[] group, int year)
    {
        var plan = new List<(DateTime Monday, GameEvent Event)>();
        for (var monday = MondayOf(new DateTime(year, 1, 1)); monday < MondayOf(new DateTime(year + 1, 1, 1)); monday = monday.AddDays(7))
        {
            var chosen = Array.Find(group, gameEvent => HasDayInWeek(gameEvent, monday)) ?? group
                .Where(gameEvent => gameEvent.Games.Length > 0 && !IsSoon(gameEvent, monday))
                .MinBy(gameEvent => plan.FindLastIndex(week => week.Event == gameEvent))!;
            plan.Add((monday, chosen));
        }
        return plan;
    }

    /// <summary>Whether the event's own week is one of the <see cref="QuietWeeks"/> after this Monday's.</summary>
    private static bool IsSoon(GameEvent gameEvent, DateTime monday) =>
        Enumerable.Range(1, QuietWeeks).Any(weeks => HasDayInWeek(gameEvent, monday.AddDays(7 * weeks)));

    private static bool HasDayInWeek(GameEvent gameEvent, DateTime monday) =>
        gameEvent.Days(monday.Year).Concat(gameEvent.Days(monday.AddDays(6).Year)).Any(day => day >= monday && day < monday.AddDays(7));

    private static DateTime MondayOf(DateTime day) => day.Date.AddDays(-(((int)day.DayOfWeek + 6) % 7));

    private static string Text(DateTime time) => time.ToString(TimeFormat, CultureInfo.InvariantCulture);
}
