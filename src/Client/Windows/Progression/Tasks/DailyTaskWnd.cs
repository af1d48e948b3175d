/*
 * Supplies TaskListWnd with the daily task and chest tables, and with the requests that load and
 * claim them.
 */
namespace Client;

public sealed class DailyTaskWnd() : TaskListWnd(new Period(
    DailyTaskConfigTable.Instance.GetAll(), DailyTaskChestConfigTable.Instance.GetAll(), (EOpCode.RequestDailyTaskCmd, new DailyTaskRequest()),
    ids => (EOpCode.RequestRewardDailyTaskCmd, new RewardDailyTaskRequest(ids)), ids => (EOpCode.RequestRewardDailyChestCmd, new RewardDailyChestRequest(ids))));
