/*
 * Tests the event plan that EventCalendar.Write enters into activity rows, and whether the rewards
 * of an event suffice for its last chest. The plan is checked through OpenAt, which makes one
 * blank row for each ActivityType, has them filled in for a given moment and returns the types
 * that are open then. Opened.Names is static and can open events by name outside their weeks, so
 * Dispose empties it after each test.
 */
using System.Globalization;
using Data;
using Xunit;
using static Data.ActivityType;

namespace Tests;

public sealed class EventCalendarTests : IDisposable
{
    public void Dispose() => Opened.Names = [];

    /// <summary>
    /// A null leaves that kind unchecked. The spring and moon festivals follow the lunar calendar,
    /// hence two years for each: the lunar new year is on 29 January in 2025 and on 17 February in
    /// 2026.
    /// </summary>
    [Theory]
    [InlineData("2026-12-30", "", Christmas, NewYear)]
    [InlineData("2026-12-27", "", Christmas, null)]
    [InlineData("2026-10-31", "", Halloween, null)]
    [InlineData("2026-07-15", "", SummerJubilee, null)]
    [InlineData("2026-02-17", "", SpringFestival, null)]
    [InlineData("2025-01-29", "", SpringFestival, null)]
    [InlineData("2027-02-14", "", null, ValentinesDay)]
    [InlineData("2027-03-20", "", null, SpringDay)]
    [InlineData("2026-09-25", "", null, MoonFestival)]
    [InlineData("2025-10-06", "", null, MoonFestival)]
    [InlineData("2026-12-30", "halloween", Halloween, NewYear)]
    [InlineData("2026-12-30", "moon,spring-festival", SpringFestival, MoonFestival)]
    public void Events_come_in_their_own_weeks(string day, string opened, ActivityType? season, ActivityType? festival)
    {
        Opened.Names = opened.Split(',');
        var open = OpenAt(Day(day));
        if (season is { } expectedSeason) Assert.Contains(expectedSeason, open);
        if (festival is { } expectedFestival) Assert.Contains(expectedFestival, open);
    }

    [Fact]
    public void Every_week_has_one_season_and_one_festival_and_every_other_week_a_mini_game()
    {
        var withoutGame = 0;
        ActivityType[] before = [];
        // 1 January 2024 is a Monday, so each step lands on the start of a week.
        for (var day = Day("2024-01-01"); day.Year < 2060; day = day.AddDays(7))
        {
            var open = OpenAt(day);
            // The last second of the week must show the same events as its first.
            Assert.Equal(open, OpenAt(day.AddDays(7).AddSeconds(-1)));
            Assert.True(open.Length == 2 && GameEvents.Seasons.Count(gameEvent => open.Contains(gameEvent.Id)) == 1, $"{day}: {string.Join(", ", open)}");
            // Counts the weeks in a row without a mini-game, so a value of 2 would mean two such
            // weeks on end.
            withoutGame = GameEvents.All.Any(gameEvent => gameEvent.Games.Intersect(StageIds.MiniGames).Any() && open.Contains(gameEvent.Id)) ? 0 : withoutGame + 1;
            Assert.True(withoutGame < 2, $"{day}: no game");
            // Christmas may stay open for a second week; other events may not follow themselves.
            Assert.True(open.Intersect(before).All(activity => activity == Christmas), $"{day}: {string.Join(", ", open)} again");
            before = open;
        }
    }

    /// <summary>
    /// Tickets come from signing in, tasks and the shop, and a few draws are paid for with videos. Events that draw with tokens are left out, because their
    /// mini-game gives those every day.
    /// </summary>
    [Fact]
    public void A_player_who_takes_part_in_a_whole_event_can_draw_often_enough_for_its_last_chest()
    {
        using var tables = TestTables.OfTheGame();
        Assert.All(GameEvents.All.Where(gameEvent => gameEvent.DrawChests().Count > 0 && gameEvent.DrawCost()!.SubType != gameEvent.Token), gameEvent =>
        {
            var ticket = gameEvent.DrawCost()!.SubType;
            var freeTickets = new[] { EventClaim.Sign, EventClaim.SignChest, EventClaim.Task }.SelectMany(claim => EventRules.GiftsOf(gameEvent, claim))
                .SelectMany(gift => gift.Rewards).Where(goods => goods.SubType == ticket).Sum(goods => goods.Number);
            var ticketsForSale = ShopConfigTable.Instance.GetAll().Where(row => row.ShopType == gameEvent.ShopType && row.Goods?.SubType == ticket).Sum(row => row.Count);
            // The number of draws that the last chest asks for must not exceed the draws for
            // videos plus the tickets that are free or for sale, with one ticket counted as one
            // draw.
            Assert.InRange(gameEvent.DrawChests()[^1].Draws, 1, EventRules.AdDraws + freeTickets + ticketsForSale);
        });
    }

    private static ActivityType[] OpenAt(DateTime now)
    {
        ActivityConfig[] activities = [.. Enum.GetValues<ActivityType>().Select(activity => new ActivityConfig { Id = (int)activity })];
        EventCalendar.Write(activities, now);
        // Closed events must have an end that is still to come as well, so the count covers all
        // events and not just the two that are open.
        Assert.Equal(GameEvents.All.Length, activities.Count(activity => activity.End >= now));
        return [.. activities.Where(activity => activity.IsOpenAt(now)).Select(activity => (ActivityType)activity.Id)];
    }

    /// <summary>
    /// The invariant culture makes the dates read the same on every machine.
    /// </summary>
    private static DateTime Day(string text) => DateTime.Parse(text, CultureInfo.InvariantCulture);
}
