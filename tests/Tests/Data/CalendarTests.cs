/*
 * Tests the time helpers, the opening hours of activities and the lookup of texts by language.
 * Most tests pass the moment in as an argument; the first one sets the clock with TestTime. Texts
 * come from rows that a test puts into its TestTables, after which LanguageManager has to run Init
 * and then ChangeLanguage. That manager is one shared instance, so each test that needs a language
 * chooses it itself.
 */
using Data;
using Xunit;

namespace Tests;

public sealed class CalendarTests : IDisposable
{
    private readonly TestTables tables = new();

    public void Dispose() => tables.Dispose();

    [Fact]
    public void The_game_uses_the_time_zone_utc_plus_8()
    {
        using var time = new TestTime(new DateTime(1970, 1, 1, 8, 0, 1).AddMilliseconds(700));
        Assert.Equal(1700, time.GetUtcNow().ToUnixTimeMilliseconds());
        // Both count from 1970 in local time: 8 h are 28 800 s, and 1.7 s have passed since.
        // LocalSecond and ServerDateTime drop the 700 ms.
        Assert.Equal((28_801_700, 28_801), (TimeHelper.ServerTime, TimeHelper.LocalSecond));
        Assert.Equal(new DateTime(1970, 1, 1, 8, 0, 1), TimeHelper.ServerDateTime);
    }

    /// <summary>
    /// 5 May 2024 is a Sunday. At 23:00:00 sharp the answer is already the Sunday after.
    /// </summary>
    [Theory]
    [InlineData("2024-05-05 22:59:59", "2024-05-05 23:00")]
    [InlineData("2024-05-05 23:00:00", "2024-05-12 23:00")]
    [InlineData("2024-05-06 00:00:00", "2024-05-12 23:00")]
    public void Leagues_close_on_Sunday_at_23(string now, string end) =>
        Assert.Equal(DateTime.Parse(end), TimeHelper.GetNextWeekday(DateTime.Parse(now), DayOfWeek.Sunday));

    /// <summary>
    /// 1 January 2023 is a Sunday, yet it shares a week with Monday the 2nd, while the day before
    /// it belongs to another week. The last pair has the same date in two years, so the year has to
    /// count as well.
    /// </summary>
    [Theory]
    [InlineData("2023-01-01", "2023-01-02", true)]
    [InlineData("2023-01-02", "2023-01-09", false)]
    [InlineData("2022-12-31", "2023-01-01", false)]
    [InlineData("2023-05-08", "2023-05-14", true)]
    [InlineData("2022-05-09", "2023-05-09", false)]
    public void Weeks_begin_on_Monday_and_with_the_year(string first, string second, bool isSameWeek) =>
        Assert.Equal(isSameWeek, TimeHelper.IsInSameWeek(DateTime.Parse(first), DateTime.Parse(second)));

    /// <summary>
    /// 1 January 2027 is a Friday and its week lasts until the 8th. Later the next Monday counts:
    /// Wednesday the 13th and Sunday the 17th both lead to the 18th.
    /// </summary>
    [Theory]
    [InlineData("2026-12-31 12:00", "2027-01-01")]
    [InlineData("2027-01-01 12:00", "2027-01-08")]
    [InlineData("2027-01-13 12:00", "2027-01-18")]
    [InlineData("2027-01-17 23:59", "2027-01-18")]
    public void Weekly_purchases_come_back_in_the_next_week(string now, string day) =>
        Assert.Equal(DateTime.Parse(day), TimeHelper.GetNextWeek(DateTime.Parse(now)));

    /// <summary>
    /// The long form names the largest unit only, the short form goes down to the last unit that is
    /// not zero: 90 060 s are 1 day, 1 hour and 1 minute, so its key ends in dhm. Clock hours run
    /// on past 24, and a negative duration counts as zero.
    /// </summary>
    [Theory]
    [InlineData(-5, "s 0", "s 0", "00:00:00", "00")]
    [InlineData(3599, "m 59", "ms 59", "00:59:59", "59:59")]
    [InlineData(3600, "h 1", "h 1", "01:00:00", "01:00:00")]
    [InlineData(86_399, "h 23", "hms 23", "23:59:59", "23:59:59")]
    [InlineData(90_060, "d 1", "dhm 1", "25:01:00", "25:01:00")]
    [InlineData(86_401, "d 1", "dhms 1", "24:00:01", "24:00:01")]
    public void Durations_are_shown_in_suitable_units(int seconds, string words, string trimmed, string clock, string shortClock)
    {
        string[] units = ["d", "h", "m", "s", "dh", "dhm", "dhms", "hm", "hms", "ms"];
        // Each text consists of its unit and the placeholder of its leading unit, such as "hms
        // {1}". The result thus tells which key was chosen and that the values are passed in the
        // order d, h, m, s.
        tables.With<LanguageConfig>([.. units.SelectMany((unit, i) => new[] { "long", "trim" }.Select((family, j) => new LanguageConfig
        {
            Id = i * 2 + j,
            Key = $"time.{family}.{unit}",
            Text3 = unit + " {" + "dhms".IndexOf(unit[0]) + "}",
        }))]);
        LanguageManager.Instance.Init();
        LanguageManager.Instance.ChangeLanguage(EnLanguageType.EN);

        Assert.Equal(words, TimeHelper.ConvertSecondsToDHMS(seconds));
        Assert.Equal(trimmed, TimeHelper.ConvertSecondsToShortDHMS(seconds));
        Assert.Equal(clock, TimeHelper.ConvertSecondsToHMS(seconds, false, false));
        Assert.Equal(shortClock, TimeHelper.ConvertSecondsToHMS(seconds, true, true));
    }

    [Theory]
    [InlineData("2024-05-06 00:00:00", true)]
    [InlineData("2024-05-12 23:59:59", true)]
    [InlineData("2024-05-13 00:00:00", false)]
    [InlineData("2024-05-05 23:59:59", false)]
    public void An_event_is_open_from_its_first_to_its_last_second(string now, bool open)
    {
        var row = new ActivityConfig { StartTime = "2024-05-06 00:00:00", EndTime = "2024-05-12 23:59:59" };
        Assert.Equal(open, row.IsOpenAt(DateTime.Parse(now)));
        // An end that is not a date keeps the event closed and throws nothing.
        Assert.False(new ActivityConfig { StartTime = row.StartTime, EndTime = "x" }.IsOpenAt(DateTime.Parse(now)));
    }

    [Fact]
    public void Texts_follow_the_chosen_language()
    {
        // Text is read for Chinese, Text3 for English and Text5 for Japanese. Two rows share the
        // key "hi", and the later one wins.
        tables.With(
            new LanguageConfig { Id = 1, Key = "hi", Text = "你好 {0}", Text3 = "Hello {0}" },
            new LanguageConfig { Id = 2, Key = "hi", Text = "嗨 {0}", Text3 = "Hi {0}", Text5 = "{0} {1}" },
            new LanguageConfig { Id = 3, Key = "stars", Text3 = "{0:One star|# stars}, {1:0.0}" });
        var texts = LanguageManager.Instance;
        texts.Init();
        var updates = 0;
        void Count() => updates++;
        texts.ActionUpdateLanguage += Count;
        texts.ChangeLanguage(EnLanguageType.EN);
        texts.ChangeLanguage(EnLanguageType.ZH);
        Assert.Equal("嗨 7", texts.LanguageFormat("hi", 7));
        texts.ChangeLanguage(EnLanguageType.JP);
        // This text wants two values and gets one, so it comes back unformatted.
        Assert.Equal("{0} {1}", texts.LanguageFormat("hi", 7));
        texts.ChangeLanguage(EnLanguageType.EN);
        texts.ActionUpdateLanguage -= Count;

        // A key without a row is returned as it is, and null gives an empty text.
        Assert.Equal(("Hi 7", "none", ""), (texts.LanguageFormat("hi", 7), texts.GetValue("none"), texts.LanguageFormat(null, 7)));
        Assert.Equal(("One star, 0.5", "2 stars, 1.5"), (texts.LanguageFormat("stars", 1, 0.5f), texts.LanguageFormat("stars", "2", 1.5f)));
        // The first change is none if the game was in English already.
        Assert.InRange(updates, 3, 4);
    }
}
