/*
 * Loads the player's progress in the tasks of the first days and draws it as one bar with chests,
 * a toggle for each day and the tasks of the chosen day. The answer that Init receives fills the
 * field data, from which ShowChests, ShowTasks and ShowDays draw. StateOf looks tasks up under the
 * field day, so that field has to be set before a list is drawn. Claims go through ChangePlayer,
 * with a TaskRules call that works on the data and a callback that redraws.
 */
namespace Client;

/// <summary>Tasks for a player's first days: each day opens new ones, and all of them fill one bar.</summary>
public sealed class SevenTaskWnd : WindowComponent
{
    private const int Days = 7;

    /// <summary>Value of the bar for each number of reached chests, so that the bar ends below the last of them.</summary>
    private static readonly int[] BarValues = [0, 200, 540, 870, 1215, 1565, 1900, 2100];

    public UIElement Root = null!;
    public UIScroll ScrollRect = null!;
    public UISlider SliderExp = null!;
    public UIText TextExp = null!, TextTime = null!, TextPrize = null!;
    public UIImage ImagePrize = null!;
    public UISevenTaskChestItem[] UISevenTaskChestItems = null!;
    public UIDailyTaskItem UIDailyTaskItem = null!;
    public UIToggle[] ToggleDay = null!;
    public UIElement[] ToggleDayRedPoint = null!;

    private SevenTaskData data = new();
    /// <summary>
    /// Number of the shown day, counted from 1. It is 0 until the first answer, which then picks
    /// the newest open day: with a DayCount of 3, Math.Min(7, 3) gives 3.
    /// </summary>
    private int day;

    public override void Init()
    {
        base.Init();
        LoadData<SevenTaskData>(Root, EOpCode.RequestSevenTaskCmd, new SevenTaskRequest(), answer =>
        {
            data = answer;
            // Duration() drops the minus sign that the time gets when the tasks are over.
            var left = (TimeHelper.UnixTimeStamp(data.StartTime).AddDays(SevenTaskData.Lifetime) - TimeHelper.ServerDateTime).Duration();
            TextTime.Text = TimeHelper.ConvertToShortDHMS((int)left.TotalSeconds);
            for (var i = 0; i < ToggleDay.Length; i++) ToggleDay[i].Interactable = data.DayCount > i;
            ShowChests();
            // The newest day at first. Later answers leave the player on the day that he has chosen.
            ShowDay(Math.Min(day > 0 ? day : Days, data.DayCount));
            ShowDays();
        });
    }

    public override void UnInit()
    {
        base.UnInit();
        RedPointManager.Instance.Request();
    }

    /// <summary>
    /// A task without an entry in the data gets a default state, which is not stored.
    /// </summary>
    private SevenTaskState StateOf(int index) =>
        data.Tasks.Find(task => task.Day == day && task.Index == index) ?? new SevenTaskState { Day = day, Index = index };

    private void ShowChests()
    {
        var chests = SevenTaskChestConfigTable.Instance.GetAll();
        // The chest's id is the index into BarValues, so ids have to count from 1 in the order of
        // points. If chest 3 is the last one reached, the bar stands at 870; before the first
        // chest it stands at 0.
        var reached = chests.LastOrDefault(row => row.PointsNeeded <= data.Points)?.Id ?? 0;
        SliderExp.Value = reached < BarValues.Length ? BarValues[reached] : 0;
        TextExp.Text = $"{data.Points}";
        foreach (var (cell, row) in UISevenTaskChestItems.Zip(chests)) cell.Bind(row, data.Points, data.ChestFlags);
        // The last chest contains a hero. Its cell says what players get instead who have him already.
        ImagePrize.Load($"icon/show/{chests[^1].Rewards[0].SubType}");
        // Binding the cells above gives this one its reward, so the loop has to run first.
        var prize = UISevenTaskChestItems[^1].RewardItem.Reward!;
        TextPrize.Text = UIHelper.GetRewardName(prize.MainType, prize.SubType);
    }

    private void ShowTasks(IEnumerable<TaskRow> rows) =>
        UIDailyTaskItem.Fill(rows, (cell, row) => cell.Bind(row, StateOf(row.Id).State, StateOf(row.Id).Progress));

    private void ShowDays()
    {
        for (var i = 0; i < ToggleDay.Length; i++)
        {
            ToggleDay[i].IsOn = i + 1 == day;
            // Finished tasks of a day that is still locked raise no badge.
            ToggleDayRedPoint[i].SetActive(i < data.DayCount && data.Tasks.Exists(task => task.Day == i + 1 && task.State == DailyTaskState.Finished));
        }
    }

    private void ShowDay(int chosen)
    {
        // Set first, because StateOf reads it while the rows are sorted and drawn.
        day = chosen;
        ShowTasks(SevenTaskConfigTable.Instance.GetAll().Where(row => row.Day == day).Select(row => new TaskRow(row))
            .OrderBy(row => UIDailyTaskItem.OrderOf(StateOf(row.Id).State)));
        ScrollRect.NormalizedPosition = Vector2.One;
    }

    private void OnClickButtonDay(int chosen)
    {
        if (chosen > data.DayCount) Tip("task.day.locked", chosen);
        else if (chosen != day) ShowDay(chosen);
        // Runs even if the day stays the same, to put the toggles back: with day 2 shown, choosing
        // a locked day 5 leaves only toggle 2 on.
        ShowDays();
    }

    /// <summary>Claims all finished tasks of this day, whichever was pressed.</summary>
    private void OnClickButtonTask(UIDailyTaskItem pressed)
    {
        // Keeps the rows in their shown order, so that the redraw after the claim does not sort
        // them again.
        var shown = UIDailyTaskItem.ShownCells().Select(cell => cell.Task).ToList();
        var finished = shown.FindAll(row => TaskRules.CheckClaim(StateOf(row.Id).State) == Refusal.None);
        if (finished.Count == 0) return;
        // The claim keeps working on this object even if a new answer replaces the field.
        var list = data;
        var request = new RewardSevenTaskRequest(day, finished.ConvertAll(row => row.Id));
        ChangePlayer(EOpCode.RequestRewardSevenTaskCmd, request, player => TaskRules.DoClaim(player, list, request.Day, request.Indexs), () =>
        {
            if (IsDestroyed) return;
            CoinsPoolManager.Instance.SpawnCarnival(pressed.AchievementStateFinished.Position, TextExp.Transform.Position, pressed.Task.Points);
            ShowChests();
            ShowTasks(shown);
            ShowDays();
        });
    }

    private void OnClickButtonChest(UISevenTaskChestItem pressed)
    {
        if (!pressed.IsReady) return;
        var list = data;
        var ready = SevenTaskChestConfigTable.Instance.GetAll()
            .FindAll(row => TaskRules.CheckOpen(row, list.Points, list.ChestFlags) == Refusal.None);
        List<Reward> rewards = [];
        ChangePlayer(
            EOpCode.RequestRewardSevenChestCmd, new RewardSevenChestRequest(ready.ConvertAll(row => row.Id)),
            player => TaskRules.DoOpen(player, list, ready, out rewards), () =>
            {
                // The rewards are shown even if the window is gone by now; only the redraw needs
                // it.
                ShowRewards(rewards);
                if (!IsDestroyed) ShowChests();
            });
    }
}
