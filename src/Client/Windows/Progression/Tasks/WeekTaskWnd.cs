/*
 * Supplies TaskListWnd with the weekly task and chest tables, and with the requests that load and
 * claim them.
 */
namespace Client;

public sealed class WeekTaskWnd() : TaskListWnd(new Period(
    WeekTaskConfigTable.Instance.GetAll(), WeekTaskChestConfigTable.Instance.GetAll(), (EOpCode.RequestWeekTaskCmd, new WeekTaskRequest()),
    ids => (EOpCode.RequestRewardWeekTaskCmd, new RewardWeekTaskRequest(ids)), ids => (EOpCode.RequestRewardWeekChestCmd, new RewardWeekChestRequest(ids))));
