namespace Server;

/// <summary>Daily and weekly tasks, tasks of the first seven days, achievements, and the chests for their points.</summary>
internal static class TaskOperations
{
    public static void AddTo(OperationTable table)
    {
        table.AddChange<DailyTaskRequest>((session, _) => Answer.With(TaskProgress.UpdateDaily(session.Account)));
        table.AddChange<WeekTaskRequest>((session, _) => Answer.With(TaskProgress.UpdateWeekly(session.Account)));
        table.AddChange<SevenTaskRequest>((session, _) => Answer.With(TaskProgress.UpdateSeven(session.Account)));
        table.AddChange<AchievementRequest>((session, _) => Answer.With(TaskProgress.UpdateAchievements(session.Account)));

        table.AddChange<RewardDailyTaskRequest>((session, ask) =>
            Claim(session.Account, TaskProgress.UpdateDaily(session.Account), ask.Ids.Select(id => DailyTaskConfigTable.Instance.Get(id))));
        table.AddChange<RewardWeekTaskRequest>((session, ask) =>
            Claim(session.Account, TaskProgress.UpdateWeekly(session.Account), ask.Ids.Select(id => WeekTaskConfigTable.Instance.Get(id))));
        table.AddChange<RewardSevenTaskRequest>((session, ask) =>
        {
            var tasks = TaskProgress.UpdateSeven(session.Account);
            return TaskProgress.AreSevenTasksRunning(tasks) ? TaskRules.DoClaim(session.Player, tasks, ask.Day, ask.Indexs) : Refusal.Closed;
        });
        table.AddChange<RewardAchievementRequest>((session, ask) => TaskRules.DoClaim(TaskProgress.UpdateAchievements(session.Account), ask.Ident));

        table.AddChange<RewardDailyChestRequest>((session, ask) =>
            TaskRules.DoOpen(session.Player, session.Account.DailyTasks, ask.Ids.Select(id => DailyTaskChestConfigTable.Instance.Get(id)), out _));
        table.AddChange<RewardWeekChestRequest>((session, ask) =>
            TaskRules.DoOpen(session.Player, session.Account.WeekTasks, ask.Ids.Select(id => WeekTaskChestConfigTable.Instance.Get(id)), out _));
        table.AddChange<RewardSevenChestRequest>((session, ask) =>
            TaskRules.DoOpen(session.Player, session.Account.SevenTasks, ask.Ids.Select(id => SevenTaskChestConfigTable.Instance.Get(id)), out _));
        // These chests are opened in their order, whatever the request names.
        table.AddChange<RewardAchievementChestRequest>((session, _) => TaskRules.DoOpen(session.Player, session.Account.Achievements));
        table.AddChange<RewardChapterChestRequest>((session, ask) => TaskRules.DoOpenStar(session.Player, ask.Ident, ask.SubIdent));
    }

    /// <summary>Claims finished tasks. Their points also count as experience of the battle pass.</summary>
    private static Answer Claim(Account account, TaskListData list, IEnumerable<TaskConfig?> rows)
    {
        var before = list.Points;
        if (TaskRules.DoClaim(list, rows) is not "" and var refusal) return refusal;
        BattlePass.AddExp(account.Pass, list.Points - before);
        return Answer.Done;
    }
}
