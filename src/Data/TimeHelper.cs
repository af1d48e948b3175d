namespace Data;

/// <summary>The game's clock and calendar. They run in UTC+8, whatever the time zone of the device is.</summary>
public static class TimeHelper
{
    private const int Minute = 60, Hour = 60 * Minute, Day = 24 * Hour;

    /// <summary>Difference from UTC. A new day begins at midnight of this clock, everywhere in the game.</summary>
    public static readonly TimeSpan Offset = TimeSpan.FromHours(8);

    public static readonly DateTime Origion = DateTime.UnixEpoch;

    /// <summary>Clock from which all times are taken. Tests replace it.</summary>
    public static TimeProvider Source { get; set; } = TimeProvider.System;

    /// <summary>Milliseconds since 1970, in UTC+8.</summary>
    public static long ServerTime => (long)(Source.GetUtcNow().UtcDateTime + Offset - Origion).TotalMilliseconds;

    /// <summary>Seconds since 1970, in UTC+8.</summary>
    public static long LocalSecond => ServerTime / 1000;

    /// <summary>The current date and time, without fractions of a second.</summary>
    public static DateTime ServerDateTime => UnixTimeStamp(LocalSecond);

    /// <summary>Time left until midnight, when new daily gifts are available.</summary>
    public static TimeSpan UntilTomorrow => ServerDateTime.Date.AddDays(1) - ServerDateTime;

    /// <summary>The first moment of the next month.</summary>
    public static DateTime NextMonth
    {
        get
        {
            var now = ServerDateTime;
            return new DateTime(now.Year, now.Month, 1).AddMonths(1);
        }
    }

    /// <summary>The next time at which rankings and leagues close: on Sunday at 23:00.</summary>
    public static DateTime NextRankingsEnd => GetNextWeekday(ServerDateTime, DayOfWeek.Sunday);

    /// <summary>Converts seconds, as records store them, to a date that can be compared with <see cref="ServerDateTime"/>.</summary>
    public static DateTime UnixTimeStamp(long seconds) => Origion.AddSeconds(seconds);

    /// <summary>Returns the next time that it is 23:00 on this weekday.</summary>
    public static DateTime GetNextWeekday(DateTime today, DayOfWeek day)
    {
        var days = (day - today.DayOfWeek + 7) % 7;
        if (days == 0 && today.Hour >= 23) days = 7;
        return today.Date.AddDays(days).AddHours(23);
    }

    /// <summary>
    /// Returns the number of a week within its year. Weeks begin on Monday. By design, the days before the first Monday
    /// of a year belong to the week after them, except in years that begin on a Tuesday.
    /// </summary>
    public static int GetWeekOffset(DateTime date) => (date.DayOfYear - ((int)date.DayOfWeek + 6) % 7) / 7;

    public static bool IsInSameWeek(DateTime date1, DateTime date2) =>
        GetWeekOffset(date1) == GetWeekOffset(date2) && Math.Abs((date1.Date - date2.Date).TotalDays) < 7;

    /// <summary>Returns the first day that does not belong to the same week any more.</summary>
    public static DateTime GetNextWeek(DateTime now)
    {
        var day = now.Date.AddDays(1);
        while (IsInSameWeek(now, day)) day = day.AddDays(1);
        return day;
    }

    /// <summary>Writes a duration in its two largest units, such as "2 hours 5 minutes".</summary>
    public static string ConvertSecondsToDHMS(int seconds) => Localised("time.long.", seconds, LargestUnit(seconds));

    /// <summary>Writes a duration in its two largest units, such as "2 h 5 min".</summary>
    public static string ConvertToShortDHMS(int seconds) => Localised("time.short.", seconds, LargestUnit(seconds));

    /// <summary>Writes a duration from its largest unit down to the last one that is not zero, such as "1 d" or "1 h 0 min 5 s".</summary>
    public static string ConvertSecondsToShortDHMS(int seconds)
    {
        const string units = "dhms";
        var s = Math.Max(seconds, 0);
        var first = units.IndexOf(LargestUnit(s), StringComparison.Ordinal);
        // The index in "dhms" of the last unit that is not zero.
        var last = s % Minute != 0 ? 3 : s / Minute % 60 != 0 ? 2 : s / Hour % 24 != 0 ? 1 : 0;
        return Localised("time.trim.", s, units[first..(Math.Max(first, last) + 1)]);
    }

    /// <summary>Writes a duration as 00:00:00. Hours and minutes can be left out while they are zero.</summary>
    public static string ConvertSecondsToHMS(int seconds, bool isAutoHiddenHour, bool isAutoHiddenMinute)
    {
        var s = Math.Max(seconds, 0);
        if (s >= Hour || !isAutoHiddenHour) return $"{s / Hour:00}:{s / Minute % 60:00}:{s % 60:00}";
        return s < Minute && isAutoHiddenMinute ? $"{s:00}" : $"{s / Minute:00}:{s % 60:00}";
    }

    /// <summary>Writes a duration as 00:00, for the clock of a battle. Full hours are left out.</summary>
    public static string ConvertSecondsToMS(int seconds) => $"{seconds / Minute % 60:00}:{seconds % 60:00}";

    private static string LargestUnit(int seconds) => seconds >= Day ? "d" : seconds >= Hour ? "h" : seconds >= Minute ? "m" : "s";

    private static string Localised(string family, int seconds, string units)
    {
        var s = Math.Max(seconds, 0);
        return LanguageManager.Instance.LanguageFormat(family + units, s / Day, s / Hour % 24, s / Minute % 60, s % 60);
    }
}
