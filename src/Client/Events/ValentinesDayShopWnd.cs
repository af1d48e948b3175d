namespace Client;

/// <summary>Sells packs that are available again every day, one of them for a video, and gives rebates for buying them.</summary>
public sealed class ValentinesDayShopWnd() : EventWnd(GameEvents.ValentinesDay)
{
    /// <summary>Part of the event whose tasks are the rebates.</summary>
    public const int RebatePart = 2;

    public UIToggle ToggleValentinesDayPack = null!, ToggleValentinesDayRebate = null!;
    public UIElement RootValentinesDayPack = null!, RootValentinesDayRebate = null!, Notify = null!;
    public UIDailyPurchaseGiftItem ItemPack = null!;
    public UIScroll ScrollRectRebate = null!;
    public UIDailyTaskItem ItemRebate = null!;

    private IEnumerable<EventTaskConfig> Tasks => Event.TasksOf(RebatePart);

    public override void Init()
    {
        base.Init();
        OnClickToggleValentinesDayPack();
    }

    public override void OnRefresh()
    {
        base.OnRefresh();
        var bought = Player.RechargeRecords;
        // After the event has ended, nobody has to watch a video for a pack that the server refuses.
        ItemPack.Fill(Event.Packs, (cell, row) => cell.Bind(row, forVideo: row.Price <= 0 && Event.IsOpen, bought.IsTaken(row)));
        ItemRebate.Fill(Tasks, (cell, row) =>
        {
            var task = Record.Tasks.Find(task => task.Id == row.Id) ?? new EventTaskData();
            cell.Bind(new TaskRow(row), (DailyTaskState)task.State, (int)task.Progress);
        });
        Notify.SetActive(Tasks.Any(CanClaim));
    }

    public void OnClickToggleValentinesDayPack() => Show(isRebate: false);

    private void OnClickToggleValentinesDayRebate()
    {
        Show(isRebate: true);
        // Scrolls to the first rebate that can be claimed.
        var first = Tasks.ToList().FindIndex(CanClaim);
        if (first >= 0) UIHelper.ScrollToRow(ScrollRectRebate, ItemRebate.ShownCells().ElementAt(first));
    }

    private bool CanClaim(EventTaskConfig row) => EventRules.CheckClaim(Event, Record, EventClaim.Task, row.Id) == Refusal.None;

    private void OnClickButtonReward(UIDailyTaskItem task) => Claim(EventClaim.Task, task.Task.Id);

    private void Show(bool isRebate)
    {
        ToggleValentinesDayPack.IsOn = !isRebate;
        ToggleValentinesDayRebate.IsOn = isRebate;
        RootValentinesDayPack.SetActive(!isRebate);
        RootValentinesDayRebate.SetActive(isRebate);
    }
}
