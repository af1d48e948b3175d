/*
 * Runs one event of the year for a player, from sign-in gifts and tasks to draws, chests and
 * ranking rewards. An instance holds only settings and functions; the state lies in the account,
 * as a record reached through RecordOf and a period that remembers the start time this record was
 * made for. StartDay has to come first on a new day, since it renews the record when the event
 * returns and sets the day that the sign-in claims are tested against. Claims are marked as taken
 * before their rewards are given.
 */
using System.Globalization;

namespace Server;

/// <summary>An event of the year. Signing in, tasks, draws and their chests work alike in all of them; what an event has not is empty.</summary>
internal sealed class GameEvent
{
    private const int Reels = 3, AdDraws = 5;

    /// <summary>A battle may run on past the end of its event.</summary>
    private static readonly TimeSpan Overtime = TimeSpan.FromHours(2);

    public required ActivityType Id { get; init; }

    /// <summary>
    /// Looks the record up at each call. Renew puts another object in its place, so a record
    /// fetched before Renew must not be used after it.
    /// </summary>
    public required Func<EventRecords, EventActivityData> RecordOf { get; init; }

    /// <summary>Puts an empty record in the place of the last one.</summary>
    public required Action<EventRecords> Renew { get; init; }

    public int ShopType { get; init; }

    /// <summary>The item that its games give.</summary>
    public int Token { get; init; }

    /// <summary>
    /// A function, so that the table is read when it is needed and not when the event is created.
    /// The Day of a row is also its bit in SignMask.
    /// </summary>
    public Func<IReadOnlyList<SignConfig>> Signs { get; init; } = () => [];

    public Func<IReadOnlyList<SignConfig>> SignChests { get; init; } = () => [];

    public Func<IReadOnlyList<EventTaskConfig>> Tasks { get; init; } = () => [];

    /// <summary>What a task counts.</summary>
    public Func<Account, EventTaskConfig, long> ProgressOf { get; init; } = (_, _) => 0;

    public Func<IReadOnlyList<PrizeConfig>> Prizes { get; init; } = () => [];

    public Func<IReadOnlyList<DrawChestConfig>> DrawChests { get; init; } = () => [];

    /// <summary>Draws one prize for each reel, whatever their number, instead of one for each draw.</summary>
    public bool HasReels { get; init; }

    /// <summary>
    /// When this gives null, Draw refuses all requests, even those for a video.
    /// </summary>
    public Func<GoodsEntry?> DrawCost { get; init; } = () => GameConstants.LuckySpinCost;

    public RankType[] Rankings { get; init; } = [];

    private ActivityConfig? Row => ActivityConfigTable.Instance.Get((int)Id);

    public bool IsOpen => Row?.IsOpenAt(TimeHelper.ServerDateTime) == true;

    /// <summary>Every new day of an open event; its first one begins it anew.</summary>
    public void StartDay(Account account)
    {
        var period = PeriodOf(account);
        // Tests yesterday against the stored period before that is replaced. So the last day of an
        // event can still be rewarded on the day after, when the event itself is closed.
        if (period.StartTime != "" && IsInPeriod(period, TimeHelper.ServerDateTime.AddDays(-1)))
        {
            // The class needs its namespace here, because the property of the same name hides it.
            foreach (var ranking in Rankings) Server.Rankings.Reward(account, ranking, ShareOf(account));
        }
        if (!IsOpen || Row is not { } row) return;
        // A different start time means that the event has returned or is new to the player. On its
        // later days the two are equal, and the record keeps its progress.
        if (period.StartTime != row.StartTime)
        {
            account.Events.Periods[Id] = new EventPeriod { StartTime = row.StartTime, EndTime = row.EndTime };
            Renew(account.Events);
            // Renew has to run before this, or the values would go into the record that is thrown
            // away.
            RecordOf(account.Events).UserId = account.Id;
            RecordOf(account.Events).AdDrawsLeft = AdDraws;
            account.Bought.Items.RemoveAll(bought => ShopConfigTable.Instance.Get(bought.Id)?.ShopType == ShopType);
        }
        RecordOf(account.Events).SignDay = DaysSince(row.StartTime);
    }

    /// <summary>
    /// Compares dates only and counts from 1: from the 10th at 18:00 to the 12th at 01:00 it gives
    /// 2 + 1 = 3.
    /// </summary>
    public static int DaysSince(string startTime) =>
        (TimeHelper.ServerDateTime.Date - DateTime.Parse(startTime, CultureInfo.InvariantCulture).Date).Days + 1;

    /// <summary>
    /// The substitute for a missing period is not stored, so anything written to it is lost.
    /// </summary>
    public EventPeriod PeriodOf(Account account) => account.Events.Periods.GetValueOrDefault(Id) ?? new EventPeriod();

    /// <summary>How much of the event has gone by.</summary>
    public double ShareOf(Account account) => PeriodOf(account) is { StartTime: not "" } period
        ? Math.Clamp((TimeHelper.ServerDateTime - DateTime.Parse(period.StartTime, CultureInfo.InvariantCulture)).TotalDays / 7, 0.05, 1)
        : 1;

    /// <summary>Whether a battle that ends now still belongs to the event.</summary>
    public bool Counts(Account account) =>
        PeriodOf(account) is { StartTime: not "" } period && IsInPeriod(period, TimeHelper.ServerDateTime - Overtime);

    /// <summary>Brings the tasks up to date.</summary>
    public EventActivityData Update(Account account)
    {
        var record = RecordOf(account.Events);
        foreach (var row in Tasks())
        {
            var task = record.Tasks.Find(task => task.Id == row.Id);
            if (task is null) record.Tasks.Add(task = new EventTaskData { Id = row.Id });
            task.Progress = ProgressOf(account, row);
            // Only a task in state Init moves on. A received task is therefore not offered again,
            // however far its progress goes.
            if (task.Progress >= row.Target && task.State == AchievementState.Init) task.State = AchievementState.Finished;
        }
        return record;
    }

    public Answer Sign(Session session, int day)
    {
        var record = RecordOf(session.Account.Events);
        return Claim(session, Signs().FirstOrDefault(row => row.Day == day), record.SignDay, record.SignMask, mask => record.SignMask = mask);
    }

    public Answer OpenSignChest(Session session, int day)
    {
        var record = RecordOf(session.Account.Events);
        return Claim(session, SignChests().FirstOrDefault(row => row.Day == day), record.SignDay, record.SignChestMask, mask =>
            record.SignChestMask = mask);
    }

    public Answer ClaimTask(Session session, int id)
    {
        // Updates first, so that progress made since the last look at the tasks already counts for
        // this claim.
        if (Update(session.Account).Tasks.Find(task => task.Id == id) is not { } task) return Refusal.BadRequest;
        if (task.State == AchievementState.Received) return Refusal.Claimed;
        if (task.State == AchievementState.Init) return Refusal.Locked;
        task.State = AchievementState.Received;
        ResourceRules.ApplyRewards(session.Player, Tasks().First(row => row.Id == id).Rewards);
        return Answer.Done;
    }

    /// <param name="session">Who draws.</param>
    /// <param name="type">1: one draw for a video.</param>
    /// <param name="count">How many draws at once.</param>
    public Answer Draw<TReply>(Session session, int type, int count) where TReply : LuckySpineReply, new()
    {
        if (!IsOpen) return Refusal.Closed;
        var (record, player, isForVideo) = (RecordOf(session.Account.Events), session.Player, type == 1);
        // A video pays for exactly one draw; otherwise 1 to 10 are allowed at once.
        if (count < 1 || count > (isForVideo ? 1 : 10) || DrawCost() is not { } cost) return Refusal.BadRequest;
        if (isForVideo && record.AdDrawsLeft < 1) return Refusal.Limit;
        if (!isForVideo && ResourceRules.CheckAfford(player, [cost], count) is not "" and var missing) return missing;

        var reply = new TReply();
        // With reels, count multiplies the prizes instead of the draws. A count of 5 gives 3
        // prizes of 5 times their reward; without reels it gives 5 prizes of one reward each. The
        // price is 5 times the cost in both cases.
        for (var draw = HasReels ? Reels : count; draw > 0; draw--)
        {
            var prize = RandomUtil.Pick(session.Chance, Prizes().ToList(), prize => prize.Weight)!;
            reply.IDs.Add(prize.Id);
            if (prize.Reward is { } reward) ResourceRules.ApplyReward(player, new Reward(reward, HasReels ? count : 1));
        }
        if (isForVideo) record.AdDrawsLeft--;
        else ResourceRules.Consume(player, [cost], count);
        // Draws for a video count towards the chests too.
        record.DrawCount += count;
        return Answer.With(reply);
    }

    /// <summary>
    /// The draws are a threshold and are not used up, so the same draws can unlock several chests.
    /// DrawChestMask lets each be opened once.
    /// </summary>
    public Answer OpenDrawChest(Session session, int id)
    {
        var record = RecordOf(session.Account.Events);
        if (DrawChests().FirstOrDefault(row => row.Id == id) is not { } row) return Refusal.BadRequest;
        if (record.DrawCount < row.Draws) return Refusal.Locked;
        if (RandomUtil.HasBit(record.DrawChestMask, id)) return Refusal.Claimed;
        record.DrawChestMask = RandomUtil.SetBit(record.DrawChestMask, id);
        ResourceRules.ApplyRewards(session.Player, row.Rewards);
        return Answer.Done;
    }

    /// <summary>Whether the hub should point at the event.</summary>
    public bool HasSomething(Account account)
    {
        if (!IsOpen) return false;
        var record = Update(account);
        return Signs().Any(row => row.Day <= record.SignDay && !RandomUtil.HasBit(record.SignMask, row.Day))
            || SignChests().Any(row => row.Day <= record.SignDay && !RandomUtil.HasBit(record.SignChestMask, row.Day))
            || record.Tasks.Exists(task => task.State == AchievementState.Finished)
            || DrawChests().Any(row => row.Draws <= record.DrawCount && !RandomUtil.HasBit(record.DrawChestMask, row.Id))
            || (Prizes().Count > 0 && record.AdDrawsLeft > 0)
            || record is SpringFestivalActivityData { ChallengeTimesLeft: > 0 } or ValentinesDayActivityData { VotesLeft: > 0 };
    }

    /// <summary>
    /// Borrows the date check of the config row, so that a stored period is judged by the same
    /// rules as the current one.
    /// </summary>
    private static bool IsInPeriod(EventPeriod period, DateTime time) =>
        new ActivityConfig { StartTime = period.StartTime, EndTime = period.EndTime }.IsOpenAt(time);

    /// <summary>
    /// Days up to and including lastDay can be claimed, so missed days can be made up. The mask
    /// comes in by value, which is why keep has to write the new one back to the record.
    /// </summary>
    private static Answer Claim(Session session, SignConfig? row, int lastDay, int mask, Action<int> keep)
    {
        if (row is null) return Refusal.BadRequest;
        if (row.Day > lastDay) return Refusal.Locked;
        if (RandomUtil.HasBit(mask, row.Day)) return Refusal.Claimed;
        keep(RandomUtil.SetBit(mask, row.Day));
        ResourceRules.ApplyRewards(session.Player, row.Rewards);
        return Answer.Done;
    }
}
