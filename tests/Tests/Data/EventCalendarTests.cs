using System.Globalization;
using Data;
using Xunit;

namespace Tests;

public sealed class EventCalendarTests
{
    [Theory]
    [InlineData("2024-01-01 00:00:00", 0, 70, 63)]
    [InlineData("2024-01-07 23:59:59", 0, 70, 63)]
    [InlineData("2024-01-08 00:00:00", 0, 71, 68)]
    [InlineData("2024-02-05 12:00:00", 0, 70, 68)]
    [InlineData("2026-12-30 12:00:00", 0, 71, 63)]
    [InlineData("2024-01-01 00:00:00", 76, 76, 63)]
    public void One_season_and_one_festival_are_open_at_any_time(string time, int chosen, int season, int festival)
    {
        ActivityConfig[] activities = [.. Enumerable.Range(1, 76).Select(id => new ActivityConfig { Id = id })];
        var now = Time(time);
        EventCalendar.Write(activities, now, (ActivityType)chosen);

        var events = activities.Where(activity => activity.StartTime != "").ToArray();
        Assert.Equal(9, events.Length);
        Assert.All(events, activity => Assert.True(Time(activity.EndTime) >= now));
        Assert.Equal([festival, season], events.Where(activity => Time(activity.StartTime) <= now).Select(activity => activity.Id));
    }

    private static DateTime Time(string text) => DateTime.ParseExact(text, EventCalendar.TimeFormat, CultureInfo.InvariantCulture);
}
