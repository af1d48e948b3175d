namespace Data;

/// <summary>The game's calendar: the clock of UTC+8, wherever the device stands.</summary>
public static class TimeHelper
{
    private const int Minute = 60, Hour = 60 * Minute, Day = 24 * Hour;

    private static readonly TimeSpan Offset = TimeSpan.FromHours(8);

    public static readonly DateTime Origion = DateTime.UnixEpoch;

    /// <summary>Where the time comes from; tests replace it.</summary>
    public static TimeProvider Source { get; set; } = TimeProvider.System;

    /// <summary>Milliseconds.</summary>
    public static long ServerTime => (long)(Source.GetUtcNow().UtcDateTime + Offset - Origion).TotalMilliseconds;

    /// <summary>Seconds.</summary>
    public static long LocalSecond => ServerTime / 1000;

    /// <summary>The wall clock, in whole seconds.</summary>
    public static DateTime ServerDateTime => UnixTimeStamp(LocalSecond);

    /// <summary>Until the next day begins, with its gifts.</summary>
    public static TimeSpan UntilTomorrow => ServerDateTime.Date.AddDays(1) - ServerDateTime;

    /// <summary>When the next month begins.</summary>
    public static DateTime NextMonth
    {
        get
        {
            var now = ServerDateTime;
            return new DateTime(now.Year, now.Month, 1).AddMonths(1);
        }
    }

    /// <summary>A time in seconds, as records carry it, to be compared with <see cref="ServerDateTime"/>.</summary>
    public static DateTime UnixTimeStamp(long seconds) => Origion.AddSeconds(seconds);

    /// <summary>The coming 23:00 of that weekday: rankings and leagues close then.</summary>
    public static DateTime GetNextWeekday(DateTime today, DayOfWeek day)
    {
        var days = (day - today.DayOfWeek + 7) % 7;
        if (days == 0 && today.Hour >= 23) days = 7;
        return today.Date.AddDays(days).AddHours(23);
    }

    /// <summary>Weeks begin on Monday, and anew with each year: it is agreed that the days before its first Monday belong to the week after them.</summary>
    public static int GetWeekOffset(DateTime date) => (date.DayOfYear - ((int)date.DayOfWeek + 6) % 7) / 7;

    public static bool IsInSameWeek(DateTime date1, DateTime date2) =>
        GetWeekOffset(date1) == GetWeekOffset(date2) && Math.Abs((date1.Date - date2.Date).TotalDays) < 7;

    /// <summary>The first day that no longer belongs to the same week.</summary>
    public static DateTime GetNextWeek(DateTime now)
    {
        var day = now.Date.AddDays(1);
        while (IsInSameWeek(now, day)) day = day.AddDays(1);
        return day;
    }

    /// <summary>In the words that fit its largest unit.</summary>
    public static string ConvertSecondsToDHMS(int seconds) => Localised("time.long.", seconds, LargestUnit(seconds));

    /// <summary>The same, abbreviated.</summary>
    public static string ConvertToShortDHMS(int seconds) => Localised("time.short.", seconds, LargestUnit(seconds));

    /// <summary>From the largest unit down to the last one that is not zero.</summary>
    public static string ConvertSecondsToShortDHMS(int seconds)
    {
        const string units = "dhms";
        var s = Math.Max(seconds, 0);
        var first = units.IndexOf(LargestUnit(s), StringComparison.Ordinal);
        var last = s % Minute != 0 ? 3 : s / Minute % 60 != 0 ? 2 : s / Hour % 24 != 0 ? 1 : 0;
        return Localised("time.trim.", s, units[first..(Math.Max(first, last) + 1)]);
    }

    /// <summary>As a clock shows it; hours and minutes may hide while they are zero.</summary>
    public static string ConvertSecondsToHMS(int seconds, bool isAutoHiddenHour, bool isAutoHiddenMinute)
    {
        var s = Math.Max(seconds, 0);
        if (s >= Hour || !isAutoHiddenHour) return $"{s / Hour:00}:{s / Minute % 60:00}:{s % 60:00}";
        return s < Minute && isAutoHiddenMinute ? $"{s:00}" : $"{s / Minute:00}:{s % 60:00}";
    }

    /// <summary>As the clock of a battle shows it: the minutes of the hour, and the seconds.</summary>
    public static string ConvertSecondsToMS(int seconds) => $"{seconds / Minute % 60:00}:{seconds % 60:00}";

    private static string LargestUnit(int seconds) => seconds >= Day ? "d" : seconds >= Hour ? "h" : seconds >= Minute ? "m" : "s";

    private static string Localised(string family, int seconds, string units)
    {
        var s = Math.Max(seconds, 0);
        return LanguageManager.Instance.LanguageFormat(family + units, s / Day, s / Hour % 24, s / Minute % 60, s % 60);
    }
}
