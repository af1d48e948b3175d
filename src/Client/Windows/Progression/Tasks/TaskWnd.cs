namespace Client;

/// <summary>The tabs over the tasks of the day and of the week.</summary>
public sealed class TaskWnd : WindowComponent
{
    private const int Daily = 0, Weekly = 1;

    public UIToggle ToggleDailyTask = null!, ToggleWeekTask = null!;
    public UIElement NofifyDailyTask = null!, NofifyWeekTask = null!;

    private readonly PageSet pages;

    public TaskWnd() => pages = new PageSet(this, nameof(DailyTaskWnd), nameof(WeekTaskWnd));

    public override bool HasHalfScreen => true;

    public override void Init()
    {
        base.Init();
        OnClickButtonDailyTask();
    }

    public override void UnInit()
    {
        pages.CloseAll();
        base.UnInit();
    }

    public override void OnRefresh()
    {
        NofifyDailyTask.SetActive(RedPointManager.Instance.Flags.DailyTaskNotify);
        NofifyWeekTask.SetActive(RedPointManager.Instance.Flags.WeekTaskNotify);
    }

    private void OnClickButtonDailyTask() => Select(Daily);

    private void OnClickButtonWeekTask() => Select(Weekly);

    private void Select(int page)
    {
        (ToggleDailyTask.IsOn, ToggleWeekTask.IsOn) = (page == Daily, page == Weekly);
        pages.Select(page, Transform.SetAsLastSibling);
    }
}
