namespace Server;

/// <summary>Tasks of the day, the week and the first days, achievements, and the chests that wait for their points.</summary>
internal static class TaskOperations
{
    public static void AddTo(OperationTable table)
    {
        table.Change<DailyTaskRequest>((session, _) => Answer.With(TaskBook.UpdateDaily(session.Account)));
        table.Change<WeekTaskRequest>((session, _) => Answer.With(TaskBook.UpdateWeekly(session.Account)));
        table.Change<SevenTaskRequest>((session, _) => Answer.With(TaskBook.UpdateSeven(session.Account)));
        table.Change<AchievementRequest>((session, _) => Answer.With(TaskBook.UpdateAchievements(session.Account)));

        table.Change<RewardDailyTaskRequest>((session, ask) =>
            Claim(session.Account, TaskBook.UpdateDaily(session.Account), ask.Ids, DailyTaskConfigTable.Instance.Get));
        table.Change<RewardWeekTaskRequest>((session, ask) =>
            Claim(session.Account, TaskBook.UpdateWeekly(session.Account), ask.Ids, WeekTaskConfigTable.Instance.Get));
        table.Change<RewardSevenTaskRequest>(ClaimSeven);
        table.Change<RewardAchievementRequest>(ClaimAchievement);

        table.Change<RewardDailyChestRequest>((session, ask) =>
        {
            var tasks = session.Account.DailyTasks;
            return OpenChests(session.Player, ask.Ids, DailyTaskChestConfigTable.Instance.Get, tasks.Points, tasks.ChestFlags, flags =>
                tasks.ChestFlags = flags);
        });
        table.Change<RewardWeekChestRequest>((session, ask) =>
        {
            var tasks = session.Account.WeekTasks;
            return OpenChests(session.Player, ask.Ids, WeekTaskChestConfigTable.Instance.Get, tasks.Points, tasks.ChestFlags, flags =>
                tasks.ChestFlags = flags);
        });
        table.Change<RewardSevenChestRequest>((session, ask) =>
        {
            var tasks = session.Account.SevenTasks;
            return OpenChests(session.Player, ask.Ids, SevenTaskChestConfigTable.Instance.Get, tasks.Points, tasks.ChestFlags, flags =>
                tasks.ChestFlags = flags);
        });
        table.Change<RewardAchievementChestRequest>(OpenAchievementChest);
        table.Change<RewardChapterChestRequest>(OpenStar);
    }

    /// <summary>Tasks give points alone, which also take the pass on.</summary>
    private static Answer Claim<TRow>(Account account, TaskListData list, List<int> ids, Func<long, TRow?> rowOf) where TRow : TaskConfig
    {
        if (!AreDistinct(ids)) return Refusal.BadRequest;
        foreach (var id in ids)
        {
            if (list.Tasks.Find(task => task.Id == id) is not { } task || rowOf(id) is not { } row) return Refusal.BadRequest;
            if (RefusalOf(task.State) is not "" and var refusal) return refusal;
            task.State = DailyTaskState.Received;
            list.Points += row.Points;
            BattlePass.AddExp(account.Pass, row.Points);
        }
        return Answer.Done;
    }

    private static Answer ClaimSeven(Session session, RewardSevenTaskRequest ask)
    {
        var data = TaskBook.UpdateSeven(session.Account);
        if (!AreDistinct(ask.Indexs)) return Refusal.BadRequest;
        if (!TaskBook.AreSevenTasksRunning(data)) return Refusal.Closed;
        if (ask.Day > data.DayCount) return Refusal.Locked;
        foreach (var index in ask.Indexs)
        {
            if (data.Tasks.Find(task => task.Day == ask.Day && task.Index == index) is not { } task) return Refusal.BadRequest;
            if (RefusalOf(task.State) is not "" and var refusal) return refusal;
            var row = SevenTaskConfigTable.Instance.Get(ask.Day, index)!;
            task.State = DailyTaskState.Received;
            data.Points += row.Points;
            ResourceRules.ApplyRewards(session.Player, row.Rewards);
        }
        return Answer.Done;
    }

    private static Answer ClaimAchievement(Session session, RewardAchievementRequest ask)
    {
        var data = TaskBook.UpdateAchievements(session.Account);
        if (data.Achievements.Find(task => task.Id == ask.Ident) is not { } task) return Refusal.BadRequest;
        if (task.State == AchievementState.Received) return Refusal.Claimed;
        if (!TaskBook.CanClaim(data, task)) return Refusal.Locked;
        task.State = AchievementState.Received;
        data.Points += AchievementConfigTable.Instance.Get(task.Id)!.Points;
        return Answer.Done;
    }

    private static Answer OpenChests<TRow>(PlayerData player, List<int> ids, Func<long, TRow?> rowOf, int points, int flags, Action<int> keep)
        where TRow : TaskChestConfig
    {
        foreach (var id in ids)
        {
            if (rowOf(id) is not { } row) return Refusal.BadRequest;
            if (points < row.PointsNeeded) return Refusal.Locked;
            if (RandomUtil.HasBit(flags, id)) return Refusal.Claimed;
            ResourceRules.ApplyRewards(player, row.Rewards);
            keep(flags = RandomUtil.SetBit(flags, id));
        }
        return Answer.Done;
    }

    /// <summary>These chests are opened in their order, whatever the request names.</summary>
    private static Answer OpenAchievementChest(Session session, RewardAchievementChestRequest ask)
    {
        var data = session.Account.Achievements;
        if (AchievementChestConfigTable.Instance.GetAll().Find(chest => !data.ClaimedChests.Contains(chest.Id)) is not { } next)
            return Refusal.Claimed;
        if (data.Points < next.PointsNeeded) return Refusal.Locked;
        data.ClaimedChests.Add(next.Id);
        ResourceRules.ApplyRewards(session.Player, next.Rewards);
        return Answer.Done;
    }

    /// <summary>A star of a stage.</summary>
    private static Answer OpenStar(Session session, RewardChapterChestRequest ask)
    {
        if (ChapterChestConfigTable.Instance.Get(ask.Ident, ask.SubIdent) is not { } row) return Refusal.BadRequest;
        var star = session.Player.PveRecords.ChapterChests.Find(star => star.StageId == ask.Ident && star.ChestIndex == ask.SubIdent);
        if (star?.State == AchievementState.Received) return Refusal.Claimed;
        if (star?.State != AchievementState.Finished) return Refusal.Locked;
        star.State = AchievementState.Received;
        ResourceRules.ApplyRewards(session.Player, row.Rewards);
        return Answer.Done;
    }

    private static string RefusalOf(DailyTaskState state) => state switch
    {
        DailyTaskState.Finished => "",
        DailyTaskState.Received => Refusal.Claimed,
        _ => Refusal.Locked,
    };

    private static bool AreDistinct(List<int> ids) => ids.Distinct().Count() == ids.Count;
}
