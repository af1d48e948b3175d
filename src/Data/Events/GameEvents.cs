/*
 * Describes each yearly event as one GameEvent object, so that code which handles events can work
 * from its data. The config tables and player records are reached through lambdas, which read them
 * when called and not while this class is initialized. Days turns a year into dates, either fixed
 * ones or ones that LunarDay calculates. Static fields are initialized from top to bottom, so the
 * arrays Seasons, Festivals and All must stay below the events, or they would hold nulls. The
 * order within the arrays matters too, because the first open event wins.
 */
using System.Globalization;
using static Data.EOpCode;
using static Data.EventClaim;

namespace Data;

/// <summary>The events of the year.</summary>
public static class GameEvents
{
    /// <summary>
    /// Claims has no "new": the braces add entries to the collection that GameEvent already holds,
    /// so it must not be null there. Tasks with the condition TCT_Total_StageLayer progress with
    /// EndlessWave, and those with any other condition with the kills of the event's period. The
    /// reference of 300 kills gives the best rival 300 * 10/8 = 375. The kills add up and are
    /// marked with Grows; the wave ranking is not.
    /// </summary>
    public static readonly GameEvent SummerJubilee = new()
    {
        Id = ActivityType.SummerJubilee,
        Name = "summer",
        Tone = "wind",
        Symbol = "palm-tree:green",
        Days = year => [new(year, 7, 15)],
        Token = ItemIds.SummerToken,
        ShopType = 5,
        Games = [StageIds.Guard],
        RecordOf = events => events.SummerJubilee,
        DataCode = RequestSummerJubileeDataCmd,
        Claims =
        {
            [Sign] = RequestRewardSummerJubileeSignCmd,
            [SignChest] = RequestRewardSummerJubileeSignChestCmd,
            [EventClaim.Task] = RequestRewardSummerJubileeTaskCmd,
            [DrawChest] = RequestRewardSummerJubileeLuckySpinChestCmd,
        },
        DrawCode = RequestRewardSummerJubileeLuckySpinCmd,
        Signs = () => SummerJubileeSignConfigTable.Instance.GetAll(),
        SignChests = () => SummerJubileeSignChestConfigTable.Instance.GetAll(),
        Tasks = () => SummerJubileeTaskConfigTable.Instance.GetAll(),
        ProgressOf = (events, task) => task.Condition == (int)TaskConditionType.TCT_Total_StageLayer
            ? events.SummerJubilee.EndlessWave
            : events.PeriodOf(ActivityType.SummerJubilee).Kills,
        Prizes = () => SummerJubileeLuckySpinConfigTable.Instance.GetAll(),
        DrawChests = () => SummerJubileeLuckySpinChestConfigTable.Instance.GetAll(),
        Rankings =
        [
            new(RankType.SummerJubileeKillerCount, ReferenceScore: 300, events => events.PeriodOf(ActivityType.SummerJubilee).Kills, Grows: true),
            new(RankType.SummerJubileeStageLayer, ReferenceScore: 10, events => events.SummerJubilee.EndlessWave),
        ],
    };

    /// <summary>
    /// Tasks of group 1 count the kills of the period, and all other groups the total damage. The
    /// ranking HalloweenKillerCount does not use those kills: its score is EndlessBest, so its
    /// reference of 200 is measured in that value and puts rivals between 250 and 25.
    /// </summary>
    public static readonly GameEvent Halloween = new()
    {
        Id = ActivityType.Halloween,
        Name = "halloween",
        Tone = "epic",
        Symbol = "pumpkin-lantern:fire",
        Days = year => [new(year, 10, 31)],
        Token = ItemIds.HalloweenToken,
        ShopType = 8,
        Games = [StageIds.HauntedEndless, StageIds.BossRush],
        RecordOf = events => events.Halloween,
        DataCode = RequestHalloweenDataCmd,
        Claims =
        {
            [Sign] = RequestRewardHalloweenSignCmd,
            [SignChest] = RequestRewardHalloweenSignChestCmd,
            [EventClaim.Task] = RequestRewardHalloweenTaskCmd,
            [DrawChest] = RequestRewardHalloweenLuckySpinChestCmd,
        },
        DrawCode = RequestRewardHalloweenLuckySpinCmd,
        Signs = () => HalloweenSignConfigTable.Instance.GetAll(),
        SignChests = () => HalloweenSignChestConfigTable.Instance.GetAll(),
        Tasks = () => HalloweenTaskConfigTable.Instance.GetAll(),
        ProgressOf = (events, task) => task.Group == 1 ? events.PeriodOf(ActivityType.Halloween).Kills : events.Halloween.TotalDamage,
        Prizes = () => HalloweenLuckySpinConfigTable.Instance.GetAll(),
        DrawChests = () => HalloweenLuckySpinChestConfigTable.Instance.GetAll(),
        Rankings =
        [
            new(RankType.HalloweenTotalDamage, ReferenceScore: 100_000, events => events.Halloween.TotalDamage, Grows: true),
            new(RankType.HalloweenKillerCount, ReferenceScore: 200, events => events.Halloween.EndlessBest),
        ],
    };

    /// <summary>
    /// Days returns two dates of the same year here, so callers cannot count on a single one. Group
    /// 1 follows EndlessWave while the second ranking takes EndlessBest, so a task and a ranking
    /// can show different numbers. With the reference 160, rivals score from 200 down to 20.
    /// </summary>
    public static readonly GameEvent Christmas = new()
    {
        Id = ActivityType.Christmas,
        Name = "christmas",
        Tone = "ice",
        Symbol = "snowman:snow",
        Days = year => [new(year, 12, 25), new(year, 12, 31)],
        Token = ItemIds.ChristmasToken,
        ShopType = 10,
        Games = [StageIds.CrystalRush, StageIds.Bounty],
        RecordOf = events => events.Christmas,
        DataCode = RequestChristmasDataCmd,
        Claims =
        {
            [Sign] = RequestRewardChristmasSignCmd,
            [SignChest] = RequestRewardChristmasSignChestCmd,
            [EventClaim.Task] = RequestRewardChristmasTaskCmd,
            [DrawChest] = RequestRewardChristmasLuckySpinChestCmd,
        },
        DrawCode = RequestRewardChristmasLuckySpinCmd,
        Signs = () => ChristmasSignConfigTable.Instance.GetAll(),
        SignChests = () => ChristmasSignChestConfigTable.Instance.GetAll(),
        Tasks = () => ChristmasTaskConfigTable.Instance.GetAll(),
        ProgressOf = (events, task) => task.Group == 1 ? events.Christmas.EndlessWave : events.Christmas.TotalScore,
        Prizes = () => ChristmasLuckySpinConfigTable.Instance.GetAll(),
        DrawChests = () => ChristmasLuckySpinChestConfigTable.Instance.GetAll(),
        Rankings =
        [
            new(RankType.ChristmasTotalFraction, ReferenceScore: 160, events => events.Christmas.TotalScore, Grows: true),
            new(RankType.ChristmasKillerCount, ReferenceScore: 16, events => events.Christmas.EndlessBest),
        ],
    };

    /// <summary>
    /// Has no sign-in: Signs, SignChests and their claims are all left out together. Tasks add up
    /// total scores, group 1 from one game and the other groups from BladeToss, whereas the
    /// rankings compare best scores and therefore do not set Grows.
    /// </summary>
    public static readonly GameEvent Anniversary = new()
    {
        Id = ActivityType.Anniversary,
        Name = "anniversary",
        Tone = "gold",
        Symbol = "party-popper:epic",
        Days = year => [new(year, 5, 15)],
        Token = ItemIds.AnniversaryToken,
        ShopType = 14,
        Games = [StageIds.CakeTower, StageIds.BladeToss],
        RecordOf = events => events.Anniversary,
        DataCode = RequestAnniversaryDataCmd,
        Claims = { [EventClaim.Task] = RequestRewardAnniversaryTaskCmd, [DrawChest] = RequestRewardAnniversaryLuckySpinChestCmd },
        DrawCode = RequestRewardAnniversaryLuckySpinCmd,
        Tasks = () => AnniversaryTaskConfigTable.Instance.GetAll(),
        ProgressOf = (events, task) => task.Group == 1 ? events.Anniversary.TotalScore : events.Anniversary.BladeTossTotalScore,
        Prizes = () => AnniversaryLuckySpinConfigTable.Instance.GetAll(),
        DrawChests = () => AnniversaryLuckySpinChestConfigTable.Instance.GetAll(),
        HasReels = true,
        Rankings =
        [
            new(RankType.AnniversaryBestFraction, ReferenceScore: 130, events => events.Anniversary.BestScore),
            new(RankType.AnniversaryBestDamage, ReferenceScore: 65, events => events.Anniversary.BladeTossBestScore),
        ],
    };

    /// <summary>
    /// Has no lucky spin, so DrawCode, Prizes, DrawChests and the DrawChest claim are all absent.
    /// StartDay overwrites the remaining challenges with MaxCount, so unused ones do not add up.
    /// Its lambda reads the field SpringFestival itself, which is still null while this initializer
    /// runs; it must therefore be called later, and when Row is available.
    /// </summary>
    public static readonly GameEvent SpringFestival = new()
    {
        Id = ActivityType.SpringFestival,
        Name = "spring-festival",
        Tone = "red",
        Symbol = "asian-lantern:gold",
        Days = year => LunarDay(year, month: 1, day: 1),
        Token = ItemIds.SpringFestivalToken,
        ShopType = 15,
        Games = [StageIds.SoloBoss],
        RecordOf = events => events.SpringFestival,
        DataCode = RequestSpringFestivalDataCmd,
        Claims =
        {
            [Sign] = RequestRewardSpringFestivalSignCmd,
            [SignChest] = RequestRewardSpringFestivalSignChestCmd,
            [EventClaim.Task] = RequestRewardSpringFestivalTaskCmd,
        },
        Signs = () => SpringFestivalSignConfigTable.Instance.GetAll(),
        SignChests = () => SpringFestivalSignChestConfigTable.Instance.GetAll(),
        Tasks = () => SpringFestivalTaskConfigTable.Instance.GetAll(),
        ProgressOf = (events, _) => events.SpringFestival.TotalDamage,
        Rankings = [new(RankType.SpringFestivalTotalDamage, ReferenceScore: 100_000, events => events.SpringFestival.TotalDamage, Grows: true)],
        StartDay = events => events.SpringFestival.ChallengeTimesLeft = SpringFestival!.Row!.MaxCount,
    };

    /// <summary>
    /// Sets its own DrawCost, read from GameConstants at each call. StartDay puts the votes back to
    /// 3, whatever was left. Group 1 progresses with the score, other groups with the packs of the
    /// period. It defines no rankings.
    /// </summary>
    public static readonly GameEvent ValentinesDay = new()
    {
        Id = ActivityType.ValentinesDay,
        Name = "valentines",
        Tone = "divine",
        Symbol = "hearts:divine",
        Days = year => [new(year, 2, 14)],
        Token = ItemIds.LoveLetter,
        ShopType = 0,
        Games = [StageIds.Runner],
        RecordOf = events => events.ValentinesDay,
        DataCode = RequestValentinesDayDataCmd,
        Claims = { [EventClaim.Task] = RequestRewardValentinesDayTaskCmd, [DrawChest] = RequestRewardValentinesDayLuckySpinChestCmd },
        DrawCode = RequestRewardValentinesDayLuckySpinCmd,
        Tasks = () => ValentinesDayTaskConfigTable.Instance.GetAll(),
        ProgressOf = (events, task) => task.Group == 1 ? events.ValentinesDay.TotalScore : events.PeriodOf(ActivityType.ValentinesDay).Packs,
        Prizes = () => ValentinesDayLuckySpinConfigTable.Instance.GetAll(),
        DrawChests = () => ValentinesDayLuckySpinChestConfigTable.Instance.GetAll(),
        HasReels = true,
        DrawCost = () => GameConstants.ValentinesSpinCost,
        StartDay = events => events.ValentinesDay.VotesLeft = 3,
    };

    /// <summary>
    /// Every task reads the same total score, so one game advances them all. The date belongs to
    /// the year passed in: the New Year that follows Christmas 2025 comes from Days(2026), not
    /// Days(2025).
    /// </summary>
    public static readonly GameEvent NewYear = new()
    {
        Id = ActivityType.NewYear,
        Name = "new-year",
        Tone = "blue",
        Symbol = "firework-rocket:red",
        Days = year => [new(year, 1, 1)],
        Token = ItemIds.NewYearToken,
        ShopType = 11,
        Games = [StageIds.FireworkLines],
        RecordOf = events => events.NewYear,
        DataCode = RequestNewYearDataCmd,
        Claims = { [Sign] = RequestRewardNewYearSignCmd, [EventClaim.Task] = RequestRewardNewYearTaskCmd },
        Signs = () => NewYearSignConfigTable.Instance.GetAll(),
        Tasks = () => NewYearTaskConfigTable.Instance.GetAll(),
        ProgressOf = (events, _) => events.NewYear.TotalScore,
    };

    /// <summary>
    /// Built like NewYear, with sign-in and tasks but no sign chests, spin or rankings. The date is
    /// fixed and does not follow the astronomical equinox.
    /// </summary>
    public static readonly GameEvent SpringDay = new()
    {
        Id = ActivityType.SpringDay,
        Name = "spring-day",
        Tone = "green",
        Symbol = "flowers:divine",
        Days = year => [new(year, 3, 20)],
        Token = ItemIds.SpringDayToken,
        ShopType = 13,
        Games = [StageIds.BlossomBounce],
        RecordOf = events => events.SpringDay,
        DataCode = RequestSpringDayDataCmd,
        Claims = { [Sign] = RequestRewardSpringDaySignCmd, [EventClaim.Task] = RequestRewardSpringDayTaskCmd },
        Signs = () => SpringDaySignConfigTable.Instance.GetAll(),
        Tasks = () => SpringDayTaskConfigTable.Instance.GetAll(),
        ProgressOf = (events, _) => events.SpringDay.TotalScore,
    };

    /// <summary>
    /// Offers only sign-in rows and a shop. Games, RecordOf, DataCode, Claims and Tasks keep the
    /// defaults of GameEvent, so code that loops over All must cope with those.
    /// </summary>
    public static readonly GameEvent MoonFestival = new()
    {
        Id = ActivityType.MoonFestival,
        Name = "moon",
        Tone = "lightning",
        Symbol = "moon:lightning",
        Days = year => LunarDay(year, month: 8, day: 15),
        Token = ItemIds.MoonToken,
        ShopType = 7,
        Signs = () => MoonFestivalSignConfigTable.Instance.GetAll(),
    };

    /// <summary>The hub has one button for the open season and one for the open festival. When several are open, it takes the first of the list.</summary>
    public static readonly GameEvent[]
        Seasons = [SummerJubilee, Halloween, Christmas, Anniversary, SpringFestival],
        Festivals = [MoonFestival, NewYear, ValentinesDay, SpringDay],
        All = [.. Seasons, .. Festivals];

    /// <summary>Finds a day of the Chinese lunar calendar. A leap month moves all months after it.</summary>
    private static DateTime[] LunarDay(int year, int month, int day)
    {
        // This calendar numbers the months of a leap year from 1 to 13, and the leap month takes a
        // number of its own.
        var calendar = new ChineseLunisolarCalendar();
        // The calendar throws for years outside its range, which runs from 1901 to early 2101.
        // Both border years are excluded, so 1902 to 2100 pass; for others the empty array means
        // that the event has no day.
        if (year <= calendar.MinSupportedDateTime.Year || year >= calendar.MaxSupportedDateTime.Year) return [];
        // Returns 0 without a leap month, otherwise its position in the count to 13: 7 for 2025,
        // where it follows the sixth month.
        var leap = calendar.GetLeapMonth(year);
        // For 2025 and month 8, 7 <= 8 makes it month 9, and day 15 is 6 October. Equality counts
        // as well: a leap month numbered 8 repeats the seventh, so the real eighth is again number
        // 9. Month 1 never moves.
        return [calendar.ToDateTime(year, leap > 0 && leap <= month ? month + 1 : month, day, 0, 0, 0, 0)];
    }
}
