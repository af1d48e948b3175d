namespace Server;

/// <summary>Daily and weekly tasks, tasks of the first seven days, achievements, and the chests for their points.</summary>
internal static class TaskOperations
{
    public static void AddTo(OperationTable table)
    {
        table.Change<DailyTaskRequest>((session, _) => Answer.With(TaskBook.UpdateDaily(session.Account)));
        table.Change<WeekTaskRequest>((session, _) => Answer.With(TaskBook.UpdateWeekly(session.Account)));
        table.Change<SevenTaskRequest>((session, _) => Answer.With(TaskBook.UpdateSeven(session.Account)));
        table.Change<AchievementRequest>((session, _) => Answer.With(TaskBook.UpdateAchievements(session.Account)));

        table.Change<RewardDailyTaskRequest>((session, ask) =>
            Claim(session.Account, TaskBook.UpdateDaily(session.Account), ask.Ids.Select(id => DailyTaskConfigTable.Instance.Get(id))));
        table.Change<RewardWeekTaskRequest>((session, ask) =>
            Claim(session.Account, TaskBook.UpdateWeekly(session.Account), ask.Ids.Select(id => WeekTaskConfigTable.Instance.Get(id))));
        table.Change<RewardSevenTaskRequest>((session, ask) =>
        {
            var tasks = TaskBook.UpdateSeven(session.Account);
            return TaskBook.AreSevenTasksRunning(tasks) ? TaskRules.DoClaim(session.Player, tasks, ask.Day, ask.Indexs) : Refusal.Closed;
        });
        table.Change<RewardAchievementRequest>((session, ask) => TaskRules.DoClaim(TaskBook.UpdateAchievements(session.Account), ask.Ident));

        table.Change<RewardDailyChestRequest>((session, ask) =>
            TaskRules.DoOpen(session.Player, session.Account.DailyTasks, ask.Ids.Select(id => DailyTaskChestConfigTable.Instance.Get(id)), out _));
        table.Change<RewardWeekChestRequest>((session, ask) =>
            TaskRules.DoOpen(session.Player, session.Account.WeekTasks, ask.Ids.Select(id => WeekTaskChestConfigTable.Instance.Get(id)), out _));
        table.Change<RewardSevenChestRequest>((session, ask) =>
            TaskRules.DoOpen(session.Player, session.Account.SevenTasks, ask.Ids.Select(id => SevenTaskChestConfigTable.Instance.Get(id)), out _));
        // These chests are opened in their order, whatever the request names.
        table.Change<RewardAchievementChestRequest>((session, _) => TaskRules.DoOpen(session.Player, session.Account.Achievements));
        table.Change<RewardChapterChestRequest>((session, ask) => TaskRules.DoOpenStar(session.Player, ask.Ident, ask.SubIdent));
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
