namespace Server;

/// <summary>Keeps a player's records of the events up to date. Whenever an event returns, its records start anew.</summary>
internal static class EventProgress
{
    /// <summary>Time after the end of an event in which a battle still counts, because it may have begun before.</summary>
    private static readonly TimeSpan GracePeriod = TimeSpan.FromHours(2);

    /// <summary>Whether an event has opened that the player has no record of.</summary>
    public static bool IsDue(Account account) => Array.Exists(GameEvents.All, one => IsNew(account, one));

    /// <summary>Gives the ranking rewards of the events that ran on the player's last day, and starts a new day in all open events.</summary>
    public static void StartDay(Account account, DateTime lastDay)
    {
        foreach (var one in GameEvents.All)
        {
            if (account.Events.PeriodOf(one.Id).Contains(lastDay))
                foreach (var ranking in one.Rankings) Rankings.Reward(account, ranking.Type, ShareOf(account, one));
            if (one.IsOpen && !IsNew(account, one)) StartDay(account, one);
        }
    }

    /// <summary>Creates new records for events that have opened since the player's last visit.</summary>
    public static void BeginNew(Account account)
    {
        foreach (var one in GameEvents.All)
        {
            if (!IsNew(account, one) || one.Row is not { } row) continue;
            account.Events.Periods[one.Id] = new EventPeriod { StartTime = row.StartTime, EndTime = row.EndTime };
            account.Bought.Items.RemoveAll(bought => one.ShopType > 0 && ShopConfigTable.Instance.Get(bought.Id)?.ShopType == one.ShopType);
            if (one.RecordOf is null) account[one.Id].ClaimedMask = 0;
            else one.Store(account.Events, NewRecord(account, one));
            StartDay(account, one);
        }
    }

    /// <summary>Share of the event's week that has passed, from 0.05 to 1.</summary>
    public static double ShareOf(Account account, GameEvent one) => account.Events.PeriodOf(one.Id).Times.Start is { } start
        ? Math.Clamp((TimeHelper.ServerDateTime - start).TotalDays / 7, 0.05, 1)
        : 1;

    /// <summary>Whether a battle that ends now still belongs to the event.</summary>
    public static bool Counts(Account account, GameEvent one) =>
        account.Events.PeriodOf(one.Id) is var period
        && (period.Contains(TimeHelper.ServerDateTime) || period.Contains(TimeHelper.ServerDateTime - GracePeriod));

    /// <summary>Returns the player's record of the event, with the progress of its tasks updated. Null when the event has no record.</summary>
    public static EventActivityData? Update(Account account, GameEvent one)
    {
        if (one.RecordOf?.Invoke(account.Events) is not { } record) return null;
        foreach (var row in one.Tasks())
        {
            var task = record.Tasks.Find(task => task.Id == row.Id);
            if (task is null) record.Tasks.Add(task = new EventTaskData { Id = row.Id });
            task.Progress = one.ProgressOf(account.Events, row);
            if (task.Progress >= row.Target && task.State == AchievementState.Init) task.State = AchievementState.Finished;
        }
        return record;
    }

    /// <summary>Whether the event should carry a red mark.</summary>
    public static bool HasRedMark(Account account, GameEvent one)
    {
        if (!one.IsOpen) return false;
        if (Update(account, one) is not { } record)
            return one.Signs().Any(row => row.Day <= account[one.Id].Value && !RandomUtil.HasBit(account[one.Id].ClaimedMask, row.Day));
        return Enum.GetValues<EventClaim>().Any(claim => EventRules.CanClaimAny(one, record, claim))
            || (one.Prizes().Count > 0 && record.AdDrawsLeft > 0)
            || record is SpringFestivalActivityData { ChallengeTimesLeft: > 0 } or ValentinesDayActivityData { VotesLeft: > 0 };
    }

    private static bool IsNew(Account account, GameEvent one) => one.IsOpen && account.Events.PeriodOf(one.Id).StartTime != one.Row!.StartTime;

    private static EventActivityData NewRecord(Account account, GameEvent one)
    {
        var record = (EventActivityData)Activator.CreateInstance(Protocol.Operations[one.DataCode].Reply!)!;
        record.UserId = account.Id;
        record.AdDrawsLeft = EventRules.AdDraws;
        return record;
    }

    private static void StartDay(Account account, GameEvent one)
    {
        var day = (TimeHelper.ServerDateTime.Date - one.Row!.Start!.Value.Date).Days + 1;
        if (one.RecordOf is null) account[one.Id].Value = day;
        else one.RecordOf(account.Events).SignDay = day;
        account.Events.PeriodOf(one.Id).TokensOfDay = 0;
        one.StartDay(account.Events);
    }
}
