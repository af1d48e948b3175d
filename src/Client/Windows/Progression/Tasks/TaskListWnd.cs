/*
 * Shows a list of tasks, a bar of points and the chests above it, for whichever period a subclass
 * passes to the constructor. Init loads the progress into the field data, and ShowChests and
 * ShowTasks draw from it together with the tables of the period. A press on a finished task or a
 * ready chest claims everything that can be claimed at that moment in one request. ChangePlayer
 * gets the TaskRules call that applies the claim, and a callback that redraws the window.
 */
namespace Client;

/// <summary>The tasks of a day or a week. Their points fill a bar, with chests above it.</summary>
public abstract class TaskListWnd(TaskListWnd.Period period) : WindowComponent
{
    /// <param name="Tasks">All tasks.</param>
    /// <param name="Chests">All chests, in their order.</param>
    /// <param name="Progress">Request for the player's progress.</param>
    /// <param name="ClaimTasks">Makes the request that claims the points of these tasks.</param>
    /// <param name="ClaimChests">Makes the request that opens these chests.</param>
    public sealed record Period(
        IReadOnlyList<TaskConfig> Tasks, IReadOnlyList<TaskChestConfig> Chests, (EOpCode Code, RequestMessage Request) Progress,
        Func<List<int>, (EOpCode Code, RequestMessage Request)> ClaimTasks, Func<List<int>, (EOpCode Code, RequestMessage Request)> ClaimChests);

    public UIElement Root = null!;
    public UISlider SliderExp = null!;
    public UIText TextExp = null!;
    public UIDailyChestItem UIDailyChestItem = null!;
    public UIDailyTaskItem UIDailyTaskItem = null!;

    /// <summary>
    /// Empty until the answer to Init arrives, and replaced as a whole by it.
    /// </summary>
    private TaskListData data = new();

    public override void Init()
    {
        base.Init();
        LoadData<TaskListData>(Root, period.Progress.Code, period.Progress.Request, answer =>
        {
            data = answer;
            ShowChests();
            ShowTasks(period.Tasks.OrderBy(row => UIDailyTaskItem.OrderOf(StateOf(row).State)));
        });
    }

    /// <summary>
    /// A task that the player's data does not mention gets a default state, which is not stored.
    /// </summary>
    private TaskState StateOf(TaskConfig row) => data.Tasks.Find(task => task.Id == row.Id) ?? new TaskState { Id = row.Id };

    private void ShowChests()
    {
        // Has to be set before the chests are placed, because StandOver divides by it. Max throws
        // on an empty sequence, so a period needs at least one chest.
        SliderExp.Max = period.Chests.Max(chest => chest.PointsNeeded);
        SliderExp.Value = data.Points;
        TextExp.Text = $"{data.Points}";
        UIDailyChestItem.Fill(period.Chests, (chest, row) =>
        {
            chest.Bind(row.Id, row.Rewards, row.PointsNeeded, data.Points, data.ChestFlags);
            // The bar's middle counts as 0: on a bar 600 wide with a maximum of 100, a chest for
            // 40 points stands at 600 * (0.4 - 0.5) = -60.
            chest.StandOver(SliderExp, row.PointsNeeded);
        });
    }

    private void ShowTasks(IEnumerable<TaskConfig> rows) =>
        UIDailyTaskItem.Fill(rows, (cell, row) => cell.Bind(new TaskRow(row), StateOf(row).State, StateOf(row).Progress));

    /// <summary>Claims all finished tasks, whichever was pressed. The list keeps its order until the page is opened again.</summary>
    private void OnClickButtonTask(UIDailyTaskItem pressed)
    {
        // Made into a list at once, so that the request and DoClaim get the same tasks.
        var finished = period.Tasks.Where(row => TaskRules.CheckClaim(StateOf(row).State) == Refusal.None).ToList();
        if (finished.Count == 0) return;
        // The claim keeps working on this object even if a new answer replaces the field.
        var list = data;
        var (code, request) = period.ClaimTasks([.. finished.Select(row => row.Id)]);
        ChangePlayer(code, request, _ => TaskRules.DoClaim(list, finished), () =>
        {
            // The window may have been closed before the callback runs.
            if (IsDestroyed) return;
            CoinsPoolManager.Instance.SpawnMission(pressed.AchievementStateFinished.Position, TextExp.Transform.Position, pressed.Task.Points);
            ShowChests();
            // Binds the cells in place instead of filling the list again, which keeps their order.
            // A task without an entry in the data has nothing new to show, so its cell stays as it
            // is.
            foreach (var cell in UIDailyTaskItem.ShownCells())
            {
                var state = data.Tasks.Find(task => task.Id == cell.Task.Id);
                if (state is not null) cell.Bind(cell.Task, state.State, state.Progress);
            }
        });
    }

    private void OnClickButtonChest(UIDailyChestItem pressed)
    {
        if (pressed.IsClaimed) return;
        // A chest that is still closed only shows its contents.
        if (!pressed.IsReady)
        {
            pressed.Explain();
            return;
        }
        var list = data;
        var ready = period.Chests.Where(row => TaskRules.CheckOpen(row, list.Points, list.ChestFlags) == Refusal.None).ToList();
        var (code, request) = period.ClaimChests([.. ready.Select(row => row.Id)]);
        // DoOpen assigns this through its out parameter, and the callback reads it afterwards.
        List<Reward> rewards = [];
        ChangePlayer(code, request, player => TaskRules.DoOpen(player, list, ready, out rewards), () =>
        {
            // Comes before the check, because the rewards are shown even if the window is gone.
            ShowRewards(rewards);
            if (!IsDestroyed) ShowChests();
        });
    }
}

public sealed class DailyTaskWnd() : TaskListWnd(new Period(
    DailyTaskConfigTable.Instance.GetAll(), DailyTaskChestConfigTable.Instance.GetAll(), (EOpCode.RequestDailyTaskCmd, new DailyTaskRequest()),
    ids => (EOpCode.RequestRewardDailyTaskCmd, new RewardDailyTaskRequest(ids)),
    ids => (EOpCode.RequestRewardDailyChestCmd, new RewardDailyChestRequest(ids))));

public sealed class WeekTaskWnd() : TaskListWnd(new Period(
    WeekTaskConfigTable.Instance.GetAll(), WeekTaskChestConfigTable.Instance.GetAll(), (EOpCode.RequestWeekTaskCmd, new WeekTaskRequest()),
    ids => (EOpCode.RequestRewardWeekTaskCmd, new RewardWeekTaskRequest(ids)),
    ids => (EOpCode.RequestRewardWeekChestCmd, new RewardWeekChestRequest(ids))));
