namespace Server;

/// <summary>Keeps a player's records of the events up to date. Whenever an event returns, its records start anew.</summary>
internal static class EventProgress
{
    /// <summary>Time after the end of an event in which a battle still counts, because it may have begun before and been paused overnight.</summary>
    private static readonly TimeSpan GracePeriod = TimeSpan.FromDays(1);

    /// <summary>Whether an event has opened that the player has no record of.</summary>
    public static bool HasNewEvent(Account account) => Array.Exists(GameEvents.All, gameEvent => IsNew(account, gameEvent));

    /// <summary>Gives the ranking rewards of the events that ran on the player's last day, and starts a new day in all open events.</summary>
    public static void StartDay(Account account, DateTime lastDay)
    {
        foreach (var gameEvent in GameEvents.All)
        {
            if (account.Events.PeriodOf(gameEvent.Id).Contains(lastDay))
                foreach (var ranking in gameEvent.Rankings) Rankings.Reward(account, ranking.Type, ShareOf(account, gameEvent, lastDay.AddDays(1)));
            if (gameEvent.IsOpen && !IsNew(account, gameEvent)) StartDay(account, gameEvent);
        }
    }

    /// <summary>Creates new records for events that have opened since the player's last visit.</summary>
    public static void BeginNew(Account account)
    {
        foreach (var gameEvent in GameEvents.All)
        {
            if (!IsNew(account, gameEvent) || gameEvent.Row is not { } row) continue;
            account.Events.Periods[gameEvent.Id] = new EventPeriod { StartTime = row.StartTime, EndTime = row.EndTime };
            account.Bought.Items.RemoveAll(bought => gameEvent.ShopType > 0 && ShopConfigTable.Instance.Get(bought.Id)?.ShopType == gameEvent.ShopType);
            if (gameEvent.RecordOf is null) account[gameEvent.Id].ClaimedMask = 0;
            else gameEvent.RecordOf(account.Events).CopyFrom(NewRecord(account, gameEvent));
            StartDay(account, gameEvent);
        }
    }

    /// <summary>
    /// Share of their final scores that the rivals have at a time. It rises only when a day begins, so that the player is rewarded at midnight for the place
    /// that he has seen last.
    /// </summary>
    public static double ShareOf(Account account, GameEvent gameEvent, DateTime time) => account.Events.PeriodOf(gameEvent.Id).Times.Start is { } start
        ? Math.Clamp(Math.Ceiling((time - start).TotalDays) / 7, Rankings.MinShare, 1)
        : 1;

    /// <summary>Whether a battle that ends now still belongs to the event.</summary>
    public static bool Counts(Account account, GameEvent gameEvent)
    {
        var period = account.Events.PeriodOf(gameEvent.Id);
        return period.Contains(TimeHelper.ServerDateTime) || period.Contains(TimeHelper.ServerDateTime - GracePeriod);
    }

    /// <summary>Returns the player's record of the event, with the progress of its tasks updated. Null when the event has no record.</summary>
    public static EventActivityData? Update(Account account, GameEvent gameEvent)
    {
        if (gameEvent.RecordOf?.Invoke(account.Events) is not { } record) return null;
        foreach (var row in gameEvent.Tasks())
        {
            var task = record.Tasks.Find(task => task.Id == row.Id);
            if (task is null) record.Tasks.Add(task = new EventTaskData { Id = row.Id });
            task.Progress = gameEvent.ProgressOf(account.Events, row);
            if (task.Progress >= row.Target && task.State == AchievementState.Init) task.State = AchievementState.Finished;
        }
        return record;
    }

    /// <summary>Whether the event should have a red badge.</summary>
    public static bool HasBadge(Account account, GameEvent gameEvent)
    {
        if (!gameEvent.IsOpen) return false;
        if (Update(account, gameEvent) is not { } record)
            return gameEvent.Signs().Any(row => row.Day <= account[gameEvent.Id].Value && !RandomUtil.HasBit(account[gameEvent.Id].ClaimedMask, row.Day));
        return Enum.GetValues<EventClaim>().Any(claim => EventRules.CanClaimAny(gameEvent, record, claim))
            || (gameEvent.Prizes().Count > 0 && record.AdDrawsLeft > 0)
            || record is SpringFestivalActivityData { ChallengeTimesLeft: > 0 } or ValentinesDayActivityData { VotesLeft: > 0 };
    }

    private static bool IsNew(Account account, GameEvent gameEvent) =>
        gameEvent.IsOpen && account.Events.PeriodOf(gameEvent.Id).StartTime != gameEvent.Row!.StartTime;

    private static EventActivityData NewRecord(Account account, GameEvent gameEvent)
    {
        // Each event has a class of its own for its record. It is known from the protocol: clients request the record, and get it as the reply.
        var record = (EventActivityData)Activator.CreateInstance(Protocol.Operations[gameEvent.DataCode].Reply!)!;
        record.UserId = account.Id;
        record.AdDrawsLeft = EventRules.AdDraws;
        return record;
    }

    private static void StartDay(Account account, GameEvent gameEvent)
    {
        var day = (TimeHelper.ServerDateTime.Date - gameEvent.Row!.Start!.Value.Date).Days + 1;
        // Events without a record have only sign-in gifts, whose state is kept with the daily offers. Its Value is the day of the event.
        if (gameEvent.RecordOf is null) account[gameEvent.Id].Value = day;
        else gameEvent.RecordOf(account.Events).SignDay = day;
        account.Events.PeriodOf(gameEvent.Id).TokensOfDay = 0;
        gameEvent.StartDay(account.Events);
    }
}
