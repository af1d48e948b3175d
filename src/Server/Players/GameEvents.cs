/*
 * Defines what sets the events apart and starts the day for all of them. Each field fills a
 * GameEvent with its tables, its record and the way its tasks are counted, and what it leaves out
 * keeps the empty default. StartDay runs the common start of each event, then refills the daily
 * tries that only some have, and finally handles the Moon Festival, which has no GameEvent. Static
 * fields are set from top to bottom, so the two arrays have to stay below the events they list, or
 * they would hold nulls.
 */
namespace Server;

/// <summary>The events of the year.</summary>
internal static class GameEvents
{
    /// <summary>
    /// Tasks on the stage layer read the best wave from the record, and the others read the kills
    /// from the period. Both start anew together, because StartDay replaces record and period in
    /// one go. The function names the field that is just being set; this works because it is called
    /// only later, and the exclamation mark tells the compiler so.
    /// </summary>
    public static readonly GameEvent SummerJubilee = new()
    {
        Id = ActivityType.SummerJubilee,
        ShopType = 5,
        RecordOf = events => events.SummerJubilee,
        Renew = events => events.SummerJubilee = new(),
        Signs = () => SummerJubileeSignConfigTable.Instance.GetAll(),
        SignChests = () => SummerJubileeSignChestConfigTable.Instance.GetAll(),
        Tasks = () => SummerJubileeTaskConfigTable.Instance.GetAll(),
        ProgressOf = (account, task) => task.Condition == (int)TaskConditionType.TCT_Total_StageLayer
            ? account.Events.SummerJubilee.EndlessWave
            : SummerJubilee!.PeriodOf(account).Kills,
        Prizes = () => SummerJubileeLuckySpinConfigTable.Instance.GetAll(),
        DrawChests = () => SummerJubileeLuckySpinChestConfigTable.Instance.GetAll(),
        Rankings = [RankType.SummerJubileeKillerCount, RankType.SummerJubileeStageLayer],
    };

    /// <summary>
    /// Tasks of group 1 follow the kills, which are kept in the period, and the other groups follow
    /// the total damage in the record.
    /// </summary>
    public static readonly GameEvent Halloween = new()
    {
        Id = ActivityType.Halloween,
        ShopType = 8,
        RecordOf = events => events.Halloween,
        Renew = events => events.Halloween = new(),
        Signs = () => HalloweenSignConfigTable.Instance.GetAll(),
        SignChests = () => HalloweenSignChestConfigTable.Instance.GetAll(),
        Tasks = () => HalloweenTaskConfigTable.Instance.GetAll(),
        ProgressOf = (account, task) => task.Group == 1 ? Halloween!.PeriodOf(account).Kills : account.Events.Halloween.TotalDamage,
        Prizes = () => HalloweenLuckySpinConfigTable.Instance.GetAll(),
        DrawChests = () => HalloweenLuckySpinChestConfigTable.Instance.GetAll(),
        Rankings = [RankType.HalloweenTotalDamage, RankType.HalloweenKillerCount],
    };

    /// <summary>
    /// Both counters of the tasks come from the record here: the endless wave for group 1, and the
    /// total score for the other groups.
    /// </summary>
    public static readonly GameEvent Christmas = new()
    {
        Id = ActivityType.Christmas,
        ShopType = 10,
        RecordOf = events => events.Christmas,
        Renew = events => events.Christmas = new(),
        Signs = () => ChristmasSignConfigTable.Instance.GetAll(),
        SignChests = () => ChristmasSignChestConfigTable.Instance.GetAll(),
        Tasks = () => ChristmasTaskConfigTable.Instance.GetAll(),
        ProgressOf = (account, task) => task.Group == 1 ? account.Events.Christmas.EndlessWave : account.Events.Christmas.TotalScore,
        Prizes = () => ChristmasLuckySpinConfigTable.Instance.GetAll(),
        DrawChests = () => ChristmasLuckySpinChestConfigTable.Instance.GetAll(),
        Rankings = [RankType.ChristmasTotalFraction, RankType.ChristmasKillerCount],
    };

    /// <summary>
    /// There are no sign-in tables, so Sign and OpenSignChest find no row and refuse. HasReels
    /// makes a request for 10 draws yield 3 prizes with 10 times their reward. The cost is the
    /// usual one, as DrawCost is not set.
    /// </summary>
    public static readonly GameEvent Anniversary = new()
    {
        Id = ActivityType.Anniversary,
        Token = 2870,
        ShopType = 14,
        RecordOf = events => events.Anniversary,
        Renew = events => events.Anniversary = new(),
        Tasks = () => AnniversaryTaskConfigTable.Instance.GetAll(),
        ProgressOf = (account, task) => task.Group == 1 ? account.Events.Anniversary.TotalScore : account.Events.Anniversary.BladeTossTotalScore,
        Prizes = () => AnniversaryLuckySpinConfigTable.Instance.GetAll(),
        DrawChests = () => AnniversaryLuckySpinChestConfigTable.Instance.GetAll(),
        HasReels = true,
        Rankings = [RankType.AnniversaryBestFraction, RankType.AnniversaryBestDamage],
    };

    /// <summary>
    /// All tasks share one counter, the total damage, and differ only in their targets. There are
    /// no prizes to draw; instead the record has daily challenges, which StartDay below refills and
    /// HasSomething looks at.
    /// </summary>
    public static readonly GameEvent SpringFestival = new()
    {
        Id = ActivityType.SpringFestival,
        ShopType = 15,
        RecordOf = events => events.SpringFestival,
        Renew = events => events.SpringFestival = new(),
        Signs = () => SpringFestivalSignConfigTable.Instance.GetAll(),
        SignChests = () => SpringFestivalSignChestConfigTable.Instance.GetAll(),
        Tasks = () => SpringFestivalTaskConfigTable.Instance.GetAll(),
        ProgressOf = (account, _) => account.Events.SpringFestival.TotalDamage,
        Rankings = [RankType.SpringFestivalTotalDamage],
    };

    /// <summary>
    /// Draws have a price of their own here. Tasks outside group 1 count the packs in the period,
    /// so that progress is lost if the period is replaced. No rankings are set, so the start of a
    /// day gives no ranking rewards.
    /// </summary>
    public static readonly GameEvent ValentinesDay = new()
    {
        Id = ActivityType.ValentinesDay,
        Token = 2370,
        RecordOf = events => events.ValentinesDay,
        Renew = events => events.ValentinesDay = new(),
        Tasks = () => ValentinesDayTaskConfigTable.Instance.GetAll(),
        ProgressOf = (account, task) => task.Group == 1 ? account.Events.ValentinesDay.TotalScore : ValentinesDay!.PeriodOf(account).Packs,
        Prizes = () => ValentinesDayLuckySpinConfigTable.Instance.GetAll(),
        DrawChests = () => ValentinesDayLuckySpinChestConfigTable.Instance.GetAll(),
        HasReels = true,
        DrawCost = () => GameConstants.ValentinesSpinCost,
    };

    /// <summary>
    /// Has sign-in gifts but no chests for them, and neither draws nor rankings. A single total
    /// score moves all tasks forward.
    /// </summary>
    public static readonly GameEvent NewYear = new()
    {
        Id = ActivityType.NewYear,
        Token = 2840,
        ShopType = 11,
        RecordOf = events => events.NewYear,
        Renew = events => events.NewYear = new(),
        Signs = () => NewYearSignConfigTable.Instance.GetAll(),
        Tasks = () => NewYearTaskConfigTable.Instance.GetAll(),
        ProgressOf = (account, _) => account.Events.NewYear.TotalScore,
    };

    /// <summary>
    /// Built like the New Year event, with its own tables, token, shop and score.
    /// </summary>
    public static readonly GameEvent SpringDay = new()
    {
        Id = ActivityType.SpringDay,
        Token = 2860,
        ShopType = 13,
        RecordOf = events => events.SpringDay,
        Renew = events => events.SpringDay = new(),
        Signs = () => SpringDaySignConfigTable.Instance.GetAll(),
        Tasks = () => SpringDayTaskConfigTable.Instance.GetAll(),
        ProgressOf = (account, _) => account.Events.SpringDay.TotalScore,
    };

    /// <summary>The hub has a door for the season's event and one for the festival. The Moon Festival is a list of days alone.</summary>
    public static readonly GameEvent[]
        Seasons = [SummerJubilee, Halloween, Christmas, Anniversary, SpringFestival],
        Festivals = [ValentinesDay, NewYear, SpringDay];

    public static void StartDay(Account account)
    {
        // Has to come before the lines below: on the first day of an event it replaces the record,
        // and tries set earlier would go with the old one.
        foreach (var one in Seasons.Concat(Festivals)) one.StartDay(account);
        var events = account.Events;
        // Sets the number instead of adding to it, so unused tries do not pile up. The same holds
        // for the votes.
        if (SpringFestival.IsOpen) events.SpringFestival.ChallengeTimesLeft = Activities.PerDay(ActivityType.SpringFestival, 0);
        if (ValentinesDay.IsOpen) events.ValentinesDay.VotesLeft = 3;
        StartMoonDay(account);
    }

    /// <summary>
    /// Does by hand what GameEvent.StartDay does for the others. The state lies in the account's
    /// entry for this activity: Value is the day of the festival, and ClaimedMask is cleared when
    /// it returns.
    /// </summary>
    private static void StartMoonDay(Account account)
    {
        if (ActivityConfigTable.Instance.Get((int)ActivityType.MoonFestival) is not { } row || !row.IsOpenAt(TimeHelper.ServerDateTime)) return;
        var days = account[ActivityType.MoonFestival];
        // A player without a stored period gets null here, which differs from the start time, so a
        // first visit also begins the festival anew.
        if (account.Events.Periods.GetValueOrDefault(days.Id)?.StartTime != row.StartTime)
        {
            account.Events.Periods[days.Id] = new EventPeriod { StartTime = row.StartTime, EndTime = row.EndTime };
            days.ClaimedMask = 0;
            account.Bought.Items.RemoveAll(bought => ShopConfigTable.Instance.Get(bought.Id)?.ShopType == 7);
        }
        // Set on each day of the festival, not just the first; the first day is 1.
        days.Value = GameEvent.DaysSince(row.StartTime);
    }
}
