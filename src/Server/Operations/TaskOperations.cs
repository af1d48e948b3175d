/*
 * Connects the requests about tasks to TaskProgress, which brings a list up to date, and to
 * TaskRules, which claims tasks and opens chests. Handlers that show or claim tasks update the
 * list first, while those for chests use the stored list as it is. Daily and weekly claims share
 * Claim, which passes the points they gained on to the battle pass; the other claims go straight
 * to TaskRules.
 */
namespace Server;

/// <summary>Daily and weekly tasks, tasks of the first seven days, achievements, and the chests for their points.</summary>
internal static class TaskOperations
{
    public static void AddTo(OperationTable table)
    {
        // Requests that only show a list are registered as changes too, because the handler
        // updates the list before it answers.
        table.AddChange<DailyTaskRequest>((session, _) => Answer.With(TaskProgress.UpdateDaily(session.Account)));
        table.AddChange<WeekTaskRequest>((session, _) => Answer.With(TaskProgress.UpdateWeekly(session.Account)));
        table.AddChange<SevenTaskRequest>((session, _) => Answer.With(TaskProgress.UpdateSeven(session.Account)));
        table.AddChange<AchievementRequest>((session, _) => Answer.With(TaskProgress.UpdateAchievements(session.Account)));

        // The update runs before Claim is entered, so points are compared on the updated list.
        // Rows are looked up only when the ids are enumerated, and an id without a row can arrive
        // as null.
        table.AddChange<RewardDailyTaskRequest>((session, request) =>
            Claim(session.Account, TaskProgress.UpdateDaily(session.Account), request.Ids.Select(id => DailyTaskConfigTable.Instance.Get(id))));
        table.AddChange<RewardWeekTaskRequest>((session, request) =>
            Claim(session.Account, TaskProgress.UpdateWeekly(session.Account), request.Ids.Select(id => WeekTaskConfigTable.Instance.Get(id))));
        table.AddChange<RewardSevenTaskRequest>((session, request) =>
        {
            // The update comes first because the list it returns also decides whether the tasks
            // are still running. Once they are not, claims are refused as closed.
            var tasks = TaskProgress.UpdateSeven(session.Account);
            return TaskProgress.AreSevenTasksRunning(tasks) ? TaskRules.DoClaim(session.Player, tasks, request.Day, request.Indexs) : Refusal.Closed;
        });
        table.AddChange<RewardAchievementRequest>((session, request) => TaskRules.DoClaim(TaskProgress.UpdateAchievements(session.Account), request.Ident));

        table.AddChange<RewardDailyChestRequest>((session, request) =>
            TaskRules.DoOpen(session.Player, session.Account.DailyTasks, request.Ids.Select(id => DailyTaskChestConfigTable.Instance.Get(id)), out _));
        table.AddChange<RewardWeekChestRequest>((session, request) =>
            TaskRules.DoOpen(session.Player, session.Account.WeekTasks, request.Ids.Select(id => WeekTaskChestConfigTable.Instance.Get(id)), out _));
        table.AddChange<RewardSevenChestRequest>((session, request) =>
            TaskRules.DoOpen(session.Player, session.Account.SevenTasks, request.Ids.Select(id => SevenTaskChestConfigTable.Instance.Get(id)), out _));
        // These chests are opened in their order, whatever the request names.
        table.AddChange<RewardAchievementChestRequest>((session, _) => TaskRules.DoOpen(session.Player, session.Account.Achievements));
        table.AddChange<RewardChapterChestRequest>((session, request) => TaskRules.DoOpenStar(session.Player, request.Ident, request.SubIdent));
    }

    /// <summary>Claims finished tasks. Their points also count as experience of the battle pass.</summary>
    private static Answer Claim(Account account, TaskListData list, IEnumerable<TaskConfig?> rows)
    {
        // Must be read before DoClaim, which changes the points of this same list.
        var before = list.Points;
        if (TaskRules.DoClaim(list, rows) is not Refusal.None and var refusal) return refusal;
        // Only the difference counts: if a claim raises the points from 40 to 70, the pass gets 30
        // experience. A refused claim has returned already and gives none.
        BattlePass.AddExp(account.Pass, list.Points - before);
        return Answer.Done;
    }
}
