namespace Server;

/// <summary>
/// Resets and rewards what belongs to a day, a week or a month. Several days of absence count as one. If the clock
/// was set back, nothing is given and nothing taken away; the days are then counted from the new date.
/// </summary>
internal static class Rollover
{
    /// <summary>Days since 1 January 1970, in the time of the server.</summary>
    public static int Today => (int)(TimeHelper.ServerTime / TimeSpan.MillisecondsPerDay);

    /// <summary>Like <see cref="Week"/>, but it changes earlier, when the rankings close.</summary>
    private static int RankWeek => (TimeHelper.NextRankingsEnd - TimeHelper.Origion).Days / 7;

    /// <summary>Weeks since 1970. Weeks begin on a Monday, three days before the Thursday on which that year began.</summary>
    private static int Week => (Today + 3) / 7;

    private static int Month => TimeHelper.ServerDateTime.Year * 12 + TimeHelper.ServerDateTime.Month;

    /// <summary>Whether a new day, week or event has begun for which the player's data are not ready yet.</summary>
    public static bool IsDue(Account account) =>
        Today != account.Day || Week != account.Week || RankWeek != account.RankWeek || EventProgress.HasNewEvent(account);

    public static void BringUpToDate(Account account, Rand random)
    {
        StoredTimes.CorrectFutureTimes(account);
        account.Day = Math.Min(account.Day, Today);
        account.Week = Math.Min(account.Week, Week);
        account.RankWeek = Math.Min(account.RankWeek, RankWeek);
        // A stored month that is only one ahead stays: the clock was a little fast, and the pass of that month may already be paid for.
        if (account.Month > Month + 1) account.Month = Month;
        if (RankWeek > account.RankWeek) SettleRankings(account);
        if (Week > account.Week) StartWeek(account);
        if (Today > account.Day) StartDay(account, random);
        EventProgress.BeginNew(account);
    }

    private static void StartDay(Account account, Rand random)
    {
        EventProgress.StartDay(account, TimeHelper.Origion.AddDays(account.Day));
        account.Day = Today;
        account.Player.UserAttributes.DayCount++;
        account.Today.Clear();
        account.Count(TaskConditionType.TCT_Total_Login);
        account.DailyTasks = new TaskListData { UserId = account.Id, StartTime = TimeHelper.LocalSecond };
        Activities.StartDay(account);
        PostOffice.StartDay(account);
        Market.Draw(account.Player, random);
        account.Player.TownData.NpcTable.RefreshesLeft = Market.RefreshesPerDay;
        account.Bought.Items.RemoveAll(row => row.Id is ShopIds.EnergyForGems or ShopIds.EnergyForVideo);
        Nobility.StartDay(account.Nobility);
        account.Arena.ChallengesLeft = PeakArenaData.ChallengesPerDay;
        account.Arena.BuyCount = 0;
        account.Tower.ResetCount = 0;
        account.Tower.SweepCount = 0;
        account.IdleBattle.Health.Clear();
        // If a wrong clock has put the start into the future, the days on which the player comes are counted.
        var firstDay = (int)(account.SevenTasks.StartTime / TimeSpan.SecondsPerDay);
        account.SevenTasks.DayCount = Math.Max(account.SevenTasks.DayCount + 1, Today - firstDay + 1);
        if (Month <= account.Month) return;
        account.Month = Month;
        // After a time in which the clock was months behind, this month's pass goes on.
        if (account.PassMonth == Month) return;
        account.PassMonth = Month;
        BattlePass.Start(account, season: TimeHelper.ServerDateTime.Month % Math.Max(1, PassSeasonConfigTable.Instance.GetAll().Count));
    }

    private static void SettleRankings(Account account)
    {
        // At the first login there is no week before that could be rewarded.
        if (account.RankWeek > 0) Rankings.SettleWeek(account);
        account.RankWeek = RankWeek;
    }

    private static void StartWeek(Account account)
    {
        account.Week = Week;
        account.ThisWeek.Clear();
        account.WeekTasks = new TaskListData { UserId = account.Id, StartTime = TimeHelper.LocalSecond };

        // These shops limit purchases by the week.
        account.Bought.Items.RemoveAll(row =>
            ShopConfigTable.Instance.Get(row.Id)?.ShopType is ShopTypes.Team or ShopTypes.Vault or ShopTypes.PeakArena or ShopTypes.Tower);
    }
}
