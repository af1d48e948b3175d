/*
 * Hosts the daily and the weekly task windows as two tabs of one PageSet. Init opens the daily
 * tab, the buttons switch between them, and UnInit closes the pages. OnRefresh sets the badges
 * from the flags of RedPointManager.
 */
namespace Client;

/// <summary>The tabs for the tasks of the day and of the week.</summary>
public sealed class TaskWnd : WindowComponent
{
    public UIElement NofifyDailyTask = null!, NofifyWeekTask = null!;

    private readonly PageSet pages;

    /// <summary>
    /// The click handlers select pages by these same names, so both places have to match.
    /// </summary>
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

    private void OnClickButtonDailyTask() => pages.SelectTab(nameof(DailyTaskWnd));

    private void OnClickButtonWeekTask() => pages.SelectTab(nameof(WeekTaskWnd));
}
